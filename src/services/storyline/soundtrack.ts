/*
 * Attaches picked playlists to a storyline draft and prefills short notes for the tracks of the
 * first one. The selection is written to the draft at once, while the notes follow in the
 * background after a request. Because the draft may change during that request, the notes are
 * checked against its current content before they are written.
 */
import { api } from '@/helpers/net/api';
import type { DraftKey } from '@/redux/editSlice';
import { changeDraft, keepDraftOpenDuring } from '@/services/recordDrafts';
import type { MusicPlaylist, MusicTrack } from '@/types/music';
import type { Storyline } from '@/types/storyline';

export const TRACK_NOTE_MAX_CHARACTERS = 300;
const MAX_TRACKS_WITH_NOTES = 30;

type Notes = NonNullable<Storyline['musicTrackNotes']>;

export async function loadSoundtrackTracks(albumId: string, signal?: AbortSignal) {
  const params = { pageSize: 100 };
  const { data } = await api.get<{ tracks?: MusicTrack[] }>(`music/playlists/${albumId}`, { params, signal });
  // A playlist of 45 tracks yields its first 30, and a response without tracks yields an empty
  // list.
  return (data.tracks ?? []).slice(0, MAX_TRACKS_WITH_NOTES);
}

export const createDefaultTrackNotes = (tracks: readonly MusicTrack[]): Notes =>
  tracks.flatMap(({ _id, pickerNote }) =>
    pickerNote ? { _musicId: _id, note: String(pickerNote).slice(0, TRACK_NOTE_MAX_CHARACTERS) } : [],
  );

/** Notes on the tracks of the previous soundtrack are deleted. */
export function attachSoundtrack(
  place: DraftKey<'storyline'>,
  storyline: Partial<Storyline>,
  picked: readonly MusicPlaylist[],
) {
  const known = storyline.musicPlaylists ?? [];
  // A picked album without a title is swapped for the stored entry with the same id, if there is
  // one.
  const albums = picked.map(album => (album.title ? album : (known.find(({ _id }) => _id === album._id) ?? album)));
  const albumId = albums[0]?._id;
  // Only the first playlist carries notes: going from [a, b] to [b, a] clears them, while adding c
  // after a keeps them.
  const isOther = albumId !== storyline._musicPlaylistIds?.[0];
  changeDraft(place, {
    _musicPlaylistIds: albums.map(({ _id }) => _id),
    musicPlaylists: albums,
    ...(isOther && { musicTrackNotes: [], _defaultMusicId: '' }),
  });
  if (isOther && albumId) void keepDraftOpenDuring(place, () => seed(place, albumId)).catch(() => {});
}

async function seed(place: DraftKey<'storyline'>, albumId: string) {
  const notes = createDefaultTrackNotes(await loadSoundtrackTracks(albumId));
  changeDraft(place, storyline => {
    // The default notes are only used if the album is still selected and the author has written no notes meanwhile.
    const isFree = storyline._musicPlaylistIds?.[0] === albumId && !storyline.musicTrackNotes?.length;
    return isFree && notes.length ? { ...storyline, musicTrackNotes: notes } : storyline;
  });
}
