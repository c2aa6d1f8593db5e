import { useEffect, useRef } from 'react';
import type { ScrollView, View } from 'react-native';
import type { ScrollEvent } from '@/components/layout/ScrollProvider';

const NEAR_END = 250;
const REST_MS = 800;
const ABOVE_COMMENT = 100;
/** Content above the comments may still load and move them, so the page keeps following them for this time. */
const FOLLOW_MS = 4000;
const STILL_MS = 350;

export interface CommentsScrollActions {
  onRequestScrollToY: (y: number) => void;
  layoutScrollToComments: () => void;
  /**
   * Registers a function that is called whenever the user nears the end of the page. It replaces the previous function.
   */
  onRegisterLoadMore: (loadMore: () => void) => void;
}

export function useScrollToComments() {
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
  const stopFollowing = () => {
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

  const place: CommentsScrollActions = {
    onRequestScrollToY: scrollToWindowY,
    layoutScrollToComments() {
      followUntil.current = Date.now() + FOLLOW_MS;
      showComments();
    },
    onRegisterLoadMore: next => {
      loadMore.current = next;
    },
  };

  /** At the end of a page there are no more scroll events, so a request that comes too early is repeated later. */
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

  const handlers = { onScroll, onContentSizeChange, onTouchStart: stopFollowing, onWheel: stopFollowing };
  return { page, comments, place, handlers };
}
