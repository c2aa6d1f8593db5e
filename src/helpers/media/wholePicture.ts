const letters = (bytes: Uint8Array, from: number, to: number) => String.fromCharCode(...bytes.subarray(from, to));

/**
 * Whether an image file is complete. Browsers show a truncated image without an error and would save it that way.
 * Unknown formats count as complete.
 */
export function isPictureFileComplete(bytes: Uint8Array): boolean {
  const view = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
  if (letters(bytes, 1, 4) === 'PNG') return hasLastChunk(bytes, view);
  if (letters(bytes, 0, 4) === 'RIFF') return bytes.length >= 8 && view.getUint32(4, true) + 8 <= bytes.length;
  return bytes[0] !== 0xff || bytes[1] !== 0xd8 || hasLastMark(bytes, view);
}

function hasLastChunk(bytes: Uint8Array, view: DataView) {
  let at = 8;
  while (at + 12 <= bytes.length) {
    if (letters(bytes, at + 4, at + 8) === 'IEND') return true;
    at += view.getUint32(at) + 12;
  }
  return false;
}

/** An embedded thumbnail has an end marker too, so the file's segments are read one by one. */
function hasLastMark(bytes: Uint8Array, view: DataView) {
  let at = 2;
  while (at + 4 <= bytes.length) {
    const mark = bytes[at + 1]!;
    if (bytes[at] === 0xff && mark === 0xd9) return true;
    const isPart = bytes[at] === 0xff && mark > 0 && mark < 0xff && (mark < 0xd0 || mark > 0xd7);
    // Image data has no length field, so the next marker is searched for.
    at = isPart ? at + 2 + view.getUint16(at + 2) : bytes.indexOf(0xff, at + 1);
    if (at < 0) return false;
  }
  return bytes[at] === 0xff && bytes[at + 1] === 0xd9;
}
