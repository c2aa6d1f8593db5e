import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useEffect, useRef } from 'react';
import { store } from '@/redux/store';
import type { Message } from '@/types/message';

/** Long enough for the list to have followed by itself. */
const PATIENCE_MS = 120;

/**
 * Keeps the end of a reply in view while it is told. The list follows what grows, but passes over what comes right after
 * a scroll: a card of results would push the words that follow it out of the window. The result is called with each layout.
 */
export function useFollowedEnd(list: RefObject<FlashListRef<Message> | null>, isOn: boolean) {
  const known = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return () => {
    const view = list.current;
    if (!view) return;
    const { height } = view.getChildContainerDimensions();
    const before = known.current;
    known.current = height;
    const { streaming, localStreaming } = store.getState().chat;
    const sawEnd = view.getAbsoluteLastScrollOffset() + view.getWindowSize().height >= before;
    if (!isOn || !(streaming || localStreaming) || height <= before || !sawEnd) return;
    clearTimeout(timer.current);
    timer.current = setTimeout(() => void list.current?.scrollToEnd({ animated: true }), PATIENCE_MS);
  };
}
