/*
 * Tests how the gallery combines the server's list with the generation jobs of this window, how it
 * judges the state of an item, and how it merges a reloaded first page. The jobs pass through the
 * real image reducer, so the tests also depend on how it stores and selects them. Results are
 * compressed into short strings such as "b running", which show order and state together.
 */
import reducer, { updateGenerationJobs } from '@/redux/imageSlice';
import type { GenerationJob, JobSlot } from '@/types/generation';
import type { MediaRecord } from '@/types/media';
import { addGeneratingItems, getMediaGenerationState, mergeNewestGalleryPage } from './galleryItemList';

/**
 * The id combines slot and medium, so several jobs of one slot stay separate in the record that
 * stateWith builds. Fields in "more" are spread last and override the defaults.
 */
const job = (slot: JobSlot, mediaId: string | null, progress = 'progress', more = {}): GenerationJob => ({
  id: `${slot} ${mediaId}`,
  slot,
  progress,
  startTime: new Date().toISOString(),
  mediaId,
  ...more,
});
const stateWith = (jobs: GenerationJob[]) =>
  reducer(undefined, updateGenerationJobs(Object.fromEntries(jobs.map(job => [job.id, job]))));
/**
 * An unfinished item as the server lists it. The current time keeps it within the time limit, so
 * it counts as running.
 */
const streaming = { streaming: true, createdAt: new Date().toISOString() };

// Each row has the server's items, the jobs and the expected gallery from first to last. A running
// job that isn't listed is put in front, so of two jobs the later one comes first. A finished job
// only updates an item that is already listed.
test.each<[string, MediaRecord[], GenerationJob[], string[]]>([
  [
    'an item that the server doesn’t list yet',
    [{ _id: 'a', url: 'a' }],
    [job('currentGenerating', 'b')],
    ['b running', 'a ready'],
  ],
  [
    'no duplicate of an item that the server lists',
    [
      { _id: 'b', ...streaming },
      { _id: 'a', url: 'a' },
    ],
    [job('currentEditing', 'b')],
    ['b running', 'a ready'],
  ],
  [
    'a finished result before the server’s list contains it',
    [{ _id: 'b', url: 'draft', ...streaming }],
    [job('currentGenerating', 'b', 'complete', { resultUrl: 'b' })],
    ['b ready'],
  ],
  [
    'no finished item that the server doesn’t list',
    [{ _id: 'a', url: 'a' }],
    [job('currentRemoving', 'b', 'complete', { resultUrl: 'b' })],
    ['a ready'],
  ],
  ['no item without an id', [], [job('currentGenerating', null, 'starting')], []],
  [
    'a running background removal, but not its finished source image',
    [],
    [job('currentGenerating', 'a', 'complete'), job('currentAutoRemoving', 'b')],
    ['b running'],
  ],
  [
    'two items at the same time',
    [],
    [job('currentGenerating', 'a'), job('currentGenerating', 'b')],
    ['b running', 'a running'],
  ],
  ['no videos among the images', [], [job('currentGeneratingVideo', 'v')], []],
])('adds media that are being generated to the gallery: %s', (_, items, some, expected) => {
  expect(
    addGeneratingItems(items, stateWith(some), 'image').map(item => `${item._id} ${getMediaGenerationState(item)}`),
  ).toEqual(expected);
});

/**
 * A negative number gives a time in the future, which the rows below use for an expiry that hasn't
 * passed yet.
 */
const ago = (minutes: number) => new Date(Date.now() - minutes * 60_000).toISOString();

// These items have no type, so the limit of 10 minutes applies: 11 minutes without an expiry is a
// failure. An explicit expiry takes precedence in both directions, and a URL doesn't make an item
// ready while it is still streaming.
test.each<[Partial<MediaRecord>, string]>([
  [{ url: 'a' }, 'ready'],
  [{ url: 'draft', streaming: true, createdAt: ago(1) }, 'running'],
  [{ streaming: true, createdAt: ago(11) }, 'failed'],
  [{ streaming: true, createdAt: ago(11), generationExpiry: ago(-5) }, 'running'],
  [{ streaming: true, createdAt: ago(1), generationExpiry: ago(0.5) }, 'failed'],
  [{ status: 'processing', createdAt: ago(1) }, 'running'],
  [{ status: 'failed', streaming: true, createdAt: ago(1) }, 'failed'],
  [{}, 'failed'],
])('the generation state of %j is %s', (item, state) => {
  expect(getMediaGenerationState({ _id: 'a', ...item })).toBe(state);
});

test('merges a newer first page into the gallery, unless items between them may be missing', () => {
  // Each letter becomes an item with that id.
  const list = (ids: string) => [...ids].map(_id => ({ _id }));
  const merged = (shown: string, page: string) =>
    mergeNewestGalleryPage(list(shown), list(page))
      ?.map(({ _id }) => _id)
      .join('');
  // The page ends with "c", so the shown items after "c" are kept and everything before is
  // replaced by the page.
  expect(merged('abcdef', 'xbc')).toBe('xbcdef');
  // The function returns null here; the optional chaining in the helper turns it into undefined.
  expect(merged('abcdef', 'xyz')).toBeUndefined();
  // "b" lies within the range of the new page but is absent from it, so it disappears from the
  // gallery.
  expect(merged('abcdef', 'ac')).toBe('acdef');
});
