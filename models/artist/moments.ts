import sharp from 'sharp';
import type { Stir } from '../../art/bodies/stirring';
import { surround } from '../../art/covers/posters/portrait';
import type { Canvas } from '../../art/lib/light';
import { begun, type Frame } from './painting';
import type { Sketch } from './reading';

/** A picture that was drawn here, as it is at the moments of a film: nothing differs from it but what has moved. */
export type Moments = (now: Stir['now']) => Promise<Uint8Array>;

/** By how much of 255 a picture may differ from what is drawn for it now, where it is to be the same. */
const MOST_APART = 7;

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
  const [given, still] = await Promise.all([
    pixelsOf(sharp(file).resize(width, height, { fit: 'fill' })),
    pixelsOf(await finished()),
  ]);
  let apart = 0;
  for (let i = 0; i < given.length; i += 7) apart += Math.abs(given[i]! - still[i]!);
  if (apart / (given.length / 7) > MOST_APART) return undefined;
  return async now => {
    stir.now = now;
    const around = (canvas: Canvas, isBehind: boolean) => {
      if (now?.around && stir.face) surround(canvas, stir.face, { face: people[0]!, around: now.around }, isBehind);
    };
    const picture = await pixelsOf(await finished(around));
    for (let i = 0; i < picture.length; i += 3) {
      const changed = [0, 1, 2].reduce((most, c) => Math.max(most, Math.abs(picture[i + c]! - still[i + c]!)), 0);
      const part = Math.min(1, changed / CHANGED);
      for (let c = i; c < i + 3; c++) picture[c] = given[c]! + (picture[c]! - given[c]!) * part;
    }
    return sharp(picture, { raw: { width, height, channels: 3 } })
      .webp({ quality: 92, effort: 0 })
      .toBuffer();
  };
}
