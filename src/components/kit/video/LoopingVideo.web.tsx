import { useEffect, useRef } from 'react';
import type { LoopingVideoProps } from './LoopingVideo';

/** A silent video without end. */
export function LoopingVideo({ url, isPlaying, point = 50, onFirstFrame, onError }: LoopingVideoProps) {
  const video = useRef<HTMLVideoElement>(null);

  useEffect(() => {
    if (isPlaying) video.current?.play().catch(() => {});
    else video.current?.pause();
  }, [isPlaying, url]);

  useEffect(() => {
    const element = video.current;
    // A browser goes on loading the video of an element that it has merely dropped.
    return () => {
      element?.removeAttribute('src');
      element?.load();
    };
  }, []);

  return (
    <video
      ref={video}
      src={url}
      loop
      muted
      playsInline
      disablePictureInPicture
      aria-hidden
      onPlaying={onFirstFrame}
      onError={onError}
      style={{
        position: 'absolute',
        width: '100%',
        height: '100%',
        objectFit: 'cover',
        objectPosition: `50% ${point}%`,
      }}
    />
  );
}
