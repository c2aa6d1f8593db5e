import { useEffect, useState } from 'react';
import { videoPosterUrl } from '@/helpers/media/mediaUrls';
import type { MediaRef } from '@/types/common';
import { knownSight, lookAtArt } from './artLook';
import type { Sight } from './artShot';
import type { Art } from './chatArt';

const stillOf = (media?: MediaRef) => (media?.type === 'video' ? videoPosterUrl(media) : media?.url) || '';

/**
 * Shows the previous art until all pictures of the new art have loaded, so that a character never appears without its
 * scene.
 */
export function useLoadedArt({ foreground, background }: Art): Art {
  const [loaded, setLoaded] = useState<Art>({ foreground, background });
  const isFirst = !loaded.foreground?.url && !loaded.background?.url;
  useEffect(() => {
    let isOver = false;
    const show = () => isOver || setLoaded({ foreground, background });
    const stills = [stillOf(foreground), stillOf(background)].filter(Boolean);
    // Pictures that fail to load don't block the others.
    void Promise.all(stills.map(lookAtArt)).then(show);
    return () => {
      isOver = true;
    };
  }, [foreground, background]);
  return isFirst ? { foreground, background } : loaded;
}

/** The analysed picture or first video frame: undefined while it loads, null if it can't be analysed. */
export function useSight(media?: MediaRef): Sight | null | undefined {
  const url = stillOf(media);
  const [seen, setSeen] = useState(() => knownSight(url));
  useEffect(() => {
    let isOver = false;
    if (url) void lookAtArt(url).then(sight => isOver || setSeen(sight));
    return () => {
      isOver = true;
    };
  }, [url]);
  return url ? seen : null;
}
