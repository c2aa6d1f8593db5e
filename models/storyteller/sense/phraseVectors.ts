/*
 * Finds stored 128-dimensional vectors by text, and reduces the model's 512-dimensional ones with
 * the matrix from the same file so that both have the same length. The file is read on first use
 * and then kept in memory. Without it, the lookup finds nothing and the reduction returns its
 * input unchanged.
 */
import { createHash } from 'node:crypto';
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { SentenceEmbedding } from '../../language/sentenceEmbeddings';

/**
 * Precomputed vectors for the questions that the sample stories answer, written by `scripts/senses.ts`. The file
 * contains the projection matrix, the sorted keys and the vectors.
 */
export const PHRASE_VECTORS_FILE = join(__dirname, '../../../world/senses.bin');

export const MODEL_VECTOR_DIMENSIONS = 512;
export const STORED_VECTOR_DIMENSIONS = 128;
export const PHRASE_KEY_BYTES = 6;
/** Vectors are stored as 8-bit integers; no component is larger than 1. */
export const VECTOR_INTEGER_SCALE = 127;

/**
 * The first 48 bits of the hash, which a number holds exactly. A different case or an extra space
 * gives another key.
 */
export const phraseKeyOf = (text: string) => createHash('md5').update(text).digest().readUIntBE(0, PHRASE_KEY_BYTES);

interface Stored {
  /** The matrix that reduces the model's vectors to fewer dimensions. */
  axes: Float32Array;
  keys: Buffer;
  points: Int8Array;
}

function opened(): Stored | null {
  if (!existsSync(PHRASE_VECTORS_FILE)) return null;
  const all = readFileSync(PHRASE_VECTORS_FILE);
  const start = MODEL_VECTOR_DIMENSIONS * STORED_VECTOR_DIMENSIONS * 4;
  // After the matrix, each phrase takes 6 + 128 = 134 bytes: all keys first, then all vectors in
  // the same order.
  const count = (all.length - start) / (PHRASE_KEY_BYTES + STORED_VECTOR_DIMENSIONS);
  const points = all.subarray(start + count * PHRASE_KEY_BYTES);
  return {
    axes: Float32Array.from({ length: MODEL_VECTOR_DIMENSIONS * STORED_VECTOR_DIMENSIONS }, (_, i) =>
      all.readFloatLE(i * 4),
    ),
    keys: all.subarray(start, start + count * PHRASE_KEY_BYTES),
    points: new Int8Array(points.buffer, points.byteOffset, points.length),
  };
}

/**
 * Undefined means not yet tried, null that there was no file. Null is kept too, so a file added
 * later isn't noticed.
 */
let file: Stored | null | undefined;
export const loadPhraseVectors = (): Stored | null => {
  if (file === undefined) file = opened();
  return file;
};

export function findPhraseVector(text: string): SentenceEmbedding | undefined {
  const found = loadPhraseVectors();
  if (!found) return undefined;
  const key = phraseKeyOf(text);
  // The binary search needs keys in ascending order as unsigned big-endian numbers. Without keys,
  // `high` is -1 and the loop is skipped.
  let [low, high] = [0, found.keys.length / PHRASE_KEY_BYTES - 1];
  while (low <= high) {
    const middle = (low + high) >> 1;
    const own = found.keys.readUIntBE(middle * PHRASE_KEY_BYTES, PHRASE_KEY_BYTES);
    if (own === key)
      return Float32Array.from(
        found.points.subarray(middle * STORED_VECTOR_DIMENSIONS, (middle + 1) * STORED_VECTOR_DIMENSIONS),
        value => value / VECTOR_INTEGER_SCALE,
      );
    if (own < key) low = middle + 1;
    else high = middle - 1;
  }
  return undefined;
}

export function reduceVectorDimensions(wide: SentenceEmbedding, axes = loadPhraseVectors()?.axes): SentenceEmbedding {
  if (!axes) return wide;
  return Float32Array.from({ length: STORED_VECTOR_DIMENSIONS }, (_, i) => {
    let sum = 0;
    // Row `i` starts at `i * 512`: component 1 uses elements 512 to 1023.
    for (let j = 0; j < MODEL_VECTOR_DIMENSIONS; j++) sum += axes[i * MODEL_VECTOR_DIMENSIONS + j]! * wide[j]!;
    return sum;
  });
}
