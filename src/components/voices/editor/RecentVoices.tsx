import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { PictureRun } from '@/components/generation/pictureRuns';
import { SelectablePictureThumbnail } from '@/components/kit/look/SelectablePictureThumbnail';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { isRunning } from '@/services/generation/createGenerationJobs';
import type { ShownVoice } from './CurrentVoicePane';

interface Props {
  runs: readonly PictureRun[];
  /** Saved voices by the id of their job. */
  saved: Readonly<Record<string, ShownVoice>>;
  activeId?: string;
  onSelect: (run: PictureRun) => void;
}

/** Earlier results since the editor was opened. */
export function RecentVoices({ runs, saved, activeId, onSelect }: Props) {
  const { t } = useTranslation();
  const ended = runs.filter(({ job }) => !isRunning(job));
  if (!ended.length) return null;
  return (
    <View style={styles.area}>
      <StyledText size="label" accessibilityRole="header">
        {t('voiceEdit.recentGenerations')}
      </StyledText>
      <ScrollView horizontal contentContainerStyle={styles.strip}>
        {ended.map(run => {
          const { id, progress, imageUrl, message, voiceMode } = run.job;
          const voice = saved[id];
          const isFailed = progress === 'failed' || progress === 'timeout';
          const why =
            progress === 'timeout'
              ? t(voiceMode === 'clone' ? 'voiceEdit.mayStillCome' : 'voiceEdit.previewsLost')
              : message || t('voiceEdit.designFailed2');
          const name = voice?.name || t('voiceEdit.untitledRun');
          return (
            <PressableElement
              key={id}
              label={isFailed ? `${name}, ${why}` : name}
              accessibilityState={{ selected: id === activeId }}
              onPress={() => onSelect(run)}
              style={[styles.tile, isFailed && styles.told]}
            >
              <SelectablePictureThumbnail
                uri={voice?.cover ?? (imageUrl as string | undefined)}
                icon="mic-outline"
                size={SIZE}
                isChosen={id === activeId}
              >
                {(voice || isFailed) && (
                  <View style={styles.mark}>
                    <Ionicons
                      aria-hidden
                      name={voice ? 'checkmark-circle' : 'alert-circle'}
                      size={22}
                      color={voice ? palette.green[300] : palette.red[275]}
                    />
                  </View>
                )}
              </SelectablePictureThumbnail>
              <View style={isFailed && styles.words}>
                <Text numberOfLines={1} style={styles.name}>
                  {name}
                </Text>
                {isFailed && <StyledText size="small">{why}</StyledText>}
              </View>
            </PressableElement>
          );
        })}
      </ScrollView>
    </View>
  );
}

const SIZE = 100;

const styles = StyleSheet.create({
  area: { gap: 10 },
  strip: { gap: 10, paddingBottom: 4 },
  tile: { width: SIZE, gap: 4 },
  told: { width: 2.5 * SIZE, flexDirection: 'row', gap: 10 },
  words: { flex: 1 },
  mark: { position: 'absolute', top: 4, right: 4 },
  name: { color: palette.white, fontSize: 13, lineHeight: 18 },
});
