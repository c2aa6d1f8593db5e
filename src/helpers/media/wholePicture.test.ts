/*
 * Checks `isPictureFileComplete` with generated JPEG, PNG and WebP files, cut at three lengths,
 * whole, and whole with trailing zeros.
 */
import sharp from 'sharp';
import { isPictureFileComplete } from './wholePicture';

/**
 * The small size keeps the JPEG under the 65,535 bytes that a two-byte segment length can express.
 */
const noise = { create: { width: 90, height: 60, channels: 3, background: '#456' } } as const;
const picture = () =>
  sharp({ ...noise, create: { ...noise.create, noise: { type: 'gaussian', mean: 128, sigma: 40 } } });

it.each([
  ['jpeg', {}],
  ['jpeg', { progressive: true }],
  ['png', {}],
  ['webp', {}],
] as const)('distinguishes a complete %s file from a truncated one (options: %j)', async (format, options) => {
  const small = await picture().toFormat(format, options).toBuffer();
  // JPEG with an embedded thumbnail and extra bytes after its end, as some cameras write it.
  const preview = Buffer.concat([Buffer.from([0xff, 0xe1, small.length >> 8, small.length & 255]), small.subarray(2)]);
  // The preview goes right after the two-byte start marker, so its end marker precedes the real
  // image data.
  const bytes = format === 'jpeg' ? Buffer.concat([small.subarray(0, 2), preview, small.subarray(2)]) : small;
  const parts = [0.3, 0.6, 0.99].map(part => bytes.subarray(0, Math.floor(bytes.length * part)));
  expect(parts.map(isPictureFileComplete)).toEqual([false, false, false]);
  expect([bytes, Buffer.concat([bytes, Buffer.alloc(99)])].map(isPictureFileComplete)).toEqual([true, true]);
});
