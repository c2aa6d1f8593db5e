import { crouched, type Pose } from '../people/actor';
import { frameOf } from '../people/frames';
import { mix, type Point } from './kit';
import type { Player, Put, Seen } from './stage';

/** Two who touch: arms lie behind and before the other, and heads are as high as each other. */

/** Arms that go around somebody are behind both, or before both. */
export function entwined(one: Seen, other: Seen, { isOver = false } = {}) {
  const [a, b] = [one.layers!(), other.layers!()];
  const bodies = isOver ? b[1]! + a[1]! : a[1]! + b[1]!;
  return a[0]! + b[0]! + bodies + b[2]! + a[2]!;
}

/** So much lower are eyes on one knee, and as deep as knees bend, in grown people. */
const [KNEEL, CROUCH] = [0.21, 0.19];
type Legs = NonNullable<Pose['legs']>;
const KNEELING: Legs = [
  [84, 2],
  [6, -84],
];

export interface Level {
  legs?: Legs;
  /** On their toes. */
  y: number;
  lean: number;
  isKneeling: boolean;
}
const eyesOf = ({ tall }: Player) => tall * 0.88;

/** How they have to stand so that their eyes are as high as somebody else's, as far as they can. */
export function levelWith(one: Player, other: Player, part = 1): Level {
  const apart = eyesOf(one) - eyesOf(other);
  if (apart < 4) return { y: -Math.min(30, -apart * 0.5) * part, lean: 0, isKneeling: false };
  // Before a child; two who are grown bend their knees.
  const isKneeling = apart > (other.high < 0.76 ? 75 : 150);
  const deep = isKneeling ? 1 : Math.min(0.9, (apart * 0.7) / (CROUCH * one.tall));
  return {
    y: 0,
    lean: Math.min(16, Math.max(0, apart - (isKneeling ? KNEEL * one.tall : 0)) * 0.12) * part,
    legs: isKneeling ? bent(KNEELING, part) : crouched(deep * part),
    isKneeling,
  };
}
const bent = (legs: Legs, part: number): Legs => [
  [mix(7, legs[0][0], part), mix(3, legs[0][1], part)],
  [mix(-7, legs[1][0], part), mix(-3, legs[1][1], part)],
];

/** The size of a head, beside that of a grown person who is as most are. */
export const headSize = ({ look, high }: Player) => {
  const { size, head } = frameOf(look!.described!);
  return size * head * high * 1.31;
};
/** From between their eyes to their cheek. */
export const cheekOf = (one: Player) => 21 * headSize(one);

/** Their lips, if they are seen from the side. */
export function lipsOf(one: Player, { head }: Pick<Seen, 'head'>, flip = false): Point {
  const isBuilt = one.look?.described?.machine !== undefined;
  return [head[0] + (flip ? -1 : 1) * (isBuilt ? 26 : 20.5) * headSize(one), head[1] + 18 * headSize(one)];
}

/** Where they have to stand so that their lips are there, or what is between their eyes. */
export const withLipsAt = (one: Player, x: number, put: Put) => x - lipsOf(one, one.act({ ...put, x: 0 }), put.flip)[0];
export const withHeadAt = (one: Player, x: number, put: Put) => x - one.act({ ...put, x: 0 }).head[0];
