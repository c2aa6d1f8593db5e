/*
 * Shows the voice generations that are no longer running, so that the user can return to one of
 * them. It joins two sources by job id: the runs themselves and the voices already saved from
 * them. The saved data, where there is any, provides the name and picture, and a mark tells saved
 * and failed runs apart.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { PictureGenerationResult } from '@/components/generation/pictureGenerationResults';
import { RecentResult, RecentResults } from '@/components/generation/RecentResults';
import { palette } from '@/constants/palette';
import { isRunning } from '@/services/generation/createGenerationJobs';
import type { SavedOrPreviewedVoice } from './CurrentVoicePane';

interface Props {
  runs: readonly PictureGenerationResult[];
  /** Saved voices by the id of their job. */
  saved: Readonly<Record<string, SavedOrPreviewedVoice>>;
  /**
   * Id of a job, not of a saved voice; it is compared with the id of each run's job.
   */
  activeId?: string;
  onSelect: (run: PictureGenerationResult) => void;
}

export function RecentVoices({ runs, saved, activeId, onSelect }: Props) {
  const { t } = useTranslation();
  // Jobs that wait for the user's choice are kept, since they are not running any more. Failed
  // ones stay too, so that their reason can be read.
  const ended = runs.filter(({ job }) => !isRunning(job));
  // Avoids a heading with nothing below it.
  if (!ended.length) return null;
  return (
    <RecentResults title={t('voiceEdit.recentGenerations')}>
      {ended.map(run => {
        const { id, progress, imageUrl, message, voiceMode } = run.job;
        const voice = saved[id];
        // A timeout is treated as a failure for the mark and the explanation, but gets different
        // words below.
        const isFailed = progress === 'failed' || progress === 'timeout';
        // After a timeout, the text depends on whether a voice was being cloned, and the job's own
        // message is not used. For other failures that message is shown, with a general text if it
        // is missing or empty.
        const why =
          progress === 'timeout'
            ? t(voiceMode === 'clone' ? 'voiceEdit.mayStillCome' : 'voiceEdit.previewsLost')
            : message || t('voiceEdit.designFailed2');
        // The explanation is passed on only for failed runs, although it is worked out for all. A
        // saved voice wins over a failure, so such a run gets the green check mark. A run that
        // succeeded but was not saved has no mark. The picture is the saved cover, or else the one
        // from the job.
        return (
          <RecentResult
            key={id}
            name={voice?.name || t('voiceEdit.untitledRun')}
            about={isFailed ? why : undefined}
            isFailed={isFailed}
            uri={voice?.cover ?? (imageUrl as string | undefined)}
            icon="mic-outline"
            isChosen={id === activeId}
            onPress={() => onSelect(run)}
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
          </RecentResult>
        );
      })}
    </RecentResults>
  );
}

/**
 * Laid over the corner of the picture, so a mark does not change the size of the entry.
 */
const styles = StyleSheet.create({
  mark: { position: 'absolute', top: 4, right: 4 },
});
