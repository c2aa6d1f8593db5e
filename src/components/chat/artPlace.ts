import { useKeyboardHeight } from '@/components/kit/keyboard/useKeyboardHeight';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { useAppSelector } from '@/redux/store';
import { coverOf } from './chatArt';

const ABOVE = 0.34;
/** In a lower window every line is needed. */
const LEAST_HEIGHT = 600;
/** Less than what is left: the words have the larger part. */
const BESIDE = 0.41;

/**
 * How much of the window stays with the art, so that one sees who speaks while reading on: its upper part on a phone, its
 * left side on an upright tablet, where a strip at the top would cut through the faces. Nothing where a panel shows the art,
 * in a low window and in a story without pictures.
 */
export function useArtPlace(): { above: number; beside: number } {
  const { isSplitCapable, isWideLayout, windowWidth, windowHeight } = useLayoutContext();
  const height = windowHeight - useKeyboardHeight();
  const hasArt = useAppSelector(({ chat }) => Boolean(coverOf(chat.chatInfo)?.url));
  const keepsEarlier = useAppSelector(({ setting }) => Boolean(setting.chat.disableHidePreviousMessages));
  if (isSplitCapable || !hasArt) return NOWHERE;
  if (isWideLayout) return { above: 0, beside: Math.round(windowWidth * BESIDE) };
  // Whoever wants the earlier messages always in view wants the room for them.
  return height < LEAST_HEIGHT || keepsEarlier ? NOWHERE : { above: Math.round(height * ABOVE), beside: 0 };
}

const NOWHERE = { above: 0, beside: 0 };
