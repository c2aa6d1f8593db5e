/*
 * Shows recent sounds as a row of selectable results, each with a badge for its status. The list
 * keeps no state: the parent passes the runs and the active id, and hears of a press through
 * onSelect. The badge is looked up in BADGES by status, except that a running sound with a preview
 * gets a badge of its own.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/components/kit/Spinner';
import { palette } from '@/constants/palette';
import { RecentResult, RecentResults } from '../RecentResults';

export interface RecentSound {
  id: string;
  status: 'making' | 'complete' | 'failed';
  title?: string | null;
  coverUrl?: string | null;
  /**
   * Matters only while the status is making; finished and failed sounds ignore it.
   */
  hasPreview?: boolean;
}

interface Props<Run> {
  runs: readonly Run[];
  activeId?: string | null;
  onSelect: (run: Run) => void;
  icon?: 'musical-note' | 'mic';
}

/**
 * Generic so that onSelect hands back the caller's own type, for example a SongVersion with its
 * job and take, and not just the fields shown here.
 */
export function RecentSounds<Run extends RecentSound>({ runs, activeId, onSelect, icon = 'musical-note' }: Props<Run>) {
  const { t } = useTranslation();
  if (!runs.length) return null;
  return (
    <RecentResults title={t('music.recentGenerations')}>
      {runs.map(run => {
        const title = run.title || t('music.untitledRun');
        // A run that is making and has a preview gets the play badge instead of the clock, but
        // keeps its spinner, which depends on the status alone.
        const badge = BADGES[run.status === 'making' && run.hasPreview ? 'heard' : run.status];
        return (
          <RecentResult
            key={run.id}
            name={title}
            label={`${title}, ${t(badge.label)}`}
            uri={run.coverUrl}
            icon={icon}
            isChosen={run.id === activeId}
            onPress={() => onSelect(run)}
          >
            {run.status === 'making' && <Spinner />}
            <View style={[styles.badge, { backgroundColor: badge.colour }]}>
              <Ionicons aria-hidden name={badge.icon} size={14} color={badge.sign} />
            </View>
          </RecentResult>
        );
      })}
    </RecentResults>
  );
}

/**
 * Needs a key for each status, plus heard. The icons are hidden from screen readers, so the label
 * is what tells them the status.
 */
const BADGES = {
  making: { icon: 'time', sign: palette.white, colour: palette.blackAlpha[60], label: 'music.generating' },
  heard: { icon: 'play', sign: palette.navy[900], colour: palette.limeAlpha[100], label: 'music.previewReady' },
  complete: { icon: 'checkmark', sign: palette.white, colour: palette.blue[325], label: 'music.readyToPlay' },
  failed: { icon: 'alert', sign: palette.white, colour: palette.red[425], label: 'common.error' },
} as const;

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 4,
    right: 4,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
  },
});
