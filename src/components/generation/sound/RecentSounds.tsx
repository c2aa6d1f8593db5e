import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SelectablePictureThumbnail } from '@/components/kit/look/SelectablePictureThumbnail';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';

export interface RecentSound {
  id: string;
  status: 'making' | 'complete' | 'failed';
  title?: string | null;
  coverUrl?: string | null;
  /** A preview can already be played. */
  hasPreview?: boolean;
}

interface Props<Run> {
  runs: readonly Run[];
  activeId?: string | null;
  onSelect: (run: Run) => void;
  /** Shown instead of a cover. */
  icon?: 'musical-note' | 'mic';
}

export function RecentSounds<Run extends RecentSound>({ runs, activeId, onSelect, icon = 'musical-note' }: Props<Run>) {
  const { t } = useTranslation();
  if (!runs.length) return null;
  return (
    <View style={styles.area}>
      <StyledText size="label" accessibilityRole="header">
        {t('music.recentGenerations')}
      </StyledText>
      <ScrollView horizontal contentContainerStyle={styles.strip}>
        {runs.map(run => {
          const title = run.title || t('music.untitledRun');
          const isActive = run.id === activeId;
          const badge = BADGES[run.status === 'making' && run.hasPreview ? 'heard' : run.status];
          return (
            <PressableElement
              key={run.id}
              label={`${title}, ${t(badge.label)}`}
              accessibilityState={{ selected: isActive }}
              onPress={() => onSelect(run)}
              style={styles.tile}
            >
              <SelectablePictureThumbnail uri={run.coverUrl} icon={icon} size={SIZE} isChosen={isActive}>
                {run.status === 'making' && <Spinner />}
                <View style={[styles.badge, { backgroundColor: badge.colour }]}>
                  <Ionicons aria-hidden name={badge.icon} size={14} color={badge.sign} />
                </View>
              </SelectablePictureThumbnail>
              <StyledText size="small" numberOfLines={1} style={styles.title}>
                {title}
              </StyledText>
            </PressableElement>
          );
        })}
      </ScrollView>
    </View>
  );
}

const BADGES = {
  making: { icon: 'time', sign: palette.white, colour: palette.blackAlpha[60], label: 'music.generating' },
  heard: { icon: 'play', sign: palette.navy[900], colour: palette.limeAlpha[100], label: 'music.previewReady' },
  complete: { icon: 'checkmark', sign: palette.white, colour: palette.blue[325], label: 'music.readyToPlay' },
  failed: { icon: 'alert', sign: palette.white, colour: palette.red[425], label: 'common.error' },
} as const;

const SIZE = 100;

const styles = StyleSheet.create({
  area: { gap: 10 },
  strip: { gap: 10, paddingBottom: 4 },
  tile: { width: SIZE, gap: 4 },
  title: { color: palette.white },
  badge: {
    position: 'absolute',
    top: 4,
    right: 4,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
  },
});
