import { useEffect, useRef } from 'react';
import type { ScrollView, View } from 'react-native';
import type { ScrollEvent } from '@/components/layout/ScrollProvider';

const NEAR_END = 250;
const REST_MS = 800;
const ABOVE_COMMENT = 100;
/** What is still loading above the comments pushes them away: so long the page follows them. */
const FOLLOW_MS = 4000;
const STILL_MS = 350;

/** What the comments of a page may ask of the page around them. */
export interface CommentsPlace {
  /** Brings a place in the window, such as that of one comment, near the top of the page. */
  onRequestScrollToY: (y: number) => void;
  layoutScrollToComments: () => void;
  /** Called whenever the reader comes near the end of the page; the newest function counts. */
  onRegisterLoadMore: (loadMore: () => void) => void;
}

/** Moves a detail page to its comments, and has them grow before the reader reaches their end. */
export function useDetailScroll() {
  const page = useRef<ScrollView>(null);
  const comments = useRef<View>(null);
  const seen = useRef({ offset: 0, height: 0, content: 0 });
  const askedAt = useRef(0);
  const later = useRef<ReturnType<typeof setTimeout>>(undefined);
  const loadMore = useRef<(() => void) | null>(null);

  const scrollToWindowY = (y: number) =>
    page.current?.scrollTo({ y: Math.max(0, seen.current.offset + y - ABOVE_COMMENT), animated: true });

  const followUntil = useRef(0);
  const still = useRef<ReturnType<typeof setTimeout>>(undefined);
  const showComments = () => comments.current?.measureInWindow((_x, y) => scrollToWindowY(y));
  function onContentSizeChange(_width: number, height: number) {
    seen.current.content = height;
    askNearEnd();
    clearTimeout(still.current);
    if (Date.now() < followUntil.current) still.current = setTimeout(showComments, STILL_MS);
  }
  /** Whoever scrolls by themselves is not pulled back. */
  const letGo = () => {
    followUntil.current = 0;
    clearTimeout(still.current);
  };
  useEffect(
    () => () => {
      clearTimeout(still.current);
      clearTimeout(later.current);
    },
    [],
  );

  const place: CommentsPlace = {
    onRequestScrollToY: scrollToWindowY,
    layoutScrollToComments() {
      followUntil.current = Date.now() + FOLLOW_MS;
      showComments();
    },
    onRegisterLoadMore: next => {
      loadMore.current = next;
    },
  };

  /** At the end of a page nothing scrolls any more: who comes too early is asked again a little later. */
  function askNearEnd() {
    const { offset, height, content } = seen.current;
    clearTimeout(later.current);
    if (!height || content - height - offset > NEAR_END) return;
    const rest = askedAt.current + REST_MS - Date.now();
    if (rest > 0) {
      later.current = setTimeout(askNearEnd, rest);
      return;
    }
    askedAt.current = Date.now();
    loadMore.current?.();
  }

  function onScroll({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }: ScrollEvent) {
    seen.current = {
      offset: contentOffset?.y ?? 0,
      height: layoutMeasurement?.height ?? 0,
      content: contentSize?.height ?? 0,
    };
    askNearEnd();
  }

  // Only a browser has a wheel.
  const handlers = { onScroll, onContentSizeChange, onTouchStart: letGo, onWheel: letGo };
  return { page, comments, place, handlers };
}
