/*
 * Plays the video of one card under its cover picture, with a press area, a sound hint and a
 * progress bar on top. Control runs in a circle: the props, the user's hold and the state of the
 * network decide `wantsToPlay`, an effect passes that to the video surface, and the surface
 * reports its real status to `follow`. That status then sets the label, the bar and the cover. The
 * mute state belongs to the parent and is only changed through `onToggleMute`.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { useIsNetworkIdle } from '@/components/kit/useIsNetworkIdle';
import { ProgressBar } from '@/components/kit/video/ProgressBar';
import { type PlayStatus, useAutoHideBar } from '@/components/kit/video/useAutoHideBar';
import { useExclusiveVideoSound } from '@/components/kit/video/useExclusiveVideoSound';
import { VideoSurface } from '@/components/kit/video/VideoSurface';
import type { VideoSurfaceHandle } from '@/components/kit/video/VideoSurface.types';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { HERO_MEDIA_RADIUS, HeroMediaFrame } from './HeroMediaFrame';

export interface HeroVideoProps {
  src: string;
  poster?: string;
  /** The card is current and visible. */
  isActive: boolean;
  /** False in data saving mode; the user then starts the video. */
  autoplayAllowed: boolean;
  isMuted: boolean;
  onToggleMute: () => void;
  /**
   * Called only while the card is active.
   */
  onEnded: () => void;
  /** The text is beside the video. */
  isWide: boolean;
}

/** The first press switches the sound on, the next one pauses the video. */
export function HeroVideo({
  src,
  poster,
  isActive,
  autoplayAllowed,
  isMuted,
  onToggleMute,
  onEnded,
  isWide,
}: HeroVideoProps) {
  const { t } = useTranslation();
  const surface = useRef<VideoSurfaceHandle>(null);
  // True while the video waits for the user. `autoplayAllowed` is read only for the initial value;
  // a later change of the prop neither starts nor stops the video.
  const [isHeld, setIsHeld] = useState(!autoplayAllowed);
  const [isPlaying, setIsPlaying] = useState(false);
  // Separates a paused video from one that has never run, for which the bar stays idle.
  const [hasPlayed, setHasPlayed] = useState(false);
  const [hasEnded, setHasEnded] = useState(false);
  // Turns true with the first frame. Until then the cover hides the surface while it loads.
  const [isSeen, setIsSeen] = useState(false);
  const [progress, setProgress] = useState(0);

  // The video loads when the network is idle, which is after the pictures have loaded, unless the user starts it
  // earlier.
  const line = useIsNetworkIdle();
  const wantsToPlay = isActive && !isHeld && line.isFree;
  // Stays true once set, so the surface remains mounted when the video pauses. If it depended on
  // `wantsToPlay` directly, each pause would remove the player.
  const [hasStarted, setHasStarted] = useState(wantsToPlay);
  if (wantsToPlay && !hasStarted) setHasStarted(true);
  // The surface isn't mounted before the first start, hence the optional calls. When it does
  // mount, its ref is set before this effect runs, so `play` reaches it.
  useEffect(() => {
    if (wantsToPlay) surface.current?.play();
    else surface.current?.pause();
  }, [wantsToPlay]);

  const barStatus: PlayStatus = !isActive ? 'idle' : isPlaying ? 'playing' : isHeld && hasPlayed ? 'paused' : 'idle';
  const [isBarVisible, restartHideTimer, showBar] = useAutoHideBar(barStatus);

  // A plain 'paused' doesn't set the hold. A video that stopped because its card went out of view
  // therefore continues when the card is active again, but one that the user paused stays paused.
  function follow(status: PlayStatus) {
    setIsPlaying(status === 'playing');
    if (status === 'playing') setHasPlayed(true);
    // The video failed to start or has ended, so it waits for the user.
    if (status === 'idle' || status === 'ended') setIsHeld(true);
    // Any status other than 'ended' clears this again, so the cover disappears when a replay
    // starts.
    setHasEnded(status === 'ended');
    // A card that the user has already left must not move the carousel.
    if (status === 'ended' && isActive) onEnded();
  }
  // If another sound starts, the video continues muted.
  useExclusiveVideoSound(isActive && isPlaying && !isMuted, onToggleMute);
  // The bar moves only if the surface accepts the jump. Before the surface is mounted nothing
  // changes.
  function seek(fraction: number) {
    if (surface.current?.seek(fraction)) setProgress(fraction);
  }
  // Three cases: a muted playing video gets its sound, a playing video with sound is held, and any
  // other video is started.
  function press() {
    showBar();
    if (isPlaying && isMuted) onToggleMute();
    else if (isPlaying) setIsHeld(true);
    else {
      // A finished video first goes back to the beginning, since releasing the hold alone would
      // leave it at its end.
      if (hasEnded) seek(0);
      setIsHeld(false);
      // Claims the network for this video, because `wantsToPlay` also requires `line.isFree`.
      // Without this, a press during other downloads would have no effect until they finish.
      line.take();
    }
  }

  // Follows the same cases as `press`, so that the button announces what it will do. Change both
  // together.
  const label = isPlaying ? (isMuted ? 'hero.enableSound' : 'hero.pauseVideo') : 'hero.playVideo';
  const isWaiting = isActive && isHeld;
  // The media frame takes no touches. The controls are therefore its sibling and not its child,
  // and lie on top of it.
  return (
    <>
      <HeroMediaFrame isWide={isWide}>
        {hasStarted && (
          <VideoSurface
            ref={surface}
            src={src}
            poster={poster}
            fit="cover"
            isMuted={isMuted}
            mixesAudio
            status={wantsToPlay ? 'playing' : 'paused'}
            onStatus={follow}
            onProgress={setProgress}
            onFirstFrame={() => setIsSeen(true)}
          />
        )}
        {/* What is over shows its cover again, and not the dark that it ends in. */}
        {poster && (!isSeen || hasEnded) && (
          <Picture source={poster} contentFit="cover" style={StyleSheet.absoluteFill} />
        )}
        {isWaiting && <View style={styles.dusk} />}
      </HeroMediaFrame>
      <View style={[styles.controls, isWide && styles.round]}>
        <Pressable accessibilityRole="button" accessibilityLabel={t(label)} onPress={press} style={styles.surface}>
          {isWaiting && (
            <View style={styles.badge}>
              <Ionicons name="play" size={32} color={palette.white} style={styles.play} />
            </View>
          )}
        </Pressable>
        {isActive && isMuted && (
          // The keyboard skips this button, because the two buttons before it have the same functions.
          <PressableElement
            tabIndex={-1}
            label={t('hero.tapForSound')}
            onPress={onToggleMute}
            hitSlop={8}
            style={styles.hint}
          >
            <Ionicons name="volume-mute" size={14} color={palette.white} />
            <Text style={styles.hintText}>{t('hero.tapForSound')}</Text>
          </PressableElement>
        )}
        <ProgressBar
          visible={isBarVisible}
          progress={progress}
          isMuted={isMuted}
          onToggleMute={onToggleMute}
          onSeek={seek}
          onActivity={() => (isPlaying ? restartHideTimer() : undefined)}
        />
      </View>
    </>
  );
}

/**
 * `round` uses the radius of the media frame, so the bar and the press area are clipped at the
 * same corners as the picture.
 */
const styles = StyleSheet.create({
  controls: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  round: { borderRadius: HERO_MEDIA_RADIUS },
  dusk: { ...StyleSheet.absoluteFill, backgroundColor: palette.blackAlpha[30] },
  surface: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  badge: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.blackAlpha[50],
  },
  play: { marginLeft: 4 },
  hint: {
    position: 'absolute',
    top: 10,
    left: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 30,
    paddingHorizontal: 12,
    borderRadius: 99,
    backgroundColor: palette.blackAlpha[60],
  },
  hintText: { ...TEXT_SIZES[12], color: palette.white, fontFamily: 'Roboto-Medium' },
});
