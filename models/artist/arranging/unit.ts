import type { PersonGait } from '../../../art/bodies/steps';
import { natureDrawings } from '../../../art/creatures/kinds/plants';
import type { FullBodyPlacement } from '../../../art/heads/portrait';
import type { LightCanvas, PixelMask } from '../../../art/lib/light';
import type { Lighting } from '../../../art/lib/lighting';
import type { Rectangle } from '../../../art/lib/path';
import type { PlaceName } from '../../../art/places/scenes/places';
import type { ScenePalette } from '../../../art/places/scenes/sceneSky';
import type { DrawnThing as Drawn } from '../../../art/things/drawThing';
import { findAnimalHeadArea } from '../../../art/things/dressing';
import { handheldThings, thingHeight, usualPositionOfThing } from '../../../art/things/thingProperties';
import type { SketchPerson, SketchThing } from '../reading/sketch';
import { MIN_THING_HEIGHT, thingHeightBesidePerson } from '../thingSizes';

export interface SceneContext {
  canvas: LightCanvas;
  lit: Lighting;
  palette: ScenePalette;
  place: PlaceName;
  seed: number;
  isClose: boolean;
  /** The picture shows a scene of a story, so the place must stay visible beside the people. */
  isTelling?: boolean;
  /** People are drawn as large as possible, and moved so that they don't cover each other. */
  isComposed?: boolean;
  /** People may be cut off at the knees, so that their faces are large enough. */
  isCropped?: boolean;
  isShadowed?: boolean;
  isBacklit?: boolean;
  phase?: number;
  /** Progress of a video, from 0 to 1. */
  part?: number;
}

export type HeldItems = Pick<FullBodyPlacement, 'held' | 'grasps' | 'touch'>;
export const isEmptyHanded = ({ held, grasps }: HeldItems) => !held && !grasps?.length;

/** Sizes are in heights of a grown person. */
export interface SceneUnit {
  wide: number;
  high: number;
  where: ReturnType<typeof usualPositionOfThing>;
  isDeep?: boolean;
  isWading?: boolean;
  /** People who swim or dive are drawn with the water around them. */
  hasOwnWater?: boolean;
  isUpright?: boolean;
  /** `scale` is the height of a grown person, in picture widths. */
  draw: (x: number, foot: number, scale: number, on: Sheet) => PixelMask[];
  name: string;
  isTaken?: boolean;
  isLeft?: boolean;
  /** It is drawn walking or running. */
  gait?: PersonGait;
  rider?: number;
  loose: Drawn['name'][];
  /** Height of the things that stand on this one. */
  above?: number;
  /** Length of the tail, which doesn't count towards `wide`. */
  beyond?: number;
  /** It leaps over others, which belong to the same unit. */
  isLeaping?: boolean;
  face?: SketchPerson;
}

export type LooseMovement = (name: string, box: Rectangle) => PlacedUnit['transform'];

interface Sheet extends Pick<SceneContext, 'canvas' | 'phase' | 'part'> {
  /** Progress of a leap over the things below, and of opening, from 0 to 1. */
  leap?: number;
  opened?: number;
  /** It will catch fire later. */
  isUnlit?: boolean;
  isGoing?: boolean;
  /** Moves a thing that stands on another one. */
  moveLoose?: LooseMovement;
  /** Vertical position of the ground from which it takes off. */
  launchPad?: number;
}

export const relativeThingHeight = ({ name, isToy, isGiant }: Pick<SketchThing, 'name' | 'isToy' | 'isGiant'>) =>
  isToy ? 0.16 : isGiant ? Math.max(0.8, thingHeight(name)) : thingHeight(name);

/** Differences in size are reduced, because a mouse beside a horse would be invisible. */
export const displayHeightOfThing = ({ name, gait, isToy, isGiant, size = 1 }: SketchThing, power: number) =>
  Math.max(
    MIN_THING_HEIGHT,
    isToy || isGiant ? relativeThingHeight({ name, isToy, isGiant }) : thingHeightBesidePerson(name),
  ) **
    power *
  (gait === 'sleep' || gait === 'lie' ? 0.55 : 1) *
  (isGiant && thingHeight(name) < 0.3 && !(name in natureDrawings) && !findAnimalHeadArea(name)
    ? Math.min(1, size)
    : size);

/** There is no ground on which people could stand. */
export const isOpenWater = (place: PlaceName) => place === 'lake' || place === 'sea' || place === 'poolhall';
export const isWaterPlace = (place: PlaceName) => place === 'lake' || place === 'sea' || place === 'fishingvillage';
export const isHighInSky = ({ name }: SketchThing) => usualPositionOfThing(name) === 'heaven' || name === 'fireworks';

export const fitsInHand = (one: SketchThing) => relativeThingHeight(one) < 0.3 || handheldThings.has(one.name);

export interface PlacedUnit
  extends Pick<Sheet, 'phase' | 'leap' | 'opened' | 'isUnlit' | 'isGoing' | 'moveLoose' | 'launchPad'> {
  unit: SceneUnit;
  x: number;
  foot: number;
  scale: number;
  isFree?: boolean;
  isAfloat?: boolean;
  isFar?: boolean;
  isShadeless?: boolean;
  /** It stands at the back wall of a room. */
  isAtWall?: boolean;
  isPerson?: boolean;
  /** Changes the drawing in a frame of a video. */
  transform?: (drawing: string) => string;
  /** Ground below a thing that has fallen over. */
  bed?: { x: number; wide: number };
  /** Progress of the dust that a falling or landing thing raises, from 0 to 1. */
  dust?: number;
  /** Progress of an explosion, from 0 to 1. */
  blast?: number;
}
