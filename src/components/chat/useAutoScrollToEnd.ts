import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useEffect, useRef, useState } from 'react';
import { useScrollSubscription } from '@/components/layout/ScrollProvider';
import { store } from '@/redux/store';
import type { Message } from '@/types/message';
import { createAutoScrollTracker } from './autoScrollTracker';

/** Combines the many small updates of a streaming reply. */
const DELAY_MS = 120;
/** Rows and buttons get their final heights within this time after the list was scrolled to its end. */
const MEASURING_MS = 2000;

export function useAutoScrollToEnd(list: RefObject<FlashListRef<Message> | null>, isOn: boolean) {
  const [follower] = useState(createAutoScrollTracker);
  const known = useRef({ height: 0, newest: undefined as string | undefined });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const measuredUntil = useRef(0);
  useEffect(() => () => clearTimeout(timer.current), []);
  useScrollSubscription(({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
    if (!contentOffset || !contentSize || !layoutMeasurement) return;
    follower.onScroll({
      offset: contentOffset.y,
      contentHeight: contentSize.height,
      windowHeight: layoutMeasurement.height,
    });
  });
  const scrollToEnd = ({ animated }: { animated: boolean }) => {
    // The list's own method scrolls a little later, which would pull back readers who scroll away meanwhile.
    if (follower.isFollowing()) {
      measuredUntil.current = Date.now() + MEASURING_MS;
      list.current?.getNativeScrollRef()?.scrollToEnd({ animated });
    } else void list.current?.scrollToEnd({ animated });
  };
  const stay = (animated = false) => {
    if (follower.isFollowing()) scrollToEnd({ animated });
  };
  return {
    scrollToEnd,
    stay: () => stay(),
    /** Must be called after each layout of the list. */
    onLayout() {
      const view = list.current;
      if (!view) return;
      const before = known.current;
      known.current = { height: view.getChildContainerDimensions().height, newest: view.props.data?.at(-1)?._id };
      const { streaming, localStreaming } = store.getState().chat;
      const hasGrown = known.current.height > before.height;
      const hasNewMessage = before.newest !== undefined && known.current.newest !== before.newest;
      const isReplying = hasNewMessage || streaming || localStreaming;
      if (!hasGrown) return;
      if (isReplying && isOn) {
        measuredUntil.current = Date.now() + MEASURING_MS;
        clearTimeout(timer.current);
        timer.current = setTimeout(() => stay(true), DELAY_MS);
      } else if (isReplying) follower.stopFollowing();
      else if (Date.now() < measuredUntil.current && follower.isFollowing()) {
        view.getNativeScrollRef()?.scrollToEnd({ animated: false });
      }
    },
  };
}
