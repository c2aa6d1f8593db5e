import { type RefObject, useLayoutEffect } from 'react';
import type { View } from 'react-native';

/** Focuses a menu's first entry when it opens, and the previous element when it closes. */
export function useMenuFocus(menu: RefObject<View | null>) {
  useLayoutEffect(() => {
    const element = menu.current as unknown as HTMLElement;
    const before = document.activeElement as HTMLElement | null;
    element.querySelector<HTMLElement>('[role="menuitem"]:not([aria-disabled="true"])')?.focus({ preventScroll: true });
    return () => {
      if (element.contains(document.activeElement)) before?.focus({ preventScroll: true });
    };
  }, [menu]);
}
