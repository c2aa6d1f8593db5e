/*
 * Reports the nearest page whenever a browser pager stops scrolling, whoever moved it. It listens
 * for `scrollend` or, where that is missing, waits for a pause in the scroll events.
 */
import { type RefObject, useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';

const REST_MS = 150;

export function usePageTurn(pager: RefObject<ScrollView | null>, onRest: (page: number) => void) {
  // Lets the listeners, attached once per pager, call the newest callback.
  const newest = useRef(onRest);
  useEffect(() => {
    newest.current = onRest;
  });
  useEffect(() => {
    const node = pager.current?.getScrollableNode() as HTMLElement | undefined;
    if (!node) return;
    const rest = () => newest.current(Math.round(node.scrollLeft / node.clientWidth));
    if ('onscrollend' in window) {
      node.addEventListener('scrollend', rest);
      return () => node.removeEventListener('scrollend', rest);
    }
    let timer: ReturnType<typeof setTimeout>;
    const wait = () => {
      // Each scroll event restarts the wait, so `rest` runs once per movement.
      clearTimeout(timer);
      timer = setTimeout(rest, REST_MS);
    };
    node.addEventListener('scroll', wait);
    return () => {
      clearTimeout(timer);
      node.removeEventListener('scroll', wait);
    };
  }, [pager]);
  return {};
}
