/*
 * Walks the entries of a zip archive from its first byte and returns the parsed JSON of the first
 * one whose name begins with `animations/`.
 */
import type { LottieAnimation } from './lottieFormat';

const FILE = 0x04034b50;
const DEFLATED = 8;

/** A .lottie file is a zip archive, which the browser itself can decompress. */
export async function readDotLottie(buffer: ArrayBuffer): Promise<LottieAnimation> {
  const view = new DataView(buffer);
  // The loop ends at the first other signature, such as that of the central directory behind the
  // entries.
  for (let at = 0; view.getUint32(at, true) === FILE; ) {
    const [method, size] = [view.getUint16(at + 8, true), view.getUint32(at + 18, true)];
    const [nameLength, extraLength] = [view.getUint16(at + 26, true), view.getUint16(at + 28, true)];
    const name = new TextDecoder().decode(new Uint8Array(buffer, at + 30, nameLength));
    const start = at + 30 + nameLength + extraLength;
    if (name.startsWith('animations/')) {
      const packed = new Blob([buffer.slice(start, start + size)]).stream();
      const plain = method === DEFLATED ? packed.pipeThrough(new DecompressionStream('deflate-raw')) : packed;
      return new Response(plain).json();
    }
    // An entry at 0 with a 13-byte name and 200 packed bytes puts the next header at 243.
    at = start + size;
  }
  throw new Error('The file holds no animation');
}
