import { createContext, type ReactNode, use, useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { createScrollBus, type ScrollCallback, type ScrollEvent } from './scrollBus';
import { useScrollValue } from './scrollValue';

export type { ScrollCallback, ScrollEvent };

/** The scroll position of a list. On phones, animations can use it directly; in browsers, use a subscription. */
export interface ScrollPositionValue {
  get: () => number;
  set: (y: number) => void;
}

type ScrollContextValue = ReturnType<typeof createScrollBus> & { scrollY: ScrollPositionValue };

const ScrollContext = createContext<ScrollContextValue | null>(null);

/** Shares the scroll position of a screen's list with other components, without a render. Use one for each screen. */
export function ScrollProvider({ children }: { children: ReactNode }) {
  const scrollY: ScrollPositionValue = useScrollValue(0);
  const [value] = useState(() => ({ ...createScrollBus(y => scrollY.set(y)), scrollY }));
  return <ScrollContext value={value}>{children}</ScrollContext>;
}

export function useScrollEmitter() {
  const scroll = use(ScrollContext);
  if (!scroll) throw new Error('Must be used inside ScrollProvider');
  return scroll.onScroll;
}

/** Calls `callback` on each scroll event while the component is visible; never without a provider. */
export function useScrollSubscription(callback: ScrollCallback) {
  const scroll = use(ScrollContext);
  const newest = useRef(callback);
  useEffect(() => {
    newest.current = callback;
  });
  useEffect(() => scroll?.subscribe(event => newest.current(event)), [scroll]);
}

const never = () => () => {};
const always = () => true;

export function useScrolledBottom() {
  const scroll = use(ScrollContext);
  return useSyncExternalStore(scroll?.subscribeBottom ?? never, scroll?.getBottom ?? always, always);
}

export function useScrollY(): ScrollPositionValue {
  const own: ScrollPositionValue = useScrollValue(0);
  return use(ScrollContext)?.scrollY ?? own;
}
