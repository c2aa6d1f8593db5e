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

/** These open to the side; of everything else the upper part is lifted. */
const DOORS = new Set(['door', 'safe', 'wardrobe', 'fridge', 'window', 'cage', 'phonebox', 'mailbox']);
/** What is inside of the frame, by parts of the whole. */
const INNER = { left: 0.1, right: 0.9, top: 0.065, bottom: 0.985 };
const INSIDE = [
  [255, 250, 222],
  [255, 206, 120],
] as const;

/** Opens something that is drawn already: light comes out of it. */
export function openUp(layer: Layer, name: string, standing: Standing, open: number) {
  // A door has its handle on the same side before it is opened.
  if (DOORS.has(name)) swing(layer, standing, open);
  else if (open > 0) lift(layer, standing, open);
}

function swing(layer: Layer, { picture, x, y, width, height }: Standing, open: number) {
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
        for (let c = 0; c < 3; c++) data[to + c] = INSIDE[0][c]! + (INSIDE[1][c]! - INSIDE[0][c]!) * deep * 0.7;
      }
    }
  }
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

const LID = 0.36;

function lift(layer: Layer, { picture, x, y, width, height }: Standing, open: number) {
  const { data, width: w, height: h } = layer;
  const cut = Math.round(height * LID);
  const up = Math.round(height * 0.14 * open);
  // The gap that is left is full of light.
  for (let row = cut - up; row < cut; row++)
    for (let column = Math.round(width * 0.08); column < width * 0.92; column++) {
      const [px, py] = [Math.round(x) + column, Math.round(y) + row];
      if (px < 0 || py < 0 || px >= w || py >= h) continue;
      for (let c = 0; c < 3; c++) data[(py * w + px) * 3 + c] = INSIDE[0][c]!;
    }
  for (let row = 0; row < cut; row++)
    for (let column = 0; column < width; column++) {
      const [px, py] = [Math.round(x) + column, Math.round(y) + row - up];
      if (px < 0 || py < 0 || px >= w || py >= h) continue;
      const from = (row * width + column) * 4;
      const cover = picture[from + 3]! / 255;
      for (let c = 0, to = (py * w + px) * 3; c < 3; c++, to++)
        data[to] = data[to]! * (1 - cover) + picture[from + c]! * cover;
    }
  glow(layer, x + width / 2, y + cut - up / 2, width * 0.62 * open, [255, 232, 150], 0.6 * open);
}
