import { natureDrawings } from '../../../art/creatures/kinds/plants';
import type { FullBodyPlacement } from '../../../art/heads/portrait';
import type { Canvas, Mask } from '../../../art/lib/light';
import type { Lighting } from '../../../art/lib/lighting';
import type { PlaceName } from '../../../art/places/scenes/places';
import type { Palette } from '../../../art/places/scenes/sceneSky';
import type { Thing as Drawn } from '../../../art/things/drawThing';
import { findSkull } from '../../../art/things/dressing';
import { handheldThings, thingHeight, usualPosition } from '../../../art/things/thingProperties';
import type { SketchPerson, Thing } from '../reading/sketch';
import { MIN_THING_HEIGHT, standingHeight } from '../thingSizes';

export interface SceneContext {
  canvas: Canvas;
  lit: Lighting;
  palette: Palette;
  place: PlaceName;
  seed: number;
  /** The picture is a portrait, so people are drawn from close by. */
  isClose: boolean;
  /** The picture shows a scene of a story, so the place must stay visible beside the people. */
  isTelling?: boolean;
  /** People are drawn as large as possible, and moved so that they don't cover each other. */
  isComposed?: boolean;
  /** People may be cut off at the knees, so that their faces are large enough. */
  isCropped?: boolean;
  isShadowed?: boolean;
  isBacklit?: boolean;
  /** Progress within repeated movements, from 0 to 1. */
  phase?: number;
}

export type HeldItems = Pick<FullBodyPlacement, 'held' | 'grasps' | 'touch'>;
export const isEmptyHanded = ({ held, grasps }: HeldItems) => !held && !grasps?.length;

/** Person, group or thing that is placed in the picture as a whole. Sizes are in heights of a grown person. */
export interface SceneUnit {
  wide: number;
  high: number;
  where: ReturnType<typeof usualPosition>;
  isDeep?: boolean;
  isUpright?: boolean;
  /** `scale` is the height of a grown person, in picture widths. */
  draw: (x: number, foot: number, scale: number, on: Sheet) => Mask[];
  name: string;
  isTaken?: boolean;
  rider?: number;
  loose: Drawn['name'][];
  face?: SketchPerson;
}

interface Sheet {
  canvas: Canvas;
  phase?: number;
}

export const relativeThingHeight = ({ name, isToy, isGiant }: Pick<Thing, 'name' | 'isToy' | 'isGiant'>) =>
  isToy ? 0.16 : isGiant ? Math.max(0.8, thingHeight(name)) : thingHeight(name);

/**
 * Height at which a thing is drawn. Differences in size are reduced, because a mouse beside a horse would be invisible.
 */
export const displayHeight = ({ name, gait, isToy, isGiant, size = 1 }: Thing, power: number) =>
  Math.max(MIN_THING_HEIGHT, isToy || isGiant ? relativeThingHeight({ name, isToy, isGiant }) : standingHeight(name)) **
    power *
  (gait === 'sleep' || gait === 'lie' ? 0.55 : 1) *
  (isGiant && thingHeight(name) < 0.3 && !(name in natureDrawings) && !findSkull(name) ? Math.min(1, size) : size);

export const isWaterPlace = (place: PlaceName) => place === 'lake' || place === 'sea' || place === 'fishingvillage';
export const isHighInSky = ({ name }: Thing) => usualPosition(name) === 'heaven' || name === 'fireworks';

export const fitsInHand = (one: Thing) => relativeThingHeight(one) < 0.3 || handheldThings.has(one.name);

export interface Placed {
  unit: SceneUnit;
  x: number;
  foot: number;
  scale: number;
  isFree?: boolean;
  isAfloat?: boolean;
  isFar?: boolean;
  isShadeless?: boolean;
  isPerson?: boolean;
}
