/*
 * Checks how a song's list of takes is built from server events, and how it is restored from the
 * user's tracks when events were missed. The event tests fold a list of events over two
 * placeholder takes and compare the outcome. The last test passes a job with unfilled placeholders
 * to the track search instead.
 */
import type { GenerationJob } from '@/types/generation';
import { applySongTakeEvent, createPlaceholderSongTakes, findSongTakesInTracks, hasMissingSongTake } from './songTakes';

type News = Parameters<typeof applySongTakeEvent>[1];
/**
 * Applies the events from left to right, each to the list that the previous one returned.
 */
const after = (news: News[], takes = createPlaceholderSongTakes('Night Drive', 2)) =>
  news.reduce<ReturnType<typeof applySongTakeEvent>>(applySongTakeEvent, takes);

const first: News = {
  type: 'complete',
  mediaId: 'm1',
  musicId: 't1',
  url: '1.mp3',
  durationSeconds: 90,
  coverImageUrl: 'c',
};
const second: News = {
  ...first,
  additional: true,
  mediaId: 'm2',
  musicId: 't2',
  url: '2.mp3',
  songTitle: 'Night Drive (2)',
};
/**
 * It inherits `additional` and the `musicId` "t2" from `second`, yet must become a take of its
 * own, so an equal `musicId` must not merge two takes.
 */
const third: News = { ...second, mediaId: 'm3', url: '3.mp3', songTitle: 'Encore' };

// A preview without `trackIndex` belongs to the first take, and one without `streamUrl` must leave
// "a" in place. An expected `{}` just holds a position.
test.each<[string, News[], object[]]>([
  ['begins with numbered titles', [], [{ title: 'Night Drive' }, { title: 'Night Drive (2)' }]],
  [
    'contains a preview of each take',
    [{ type: 'preview', streamUrl: 'a' }, { type: 'preview', streamUrl: 'b', trackIndex: 1 }, { type: 'preview' }],
    [{ previewUrl: 'a' }, { previewUrl: 'b' }],
  ],
  [
    'is filled with the finished takes in order',
    [first, second],
    [
      { url: '1.mp3', isDone: true },
      { url: '2.mp3', musicId: 't2' },
    ],
  ],
  ['keeps its order when the second take is finished first', [second, first], [{ mediaId: 'm1' }, { mediaId: 'm2' }]],
  [
    'ignores a repeated event for the first take',
    [first, { ...first, url: 'late.mp3' }],
    [{ url: '1.mp3' }, { title: 'Night Drive (2)' }],
  ],
  [
    'grows if the server creates more takes than requested',
    [first, second, third],
    [{}, { url: '2.mp3' }, { title: 'Encore', isDone: true }],
  ],
  [
    'keeps a cover that arrived before the takes',
    [{ type: 'cover', imageUrl: 'x' }, first],
    [{ coverUrl: 'x' }, { coverUrl: 'x' }],
  ],
])('the list of song takes %s', (_, news, takes) => {
  expect(after(news)).toMatchObject(takes);
  expect(after(news)).toHaveLength(takes.length);
});

test('finds the versions of a song among the user’s music after the connection was lost', () => {
  const job = {
    progress: 'complete',
    mediaId: 'm1',
    prompt: 'waves',
    takes: createPlaceholderSongTakes('Sea', 2),
  } as unknown as GenerationJob;
  expect(hasMissingSongTake(job)).toBe(true);
  // `second` is the creation time in seconds since 1970, and the media id follows from the track
  // id: "1" gives "m1", the job's own media.
  const track = (_id: string, second: number, more = {}) => ({
    _id,
    _mediaId: `m${_id}`,
    musicPrompt: 'waves',
    createdAt: new Date(second * 1000).toISOString(),
    ...more,
  });
  // Track 4 has another prompt and track 3 was created over an hour later, so both are left out.
  // The other two come back oldest first, although the input lists 2 before 1.
  const tracks = [track('3', 4000), track('2', 11), track('4', 10, { musicPrompt: 'wind' }), track('1', 10)];
  const takes = findSongTakesInTracks(job, tracks);
  expect(takes.map(({ musicId }) => musicId)).toEqual(['1', '2']);
  expect(hasMissingSongTake({ ...job, takes })).toBe(false);
  // Without tracks, the job's own result becomes the single take, and the second placeholder is
  // dropped.
  expect(findSongTakesInTracks({ ...job, resultUrl: 'a.mp3' }, [])).toMatchObject([
    { title: 'Sea', url: 'a.mp3', mediaId: 'm1' },
  ]);
});
