/*
 * Writes `points.json` into the given folder, mapping the file name of each portrait and outfit
 * variant outside `creators/` to a crop percentage computed from the height of its mouth.
 */
import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { castOutfits } from '../../../art/clothes/outfits';
import type { CastOutfitName } from '../../../art/covers/posters';
import { portraitMouthHeight } from '../../../art/covers/posters/portrait';
import { type FaceName, faces } from '../../../art/heads/faces';

const VISIBLE_PORTRAIT_SHARE = 0.8;
const MOUTH = 0.6;

/** Prefers to crop the top of a hat rather than the chin. */
function pointOf(name: CastOutfitName) {
  // Solves for the share of the hidden fifth to cut off first, so that the mouth lands at 0.6 of
  // the visible part: a mouth at 0.58 gives (0.58 - 0.48) / 0.2 = 0.5, hence 50.
  const cut = (portraitMouthHeight(name) - MOUTH * VISIBLE_PORTRAIT_SHARE) / (1 - VISIBLE_PORTRAIT_SHARE);
  return Math.round(100 * Math.min(1, Math.max(0, cut)));
}

export function writePortraitFocalPoints(world: string) {
  const people = (Object.keys(faces) as FaceName[]).filter(name => !name.startsWith('creators/'));
  const points = people.flatMap(name => [
    [`faces/${name}.webp`, pointOf(name)] as const,
    ...Object.keys(castOutfits[name] ?? {}).map(
      outfit => [`faces/${name}-${outfit}.webp`, pointOf(`${name}#${outfit}`)] as const,
    ),
  ]);
  const sorted = points.sort(([a], [b]) => (a < b ? -1 : 1));
  writeFileSync(join(world, 'points.json'), `${JSON.stringify(Object.fromEntries(sorted), null, 2)}\n`);
}
