/*
 * Shows one generation job as a frame that is waiting, finished or absent. A running job gets a
 * spinner over its still picture, if it has one. A completed job is first turned into a media
 * record, which then feeds the preview, the viewer and the actions below the frame. In the wide
 * layout the frame is fitted into a measured area; in the narrow one its width comes from fixed
 * styles. Local state covers only that measurement and whether the viewer is open.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { StoredMediaViewer } from '@/components/gallery/viewer/MediaViewerModal';
import { RenderFinalVideoButton } from '@/components/gallery/viewer/RenderFinalVideoButton';
import { Picture } from '@/components/kit/Picture';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { StyledText } from '@/components/kit/StyledText';
import { LoopingVideoCover } from '@/components/kit/video/LoopingVideoCover';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { isRunning } from '@/services/generation/createGenerationJobs';
import type { GenerationJob } from '@/types/generation';
import type { MediaRecord } from '@/types/media';
import { EmptyStudioResult } from '../EmptyStudioResult';
import { EMPTY_RESULT_STYLE } from '../emptyResultStyle';
import type { GenerationPurpose } from '../useGenerationPurpose';

interface Props {
  job?: GenerationJob;
  /**
   * Used for the label of the use button: the name if there is one, otherwise the type, and a
   * general text if this is null.
   */
  purpose: GenerationPurpose | null;
  /** Returns the video to the screen that asked for it. */
  onUse?: (video: MediaRecord) => void;
  /** Called when a draft is being rendered as a separate final video. */
  onFinalRender: (draft: GenerationJob, finalId: string) => void;
}

/**
 * Turns a text such as "16:9" into a number, here about 1.78, while "9:16" gives 0.5625. Missing
 * or unusable text gives 0.75, so the frame always has a valid shape.
 */
const ratioOf = (text: unknown) => {
  // A missing part becomes 0, as for the height in "16". A word becomes NaN, which the default
  // does not replace but which fails the comparison below just as 0 does.
  const [width = 0, height = 0] = String(text ?? '')
    .split(':')
    .map(Number);
  return width > 0 && height > 0 ? width / height : 0.75;
};

export function VideoResult({ job, purpose, onUse, onFinalRender }: Props) {
  const { t } = useTranslation();
  const { isWideLayout } = useLayoutContext();
  const [isViewed, view] = useState(false);
  // Starts at zero, so in the wide layout the frame has no width until the first measurement. The
  // surrounding area is measured, not the frame, so the computed size does not feed back into the
  // measurement.
  const [room, setRoom] = useState({ width: 0, height: 0 });
  const isMaking = isRunning(job);
  // A completed job can still give null here if its media id or address is missing, and is then
  // handled as if there were no result.
  const video = job?.progress === 'complete' ? videoOf(job) : null;
  // Has to stay below the hooks, which must run in the same order on every render. Only the wide
  // layout fills the empty area; the narrow one shows nothing.
  if (!isMaking && !video) return isWideLayout ? <Nothing /> : null;

  const ratio = ratioOf(job?.aspectRatio);
  // The finished video's picture comes first. The job's own picture serves while the video is
  // being made, or if the record has none.
  const still = video?.thumbnailUrl ?? job?.thumbnailUrl;
  // The largest width at which the frame fits both ways. In an area of 1000 by 600, a ratio of
  // 16:9 allows min(1000, 1067) = 1000, and 9:16 allows min(1000, 337.5) = 337.5 with the full
  // height of 600. In the narrow layout a square counts as across.
  const shape = isWideLayout
    ? { width: Math.min(room.width, room.height * ratio) }
    : ratio < 1
      ? styles.upright
      : styles.across;
  // The order of the children is the order of the layers: the still picture, the loop, the dimmed
  // spinner, the play area and the badge. The play area covers the whole frame, so a press
  // anywhere on it opens the viewer.
  const frame = (
    <View style={[styles.frame, shape, { aspectRatio: ratio }]}>
      {still ? (
        <Picture source={{ uri: still }} contentFit="cover" style={StyleSheet.absoluteFill} />
      ) : (
        video && <Ionicons aria-hidden name="videocam-outline" size={48} color={palette.whiteAlpha[30]} />
      )}
      {video?.isLoop && video.url && <LoopingVideoCover ignoreLowData videoUrl={video.url} coverImage={still} />}
      {isMaking && (
        <View role="status" style={[styles.over, styles.dim]}>
          <Spinner size="large" />
          <StyledText size="label">{t('videoGeneration.generate.generating')}</StyledText>
        </View>
      )}
      {video && (
        <PressableElement label={t('videoGeneration.previewPlay')} onPress={() => view(true)} style={styles.over}>
          <View style={styles.play}>
            <Ionicons aria-hidden name="play" size={30} color={palette.white} style={styles.sign} />
          </View>
        </PressableElement>
      )}
      {video?.isDraft && <StyledText style={styles.badge}>{t('videoGeneration.draft.badge')}</StyledText>}
    </View>
  );
  // The actions need a video, and a video is only ever built from a job, which is why the job may
  // be asserted in the callback of the final render. Use is offered only if a callback was passed
  // in.
  return (
    <View style={[styles.pane, isWideLayout && styles.fill]}>
      {isWideLayout ? (
        <View onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout)} style={styles.room}>
          {frame}
        </View>
      ) : (
        frame
      )}
      {video && (
        <View style={styles.ways}>
          {video.missing && (
            <StyledText size="note">{t('videoGeneration.missing', { things: video.missing.join(', ') })}</StyledText>
          )}
          {video.isDraft && video._finalMediaId && (
            <StyledText size="note">{t('videoGeneration.draft.finalRequested')}</StyledText>
          )}
          {video.isDraft && <RenderFinalVideoButton draft={video} onBegun={finalId => onFinalRender(job!, finalId)} />}
          {onUse && (
            <PillButton
              label={
                purpose?.name
                  ? t('videoGeneration.useForEntity', { name: purpose.name })
                  : purpose
                    ? t('videoGeneration.useForEntityType', { type: purpose.type })
                    : t('common.select')
              }
              icon={
                <Ionicons
                  aria-hidden
                  name={purpose?.type === 'character' ? 'person-outline' : 'book-outline'}
                  size={18}
                  color={palette.white}
                />
              }
              onPress={() => onUse(video)}
            />
          )}
        </View>
      )}
      {isViewed && video && <StoredMediaViewer item={video} canEditInfo isReportable onClose={() => view(false)} />}
    </View>
  );
}

/**
 * The order of the spread sets priorities: the stored media may override the job's thumbnail and
 * duration, but id, address and type come last and cannot be overridden. A duration of "5" becomes
 * 5, while zero, empty or unreadable values become undefined.
 */
const videoOf = ({ media, mediaId, resultUrl: url, thumbnailUrl, duration }: GenerationJob): MediaRecord | null =>
  mediaId && url
    ? { thumbnailUrl, duration: Number(duration) || undefined, ...media, _id: mediaId, url, type: 'video' }
    : null;

function Nothing() {
  const { t } = useTranslation();
  return (
    <View style={styles.ground}>
      <EmptyStudioResult
        icon="videocam-outline"
        title={t('videoGeneration.empty.title')}
        hint={t('videoGeneration.empty.hint')}
      />
    </View>
  );
}

/**
 * The small left margin on the play sign shifts the triangle to the right, because its shape looks
 * off centre in a circle when it is centred exactly.
 */
const styles = StyleSheet.create({
  pane: { alignItems: 'center', gap: 14 },
  fill: { flex: 1 },
  ground: { ...EMPTY_RESULT_STYLE, flex: 1 },
  frame: {
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    borderWidth: 1.5,
    borderColor: palette.blue[375],
    backgroundColor: palette.navy[650],
  },
  room: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  upright: { width: '62%', maxWidth: 300 },
  across: { width: '100%', maxWidth: 520 },
  over: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
  },
  dim: { backgroundColor: palette.blackAlpha[60] },
  play: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.blackAlpha[60],
  },
  sign: { marginLeft: 4 },
  badge: {
    ...TEXT_SIZES[12],
    position: 'absolute',
    top: 10,
    left: 10,
    overflow: 'hidden',
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 8,
    backgroundColor: palette.blackAlpha[60],
  },
  ways: { alignSelf: 'stretch', alignItems: 'center', gap: 10 },
});
