import { type FileHandle, open } from 'node:fs/promises';
import type { PixelSize } from '../size';
import { isFirstMp4BoxKind, readMp4Boxes } from './boxes';
import { EBML_HEADER_ID, readWebmElement } from './webmElements';

/** Players may use any of these sizes, so all must be checked. */
export async function readVideoTrackSizes(file: FileHandle): Promise<PixelSize[]> {
  const head = await read(file, 0, MAX_TRACK_BYTES);
  if (isFirstMp4BoxKind(head.toString('latin1', 4, 8))) return sizesInBoxes(await movieBox(file));
  return head.readUInt32BE(0) === EBML_HEADER_ID ? sizesInElements(head, 0, head.length) : [];
}

interface VideoFacts extends PixelSize {
  extension: 'mp4' | 'webm';
  /** Missing if the file doesn't state the duration in its header. */
  seconds?: number;
}

/** Returns null if the file isn't a video. */
export async function readVideoSizeAndDuration(path: string): Promise<VideoFacts | null> {
  const file = await open(path);
  try {
    const size = (await readVideoTrackSizes(file)).find(({ width, height }) => width && height);
    if (!size) return null;
    const isWebm = (await read(file, 0, 4)).readUInt32BE(0) === EBML_HEADER_ID;
    return isWebm
      ? { ...size, extension: 'webm' }
      : { ...size, extension: 'mp4', seconds: secondsIn(await movieBox(file)) };
  } finally {
    await file.close();
  }
}

function secondsIn(movie: Buffer) {
  const at = movie.indexOf('mvhd') + 4;
  if (at < 4 || at + 32 > movie.length) return undefined;
  const isLong = movie[at] === 1;
  const length = isLong ? Number(movie.readBigUInt64BE(at + 24)) : movie.readUInt32BE(at + 16);
  const unitsPerSecond = movie.readUInt32BE(at + (isLong ? 20 : 12));
  return length && unitsPerSecond ? length / unitsPerSecond : undefined;
}

const MAX_TRACK_BYTES = 1024 * 1024;

async function read(file: FileHandle, at: number, length: number) {
  const { buffer, bytesRead } = await file.read(Buffer.alloc(length), 0, length, at);
  return Buffer.concat([buffer.subarray(0, bytesRead), Buffer.alloc(16)]);
}

/** The `moov` box can be at the end of the file. */
async function movieBox(file: FileHandle) {
  const { size } = await file.stat();
  const movie = (await readMp4Boxes(file, 0, size)).find(({ kind }) => kind === 'moov');
  return movie ? read(file, movie.at, Math.min(movie.to - movie.at, MAX_TRACK_BYTES)) : Buffer.alloc(0);
}

const CODECS = /avc[1-4]|hvc1|hev1|dvh[1e]|vp0[89]|av01|mp4v|encv/g;

/** Track headers have the size at their end, sample descriptions in the middle. */
function sizesInBoxes(movie: Buffer): PixelSize[] {
  const text = movie.toString('latin1');
  const tracks = Array.from(text.matchAll(/tkhd/g), ({ index }) => {
    const end = index - 4 + movie.readUInt32BE(index - 4);
    return end >= 8 && end <= movie.length
      ? { width: movie.readUInt32BE(end - 8) >>> 16, height: movie.readUInt32BE(end - 4) >>> 16 }
      : null;
  });
  const pictures = Array.from(text.matchAll(CODECS), ({ index }) =>
    // The same characters can occur by chance; only real sample entries have these zero bytes before them.
    movie.readUIntBE(index + 4, 6) === 0 && index + 32 <= movie.length
      ? { width: movie.readUInt16BE(index + 28), height: movie.readUInt16BE(index + 30) }
      : null,
  );
  return [...tracks, ...pictures].filter(size => size !== null);
}

/** Path to the size of a WebM video: Segment, Tracks, TrackEntry, Video. */
const WAY = [0x18538067, 0x1654ae6b, 0xae, 0xe0];
const [WIDTH, HEIGHT] = [0xb0, 0xba];

const MAX_NESTING = 8;

function sizesInElements(data: Buffer, from: number, to: number, depth = 0): PixelSize[] {
  const found: PixelSize[] = [];
  const size = { width: 0, height: 0 };
  for (let at = from; at < to; ) {
    const element = readWebmElement(data, at);
    if (!element) break;
    const { id, head, length = to } = element;
    const start = at + head;
    const end = start + length;
    if (WAY.includes(id) && depth < MAX_NESTING)
      found.push(...sizesInElements(data, start, Math.min(end, to), depth + 1));
    if (id === WIDTH || id === HEIGHT)
      size[id === WIDTH ? 'width' : 'height'] = data.readUIntBE(start, Math.min(Math.max(length, 1), 6));
    at = end;
  }
  return size.width ? [...found, size] : found;
}
