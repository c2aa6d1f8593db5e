/*
 * Lists earlier generation runs as tiles, so that one can be selected and shown again. Runs are
 * filtered first, then each tile derives its image, icon and text from the progress of its job.
 * Selection is left to the parent, which passes activeId and receives the whole run through
 * onSelect.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { Spinner } from '@/components/kit/Spinner';
import { palette } from '@/constants/palette';
import { isRunning } from '@/services/generation/createGenerationJobs';
import type { GenerationModel } from '@/types/media';
import type { PictureGenerationResult } from './pictureGenerationResults';
import { RecentResult, RecentResults } from './RecentResults';

interface Props {
  runs: readonly PictureGenerationResult[];
  models: readonly GenerationModel[];
  activeId?: string;
  onSelect: (run: PictureGenerationResult) => void;
  disabled?: boolean;
  /** Also shows running jobs, on pages that allow several. */
  hasRunning?: boolean;
}

export function RecentPictureResults({
  runs,
  models,
  activeId,
  onSelect,
  disabled = false,
  hasRunning = false,
}: Props) {
  const { t } = useTranslation();
  // Running jobs are left out unless the page asks for them. If nothing remains, the whole section
  // with its title is dropped.
  const listed = runs.filter(({ job }) => hasRunning || !isRunning(job));
  if (!listed.length) return null;
  return (
    <RecentResults title={t('imageGeneration.recentGenerations')}>
      {listed.map(run => (
        <Tile
          key={run.job.id}
          run={run}
          name={models.find(({ _id }) => _id === run.job.modelId)?.name ?? t('imageGeneration.untitledRun')}
          isActive={run.job.id === activeId}
          disabled={disabled}
          onPress={() => onSelect(run)}
        />
      ))}
    </RecentResults>
  );
}

interface TileProps {
  run: PictureGenerationResult;
  name: string;
  isActive: boolean;
  disabled: boolean;
  onPress: () => void;
}

/**
 * Videos are accepted as well as pictures, and differ in image source, icon and the play sign
 * shown once they are complete.
 */
function Tile({ run: { job, removal }, name, isActive, disabled, onPress }: TileProps) {
  const { t } = useTranslation();
  const isDone = job.progress === 'complete';
  const isMaking = Boolean(isRunning(job));
  // Anything neither complete nor running counts as failed, so new progress values would land here
  // too.
  const isFailed = !isDone && !isMaking;
  const isVideo = job.slot === 'currentGeneratingVideo';
  // A video shows a still, preferably the one from its media record. A picture shows its cut-out
  // when there is one, otherwise the plain result.
  const url = isVideo ? (job.media?.thumbnailUrl ?? job.thumbnailUrl) : (removal?.resultUrl ?? job.resultUrl);
  const icon = isVideo ? 'videocam-outline' : 'image-outline';
  // After a timeout it is unknown whether the job has failed.
  const isLate = job.progress === 'timeout';
  // A late job gets its own text first, then a failed one its message. A failure without a message
  // falls through to the prompt, as do all other jobs. The icon also tests isLate before isFailed,
  // so a timeout shows a clock and not an alert.
  const about = isLate ? t('progress.mayStillCome') : (isFailed && job.message) || job.prompt;
  return (
    <RecentResult
      name={name}
      about={about}
      isFailed={isFailed}
      uri={url}
      icon={isLate ? 'time-outline' : isFailed ? 'alert-circle-outline' : icon}
      size={120}
      isChosen={isActive}
      disabled={disabled}
      onPress={onPress}
    >
      {isMaking && <Spinner />}
      {isVideo && isDone && <Ionicons aria-hidden name="play" size={30} color={palette.white} />}
    </RecentResult>
  );
}
