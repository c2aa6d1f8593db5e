import { place } from '../../../assets/src/lib/svg';
import { disc, fill, mix, type Point } from './kit';
import type { One } from './pair';
import { type Place, type Pose, partsOf, reach, turnedBy } from './whole';

/** Whoever walks, runs, bows or sits in a picture, from the side: their hands are told where they are in it. */

export type Spot = Point;

export interface Walker extends One {
  isChild?: boolean;
  hat?: keyof typeof HATS;
  /** What they wear falls to their knees, or flares, or ends at their hips. */
  cut?: 'coat' | 'dress' | 'jacket';
  legs?: string;
  /** Up to their calves, in this colour. */
  boots?: string;
}

interface Stance {
  x: number;
  /** Where their feet are. */
  y: number;
  /** As tall as a grown person is there. */
  high: number;
  /** They look to the left. */
  flip?: boolean;
  /** Of the back, forwards, in degrees. */
  lean?: number;
  /** How many steps they have made, and how wide these are, in degrees. */
  step?: number;
  stride?: number;
  /** They sit on something as high as their knees. */
  sits?: boolean;
  /** Where their nearer hand is in the picture, and the other one; arms hang without it. */
  hand?: Spot;
  far?: Spot;
  mien?: Pose;
}

/** On a head that looks to the right. */
const HATS = {
  cap: (tone: string) =>
    fill('M-110 -50Q-128 -146 -20 -158Q92 -160 96 -66Q0 -92 -110 -50Z', tone) +
    fill('M-112 -46Q0 -92 97 -62L98 -88Q0 -116 -116 -72Z', '#E0B04A') +
    fill('M70 -74Q132 -74 142 -44Q104 -48 72 -54Z', '#14121E') +
    disc(64, -98, 12, '#F4D878'),
  fedora: (tone: string) =>
    fill('M-96 -72Q-104 -172 -40 -178Q0 -164 34 -180Q92 -176 92 -74Z', tone) +
    fill('M-97 -82Q0 -112 92 -82V-106Q0 -134 -99 -106Z', '#000000', { opacity: 0.4 }) +
    fill('M-168 -58Q-20 -118 156 -62Q120 -42 0 -60Q-120 -42 -168 -58Z', tone),
  hood: (tone: string) =>
    fill('M-66 130Q-142 60 -128 -50Q-112 -152 -4 -152Q86 -146 92 -66Q56 -96 30 -54Q6 0 18 74Q-6 120 -66 130Z', tone) +
    fill('M92 -66Q56 -96 30 -54Q6 0 18 74L2 92Q-20 0 16 -66Q46 -112 92 -66Z', '#150E28', { opacity: 0.22 }),
};

/** Half a leg, from a foot's sole to its ankle, and a whole arm. */
const [HALF, SOLE, ARM] = [234, 34, 298];
const along = ([x, y]: Spot, degrees: number, long: number): Spot => {
  const [dx, dy] = turnedBy(-degrees)([0, long]);
  return [x + dx, y + dy];
};

/** Where somebody's hips, feet and knees are in the midst of a step, or on a seat. */
function legsOf(step: number, stride: number, sits: boolean) {
  const leg = (ahead: number) => {
    const turn = 2 * Math.PI * (step + ahead);
    const thigh = sits ? 78 + 5 * ahead : stride * Math.sin(turn) + stride * 0.12;
    const shin = sits ? 4 : thigh - stride * 1.25 * Math.max(0, Math.cos(turn)) - stride * 0.1;
    const knee = along([ahead ? 10 : -8, 0], thigh, HALF);
    return { knee, ankle: along(knee, shin, HALF) };
  };
  const [near, far] = [leg(0), leg(0.5)];
  const low = Math.max(near.ankle[1], far.ankle[1]);
  const foot = ([x, y]: Spot): Spot => [x + 8, y - low];
  const knees = [near.knee[0], far.knee[0]];
  return {
    hips: [0, 500 - low - SOLE] as Spot,
    feet: [foot(far.ankle), foot(near.ankle)] as const,
    hem: [0.8 * Math.min(0, ...knees), 0.8 * Math.max(0, ...knees)] as const,
  };
}

/** Somebody, but for their nearer arm: what they hold is drawn between the two. */
export function afoot(who: Walker, stance: Stance) {
  const { x, y, high, flip = false, lean = 0, step = 0, stride = 0, sits = false, mien } = stance;
  const { isChild, hat, cut = 'jacket', boots } = who;
  const at: Place = { x, y, scale: (high / 1000) * (isChild ? 0.62 : 1), flip };
  const legs = stride || sits ? legsOf(step, stride, sits) : undefined;
  const [hx, hy] = legs?.hips ?? [0, 0];
  const turn = turnedBy(lean);
  const handOf = (target: Spot | undefined, i: 0 | 1): Spot => {
    const [dx, dy] = turn([i ? -10 : 16, -268]);
    const shoulder: Spot = [hx + dx, hy + dy - 500];
    const swing = (i ? -0.85 : 0.85) * stride * Math.sin(2 * Math.PI * step) + lean * 0.3;
    const [tx, ty] = target ? reach(at, target) : along(shoulder, swing + 5, stride > 34 ? 232 : 292);
    const part = Math.min(1, ARM / (Math.hypot(tx - shoulder[0], ty - shoulder[1]) || 1));
    return [mix(shoulder[0], tx, part), mix(shoulder[1], ty, part)];
  };
  const hands = [handOf(stance.far, 0), handOf(stance.hand, 1)] as const;
  // Whoever runs makes a fist, as whoever holds something does.
  const fist = (target?: Spot) => (target || stride > 34 ? '' : undefined);
  const [far, body, arm] = partsOf(hat === 'hood' ? { ...who, isLong: false } : who, {
    ...mien,
    garb: cut === 'jacket' ? 'casual' : cut,
    legs: cut === 'dress' ? undefined : (who.legs ?? '#2E3048'),
    boots,
    isChild,
    hat: hat && HATS[hat](hat === 'hood' ? who.coat : '#2A3050'),
    lean,
    ...legs,
    hands,
    holds: [fist(stance.far), fist(stance.hand)],
  });
  const outside = ([px, py]: Spot): Spot => [x + px * at.scale! * (flip ? -1 : 1), y + py * at.scale!];
  return { body: place(far + body, at), arm: place(arm, at), hand: outside(hands[1]), far: outside(hands[0]) };
}
