import { clamp } from '../../../art/lib/light';
import { findAnimalHeadArea } from '../../../art/things/dressing';
import type { PlacedUnit } from '../arranging/unit';
import { type UnitBounds, UnitOutline, uniteBounds } from './unitVisibility';

/** Where the main figures are, as shares of the picture's width and height. */
export type MainArea = UnitBounds;

/** Things that are higher than people and animals by this factor belong to the scenery. */
const SCENERY = 2;

const isAlive = ({ unit, isPerson }: PlacedUnit) => Boolean(isPerson || unit.isTaken || findAnimalHeadArea(unit.name));

/** Edges of the people and animals and of the things around them, but without a crowd in the background. */
function boundsOf(placed: readonly PlacedUnit[], depth: number): UnitBounds | undefined {
  const shown = placed.filter(({ isFar, unit }) => !(isFar && unit.name === 'person'));
  const heightOf = ({ unit, scale }: PlacedUnit) => unit.high * scale;
  const tallest = Math.max(0, ...shown.filter(isAlive).map(heightOf)) || Number.POSITIVE_INFINITY;
  const bounds = shown
    .filter(one => isAlive(one) || heightOf(one) < SCENERY * tallest)
    // People who fall need more room at the start of the video than at its end.
    .flatMap(one => [0, 0.5, 1].map(part => UnitOutline.of(one, { canvas: { depth }, part }).bounds))
    .filter(({ left, right }) => right > left);
  return bounds.length ? uniteBounds(bounds) : undefined;
}

export function findMainArea(placed: readonly PlacedUnit[], depth: number): MainArea | undefined {
  const area = boundsOf(placed, depth);
  return (
    area && {
      left: clamp(area.left),
      right: clamp(area.right),
      top: clamp(area.top / depth),
      low: clamp(area.low / depth),
    }
  );
}

/** Maximum width of all figures in a video, in picture widths, so that they can move. */
const MAX_WIDTH = 0.88;
/** Highest position of heads, and lowest position of feet, in picture heights. */
const [HIGHEST, LOWEST] = [0.1, 0.96];

/**
 * Makes figures smaller if they would touch the sides of the picture, and moves them away from its upper or lower edge
 * if there is space on the other side.
 */
export function fitFiguresForVideo(placed: PlacedUnit[], depth: number): PlacedUnit[] {
  const near = placed.filter(({ isFar }) => !isFar);
  const area = boundsOf(near, depth);
  if (!area) return placed;
  const wanted = MAX_WIDTH / (area.right - area.left);
  // Very wide things, such as trains, are meant to be cut off.
  const by = wanted < 0.7 ? 1 : Math.min(1, wanted);
  const middle = by < 1 ? (area.left + area.right) / 2 : 0.5;
  const [above, below] = [area.top - HIGHEST * depth, area.low - LOWEST * depth];
  const up = Math.max(0, Math.min(above, below)) + Math.min(0, Math.max(above, below));
  return placed.map(one =>
    one.isFar
      ? one
      : {
          ...one,
          x: 0.5 + (one.x - middle) * by,
          foot: area.low - up + (one.foot - area.low) * by,
          scale: one.scale * by,
        },
  );
}

export const isMainArea = (area?: MainArea): area is MainArea =>
  [area?.left, area?.right, area?.top, area?.low].every(Number.isFinite);
