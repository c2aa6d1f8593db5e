/**
 * Takes a GLB container apart into its JSON document and binary chunk, and packs such a pair into
 * a container again. Splitting returns the binary part as a view into the input, so nothing is
 * copied until a new file is built. Building works out the lengths afresh, so the document may
 * grow or shrink between the two calls.
 */
export interface GltfDocument {
  images?: { bufferView?: number; mimeType?: string; uri?: string }[];
  textures?: { source?: number; extensions?: Record<string, { source?: number }> }[];
  bufferViews?: { byteOffset?: number; byteLength: number }[];
  extensionsUsed?: string[];
  extensionsRequired?: string[];
  [member: string]: unknown;
}

const MAGIC = 0x46546c67;
const JSON_CHUNK = 0x4e4f534a;
const BIN_CHUNK = 0x004e4942;
const HEADER = 12;
const CHUNK_HEADER = 8;

/** Returns undefined if the data isn't a GLB file. */
export function splitGlb(bytes: Uint8Array): { document: GltfDocument; binary?: Uint8Array } | undefined {
  // The bytes may be a view into a larger buffer, so the offset has to be passed along.
  const view = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
  if (bytes.byteLength < HEADER || view.getUint32(0, true) !== MAGIC) return;
  let document: GltfDocument | undefined;
  let binary: Uint8Array | undefined;
  for (let at = HEADER; at < bytes.byteLength; ) {
    const length = view.getUint32(at, true);
    const type = view.getUint32(at + 4, true);
    const from = at + CHUNK_HEADER;
    if (from + length > bytes.byteLength) throw new Error('The model file is cut off');
    const data = bytes.subarray(from, from + length);
    if (type === JSON_CHUNK) document = JSON.parse(new TextDecoder().decode(data));
    else if (type === BIN_CHUNK) binary = data;
    // The stored length includes the padding, so the next chunk starts right here.
    at = from + length;
  }
  return document && { document, binary };
}

/**
 * Rounds up to a multiple of four: 5 becomes 8, and 8 stays 8.
 */
const padded = (length: number) => (length + 3) & ~3;

export function buildGlb(document: GltfDocument, binary?: Uint8Array): Uint8Array {
  const text = new TextEncoder().encode(JSON.stringify(document));
  // JSON is filled up with spaces, which a parser skips; zero bytes would make it fail.
  const chunks: [type: number, data: Uint8Array, filler: number][] = [[JSON_CHUNK, text, 0x20]];
  if (binary) chunks.push([BIN_CHUNK, binary, 0]);
  // A text of 5 bytes without binary data gives 12 + 8 + 8 = 28.
  const size = chunks.reduce((sum, [, data]) => sum + CHUNK_HEADER + padded(data.byteLength), HEADER);
  const bytes = new Uint8Array(size);
  const view = new DataView(bytes.buffer);
  [MAGIC, 2, size].forEach((value, i) => {
    view.setUint32(i * 4, value, true);
  });
  let at = HEADER;
  for (const [type, data, filler] of chunks) {
    const length = padded(data.byteLength);
    view.setUint32(at, length, true);
    view.setUint32(at + 4, type, true);
    bytes.set(data, at + CHUNK_HEADER);
    bytes.fill(filler, at + CHUNK_HEADER + data.byteLength, at + CHUNK_HEADER + length);
    at += CHUNK_HEADER + length;
  }
  return bytes;
}
