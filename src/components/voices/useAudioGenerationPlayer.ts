/*
 * Plays generated audio through a song player owned by the component, while the shared
 * AudioManager holds the id of the current track. The hook subscribes to both and returns the
 * player's state, that id and a set of controls.
 */
import { useEffect, useState, useSyncExternalStore } from 'react';
import { createSongPlayer } from '@/services/message/media/songPlayer';
import { AudioManager } from '@/services/sound/audioManager';
import type { AudioGeneration } from '@/types/voice';

const whoPlays = {
  subscribe: (listener: () => void) => AudioManager.subscribe(listener),
  get: () => AudioManager.currentTrackId,
};

export function useAudioGenerationPlayer() {
  const [player] = useState(createSongPlayer);
  useEffect(() => player.dispose, [player]);
  const state = useSyncExternalStore(player.subscribe, player.getState, player.getState);
  const openId = useSyncExternalStore(whoPlays.subscribe, whoPlays.get, whoPlays.get);
  // The initializer runs once, so the controls keep their identity between renders. They call
  // `player.getState()` when used, because a captured `state` would go stale.
  const [tools] = useState(() => {
    const close = () => {
      const { loaded } = player.getState();
      player.pause();
      // With nothing loaded there is no id to clear.
      if (loaded !== null) AudioManager.clearCurrentPlayer(loaded);
    };
    return {
      play: ({ _id, media }: AudioGeneration) => void player.play(_id, media?.url),
      pause: player.pause,
      seekTo: player.seekTo,
      /** Pauses the sound and folds its card. The sound continues from the same position next time. */
      close,
      stop() {
        player.stop();
        close();
      },
      leave: close,
    };
  });
  return { ...tools, state, openId };
}

export type AudioGenerationPlayer = ReturnType<typeof useAudioGenerationPlayer>;
