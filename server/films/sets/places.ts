import { place } from '../../../art/lib/svg';
import { setFor } from './index';
import { FOOT, WIDE } from './kit';
import { type Camera, frontOf, lay, seenOf } from './laying';
import { putOver } from './lighting';
import { flatten, layOn, type Pixels, usualOf } from './pixels';
import type { FilmSet, Where } from './set';
import { type Sheet, sheetOf } from './sheets';

/** A place with its layers as pixels. */
export interface Place {
  set: FilmSet;
  sheets: readonly Sheet[];
  near?: Sheet;
  /** The same as it is seen in pictures of one size. */
  front?: Pixels;
  /** What was seen last: a camera that stands still sees the same again. */
  last?: { key: string; seen: Seen };
  /** The colour that most of it has. */
  usual?: number;
}

/** All that stands still behind everybody: what is behind whatever moves there, and what is before that. */
interface Seen {
  far: Pixels;
  near?: Pixels;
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

/** The camera also looks up, and down. */
async function drawn(where: Where, unit: number, top: number): Promise<Place> {
  const set = setFor(where);
  const [high, low] = [Math.round(top + 330), top > 1000 ? FOOT : 320];
  const [near, ...sheets] = await Promise.all([
    set.near ? sheetOf({ drawing: set.near, far: 0 }, unit, high, low) : undefined,
    ...set.layers.map(layer => sheetOf(layer, unit, high, low)),
  ]);
  return { set, near, sheets: sheets as Sheet[] };
}

/** So much flatter is a place behind somebody who is very near: its shapes stay as clear as theirs, and they stand out. */
const FLAT = 0.2;

interface Size {
  width: number;
  height: number;
}

/** How a place is seen behind somebody, both from 0 to 1. */
export interface Focus {
  /** The ground isn't seen any more: it is only what is behind them. */
  near: number;
  /** How far one looks at them, and not at it. */
  flat: number;
}

/** All that is behind everybody, with what moves there (`alive`, in plain pixels) in its place. */
export function behind(there: Place, camera: Camera, size: Size, focus: Focus, alive?: Buffer): Pixels {
  const key = [focus.near, ...Object.values(camera), size.width].map(value => value.toFixed(4)).join(' ');
  if (there.last?.key !== key) there.last = { key, seen: seenFrom(there, camera, size, focus.near) };
  const { far, near } = there.last.seen;
  const picture = far.slice();
  if (alive) putOver(picture, alive);
  if (near) layOn(picture, near);
  const part = Math.round(256 * FLAT * focus.flat);
  if (part < 5) return picture;
  there.usual ??= usualOf(picture);
  flatten(picture, there.usual, part);
  return picture;
}

/** From there on a camera is so near that faces are in the corners of the picture. */
const CLOSE = 1.15;

/** Lays what is before everybody over them: the nearer the camera comes to them, the more of that it leaves behind. */
export function layBefore(picture: Pixels, there: Place, { unit, zoom }: Camera, { width, height }: Size) {
  if (!there.near) return;
  if (there.front?.length !== picture.length) there.front = frontOf(there.near, unit, width, height);
  const away = Math.round(Math.min(1, Math.max(0, (zoom - CLOSE) / 0.8)) * 0.42 * height);
  const half = height >> 1;
  for (let y = 0; y < height; y++) {
    const from = (y < half ? Math.min(half - 1, y + away) : Math.max(half, y - away)) * width;
    layOn(picture.subarray(y * width, (y + 1) * width), there.front.subarray(from, from + width));
  }
}

function seenFrom({ sheets, set }: Place, camera: Camera, { width, height }: Size, near: number): Seen {
  const at = set.alive ? (set.aliveFar ?? 0) : -1;
  const before = sheets.filter(({ far }) => far < at);
  const after = sheets.filter(({ far }) => far >= at);
  return {
    far: lay(after, camera, width, height, near),
    near: before.length ? lay(before, camera, width, height, near, true) : undefined,
  };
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
