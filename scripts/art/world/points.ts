import { writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { outfits } from '../../../art/clothes/outfits';
import type { SitterName } from '../../../art/covers/posters';
import { mouthIn } from '../../../art/covers/posters/portrait';
import { type FaceName, faces } from '../../../art/heads/faces';

/** The part of a portrait that cards and pages show of it, and where in that part the mouth is best. */
const SHOWN = 0.8;
const MOUTH = 0.6;

/** Rather the brim of a hat and the collar than the whole hat and no chin. */
function pointOf(name: SitterName) {
  const cut = (mouthIn(name) - MOUTH * SHOWN) / (1 - SHOWN);
  return Math.round(100 * Math.min(1, Math.max(0, cut)));
}

/** Writes down around which point each portrait is cut, as it is drawn now. */
export function writePoints(world: string) {
  const people = (Object.keys(faces) as FaceName[]).filter(name => !name.startsWith('creators/'));
  const points = people.flatMap(name => [
    [`faces/${name}.webp`, pointOf(name)] as const,
    ...Object.keys(outfits[name] ?? {}).map(
      outfit => [`faces/${name}-${outfit}.webp`, pointOf(`${name}#${outfit}`)] as const,
    ),
  ]);
  const sorted = points.sort(([a], [b]) => (a < b ? -1 : 1));
  writeFileSync(join(world, 'points.json'), `${JSON.stringify(Object.fromEntries(sorted), null, 2)}\n`);
}
