/*
 * Chooses the player for the open screen from the path, the layout, the settings and the current
 * track; the choice itself is made in `surfaceFor`.
 */
import { usePathname } from 'expo-router';
import { useSyncExternalStore } from 'react';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { stage } from '@/components/layout/stage';
import { SITE } from '@/config/platform';
import { hasScreen } from '@/constants/screens';
import { selectCurrentTrack } from '@/redux/playerSlice';
import { useAppSelector } from '@/redux/store';
import { type Surface, surfaceFor } from './surface';

/** Which player belongs over the open screen. */
export function useSurface(): Surface {
  const path = usePathname();
  const { isDesktopLayout } = useLayoutContext();
  const hasTrack = useAppSelector(state => selectCurrentTrack(state) !== null);
  const isDisabled = useAppSelector(({ setting }) => setting.musicBallDisabled);
  const isFolded = useAppSelector(({ setting }) => setting.musicBarMinimized);
  // The store holds a number, and anything above zero hides the player.
  const isStageTaken = useSyncExternalStore(stage.subscribe, stage.get) > 0;
  if (isStageTaken) return 'none';
  // The ball is off if one of three conditions holds: the user's setting, a site without music, or
  // a missing music screen.
  return surfaceFor({
    path,
    isDesktop: isDesktopLayout,
    hasTrack,
    isBallOff: isDisabled || !SITE.music || !hasScreen('music/index'),
    isFolded,
  });
}
