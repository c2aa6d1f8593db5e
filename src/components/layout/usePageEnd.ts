import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLayoutContext } from './LayoutProvider';

/**
 * How much a main screen or a page of the music leaves free below its last row: on a phone the tabs and the music ball
 * lie there, on a wide window the player.
 */
export function usePageEnd() {
  const { isDesktopLayout } = useLayoutContext();
  const { bottom } = useSafeAreaInsets();
  return isDesktopLayout ? 136 : 166 + bottom;
}
