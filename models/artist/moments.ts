import sharp from 'sharp';
import { paintPortraitAdditions } from '../../art/covers/posters/portrait';
import type { MovementCarrier, PersonMovement } from '../../art/heads/personMovementTypes';
import type { LightCanvas } from '../../art/lib/light';
import type { PlacedUnit } from './arranging/unit';
import { type PictureFormat, paintWithoutFigures } from './painting';
import type { Sketch } from './reading/sketch';

/** How far a person or thing has moved from its original position, in picture widths. */
export interface UnitShift {
  name: string;
  x: number;
  /** Upward distance, in picture widths. */
  y: number;
  /** Scale; 1 is the original size. */
  size: number;
}

/** State of a picture at a moment of a video. */
export interface PictureStateInVideo {
  moved: PersonMovement;
  /** Progress within repeated movements, from 0 to 1. */
  phase?: number;
  shifts?: readonly UnitShift[];
}

/** Renders a frame of a video from a picture. Everything that doesn't move stays unchanged. */
export type MomentRenderer = (now: PictureStateInVideo) => Promise<Uint8Array>;

/**
 * Maximum average difference per pixel (from 0 to 255) between the stored picture and a new drawing of it. If it is
 * larger, the picture can't be animated.
 */
const MAX_APART = 7;

/** Minimum difference from which a pixel is replaced; all others keep the grain of the original picture. */
const CHANGED = 12;

/** Prepares a picture for a video. Returns undefined if a new drawing of the picture would look different. */
export async function createMomentRenderer(
  file: string,
  sketch: Sketch,
  frame: PictureFormat,
  doers: readonly number[],
): Promise<MomentRenderer | undefined> {
  const { width, height } = frame;
  const pixelsOf = (picture: sharp.Sharp) =>
    picture.flatten({ background: '#0A0613' }).removeAlpha().toColourspace('srgb').raw().toBuffer();
  const stir: MovementCarrier = {};
  const people = sketch.people.map((one, i) => (doers.includes(i) ? { ...one, stir } : one));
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
  if (apart / (given.length / 7) > MAX_APART) return undefined;
  return async ({ moved, phase, shifts = [] }) => {
    stir.now = Object.keys(moved).length ? moved : undefined;
    const around = (canvas: LightCanvas, isBehind: boolean) => {
      if (moved.around && stir.face)
        paintPortraitAdditions(canvas, stir.face, { face: people[0]!, around: moved.around }, isBehind);
    };
    const ways = shifts.map(shift => ({ shift, names: namesOf(shift.name, there) }));
    const move = (one: PlacedUnit) => {
      const way = ways.find(({ names }) => names.has(one.unit.name));
      return way ? gone(one, way.shift) : one;
    };
    const picture = await pixelsOf(await finished({ around, phase, move }));
    for (let i = 0; i < picture.length; i += 3) {
      const changed = [0, 1, 2].reduce((max, c) => Math.max(max, Math.abs(picture[i + c]! - still[i + c]!)), 0);
      const part = Math.min(1, changed / CHANGED);
      for (let c = i; c < i + 3; c++) picture[c] = given[c]! + (picture[c]! - given[c]!) * part;
    }
    return sharp(picture, { raw: { width, height, channels: 3 } })
      .webp({ quality: 92, effort: 0 })
      .toBuffer();
  };
}

/** Names of all people and things that move together, such as a rider and the horse. */
function namesOf(name: string, there: readonly PlacedUnit[]): ReadonlySet<string> {
  const free = there.filter(({ isFar }) => !isFar);
  const called = free.filter(({ unit }) => unit.name === name || (name === 'person' && unit.isTaken));
  const largest = free.toSorted((a, b) => b.unit.high * b.scale - a.unit.high * a.scale).slice(0, 1);
  return new Set((called.length ? called : largest).map(({ unit }) => unit.name));
}

const gone = (one: PlacedUnit, { x, y, size }: UnitShift): PlacedUnit => ({
  ...one,
  x: one.x + x,
  foot: one.foot - y,
  scale: one.scale * size,
  isFree: one.isFree || y > 0.02,
});
