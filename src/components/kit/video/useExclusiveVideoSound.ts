import { useEffect, useEffectEvent, useId } from 'react';
import { AudioManager } from '@/services/sound/audioManager';

/** `giveWay` is called when other audio starts. */
export function useExclusiveVideoSound(isHeard: boolean, giveWay: () => void) {
  const id = useId();
  const leave = useEffectEvent(giveWay);
  useEffect(() => {
    if (!isHeard) return;
    let isOurs = true;
    const player = { pause: () => isOurs && leave(), seekTo() {} };
    void AudioManager.setCurrentPlayer(player, id).then(isFree => {
      if (!isFree) player.pause();
      // The video stopped before it became the current player, so it has to be removed.
      else if (!isOurs) AudioManager.clearCurrentPlayer(id);
    });
    return () => {
      isOurs = false;
      AudioManager.clearCurrentPlayer(id);
    };
  }, [isHeard, id]);
}
