import { useLayoutContext } from '@/components/shell/LayoutProvider';
import { useAppSelector } from '@/redux/store';

const NARROWEST = 320;

/** The width of the chat's column: on a wide window the art stands beside it, and perhaps the settings. */
export function useRowWidth() {
  const { isSplitCapable, windowWidth, windowHeight } = useLayoutContext();
  const hasSettings = useAppSelector(({ chat }) => chat.inlineSettingsOpen);
  if (!isSplitCapable) return windowWidth;
  const panel = (windowHeight * 9) / 16;
  return Math.max(NARROWEST, windowWidth - panel * (hasSettings ? 2 : 1));
}
