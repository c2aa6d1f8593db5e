/*
 * Reports page turns made by the user and undoes scroll changes that the user didn't make.
 * `watchPageTurns` notes from touch, wheel and key input whether the user moved the pager, and
 * `whenAtRest` tells when scrolling has ended. At rest, a turn goes to `onTurn`; otherwise the
 * pager returns to `page`.
 */
import { type RefObject, useEffect, useRef } from 'react';
import type { ScrollView } from 'react-native';

const REST_MS = 150;

/** Browsers reset the pager to the first page when a list moves it in the document; this restores the right page. */
export function usePageSwipeProps(pager: RefObject<ScrollView | null>, page: number, onTurn: (page: number) => void) {
  const newest = useRef({ page, onTurn });
  // The listeners are attached once per pager, so they read the current page and callback from
  // this ref.
  useEffect(() => {
    newest.current = { page, onTurn };
  });
  useEffect(() => {
    const node = pager.current?.getScrollableNode() as HTMLElement | undefined;
    if (!node) return;
    const hand = watchPageTurns(node);
    const isElsewhere = () => Math.round(node.scrollLeft / node.clientWidth) !== newest.current.page;
    const putBack = () => {
      // A hidden pager has width 0, from which no page can be computed. The scroll that this
      // assignment causes ends on the right page, so it isn't corrected again.
      if (node.clientWidth && isElsewhere()) node.scrollLeft = newest.current.page * node.clientWidth;
    };
    const endRest = whenAtRest(node, () => {
      if (!hand.hasTurned()) return putBack();
      // Forgotten before reporting, so that a later scroll without user input is put back.
      hand.forget();
      newest.current.onTurn(Math.round(node.scrollLeft / node.clientWidth));
    });
    // Corrects a reset without waiting for rest, unless the user is moving to the first page,
    // where a position of 0 is intended.
    const moves = new MutationObserver(() => {
      if (!node.scrollLeft && !hand.isAtStart()) putBack();
    });
    // Without `subtree`, an observer sees only direct children, so each ancestor is observed: a
    // move at any level can reset the pager.
    for (let above = node.parentElement; above; above = above.parentElement) moves.observe(above, { childList: true });
    return () => {
      moves.disconnect();
      endRest();
      hand.end();
    };
  }, [pager]);
  return {};
}

/** Vertical movements don't count, because they scroll the page around the pager. */
function watchPageTurns(node: HTMLElement) {
  const ending = new AbortController();
  const options = { passive: true, signal: ending.signal };
  let hasTurned = false;
  let isAtStart = false;
  let start = { x: 0, y: 0 };
  node.addEventListener(
    'touchstart',
    ({ touches: [touch] }) => {
      // Each touch starts anew; a tap alone is no turn.
      hasTurned = false;
      start = { x: touch?.clientX ?? 0, y: touch?.clientY ?? 0 };
    },
    options,
  );
  node.addEventListener(
    'touchmove',
    ({ touches: [touch] }) => {
      // Once a touch has gone further sideways than up or down, it stays a turn: 30 across and 10
      // down is enough.
      if (touch && Math.abs(touch.clientX - start.x) > Math.abs(touch.clientY - start.y)) hasTurned = true;
    },
    options,
  );
  node.addEventListener(
    'wheel',
    ({ deltaX, deltaY, shiftKey }) => {
      // Assigned, not just set to true: a vertical wheel movement cancels an earlier turn. With
      // Shift held, browsers commonly scroll sideways.
      hasTurned = shiftKey || Math.abs(deltaX) > Math.abs(deltaY);
    },
    options,
  );
  node.addEventListener(
    'keydown',
    ({ key }) => {
      if (/^(Arrow(Left|Right)|Home|End)$/.test(key)) hasTurned = true;
    },
    options,
  );
  node.addEventListener(
    'scroll',
    () => {
      isAtStart = node.scrollLeft < node.clientWidth / 2;
    },
    options,
  );
  return {
    hasTurned: () => hasTurned,
    /** Whether the user is dragging towards the first page and hasn't let go yet. */
    isAtStart: () => hasTurned && isAtStart,
    forget() {
      hasTurned = false;
    },
    end: () => ending.abort(),
  };
}

function whenAtRest(node: HTMLElement, rest: () => void) {
  if ('onscrollend' in window) {
    node.addEventListener('scrollend', rest);
    return () => node.removeEventListener('scrollend', rest);
  }
  // Without `scrollend`, the pager counts as resting when no scroll event has come for `REST_MS`.
  let timer: ReturnType<typeof setTimeout>;
  const wait = () => {
    clearTimeout(timer);
    timer = setTimeout(rest, REST_MS);
  };
  node.addEventListener('scroll', wait);
  return () => {
    clearTimeout(timer);
    node.removeEventListener('scroll', wait);
  };
}
