import { createHash } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Sense } from '../../language/sense';

/**
 * Precomputed vectors for the ninety thousand phrases of the sample stories, written by `scripts/senses.ts`. The file
 * contains the projection matrix, the sorted keys and the vectors.
 */
export const POINTS = join(__dirname, '../../../world/senses.bin');

/** Dimensions of the model's vectors, dimensions kept, and bytes per key. */
export const WIDE = 512;
export const KEPT = 128;
export const KEY = 6;
/** Vectors are stored as 8-bit integers; no component is larger than 1. */
export const SCALE = 127;

export const keyOf = (text: string) => createHash('md5').update(text).digest().readUIntBE(0, KEY);

interface Stored {
  /** The projection matrix, `KEPT` × `WIDE`. */
  axes: Float32Array;
  keys: Buffer;
  points: Int8Array;
}

function opened(): Stored | null {
  if (!existsSync(POINTS)) return null;
  const all = readFileSync(POINTS);
  const start = WIDE * KEPT * 4;
  const count = (all.length - start) / (KEY + KEPT);
  const points = all.subarray(start + count * KEY);
  return {
    axes: Float32Array.from({ length: WIDE * KEPT }, (_, i) => all.readFloatLE(i * 4)),
    keys: all.subarray(start, start + count * KEY),
    points: new Int8Array(points.buffer, points.byteOffset, points.length),
  };
}

let file: Stored | null | undefined;
export const stored = (): Stored | null => {
  if (file === undefined) file = opened();
  return file;
};

/** Returns the precomputed vector of a phrase, or undefined. */
export function storedPoint(text: string): Sense | undefined {
  const found = stored();
  if (!found) return undefined;
  const key = keyOf(text);
  let [low, high] = [0, found.keys.length / KEY - 1];
  while (low <= high) {
    const middle = (low + high) >> 1;
    const own = found.keys.readUIntBE(middle * KEY, KEY);
    if (own === key)
      return Float32Array.from(found.points.subarray(middle * KEPT, (middle + 1) * KEPT), value => value / SCALE);
    if (own < key) low = middle + 1;
    else high = middle - 1;
  }
  return undefined;
}

/** Reduces a vector to the dimensions of the file. */
export function narrowed(wide: Sense, axes = stored()?.axes): Sense {
  if (!axes) return wide;
  return Float32Array.from({ length: KEPT }, (_, i) => {
    let sum = 0;
    for (let j = 0; j < WIDE; j++) sum += axes[i * WIDE + j]! * wide[j]!;
    return sum;
  });
}
