/*
 * Plays a video on phones with a player that exists only while the status is something other than
 * idle. Player events go out through the callbacks, and the parent passes the resulting status
 * back in, which creates or releases the player. The parent starts, pauses and seeks through the
 * ref. Until the first frame is drawn, the poster covers the video.
 */
import { createVideoPlayer, type VideoPlayer, type VideoTrack, VideoView } from 'expo-video';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Picture } from '../Picture';
import { applyVideoBufferCaps } from './bufferCaps';
import type { VideoSurfaceProps } from './VideoSurface.types';

const POSITION_INTERVAL = 0.25;

export function VideoSurface({
  ref,
  src,
  poster,
  fit,
  isMuted,
  isLoop = false,
  status,
  mixesAudio,
  onFirstFrame,
  ...events
}: VideoSurfaceProps) {
  const [player, setPlayer] = useState<VideoPlayer | null>(null);
  const [isSeen, setSeen] = useState(false);
  // The listeners are attached once per player, so they read the callbacks from this ref, which is
  // renewed after every render. Otherwise they would keep calling those of the render that created
  // the player.
  const newest = useRef(events);
  useEffect(() => {
    newest.current = events;
  });

  // Only the change to or from idle matters here: going from playing to paused or ended keeps the
  // same player and its position.
  const isStarted = status !== 'idle';
  useEffect(() => {
    if (!isStarted) return;
    const created = createVideoPlayer(src);
    attempt(() => applyVideoBufferCaps(created));
    created.timeUpdateEventInterval = POSITION_INTERVAL;
    created.muted = isMuted;
    created.loop = isLoop;
    if (mixesAudio) created.audioMixingMode = 'mixWithOthers';
    // Listen before playing, so that early status changes aren't missed.
    const stopWatching = watch(created, newest);
    attempt(() => created.play());
    setPlayer(created);
    return () => {
      stopWatching();
      attempt(() => created.pause());
      attempt(() => created.replace(null));
      attempt(() => created.release());
      setPlayer(null);
      setSeen(false);
    };
  }, [src, isStarted]);

  // Changes the sound on the existing player; as a dependency of the effect above, isMuted would
  // restart the video.
  useEffect(() => {
    attempt(() => {
      if (player) player.muted = isMuted;
    });
  }, [player, isMuted]);

  // Rebuilt after every render, so the methods see the current player. When there is none yet,
  // play() still reports 'playing', which leads the parent to leave idle, and the new player then
  // starts by itself.
  useImperativeHandle(ref, () => ({
    play() {
      events.onStatus('playing');
      attempt(() => player?.play());
    },
    pause() {
      events.onStatus('paused');
      attempt(() => player?.pause());
    },
    seek(fraction) {
      // The comparison is also false for NaN. With a duration of 80 seconds, a fraction of 0.25
      // moves to second 20.
      if (!player || !(player.duration > 0)) return false;
      attempt(() => {
        player.currentTime = fraction * player.duration;
      });
      return true;
    },
  }));

  if (!player) return null;
  return (
    <>
      <VideoView
        player={player}
        style={StyleSheet.absoluteFill}
        contentFit={fit}
        nativeControls={false}
        fullscreenOptions={{ enable: false }}
        allowsPictureInPicture={false}
        // Android's default surface for videos can't be cropped to rounded corners.
        surfaceType={fit === 'cover' ? 'textureView' : 'surfaceView'}
        onFirstFrameRender={() => {
          setSeen(true);
          onFirstFrame?.();
        }}
      />
      {!isSeen && poster && (
        <Picture source={poster} contentFit={fit} pointerEvents="none" style={StyleSheet.absoluteFill} />
      )}
    </>
  );
}

/** A released player throws an error on each call, which can be ignored. */
function attempt(work: () => void) {
  try {
    work();
  } catch {}
}

type Events = Pick<VideoSurfaceProps, 'onStatus' | 'onProgress' | 'onMeasured'>;

function watch(player: VideoPlayer, events: { current: Events }) {
  // The size may be known at loading or only after a later status change, so both listeners try,
  // and onMeasured can be called repeatedly.
  const measure = (track: VideoTrack | null | undefined) => {
    if (track?.size) events.current.onMeasured?.(track.size.width, track.size.height);
  };
  const subscriptions = [
    player.addListener('playToEnd', () => events.current.onStatus('ended')),
    player.addListener('timeUpdate', ({ currentTime }) => {
      if (player.duration > 0) events.current.onProgress(currentTime / player.duration);
    }),
    player.addListener('sourceLoad', ({ availableVideoTracks }) =>
      measure(availableVideoTracks[0] ?? player.videoTrack),
    ),
    player.addListener('statusChange', ({ status }) => {
      if (status === 'error') events.current.onStatus('idle');
      else measure(player.videoTrack);
    }),
  ];
  return () => {
    for (const subscription of subscriptions) attempt(() => subscription.remove());
  };
}
