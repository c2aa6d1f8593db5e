/*
 * Drives a play button. A press toggles music that is already current, and otherwise runs `begin`.
 * Waiting ends as soon as the music becomes current, even if `begin` is still running.
 */
import { useState } from 'react';
import { useAppSelector } from '@/redux/store';
import { MusicPlayerService } from '@/services/music/musicPlayer';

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

export const useIsCollectionInPlayer = (id: string) => useAppSelector(({ player }) => player.context?.id === id);
