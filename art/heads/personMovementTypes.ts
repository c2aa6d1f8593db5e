import type { Point } from '../bodies/pose';
import type { HandGestureName } from '../covers/posters/handGestures';
import type { PortraitAddition } from '../covers/posters/portraitAdditions';
import type { DrawnThing } from '../things/drawThing';
import type { FacialExpression, Feeling } from './expressions';

/** In thousandths of the picture's width. */
export interface FacePosition {
  at: Point;
  wide: number;
  isLeft: boolean;
}

/** In thousandths of the picture's width and in degrees. */
export interface ItemShift {
  x?: number;
  y?: number;
  turn?: number;
  size?: number;
  opacity?: number;
  narrow?: number;
  tall?: number;
  glow?: number;
  apart?: number;
  atMouth?: number;
  atCrown?: number;
  atEyes?: number;
  aloft?: number;
  held?: number;
  bites?: number;
  across?: number;
  split?: number;
}

export interface ThingBroughtIntoPicture {
  thing: DrawnThing;
  long: number;
  shift: ItemShift;
}

/** Positions are measured from the neck of a person who is 1000 high; without one, the hand is in its own place. */
export interface HandGesture {
  from?: Point;
  to?: Point;
  part: number;
}

/** Positive values mean right and clockwise, as seen by the viewer. */
export interface PersonMovement {
  feel?: Feeling;
  mien?: Partial<FacialExpression>;
  /** Previous expression; `part` is the progress towards the new one, from 0 to 1. */
  was?: Pick<PersonMovement, 'feel' | 'mien'> & { part: number };
  tilt?: number;
  turn?: number;
  /** Direction of the gaze, from -1 to 1, across and down. */
  gaze?: readonly [across: number, down: number];
  /** Index of the person whom this person looks at; if the picture lacks that person, it is an animal or thing. */
  watched?: number;
  lean?: number;
  /** Distance to the side, in thousandths of the picture's width. */
  across?: number;
  up?: number;
  near?: number;
  sunk?: number;
  shade?: ItemShift;
  tinted?: readonly [colour: string, part: number];
  opacity?: number;
  /** Way of walking, and the progress within a step from 0 to 1, if the legs are visible. */
  stride?: readonly [how: 'walk' | 'run', part: number];
  blown?: readonly [far: number, ripple: number];
  /** Gesture of a hand. If there is none, the hand continues the gesture of the portrait. */
  act?: HandGestureName;
  isBoth?: boolean;
  reach?: number;
  sway?: number;
  /** Weight on the far or near leg, from -1 to 1. */
  weight?: number;
  /** In thousandths of the person's height. */
  bow?: number;
  crouch?: number;
  /** Progress of standing up from a seat, from 0 to 1. */
  rise?: number;
  /** Gestures of the hands that are free. */
  hands?: readonly [far?: HandGesture, near?: HandGesture];
  /** Progress of a person who turns and walks out of the picture, from 0 to 1. */
  leaving?: number;
  isBare?: boolean;
  isUnglazed?: boolean;
  isUnpatched?: boolean;
  glazed?: 'clear' | 'dark';
  slid?: number;
  /** Share of petals that have fallen from the person's flower, from 0 to 1. */
  shed?: number;
  isOut?: boolean;
  thing?: ItemShift;
  atop?: ItemShift;
  brought?: ThingBroughtIntoPicture;
  around?: readonly PortraitAddition[];
}

export interface CurrentPersonMovement {
  now?: PersonMovement;
  /** Position of the face; the code that draws the person sets it. */
  face?: FacePosition;
}
