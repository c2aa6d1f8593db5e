import type { Point } from '../bodies/pose';
import type { ActName } from '../covers/posters/acts';
import type { Around } from '../covers/posters/around';
import type { Thing } from '../things/drawn';
import type { Feeling, Mien } from './miens';

/** Where a face is in a picture, and how wide, in thousandths of the picture's width. */
export interface FaceAt {
  at: Point;
  wide: number;
  isLeft: boolean;
}

/** How something that somebody has with them is moved, in thousandths of the picture's width and in degrees. */
export interface Shift {
  x?: number;
  y?: number;
  turn?: number;
  size?: number;
  opacity?: number;
  /** Beating like wings: how wide and how high it is just now. */
  narrow?: number;
  tall?: number;
  /** How strongly it shines. */
  glow?: number;
  /** How far its two halves have fallen apart; only what is drawn in a picture can break. */
  apart?: number;
  /** How far it is on its way to their mouth, or to the top of their head. */
  atMouth?: number;
  atCrown?: number;
  atEyes?: number;
  /** How far it is raised beside the head, upright. */
  aloft?: number;
  /** How far a hand has come that holds it. */
  held?: number;
  /** How much of it has been eaten, in bites. */
  bites?: number;
  /** It goes with whoever has it. */
  across?: number;
  /** How far its upper part has fallen off. */
  split?: number;
}

/** Something that nobody has in the portrait, for whoever needs it then: how long it is, and where. */
export interface Brought {
  thing: Thing;
  long: number;
  shift: Shift;
}

/** How somebody is at a moment of a film, beside how they sat for their portrait: to the right and clockwise as one sees them. */
export interface Moved {
  feel?: Feeling;
  /** What their lids and lips do besides. */
  mien?: Partial<Mien>;
  /** The face they had, and how far the new one has come, from 0 to 1. */
  was?: Pick<Moved, 'feel' | 'mien'> & { part: number };
  /** Degrees by which the head is bent to its side, and turned. */
  tilt?: number;
  turn?: number;
  /** Where the eyes look, from -1 to 1. */
  gaze?: readonly [across: number, down: number];
  /** Of all of somebody: degrees, and thousandths of the picture's width. */
  lean?: number;
  across?: number;
  up?: number;
  near?: number;
  /** How far they have sunk, down to their eyes: into the water before them, or below the picture. */
  sunk?: number;
  /** Their own shadow behind them, which may be somewhere else. */
  shade?: Shift;
  /** The colour to which their skin has turned, and how far. */
  tinted?: readonly [colour: string, part: number];
  /** How much of them is still to be seen. */
  opacity?: number;
  /** How far they are with a step, from 0 to 1, where one sees their legs. */
  stride?: readonly [how: 'walk' | 'run', part: number];
  /** What the wind does with their hair: how far it carries it, and where it ripples. */
  blown?: readonly [far: number, ripple: number];
  /** What a hand does, how far it has got there, and by how many degrees it is turned. Without a name it is what it does in the portrait. */
  act?: ActName;
  /** Both hands do it. */
  isBoth?: boolean;
  reach?: number;
  sway?: number;
  /** They have taken off what was on their head, their spectacles, or what was over an eye. */
  isBare?: boolean;
  isUnglazed?: boolean;
  isUnpatched?: boolean;
  /** They have put on spectacles, or dark ones. */
  glazed?: 'clear' | 'dark';
  /** How much lower their spectacles are. */
  slid?: number;
  /** How many of the petals of their flower have fallen, from 0 to 1. */
  shed?: number;
  /** The flame of what they have is out. */
  isOut?: boolean;
  /** Their own thing, before them; and what sits, stands or is worn on their head. */
  thing?: Shift;
  atop?: Shift;
  brought?: Brought;
  /** Whoever and whatever else is there. */
  around?: readonly Around[];
}

/** Who films a picture says here how somebody is just now, wherever that draws them. */
export interface Stir {
  now?: Moved;
  /** Where their face is then, which whoever draws them says. */
  face?: FaceAt;
}
