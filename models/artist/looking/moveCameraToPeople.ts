/*
 * Zooms in on fewer than five near figures, so that faces and hands become large and feet may fall
 * below the edge. The parts of them that must stay visible form a rectangle, which sets the zoom
 * and the shift; distant units stay where they are. Whenever the zoom doesn't suit the scene,
 * gains little or hides something distant, the given array itself is returned.
 */
import type { PlacedUnit, SceneContext } from '../arranging/unit';
import type { Sketch } from '../reading/sketch';
import { measureVisibility, type PersonOrThingVisibility, type UnitBounds, UnitOutline } from './unitVisibility';

const MIN_VISIBLE_UPPER_SHARE = 0.66;
const SEATED = 0.8;
/**
 * Counted from the middle to each side, so 0.68 of the width is needed.
 */
const SEAT = 0.34;
/**
 * The edge of the picture may cut off things that are wider than `HUGE` (in heights of a grown person), by at most the
 * share `BEYOND`, or `BEYOND_WIDE` in a wide picture.
 */
const [HUGE, BEYOND, BEYOND_WIDE] = [1.6, 0.32, 0.08];
/** Free margins above, below and beside people, and the maximum zoom. */
const [ABOVE, BELOW, BESIDE, MAX_COUNT] = [0.09, 0.05, 0.04, 1.9];

function neededOf(
  { unit, isPerson, foot }: PlacedUnit,
  { left, right, top, low }: UnitBounds,
  isWide: boolean,
): UnitBounds {
  const high = low - top;
  if (unit.isTaken) {
    const [middle, half] = [(left + right) / 2, (right - left) * SEAT];
    const isBoard = /board$/.test(unit.name);
    return { left: middle - half, right: middle + half, top, low: isBoard ? low : top + high * SEATED };
  }
  if (!isPerson && unit.wide > HUGE) {
    // A thing from 0.1 to 1.1 lies mostly to the right, so it gives up 0.32 there and is needed
    // from 0.1 to 0.78.
    const beyond = (right - left) * (isWide ? BEYOND_WIDE : BEYOND);
    const isRight = left + right > 1;
    return { left: left + (isRight ? 0 : beyond), right: right - (isRight ? beyond : 0), top, low };
  }
  if (isPerson && unit.isUpright) return { left, right, top, low: top + high * MIN_VISIBLE_UPPER_SHARE };
  // The ground below people who jump must be visible.
  return { left, right, top, low: isPerson ? Math.max(low, foot) : low };
}

export function moveCameraToPeople(placed: PlacedUnit[], sketch: Sketch, scene: SceneContext): PlacedUnit[] {
  const { depth } = scene.canvas;
  const near = placed.filter(({ isFar }) => !isFar);
  const isAbout = near.some(one => one.isPerson || one.unit.isTaken) && near.length < 5;
  const { isDistant, isWholly, speech, lines, place, isPlace } = sketch;
  if (!isAbout || isDistant || isWholly || speech || lines || isPlace || place === 'land' || scene.place === 'poolhall')
    return placed;
  // Doors and windows must stay in the wall.
  if (scene.place === 'wall' && near.some(({ unit }) => !unit.isUpright)) return placed;
  // Distant units don't move with the zoom, so growing figures could cover what is in the sky.
  if (placed.some(({ isFar, unit }) => isFar && /^(?:sky|space)$/.test(unit.where))) return placed;
  if (!scene.isCropped || near.some(one => one.isFree || one.isAfloat || one.foot > depth)) return placed;
  const outlines = placed.map(one => UnitOutline.of(one, scene));
  // Filtered like `near`, so that both have the same order and all[i] belongs to near[i].
  const all = outlines.filter((_, i) => !placed[i]!.isFar).map(({ bounds }) => bounds);
  const needed = near.map((one, i) => neededOf(one, all[i]!, depth < 0.85));
  const [left, right] = [Math.min(...needed.map(one => one.left)), Math.max(...needed.map(one => one.right))];
  const [top, low] = [Math.min(...needed.map(one => one.top)), Math.max(...needed.map(one => one.low))];
  // The tightest limit wins: at a depth of 1.33, a needed area 0.5 wide and 0.8 high allows 1.84
  // across but only 1.43 down.
  const by = Math.min((1 - 2 * BESIDE) / (right - left), ((1 - ABOVE - BELOW) * depth) / (low - top), MAX_COUNT);
  if (by < 1.08) return placed;
  const lowest = Math.max(low, ...all.map(one => one.low));
  const feet = ABOVE * depth + (lowest - top) * by;
  // Feet that would end inside the picture are moved down towards the ground, never up: with feet
  // at 1.1 and a former lowest edge of 1.15, by 0.08.
  const down = feet < depth * 1.02 ? Math.max(0, Math.min(depth * 0.97, lowest + 0.03) - feet) : 0;
  const moved = placed.map(one =>
    one.isFar
      ? one
      : {
          ...one,
          x: 0.5 + (one.x - (left + right) / 2) * by,
          scale: one.scale * by,
          foot: ABOVE * depth + down + (one.foot - top) * by,
        },
  );
  const [before, after] = [placed, moved].map(way => measureVisibility(way, outlines, depth)) as [
    PersonOrThingVisibility[],
    PersonOrThingVisibility[],
  ];
  // A distant unit that was already half hidden, at 0.5, may only fall to 0.48.
  return placed.some(
    (one, i) => one.isFar && after[i]!.share < Math.min(MIN_VISIBLE_DISTANT_SHARE, before[i]!.share - 0.02),
  )
    ? placed
    : moved;
}

const MIN_VISIBLE_DISTANT_SHARE = 0.86;
