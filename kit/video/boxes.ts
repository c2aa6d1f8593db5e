import type { FileHandle } from 'node:fs/promises';

/** Photos in the HEIF format have the same structure. */
export interface Mp4Box {
  kind: string;
  at: number;
  /** Start and end of the content in the file. */
  from: number;
  to: number;
}

/** Old files have no `ftyp` but can still be played. */
export const isFirstMp4BoxKind = (kind?: string) => /^(?:ftyp|moov|mdat|wide|free|skip|pnot)$/.test(kind ?? '');

export const MAX_MP4_BOXES = 2000;

/** All calls for one file share a maximum number of boxes. */
export async function readMp4Boxes(
  file: FileHandle,
  from: number,
  to: number,
  budget = { left: MAX_MP4_BOXES },
): Promise<Mp4Box[]> {
  const found: Mp4Box[] = [];
  for (let at = from; at + 8 <= to && budget.left > 0; budget.left--) {
    const { buffer } = await file.read(Buffer.alloc(16), 0, 16, at);
    const short = buffer.readUInt32BE(0);
    const length = short === 1 ? Number(buffer.readBigUInt64BE(8)) : short || to - at;
    if (length < 8) break;
    found.push({
      kind: buffer.toString('latin1', 4, 8),
      at,
      from: at + (short === 1 ? 16 : 8),
      to: Math.min(at + length, to),
    });
    at += length;
  }
  return found;
}
