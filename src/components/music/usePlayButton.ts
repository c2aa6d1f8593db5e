import { useState } from 'react';
import { useAppSelector } from '@/redux/store';
import { MusicPlayerService } from '@/services/music/musicPlayer';

/** Button that starts or pauses music. It shows a spinner until `begin` has finished. */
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

/** Whether the player's queue comes from this collection. */
export const useIsCollectionInPlayer = (id: string) => useAppSelector(({ player }) => player.context?.id === id);
