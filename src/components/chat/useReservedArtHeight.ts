import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKeyboardHeight } from '@/components/kit/keyboard/useKeyboardHeight';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { useAppSelector } from '@/redux/store';
import { findChatCoverPicture } from './chatArt';

const WIDE = 2.05;
const HIGHEST = 0.225;
const [STAGE_WIDTH, STAGE_HEIGHT] = [700, 900];
const STAGE = 0.36;
const MIN_WINDOW_HEIGHT_FOR_ART_PX = 600;

export const HEADER_HEIGHT = 55;

/**
 * Height in pixels of the area that the art keeps for itself above the story; 0 if a panel shows the art, if the window
 * is low, or if the story has no pictures.
 */
export function useReservedArtHeight(): number {
  const { isSplitCapable, windowWidth, windowHeight } = useLayoutContext();
  const { top } = useSafeAreaInsets();
  const height = windowHeight - useKeyboardHeight();
  // Nearly every story has art, so space is reserved while the chat loads. Otherwise the text would move later.
  const hasArt = useAppSelector(({ chat }) => !chat.chatInfo || Boolean(findChatCoverPicture(chat.chatInfo)?.url));
  const keepsEarlier = useAppSelector(({ setting }) => Boolean(setting.chat.disableHidePreviousMessages));
  // No space is reserved for the art if the reader keeps earlier messages visible, because they need it.
  if (isSplitCapable || !hasArt || height < MIN_WINDOW_HEIGHT_FOR_ART_PX || keepsEarlier) return 0;
  const isStage = windowWidth >= STAGE_WIDTH && height >= STAGE_HEIGHT;
  return Math.round(top + HEADER_HEIGHT + (isStage ? height * STAGE : Math.min(windowWidth / WIDE, height * HIGHEST)));
}
