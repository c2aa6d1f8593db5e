/*
 * Plays a decorative video in the browser without sound or controls, cropped around a chosen
 * height. One effect makes the element follow isPlaying, and the other releases its download when
 * the component unmounts.
 */
import { useEffect, useRef } from 'react';
import type { LoopingVideoProps } from './LoopingVideo';

export function LoopingVideo({ url, isPlaying, point = 50, onFirstFrame, onError }: LoopingVideoProps) {
  const video = useRef<HTMLVideoElement>(null);

  useEffect(() => {
    // A browser may refuse to start, and a pause can interrupt a pending play; neither needs
    // handling.
    if (isPlaying) video.current?.play().catch(() => {});
    else video.current?.pause();
  }, [isPlaying, url]);

  useEffect(() => {
    const element = video.current;
    // Browsers continue to download a removed video until its source is cleared.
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
