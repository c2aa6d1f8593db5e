/*
 * Gathers the route, the window size, the settings and the current track, and hands them to
 * `choosePlayerLayout`, which picks the player for the open page. The same facts then decide
 * whether that player shrinks to a handle.
 */
import { usePathname, useSegments } from 'expo-router';
import { useSyncExternalStore } from 'react';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { openOverlayCount } from '@/components/layout/openOverlays';
import { SITE } from '@/config/platform';
import { SPLIT_VIEW_MIN_WIDTH } from '@/constants/layout';
import { selectCurrentTrack } from '@/redux/playerSlice';
import { useAppSelector } from '@/redux/store';
import { choosePlayerLayout, isPlayerReducedToHandle, type MusicPlayerLayout } from './playerLayout';

const TIGHT = { width: 340, height: SPLIT_VIEW_MIN_WIDTH };

/** `isAtEdge` is true if the player is reduced to a handle at the window's edge. */
export function usePlayerLayout(): { surface: MusicPlayerLayout; isAtEdge: boolean } {
  const path = usePathname();
  const isTab = useSegments()[0] === '(tabs)';
  const { isDesktopLayout, windowWidth, windowHeight } = useLayoutContext();
  // One short side is enough: a window 339 wide is tight at any height.
  const isTight = windowWidth < TIGHT.width || windowHeight < TIGHT.height;
  const hasTrack = useAppSelector(state => selectCurrentTrack(state) !== null);
  const isDisabled = useAppSelector(({ setting }) => setting.musicBallDisabled);
  const isFolded = useAppSelector(({ setting }) => setting.musicBarMinimized);
  const isStageTaken = useSyncExternalStore(openOverlayCount.subscribe, openOverlayCount.get) > 0;
  // An open overlay overrules the other inputs. The return has to stay below the hooks, because
  // React needs them called in the same order in each render.
  if (isStageTaken) return { surface: 'none', isAtEdge: false };
  const surface = choosePlayerLayout({
    path,
    isTab,
    isDesktop: isDesktopLayout,
    hasTrack,
    isBallOff: isDisabled || !SITE.music,
    isFolded,
    isTight,
  });
  // Without a player there is nothing to reduce, so 'none' is never at the edge.
  return { surface, isAtEdge: surface !== 'none' && isPlayerReducedToHandle({ path, isTab, isTight }) };
}
