import { glow } from './effects';
import type { Layer } from './lens';

/** A cut-out picture where it stands, in pixels of the layer. */
interface Standing {
  picture: Buffer;
  x: number;
  y: number;
  width: number;
  height: number;
}

/** These open to the side, and drawers come towards us; of everything else the upper part is lifted. */
const DOORS = new Set([
  'door',
  'locker',
  'safe',
  'wardrobe',
  'fridge',
  'window',
  'cage',
  'phonebox',
  'mailbox',
  'coffin',
  'cryopod',
]);
/** What is inside of the frame, by parts of the whole. */
const INNER = { left: 0.1, right: 0.9, top: 0.065, bottom: 0.985 };
const INSIDE = [
  [255, 250, 222],
  [255, 206, 120],
] as const;
/** Nobody has a light in there. */
const VELVET = [
  [96, 22, 44],
  [44, 8, 24],
] as const;

/** Cold, and lit from above. */
const FROST = [
  [236, 250, 255],
  [126, 190, 214],
] as const;

const NIGHT = [
  [10, 10, 18],
  [24, 24, 36],
] as const;

/** Opens something that is drawn already: light comes out of it, unless it is as dark in there. */
export function openUp(layer: Layer, name: string, standing: Standing, open: number, isDark = false) {
  // A door has its handle on the same side before it is opened.
  if (DOORS.has(name))
    swing(layer, standing, open, name === 'coffin' ? VELVET : name === 'cryopod' ? FROST : isDark ? NIGHT : INSIDE);
  else if (open > 0 && name === 'drawer') pull(layer, standing, open);
  else if (open > 0) lift(layer, standing, open, name === 'gift' ? 1 - Math.min(1, Math.max(0, 2.5 * open - 1)) : 1);
}

/** What is lifted off it is drawn by `openUp`, and not with the rest. */
export const lidOf = (name: string): readonly [left: number, top: number, right: number, low: number] | undefined =>
  DOORS.has(name) || name === 'drawer' ? undefined : [0, 0, 1, LID];

/** The same of a picture in pixels. */
export function withoutLid(name: string, picture: Buffer, width: number, height: number) {
  const lid = lidOf(name);
  if (!lid) return picture;
  const rest = Buffer.from(picture);
  for (let i = 0; i < Math.round(lid[3] * height) * width; i++) rest[i * 4 + 3] = 0;
  return rest;
}

function swing(
  layer: Layer,
  { picture, x, y, width, height }: Standing,
  open: number,
  inside: typeof INSIDE | typeof VELVET | typeof NIGHT | typeof FROST,
) {
  const { data, width: w, height: h } = layer;
  const [left, right] = [Math.round(INNER.left * width), Math.round(INNER.right * width)];
  const [top, bottom] = [Math.round(INNER.top * height), Math.round(INNER.bottom * height)];
  const leaf = 1 - 0.8 * open;
  for (let row = top; row < bottom; row++) {
    const py = Math.round(y) + row;
    if (py < 0 || py >= h) continue;
    for (let column = left; column < right; column++) {
      const px = Math.round(x) + column;
      if (px < 0 || px >= w) continue;
      // Not all of them are square.
      if (picture[(row * width + column) * 4 + 3]! < 128) continue;
      const to = (py * w + px) * 3;
      const across = (column - left) / (right - left);
      // It hangs on the right, with its handle on the free side.
      const on = (across - (1 - leaf)) / leaf;
      if (on >= 0) {
        const from = (row * width + Math.round(right - 1 - on * (right - left - 1))) * 4;
        const dim = 1 - 0.4 * open * (1 - on * 0.5);
        for (let c = 0; c < 3; c++) data[to + c] = picture[from + c]! * dim;
      } else {
        const deep = (row - top) / (bottom - top);
        for (let c = 0; c < 3; c++) data[to + c] = inside[0][c]! + (inside[1][c]! - inside[0][c]!) * deep * 0.7;
      }
    }
  }
  if (inside !== INSIDE) return;
  const middle = x + width * 0.42;
  glow(layer, middle, y + height * 0.55, height * 1.15 * open, [255, 228, 150], 0.46 * open);
  // It falls on the ground before it.
  const long = height * 0.24 * open;
  for (let row = 0; row < long; row++) {
    const py = Math.round(y + height) + row;
    if (py < 0 || py >= h) continue;
    const part = row / long;
    const [from, to] = [x + left - part * width * 0.8, x + left + (right - left) * (1 - leaf) + part * width * 0.25];
    for (let px = Math.max(0, Math.round(from)); px < Math.min(w, to); px++)
      for (let c = 0, i = (py * w + px) * 3; c < 3; c++, i++)
        data[i] = data[i]! + (INSIDE[0][c]! - data[i]!) * 0.62 * open * (1 - part);
  }
}

/** The lid, and as much as is seen of what is inside, by parts of the height. */
const [LID, MOUTH] = [0.36, 0.15];

/**
 * The lid turns about its far edge: it gets narrow, and then stands behind the rest, with its inside to us. That of a gift comes off
 * altogether: so much of it is still seen.
 */
function lift(layer: Layer, { picture, x, y, width, height }: Standing, open: number, seen: number) {
  const { data, width: w, height: h } = layer;
  const cut = Math.round(height * LID);
  const mouth = Math.round(height * MOUTH * open);
  const turn = Math.cos(open * 0.86 * Math.PI);
  const high = Math.max(2, Math.round(cut * Math.max(0.12, Math.abs(turn))));
  const isInside = turn < 0;
  const put = (px: number, py: number, colour: (c: number) => number, cover: number) => {
    if (px < 0 || py < 0 || px >= w || py >= h || cover <= 0) return;
    for (let c = 0, to = (py * w + px) * 3; c < 3; c++, to++)
      data[to] = data[to]! * (1 - cover) + Math.min(255, colour(c)) * cover;
  };
  const [left, top] = [Math.round(x), Math.round(y)];
  const foot = cut - mouth;
  for (let row = foot; row < cut; row++)
    for (let column = Math.round(width * 0.05); column < width * 0.95; column++) {
      const deep = (row - foot) / Math.max(1, mouth);
      put(left + column, top + row, c => INSIDE[0][c]! + (INSIDE[1][c]! - INSIDE[0][c]!) * deep, 1);
    }
  for (let row = 0; row < high; row++) {
    const from = Math.min(cut - 1, Math.floor((row / high) * cut));
    for (let column = 0; column < width; column++) {
      const at = (from * width + column) * 4;
      put(
        left + column,
        top + foot - high + row,
        c => picture[at + c]! * (isInside ? 0.62 : 1),
        (seen * picture[at + 3]!) / 255,
      );
    }
  }
  glow(layer, x + width / 2, y + foot, width * 0.7 * open, [255, 232, 150], 0.55 * open);
}

/** The upper one of a chest of drawers, by parts of the whole. */
const DRAWER = { left: 0.07, right: 0.93, top: 0.16, low: 0.5 };

/** It is lower and larger the further it has come out, and above it one looks into it. */
function pull(layer: Layer, { picture, x, y, width, height }: Standing, open: number) {
  const { data, width: w, height: h } = layer;
  const [left, right, top, low] = [
    DRAWER.left * width,
    DRAWER.right * width,
    DRAWER.top * height,
    DRAWER.low * height,
  ].map(Math.round) as [number, number, number, number];
  const out = 0.17 * height * open;
  const wider = 1 + 0.1 * open;
  const middle = (left + right) / 2;
  for (let row = top; row < low + out; row++)
    for (
      let column = Math.round(middle - (middle - left) * wider);
      column < middle + (right - middle) * wider;
      column++
    ) {
      const [px, py] = [Math.round(x) + column, Math.round(y) + row];
      if (px < 0 || py < 0 || px >= w || py >= h) continue;
      const isFront = row >= top + out;
      // Its sides lead back to where it came from.
      const deep = (row - top) / Math.max(1, out);
      if (!isFront && Math.abs(column - middle) > (middle - left) * (1 + (wider - 1) * deep)) continue;
      const from =
        (Math.min(height - 1, Math.round(row - out)) * width + Math.round(middle + (column - middle) / wider)) * 4;
      for (let c = 0, to = (py * w + px) * 3; c < 3; c++, to++)
        data[to] = isFront ? picture[from + c]! : INSIDE[1][c]! * (0.22 + 0.2 * deep);
    }
}
