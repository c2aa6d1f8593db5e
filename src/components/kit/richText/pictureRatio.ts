import { useState } from 'react';

/** What is known of every picture that any text has shown: its width divided by its height, or that it can't be had. */
const known = new Map<string, number | 'failed'>();

/** A picture that is higher is shown smaller: it would take the page from whatever stands below it. */
const TALLEST = 1 / 20;
const ratioOf = (width: number, height: number) => Math.max(width / height, TALLEST);

/** The shape of a picture before and after it has loaded, and what to call when it has. */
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
