/*
 * Tests which images need re-encoding, which width they get, and how the conversion before an
 * upload applies both. The native image and file modules are replaced by fakes with fixed results,
 * and a flag makes the fake rendering fail.
 */
import { imageKindToNormalize, scaledImageWidth } from './images';
import { normalizeImageForUpload } from './normalizeImage';
import type { UploadFile } from './uploadFile';

/**
 * Jest moves the mock calls above the imports and rejects outside variables in their factories
 * unless the names begin with "mock".
 */
const mockResizes: unknown[] = [];
let mockIsReadable = true;
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { JPEG: 'jpeg', PNG: 'png' },
  ImageManipulator: {
    manipulate: () => ({
      resize: (size: unknown) => mockResizes.push(size),
      renderAsync: async () => {
        if (!mockIsReadable) throw new Error('no picture');
        return { saveAsync: async () => ({ uri: 'file:///cache/1.jpg', width: 2000, height: 1500 }) };
      },
    }),
  },
}));
jest.mock('expo-file-system', () => ({
  File: class {
    size = 1234;
  },
}));

// A full MIME type outweighs the file name, as the PNG named a.jpg shows. A bare "image" says too
// little, so the name or the URI without its query decides.
it.each<[UploadFile, string | undefined]>([
  [{ mimeType: 'image/HEIF' }, 'heic'],
  [{ mimeType: 'image/png', fileName: 'a.jpg' }, undefined],
  [{ type: 'image/jpg' }, 'jpeg'],
  [{ type: 'image', uri: 'file:///a/IMG.HEIC?x=1' }, 'heic'],
  [{ name: 'b.JPEG' }, 'jpeg'],
  [{ mimeType: 'video/mp4', name: 'c.mp4' }, undefined],
])('detects images that must be re-encoded before an upload: %j', (file, kind) => {
  expect(imageKindToNormalize(file)).toBe(kind);
});

// 1500 by 2100 is enlarged because 2000 wide makes 5.6 million pixels, below the limit of 12
// million. 1000 by 9000 would make 36 million and stays as it is.
it.each([
  [4000, 3000, 2000],
  [1500, 2100, 2000],
  [2000, 2000, undefined],
  [1000, 9000, undefined],
  [undefined, undefined, undefined],
  [0, 3000, undefined],
])('scales an image of %s by %s pixels to the width %s', (width, height, expected) => {
  expect(scaledImageWidth({ width, height })).toBe(expected);
});

it('converts a photo to JPEG before an upload, or keeps it unchanged if it cannot be read', async () => {
  const photo = {
    uri: 'file:///IMG_1.HEIC',
    mimeType: 'image/heic',
    fileName: 'IMG_1.HEIC',
    width: 4000,
    height: 3000,
  };
  expect(await normalizeImageForUpload(photo)).toMatchObject({
    uri: 'file:///cache/1.jpg',
    mimeType: 'image/jpeg',
    fileName: 'IMG_1.jpg',
    fileSize: 1234,
    width: 2000,
  });
  expect(mockResizes).toEqual([{ width: 2000 }]);
  mockIsReadable = false;
  const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
  // toBe asks for the very same object, not an equal copy.
  expect(await normalizeImageForUpload(photo)).toBe(photo);
  warn.mockRestore();
});
