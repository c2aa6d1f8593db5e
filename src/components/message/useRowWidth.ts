import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { READING_WIDTH } from '@/constants/layout';
import { useAppSelector } from '@/redux/store';

const NARROWEST = 320;

/** The width that messages have: on a wide window the art stands beside them, and perhaps the settings. */
export function useRowWidth() {
  const { isSplitCapable, isInlineSettingsCapable, windowWidth, windowHeight } = useLayoutContext();
  const hasSettings = useAppSelector(({ chat }) => chat.inlineSettingsOpen) && isInlineSettingsCapable;
  if (!isSplitCapable) return Math.min(READING_WIDTH, windowWidth);
  const panel = (windowHeight * 9) / 16;
  return Math.min(READING_WIDTH, Math.max(NARROWEST, windowWidth - panel * (hasSettings ? 2 : 1)));
}
