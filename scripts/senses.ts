// Saves embeddings of all phrases in the sample stories. New phrases take seconds, all of them 15 minutes:
//   npx tsx scripts/senses.ts          # adds new phrases and removes deleted ones
//   npx tsx scripts/senses.ts anew     # all of them

import { writeFileSync } from 'node:fs';
import { type Sense, senseOf } from '../models/language/sense';
import { asPlayed } from '../models/storyteller/sense';
import {
  KEPT,
  KEY,
  keyOf,
  narrowed,
  POINTS,
  SCALE,
  stored,
  storedPoint,
  WIDE,
} from '../models/storyteller/sense/points';
import { answers } from '../world/stories/answers';
import { moves } from '../world/stories/moves';

type Nested = { readonly [name: string]: string | Nested };
const wordingsIn = (all: Nested): string[] =>
  Object.entries(all).flatMap(([keys, text]) => (typeof text === 'string' ? keys.split('|') : wordingsIn(text)));

/** Principal components: the directions in which the embeddings differ most. */
function axesOf(points: readonly Sense[]): Float32Array {
  const spread = new Float64Array(WIDE * WIDE);
  for (const point of points)
    for (let i = 0; i < WIDE; i++) for (let j = 0; j < WIDE; j++) spread[i * WIDE + j]! += point[i]! * point[j]!;
  let axes = Array.from({ length: KEPT }, (_, k) =>
    Float64Array.from({ length: WIDE }, (_, i) => Math.sin(i * (k + 1) + k)),
  );
  for (let round = 0; round < 40; round++) {
    axes = axes.map(axis => axis.map((_, i) => axis.reduce((sum, value, j) => sum + value * spread[i * WIDE + j]!, 0)));
    for (const [k, axis] of axes.entries()) {
      for (const before of axes.slice(0, k)) {
        const along = axis.reduce((sum, value, i) => sum + value * before[i]!, 0);
        for (let i = 0; i < WIDE; i++) axis[i]! -= along * before[i]!;
      }
      const length = Math.hypot(...axis);
      for (let i = 0; i < WIDE; i++) axis[i]! /= length;
    }
  }
  return Float32Array.from(axes.flatMap(axis => [...axis]));
}

async function write() {
  const all = [...new Set([...wordingsIn(moves as never), ...wordingsIn(answers as never)].map(asPlayed))];
  const isAnew = process.argv[2] === 'anew' || !stored();
  const known = new Map(
    isAnew ? [] : all.flatMap(text => [[text, storedPoint(text)] as const]).filter(([, point]) => point),
  );
  const unknown = all.filter(text => !known.has(text));
  console.log(`${all.length} wordings, ${unknown.length} of them new`);
  const learned = await senseOf(unknown);
  const axes = isAnew ? axesOf(learned.filter((_, i) => i % 8 === 0)) : stored()!.axes;
  for (const [i, text] of unknown.entries()) known.set(text, narrowed(learned[i]!, axes));

  const rows = all.map(text => ({ key: keyOf(text), point: known.get(text)! })).sort((a, b) => a.key - b.key);
  const keys = Buffer.alloc(rows.length * KEY);
  for (const [i, { key }] of rows.entries()) keys.writeUIntBE(key, i * KEY, KEY);
  const points = Int8Array.from(rows.flatMap(({ point }) => [...point].map(value => Math.round(value * SCALE))));
  writeFileSync(POINTS, Buffer.concat([Buffer.from(axes.buffer), keys, Buffer.from(points.buffer)]));
}

void write();
