import { useKeyboardHeight } from '@/components/kit/keyboard/useKeyboardHeight';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { webStyle } from '@/helpers/look/webStyle';
import { useAppSelector } from '@/redux/store';
import { coverOf } from './chatArt';

const SHARE = 0.29;
/** In a lower window every line is needed. */
const LEAST_HEIGHT = 600;

/** Over this height the story begins to lie over the art. */
export const ART_FADE = 72;
export const artFade = webStyle({
  maskImage: `linear-gradient(to bottom, transparent, rgb(0 0 0 / 20%) ${ART_FADE / 2}px, black ${ART_FADE}px)`,
});

/**
 * How much of the window's top stays with the art, so that one sees who speaks while reading on. None beside the art, in
 * a low window, in a story without pictures, and for readers who want the earlier messages always in view.
 */
export function useArtRoom() {
  const { isSplitCapable, windowHeight } = useLayoutContext();
  const height = windowHeight - useKeyboardHeight();
  const hasArt = useAppSelector(({ chat }) => Boolean(coverOf(chat.chatInfo)?.url));
  const isWanted = useAppSelector(({ setting }) => !setting.chat.disableHidePreviousMessages);
  return !isSplitCapable && hasArt && isWanted && height >= LEAST_HEIGHT ? Math.round(height * SHARE) : 0;
}
