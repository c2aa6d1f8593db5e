import type { FileHandle } from 'node:fs/promises';

/** A part of a film, or of a photograph that is built as they are. */
export interface Box {
  kind: string;
  at: number;
  /** Where what it holds begins and ends. */
  from: number;
  to: number;
}

/** What films begin with: older ones don't say what they are, and are played all the same. */
export const isFirstOfVideo = (kind?: string) => /^(?:ftyp|moov|mdat|wide|free|skip|pnot)$/.test(kind ?? '');

/** A film has some dozens. */
export const MAX_BOXES = 2000;

/** The boxes that lie side by side there, as long as the budget for all of a file lasts. */
export async function boxesIn(
  file: FileHandle,
  from: number,
  to: number,
  budget = { left: MAX_BOXES },
): Promise<Box[]> {
  const found: Box[] = [];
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
