import { nature } from '../../../art/creatures/kinds/plants';
import type { Whole } from '../../../art/heads/portrait';
import type { Canvas, Mask } from '../../../art/lib/light';
import type { Lit } from '../../../art/lib/lit';
import type { Palette } from '../../../art/places/scenes/heaven';
import type { PlaceName } from '../../../art/places/scenes/places';
import type { Thing as Drawn } from '../../../art/things/drawn';
import { skullOf } from '../../../art/things/dressing';
import { handheld, tallOf, whereOf } from '../../../art/things/habits';
import type { Somebody, Thing } from '../reading/sketch';
import { LEAST, standingHeight } from '../sizes';

export interface Scene {
  canvas: Canvas;
  lit: Lit;
  palette: Palette;
  place: PlaceName;
  seed: number;
  /** A portrait: people are seen from close by. */
  isClose: boolean;
  /** A moment of a story: its place is to be seen beside whoever is there. */
  isTelling?: boolean;
  /** A picture to look at: one goes as near to everybody as they fit into it, and they step aside for each other. */
  isComposed?: boolean;
  /** People can be seen to the knees, so that their faces are. */
  isCropped?: boolean;
  /** Whoever stands there throws a shadow, towards us where the sun is behind them. */
  isShadowed?: boolean;
  isBacklit?: boolean;
  /** How far everybody is with what they do again and again, from 0 to 1. */
  phase?: number;
}

/** What somebody has in their hands. */
export type InHand = Pick<Whole, 'held' | 'grasps' | 'touch'>;
export const isEmpty = ({ held, grasps }: InHand) => !held && !grasps?.length;

/** Something that has its own place in a row: its size is measured in grown people. */
export interface Unit {
  wide: number;
  high: number;
  where: ReturnType<typeof whereOf>;
  /** Only what rises above the water is seen. */
  isDeep?: boolean;
  /** Somebody who can be cut off at the knees. */
  isUpright?: boolean;
  /** `scale` says how many widths of the picture somebody is tall. */
  draw: (x: number, foot: number, scale: number, on: Sheet) => Mask[];
  /** What the drawing is called. */
  name: string;
  /** Somebody sits on it, so tall beside those who stand. */
  isTaken?: boolean;
  rider?: number;
  /** What lies on it, and can be moved alone. */
  loose: Drawn['name'][];
  face?: Somebody;
}

/** What is drawn on, at a moment of what everybody does. */
interface Sheet {
  canvas: Canvas;
  phase?: number;
}

export const heightOf = ({ name, isToy, isGiant }: Pick<Thing, 'name' | 'isToy' | 'isGiant'>) =>
  isToy ? 0.16 : isGiant ? Math.max(0.8, tallOf(name)) : tallOf(name);

/** Large and small things come closer to each other than they are, or nobody would see the mouse. */
export const measured = ({ name, gait, isToy, isGiant, size = 1 }: Thing, power: number) =>
  Math.max(LEAST, isToy || isGiant ? heightOf({ name, isToy, isGiant }) : standingHeight(name)) ** power *
  (gait === 'sleep' || gait === 'lie' ? 0.55 : 1) *
  // A huge book is no house.
  (isGiant && tallOf(name) < 0.3 && !(name in nature) && !skullOf(name) ? Math.min(1, size) : size);

export const isWet = (place: PlaceName) => place === 'lake' || place === 'sea' || place === 'fishingvillage';
export const isAbove = ({ name }: Thing) => whereOf(name) === 'heaven' || name === 'fireworks';

export const isHandy = (one: Thing) => heightOf(one) < 0.3 || handheld.has(one.name);

/** Somebody or something where they stand in a picture. */
export interface Placed {
  unit: Unit;
  x: number;
  foot: number;
  scale: number;
  /** In the air, or in the water: nothing bears them. */
  isFree?: boolean;
  isAfloat?: boolean;
  /** Far away, or too large to go anywhere. */
  isFar?: boolean;
  /** It throws no shadow that would be seen. */
  isShadeless?: boolean;
  isPerson?: boolean;
}
