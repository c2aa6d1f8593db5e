import { type Href, router } from 'expo-router';
import { useEffect } from 'react';
import { createPlayingMusicHref, findPageOfPlayingMusic } from '@/components/player/playingPageLink';
import { isRefusedByServer } from '@/helpers/net/networkError';
import { selectCurrentTrack, selectPlayer } from '@/redux/playerSlice';
import { store } from '@/redux/store';
import { MusicPlayerService } from '@/services/music/musicPlayer';

/** If the playing collection was deleted on another device, removes it from the player and opens the song's page. */
export function useLeaveDeletedPlaylist(id: string, error: unknown) {
  const isGone = Boolean(error) && isRefusedByServer(error);
  useEffect(() => {
    if (!isGone || selectPlayer(store.getState()).context?.id !== id) return;
    MusicPlayerService.dropCollection(id);
    const now = store.getState();
    const place = findPageOfPlayingMusic(selectPlayer(now).context, selectCurrentTrack(now));
    if (place) router.replace(createPlayingMusicHref(place) as Href);
  }, [isGone, id]);
}
