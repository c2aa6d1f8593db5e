/*
 * Tests the rules of the media picker: reading them from the screen's parameters, checking a
 * picked item against them, and reducing that item to what is handed back.
 */
import type { MediaRecord } from '@/types/media';
import { createPickedMedia, findMediaPickProblem, parseMediaPickRules } from './mediaPicking';

// The parameters are typed as strings, but real booleans and numbers must work too, hence the
// casts. A maximum of 0 or one that isn't a number means no limit.
test.each([
  [{}, { isMany: false, most: null, longest: null }],
  [
    { multiSelect: 'true', maxSelect: '3' },
    { isMany: true, most: 3 },
  ],
  [
    { multiSelect: true as unknown as string, maxSelect: '0' },
    { isMany: true, most: null },
  ],
  [
    { maxSelect: 'many', maxDurationSec: 60 as unknown as string },
    { most: null, longest: 60 },
  ],
])('parses the media picker parameters %j', (params, expected) => {
  // Compares only the fields named in the row.
  expect(parseMediaPickRules(params)).toMatchObject(expected);
});

const video: MediaRecord = { _id: 'a', type: 'video', url: 'a.mp4' };

// Each row changes the valid video above. A length may be a number or a string, and an unknown
// length raises no objection.
test.each<[Partial<MediaRecord>, string | null]>([
  [{ isLoop: true, duration: 12 }, null],
  [{ isLoop: true }, null],
  [{ isLoop: true, duration: '61' }, 'media.videoTooLongSelect'],
  [{ duration: 12 }, 'media.videoCoverLoopOnly'],
  [{ isLoop: true, url: undefined }, 'gallery.error.mediaNotReady'],
])('checks a picked video when a loop of at most 60 seconds is required: %j', (item, objection) => {
  expect(
    findMediaPickProblem({ ...video, ...item }, parseMediaPickRules({ requireLoop: 'true', maxDurationSec: '60' })),
  ).toBe(objection);
});

// The media type is left out of the result as well, not only the prompt.
test('returns a picked item without the prompt that generated it', () => {
  expect(createPickedMedia({ _id: 'a', type: 'image', url: 'a.webp', width: 3, imagePrompt: 'secret' })).toEqual({
    _id: 'a',
    url: 'a.webp',
    width: 3,
  });
});
