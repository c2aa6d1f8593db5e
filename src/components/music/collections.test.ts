/*
 * Checks the texts and orderings used for music collections: durations, release labels, genre rows
 * and the merging of playlists with what was played last. The real translations are loaded, so the
 * expected values are the English texts.
 */
import '@/config/i18n';
import { i18n } from '@/config/i18n';
import type { MusicPlaylist } from '@/types/music';
import { formatTotalDuration, releaseTypeLabel } from './collections';
import { arrangeGenreRows } from './hub/shelves';
import { mergePlaylistsByLastChange, putLastPlayedCollectionsFirst } from './recents';

// The edge cases are about rounding to minutes. For 7199 the rest after one hour is 3599 seconds,
// which rounds to 60 minutes and is carried over to give 2 hours.
it.each([
  [0, ''],
  [20, '0 min'],
  [3599, '60 min'],
  [3600, '1 hr 0 min'],
  [7169, '1 hr 59 min'],
  [7199, '2 hr 0 min'],
])('formats a total duration of %i seconds as "%s"', (seconds, text) =>
  expect(formatTotalDuration(seconds, i18n.t)).toBe(text),
);

// In the first case a trackCount of 0 wins over the one listed track, because only a missing count
// falls back to the list.
it.each<[Partial<MusicPlaylist>, string]>([
  [{ type: 'album', trackCount: 0, tracks: [{ _id: 'a' }] }, 'Album'],
  [{ type: 'album', tracks: [{ _id: 'a' }, { _id: 'b' }] }, 'Single'],
  [{ type: 'album', trackCount: 4 }, 'Album'],
  [{ trackCount: 1 }, 'Playlist'],
])('labels the collection %j as %s', (collection, label) => expect(releaseTypeLabel(collection, i18n.t)).toBe(label));

test('arranges genres that have tracks in two rows', () => {
  const genres = Object.entries({ jazz: 3, opera: 0, folk: 5, house: 1 }).map(([slug, count]) => ({ slug, count }));
  // Opera has no tracks and drops out; the others are dealt to the rows in turn.
  expect(arrangeGenreRows(genres).map(row => row.map(({ slug }) => slug))).toEqual([['jazz', 'house'], ['folk']]);
  expect(arrangeGenreRows(genres.slice(1, 2))).toEqual([]);
});

test('lists each collection once, with the last played ones first', () => {
  const at = (_id: string, updatedAt?: string) => ({ _id, updatedAt, title: _id });
  const list = mergePlaylistsByLastChange(
    [at('old', '2026-01-01'), at('undated')],
    [at('new', '2026-03-01')],
    [at('old')],
  );
  expect(list.map(({ _id }) => _id)).toEqual(['new', 'old', 'undated']);
  // A played collection that is missing from the list still appears, with the title from the
  // history.
  const heard = [{ type: 'album', id: 'unknown', title: 'Lamps' } as const, { type: 'playlist', id: 'old' } as const];
  expect(putLastPlayedCollectionsFirst(list, heard).map(({ _id, title }) => [_id, title])).toEqual([
    ['unknown', 'Lamps'],
    ['old', 'old'],
    ['new', 'new'],
    ['undated', 'undated'],
  ]);
});
