import sharp from 'sharp';
import { place } from '../../../assets/src/lib/svg';
import { setFor } from './index';
import { WIDE } from './kit';
import { type Camera, lay, nearness, seenOf } from './laying';
import type { FilmSet, Where } from './set';
import { type Sheet, sheetOf } from './sheets';

/** A place with its layers as pixels. */
export interface Place {
  set: FilmSet;
  sheets: readonly Sheet[];
  near?: Sheet;
  /** What was seen last: a camera that stands still sees the same again. */
  last?: { key: string; picture: Uint32Array };
}

const places = new Map<string, Promise<Place>>();
/** Takes go to and fro between two places at most. */
const MOST = 2;

/** The place of a take, drawn once. `unit` is how many pixels a unit of the stage has, and `top` how high the camera looks. */
export function placeFor(where: Where, unit: number, top: number): Promise<Place> {
  const key = JSON.stringify([where, unit, top]);
  const found = places.get(key) ?? drawn(where, unit, top);
  places.delete(key);
  places.set(key, found);
  for (const old of places.keys()) if (places.size > MOST) places.delete(old);
  return found;
}

/** The camera also looks up, and what is before everybody is out of focus. */
async function drawn(where: Where, unit: number, top: number): Promise<Place> {
  const set = setFor(where);
  const high = Math.round(top + 330);
  const [near, ...sheets] = await Promise.all([
    set.near ? sheetOf({ drawing: set.near, far: -0.35 }, unit, high, 7) : undefined,
    ...set.layers.map(layer => sheetOf(layer, unit, high)),
  ]);
  return { set, near, sheets: sheets as Sheet[] };
}

/** So far out of focus is a place behind somebody who is very near, by parts of its width. */
const BLUR = 0.0075;

/** All that is behind everybody. */
export async function behind(
  there: Place,
  camera: Camera,
  { width, height, isNear = false }: { width: number; height: number; isNear?: boolean },
) {
  const near = isNear ? 1 : nearness(camera, height);
  const key = [near, ...Object.values(camera), width].map(value => value.toFixed(4)).join(' ');
  if (there.last?.key !== key) there.last = { key, picture: await seenFrom(there, camera, width, height, near) };
  return there.last.picture.slice();
}

async function seenFrom({ sheets }: Place, camera: Camera, width: number, height: number, near: number) {
  const blur = near * BLUR * width;
  if (blur < 1) return lay(sheets, camera, width, height, near);
  // Nobody sees how few pixels it has.
  const part = blur > 3 ? 3 : 1;
  const [wide, high] = [Math.ceil(width / part), Math.ceil(height / part)];
  const small = lay(sheets, { ...camera, unit: camera.unit / part }, wide, high, near);
  const soft = await sharp(Buffer.from(small.buffer), { raw: { width: wide, height: high, channels: 4 } })
    .removeAlpha()
    .blur(Math.max(0.3, blur / part))
    .resize(width, height, { fit: 'fill', kernel: 'linear' })
    .ensureAlpha()
    .raw()
    .toBuffer();
  return new Uint32Array(soft.buffer, soft.byteOffset, width * height);
}

/** What moves in a place by itself, as far away as it is. */
export function movingIn({ set }: Place, seconds: number, camera: Camera, size: number) {
  const { x, y, zoom } = seenOf(set.aliveFar ?? 0, camera, 0);
  const drawing = set.alive!(seconds);
  const first = Math.round(x / (2 * WIDE));
  const seen = [first - 1, first, first + 1].filter(i => Math.abs(i * 2 * WIDE - x) < WIDE + 900 / zoom / size);
  const all = seen.map(i => place(drawing, { x: i * 2 * WIDE })).join('');
  return place(place(all, { x: -x, y: -y }), { scale: size * zoom });
}
