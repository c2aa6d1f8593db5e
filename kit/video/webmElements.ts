import type { FileHandle } from 'node:fs/promises';
import { overwriteWithZeros } from './zeroFill';

interface Element {
  id: number;
  /** Size of the header in bytes: the id and the length. */
  head: number;
  /** Missing in live recordings, where the length wasn't known yet. */
  length?: number;
}

export function readWebmElement(data: Buffer, at = 0): Element | undefined {
  const idLength = Math.clz32(data[at] ?? 0) - 23;
  const sizeLength = Math.clz32(data[at + idLength] ?? 0) - 23;
  const head = idLength + sizeLength;
  if (idLength > 4 || sizeLength > 8 || at + head > data.length) return undefined;
  const mark = 2 ** (8 - sizeLength);
  const [first = 0, ...rest] = data.subarray(at + idLength, at + head);
  const isOpen = first === 2 * mark - 1 && rest.every(byte => byte === 0xff);
  const length = rest.reduce((sum, byte) => sum * 256 + byte, first - mark);
  return { id: data.readUIntBE(at, idLength), head, ...(!isOpen && { length }) };
}

export const EBML_HEADER_ID = 0x1a45dfa3;
const [SEGMENT, INFO, TRACKS, TRACK] = [0x18538067, 0x1549a966, 0x1654ae6b, 0xae];
/** Tags, attachments, titles, file name and date, and checksums that would no longer match. */
const METADATA_ELEMENT_IDS = [0x1254c367, 0x1941a469, 0x7ba9, 0x7384, 0x4461, 0x536e, 0xbf];
const EMPTY = 0xec;

/** Live recordings can have one element for each picture. */
const MAX_ELEMENTS = 200_000;
const LONGEST_HEAD = 12;
const BYTES_PER_READ = 32 * 1024;

/** The metadata is overwritten, so that all other data stays at its position. */
export async function eraseWebmMetadata(file: FileHandle, size: number) {
  let part = Buffer.alloc(0);
  let from = 0;
  for (let at = 0, seen = 0; at < size && seen < MAX_ELEMENTS; seen++) {
    if (at + LONGEST_HEAD > from + part.length && from + part.length < size) {
      const { buffer, bytesRead } = await file.read(Buffer.alloc(BYTES_PER_READ), 0, BYTES_PER_READ, at);
      part = buffer.subarray(0, bytesRead);
      from = at;
    }
    const element = readWebmElement(part, at - from);
    if (!element) return;
    const { id, head, length } = element;
    const isAround = [SEGMENT, INFO, TRACKS, TRACK].includes(id) || length === undefined;
    const end = isAround ? at + head : at + head + length;
    if (METADATA_ELEMENT_IDS.includes(id) && !isAround) {
      await file.write(createEmptyElement(head, length), 0, undefined, at);
      await overwriteWithZeros(file, at + head, Math.min(end, size));
    }
    at = end;
  }
}

function createEmptyElement(head: number, length: number) {
  const sizeLength = Math.min(8, head - 1);
  const all = Buffer.alloc(head);
  all[0] = EMPTY;
  const left = head - 1 - sizeLength;
  const size = BigInt(length + left) + (1n << BigInt(7 * sizeLength));
  for (let i = 0; i < sizeLength; i++) all[sizeLength - i] = Number((size >> BigInt(8 * i)) & 0xffn);
  return all;
}
