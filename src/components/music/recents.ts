/*
 * Orders playlists for display, by their last change or by what was played last. Both functions
 * return new arrays and leave their inputs alone.
 */
import type { MusicPlaylist } from '@/types/music';
import type { PlayerContext } from '@/types/player';

type Listed = Pick<MusicPlaylist, '_id'> & Partial<MusicPlaylist>;

/**
 * A missing or unreadable date parses to NaN and becomes 0, which sorts it last.
 */
const timeOf = ({ updatedAt }: Listed) => Date.parse(updatedAt ?? '') || 0;

/**
 * Of duplicates, the copy from the earliest list wins, even if a later one is newer.
 */
export function mergePlaylistsByLastChange(...lists: readonly (readonly MusicPlaylist[])[]) {
  const known = new Map<string, MusicPlaylist>();
  for (const one of lists.flat()) if (one._id && !known.has(one._id)) known.set(one._id, one);
  return [...known.values()].sort((a, b) => timeOf(b) - timeOf(a));
}

/** Puts the last played collections first, even if the server hasn't recorded them yet. */
export function putLastPlayedCollectionsFirst(
  list: readonly MusicPlaylist[],
  heard: readonly PlayerContext[],
): MusicPlaylist[] {
  // With [A, B, C] listed and [C, X] heard, the result is C, X, A, B, where X is built from the
  // player's context.
  const first = heard.map(
    ({ id, type, title = '', imageUrl }): MusicPlaylist =>
      list.find(({ _id }) => _id === id) ?? {
        _id: id,
        type: type === 'album' ? 'album' : 'playlist',
        title,
        imageUrl: imageUrl ?? undefined,
      },
  );
  return [...first, ...list.filter(({ _id }) => !heard.some(({ id }) => id === _id))];
}
