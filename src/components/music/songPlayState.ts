/*
 * Tells a song's row whether it is current and playing, and starts a page's songs in the player.
 * Songs that can't be played are left out once, and all the methods share that filtered list.
 */
import { selectCurrentTrack } from '@/redux/playerSlice';
import { useAppSelector } from '@/redux/store';
import { MusicPlayerService } from '@/services/music/musicPlayer';
import { listPlayableTracks } from '@/services/music/tracks';
import type { MusicTrack } from '@/types/music';
import type { PlayerContext } from '@/types/player';

export function useSongPlayState(id: string) {
  const isCurrent = useAppSelector(state => selectCurrentTrack(state)?._id === id);
  const isPlaying = useAppSelector(({ player }) => isCurrent && player.isPlaying);
  return { isCurrent, isPlaying };
}

export function createPageSongPlayer(tracks: readonly MusicTrack[], context: PlayerContext) {
  const playable = listPlayableTracks(tracks);
  return {
    isSilent: !playable.length,
    /** Returns false if this song can't be played. */
    playFrom(trackId: string) {
      // The position counts in the filtered list: if the second of three songs can't be played,
      // the third starts at 1, not 2.
      const at = playable.findIndex(({ _id }) => _id === trackId);
      if (at >= 0) void MusicPlayerService.playQueue(playable, at, context);
      return at >= 0;
    },
    playAll: () => void MusicPlayerService.playQueue(playable, 0, context),
    // Starts at a random song: with 5 songs, a random 0.5 gives floor(2.5) = 2.
    shuffle() {
      if (!playable.length) return;
      MusicPlayerService.setShuffleMode(true);
      void MusicPlayerService.playQueue(playable, Math.floor(Math.random() * playable.length), context);
    },
  };
}
