import type { Thing } from '../../../../art/things/drawn';
import type { Posture } from '../../people/figure';
import type { Point } from '../kit';
import { saddleOf } from '../mounts';
import type { Player } from '../stage';

/** How somebody or something is at a moment of a picture in which everything that is told has its place. */
export interface Being {
  id: number;
  one: Player;
  /** The middle of their feet, or of what they lie on. */
  x: number;
  y: number;
  scale: number;
  flip: boolean;
  turn: number;
  opacity: number;
  /** Of two who are at the same place, the nearer one is drawn later. */
  near: number;
  /** Nobody sees whoever is still to come. */
  isThere: boolean;
  /** The place is empty until they do something there. */
  isLate?: boolean;
  /** There is room for them until then. */
  isComing?: boolean;
  /** What carries them, or whose nose, lap or shoulder. */
  on?: Perch;
  /** In whose hand it is. */
  heldBy?: number;
  stance: Stance;
  pose: Posture;
  /** What their hands reach for, and how far they have got there: the one behind their body first. */
  reach: readonly [Reach | undefined, Reach | undefined];
  as?: Partial<Thing>;
  /** What they work with just now: a spoon, a brush. */
  tool?: string;
  /** How far a lid or a door is open. */
  open: number;
  /** Light and fire that come from it, from 0 to 1. */
  glow: number;
  flames: number;
  /** How far the cloud around them is, in which they come or go. */
  puff?: number;
  /** In two, and how far these are apart. */
  split: number;
  /** What it turns into, and how far it has: its colour, or what it is made of. */
  other?: { as: Partial<Thing>; part: number };
  /** Who is seen in a painting or a mirror. */
  shows?: { id: number; part: number };
  /** It belongs to the room, and nobody has named it. */
  isOfRoom?: boolean;
  /** How far they have gone by now, in units of the stage. */
  gone: number;
  /** What is in their face is there because of what they see. */
  isMoved?: boolean;
  /** Another act draws them just now. */
  isStaged: boolean;
  /** Nothing of them is seen below that: they are behind something. */
  cut?: number;
  /** Their face is in what was served. */
  isDipped?: boolean;
  /** What has blown up in their face, and how much of it is there. */
  soot?: { tone: string; part: number };
}

export type Stance = 'stand' | 'sit' | 'lie' | 'kneel';
export interface Reach {
  at: Point;
  part: number;
}
export interface Perch {
  at: number;
  /** "nose", "shoulder", "hood". */
  spot?: string;
  /** One sees only what looks out of it. */
  isIn?: boolean;
  /** From the middle of it, in parts of its width. */
  along: number;
}

export const tallOf = ({ one, scale }: Being) => one.tall * scale;
export function wideOf({ one, scale, stance }: Being) {
  if (one.mount) {
    const { box, tall } = saddleOf(one.mount);
    return Math.max(300, (box.width * tall) / box.height);
  }
  return one.isPerson && stance === 'lie' ? one.tall * scale : one.wide * scale;
}
