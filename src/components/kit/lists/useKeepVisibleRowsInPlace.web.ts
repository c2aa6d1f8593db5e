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
 * FlashList corrects the scroll position from an outdated value, so the list would jump; `covered` is the height of the
 * header.
 */
export function useKeepVisibleRowsInPlace<Item>(list: RefObject<FlashListRef<Item> | null>, covered: number) {
  useLayoutEffect(() => {
    const view = list.current;
    const scroller = view?.getNativeScrollRef() as unknown as Scroller | undefined;
    if (!view || !scroller) return;
    scroller.style.scrollPaddingTop = `${covered}px`;
    const scrollTo = scroller.scrollTo.bind(scroller);
    scroller.scrollTo = target => {
      // A call with `y` alone is FlashList's own correction, which is applied to the current position instead. All
      // other calls are passed on.
      if (target.x !== undefined || target.animated || target.y === undefined) scrollTo(target);
      else scroller.scrollTop += target.y - view.getAbsoluteLastScrollOffset();
    };
  }, [list, covered]);
}
