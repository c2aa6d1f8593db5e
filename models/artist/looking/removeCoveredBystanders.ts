import type { PlacedUnit, SceneContext } from '../arranging/unit';
import { measureVisibility, UnitOutline } from './unitVisibility';

const MIN_VISIBLE_SHARE = 0.85;

const isBystander = ({ isFar, isPerson, unit }: PlacedUnit) => Boolean(isFar) && !isPerson && unit.name === 'person';

/** A bystander who is partly covered would seem to grow out of a main figure's shoulder. */
export function removeCoveredBystanders(placed: PlacedUnit[], scene: SceneContext): PlacedUnit[] {
  const outlines = placed.map(one => UnitOutline.of(one, scene));
  const seen = measureVisibility(placed, outlines, scene.canvas.depth);
  const last = placed.findLastIndex(({ isFar }) => !isFar);
  // An audience stands in front of the main figures, cut off by the edge of the picture.
  return placed.filter((one, i) => i > last || !isBystander(one) || seen[i]!.share >= MIN_VISIBLE_SHARE);
}
