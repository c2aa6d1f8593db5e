import { createContext, type ReactNode, use, useEffect, useRef, useState, useSyncExternalStore } from 'react';
import { createScrollBus, type ScrollCallback, type ScrollEvent } from './scrollBus';
import { useScrollValue } from './scrollValue';

export type { ScrollCallback, ScrollEvent };

/** The latest position of a list. On the phone animations can follow it by itself; a browser needs a subscription. */
export interface ScrollValue {
  get: () => number;
  set: (y: number) => void;
}

type ScrollContextValue = ReturnType<typeof createScrollBus> & { scrollY: ScrollValue };

const ScrollContext = createContext<ScrollContextValue | null>(null);

/** One per screen with a scrolling list: whatever must follow that list listens here. Scrolling renders nothing. */
export function ScrollProvider({ children }: { children: ReactNode }) {
  const scrollY: ScrollValue = useScrollValue(0);
  const [value] = useState(() => ({ ...createScrollBus(y => scrollY.set(y)), scrollY }));
  return <ScrollContext value={value}>{children}</ScrollContext>;
}

/** The scroll handler that the screen's list calls. */
export function useScrollEmitter() {
  const scroll = use(ScrollContext);
  if (!scroll) throw new Error('Must be used inside ScrollProvider');
  return scroll.onScroll;
}

/** Calls the newest `callback` on every scroll event while the caller is shown; outside a provider never. */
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

/** Whether the list is near its end; renders the caller again only when that changes. */
export function useScrolledBottom() {
  const scroll = use(ScrollContext);
  return useSyncExternalStore(scroll?.subscribeBottom ?? never, scroll?.getBottom ?? always, always);
}

export function useScrollY(): ScrollValue {
  const own: ScrollValue = useScrollValue(0);
  return use(ScrollContext)?.scrollY ?? own;
}
