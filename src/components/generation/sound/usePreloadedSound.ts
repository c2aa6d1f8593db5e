/*
 * Gives a component its own song player, prepares each new URL before it is played, and disposes
 * of the player on unmount.
 */
import { useEffect, useId, useState, useSyncExternalStore } from 'react';
import { createSongPlayer, type SongPlayer } from '@/services/message/media/songPlayer';

export function usePreloadedSound(url: string | null | undefined) {
  const [player] = useState<SongPlayer>(createSongPlayer);
  // The id keeps the keys of two components with the same URL apart.
  const key = `${useId()} ${url}`;
  useEffect(() => {
    if (url) player.prepare(key, url);
  }, [player, key, url]);
  useEffect(() => player.dispose, [player]);
  const state = useSyncExternalStore(player.subscribe, player.getState, player.getState);
  return { player, state, play: () => void player.play(key, url ?? undefined) };
}
