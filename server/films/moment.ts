import type { Actor } from '../drawing/stage';
import type { Deed } from './deeds';

/** How far somebody is moved at a moment, and how fast they are about it. */

/** How somebody is moved from where they stand: across and down by parts of the picture's height, turned in degrees. */
export interface Move {
  x: number;
  y: number;
  turn: number;
  wide: number;
  high: number;
  seen: number;
  /** Degrees by which an animal has lowered its head. */
  nod?: number;
  /** Nothing is seen of it below that: the surface of the water. */
  under?: number;
}

export interface Moment {
  /** In seconds, and by parts of the shot. */
  time: number;
  part: number;
  /** Of the whole film. */
  total: number;
  isLoop: boolean;
  isSlow?: boolean;
}
/** Of the picture's width: nothing that goes somewhere is longer. */
export const LONGEST = 0.46;

/** How often a second something is done again. */
export const PACE: Partial<Record<Deed, number>> = {
  push: 1,
  drag: 1,
  carry: 1.2,
  catch: 1.7,
  over: 1.7,
  go: 1.7,
  come: 1.7,
  away: 1.7,
  take: 1.3,
  walk: 1.05,
  dance: 0.9,
  fight: 1.2,
  land: 1.6,
  rise: 1.8,
  spin: 0.8,
  cheer: 2,
  onto: 1.2,
  kick: 1.2,
  swim: 0.9,
  approach: 1.4,
  chase: 1.7,
  flap: 1.6,
  scale: 1.1,
  breach: 0.6,
  enter: 1.2,
  exit: 1.2,
  alight: 1,
  dive: 0.4,
  crash: 1.7,
  charge: 1.9,
  descend: 1.4,
  ascend: 1.2,
  plunge: 1.5,
  board: 1.2,
};
export const IDLE = 0.5;
/** How much of the ground passes in a second, in widths. */
export const PASSING: Partial<Record<Deed, number>> = { go: 0.42, walk: 0.16, push: 0.12, drag: 0.12, carry: 0.16 };
/** Turns in a second. */
export const SPINS = 0.6;
export const SLOW = 0.5;

export const bounce = (value: number) => Math.abs(Math.sin(value * Math.PI));

/** A pace at which everything is where it was when the film ends. */
export const whole = (pace: number, { total, isLoop }: Pick<Moment, 'total' | 'isLoop'>) =>
  isLoop ? Math.max(1, Math.round(pace * total)) / total : pace;

/** What somebody is about, and what they are to others in it. */
export interface Doer {
  actor: Omit<Actor, 'moments'>;
  /** Their place among those who can move. */
  index: number;
  /** The ground passes instead. */
  stays: boolean;
  /** How far whatever they are after is, across, and whether they will be in their arms. */
  towards: number;
  isMeeting?: boolean;
  /** How far that is below them. */
  below?: number;
  /** They come from what they did before. */
  isUnderWay?: boolean;
  /** What they come out of stands there already. */
  isAtOnce?: boolean;
  /** They were drawn looking to the left. */
  isTurned?: boolean;
  /** Both of them run into each other. */
  isMutual?: boolean;
  /** How wide the picture is, in heights. */
  edge: number;
}
