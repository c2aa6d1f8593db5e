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
  /** Portrait: people are drawn from close by. */
  isClose: boolean;
  /** Scene of a story: the place must stay visible beside the people. */
  isTelling?: boolean;
  /** People are drawn as large as they fit, and step aside for each other. */
  isComposed?: boolean;
  /** People may be cut off at the knees, so that their faces are large enough. */
  isCropped?: boolean;
  isShadowed?: boolean;
  isBacklit?: boolean;
  /** Progress within repeated movements, from 0 to 1. */
  phase?: number;
}

export type InHand = Pick<Whole, 'held' | 'grasps' | 'touch'>;
export const isEmpty = ({ held, grasps }: InHand) => !held && !grasps?.length;

/** Anything that takes a position in a row; sizes are in heights of a grown person. */
export interface Unit {
  wide: number;
  high: number;
  where: ReturnType<typeof whereOf>;
  isDeep?: boolean;
  isUpright?: boolean;
  /** `scale` is the height of a grown person, in picture widths. */
  draw: (x: number, foot: number, scale: number, on: Sheet) => Mask[];
  name: string;
  isTaken?: boolean;
  rider?: number;
  loose: Drawn['name'][];
  face?: Somebody;
}

interface Sheet {
  canvas: Canvas;
  phase?: number;
}

export const heightOf = ({ name, isToy, isGiant }: Pick<Thing, 'name' | 'isToy' | 'isGiant'>) =>
  isToy ? 0.16 : isGiant ? Math.max(0.8, tallOf(name)) : tallOf(name);

/** Differences in size are reduced, or a mouse beside a horse would be invisible. */
export const measured = ({ name, gait, isToy, isGiant, size = 1 }: Thing, power: number) =>
  Math.max(LEAST, isToy || isGiant ? heightOf({ name, isToy, isGiant }) : standingHeight(name)) ** power *
  (gait === 'sleep' || gait === 'lie' ? 0.55 : 1) *
  (isGiant && tallOf(name) < 0.3 && !(name in nature) && !skullOf(name) ? Math.min(1, size) : size);

export const isWet = (place: PlaceName) => place === 'lake' || place === 'sea' || place === 'fishingvillage';
export const isAbove = ({ name }: Thing) => whereOf(name) === 'heaven' || name === 'fireworks';

export const isHandy = (one: Thing) => heightOf(one) < 0.3 || handheld.has(one.name);

export interface Placed {
  unit: Unit;
  x: number;
  foot: number;
  scale: number;
  isFree?: boolean;
  isAfloat?: boolean;
  isFar?: boolean;
  isShadeless?: boolean;
  isPerson?: boolean;
}
