import { findAnimalHeadArea } from '../../../art/things/dressing';
import type { PlacedUnit } from '../arranging/unit';
import { type UnitBounds, UnitOutline } from './unitVisibility';

/** Where the main figures are, as shares of the picture's width and height. */
export type MainArea = UnitBounds;

/** Things that are higher than people and animals by this factor belong to the scenery. */
const SCENERY = 2;

const isAlive = ({ unit, isPerson }: PlacedUnit) => Boolean(isPerson || unit.isTaken || findAnimalHeadArea(unit.name));

/** Area of the people and animals and of the things around them, but without a crowd in the background. */
export function findMainArea(placed: readonly PlacedUnit[], depth: number): MainArea | undefined {
  const shown = placed.filter(({ isFar, unit }) => !(isFar && unit.name === 'person'));
  const heightOf = ({ unit, scale }: PlacedUnit) => unit.high * scale;
  const tallest = Math.max(0, ...shown.filter(isAlive).map(heightOf)) || Number.POSITIVE_INFINITY;
  const bounds = shown
    .filter(one => isAlive(one) || heightOf(one) < SCENERY * tallest)
    .map(one => UnitOutline.of(one, { canvas: { depth } }).bounds)
    .filter(({ left, right }) => right > left);
  if (!bounds.length) return undefined;
  const within = (value: number) => Math.min(1, Math.max(0, value));
  return {
    left: within(Math.min(...bounds.map(one => one.left))),
    right: within(Math.max(...bounds.map(one => one.right))),
    top: within(Math.min(...bounds.map(one => one.top)) / depth),
    low: within(Math.max(...bounds.map(one => one.low)) / depth),
  };
}

export const isMainArea = (area?: MainArea): area is MainArea =>
  [area?.left, area?.right, area?.top, area?.low].every(Number.isFinite);
