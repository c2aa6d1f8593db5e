/*
 * Shows one song of the search results as a row and decides what a tap on it does. A song from an
 * album opens the album's page, while one without an album starts playing here and then opens its
 * own page.
 */
import { router } from 'expo-router';
import { formatNumber } from '@/helpers/text/format';
import { MusicPlayerService, toLeanTrack } from '@/services/music/musicPlayer';
import { listPlayableTracks } from '@/services/music/tracks';
import type { MusicTrack } from '@/types/music';
import { Cover } from './Cover';
import { joined } from './collections';
import { TrackRow } from './TrackRow';

export const formatPlayCount = (count = 0) => `▶ ${formatNumber(count)}`;

/** `among` contains all songs of the search results. */
export function SongRow({ track, among }: { track: MusicTrack; among: readonly MusicTrack[] }) {
  const { songTitle, user, _albumTitle, engagement, media, nsfw } = track;
  return (
    <TrackRow
      trackId={track._id}
      title={songTitle}
      subtitle={joined(user?.username, _albumTitle, formatPlayCount(engagement?.playCount))}
      cover={<Cover pictures={[track.imageUrl]} size={44} />}
      nsfw={nsfw}
      duration={media?.duration ?? null}
      onPress={() => openSong(track, among)}
    />
  );
}

/**
 * With an album, the song's id travels as playTrack in the address and no playback starts here.
 */
function openSong(track: MusicTrack, among: readonly MusicTrack[]) {
  const { _id, _albumId } = track;
  if (_albumId) return router.push(`/music/playlist/${_albumId}?playTrack=${_id}`);
  const tracks = listPlayableTracks(among);
  // The index must come from the filtered list, as that is the queue being played. If the song was
  // filtered out the result is -1, and it is played alone instead.
  const at = tracks.findIndex(one => one._id === _id);
  if (at >= 0) void MusicPlayerService.playQueue(tracks, at);
  else void MusicPlayerService.playTrack(toLeanTrack(track)!);
  router.push(`/music/track/${_id}`);
}
