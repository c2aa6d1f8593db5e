/*
 * Connects the options menu of one song to routing, sharing, reporting and playlists. The caller
 * decides through `track` which song's menu is open, while the sheet for adding to a playlist
 * hangs on local state, so it does not depend on the menu staying open.
 */
import { router } from 'expo-router';
import { useState } from 'react';
import { AddToPlaylistSheet } from '@/components/player/AddToPlaylistSheet';
import { TrackOptionsSheet } from '@/components/player/TrackOptionsSheet';
import { useAppSelector } from '@/redux/store';
import { requireFullAccount } from '@/services/auth/fullAccount';
import { shareTrack } from '@/services/music/sharing';
import type { MusicTrack } from '@/types/music';
import type { LeanTrack } from '@/types/player';

interface Props<Track> {
  /** The song whose menu is open; null while the menu is closed. */
  track: Track | null;
  onClose: () => void;
  /** The song has its own page, to which the menu links. */
  leadsToSong?: boolean;
  onReport?: (track: Track) => void;
}

/**
 * Prefers songTitle to title, since the two track types name it differently. An action passed on
 * as undefined has no handler: the artist needs an artistId, and reporting needs a signed-in user
 * who does not own the song.
 */
export function SongOptions<Track extends MusicTrack | LeanTrack>({
  track,
  onClose,
  leadsToSong = true,
  onReport,
}: Props<Track>) {
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  // Id of the song to add, set only once requireFullAccount has agreed; null keeps the sheet
  // hidden.
  const [added, setAdded] = useState<string | null>(null);
  const isOwn = track && '_userId' in track && track._userId === userId;
  return (
    <>
      <TrackOptionsSheet
        track={track}
        title={(track && 'songTitle' in track && track.songTitle) || track?.title}
        onClose={onClose}
        onGoToSong={leadsToSong ? ({ _id }) => router.push(`/music/track/${_id}`) : undefined}
        onAddToPlaylist={({ _id }) => requireFullAccount() && setAdded(_id)}
        onViewArtist={
          track && 'artistId' in track && track.artistId
            ? () => router.push(`/music/artist/${track.artistId}`)
            : undefined
        }
        onShare={song => void shareTrack(song)}
        onReport={userId && !isOwn ? onReport : undefined}
      />
      <AddToPlaylistSheet visible={added !== null} trackId={added} onClose={() => setAdded(null)} />
    </>
  );
}
