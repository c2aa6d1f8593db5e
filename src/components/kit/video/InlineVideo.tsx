/*
 * Shows a video with its own controls inside a page. InlineVideo picks the outer size and sets up
 * the error boundary, and VideoFrame holds the status, progress and mute state. Commands go down
 * to VideoSurface through its ref, while status, progress and measured size come back through
 * callbacks. The status decides which layer lies on top: a play or replay overlay, or an invisible
 * pause button with the progress bar above it.
 */
import { Component, memo, type ReactNode, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { palette } from '@/constants/palette';
import { Picture } from '../Picture';
import { CenterOverlay } from './CenterOverlay';
import { ProgressBar } from './ProgressBar';
import { type PlayStatus, useAutoHideBar } from './useAutoHideBar';
import { useExclusiveVideoSound } from './useExclusiveVideoSound';
import { useVideoAspectRatio } from './useVideoAspectRatio';
import { VideoSurface } from './VideoSurface';
import type { VideoSurfaceHandle } from './VideoSurface.types';

export { SeekBar } from '../SeekBar';
export { useAutoHideBar } from './useAutoHideBar';

interface FrameProps {
  src: string;
  poster?: string;
  width?: number;
  height?: number;
  autoPlay?: boolean;
  isLoop?: boolean;
  /** "auto" doesn't crop the video until its real aspect ratio is known. */
  fit?: 'auto' | 'cover' | 'contain';
  /** Fills the parent: a portrait video is cropped, others are shown completely on a blurred background. */
  fillContainer?: boolean;
  /** Shown instead of the poster until the user starts the video. */
  still?: ReactNode;
  /** Places the play button at the side, so that it doesn't cover a person in the middle. */
  isAside?: boolean;
  onEnded?: () => void;
}

/**
 * Callers may pass a missing src while their data loads; the frame itself needs a real one.
 */
type Props = Omit<FrameProps, 'src'> & { src?: string | null; style?: StyleProp<ViewStyle> };

/**
 * memo compares props by identity, so a still element or style object created on each render of
 * the parent defeats it. Without a src not even the outer view is drawn, and no space is taken.
 */
export const InlineVideo = memo(function InlineVideo({ src, style, ...rest }: Props) {
  if (!src) return null;
  return (
    <View style={[rest.fillContainer ? StyleSheet.absoluteFill : styles.place, style]}>
      {/* Lists reuse rows, so a new key resets the player and its error state for each video. */}
      <VideoErrorBoundary key={src}>
        <VideoFrame src={src} {...rest} />
      </VideoErrorBoundary>
    </View>
  );
});

function VideoFrame({
  src,
  poster,
  width,
  height,
  autoPlay = false,
  isLoop = false,
  fit = 'auto',
  fillContainer = false,
  still,
  isAside,
  onEnded,
}: FrameProps) {
  const { t } = useTranslation();
  const surface = useRef<VideoSurfaceHandle>(null);
  const [status, setStatus] = useState<PlayStatus>(autoPlay ? 'playing' : 'idle');
  const [progress, setProgress] = useState(0);
  const [isMuted, setIsMuted] = useState(false);
  const [isBarVisible, restartHideTimer, showBar] = useAutoHideBar(status);
  const { ratio, isKnown, onMeasured } = useVideoAspectRatio(src, width, height);

  // A muted or stopped video makes no claim to the sound. The callback reads the ref when it is
  // called, so it reaches the surface mounted at that time.
  useExclusiveVideoSound(status === 'playing' && !isMuted, () => surface.current?.pause());

  function play() {
    // The status changes at once, without waiting for the player. The surface can still correct it
    // through onStatus, for example after an error.
    setStatus('playing');
    showBar();
    surface.current?.play();
  }
  function seek(fraction: number) {
    // The bar moves only when the surface accepts the seek; with a refused seek or no surface it
    // stays where it was.
    if (surface.current?.seek(fraction)) setProgress(fraction);
  }
  const isShowing = status === 'playing' || status === 'paused';
  // The ratio is width by height: 1080 by 1920 gives 0.5625 and covers the container, while 1920
  // by 1080 gives 1.78 and is contained. Outside a container the frame has the video's own ratio,
  // so cover crops nothing once that is known.
  const usualFit = fillContainer ? (ratio < 1 ? 'cover' : 'contain') : isKnown ? 'cover' : 'contain';
  const shownFit = fit === 'auto' ? usualFit : fit;
  // Contain can leave empty bands, which the blurred poster fills. The idle overlay then omits its
  // poster, since a covering one would hide the blur.
  const isSurrounded = fillContainer && shownFit === 'contain';
  return (
    <View style={fillContainer ? styles.whole : [styles.frame, { aspectRatio: ratio }]}>
      {isSurrounded && poster && (
        <Picture source={poster} contentFit="cover" blurRadius={28} style={styles.surroundings} />
      )}
      <VideoSurface
        ref={surface}
        src={src}
        poster={poster}
        fit={shownFit}
        isMuted={isMuted}
        isLoop={isLoop}
        status={status}
        onStatus={now => {
          // Pausing relies on this: the pause button only calls the surface, and the status
          // follows from its report.
          setStatus(now);
          if (now === 'ended') onEnded?.();
        }}
        onProgress={setProgress}
        onMeasured={onMeasured}
      />
      {status === 'idle' && (
        <CenterOverlay
          poster={isSurrounded ? undefined : poster}
          still={still}
          isAside={isAside}
          icon="play"
          onPress={play}
        />
      )}
      {status === 'paused' && <CenterOverlay isAside={isAside} icon="play" onPress={play} />}
      {status === 'ended' && (
        <CenterOverlay
          isAside={isAside}
          icon="refresh"
          onPress={() => {
            // Rewinds before playing, so that the bar doesn't start from the end.
            seek(0);
            play();
          }}
        />
      )}
      {status === 'playing' && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('hero.pauseVideo')}
          onPress={() => surface.current?.pause()}
          style={StyleSheet.absoluteFill}
        />
      )}
      {isShowing && (
        <ProgressBar
          progress={progress}
          onSeek={seek}
          visible={isBarVisible}
          onActivity={() => status === 'playing' && restartHideTimer()}
          isMuted={isMuted}
          onToggleMute={() => setIsMuted(!isMuted)}
        />
      )}
    </View>
  );
}

/**
 * Catches errors thrown while the frame renders or runs its effects, but not those from press
 * handlers. A failed video disappears without taking the page with it.
 */
class VideoErrorBoundary extends Component<{ children: ReactNode }, { hasFailed: boolean }> {
  state = { hasFailed: false };

  /**
   * Nothing sets this back to false; recovery comes from the new key that another src brings.
   */
  static getDerivedStateFromError = () => ({ hasFailed: true });

  render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}

/**
 * The surroundings reach 40 points beyond each edge, so the soft rim of the blur falls outside,
 * where the overflow of whole cuts it off.
 */
const styles = StyleSheet.create({
  place: { width: '100%', marginVertical: 8 },
  whole: { ...StyleSheet.absoluteFill, overflow: 'hidden', backgroundColor: palette.black },
  surroundings: { position: 'absolute', top: -40, right: -40, bottom: -40, left: -40, opacity: 0.45 },
  frame: { width: '100%', overflow: 'hidden', borderRadius: 8, backgroundColor: palette.black },
});
