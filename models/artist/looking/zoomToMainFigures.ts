/*
 * Enlarges the near figures of a picture as one group, so that they fill it better while far units
 * stay as they are. Pictures in which somebody looks out get fixed positions instead, and
 * arrangements that are meant to be as they are return unchanged. Otherwise the outlines give the
 * group's bounds, the strictest of several limits gives one factor, and each near unit is scaled
 * and moved by it. The outlines describe the units before the zoom.
 */
import { findAnimalHeadArea } from '../../../art/things/dressing';
import { ROOFED, SMALL } from '../arranging/lines';
import { MAX_NEARNESS } from '../arranging/rows';
import type { PlacedUnit, SceneContext } from '../arranging/unit';
import type { Sketch } from '../reading/sketch';
import { type UnitBounds, UnitOutline, uniteBounds } from './unitVisibility';

/** Height of the main figures in picture heights: for one, for two, and for more figures. */
const TALL = [0.74, 0.68, 0.62] as const;
/**
 * Used below as a height, in picture heights, when there are no people and the place isn't `land`.
 */
const MAX_SINGLE_WIDTH = 0.6;
const WILD = 0.42;
const MAX_TOTAL_WIDTH = 0.97;
/**
 * Upper limit of the zoom factor.
 */
const MAX_COUNT = 2;
const ENDLESS = 1.25;
const MIN_SPACE_ABOVE = 0.06;

const isMeant = (sketch: Sketch, placed: readonly PlacedUnit[], { place }: SceneContext) =>
  sketch.isDistant ||
  sketch.sheet ||
  sketch.lines ||
  sketch.place === 'windowsill' ||
  (!sketch.people.length &&
    (sketch.isPlace ||
      placed.some(({ isFree, unit }) => isFree || (ROOFED.has(place) && unit.high < SMALL)) ||
      (placed.length < 2 && !placed.some(({ unit }) => findAnimalHeadArea(unit.name) || unit.loose.length))));

/** Other people stand beside the window. */
function atWindow(one: PlacedUnit, i: number, { people }: Sketch, depth: number): PlacedUnit {
  // Dividing the scale by `k` makes children larger, while `scale * k` keeps the foot line the
  // same. At depth 1.5, the foot is at 1.17 + 0.56 * 0.88 = 1.66, below the picture.
  const k = people.every(({ build }) => build === 'child') ? 0.62 : 1;
  const scale = (0.88 * Math.min(1, depth)) / k;
  return { ...one, x: [0.5, 0.1, 0.9][i % 3]!, scale, foot: depth * 0.78 + 0.56 * scale * k };
}

/** Returns the outlines of the figures, so that later steps can reuse them. */
export function zoomToMainFigures(placed: PlacedUnit[], sketch: Sketch, scene: SceneContext, ground: number) {
  const { depth } = scene.canvas;
  const outlines: (UnitOutline | undefined)[] = placed.map(() => undefined);
  if (/^lookOut/.test(sketch.act?.name ?? '')) {
    const people = placed.filter(one => one.isPerson);
    return {
      placed: placed.map(one => (one.isPerson ? atWindow(one, people.indexOf(one), sketch, depth) : one)),
      outlines,
    };
  }
  // These are indexes into `placed` and `outlines`, whereas `bounds` below follows the order of
  // `near`.
  const near = placed.flatMap((one, i) => (one.isFar ? [] : [i]));
  const isCut = near.some(i => !placed[i]!.isFree && placed[i]!.foot > depth);
  if (!near.length || near.length > 7 || isCut || isMeant(sketch, placed, scene)) return { placed, outlines };
  for (const i of near) outlines[i] = UnitOutline.of(placed[i]!, scene);
  const bounds = near.map(i => outlines[i]!.bounds);
  const whole = uniteBounds(bounds);
  // Very large groups count only with their part inside the picture: one from 0.2 to 1.5 is
  // treated as 0.8 wide, not 1.3, which would hold the zoom back.
  const isEndless = whole.right - whole.left > ENDLESS || whole.low - whole.top > ENDLESS * depth;
  const all = !isEndless
    ? whole
    : {
        left: Math.max(0, whole.left),
        right: Math.min(1, whole.right),
        top: Math.max(0, whole.top),
        low: Math.min(depth, whole.low),
      };
  const people = near.flatMap((i, at) => (placed[i]!.isPerson || placed[i]!.unit.isTaken ? [bounds[at]!] : []));
  const tallest = Math.max(...(people.length ? people : bounds).map(({ top, low }) => low - top));
  const goal = people.length
    ? TALL[Math.min(3, sketch.people.length) - 1]! * (sketch.speech ? 0.85 : 1)
    : scene.place === 'land'
      ? WILD
      : MAX_SINGLE_WIDTH;
  const room = scene.place === 'metropolis' ? 0.74 : MAX_TOTAL_WIDTH;
  const above = placed.some(({ isFar, unit }) => isFar && /^(?:sky|space)$/.test(unit.where)) ? 0.3 : MIN_SPACE_ABOVE;
  const behind = people.length ? undefined : placed.find(({ isFar, unit }) => isFar && unit.where === 'ground');
  // The smallest limit wins. For one silent person 0.3 wide, from 0.4 to 0.9 in a picture of depth
  // 1, width allows 3.23, height 0.74 / 0.5 = 1.48 and the space above 0.84 / 0.5 = 1.68, so the
  // factor is 1.48.
  const by = Math.min(
    behind ? Math.max(1, (MAX_NEARNESS * behind.scale) / placed[near[0]!]!.scale) : MAX_COUNT,
    room / (all.right - all.left),
    (goal * depth) / tallest,
    (all.low - above * depth) / (all.low - all.top),
    MAX_COUNT,
  );
  // Shrinking is allowed only to clear space below something far in the sky; changes too small to
  // matter are skipped.
  const isUnder = above > MIN_SPACE_ABOVE && by < 0.96;
  if (!(by > 1.04 || isUnder)) return { placed, outlines };
  const middle = (all.left + all.right) / 2;
  // Half of the enlarged group plus a margin. A group 0.4 wide around 0.3 that doubles needs
  // 0.415, so its middle moves there to stay inside.
  const half = ((all.right - all.left) * by) / 2 + (1 - MAX_TOTAL_WIDTH) / 2;
  const to = Math.min(Math.max(middle, half), Math.max(half, 1 - half));
  const down = Math.max(0, Math.min(0.04, (by - 1) * 0.06)) * depth;
  /** Things in the air grow around their own middle, but not beyond the picture. */
  const floating = (foot: number, { top, low }: UnitBounds) => {
    // The middle is kept far enough from both edges for the enlarged height; if both can't be met,
    // the upper edge wins.
    const [own, half] = [(top + low) / 2, ((low - top) * by) / 2 + MIN_SPACE_ABOVE * depth];
    return Math.max(half, Math.min(own, depth - half)) + (foot - own) * by;
  };
  return {
    placed: placed.map((one, i) =>
      one.isFar
        ? one
        : {
            ...one,
            x: to + (one.x - middle) * by,
            scale: one.scale * by,
            foot: one.isFree
              ? floating(one.foot, outlines[i]!.bounds)
              : ground + (one.foot - ground) * by + (one.isAfloat ? 0 : down),
          },
    ),
    outlines,
  };
}
