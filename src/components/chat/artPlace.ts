import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useKeyboardHeight } from '@/components/kit/keyboard/useKeyboardHeight';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { useAppSelector } from '@/redux/store';
import { coverOf } from './chatArt';

/** With what shines through under the header it is a still of a film: whoever speaks, and where. The words have the rest. */
const WIDE = 2.05;
const HIGHEST = 0.225;
/** An upright tablet has room for a stage, on which somebody stands with all that their hands do, and for the words below it. */
const [STAGE_WIDTH, STAGE_HEIGHT] = [700, 900];
const STAGE = 0.36;
/** In a lower window every line is needed. */
const LEAST_HEIGHT = 600;

export const HEADER_HEIGHT = 55;

/**
 * Down to where the window stays with the art, so that one sees who speaks while reading on. Nothing where a panel shows the
 * art, in a low window and in a story without pictures.
 */
export function useArtPlace(): number {
  const { isSplitCapable, windowWidth, windowHeight } = useLayoutContext();
  const { top } = useSafeAreaInsets();
  const height = windowHeight - useKeyboardHeight();
  // Nearly every story has some: what is read first need not move once that is known.
  const hasArt = useAppSelector(({ chat }) => !chat.chatInfo || Boolean(coverOf(chat.chatInfo)?.url));
  const keepsEarlier = useAppSelector(({ setting }) => Boolean(setting.chat.disableHidePreviousMessages));
  // Whoever wants the earlier messages always in view wants the room for them.
  if (isSplitCapable || !hasArt || height < LEAST_HEIGHT || keepsEarlier) return 0;
  const isStage = windowWidth >= STAGE_WIDTH && height >= STAGE_HEIGHT;
  return Math.round(top + HEADER_HEIGHT + (isStage ? height * STAGE : Math.min(windowWidth / WIDE, height * HIGHEST)));
}
