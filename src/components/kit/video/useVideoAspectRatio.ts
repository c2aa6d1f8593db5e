/*
 * Gives a video's frame an aspect ratio before the video has loaded, so that the layout moves as
 * little as possible. It starts with the given size or the cached one, otherwise asks the loader,
 * and uses 16:9 meanwhile.
 */
import { useEffect, useRef, useState } from 'react';
import { getCachedVideoDimensions, resolveVideoDimensions } from './videoDimensions';

const UNKNOWN_RATIO = 16 / 9;

export function useVideoAspectRatio(src: string, width?: number, height?: number) {
  const given = ratioOf(width, height);
  const [ratio, setRatio] = useState(() => {
    const cached = getCachedVideoDimensions(src);
    return given ?? ratioOf(cached?.width, cached?.height);
  });
  // The player's own measurement wins: a loader answer that arrives later is ignored.
  const isMeasured = useRef(false);
  const isGiven = given !== undefined;

  useEffect(() => {
    if (isGiven) return;
    let isCurrent = true;
    resolveVideoDimensions(src).then(size => {
      if (isCurrent && size && !isMeasured.current) setRatio(size.width / size.height);
    });
    return () => {
      isCurrent = false;
    };
  }, [src, isGiven]);

  return {
    ratio: ratio ?? UNKNOWN_RATIO,
    isKnown: ratio !== undefined,
    onMeasured(measuredWidth: number, measuredHeight: number) {
      const measured = ratioOf(measuredWidth, measuredHeight);
      if (!measured) return;
      isMeasured.current = true;
      setRatio(measured);
    },
  };
}

/** Minimum aspect ratio, so that a wrong size can't fill the whole page. */
const TALLEST = 1 / 4;

/**
 * Missing or zero sizes give undefined. 1080 by 1920 gives 0.5625, while 100 by 1000 is raised
 * from 0.1 to 0.25.
 */
const ratioOf = (width: number | undefined, height: number | undefined) =>
  Number(width) > 0 && Number(height) > 0 ? Math.max(Number(width) / Number(height), TALLEST) : undefined;
