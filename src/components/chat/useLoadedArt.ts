import { useEffect, useState } from 'react';
import { videoPosterUrl } from '@/helpers/media/mediaUrls';
import type { MediaRef } from '@/types/common';
import { knownSight, lookAtArt } from './artLook';
import type { Sight } from './artShot';
import type { Art } from './chatArt';

const stillOf = (media?: MediaRef) => (media?.type === 'video' ? videoPosterUrl(media) : media?.url) || '';

/** The art that was there stays until all of the next has come: a figure without its scene would stand in the dark. */
export function useLoadedArt({ foreground, background }: Art): Art {
  const [loaded, setLoaded] = useState<Art>({ foreground, background });
  const isFirst = !loaded.foreground?.url && !loaded.background?.url;
  useEffect(() => {
    let isOver = false;
    const show = () => isOver || setLoaded({ foreground, background });
    const stills = [stillOf(foreground), stillOf(background)].filter(Boolean);
    // What can't be loaded leaves its place to the rest.
    void Promise.all(stills.map(lookAtArt)).then(show);
    return () => {
      isOver = true;
    };
  }, [foreground, background]);
  return isFirst ? { foreground, background } : loaded;
}

/** What is seen in a picture or in the first moment of a film: null when nobody can say, undefined until then. */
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
