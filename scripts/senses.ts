// Saves embeddings of all questions in the sample stories. New phrases take seconds, all of them 15 minutes:
//   npx tsx scripts/senses.ts          # adds new phrases and removes deleted ones
//   npx tsx scripts/senses.ts anew     # all of them

import { writeFileSync } from 'node:fs';
import { embedSentences, type SentenceEmbedding } from '../models/language/sentenceEmbeddings';
import { normalizeForComparison } from '../models/storyteller/sense';
import {
  findPhraseVector,
  loadPhraseVectors,
  MODEL_VECTOR_DIMENSIONS,
  PHRASE_KEY_BYTES,
  PHRASE_VECTORS_FILE,
  phraseKeyOf,
  reduceVectorDimensions,
  STORED_VECTOR_DIMENSIONS,
  VECTOR_INTEGER_SCALE,
} from '../models/storyteller/sense/phraseVectors';
import { prewrittenStoryAnswers } from '../world/stories/answers';

/**
 * A tree of texts whose keys are wordings parted by "|", or names of deeper levels.
 */
type Nested = { readonly [name: string]: string | Nested };
/**
 * A key counts as wordings only where its value is text: {greeting: {"hi|hello": "Hey"}} gives
 * "hi" and "hello", and "greeting" is dropped.
 */
const wordingsIn = (all: Nested): string[] =>
  Object.entries(all).flatMap(([keys, text]) => (typeof text === 'string' ? keys.split('|') : wordingsIn(text)));

/**
 * Finds the strongest directions among the points by repeated multiplication with their matrix of
 * products. The points aren't centred first.
 */
function findPrincipalComponents(points: readonly SentenceEmbedding[]): Float32Array {
  const spread = new Float64Array(MODEL_VECTOR_DIMENSIONS * MODEL_VECTOR_DIMENSIONS);
  for (const point of points)
    for (let i = 0; i < MODEL_VECTOR_DIMENSIONS; i++)
      for (let j = 0; j < MODEL_VECTOR_DIMENSIONS; j++)
        spread[i * MODEL_VECTOR_DIMENSIONS + j]! += point[i]! * point[j]!;
  // The sines give each axis a different start without randomness, so the same points lead to the
  // same axes.
  let axes = Array.from({ length: STORED_VECTOR_DIMENSIONS }, (_, k) =>
    Float64Array.from({ length: MODEL_VECTOR_DIMENSIONS }, (_, i) => Math.sin(i * (k + 1) + k)),
  );
  for (let round = 0; round < 40; round++) {
    axes = axes.map(axis =>
      axis.map((_, i) => axis.reduce((sum, value, j) => sum + value * spread[i * MODEL_VECTOR_DIMENSIONS + j]!, 0)),
    );
    // Each axis loses its share along the earlier ones and is scaled back to length 1. Without
    // this, the axes would all drift towards the single strongest direction.
    for (const [k, axis] of axes.entries()) {
      for (const before of axes.slice(0, k)) {
        const along = axis.reduce((sum, value, i) => sum + value * before[i]!, 0);
        for (let i = 0; i < MODEL_VECTOR_DIMENSIONS; i++) axis[i]! -= along * before[i]!;
      }
      const length = Math.hypot(...axis);
      for (let i = 0; i < MODEL_VECTOR_DIMENSIONS; i++) axis[i]! /= length;
    }
  }
  return Float32Array.from(axes.flatMap(axis => [...axis]));
}

async function write() {
  // Wordings that become equal after normalization are stored once.
  const all = [...new Set(wordingsIn(prewrittenStoryAnswers as never).map(normalizeForComparison))];
  const isAnew = process.argv[2] === 'anew' || !loadPhraseVectors();
  // Only current wordings are looked up, which is how deleted ones drop out of the file.
  const known = new Map(
    isAnew ? [] : all.flatMap(text => [[text, findPhraseVector(text)] as const]).filter(([, point]) => point),
  );
  const unknown = all.filter(text => !known.has(text));
  console.log(`${all.length} wordings, ${unknown.length} of them new`);
  const learned = await embedSentences(unknown);
  // Stored vectors are coordinates along the stored axes, so new phrases must reuse those. Only a
  // full run finds new axes, from every eighth embedding.
  const axes = isAnew ? findPrincipalComponents(learned.filter((_, i) => i % 8 === 0)) : loadPhraseVectors()!.axes;
  for (const [i, text] of unknown.entries()) known.set(text, reduceVectorDimensions(learned[i]!, axes));

  // Keys and points are written from the same sorted rows, so the nth key belongs to the nth
  // point.
  const rows = all.map(text => ({ key: phraseKeyOf(text), point: known.get(text)! })).sort((a, b) => a.key - b.key);
  const keys = Buffer.alloc(rows.length * PHRASE_KEY_BYTES);
  for (const [i, { key }] of rows.entries()) keys.writeUIntBE(key, i * PHRASE_KEY_BYTES, PHRASE_KEY_BYTES);
  // Int8Array wraps around instead of clamping, so the scaled values must stay between -128 and
  // 127.
  const points = Int8Array.from(
    rows.flatMap(({ point }) => [...point].map(value => Math.round(value * VECTOR_INTEGER_SCALE))),
  );
  // The order is axes, keys, points, with no header between them; a reader must find the sections
  // from their sizes.
  writeFileSync(PHRASE_VECTORS_FILE, Buffer.concat([Buffer.from(axes.buffer), keys, Buffer.from(points.buffer)]));
}

void write();
