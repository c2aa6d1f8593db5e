import type { Placed, Scene } from '../arranging/unit';
import type { Sketch } from '../reading/sketch';
import { type Bounds, Outline, type Seen, seenOf } from './sight';

/** How much of people and of what they sit on has to be seen, from the top down. */
const UPRIGHT = 0.66;
const SEATED = 0.8;
/** How much of what somebody sits on is seen on each side of its middle. */
const SEAT = 0.34;
/** How wide something is, in grown people, that can be cut off on its side, and how much of it. */
const [HUGE, BEYOND] = [1.6, 0.32];
/** What stays free above them, below and beside them, and how much nearer one comes at most. */
const [ABOVE, BELOW, BESIDE, MOST] = [0.09, 0.05, 0.04, 1.9];

/** What of somebody or something is needed to know it. */
function neededOf({ unit, isPerson }: Placed, { left, right, top, low }: Bounds): Bounds {
  const high = low - top;
  if (unit.isTaken) {
    const [middle, half] = [(left + right) / 2, (right - left) * SEAT];
    return { left: middle - half, right: middle + half, top, low: top + high * SEATED };
  }
  // What is huge goes on beyond the picture.
  if (!isPerson && unit.wide > HUGE) {
    const beyond = (right - left) * BEYOND;
    const isRight = left + right > 1;
    return { left: left + (isRight ? 0 : beyond), right: right - (isRight ? beyond : 0), top, low };
  }
  return { left, right, top, low: isPerson && unit.isUpright ? top + high * UPRIGHT : low };
}

/**
 * One stands as near to people as to those one talks to: their faces and hands matter, and not their feet, which are below
 * the picture then.
 */
export function closer(placed: Placed[], sketch: Sketch, scene: Scene): Placed[] {
  const { depth } = scene.canvas;
  const near = placed.filter(({ isFar }) => !isFar);
  const isAbout = near.some(one => one.isPerson || one.unit.isTaken) && near.length < 5;
  const { isDistant, isWholly, speech, lines, place, isPlace } = sketch;
  if (!isAbout || isDistant || isWholly || speech || lines || isPlace || place === 'land') return placed;
  // What flies above them needs its room.
  if (placed.some(({ isFar, unit }) => isFar && /^(?:sky|space)$/.test(unit.where))) return placed;
  if (!scene.isCropped || near.some(one => one.isFree || one.isAfloat || one.foot > depth)) return placed;
  const outlines = placed.map(one => Outline.of(one, scene));
  const all = outlines.filter((_, i) => !placed[i]!.isFar).map(({ bounds }) => bounds);
  const needed = near.map((one, i) => neededOf(one, all[i]!));
  const [left, right] = [Math.min(...needed.map(one => one.left)), Math.max(...needed.map(one => one.right))];
  const [top, low] = [Math.min(...needed.map(one => one.top)), Math.max(...needed.map(one => one.low))];
  const by = Math.min((1 - 2 * BESIDE) / (right - left), ((1 - ABOVE - BELOW) * depth) / (low - top), MOST);
  if (by < 1.08) return placed;
  const lowest = Math.max(...all.map(one => one.low));
  const feet = ABOVE * depth + (lowest - top) * by;
  // Whoever is seen to the feet stands on the ground.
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
  // Nobody hides what is behind them or above.
  const [before, after] = [placed, moved].map(way => seenOf(way, outlines, depth)) as [Seen[], Seen[]];
  return placed.some((one, i) => one.isFar && after[i]!.share < Math.min(MUCH, before[i]!.share - 0.02))
    ? placed
    : moved;
}

/** How much of what is far off has to be seen, if it was. */
const MUCH = 0.86;
