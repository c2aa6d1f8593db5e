import { useEffect, useState } from 'react';
import { videoPosterUrl } from '@/helpers/media/mediaUrls';
import type { MediaRef } from '@/types/common';
import type { PictureAnalysis } from './artFraming';
import type { ChatArt } from './chatArt';
import { analyzePicture, getCachedPictureAnalysis } from './pictureAnalysis';

const stillOf = (media?: MediaRef) => (media?.type === 'video' ? videoPosterUrl(media) : media?.url) || '';

/**
 * Shows the previous art until all pictures of the new art have loaded, so that a character never appears without its
 * scene.
 */
export function usePreloadedChatArt({ foreground, background }: ChatArt): ChatArt {
  const [loaded, setLoaded] = useState<ChatArt>({ foreground, background });
  const isFirst = !loaded.foreground?.url && !loaded.background?.url;
  useEffect(() => {
    let isOver = false;
    const show = () => isOver || setLoaded({ foreground, background });
    const stills = [stillOf(foreground), stillOf(background)].filter(Boolean);
    // Pictures that fail to load don't block the others.
    void Promise.all(stills.map(analyzePicture)).then(show);
    return () => {
      isOver = true;
    };
  }, [foreground, background]);
  return isFirst ? { foreground, background } : loaded;
}

/** The analysed picture or first video frame: undefined while it loads, null if it can't be analysed. */
export function usePictureAnalysis(media?: MediaRef): PictureAnalysis | null | undefined {
  const url = stillOf(media);
  const [seen, setSeen] = useState(() => getCachedPictureAnalysis(url));
  useEffect(() => {
    let isOver = false;
    if (url) void analyzePicture(url).then(sight => isOver || setSeen(sight));
    return () => {
      isOver = true;
    };
  }, [url]);
  return url ? seen : null;
}
