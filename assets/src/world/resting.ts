/*
 * Turns a named attitude into points for a body of a given build. It takes two steps, because the
 * arms depend on shoulders that are known only once the pose is: restingPose gives neck, hip and
 * legs, and restingArms then finds elbows and hands. Both arms may come from different attitudes,
 * and handIn reads the grip from the same entries.
 */
import { type ArmsOf, type AttitudeName, attitudes, type Spot, weights } from './attitudes';
import type { Point, Pose } from './body';
import { along } from './limbs';
import type { Physique } from './physique';

/** How much more of a curve there is in whoever stands than in life. */
const LIVELY = 1.6;

/** Where the body is in an attitude; its arms come with `restingArms`, when the shoulders are known. */
export function restingPose(
  name: AttitudeName,
  { legs: longer, lean: before = 0, sunk: lower = 0 }: Pick<Physique, 'legs' | 'lean' | 'sunk'>,
): Pose {
  const {
    weight,
    back: [lean, sunk, nod],
    isBack,
  } = attitudes[name];
  const [shift, sway, ...legs] = weights[weight];
  // The ground is at 0 and up is negative, so longer legs lift the hip. A shift of 10 puts it at x
  // 16.
  const hip: Point = [shift * LIVELY, -460 - longer];
  return {
    neck: [lean * LIVELY + before + shift * 0.2, -790 + sunk + lower],
    hip,
    arms: [
      [hip, hip],
      [hip, hip],
    ],
    legs: legs.map(([x, y, ...foot]) => [[x, y], foot]) as unknown as Pose['legs'],
    sway,
    nod: nod * LIVELY,
    isBack,
  };
}

/**
 * k scales fixed distances, such as the 296 from shoulder to hanging hand; widths from body are
 * used as they are.
 */
interface Measures {
  neck: Point;
  hip: Point;
  shoulders: readonly [Point, Point];
  body: Physique;
  k: number;
}

/** Elbow and hand of both arms, on this body. */
export function restingArms(names: ArmsOf, measures: Measures, undo: (point: Point) => Point) {
  const { neck, hip, shoulders, body, k } = measures;
  const arms = names.map((name, i) => attitudes[name].arms[i]!);
  // A point on the line from neck to hip, 0 being the neck and 1 the hip, then moved sideways by
  // x. It follows the lean of the trunk.
  const down = (part: number, x: number): Point => [
    neck[0] + (hip[0] - neck[0]) * part + x,
    neck[1] + (hip[1] - neck[1]) * part,
  ];
  const hung = ([x, y]: Point, side: number): Point => {
    // Whichever is wider wins, shoulder or hips with belly, so that a hanging hand stays clear of
    // the body.
    const out = Math.max(Math.abs(x - hip[0]) + 4 * k, body.hips + body.belly * 0.3 + 12 * k);
    return [hip[0] + side * out, Math.min(y + 296 * k, hip[1] + 24 * k)];
  };
  const at = (spot: Spot, side: -1 | 1): Point => {
    const i = side < 0 ? 0 : 1;
    const other = hung(shoulders[1 - i]!, -side);
    // Functions, so that only the spot asked for is worked out. A minus before side reaches across
    // to the other half of the body.
    const spots: Record<Spot, () => Point> = {
      thigh: () => hung(shoulders[i]!, side),
      hip: () => down(0.9, side * (body.waist * 0.5 + body.hips * 0.5 - 4 * k)),
      belt: () => down(0.95, side * body.hips * 0.8),
      pocket: () => [hip[0] + side * (body.hips * 0.72 + 2), hip[1] + 16 * k],
      low: () => down(1, 6 * k),
      belly: () => down(0.76, 8 * k + body.belly * 0.4),
      ribs: () => down(0.5, 6 * k),
      lapel: () => down(0.3, side * body.ribs * 0.42),
      breast: () => down(0.42, side * 6 * k),
      flank: () => down(0.7, side * (body.waist * 0.66)),
      chin: () => [neck[0] + 46 * k, neck[1] + 2 * k],
      collar: () => down(0.06, side * 26 * k),
      forearm: () => down(0.5, -side * (body.ribs * 0.8 + 10 * k)),
      otherside: () => down(0.52, -side * body.ribs * 0.7),
      upperarm: () => along(shoulders[1 - i]!, other, 0.3),
      back: () => down(0.86, side * -6 * k),
    };
    return spots[spot]();
  };
  // The skipped third entry is the grip. The nudge is not mirrored: a positive dx goes right for
  // either arm.
  return arms.map(([spot, out, , [dx, dy] = [0, 0]], i) => {
    const side = i ? 1 : -1;
    const [x, y] = at(spot, side);
    const hand: Point = [x + dx * k, y + dy * k];
    return [elbowOf(shoulders[i]!, side, out, measures), hand].map(undo);
  }) as unknown as Pose['arms'];
}

/** Elbows hang beside the ribs, or stand out from there. */
function elbowOf([x, y]: Point, side: -1 | 1, out: number, { hip, body, k }: Measures): Point {
  // The waist sets the least distance, even if a lean brings the shoulder over the hip. With k at
  // 1 and out at 0 the elbow is 146 below the shoulder; with out at 50 it is 50 further aside and
  // only 126 below.
  const beside = Math.max(side * (x - hip[0]) + 8 * k, body.waist * 0.92 + 14 * k);
  return [hip[0] + side * (beside + out * k), y + (146 - out * 0.4) * k];
}

/** What a hand does there, and whether a pocket has it. */
export function handIn(names: ArmsOf, i: 0 | 1) {
  const [spot, , grip] = attitudes[names[i]].arms[i];
  return { grip, isPocketed: spot === 'pocket' };
}
