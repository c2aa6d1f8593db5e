import { open, stat, truncate, writeFile } from 'node:fs/promises';
import type { Metadata } from 'sharp';
import { ApiError } from '../../kit/errors';
import type { Size } from '../../kit/size';
import { EBML } from '../../kit/video/elements';
import { videoSizes } from '../../kit/video/videoSizes';
import type { Notes } from '../../models/artist/drawnFrom';
import { lookAt } from './looking';
import { forgetTags } from './tags';
import { forgetCamera, forgetPlace, type Kept } from './traces';

/** As many points as the largest window that a picture fills. */
const MAX_POINTS = 2048 * 2048;
/** A face is shown small, and dozens of them on one page. */
const MAX_OF_A_FACE = 800 * 800;
const HEAVIEST_FACE = 1024 * 1024;
/** Photographs of some phones stay as they are. */
const HEAVIEST_PHOTO = 8 * 1024 * 1024;
/** To open a picture is dear for this server, too. Cameras make fifty millions; a moving picture has all its frames. */
const MAX_TO_OPEN = 64_000_000;
/** A strip of one point's width is small as a file; whatever is made of it fills the memory as it is made wider. */
const MAX_TO_ONE = 100;
const MAX_OF_A_VIDEO = 4096 * 2304;
const VIDEOS = ['.mp4', '.mov', '.m4v', '.webm'];
/** Where nobody can tell what a large file shows, it only fills the disk. */
const HEAVIEST_UNKNOWN = 1024 * 1024;
/** Voices are recorded as films without a picture, whose tracks have no size. */
const isSound = (head: Buffer) => head.length > 4 && head.readUInt32BE(0) === EBML;

/** What every browser and phone shows, and what can be made smaller here. */
const FORMATS = ['jpeg', 'png', 'webp', 'gif', 'heif'];
/**
 * How files begin that browsers draw, whatever they are called: the usual pictures, and bitmaps, icons, scans and newer
 * kinds. Where nobody here can tell how large such a picture is, nothing is kept of it, and whoever takes it finds none.
 */
const DRAWN =
  /^(?:89504e47|ffd8ff|474946|52494646.{8}57454250|.{8}66747970617669|424d|00000100(?!66747970)|00000200|49492a00|4d4d002a|ff0a|0000000c(?:4a584c|6a5020))/;

const refusal = (message: string) => new ApiError(413, message);

/**
 * A few bytes can unfold into a picture that fills the memory of everybody who sees it. Its header says how large it is:
 * what is larger than any page shows it is made smaller in its place, and what can't be is refused.
 */
export async function keepModest(file: string, extension = '') {
  const known = await measured(file);
  if (known && !known.isPhoto) {
    if (!FORMATS.includes(known.format)) return await truncate(file);
    if (known.format === 'gif' && (await pointsOfCanvas(file)) > Math.max(MAX_POINTS, pointsOf(known)))
      throw refusal('This picture is too large.');
    if (Math.max(known.width, known.height) > MAX_TO_ONE * Math.min(known.width, known.height))
      throw refusal('This picture is too long and narrow.');
    // What is drawn anew says nothing of its camera.
    const isClean = await forgetCamera(file, known.format, known);
    if (!isClean || pointsOf(known) > MAX_POINTS || (await isLaden(file, known)))
      return await writeFile(file, await smaller(file, known, MAX_POINTS));
    // Whoever sees it as it is opens it, too, and so does what is made of it here.
    if (!(await isQuick(file, known))) throw refusal('This picture takes too long to open.');
    return;
  }
  const handle = await open(file, 'r+');
  try {
    const { buffer, bytesRead } = await handle.read(Buffer.alloc(HEAD_BYTES), 0, HEAD_BYTES, 0);
    const head = buffer.subarray(0, bytesRead);
    if (DRAWN.test(head.toString('hex', 0, 16))) return await truncate(file);
    if (sizesOfPhoto(head).some(size => pointsOf(size) > MAX_TO_OPEN)) throw refusal('This picture is too large.');
    const sizes = await videoSizes(handle);
    if (sizes.some(size => pointsOf(size) > MAX_OF_A_VIDEO)) throw refusal('This film is too large.');
    if (VIDEOS.includes(extension) && !sizes.length && !isSound(head) && (await handle.stat()).size > HEAVIEST_UNKNOWN)
      throw refusal('This is no film.');
    await forgetPlace(handle);
    await forgetTags(handle);
  } finally {
    await handle.close();
  }
}

/** Takes out of a picture or a film that lies here what its camera says of it, and seals what was typed for it. It stays as large as it is. */
export async function forgetKept(file: string, notes: Notes) {
  const known = await measured(file);
  if (known && !known.isPhoto)
    return void (await forgetCamera(file, known.format, { ...known, exif: notes.sealed(known.exif) }));
  const handle = await open(file, 'r+');
  await forgetPlace(handle)
    .then(() => forgetTags(handle))
    .finally(() => handle.close());
}

/** A picture for the places where it is a face; null where it is small and light enough. */
export async function smallFace(file: string) {
  const known = await measured(file);
  const { size } = await stat(file);
  if (!known || known.isPhoto) {
    if (size > HEAVIEST_PHOTO) throw refusal('This picture is too large.');
    return null;
  }
  if (pointsOf(known) <= MAX_OF_A_FACE && size <= HEAVIEST_FACE) return null;
  const face = { ...known, format: 'webp' };
  const drawn = await smaller(file, face, MAX_OF_A_FACE);
  // What moves for long stands still.
  return drawn.length > HEAVIEST_FACE ? smaller(file, { ...face, frames: 1 }, MAX_OF_A_FACE) : drawn;
}

/** Whether more lies in a file than its picture, however it is packed: everybody who sees it would load that, too. */
async function isLaden(file: string, known: Measured) {
  const { size } = await stat(file);
  return size > 4 * pointsOf(known) * known.frames + BESIDES;
}

/** Whether its first picture opens as quickly as others of its size, and then all that follow. */
async function isQuick(file: string, known: Measured) {
  for (const frames of new Set([1, known.frames])) {
    const options = { animated: frames > 1, failOn: 'none' } as const;
    if (!(await lookAt('isQuick', file, options, pointsOf(known) * frames).catch(() => false))) return false;
  }
  return true;
}

/** Colours, and what it was drawn from. */
const BESIDES = 256 * 1024;

/** A moving picture can hold a small one on a vast canvas, which every browser makes for each of its frames. */
async function pointsOfCanvas(file: string) {
  const handle = await open(file);
  try {
    const { buffer } = await handle.read(Buffer.alloc(10), 0, 10, 0);
    return buffer.readUInt16LE(6) * buffer.readUInt16LE(8);
  } finally {
    await handle.close();
  }
}

const pointsOf = ({ width, height }: Size) => width * height;

interface Measured extends Size, Kept {
  format: string;
  frames: number;
  isPhoto: boolean;
}

async function measured(file: string): Promise<Measured | null> {
  const options = { animated: true, limitInputPixels: false };
  const found: Partial<Metadata> = await lookAt('head', file, options).catch(() => ({}));
  const { format, width, height, pageHeight = height, pages: frames = 1, compression, orientation, exif } = found;
  return format && width && pageHeight
    ? { format, width, height: pageHeight, frames, isPhoto: compression === 'hevc', orientation, exif }
    : null;
}

/** The same picture with fewer points, as its camera was held. */
async function smaller(file: string, { width, height, format, frames }: Measured, max: number) {
  if (width * height * frames > MAX_TO_OPEN) throw refusal('This picture is too large.');
  const scale = Math.min(1, Math.sqrt(max / (width * height)));
  const side = Math.max(1, Math.floor(Math.max(width, height) * scale));
  const isMoving = frames > 1;
  const options = { animated: isMoving, failOn: 'truncated', work: 1 + (width * height * (frames - 1)) / 4e6 } as const;
  return lookAt('smaller', file, options, side, format, isMoving).catch(() => {
    throw refusal('This picture is broken, or only a part of one.');
  });
}

const HEAD_BYTES = 64 * 1024;

/** The photographs of some phones can't be read here, but say how large they and their parts are. */
const sizesOfPhoto = (head: Buffer): Size[] =>
  Array.from(head.toString('latin1').matchAll(/ispe/g), ({ index }) =>
    index + 16 <= head.length
      ? { width: head.readUInt32BE(index + 8), height: head.readUInt32BE(index + 12) }
      : { width: 0, height: 0 },
  );
