import sharp from 'sharp';
import { surround } from '../../art/covers/posters/portrait';
import type { Moved, Stir } from '../../art/heads/moving';
import type { Canvas } from '../../art/lib/light';
import type { Placed } from './arranging/unit';
import { begun, type Frame } from './painting';
import type { Sketch } from './reading/sketch';

/** How far somebody or something has gone from where the picture shows it, in widths of the picture. */
export interface Shifted {
  /** What the drawing is called, or "person". */
  name: string;
  x: number;
  /** Upwards. */
  y: number;
  /** 1 is as large as in the picture. */
  size: number;
}

/** A drawn picture at a moment of a video. */
export interface PictureMoment {
  /** What somebody does with their face and hands. */
  moved: Moved;
  /** How far everybody is with what they do again and again, from 0 to 1. */
  phase?: number;
  shifts?: readonly Shifted[];
}

/** A picture that was drawn here, as it is at the moments of a video: nothing differs from it but what has moved. */
export type Moments = (now: PictureMoment) => Promise<Uint8Array>;

/** By how much of 255 a picture may differ from what is drawn for it now, where it is to be the same. */
const MAX_APART = 7;

/** What differs by so much is drawn anew; all else stays as it is given, to the last grain. */
const CHANGED = 12;

/** Nothing, where nobody can draw it again as it is. */
export async function momentsOf(
  file: string,
  sketch: Sketch,
  frame: Frame,
  doers: readonly number[],
): Promise<Moments | undefined> {
  const { width, height } = frame;
  const pixelsOf = (picture: sharp.Sharp) =>
    picture.flatten({ background: '#0A0613' }).removeAlpha().toColourspace('srgb').raw().toBuffer();
  const stir: Stir = {};
  const people = sketch.people.map((one, i) => (doers.includes(i) ? { ...one, stir } : one));
  const finished = await begun({ ...sketch, people }, frame);
  const there: Placed[] = [];
  const note = (one: Placed) => {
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
    const around = (canvas: Canvas, isBehind: boolean) => {
      if (moved.around && stir.face) surround(canvas, stir.face, { face: people[0]!, around: moved.around }, isBehind);
    };
    const ways = shifts.map(shift => ({ shift, names: namesOf(shift.name, there) }));
    const move = (one: Placed) => {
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

/** Which of those who are there are meant: whoever rides goes with what they ride, and else it is what the picture is about. */
function namesOf(name: string, there: readonly Placed[]): ReadonlySet<string> {
  const free = there.filter(({ isFar }) => !isFar);
  const called = free.filter(({ unit }) => unit.name === name || (name === 'person' && unit.isTaken));
  const largest = free.toSorted((a, b) => b.unit.high * b.scale - a.unit.high * a.scale).slice(0, 1);
  return new Set((called.length ? called : largest).map(({ unit }) => unit.name));
}

const gone = (one: Placed, { x, y, size }: Shifted): Placed => ({
  ...one,
  x: one.x + x,
  foot: one.foot - y,
  scale: one.scale * size,
  // Nobody in the air leaves a shadow on the ground where they stood.
  isFree: one.isFree || y > 0.02,
});
