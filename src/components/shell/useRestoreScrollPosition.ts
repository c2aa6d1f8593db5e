import { useRoute } from 'expo-router';
import { type RefObject, useLayoutEffect } from 'react';
import type { View } from 'react-native';
import { findPageScrollElement } from '@/components/kit/keyboard/findPageScrollElement';

const scrollPositionByScreenKey = new Map<string, number>();

const TIMEOUT_MS = 5000;

/**
 * The back button unmounts a screen. When the forward button mounts it again, this restores the scroll position as soon
 * as the page is long enough, unless the user has already scrolled.
 */
export function useRestoreScrollPosition(place: RefObject<View | null>) {
  const { key } = useRoute();
  useLayoutEffect(() => {
    const page = place.current as unknown as HTMLElement;
    const ending = new AbortController();
    const { signal } = ending;
    const top = scrollPositionByScreenKey.get(key) ?? 0;
    const putBack = () => {
      const scroller = findPageScrollElement(page);
      // Chats scroll to their end by themselves.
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
      if (isPage) scrollPositionByScreenKey.set(key, scrollTop);
    };
    page.addEventListener('scroll', remember, { signal, capture: true, passive: true });
    return () => {
      stop();
      ending.abort();
    };
  }, [key, place]);
}
