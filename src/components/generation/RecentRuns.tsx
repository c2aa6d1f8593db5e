/*
 * Shows a page's earlier runs as a strip of tiles and hands the pressed run back to the caller.
 * The list component decides which runs appear and looks up their model names, while the tile
 * turns the state of one job into a picture, an icon and a line of text. Neither keeps state of
 * its own, so a tile changes when the caller passes runs with new progress.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { SelectablePictureThumbnail } from '@/components/kit/look/SelectablePictureThumbnail';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { palette } from '@/constants/palette';
import { isRunning } from '@/services/generation/createGenerationJobs';
import type { GenerationModel } from '@/types/media';
import type { PictureRun } from './pictureRuns';

interface Props {
  runs: readonly PictureRun[];
  /** Used to show the models' names. */
  models: readonly GenerationModel[];
  /**
   * Id of the job to mark as chosen; if it matches no listed run, no tile is marked.
   */
  activeId?: string;
  onSelect: (run: PictureRun) => void;
  disabled?: boolean;
  /** Also shows running jobs, on pages that allow several. */
  hasRunning?: boolean;
}

/** Earlier results on this page, to view again or to continue from. */
export function RecentRuns({ runs, models, activeId, onSelect, disabled = false, hasRunning = false }: Props) {
  const { t } = useTranslation();
  // Without `hasRunning`, jobs under way are dropped here, so the tile's spinner can appear only
  // on pages that set it.
  const listed = runs.filter(({ job }) => hasRunning || !isRunning(job));
  // Checked after the filter, so a page whose only run is still under way shows no heading over an
  // empty strip.
  if (!listed.length) return null;
  return (
    <View style={styles.area}>
      <Text accessibilityRole="header" style={styles.title}>
        {t('imageGeneration.recentGenerations')}
      </Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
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
      </ScrollView>
    </View>
  );
}

interface TileProps {
  run: PictureRun;
  name: string;
  isActive: boolean;
  disabled: boolean;
  onPress: () => void;
}

/**
 * A job is done, being made or failed, and the last is simply what remains when neither of the
 * others holds. A new progress value that `isRunning` doesn't cover would therefore be drawn as a
 * failure.
 */
function Tile({ run: { job, removal }, name, isActive, disabled, onPress }: TileProps) {
  const { t } = useTranslation();
  const isDone = job.progress === 'complete';
  const isMaking = Boolean(isRunning(job));
  const isFailed = !isDone && !isMaking;
  const isVideo = job.slot === 'currentGeneratingVideo';
  // Videos need a still, so the thumbnail of the saved media comes first and then the job's own.
  // For pictures, the result of a background removal wins over the picture it was made from.
  const url = isVideo ? (job.media?.thumbnailUrl ?? job.thumbnailUrl) : (removal?.resultUrl ?? job.resultUrl);
  const icon = isVideo ? 'videocam-outline' : 'image-outline';
  // After a timeout it is unknown whether the job has failed.
  const isLate = job.progress === 'timeout';
  // A timeout gets the hint that the result may still come. A failed job shows its message, and
  // the prompt stands in if there is none. Jobs that are running or done show the prompt.
  const about = isLate ? t('progress.mayStillCome') : (isFailed && job.message) || job.prompt;
  return (
    <PressableElement
      label={[name, about].filter(Boolean).join(', ')}
      accessibilityState={{ selected: isActive, disabled }}
      disabled={disabled}
      onPress={onPress}
      style={[styles.tile, isFailed && styles.told, disabled && styles.off]}
    >
      <SelectablePictureThumbnail
        uri={url}
        icon={isLate ? 'time-outline' : isFailed ? 'alert-circle-outline' : icon}
        size={SIZE}
        isChosen={isActive}
      >
        {isMaking && <Spinner />}
        {isVideo && isDone && <Ionicons aria-hidden name="play" size={30} color={palette.white} />}
      </SelectablePictureThumbnail>
      <View style={isFailed && styles.words}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        {Boolean(about) && (
          <Text numberOfLines={isFailed ? undefined : 1} style={[styles.about, isFailed && !isLate && styles.failed]}>
            {about}
          </Text>
        )}
      </View>
    </PressableElement>
  );
}

/**
 * Must stand before the styles, which read it as soon as the module loads; the tile reads it only
 * when it renders. A failed tile is 2.5 * 120 = 300 wide, so 170 remain for the text beside the
 * picture after the gap of 10.
 */
const SIZE = 120;

const styles = StyleSheet.create({
  area: { gap: 10 },
  title: { color: palette.white, fontFamily: 'Poppins-Medium', fontSize: 15 },
  strip: { gap: 10, paddingBottom: 4 },
  tile: { width: SIZE, gap: 4 },
  // Wide enough to show the whole reason for a refusal, and the suggestion.
  told: { width: 2.5 * SIZE, flexDirection: 'row', gap: 10 },
  words: { flex: 1 },
  off: { opacity: 0.5 },
  name: { color: palette.white, fontSize: 13, lineHeight: 18 },
  about: { color: palette.whiteAlpha[60], fontSize: 12, lineHeight: 16 },
  failed: { color: palette.red[275] },
});
