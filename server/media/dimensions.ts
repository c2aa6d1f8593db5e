import { open } from 'node:fs/promises';
import type { PixelSize } from '../../kit/size';
import { runImageOperation } from './imageProcess';

/** Size in pixels of a stored image or MP4 video; null for other and unreadable files. */
export async function readPixelSizeOfFile(file: string): Promise<PixelSize | null> {
  if (/\.(mp4|m4v|mov)$/i.test(file)) return sizeOfVideo(file);
  if (/\.(mp3|wav|m4a|flac|ogg|aac|webm)$/i.test(file)) return null;
  const unknown = { width: 0, height: 0, orientation: 1 };
  const { width, height, orientation = 1 } = await runImageOperation('head', file).catch(() => unknown);
  if (!width || !height) return null;
  // Photos taken upright are stored sideways, with an orientation tag.
  return orientation > 4 ? { width: height, height: width } : { width, height };
}

const WAY = ['moov', 'trak', 'tkhd'] as const;
const MAX_BOXES = 2000;

/** Finds the track headers, whose last eight bytes are width and height. */
async function sizeOfVideo(file: string): Promise<PixelSize | null> {
  const handle = await open(file);
  try {
    const { size: end } = await handle.stat();
    let boxes = 0;
    const walk = async (from: number, to: number, depth = 0): Promise<PixelSize | null> => {
      const header = Buffer.alloc(16);
      for (let at = from; at + 8 <= to; ) {
        boxes += 1;
        if (boxes > MAX_BOXES) return null;
        await handle.read(header, 0, 16, at);
        const short = header.readUInt32BE(0);
        const length = short === 1 ? Number(header.readBigUInt64BE(8)) : short || to - at;
        const kind = header.toString('latin1', 4, 8);
        if (length < 8) return null;
        if (kind !== WAY[depth]) {
          at += length;
          continue;
        }
        if (kind !== 'tkhd') {
          // A damaged file may contain boxes that are longer than the file.
          const found = await walk(at + 8, Math.min(at + length, to), depth + 1);
          if (found) return found;
        } else {
          const sides = Buffer.alloc(8);
          await handle.read(sides, 0, 8, at + length - 8);
          const [width, height] = [sides.readUInt32BE(0) >>> 16, sides.readUInt32BE(4) >>> 16];
          if (width && height) return { width, height };
        }
        at += length;
      }
      return null;
    };
    return await walk(0, end);
  } finally {
    await handle.close();
  }
}
