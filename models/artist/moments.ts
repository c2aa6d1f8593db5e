import sharp from 'sharp';
import type { Point } from '../../art/bodies/pose';
import { paintPortraitAdditions } from '../../art/covers/posters/portrait';
import type { CurrentPersonMovement, FacePosition, PersonMovement } from '../../art/heads/personMovementTypes';
import type { LightCanvas } from '../../art/lib/light';
import { roomScenes } from '../../art/places/scenes/rooms';
import { findAnimalHeadArea } from '../../art/things/dressing';
import type { PlacedUnit } from './arranging/unit';
import { type Journey, moveFromBase, moveOnJourney } from './journeys';
import { canonicalThingName } from './judging/visibilityWords';
import { type PictureFormat, paintWithoutFigures, planPainting } from './painting';
import type { Sketch } from './reading/sketch';
import { planWalk } from './walking';

/** How far a person or thing has moved from its original position, in picture widths. */
export interface UnitShift {
  name: string;
  x: number;
  /** Upward distance, in picture widths. */
  y: number;
  size: number;
  journey?: Journey;
}

export interface PictureStateInVideo {
  moved: PersonMovement;
  /** Movement of each person; otherwise, `moved` is used for the people who act. */
  each?: readonly PersonMovement[];
  /** Progress within repeated movements, from 0 to 1. */
  phase?: number;
  /** People and animals do the same at the same time, as in the picture of the user. */
  isInStep?: boolean;
  /** Usual number of step cycles in the whole video; without it, people and animals don't walk away. */
  steps?: number;
  /** Name of the animal or thing that follows or chases the others. */
  follower?: string;
  shifts?: readonly UnitShift[];
  /** Progress of the whole video, from 0 to 1. */
  part?: number;
  /** Share by which people and things become larger than the background, because the camera comes closer. */
  near?: number;
}

export type VideoFrameRenderer = (now: PictureStateInVideo) => Promise<Uint8Array>;

/** On a scale from 0 to 255. If a new drawing differs more from the stored picture, the picture can't be animated. */
const MAX_AVERAGE_DIFFERENCE = 7;

/** A unit that is closer to a face contains this person; in thousandths of the picture's width. */
const MIN_DISTANCE = 60;
const EYE_HEIGHT = 0.85;

/** Pixels that change less keep the grain of the original picture. */
const MIN_PIXEL_CHANGE = 12;

/** Returns undefined if a new drawing of the picture would look different. */
export async function createVideoFrameRenderer(
  file: string,
  sketch: Sketch,
  frame: PictureFormat,
  doers: readonly number[],
): Promise<VideoFrameRenderer | undefined> {
  const { width, height } = frame;
  const pixelsOf = (picture: sharp.Sharp) =>
    picture.flatten({ background: '#0A0613' }).removeAlpha().toColourspace('srgb').raw().toBuffer();
  const stirs = sketch.people.map((): CurrentPersonMovement => ({}));
  const people = sketch.people.map((one, i) => ({ ...one, stir: stirs[i] }));
  const isRoom = Object.hasOwn(roomScenes, planPainting(sketch, frame).place);
  const finished = await paintWithoutFigures({ ...sketch, people }, frame);
  const there: PlacedUnit[] = [];
  const note = (one: PlacedUnit) => {
    there.push(one);
    return one;
  };
  const [given, still] = await Promise.all([
    pixelsOf(sharp(file).resize(width, height, { fit: 'fill' })),
    pixelsOf(await finished({ move: note })),
  ]);
  let apart = 0;
  for (let i = 0; i < given.length; i += 7) apart += Math.abs(given[i]! - still[i]!);
  if (apart / (given.length / 7) > MAX_AVERAGE_DIFFERENCE) return undefined;
  const inFront = there.filter(({ isFar }) => !isFar);
  const beings = inFront.filter(({ unit }) => unit.name === 'person' || findAnimalHeadArea(unit.name));
  const findOther = ({ at: [own] }: FacePosition) =>
    [...beings, ...inFront]
      .map(({ x, foot, scale, unit }): Point => [x * 1000, (foot - unit.high * scale * EYE_HEIGHT) * 1000])
      .find(([x]) => Math.abs(x - own) > MIN_DISTANCE);
  return async ({ moved, each, phase, isInStep, steps, follower, shifts = [], part, near = 0 }) => {
    for (const [i, stir] of stirs.entries()) {
      const now = each?.[i] ?? (doers.includes(i) ? moved : {});
      const watched = stir.face && now.watched !== undefined && (stirs[now.watched]?.face?.at ?? findOther(stir.face));
      stir.now = Object.keys(now).length ? { ...now, ...(watched && glance(stir.face!, watched)) } : undefined;
    }
    const around = (canvas: LightCanvas, isBehind: boolean) => {
      const face = stirs[doers[0] ?? 0]?.face;
      if (moved.around && face)
        paintPortraitAdditions(canvas, face, { face: people[0]!, around: moved.around }, isBehind);
    };
    const ways = shifts.map(shift => ({ shift, names: findNamesMovingTogether(shift, there) }));
    const wayOf = ({ unit }: PlacedUnit) =>
      ways.find(
        ({ names, shift }) =>
          names.has(unit.name) && (unit.name !== 'person' || unit.isLeaping || shift.journey?.leap === undefined),
      )?.shift;
    const travellers = there.filter(one => wayOf(one)?.journey?.across !== undefined);
    const walk =
      steps && part !== undefined
        ? planWalk(there, { part, steps, isRoom, follower, journeyOf: one => wayOf(one)?.journey })
        : undefined;
    const move = (one: PlacedUnit, ground: number) => {
      const depth = height / width;
      const isNamed = shifts.some(({ name }) => name === one.unit.name);
      const loose = shifts.find(({ name, journey }) => journey && one.unit.loose.some(own => own === name));
      if (loose?.journey && !isNamed) return moveFromBase(one, loose.name, loose.journey, ground);
      const shift = wayOf(one);
      if (!shift?.journey) return keepInside(enlargeNearUnit(shift ? gone(one, shift) : one, near, depth), one);
      const group = travellers.includes(one) ? travellers : [one];
      const { into } = shift.journey;
      const others = into ? there.filter(other => other !== one) : [];
      const obstacle = others.find(({ unit }) => unit.name === canonicalThingName(into!.name)) ?? others[0];
      return moveOnJourney(one, shift.journey, { group, ground, depth, obstacle });
    };
    const moveInOwnTime = (one: PlacedUnit, ground: number) => {
      const walker = walk?.walkerAt(one);
      if (walker) return walker;
      if (phase === undefined || isInStep) return { ...move(one, ground), phase };
      const alike = there.filter(({ unit }) => unit.name === one.unit.name).findIndex(({ unit }) => unit === one.unit);
      return { ...move(one, ground), phase: (phase + 0.29 * alike) % 1 };
    };
    const picture = await pixelsOf(await finished({ around, phase, move: moveInOwnTime, part, passed: walk?.passed }));
    for (let i = 0; i < picture.length; i += 3) {
      const changed = [0, 1, 2].reduce((max, c) => Math.max(max, Math.abs(picture[i + c]! - still[i + c]!)), 0);
      const share = Math.min(1, changed / MIN_PIXEL_CHANGE);
      for (let c = i; c < i + 3; c++) picture[c] = given[c]! + (picture[c]! - given[c]!) * share;
    }
    return sharp(picture, { raw: { width, height, channels: 3 } })
      .webp({ quality: 92, effort: 0 })
      .toBuffer();
  };
}

/** Turns the head and the eyes of a person towards a point of the picture. The head can't turn far to the back. */
function glance({ at, isLeft }: FacePosition, [x, y]: Point): PersonMovement {
  const side = x > at[0] === isLeft ? -1 : 1;
  const down = (y - at[1]) / Math.abs(x - at[0] || 1);
  return { turn: side > 0 ? 90 : -26, gaze: [side, Math.max(-1, Math.min(1, down))] };
}

function findNamesMovingTogether({ name, journey }: UnitShift, there: readonly PlacedUnit[]): ReadonlySet<string> {
  const own = canonicalThingName(name);
  const called = there.filter(
    ({ unit }) =>
      canonicalThingName(unit.name).endsWith(own) ||
      (name === 'person' && unit.isTaken) ||
      (own.endsWith('boat') && /(?:boat|ship|canoe)$/.test(unit.name)),
  );
  // Without a long movement, any name means the only thing in the picture, except that of something on it.
  const only = there.filter(({ unit }) => unit.name === name || !unit.loose.some(one => one === name));
  return new Set((there.length > 1 || journey ? called : only).map(({ unit }) => unit.name));
}

const gone = (one: PlacedUnit, { x, y, size }: UnitShift): PlacedUnit => ({
  ...one,
  x: one.x + (one.unit.isLeft ? -x : x),
  foot: one.foot - y,
  scale: one.scale * size,
  isFree: one.isFree || y > 0.02,
});

/** Free space at the edges of the picture, in picture widths. */
const SPACE = 0.035;

/** The edges of the picture must not cut off more of a moved person or thing than before. */
function keepInside(one: PlacedUnit, { x, foot }: PlacedUnit): PlacedUnit {
  const half = (one.unit.wide * one.scale) / 2 + SPACE;
  const top = one.unit.high * one.scale + SPACE;
  return {
    ...one,
    x: Math.min(Math.max(1 - half, x), Math.max(Math.min(half, x), one.x)),
    foot: Math.max(Math.min(top, foot), one.foot),
  };
}

const HORIZON_Y = 0.55;

function enlargeNearUnit(one: PlacedUnit, near: number, depth: number): PlacedUnit {
  const by = 1 + near * (one.isFar ? 0.3 : 1);
  const horizon = HORIZON_Y * depth;
  return { ...one, x: 0.5 + (one.x - 0.5) * by, foot: horizon + (one.foot - horizon) * by, scale: one.scale * by };
}
