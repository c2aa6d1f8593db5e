import { useState } from 'react';
import { useAppSelector } from '@/redux/store';
import { MusicPlayerService } from '@/services/music/musicPlayer';

/** A button that begins some music, or halts it while it is what plays. It waits until `begin` has done what it can. */
export function usePlayButton(isCurrent: boolean, begin: () => Promise<void>) {
  const isPlaying = useAppSelector(({ player }) => isCurrent && player.isPlaying);
  const [isBeginning, setBeginning] = useState(false);
  return {
    isPlaying,
    isWaiting: isBeginning && !isCurrent,
    async press() {
      if (isCurrent) return void MusicPlayerService.toggle();
      setBeginning(true);
      await begin();
      setBeginning(false);
    },
  };
}

/** Whether this collection is what the player plays from. */
export const useIsPlayingFrom = (id: string) => useAppSelector(({ player }) => player.context?.id === id);
