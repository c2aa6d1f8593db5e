import type { Build } from '../../assets/src/world/people';
import { skullOf } from '../drawing/dressing';
import { boxOf, type ThingName } from '../drawing/things';
import { table } from '../kit/table';
import type { Handling } from './deeds';
import { jointsOf } from './joints';
import type { Move } from './moment';
import { STANCES } from './stances';

/** Where somebody has their hands, their mouth and their head, and how a thing comes there. */

/** Somebody or something where it stands, in heights of the picture. */
export interface Body {
  name: string;
  left: number;
  top: number;
  wide: number;
  high: number;
  /** Where something would stand on it. */
  surface: number;
  /** Somebody's feet, and how tall and how they are built. */
  stature?: Spot & { tall: number; build?: Build };
}

export interface Spot {
  x: number;
  y: number;
}

/** What comes out of a thing, and where. */
export interface Stream extends Spot {
  kind: 'seeds' | 'bubbles' | 'drops' | 'shine' | 'sparks' | 'smoke' | 'warmth';
  colour?: readonly number[];
  power: number;
  /** Where it ends. */
  floor?: number;
}

export interface Handled {
  doer: Move;
  thing: Move;
  /** How far their hands are with what they do; without it they go on as they do. */
  phase?: number;
  /** What this comes from or goes to moves as well. */
  other?: Move;
  /** How far it is open. */
  open?: number;
  /** Its flame is gone. */
  isOut?: boolean;
  stream?: Stream;
}

export interface Scene {
  doer: Body;
  thing: Body;
  other?: Body;
  /** How wide the picture is. */
  edge: number;
  /** The ground passes instead. */
  stays: boolean;
}

export const REST: Move = { x: 0, y: 0, turn: 0, wide: 1, high: 1, seen: 1 };
export const within = (value: number, from: number, to: number) =>
  Math.min(1, Math.max(0, (value - from) / (to - from)));
export const eased = (value: number) => value * value * (3 - 2 * value);
export const between = (from: number, to: number, part: number) => from + (to - from) * part;
export const ROUND = new Set(
  'ball football basketball pumpkin apple orange tomato strawberry watermelon wheel rock egg coconut peach globe'.split(
    ' ',
  ),
);
/** What rises when nobody holds it: everything else falls. */
export const LIGHT = new Set(
  'lantern paperlantern balloon airballoon kite bubbles butterfly paperplane feather firefly ghost cloud'.split(' '),
);
/** What runs out of a thing. */
export const LIQUIDS: Partial<Record<string, readonly number[]>> = table({
  milk: [255, 253, 246],
  teapot: [176, 104, 44],
  cup: [120, 70, 34],
  wine: [150, 24, 50],
  bottle: [150, 24, 50],
  wineglass: [150, 24, 50],
});
/** So much is left free at the edges. */
export const EDGE = 0.06;

/** Where hands are in the picture of somebody, stretched out and drawn in; animals have their mouth for it. */
const HANDS: Partial<Record<Handling, readonly [Spot, Spot]>> = {
  push: [
    { x: 0.94, y: 0.4 },
    { x: 0.94, y: 0.4 },
  ],
};
const REACH = [
  { x: 0.95, y: 0.21 },
  { x: 0.79, y: 0.4 },
] as const;

export function gripOf(
  { name, left, top, wide, high, stature }: Body,
  deed: Handling,
  phase: number,
  move = REST,
): Spot {
  let at: Spot;
  if (stature) {
    const { hand } = jointsOf(STANCES[deed], phase, stature.build);
    return { x: stature.x + hand.x * stature.tall + move.x, y: stature.y + hand.y * stature.tall + move.y };
  }
  if (name === 'person') {
    const [far, near] = HANDS[deed === 'carry' || deed === 'take' || deed === 'drag' ? 'push' : deed] ?? REACH;
    const part = (1 - Math.cos(phase * 2 * Math.PI)) / 2;
    at = { x: between(far.x, near.x, part), y: between(far.y, near.y, part) };
  } else {
    const box = boxOf({ name: name as ThingName, gait: 'run' });
    const skull = skullOf(name, 'run');
    at = skull
      ? { x: (skull.x + skull.r * 1.85 - box.x) / box.width, y: (skull.y + skull.r * 0.7 - box.y) / box.height }
      : { x: 0.93, y: 0.4 };
  }
  return { x: left + at.x * wide + move.x, y: top + at.y * high + move.y };
}

/** Where an animal's head is, and where its neck begins, by parts of its picture. */
export function neckOf(name: string) {
  const skull = skullOf(name, 'run');
  if (!skull) return undefined;
  const box = boxOf({ name: name as ThingName, gait: 'run' });
  const [x, y] = [(skull.x - box.x) / box.width, (skull.y - box.y) / box.height];
  return { x, y, isSide: skull.isSide, neck: { x: x + (0.5 - x) * 0.46, y: y + (0.5 - y) * 0.8 } };
}

/** Where somebody blows and eats. */
export const mouthOf = ({ left, top, wide, high, stature }: Body): Spot => {
  if (!stature) return { x: left + wide * 0.5, y: top + high * 0.2 };
  const { mouth } = jointsOf('reach', 0.5, stature.build);
  return { x: stature.x + mouth.x * stature.tall, y: stature.y + mouth.y * stature.tall };
};

/** The middle of a head, and how high it is. */
export function headOf({ name, left, top, wide, high }: Body, isSmall = false) {
  if (name === 'person') {
    const size = high * (isSmall ? 0.36 : 0.25);
    return { x: left + wide / 2, y: top + size * 0.55, size };
  }
  const [skull, head] = [skullOf(name, 'run'), neckOf(name)];
  if (!skull || !head) return { x: left + wide / 2, y: top + high / 2, size: Math.max(high, wide * 0.6) };
  const box = boxOf({ name: name as ThingName, gait: 'run' });
  return {
    x: left + head.x * wide,
    y: top + head.y * high,
    size: ((skull.r * 2.6) / box.height) * high,
  };
}

/** How a thing is moved whose middle is to be there. */
export const put = ({ left, top, wide, high }: Body, { x, y }: Spot, size = 1): Move => ({
  ...REST,
  x: x - left - wide / 2,
  y: y + (high * size) / 2 - top - high,
  wide: size,
  high: size,
});

/** Turned around its own middle. */
export function spun(move: Move, { high }: Body, turn: number): Move {
  const angle = (turn * Math.PI) / 180;
  const half = (high * move.high) / 2;
  return { ...move, turn, x: move.x - half * Math.sin(angle), y: move.y - half * (1 - Math.cos(angle)) };
}

/** Nobody carries what is as large as they are. */
export const fitting = (thing: Body, doer: Body, part: number) =>
  Math.min(1, (part * doer.high) / Math.max(thing.high, thing.wide * 0.8));
