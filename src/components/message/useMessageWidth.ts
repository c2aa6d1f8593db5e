/*
 * Computes the message width from the window size, leaving room for one or two side panels where
 * the layout can be split.
 */
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { STORY_COLUMN_WIDTH } from '@/constants/layout';
import { useAppSelector } from '@/redux/store';

const NARROWEST = 320;

export function useMessageWidth() {
  const { isSplitCapable, isInlineSettingsCapable, windowWidth, windowHeight } = useLayoutContext();
  const hasSettings = useAppSelector(({ chat }) => chat.inlineSettingsOpen) && isInlineSettingsCapable;
  if (!isSplitCapable) return Math.min(STORY_COLUMN_WIDTH, windowWidth);
  // A panel is 9:16 at full window height. At 1400 x 900 it is 506.25 wide, which leaves 893.75
  // beside one panel or 387.5 beside two, before the limits apply.
  const panel = (windowHeight * 9) / 16;
  return Math.min(STORY_COLUMN_WIDTH, Math.max(NARROWEST, windowWidth - panel * (hasSettings ? 2 : 1)));
}
