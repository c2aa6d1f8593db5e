import { useEffect, useEffectEvent, useId } from 'react';
import { AudioManager } from '@/services/sound/audioManager';

/** A film that is heard has the sound for itself until it is muted or over. `giveWay` is for when something else takes it. */
export function useOwnSound(isHeard: boolean, giveWay: () => void) {
  const id = useId();
  const leave = useEffectEvent(giveWay);
  useEffect(() => {
    if (!isHeard) return;
    let isOurs = true;
    const player = { pause: () => isOurs && leave(), seekTo() {} };
    void AudioManager.setCurrentPlayer(player, id).then(isFree => {
      if (!isFree) player.pause();
      // It was over before its turn came.
      else if (!isOurs) AudioManager.clearCurrentPlayer(id);
    });
    return () => {
      isOurs = false;
      AudioManager.clearCurrentPlayer(id);
    };
  }, [isHeard, id]);
}
