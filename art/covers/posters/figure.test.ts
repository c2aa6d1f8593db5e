/*
 * Checks the drawn cast by its silhouette at 60 by 100 pixels and by its pose settings. outlineOf
 * turns a rendered figure into one boolean per pixel, row by row, and the other helpers measure
 * that flat array. The tests gather readable faults in a list and compare it with an empty one, so
 * a single run names every offender.
 */
import { type FaceName, faces } from '../../heads/faces';
import type { MoodName } from '../../heads/moods';
import { renderPosterFigure } from './figure';
import { castPosturesByMood } from './posturesByMood';
import { castStances } from './stances';

const names = (Object.keys(faces) as FaceName[]).filter(name => !name.startsWith('creators/'));
const [WIDTH, HEIGHT] = [60, 100];
/** A crab's claw hangs by a line that is thinner than a pixel, so it looks like a separate part. */
const MAX_SEPARATE_PART_PIXELS = 8;
const storyOf = (name: string) => name.split('/')[0];

/**
 * A pixel counts as drawn when its fourth byte, the alpha, is above 120, so faint edges are left
 * out. Pixel 61 reads byte 247 and lies at x 1, y 1.
 */
async function outlineOf(name: FaceName, mood?: MoodName) {
  const pixels = await renderPosterFigure(name, WIDTH, HEIGHT, { mood }).raw().toBuffer();
  return Array.from({ length: WIDTH * HEIGHT }, (_, i) => pixels[i * 4 + 3]! > 120);
}

function partsOf(outline: readonly boolean[]) {
  const seen = new Set<number>();
  const parts: number[] = [];
  for (const [start, isThere] of outline.entries()) {
    if (!isThere || seen.has(start)) continue;
    const way = [start];
    seen.add(start);
    // The loop also visits the pixels pushed while it runs, so it ends when the whole connected
    // part has been walked.
    for (const at of way) {
      const x = at % WIDTH;
      // The first and last column get -1 because the next index would belong to another row.
      // Indexes outside the picture read undefined and are skipped.
      const beside = [x ? at - 1 : -1, x < WIDTH - 1 ? at + 1 : -1, at - WIDTH, at + WIDTH];
      for (const next of beside) {
        if (!outline[next] || seen.has(next)) continue;
        // Marked when queued, not when visited, or a pixel with two drawn neighbours would be
        // counted twice.
        seen.add(next);
        way.push(next);
      }
    }
    parts.push(way.length);
  }
  return parts;
}

/**
 * Up to three drawn pixels in an outer column are tolerated.
 */
const isCutBeside = (outline: readonly boolean[]) =>
  [0, WIDTH - 1].some(x => outline.filter((isThere, i) => isThere && i % WIDTH === x).length > 3);

test('the character beside the chat is complete, cut off only at the bottom, and has a distinct outline', async () => {
  const faults: string[] = [];
  const shapes = new Map<FaceName, boolean[]>();
  for (const name of names) {
    const outline = await outlineOf(name);
    shapes.set(name, outline);
    // An empty picture has no parts at all and is reported here too.
    if (partsOf(outline).filter(size => size > MAX_SEPARATE_PART_PIXELS).length !== 1)
      faults.push(`${name} is in pieces`);
    if (outline.slice(0, WIDTH).includes(true)) faults.push(`${name} is cut off above`);
    if (!outline.slice(-WIDTH).includes(true)) faults.push(`${name} hovers`);
    if (isCutBeside(outline)) faults.push(`${name} is cut off beside`);
  }
  expect(faults).toEqual([]);

  const alike = names.flatMap((name, i) =>
    names.slice(i + 1).flatMap(other => {
      if (storyOf(name) !== storyOf(other)) return [];
      const [a, b] = [shapes.get(name)!, shapes.get(other)!];
      const both = a.filter((isThere, at) => isThere && b[at]).length;
      const either = a.filter((isThere, at) => isThere || b[at]).length;
      // Shared pixels divided by pixels drawn in either outline: 1800 of 2000 gives 0.90 and is
      // reported, 1760 of 2000 gives 0.88 and passes.
      return both / either > 0.88 ? [`${name} ${other} ${(both / either).toFixed(2)}`] : [];
    }),
  );
  expect(alike).toEqual([]);
}, 240_000);

test('a character has a different pose in every mood, and fits the picture', async () => {
  const faults: string[] = [];
  for (const [name, feelings] of Object.entries(castPosturesByMood) as [FaceName, Record<MoodName, object>][]) {
    const ways = new Set<string>();
    for (const [mood, bearing] of Object.entries(feelings) as [MoodName, object][]) {
      const outline = await outlineOf(name, mood);
      if (isCutBeside(outline) || outline.slice(0, WIDTH).includes(true)) faults.push(`${name} is cut off in ${mood}`);
      // Compares the settings of the postures, not their pixels.
      ways.add(JSON.stringify(bearing));
    }
    if (ways.size < Object.keys(feelings).length) faults.push(`${name} stands twice in the same way`);
  }
  expect(faults).toEqual([]);
}, 120_000);

test('characters of a story hold their arms differently', () => {
  const ways = names.map(name => {
    const { pose, arms, acts, holds } = castStances[name]!;
    return `${storyOf(name)} ${pose} ${arms} ${acts} ${holds ?? ''}`;
  });
  // Keeps the second and later uses of a combination, so the list shows what is repeated.
  expect(ways.filter((way, i) => ways.indexOf(way) !== i)).toEqual([]);
});
