/*
 * Draws one square preview of a file chosen for upload, with its duration, upload state and a
 * remove button. The parent owns the item and the size; the only state kept here is the play
 * status of a video. The item's status picks a badge or a spinner, and a video preview plays muted
 * in a loop until it is paused.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import type { PlayStatus } from '@/components/kit/video/useAutoHideBar';
import { VideoSurface } from '@/components/kit/video/VideoSurface';
import type { VideoSurfaceHandle } from '@/components/kit/video/VideoSurface.types';
import { FILE_STATUS_DONE, FILE_STATUS_FAILED, FILE_STATUS_QUEUED, type FileUploadStatus } from '@/constants/media';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { UploadItem } from '@/services/uploads/mediaUpload';

interface Props {
  item: UploadItem;
  isVideo: boolean;
  /**
   * True while the sheet's batch is being sent, not just this item; it dims the preview and takes
   * away the remove button.
   */
  isUploading: boolean;
  size: number;
  onRemove: () => void;
}

export function UploadThumb({ item, isVideo, isUploading, size, onRemove }: Props) {
  const { t } = useTranslation();
  const { file, status, created } = item;
  const name = file.fileName ?? file.name ?? '';
  // A created record outranks the stored status, so an uploaded item shows the done badge in any
  // case.
  const state = created ? FILE_STATUS_DONE : status;
  return (
    <View style={[styles.thumb, { width: size, height: size }, isUploading && styles.dimmed]}>
      {isVideo ? (
        <Video uri={file.uri!} name={name} isStill={isUploading} />
      ) : (
        <Picture source={{ uri: file.uri }} alt={name} contentFit="cover" style={StyleSheet.absoluteFill} />
      )}
      {Boolean(file.duration) && <Text style={styles.duration}>{Math.round(file.duration!)}s</Text>}
      {(isUploading || state === FILE_STATUS_DONE || state === FILE_STATUS_FAILED) && <StatusBadge status={state} />}
      {!isUploading && !created && (
        <PressableElement label={`${t('common.remove')}, ${name}`} onPress={onRemove} hitSlop={6} style={styles.remove}>
          <Ionicons aria-hidden name="close" size={17} color={palette.white} />
        </PressableElement>
      )}
    </View>
  );
}

/**
 * Partial on purpose of lookup: a status without an entry gets a spinner on the neutral
 * background.
 */
const BADGES: Partial<Record<FileUploadStatus, { icon: 'checkmark' | 'close'; colour: string }>> = {
  [FILE_STATUS_DONE]: { icon: 'checkmark', colour: palette.green[475] },
  [FILE_STATUS_FAILED]: { icon: 'close', colour: palette.red[425] },
};

/**
 * Outside an upload the parent renders this for done and failed items only, so the spinner appears
 * just during a batch. Items still queued show nothing.
 */
function StatusBadge({ status }: { status: FileUploadStatus }) {
  if (status === FILE_STATUS_QUEUED) return null;
  const badge = BADGES[status];
  return (
    <View style={[styles.badge, badge && { backgroundColor: badge.colour }]}>
      {badge ? <Ionicons aria-label={status} name={badge.icon} size={16} color={palette.white} /> : <Spinner />}
    </View>
  );
}

/**
 * The surface and the button share `status`: the surface reports changes through `onStatus`, and
 * the button reads it for its icon and label. `isStill` disables the button and hides its icon,
 * but doesn't itself pause playback.
 */
function Video({ uri, name, isStill }: { uri: string; name: string; isStill: boolean }) {
  const { t } = useTranslation();
  const surface = useRef<VideoSurfaceHandle>(null);
  const [status, setStatus] = useState<PlayStatus>('idle');
  const isPlaying = status === 'playing';
  return (
    <>
      <VideoSurface
        ref={surface}
        src={uri}
        fit="cover"
        isMuted
        status={status}
        onStatus={next => {
          setStatus(next);
          // Reaching the end starts the clip again. The seek comes first so that playback resumes
          // from the beginning rather than from the last frame.
          if (next !== 'ended') return;
          surface.current?.seek(0);
          surface.current?.play();
        }}
        onProgress={() => {}}
      />
      <PressableElement
        label={`${t(isPlaying ? 'hero.pauseVideo' : 'hero.playVideo')}, ${name}`}
        disabled={isStill}
        onPress={() => {
          // Pausing leaves the state to the surface's report, whereas starting sets it at once, so
          // the pause icon appears without waiting for the player.
          if (isPlaying) return surface.current?.pause();
          setStatus('playing');
          surface.current?.play();
        }}
        style={styles.film}
      >
        {!isStill && <Ionicons aria-hidden name={isPlaying ? 'pause' : 'play'} size={26} color={palette.white} />}
      </PressableElement>
    </>
  );
}

/**
 * `film` covers the whole preview, so the duration and the badge ignore pointer events to let
 * presses through to it. The remove button keeps them, and being rendered later it lies above the
 * film button.
 */
const styles = StyleSheet.create({
  thumb: { overflow: 'hidden', borderRadius: 12, backgroundColor: palette.whiteAlpha[8] },
  dimmed: { opacity: 0.85 },
  film: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  duration: {
    ...TEXT_SIZES[12],
    position: 'absolute',
    bottom: 6,
    left: 6,
    overflow: 'hidden',
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 8,
    color: palette.white,
    backgroundColor: palette.blackAlpha[60],
    pointerEvents: 'none',
  },
  badge: {
    position: 'absolute',
    top: 6,
    left: 6,
    width: 26,
    height: 26,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.blackAlpha[60],
    pointerEvents: 'none',
  },
  remove: {
    position: 'absolute',
    top: 4,
    right: 4,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.blackAlpha[60],
  },
});
