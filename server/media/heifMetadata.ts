/**
 * Finds the byte ranges in which a HEIF photo stores its metadata, without changing anything.
 * `findHeifMetadata` lists the boxes inside `meta`, collects the ids of metadata items from `iinf`
 * and lets `extentsOf` look up their places in `iloc`. The results are positions in the file, not
 * in `box`. Damaged data can end in a RangeError, which callers must expect.
 */
export interface MetadataByteRange {
  from: number;
  length: number;
}

/** Maximum number of extents; real photos have a few dozen. */
const MAX_PIECES = 5000;

const ABOUT = /^(?:Exif|mime|uri )$/;

/** `box` is the content of the photo's `meta` box without its header, and `from` is its position in the file. */
export function findHeifMetadata(box: Buffer, from: number): MetadataByteRange[] {
  const parts = new Map<string, { at: number; end: number }>();
  for (let at = 4; at + 8 <= box.length; ) {
    const length = box.readUInt32BE(at);
    // A box cannot be shorter than its header, and with a length of 0 the loop would never end.
    if (length < 8) break;
    parts.set(box.toString('latin1', at + 4, at + 8), { at: at + 8, end: Math.min(at + length, box.length) });
    at += length;
  }
  const [kinds, places, inside] = [parts.get('iinf'), parts.get('iloc'), parts.get('idat')];
  if (!kinds || !places) return [];
  const ids = new Set<number>();
  // After 4 bytes of version and flags, version 0 has a count of 2 bytes and later versions one of
  // 4 bytes.
  for (let at = kinds.at + (box[kinds.at] ? 8 : 6); at + 20 <= kinds.end; ) {
    const length = box.readUInt32BE(at);
    if (length < 8) break;
    const isLong = box[at + 8] === 3;
    const kind = box.toString('latin1', at + (isLong ? 18 : 16), at + (isLong ? 22 : 20));
    if (ABOUT.test(kind)) ids.add(isLong ? box.readUInt32BE(at + 12) : box.readUInt16BE(at + 12));
    at += length;
  }
  return ids.size ? extentsOf(box, places, ids, from + (inside?.at ?? 0)) : [];
}

function extentsOf(
  box: Buffer,
  { at: start }: { at: number },
  ids: ReadonlySet<number>,
  inside: number,
): MetadataByteRange[] {
  const version = box[start]!;
  // Two sizes share each byte: 0x48 means offsets of 4 bytes and lengths of 8 bytes.
  const sizes = [box[start + 4]! >> 4, box[start + 4]! & 15, box[start + 5]! >> 4, version ? box[start + 5]! & 15 : 0];
  const [offsetSize, lengthSize, baseSize, indexSize] = sizes as [number, number, number, number];
  let at = start + 6;
  const next = (size: number) => {
    const value = size === 8 ? Number(box.readBigUInt64BE(at)) : size ? box.readUIntBE(at, size) : 0;
    at += size;
    return value;
  };
  const found: MetadataByteRange[] = [];
  let pieces = 0;
  for (let left = next(version < 2 ? 2 : 4); left > 0; left--) {
    const id = next(version < 2 ? 2 : 4);
    // Method 1 counts offsets from the content of `idat`. Version 0 lacks this field, so nothing
    // may be read for it.
    const isInside = version > 0 && (next(2) & 15) === 1;
    next(2);
    const base = next(baseSize) + (isInside ? inside : 0);
    for (let extents = next(2); extents > 0; extents--) {
      // Counted across all items, because a damaged file can claim far more extents than it has.
      if (++pieces > MAX_PIECES) throw new RangeError('No photograph has so many parts.');
      next(indexSize);
      const from = base + next(offsetSize);
      const length = next(lengthSize);
      if (ids.has(id)) found.push({ from, length });
    }
  }
  return found;
}
