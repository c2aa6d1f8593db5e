import { useEffect, useState } from 'react';
import { useAppSelector } from '@/redux/store';
import { MusicPlayerService } from '@/services/music/musicPlayer';

/** The player says nothing of music that it could not begin. */
const PATIENCE_MS = 8000;

/**
 * A button that begins some music, or halts it while it is what plays. It waits for what it began until that is heard,
 * or for as long as anybody would.
 */
export function usePlayButton(isCurrent: boolean, begin: () => void) {
  const isRunning = useAppSelector(state => state.player.isPlaying);
  const [hasBegun, setHasBegun] = useState(false);
  useEffect(() => {
    if (!hasBegun) return;
    const timer = setTimeout(() => setHasBegun(false), isCurrent ? 0 : PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [hasBegun, isCurrent]);
  return {
    isPlaying: isCurrent && isRunning,
    isWaiting: hasBegun && !isCurrent,
    press() {
      if (isCurrent) return void MusicPlayerService.toggle();
      setHasBegun(true);
      begin();
    },
  };
}

/** Whether this collection is what the player plays from. */
export const useIsPlayingFrom = (id: string) => useAppSelector(({ player }) => player.context?.id === id);
