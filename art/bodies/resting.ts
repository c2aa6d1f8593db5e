/*
 * Builds standing poses from named postures. The trunk and legs come first, from the posture and a
 * few body measurements; the arms are placed in a second step, because they need the shoulders,
 * chin and hip as points. Grip and layering of a hand are read from the same posture table.
 */
import type { BodyMeasurements } from '../heads/face';
import { type HandRestingSpot, legStances, type StandingPostureName, standingPostures } from './attitudes';
import { handSize } from './hands';
import { pointBetween } from './limbs';
import type { PersonPose, Point } from './pose';

const LIVELY = 1.6;

export function createRestingPose(
  name: StandingPostureName,
  { legs: longer, lean: before = 0, sunk: lower = 0 }: Pick<BodyMeasurements, 'legs' | 'lean' | 'sunk'>,
): PersonPose {
  const {
    weight,
    back: [lean, sunk, nod],
    isBack,
  } = standingPostures[name];
  const [shift, sway, ...legs] = legStances[weight];
  // Up is negative, so longer legs lift the hip.
  const hip: Point = [shift * LIVELY, -460 - longer];
  // Both arms collapse onto the hip here as placeholders; `createRestingArms` computes elbows and
  // hands.
  return {
    neck: [lean * LIVELY + before + shift * 0.2, -790 + sunk + lower],
    hip,
    arms: [
      [hip, hip],
      [hip, hip],
    ],
    legs: legs.map(([x, y, ...foot]) => [[x, y], foot]) as unknown as PersonPose['legs'],
    sway,
    nod: nod * LIVELY,
    isBack,
  };
}

interface Measures {
  neck: Point;
  chin: Point;
  hip: Point;
  shoulders: readonly [Point, Point];
  body: BodyMeasurements;
  k: number;
}

/**
 * Elbows are found before hands, since a hand may rest on the other arm. `undo` is applied to the
 * finished points only, so everything before it shares the coordinates of `measures`.
 */
export function createRestingArms(name: StandingPostureName, measures: Measures, undo: (point: Point) => Point) {
  const { neck, chin, hip, shoulders, body, k } = measures;
  const { arms } = standingPostures[name];
  const elbows = arms.map(([spot, out], i): Point => {
    const side = i ? 1 : -1;
    const [x, y] = elbowOf(shoulders[i]!, side, out, spot === 'back', measures);
    // An arm that props the chin keeps its elbow at least 76 * k outside the chin, on its own
    // side.
    return spot === 'chin' ? [side * Math.max(side * x, side * chin[0] + 76 * k), y] : [x, y];
  });
  // Part 0 is the neck and part 1 the hip, so the point follows a leaning trunk.
  const down = (part: number, x: number): Point => [
    neck[0] + (hip[0] - neck[0]) * part + x,
    neck[1] + (hip[1] - neck[1]) * part,
  ];
  const hung = ([x, y]: Point, side: number): Point => {
    // A hanging hand clears the hips and some of the belly, and reaches at most 24 * k below the
    // hip.
    const out = Math.max(Math.abs(x - hip[0]) + 4 * k, body.hips + body.belly * 0.3 + 12 * k);
    return [hip[0] + side * out, Math.min(y + 296 * k, hip[1] + 24 * k)];
  };
  const at = (spot: HandRestingSpot, side: -1 | 1): Point => {
    const i = side < 0 ? 0 : 1;
    const spots: Record<HandRestingSpot, () => Point> = {
      thigh: () => hung(shoulders[i]!, side),
      belly: () => down(0.76, 8 * k + body.belly * 0.4),
      chin: () => [chin[0] + 8 * k, chin[1] + 55 * k],
      // This spot lies between the other shoulder and elbow, so on the upper arm.
      forearm: () => pointBetween(shoulders[1 - i]!, elbows[1 - i]!, 0.64),
      elbow: () => [elbows[1 - i]![0] + side * 10 * k, elbows[1 - i]![1] + 8 * k],
      otherside: () => down(0.52, -side * body.ribs * 0.7),
      back: () => down(0.86, side * -6 * k),
    };
    return spots[spot]();
  };
  const short = Math.max(0, 50 * handSize(body) - 27 * body.arm);
  return arms.map(([spot, , grip, [dx, dy] = [0, 0]], i) => {
    const side = i ? 1 : -1;
    const [x, y] = at(spot, side);
    const hand: Point = [x + dx * k + (grip === 'hold' ? side * short : 0), y + dy * k];
    return [elbows[i]!, hand].map(undo);
  }) as unknown as PersonPose['arms'];
}

/**
 * The elbow goes beside the waist but is capped by `most`, and the cap is never inside the
 * shoulder. With k 1, shoulder 70, waist 60 and out 150, `beside` is 228 and `most` 211, so 211 is
 * used; the elbow is then 86 below the shoulder instead of 146, as if the arm were lifted.
 */
function elbowOf([x, y]: Point, side: -1 | 1, out: number, isBehind: boolean, { hip, body, k }: Measures): Point {
  const shoulder = side * (x - hip[0]);
  const beside = Math.max(shoulder + 8 * k, body.waist * 0.92 + 14 * k) + out * k;
  const isSeen = isBehind && body.waist < 130 * k;
  const most = isSeen ? body.waist * 0.9 + 34 * k : shoulder + (66 + out * 0.5) * k;
  return [hip[0] + side * Math.min(beside, Math.max(most, shoulder)), y + (146 - out * 0.4) * k];
}

export function createRestingHand(name: StandingPostureName, i: 0 | 1) {
  const [spot, , grip] = standingPostures[name].arms[i];
  return {
    grip,
    isTucked: spot === 'otherside',
    isBefore: spot !== 'thigh' && spot !== 'back',
  };
}
