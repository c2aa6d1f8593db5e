/*
 * Fades earlier messages while a reply streams, provided that the setting allows it, the list is
 * scrolled to its bottom and the layout can't be split.
 */
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { useScrolledBottom } from '@/components/layout/ScrollProvider';
import { useAppSelector } from '@/redux/store';

export function useAreEarlierMessagesFaded() {
  const { isSplitCapable } = useLayoutContext();
  const isNearEnd = useScrolledBottom();
  const isTold = useAppSelector(
    ({ chat, setting }) => (chat.streaming || chat.localStreaming) && !setting.chat.disableHidePreviousMessages,
  );
  return isTold && isNearEnd && !isSplitCapable;
}
