/*
 * Tests the list functions for media entries: moving and finding an entry within its group,
 * turning a stored record into an entry, and shortening captions. One small list with mixed groups
 * serves the tests of order and position.
 */
import type { MediaEntry } from '@/types/media';
import {
  captionOfMedia,
  createMediaEntry,
  findPositionInMediaGroup,
  isMediaInList,
  moveMediaEntry,
} from './mediaEntries';

const entry = (_id: string, compositionType?: string) => ({ _id, compositionType }) as MediaEntry;
/**
 * The foreground group is a, c and e: "cover" is not a known group, and a missing one counts as
 * foreground too.
 */
const MEDIA = [entry('a'), entry('b', 'background'), entry('c', 'cover'), entry('d', 'appearance'), entry('e')];
const order = (media: readonly MediaEntry[]) => media.map(({ _id }) => _id).join('');

// Moving c earlier swaps it with a, across b, which keeps its place. An entry at the edge of its
// group, alone in it or missing from the list changes nothing.
test.each([
  ['c', 'earlier', 'cbade'],
  ['c', 'later', 'abedc'],
  ['a', 'earlier', 'abcde'],
  ['b', 'later', 'abcde'],
  ['gone', 'later', 'abcde'],
] as const)('moving media entry %s %s reorders only its own group', (id, direction, then) => {
  expect(order(moveMediaEntry(MEDIA, id, direction))).toBe(then);
});

test('position of a media entry in its group is found, and is -1 if the entry is missing', () => {
  expect(findPositionInMediaGroup(MEDIA, 'c')).toMatchObject({
    at: 1,
    count: 3,
    before: { _id: 'a' },
    after: { _id: 'e' },
  });
  // toEqual ignores undefined properties, so the absent neighbours need no mention.
  expect(findPositionInMediaGroup(MEDIA, 'gone')).toEqual({ at: -1, count: 0 });
});

test('stored media entry is found by either of its IDs and omits the image prompt', () => {
  // The duration arrives as text and must come out as a number.
  const made = createMediaEntry(
    { _id: 'x', url: 'u', imagePrompt: 'secret', selectByAI: false, duration: '4' },
    'background',
  );
  expect(made).toEqual({
    _id: 'x',
    mediaId: 'x',
    url: 'u',
    compositionType: 'background',
    selectByAI: false,
    hidden: false,
    duration: 4,
  });
  // The second case matches by mediaId alone, since the entry's own id differs.
  expect([
    isMediaInList([made], 'x'),
    isMediaInList([{ _id: 'y', mediaId: 'x' }], 'x'),
    isMediaInList([made], 'y'),
  ]).toEqual([true, true, false]);
});

it('shortens a caption that repeats the image prompt to the prompt’s first sentence', () => {
  const imagePrompt = 'A ferry in the fog. Slow zoom in, cinematic.';
  expect(captionOfMedia({ imagePrompt, description: `${imagePrompt}\n\nNot in the film: bell buoy` })).toBe(
    'A ferry in the fog.',
  );
  expect(captionOfMedia({ imagePrompt, description: 'The last crossing' })).toBe('The last crossing');
});
