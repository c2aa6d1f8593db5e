/*
 * Plays a video in the browser through a video element that the parent controls by ref. The status
 * is reported from the element's own events, so it also follows pauses and starts that the browser
 * makes itself. The source is set in an effect, whose cleanup unloads it.
 */
import { useEffect, useImperativeHandle, useRef } from 'react';
import type { VideoSurfaceProps } from './VideoSurface.types';

export function VideoSurface({
  ref,
  src,
  poster,
  fit,
  isMuted,
  isLoop,
  status,
  onStatus,
  onProgress,
  onMeasured,
  onFirstFrame,
}: VideoSurfaceProps) {
  const video = useRef<HTMLVideoElement>(null);
  // Keeps the status of the first render: later changes to playing come from play() and must not
  // start the video a second time.
  const startsAtOnce = useRef(status === 'playing');
  const refused = useRef(onStatus);

  useEffect(() => {
    const element = video.current;
    if (!element) return;
    element.src = src;
    // Browsers don't start a video with sound before the user has interacted with the page.
    if (startsAtOnce.current) element.play().catch(() => refused.current('idle'));
    return () => {
      element.pause();
      element.removeAttribute('src');
      element.load();
    };
  }, [src]);

  useImperativeHandle(ref, () => ({
    play() {
      const element = video.current;
      // An element that has failed must load its source again before it can play.
      if (element?.error) element.load();
      element?.play().catch(() => {});
    },
    pause() {
      video.current?.pause();
    },
    seek(fraction) {
      const element = video.current;
      // The duration is NaN until the metadata has loaded, which fails this comparison too.
      if (!element || !(element.duration > 0)) return false;
      element.currentTime = fraction * element.duration;
      return true;
    },
  }));

  return (
    <video
      ref={video}
      poster={poster}
      muted={isMuted}
      loop={isLoop}
      playsInline
      preload="metadata"
      onLoadedMetadata={({ currentTarget: { videoWidth, videoHeight } }) => onMeasured?.(videoWidth, videoHeight)}
      onTimeUpdate={({ currentTarget: { currentTime, duration } }) => {
        if (duration > 0) onProgress(currentTime / duration);
      }}
      onPlay={() => onStatus('playing')}
      onPlaying={onFirstFrame}
      onPause={({ currentTarget }) => {
        // Browsers also fire pause at the end of a video, just before ended.
        if (!currentTarget.ended) onStatus('paused');
      }}
      onEnded={() => onStatus('ended')}
      onError={() => onStatus('idle')}
      style={{ position: 'absolute', inset: 0, width: '100%', height: '100%', objectFit: fit }}
    />
  );
}
