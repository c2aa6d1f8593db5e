import { useRoute } from 'expo-router';
import { type RefObject, useLayoutEffect } from 'react';
import type { View } from 'react-native';
import { pageScroller } from '@/components/kit/keyboard/pageScroller';

/** By the screen's key, which it keeps when the browser leads forward to it. */
const positions = new Map<string, number>();

const TIMEOUT_MS = 5000;

/**
 * A screen that was left by Back is gone. When the browser's Forward builds it anew, it scrolls to where it was, as soon as
 * it is long enough, unless somebody has begun to read.
 */
export function useKeptScroll(place: RefObject<View | null>) {
  const { key } = useRoute();
  useLayoutEffect(() => {
    const page = place.current as unknown as HTMLElement;
    const ending = new AbortController();
    const { signal } = ending;
    const top = positions.get(key) ?? 0;
    const putBack = () => {
      const scroller = pageScroller(page);
      // A chat opens at its end by itself. The outline of a page scrolls, too, and makes way for the page itself.
      if (!scroller || scroller.scrollTop || scroller.scrollHeight - scroller.clientHeight < top) return;
      scroller.scrollTop = top;
    };
    const timer = top ? setInterval(putBack, 50) : undefined;
    const stop = () => clearInterval(timer);
    setTimeout(stop, TIMEOUT_MS);
    for (const hand of ['wheel', 'touchstart', 'pointerdown', 'keydown'])
      window.addEventListener(hand, stop, { signal, capture: true, passive: true });
    const remember = ({ target }: Event) => {
      const { scrollTop, scrollHeight, clientHeight, clientWidth } = target as HTMLElement;
      const isPage = scrollHeight > clientHeight && clientWidth > page.clientWidth / 2;
      if (isPage) positions.set(key, scrollTop);
    };
    page.addEventListener('scroll', remember, { signal, capture: true, passive: true });
    return () => {
      stop();
      ending.abort();
    };
  }, [key, place]);
}
