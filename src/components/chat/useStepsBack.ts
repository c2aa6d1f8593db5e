import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { useScrolledBottom } from '@/components/layout/ScrollProvider';
import { useAppSelector } from '@/redux/store';

/** While a reply is told, everything above it makes way for the art. */
export function useStepsBack() {
  const { isSplitCapable } = useLayoutContext();
  const isNearEnd = useScrolledBottom();
  const isTold = useAppSelector(
    ({ chat, setting }) => (chat.streaming || chat.localStreaming) && !setting.chat.disableHidePreviousMessages,
  );
  return isTold && isNearEnd && !isSplitCapable;
}
