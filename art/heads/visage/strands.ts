/*
 * Draws hair as tapered locks on the surface of a head. For combed hair and hair ends, flows lays
 * out paths on a flat plan seen from above and projects them back onto the head, and both drawings
 * pick from these paths by their index in ANGLES. Other functions work on given rows or joints,
 * for long hair, frayed edges and single locks. Most shapes end in drawHairLock, which turns
 * points with radii into a closed outline.
 */
import { interpolateJoints, type Joint, tubePath } from '../../bodies/limbs';
import { deepenColour, mix, parseHexColour } from '../../lib/colour';
import { type Point, parsePathPoints, smooth } from '../../lib/path';
import { drawCurl, drawCurls, drawRinglets } from './curls';
import type { HairstyleShape } from './hairstyles';
import {
  createEvenSteps,
  HALF as HALF_HEAD_WIDTH,
  type HeadCrossSection,
  type HeadModel,
  type HeadSurfacePoint,
} from './headModel';
import { fill } from './lines';

/**
 * Sums the three channels, which reach 765 at most: #3A2018 gives 58 + 32 + 24 = 114 and counts as
 * dark.
 */
const isDark = (colour: string) => parseHexColour(colour).reduce((sum, one) => sum + one) < 190;
/**
 * Dark hair gets lighter lines, because darker ones would hardly show on it.
 */
export const strandLineColour = (colour: string) =>
  isDark(colour) ? mix(colour, '#8C9AD0', 0.2) : deepenColour(colour, 0.2);

/** Each lock has few points, because a head has hundreds of locks. */
function drawHairLock(joints: readonly Joint[]): string {
  // Takes the direction at a joint from its neighbours and steps out by the radius at a right
  // angle to it. Where neighbours coincide, the fallback of 1 avoids a division by zero.
  const sides = joints.map(([x, y, r], i) => {
    const [from, to] = [joints[Math.max(0, i - 1)]!, joints[Math.min(joints.length - 1, i + 1)]!];
    const [dx, dy] = [to[0] - from[0], to[1] - from[1]];
    const out = r / (Math.hypot(dx, dy) || 1);
    return [
      [x - dy * out, y + dx * out],
      [x + dy * out, y - dx * out],
    ] as [Point, Point];
  });
  return smooth([...sides.map(([left]) => left), ...sides.toReversed().map(([, right]) => right)]);
}

/**
 * The radius swells towards the middle: with five spots and a width of 7 it goes from 1.8 over 7.6
 * back to 1.8.
 */
export const outlineHairLock = (spots: readonly HeadSurfacePoint[], wide: number): string =>
  drawHairLock(
    spots.map(([x, y], i) => [x, y, 0.6 + wide * Math.sin((Math.PI * (i + 0.25)) / (spots.length - 0.5))] as const),
  );

/**
 * The crown at height -1.25 is the origin, lower heights lie farther out, and angle 0 points along
 * the second axis. Greater heights than the crown are held at the origin.
 */
const fromAbove = (angle: number, y: number): HeadSurfacePoint => {
  const [a, far] = [(angle * Math.PI) / 180, Math.max(0, y + 1.25)];
  return [far * Math.sin(a), far * Math.cos(a)];
};

/**
 * Gives 21 angles in steps of 16.5 degrees. Their indices also drive the variation between locks,
 * so another count changes the whole pattern.
 */
const ANGLES = createEvenSteps(-165, 165, 20);
const RAD = Math.PI / 180;

/**
 * Returns one function for each angle in ANGLES, which leads from the visible start of a strand at
 * t = 0 to the edge of the hair at t = 1. Values above 1 run on past the edge.
 */
function flows(
  head: HeadModel,
  round: HeadCrossSection,
  { style: { flow = 'down', part = -20, knots }, turn }: { style: HairstyleShape; turn: number },
  endOf: (angle: number) => number,
) {
  const isHigh = knots?.some(one => one === 'bun' || one === 'topknot' || one === 'buns');
  // Strands meet at the back of the head: close to the crown by default, lower for hair combed
  // back, and high again if it ends in a bun or topknot.
  const whorl = fromAbove(180, flow === 'back' ? (isHigh ? -0.95 : -0.3) : -1.02);
  const [px, pz] = fromAbove(part, endOf(part));
  return ANGLES.map(a => {
    const [ex, ez] = fromAbove(a, endOf(a));
    // With a side parting, strands beside the part start on it, and the start slides to the whorl
    // with distance. An angle 41 degrees away starts halfway, one of 82 or more at the whorl.
    const back = flow === 'side' ? Math.min(1, Math.abs(a - part) / 82) : 1;
    const [sx, sz] = [px + (whorl[0] - px) * back, pz + (whorl[1] - pz) * back];
    const bow = flow === 'side' ? 0.16 * Math.sign(a - part) : 0;
    // The arch is zero at both ends, so it bends the strand without moving its start or end.
    const above = (t: number): HeadSurfacePoint => {
      const arch = Math.sin(Math.PI * t) * bow;
      return [sx + (ex - sx) * t + (ez - sz) * arch, sz + (ez - sz) * t - (ex - sx) * arch];
    };
    // Finds the last of 17 samples on the far side of the turned head. The strand starts just
    // after it, at 0.9 at the latest, so that a piece remains.
    const hidden = createEvenSteps(0, 1, 16).findLast(t => {
      const [x, z] = above(t);
      return z * Math.cos(RAD * turn) - x * Math.sin(RAD * turn) < -0.1;
    });
    const from = hidden === undefined ? 0 : Math.min(0.9, hidden + 0.06);
    // Undoes fromAbove: the direction gives the angle, and the distance minus 1.25 gives the
    // height.
    return (t: number) => {
      const [x, z] = above(from + (1 - from) * t);
      return head.around(round, (Math.atan2(x, z) * 180) / Math.PI, Math.hypot(x, z) - 1.25, -0.015);
    };
  });
}

/**
 * Curls return nothing here, because drawHairEnds covers that edge type with drawCurls.
 */
export function drawCombedHair(
  head: HeadModel,
  round: HeadCrossSection,
  { dark, turn, style }: { dark: string; turn: number; style: HairstyleShape },
  endOf: (angle: number) => number,
): string {
  const { edge } = style;
  if (edge === 'coils') return drawRinglets(head, round, { dark, turn }, endOf);
  if (edge === 'curls') return '';
  const sway = edge === 'smooth' ? 0 : 6;
  const ways = flows(head, round, { style, turn }, endOf);
  const locks = ways.map((way, i) => {
    // Takes every third path, seven at most, and skips those turned away from the viewer.
    if (i % 3 || Math.abs(ANGLES[i]! + turn) > 96) return '';
    const spots = createEvenSteps(i % 2 ? 0.1 : 0.3, 0.96, 4).map((t): HeadSurfacePoint => {
      const [x, y] = way(t);
      return [x + Math.sin(t * 8 + i) * sway * t, y];
    });
    // Short strands are left out, including those that look short because they point towards the
    // viewer.
    const long = Math.hypot(spots[0]![0] - spots.at(-1)![0], spots[0]![1] - spots.at(-1)![1]);
    return long < 90 ? '' : outlineHairLock(spots, 7);
  });
  return fill(locks.join(''), dark);
}

export function drawHairEnds(
  head: HeadModel,
  round: HeadCrossSection,
  { colour, dark, turn, style }: { colour: string; dark: string; turn: number; style: HairstyleShape },
  endOf: (angle: number) => number,
): string {
  const { edge, flow, ragged = 0.03, part = -20 } = style;
  if (edge === 'curls') return drawCurls(head, round, { colour, dark, turn }, endOf);
  if (flow === 'back' || edge === 'coils') return '';
  const ways = flows(head, round, { style, turn }, endOf);
  // Measures how long the outer part looks, up to 1 for 110 units. Locks at 0.5 or less are
  // dropped, and the others get narrower with it.
  const broad = (way: (t: number) => HeadSurfacePoint) => {
    const [a, b] = [way(0.44), way(1)];
    return Math.min(1, Math.hypot(a[0] - b[0], a[1] - b[1]) / 110);
  };
  // The index is stored before filtering, because the variation depends on it. Locks far from the
  // part are painted first, so those beside it lie on top.
  return ways
    .map((way, i) => ({ way, i, angle: ANGLES[i]! }))
    .filter(({ angle, way }) => Math.abs(angle + turn) < 86 && broad(way) > 0.5)
    .sort((a, b) => Math.abs(b.angle - part) - Math.abs(a.angle - part))
    .map(({ way, i, angle }) => {
      const isFringe = Math.abs(angle) < 58;
      // Lets the tips pass the edge by different amounts: with ragged at 0.03, fringe locks end at
      // 1.039, 1.06 or 1.081.
      const over = 1 + (isFringe ? ragged * (1.3 + (i % 3) * 0.7) : 0.03 + (i % 2) * 0.03);
      const wide = (isFringe ? 24 : 30) * broad(way);
      return fill(
        drawHairLock(
          createEvenSteps(0.44, over, 4).map((t, k): Joint => {
            const [x, y] = way(t);
            return [x, y, Math.max(0.6, wide * [0.47, 0.9, 0.94, 0.62, 0.05][k]!)];
          }),
        ),
        colour,
      );
    })
    .join('');
}

/**
 * Returns points from right to left without the two corners, which the caller already has. A width
 * of 370 gives 5 locks of 6 steps, so 29 points. The height comes from the right corner alone.
 */
export function frayHairEdge([rx, ry]: HeadSurfacePoint, [lx]: HeadSurfacePoint): HeadSurfacePoint[] {
  const count = Math.max(3, Math.round((rx - lx) / 74));
  return createEvenSteps(0, 1, count * 6)
    .slice(1, -1)
    .map((t, i): HeadSurfacePoint => {
      // Adding 1 restores the index that slice shifted. The value is -1 between locks and 0 at a
      // tip, so the first lock reaches from 18 above the corner to 34 below it.
      const part = (((i + 1) % 6) / 6) * 2 - 1;
      const lock = Math.floor((i + 1) / 6);
      return [rx + (lx - rx) * t, ry - 18 + (1 - Math.abs(part) ** 1.4) * (52 + 24 * Math.sin(lock * 2.3))];
    });
}

/**
 * Uses every twelfth row, since a few points are enough for a smooth line. The sine shifts a lock
 * by up to 1.4% of the width.
 */
export const drawStrandsInLongHair = (rows: readonly { left: number; right: number; row: number }[], dark: string) => {
  const long = rows.filter((_, i) => i % 12 === 0);
  const locks = createEvenSteps(0.14, 0.86, 4).map((t, i) =>
    outlineHairLock(
      long.map(
        ({ left, right, row }): HeadSurfacePoint => [left + (right - left) * (t + Math.sin(row / 90 + i) * 0.014), row],
      ),
      7,
    ),
  );
  return fill(locks.join(''), dark);
};

/**
 * Builds the lock from three strands on one path, where the outer two end 40 and 74 higher than
 * the middle one. Needs at least two joints, because i / last would be 0 / 0 for a single one.
 */
export function drawHairLockWithSplitEnd(way: readonly Joint[], colour: string, dark: string): string {
  const last = way.length - 1;
  const strand = (out: number, wide: number, long: number) =>
    tubePath(
      ...way.map(([x, y, r], i): Joint => {
        const down = i / last;
        return [x + out * r * (1 + down * 0.9), y + long * down ** 3, Math.max(2, r * wide)];
      }),
    );
  const hair = (out: number, from: number, to: number, wide: number) =>
    outlineHairLock(
      way.slice(from, to).map(([x, y, r]): HeadSurfacePoint => [x + out * r, y]),
      wide,
    );
  return (
    fill(strand(-0.46, 0.5, -40) + strand(0.46, 0.48, -74) + strand(0, 0.84, 0), colour) +
    fill(hair(-0.4, 0, last, 6) + hair(0.24, 1, last, 6), dark)
  );
}

export function drawHairLocks(
  head: HeadModel,
  round: HeadCrossSection,
  strands: readonly string[],
  { colour, dark, turn, isCurly }: { colour: string; dark: string; turn: number; isCurly?: boolean },
): string {
  const [cx, cy] = head.seen(0, -0.25, -0.1);
  // Holds the angle within 86 degrees of the viewer, so locks on the far side move to the visible
  // rim. Then it pushes the point away from the centre by out, in half head widths.
  const place = (angle: number, y: number, out: number): HeadSurfacePoint => {
    const [px, py] = head.around(round, Math.max(-86 - turn, Math.min(86 - turn, angle)), y);
    const far = Math.hypot(px - cx, py - cy) || 1;
    return [px + ((px - cx) / far) * out * HALF_HEAD_WIDTH, py + ((py - cy) / far) * out * HALF_HEAD_WIDTH];
  };
  return strands
    .map((text, i) => {
      const way = (parsePathPoints(text) as number[][]).map(
        ([angle, y, out, r]): Joint => [...place(angle!, y!, out!), r!],
      );
      // Midpoints turn n joints into 2n - 1 curls. They are drawn from the last joint back, so
      // curls near the start overlap the later ones.
      if (isCurly)
        return way
          .flatMap((one, k) => (k ? [interpolateJoints(way, k - 1, 0.5), one] : [one]))
          .toReversed()
          .map(([x, y, r], k) => drawCurl([x + (k % 2 ? 1 : -1) * r * 0.3, y], r, k + i, { colour, dark }))
          .join('');
      const part = (aside: number, wide: number) =>
        drawHairLock(way.map(([x, y, r]): Joint => [x + r * aside, y, Math.max(0.6, r * wide)]));
      // The dark shape is wider and shifted left: on an upright lock it shows 0.32 radii on the
      // left and is covered on the right.
      return fill(part(-0.2, 1.06), dark) + fill(part(0, 0.94), colour);
    })
    .join('');
}
