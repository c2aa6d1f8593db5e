import { api } from '@/helpers/net/api';
import type { DraftPlace } from '@/redux/editSlice';
import { changeDraft, workOnDraft } from '@/services/recordDrafts';
import type { MusicPlaylist, MusicTrack } from '@/types/music';
import type { Storyline } from '@/types/storyline';

export const LONGEST_NOTE = 300;
/** So many tracks of an album can have a note. */
const TRACKS = 30;

type Notes = NonNullable<Storyline['musicTrackNotes']>;

/** The tracks of an album that the storyteller can be told about. */
export async function soundtrackTracks(albumId: string, signal?: AbortSignal) {
  const params = { pageSize: 100 };
  const { data } = await api.get<{ tracks?: MusicTrack[] }>(`music/playlists/${albumId}`, { params, signal });
  return (data.tracks ?? []).slice(0, TRACKS);
}

/** What the owners of the songs say of them, as long as the author has said nothing. */
export const seededNotes = (tracks: readonly MusicTrack[]): Notes =>
  tracks.flatMap(({ _id, pickerNote }) =>
    pickerNote ? { _musicId: _id, note: String(pickerNote).slice(0, LONGEST_NOTE) } : [],
  );

/** Gives a storyline another soundtrack, or none. What was noted about the tracks of the one before goes with it. */
export function attachSoundtrack(
  place: DraftPlace<'storyline'>,
  storyline: Partial<Storyline>,
  picked: readonly MusicPlaylist[],
) {
  const known = storyline.musicPlaylists ?? [];
  const albums = picked.map(album => (album.title ? album : (known.find(({ _id }) => _id === album._id) ?? album)));
  const albumId = albums[0]?._id;
  const isOther = albumId !== storyline._musicPlaylistIds?.[0];
  changeDraft(place, {
    _musicPlaylistIds: albums.map(({ _id }) => _id),
    musicPlaylists: albums,
    ...(isOther && { musicTrackNotes: [], _defaultMusicId: '' }),
  });
  if (isOther && albumId) void workOnDraft(place, () => seed(place, albumId)).catch(() => {});
}

async function seed(place: DraftPlace<'storyline'>, albumId: string) {
  const notes = seededNotes(await soundtrackTracks(albumId));
  changeDraft(place, storyline => {
    // Another album may have taken its place, and somebody may have written notes meanwhile.
    const isFree = storyline._musicPlaylistIds?.[0] === albumId && !storyline.musicTrackNotes?.length;
    return isFree && notes.length ? { ...storyline, musicTrackNotes: notes } : storyline;
  });
}
