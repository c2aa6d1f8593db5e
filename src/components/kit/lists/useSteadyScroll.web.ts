import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useLayoutEffect } from 'react';

interface Target {
  x?: number;
  y?: number;
  animated?: boolean;
}
interface Scroller extends Pick<HTMLElement, 'style'> {
  scrollTop: number;
  scrollTo: (target: Target) => void;
}

/**
 * Holds the place of what is read when rows come in above it, or change their height there. The list moves itself by the
 * difference, but from where it has last heard to be, some moments ago: whoever scrolls meanwhile would be thrown back.
 * Under its upper edge, which is `covered` by something, it leaves nothing that the keyboard has come to.
 */
export function useSteadyScroll<Item>(list: RefObject<FlashListRef<Item> | null>, covered: number) {
  useLayoutEffect(() => {
    const view = list.current;
    const scroller = view?.getNativeScrollRef() as unknown as Scroller | undefined;
    if (!view || !scroller) return;
    scroller.style.scrollPaddingTop = `${covered}px`;
    const scrollTo = scroller.scrollTo.bind(scroller);
    scroller.scrollTo = target => {
      // Only such a correction names nothing but the height.
      if (target.x !== undefined || target.animated || target.y === undefined) scrollTo(target);
      else scroller.scrollTop += target.y - view.getAbsoluteLastScrollOffset();
    };
  }, [list, covered]);
}
