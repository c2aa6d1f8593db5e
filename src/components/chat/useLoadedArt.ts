import { useEffect, useState } from 'react';
import { videoPosterUrl } from '@/helpers/media/mediaUrls';
import type { MediaRef } from '@/types/common';
import { lookAtArt } from './artLook';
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
