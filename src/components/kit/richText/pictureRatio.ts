import { useState } from 'react';

/** Aspect ratio (width / height) of each picture by URL, or 'failed' if it could not be loaded. */
const known = new Map<string, number | 'failed'>();

/** Minimum aspect ratio. Taller pictures are scaled down, so that readers can reach the content below. */
const TALLEST = 1 / 20;
const ratioOf = (width: number, height: number) => Math.max(width / height, TALLEST);

export function useContentImageRatio(src: string, width?: number, height?: number) {
  const given = width && height ? ratioOf(width, height) : undefined;
  const [ratio, setRatio] = useState(() => {
    const cached = known.get(src);
    return given ?? (cached === 'failed' ? undefined : cached);
  });
  const [failed, setFailed] = useState(() => known.get(src) === 'failed');

  return {
    ratio,
    failed,
    onLoad({ source }: { source: { width?: number; height?: number } | null }) {
      if (!source?.width || !source.height) return;
      const loaded = ratioOf(source.width, source.height);
      known.set(src, loaded);
      if (!given) setRatio(loaded);
    },
    onError() {
      known.set(src, 'failed');
      setFailed(true);
    },
  };
}
