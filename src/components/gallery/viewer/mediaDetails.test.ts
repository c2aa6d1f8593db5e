/*
 * Checks the helpers for media details with small records: file names, the size text, ownership
 * and the path back to the form that made an item.
 */
import type { MediaRecord } from '@/types/media';
import { createMediaFileName, formatMediaSize, getStudioPathForMedia, isOwn } from './mediaDetails';

/**
 * Each case names only the fields that matter to it; the id `a` appears in the expected file
 * names.
 */
const item = (about: Partial<MediaRecord> = {}): MediaRecord => ({ _id: 'a', ...about });
/**
 * Knows only the name of 16:9, so other shapes test the text without a name.
 */
const t = (key: string) => (key.endsWith('.16_9') ? 'Widescreen' : '');

// In order: the query is cut and the ending lowercased, an unsupported ending gives way to the
// default, the original URL wins, and a URL without an ending gets the default.
test.each([
  [{ url: 'https://a.b/clip.MOV?w=1', type: 'video' }, 'video_a.mov'],
  [{ url: 'https://a.b/clip.avi', type: 'video' }, 'video_a.mp4'],
  [{ url: 'https://a.b/small.webp', originalUrl: 'https://a.b/large.PNG' }, 'image_a.png'],
  [{ url: 'https://a.b/no-ending' }, 'image_a.webp'],
] as const)('saves the media item %p under the file name %s', (about, name) =>
  expect(createMediaFileName(item(about))).toBe(name),
);

// The last case is empty because the ratio has no colon and the height is absent.
test.each([
  [{ aspectRatio: '16:9', width: 1280, height: 720 }, 'Widescreen (16:9) • 1280×720'],
  [{ aspectRatio: '7:5' }, '7:5'],
  [{ aspectRatio: '1.5', width: 3 }, ''],
])('formats the aspect ratio and size of %p as %p', (about, text) =>
  expect(formatMediaSize(item(about), t)).toBe(text),
);

test('an item belongs to its owner, or to the current user if it has none, never to signed-out users', () => {
  expect(isOwn(item({ _userId: 'me' }), 'me')).toBe(true);
  expect(isOwn(item({ userId: 'you' }), 'me')).toBe(false);
  expect(isOwn(item(), 'me')).toBe(true);
  expect(isOwn(item(), undefined)).toBe(false);
});

// Reference media turn generating into editing; a missing prompt or a video input of version 2
// leaves no form.
test('returns the path of the form that generated an item, or null if there is none', () => {
  const made = { prompt: 'A kite', _imageGenModelId: 'm' };
  expect(getStudioPathForMedia(item({ imageGenUsageSnapshot: made }))).toBe('/creation/generate-image');
  expect(getStudioPathForMedia(item({ imageGenUsageSnapshot: { ...made, _referenceMediaIds: ['b'] } }))).toBe(
    '/creation/edit-image',
  );
  expect(getStudioPathForMedia(item({ imageGenUsageSnapshot: { _imageGenModelId: 'm' } }))).toBeNull();
  expect(
    getStudioPathForMedia(item({ type: 'video', videoGenUsageSnapshot: { inputSnapshot: { version: 2 } } })),
  ).toBeNull();
});
