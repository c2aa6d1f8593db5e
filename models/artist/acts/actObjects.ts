/*
 * Works out how big the things used in an act are and where they stand beside a person. Distances
 * are in heights of a person, measured from that person's place, with `up` growing upwards. Things
 * are laid out once, and the resulting placed objects then serve for measuring, for finding where
 * a hand can touch, and for drawing. Hand points use drawing units instead, 1000 to a height with
 * y growing downwards, so the conversions between the two systems must stay exact opposites.
 */
import type { Joint } from '../../../art/bodies/limbs';
import { hide } from '../../../art/creatures/hide';
import { animalCoatColour } from '../../../art/creatures/kinds/animalDrawings';
import { findBirdHeadArea } from '../../../art/creatures/kinds/birds';
import { drawThing, measureThing } from '../../../art/things/drawThing';
import { findAnimalHeadArea } from '../../../art/things/dressing';
import { nearestPointOnThing } from '../../../art/things/holding';
import { thingHeight, usualPositionOfThing } from '../../../art/things/thingProperties';
import type { SketchThing } from '../reading/sketch';
import type { ActName, ActObjectPosition } from './acts';

export interface PlacedObject {
  thing: SketchThing;
  /** Horizontal centre of the object, in heights of a person. */
  x: number;
  /** Height of the object's lower edge, in heights of a person. */
  up: number;
  /**
   * Drawn height in heights of a person. Width isn't stored but follows from this, so a change
   * here also widens or narrows the object about its centre.
   */
  high: number;
  isFar?: boolean;
}

export const CHILD_SCALE = 0.62;
export const SMALL_PERSON_SCALE = 0.74;
export const MAX_ACT_OBJECTS = 3;
/** In heights of a person. */
const [TABLE_END, TOY_HEIGHT] = [0.72, 0.2];
const FALLING = new Set<ActName>(['topple', 'toppleShelf', 'letFall']);
const FLOCKS = new Set<ActName>(['leash', 'feed', 'feedSeated', 'chase']);

/**
 * If the limits cross, the upper one wins.
 */
const between = (value: number, [least, max]: readonly [number, number]) => Math.min(max, Math.max(least, value));
export const widthOfPlacedObject = ({ thing, high }: PlacedObject) =>
  (high * measureThing(thing).width) / measureThing(thing).height;
export const WALL_THINGS = new Set<SketchThing['name']>(['brickwall', 'graffitiwall']);
export const isFlyingThing = ({ name }: SketchThing) => usualPositionOfThing(name) === 'sky';

/**
 * `gap`, `centre` and `up` come in thousandths of a height, `high` in whole heights. `k` is 1 for
 * grown people and below 1 for children.
 */
export function placeActObjects(
  name: ActName,
  things: SketchThing[],
  { gap = 300, centre, up = 0, high = [0.2, 1.4] }: ActObjectPosition,
  k: number,
  hasRider = false,
): PlacedObject[] {
  // A lower edge strictly between 300 and 500 is taken as a table top, which narrows the things
  // and lays them side by side without overlap.
  const isTable = up > 300 && up < 500;
  // Left edge of the next thing in the row. A gap of 300 starts at 0.3 for a grown person and
  // 0.228 for a child.
  let x = (gap / 1000) * (k < 1 && gap > 0 ? 0.76 : 1);
  const isLoaded = things.some(({ on }) => on !== undefined) || hasRider;
  const laidOut = things
    .slice(0, name === 'throw' ? 1 : FLOCKS.has(name) ? 6 : MAX_ACT_OBJECTS)
    .map((given, i, { length }) => {
      const isFleeing = name === 'chase' && !isFlyingThing(given) && findAnimalHeadArea(given.name) !== undefined;
      const gait = isFleeing && !findBirdHeadArea(given.name) ? 'run' : 'walk';
      const thing: SketchThing = (name === 'leash' || isFleeing) && !given.gait ? { ...given, gait } : given;
      const box = measureThing(thing);
      const lying = /^(?:sleep|lie)$/.test(thing.gait ?? '') ? 0.55 : 1;
      const tall = thing.isToy
        ? TOY_HEIGHT
        : between(thingHeight(thing.name) * (thing.size ?? 1) * lying, high) *
          (k < 1 ? (name === 'mendLarge' ? CHILD_SCALE : isTable ? 0.8 : 1) : 1);
      // The height also obeys a width limit, converted through the drawing's proportions. Two
      // things on a table get 0.16 of width each, so a drawing 200 wide and 100 high may be at
      // most 0.08 high.
      const each = Math.min(
        tall,
        ((name === 'paint'
          ? 0.27
          : isTable
            ? 0.32 / Math.min(2, length)
            : isLoaded
              ? 0.85
              : name === 'pull'
                ? 1.6 * k
                : 1.6) *
          box.height) /
          box.width,
      );
      const laid: PlacedObject = { thing, x: 0, up: (up / 1000) * k, high: each };
      if (name === 'mendLarge' && thing.isAloft) laid.up = 0.24;
      // A thing more than three times as tall as wide flies on its side. Turning changes its box,
      // so it is measured again before being fitted to a width of 0.9.
      if (name === 'throw' && box.height > box.width * 3) {
        const flying = { ...thing, turn: 78 };
        const own = measureThing(flying);
        return { thing: flying, x: 0.9, up: 0.94, high: (0.9 * own.height) / own.width };
      }
      if (FALLING.has(name)) return { ...laid, thing: { ...thing, turn: 38 }, x: x + widthOfPlacedObject(laid) / 2 };
      // With `k` at 1, three things hang at x -0.01, 0.16 and 0.33, the middle one at 1.18 and the
      // others at 1.02.
      if (name === 'juggle') return { ...laid, x: 0.16 * k + (i - 1) * 0.17, up: (0.72 + (i % 2 ? 0.46 : 0.3)) * k };
      if (name === 'chase' && isFlyingThing(thing)) laid.up = 0.5 * k;
      const wide = widthOfPlacedObject(laid);
      if (name === 'embrace') {
        const own = k < 1 ? 0.84 : 1;
        return { ...laid, high: each * own, x: (wide * 0.24 + 0.07) * own };
      }
      if (name === 'climbHouse') return { ...laid, high: high[1], x: -0.185 * ((high[1] * box.width) / box.height) };
      if (name === 'lean' && WALL_THINGS.has(thing.name)) {
        const high = 1.95 * k;
        // Puts the wall's right edge at -0.118 * k, whatever its width.
        return { ...laid, high, x: -0.118 * k - (high * box.width) / box.height / 2 };
      }
      if (name === 'lean') return { ...laid, high: each, x: wide > 0.8 ? wide * 0.22 : 0.02 };
      if (name === 'paint') return { ...laid, high: each * k, x: 0.485 * k };
      // Keeps the left edge of the hiding place near the person: at least 0.04 ahead for an oak,
      // and no more than 0.08 behind for other things.
      const out = name === 'peek' ? widthOfPlacedObject(laid) / 2 + (thing.name === 'oak' ? 0.04 : -0.08) : 0;
      if (centre !== undefined)
        return { ...laid, high: each * (k < 1 ? 0.8 : 1), x: out ? Math.max(centre / 1000, out) : centre / 1000 };
      laid.x = x + wide / 2 - (thing.name === 'flag' ? 0.07 : 0);
      // Off the table, things overlap on purpose. Two things 0.5 wide starting at 0.3 get centres
      // at 0.55 and 0.86.
      x += isTable ? wide + 0.02 : wide * (length > 3 ? 0.46 : 0.62);
      if (name === 'slice' || name === 'stir') return { ...laid, isFar: true };
      return !isTable && i % 2 ? { ...laid, up: laid.up + 0.07, isFar: true } : laid;
    });
  const [base, ...load] = laidOut;
  // Without a load, a table drops things whose right edge reaches 0.72, but keeps the first so
  // that it isn't left bare.
  if (!base || !load.some(({ thing }) => thing.on))
    return isTable ? laidOut.filter((one, i) => !i || one.x + widthOfPlacedObject(one) / 2 < TABLE_END) : laidOut;
  const wide = widthOfPlacedObject(base);
  return [
    base,
    ...load.map((one, i): PlacedObject => {
      const box = measureThing(one.thing);
      const high = Math.min(base.high * 0.8, (wide * 0.42 * box.height) / box.width);
      // Spreads the load evenly around a point slightly right of the base's middle. Two things on
      // a base 1 wide sit at -0.04 and 0.2 from its centre.
      return {
        ...one,
        x: base.x + ((i - (load.length - 1) / 2) * 0.24 + 0.08) * wide,
        up: base.up + base.high * 0.62,
        high,
        isFar: true,
      };
    }),
  ];
}

/**
 * Right edge that has to stay in view. Up to 0.72 wide the whole object counts; one 2 wide counts
 * for 1.2, so the rest may run out of the picture.
 */
export const visibleRightEdge = (one: PlacedObject) => {
  const wide = widthOfPlacedObject(one);
  return one.x - wide / 2 + Math.min(wide, Math.max(0.72, wide * 0.6));
};

/**
 * `across` runs from 0 at the left edge to 1 at the right, `up` from 0 at the bottom to 1 at the
 * top.
 */
export const handPositionOnObject = (
  one: PlacedObject,
  [across, up]: readonly [number, number, ...unknown[]],
): readonly [number, number] => [
  (one.x + widthOfPlacedObject(one) * (across - 0.5)) * 1000,
  -(one.up + one.high * up) * 1000,
];

export const isObjectFacingPerson = (name: ActName, { thing }: PlacedObject, to?: ActObjectPosition) =>
  Boolean(findAnimalHeadArea(thing.name)) && !to?.isTied && name !== 'chase' && name !== 'milk';

/**
 * Turns the point into fractions of the object, looks up the nearest point there and converts
 * back. The lookup counts down from the top and knows just the unturned drawing, hence the flips
 * before and after.
 */
export function nearestPointOnObject(
  one: PlacedObject,
  [x, y]: readonly [number, number],
  isTurned: boolean,
): readonly [number, number] {
  const across = (x / 1000 - one.x) / widthOfPlacedObject(one) + 0.5;
  const up = (-y / 1000 - one.up) / one.high;
  const [u, v] = nearestPointOnThing(one.thing.name, [isTurned ? 1 - across : across, 1 - up]);
  return handPositionOnObject(one, [isTurned ? 1 - u : u, 1 - v]);
}

/**
 * Lowers a grip above 0.56 to 0.5 for a child. On an object 0.8 high that is a fraction of 0.625.
 */
export const findHandleOnObject = (
  one: PlacedObject,
  hand: NonNullable<ActObjectPosition['hand']>,
  k = 1,
): NonNullable<ActObjectPosition['hand']> =>
  one.thing.name === 'flag'
    ? [0.02, 0.42, 'both']
    : k < 1 && one.high * hand[1] > 0.56
      ? [0.2, 0.5 / one.high, hand[2] as 'both']
      : hand;

const PAPERS = new Set<SketchThing['name']>(['letter', 'logbook', 'chart', 'newspaper', 'photoprint']);
export const WRITING_TOOL_NAMES = new Set<SketchThing['name']>(['pen', 'pencil', 'feather', 'quill']);
export const isPaperBeingWrittenOn = (name: ActName, { thing }: PlacedObject) =>
  name === 'write' && PAPERS.has(thing.name);
export const drawObjectLyingFlat = (one: PlacedObject) => {
  const { x, y, width, height } = measureThing(one.thing);
  const scale = (one.high * 1000) / height;
  // The transforms apply from right to left: the bottom middle moves to the origin first, so
  // flattening and slanting leave that point in place.
  return `<g transform="translate(${one.x * 1000} ${-one.up * 1000}) skewX(-30) scale(${scale} ${scale * 0.3}) translate(${-x - width / 2} ${-y - height})">${drawThing(one.thing)}</g>`;
};

/**
 * Draws a limb from the object to just past the person's centre line, no higher than 560 * k
 * however tall the animal is. Without a known coat colour it draws nothing.
 */
export function drawRaisedPaw(one: PlacedObject, k: number) {
  const coat = one.thing.colour ?? animalCoatColour(one.thing.name);
  if (!coat) return '';
  const [r, x, up] = [one.high * 50, one.x * 1000, Math.min(one.high * 430, 560 * k)];
  const joints: Joint[] = [
    [x - widthOfPlacedObject(one) * 60, -up - r * 0.4, r * 1.2],
    [x - widthOfPlacedObject(one) * 260, -up + r * 0.6, r],
    [-66 * k, -up + r * 1.1, r * 0.8],
  ];
  return hide({ limbs: [{ joints }], fill: coat });
}
