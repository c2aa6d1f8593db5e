import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLayoutContext } from './LayoutProvider';

/** Free space in pixels below the last row of a page, for the tab bar and the music player that cover it. */
export function usePageBottomPadding() {
  const { isDesktopLayout } = useLayoutContext();
  const { bottom } = useSafeAreaInsets();
  return isDesktopLayout ? 136 : 166 + bottom;
}
