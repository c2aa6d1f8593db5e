import { open, stat, truncate, writeFile } from 'node:fs/promises';
import type { Metadata } from 'sharp';
import { ApiError } from '../../kit/errors';
import type { PixelSize } from '../../kit/size';
import { readVideoTrackSizes } from '../../kit/video/videoSizes';
import { EBML_HEADER_ID } from '../../kit/video/webmElements';
import type { PromptNoteEncryption } from '../../models/artist/promptNotes';
import { eraseVideoMetadata, type ImageMetadataToKeep, removeImageMetadata } from './fileMetadata';
import { runImageOperation } from './imageProcess';
import { eraseAudioTags } from './tags';

const MAX_PIXELS = 2048 * 2048;
const MAX_PORTRAIT_PIXELS = 800 * 800;
const HEAVIEST_FACE = 1024 * 1024;
/** Maximum size of a HEIC photo in bytes. It is high, because these photos can't be reduced here. */
const HEAVIEST_PHOTO = 8 * 1024 * 1024;
/**
 * Maximum number of pixels that this server decodes, counting all frames of an animation. Cameras take photos of 50
 * million.
 */
const MAX_TO_OPEN = 64_000_000;
/** A very narrow image would need too much memory when it is enlarged. */
const MAX_ASPECT_RATIO = 100;
const MAX_OF_A_VIDEO = 4096 * 2304;
const VIDEOS = ['.mp4', '.mov', '.m4v', '.webm'];
const MAX_BYTES_OF_UNKNOWN_FORMAT = 1024 * 1024;
/** Voice recordings are WebM files without video, so their tracks have no size. */
const isSound = (head: Buffer) => head.length > 4 && head.readUInt32BE(0) === EBML_HEADER_ID;

const REDUCIBLE_FORMATS = ['jpeg', 'png', 'webp', 'gif', 'heif'];
/**
 * First bytes of all image formats that browsers show. If the size of such an image can't be determined, the file is
 * emptied.
 */
const DRAWN =
  /^(?:89504e47|ffd8ff|474946|52494646.{8}57454250|.{8}66747970617669|424d|00000100(?!66747970)|00000200|49492a00|4d4d002a|ff0a|0000000c(?:4a584c|6a5020))/;

const refusal = (message: string) => new ApiError(413, message);

/**
 * Limits the size of uploaded images and videos, because a small file can decode to an image that fills the memory of
 * every reader's device. Large images are reduced; files that can't be reduced are rejected.
 */
export async function limitMediaPixelSize(file: string, extension = '') {
  const known = await measured(file);
  if (known && !known.isPhoto) {
    if (!REDUCIBLE_FORMATS.includes(known.format)) return await truncate(file);
    if (known.format === 'gif' && (await pointsOfCanvas(file)) > Math.max(MAX_PIXELS, pointsOf(known)))
      throw refusal('This image is too large.');
    if (Math.max(known.width, known.height) > MAX_ASPECT_RATIO * Math.min(known.width, known.height))
      throw refusal('This image is too long and narrow.');
    // Images that are encoded again lose their metadata.
    const isClean = await removeImageMetadata(file, known.format, known);
    if (!isClean || pointsOf(known) > MAX_PIXELS || (await hasUnnecessaryData(file, known)))
      return await writeFile(file, await shrinkImage(file, known, MAX_PIXELS));
    // This image is stored unchanged, so every client has to decode it.
    if (!(await isQuickToDecode(file, known))) throw refusal('This image takes too long to open.');
    return;
  }
  const handle = await open(file, 'r+');
  try {
    const { buffer, bytesRead } = await handle.read(Buffer.alloc(HEAD_BYTES), 0, HEAD_BYTES, 0);
    const head = buffer.subarray(0, bytesRead);
    if (DRAWN.test(head.toString('hex', 0, 16))) return await truncate(file);
    if (sizesOfPhoto(head).some(size => pointsOf(size) > MAX_TO_OPEN)) throw refusal('This image is too large.');
    const sizes = await readVideoTrackSizes(handle);
    if (sizes.some(size => pointsOf(size) > MAX_OF_A_VIDEO)) throw refusal('This video is too large.');
    if (
      VIDEOS.includes(extension) &&
      !sizes.length &&
      !isSound(head) &&
      (await handle.stat()).size > MAX_BYTES_OF_UNKNOWN_FORMAT
    )
      throw refusal('This file is not a video.');
    await eraseVideoMetadata(handle);
    await eraseAudioTags(handle);
  } finally {
    await handle.close();
  }
}

export async function cleanStoredMetadata(file: string, notes: PromptNoteEncryption) {
  const known = await measured(file);
  if (known && !known.isPhoto)
    return void (await removeImageMetadata(file, known.format, { ...known, exif: notes.sealed(known.exif) }));
  const handle = await open(file, 'r+');
  await eraseVideoMetadata(handle)
    .then(() => eraseAudioTags(handle))
    .finally(() => handle.close());
}

/** The result is null if the image is already small enough. */
export async function createSmallPortrait(file: string) {
  const known = await measured(file);
  const { size } = await stat(file);
  if (!known || known.isPhoto) {
    if (size > HEAVIEST_PHOTO) throw refusal('This image is too large.');
    return null;
  }
  if (pointsOf(known) <= MAX_PORTRAIT_PIXELS && size <= HEAVIEST_FACE) return null;
  const face = { ...known, format: 'webp' };
  const drawn = await shrinkImage(file, face, MAX_PORTRAIT_PIXELS);
  return drawn.length > HEAVIEST_FACE ? shrinkImage(file, { ...face, frames: 1 }, MAX_PORTRAIT_PIXELS) : drawn;
}

async function hasUnnecessaryData(file: string, known: Measured) {
  const { size } = await stat(file);
  return size > 4 * pointsOf(known) * known.frames + METADATA_ALLOWANCE_BYTES;
}

async function isQuickToDecode(file: string, known: Measured) {
  for (const frames of new Set([1, known.frames])) {
    const options = { animated: frames > 1, failOn: 'none' } as const;
    if (!(await runImageOperation('isQuick', file, options, pointsOf(known) * frames).catch(() => false))) return false;
  }
  return true;
}

const METADATA_ALLOWANCE_BYTES = 256 * 1024;

/** A GIF can have small frames on a huge canvas, which browsers allocate for every frame. */
async function pointsOfCanvas(file: string) {
  const handle = await open(file);
  try {
    const { buffer } = await handle.read(Buffer.alloc(10), 0, 10, 0);
    return buffer.readUInt16LE(6) * buffer.readUInt16LE(8);
  } finally {
    await handle.close();
  }
}

const pointsOf = ({ width, height }: PixelSize) => width * height;

interface Measured extends PixelSize, ImageMetadataToKeep {
  format: string;
  frames: number;
  isPhoto: boolean;
}

async function measured(file: string): Promise<Measured | null> {
  const options = { animated: true, limitInputPixels: false };
  const found: Partial<Metadata> = await runImageOperation('head', file, options).catch(() => ({}));
  const { format, width, height, pageHeight = height, pages: frames = 1, compression, orientation, exif } = found;
  return format && width && pageHeight
    ? { format, width, height: pageHeight, frames, isPhoto: compression === 'hevc', orientation, exif }
    : null;
}

async function shrinkImage(file: string, { width, height, format, frames }: Measured, max: number) {
  if (width * height * frames > MAX_TO_OPEN) throw refusal('This image is too large.');
  const scale = Math.min(1, Math.sqrt(max / (width * height)));
  const side = Math.max(1, Math.floor(Math.max(width, height) * scale));
  const isMoving = frames > 1;
  const options = { animated: isMoving, failOn: 'truncated', work: 1 + (width * height * (frames - 1)) / 4e6 } as const;
  return runImageOperation('smaller', file, options, side, format, isMoving).catch(() => {
    throw refusal('This image is damaged or incomplete.');
  });
}

const HEAD_BYTES = 64 * 1024;

/** HEIC photos can't be decoded here, but their headers contain the sizes. */
const sizesOfPhoto = (head: Buffer): PixelSize[] =>
  Array.from(head.toString('latin1').matchAll(/ispe/g), ({ index }) =>
    index + 16 <= head.length
      ? { width: head.readUInt32BE(index + 8), height: head.readUInt32BE(index + 12) }
      : { width: 0, height: 0 },
  );
