import sharp from 'sharp';
import { place } from '../../../assets/src/lib/svg';
import { setFor } from './index';
import { WIDE } from './kit';
import { type Camera, lay, layOn, seenOf } from './laying';
import { putOver } from './lighting';
import type { FilmSet, Where } from './set';
import { premultiplied, type Sheet, sheetOf } from './sheets';

/** A place with its layers as pixels. */
export interface Place {
  set: FilmSet;
  sheets: readonly Sheet[];
  near?: Sheet;
  /** What was seen last: a camera that stands still sees the same again. */
  last?: { key: string; seen: Seen };
}

/** All that stands still behind everybody: what is behind whatever moves there, and what is before that. */
interface Seen {
  far: Uint32Array;
  near?: Uint32Array;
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

interface Size {
  width: number;
  height: number;
}

/** How a place is seen behind somebody, both from 0 to 1. */
export interface Focus {
  /** The ground isn't seen any more: it is only what is behind them. */
  near: number;
  /** How far it is out of focus. */
  soft: number;
}

/** All that is behind everybody, with what moves there (`alive`, in plain pixels) in its place. */
export async function behind(there: Place, camera: Camera, size: Size, focus: Focus, alive?: Buffer) {
  const key = [focus.near, focus.soft, ...Object.values(camera), size.width].map(value => value.toFixed(4)).join(' ');
  if (there.last?.key !== key) there.last = { key, seen: await seenFrom(there, camera, size, focus) };
  const { far, near } = there.last.seen;
  const picture = far.slice();
  if (alive) putOver(picture, alive);
  if (near) layOn(picture, near);
  return picture;
}

/** How far the place is out of focus, in pixels. */
export const blurOf = ({ soft }: Focus, width: number) => soft * BLUR * width;

async function seenFrom({ sheets, set }: Place, camera: Camera, size: Size, focus: Focus): Promise<Seen> {
  const at = set.alive ? (set.aliveFar ?? 0) : -1;
  const before = sheets.filter(({ far }) => far < at);
  const [far, near] = await Promise.all([
    softly(
      sheets.filter(sheet => !before.includes(sheet)),
      camera,
      size,
      focus,
    ),
    before.length ? softly(before, camera, size, focus, true) : undefined,
  ]);
  return { far, near };
}

async function softly(sheets: readonly Sheet[], camera: Camera, { width, height }: Size, focus: Focus, isOpen = false) {
  const blur = blurOf(focus, width);
  if (blur < 1) return lay(sheets, camera, width, height, focus.near, isOpen);
  // Nobody sees how few pixels it has.
  const part = blur > 3 ? 3 : 1;
  const [wide, high] = [Math.ceil(width / part), Math.ceil(height / part)];
  const small = lay(sheets, { ...camera, unit: camera.unit / part }, wide, high, focus.near, isOpen);
  const soft = await sharp(Buffer.from(small.buffer), {
    raw: { width: wide, height: high, channels: 4, premultiplied: true },
  })
    .blur(Math.max(0.3, blur / part))
    .resize(width, height, { fit: 'fill', kernel: 'linear' })
    .raw()
    .toBuffer();
  return premultiplied(soft);
}

/** What moves in a place by itself, as far away as it is. */
export function movingIn({ set }: Place, seconds: number, camera: Camera, size: number, { near }: Focus) {
  const { x, y, zoom } = seenOf(set.aliveFar ?? 0, camera, near);
  const drawing = set.alive!(seconds);
  const first = Math.round(x / (2 * WIDE));
  const seen = [first - 1, first, first + 1].filter(i => Math.abs(i * 2 * WIDE - x) < WIDE + 900 / zoom / size);
  const all = seen.map(i => place(drawing, { x: i * 2 * WIDE })).join('');
  return place(place(all, { x: -x, y: -y }), { scale: size * zoom });
}
