/*
 * Looks for a better arrangement if near figures hide something distant. It tries smaller or
 * shifted near figures, moves the distant things one by one to fixed places across the picture,
 * and rates each result by what is seen. The outlines are made once and serve all trials, because
 * measuring adapts them to a new place and scale.
 */
import { findAnimalHeadArea } from '../../../art/things/dressing';
import { HALF_BACK_WALL } from '../arranging/rows';
import type { PlacedUnit, SceneContext } from '../arranging/unit';
import { measureVisibility, type PersonOrThingVisibility, UnitOutline } from './unitVisibility';

const MIN_VISIBLE_SHARES = { near: 0.97, far: 0.78 };
const MIN_NOTICED_SHARE = 0.02;
const IDEAL_MAIN_HEIGHT = 0.56;

/**
 * Distant animals have to be seen as fully as near figures.
 */
const enoughOf = (one: PlacedUnit) =>
  isFar(one) && !findAnimalHeadArea(one.unit.name) ? MIN_VISIBLE_SHARES.far : MIN_VISIBLE_SHARES.near;

const isFar = ({ isFar, isPerson, unit }: PlacedUnit) => Boolean(isFar) && !isPerson && !unit.isTaken;

/**
 * Near units count three times as much as distant ones. Beyond the share that is enough, more
 * visibility adds nothing: a distant thing at 0.39 of the needed 0.78 gives 0.5.
 */
function rateArrangement(
  placed: readonly PlacedUnit[],
  seen: readonly PersonOrThingVisibility[],
  depth: number,
): number {
  let sum = 0;
  let tallest = 0;
  for (const [i, one] of placed.entries()) {
    const { share, room } = seen[i]!;
    sum +=
      (isFar(one) ? 1 : 3) * Math.min(1, share / enoughOf(one)) +
      0.5 * Math.min(1, Math.sqrt(room / MIN_NOTICED_SHARE));
    if (!isFar(one)) tallest = Math.max(tallest, (one.unit.high * one.scale) / depth);
  }
  return sum + 0.7 * Math.min(1, tallest / IDEAL_MAIN_HEIGHT);
}

/**
 * Feet below the ground line are lifted to it when figures shrink: with ground 1 and factor 0.8, a
 * foot at 1.2 goes to 1, and one at 0.9 to 0.92.
 */
function stepped(placed: readonly PlacedUnit[], by: number, aside: number, ground: number): PlacedUnit[] {
  return placed.map(one =>
    isFar(one)
      ? one
      : {
          ...one,
          x: 0.5 + (one.x - 0.5) * by + aside,
          scale: one.scale * by,
          foot: one.isFree || by === 1 ? one.foot : Math.min(ground, ground + (one.foot - ground) * by),
        },
  );
}

const ASIDE = [0, -0.1, 0.1, -0.22, 0.22];
const SIDES = [0.14, 0.24, 0.34, 0.5, 0.66, 0.76, 0.86];

export function uncoverFigures(
  placed: PlacedUnit[],
  scene: SceneContext,
  ground: number,
  known: readonly (UnitOutline | undefined)[] = [],
): PlacedUnit[] {
  const { depth } = scene.canvas;
  const far = placed.flatMap((one, i) => (isFar(one) && one.unit.name !== 'person' ? [i] : []));
  if (placed.length < 2 || placed.length > 7 || !far.length) return placed;
  // Known outlines must be in the order of `placed`; gaps are filled here.
  const outlines = placed.map((one, i) => known[i] ?? UnitOutline.of(one, scene));
  const before = measureVisibility(placed, outlines, depth);
  const isLost = far.some(i => before[i]!.share < enoughOf(placed[i]!) * 0.92);
  if (!isLost) return placed;
  const judged = (all: PlacedUnit[]) => rateArrangement(all, measureVisibility(all, outlines, depth), depth);
  let best = placed;
  // A new arrangement has to win by more than 0.08, so small gains change nothing.
  let max = judged(placed) + 0.08;
  const isCut = placed.some(one => !one.isFree && one.foot > depth);
  const tallest = Math.max(...placed.map(one => (isFar(one) ? 0 : one.unit.high * one.scale)));
  // The scale at which the tallest figure fits between the ground and a margin of 0.08 at the top.
  const whole = isCut ? Math.min(1, (ground - 0.08 * depth) / tallest) : 1;
  const steps = isCut ? [1, whole, whole * 0.8] : [1, 0.8];
  for (const by of steps)
    for (const aside of ASIDE) {
      const near = by === 1 && !aside ? placed : stepped(placed, by, aside, ground);
      let now = near;
      let value = judged(now) - Math.abs(aside) / 4;
      for (const i of far)
        for (const x of SIDES) {
          const half = (now[i]!.unit.wide * now[i]!.scale) / 2;
          // Things at the wall must not reach past its end.
          if (now[i]!.isAtWall && Math.abs(x - 0.5) + half > HALF_BACK_WALL + 0.01) continue;
          const moved = now.with(i, { ...now[i]!, x });
          const other = judged(moved) - Math.abs(aside) / 4;
          // Later things start from the best places found so far for earlier ones.
          if (other > value + 0.02) [now, value] = [moved, other];
        }
      if (value > max) [best, max] = [now, value];
    }
  return best;
}
