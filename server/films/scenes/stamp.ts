import type { Shape } from '../../drawing/puppets';
import { type Layer, mixIn } from '../lens';
import type { Region } from './script';

/** Lays cut-out pictures into a frame. */

export interface Spot {
  /** Where the middle of its feet is, in pixels, and how large a pixel of it is there. */
  x: number;
  y: number;
  wide: number;
  high: number;
  /** In degrees, around its middle where it turns in the air. */
  turn: number;
  isMirrored: boolean;
  seen: number;
  /** Nothing of it is laid below this row, nor beside these parts of its width. */
  lowest?: number;
  part?: readonly [from: number, to: number];
  /** Nothing of it is laid beside, above or below that, in pixels. */
  within?: { left: number; top: number; right: number; low: number };
  /** Only that of it, or all but that. */
  only?: Region;
  without?: Region;
  /** By how many of its pixels each part is moved aside, as the wind does. */
  sway?: (across: number, down: number) => number;
}

const isWithin = ([left, top, right, low, isRound]: Region, x: number, y: number) =>
  x >= left &&
  x < right &&
  y >= top &&
  y < low &&
  (!isRound || ((2 * x - left - right) / (right - left)) ** 2 + ((2 * y - top - low) / (low - top)) ** 2 < 1);

export function stamp({ data, width, height }: Layer, shape: Shape, spot: Spot) {
  const { x, y, wide, high, turn, isMirrored, seen, lowest = height, part, only, without, sway, within } = spot;
  if (seen <= 0 || wide <= 0.001 || high <= 0.001) return;
  const w = shape.width;
  // It turns around its middle, and stands on its feet.
  const middle = shape.height * 0.5;
  const pivot = { x, y: y - (shape.y - middle) * high };
  const angle = (turn * Math.PI) / 180;
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  const [half, tall] = [Math.max(shape.x, w - shape.x) * wide, middle * high];
  const reach = turn ? Math.hypot(half, tall) + 2 : 0;
  const [fromX, toX] = [
    Math.max(0, Math.floor(x - (reach || half + 2)), Math.ceil(within?.left ?? 0)),
    Math.min(width - 1, Math.ceil(x + (reach || half + 2)), Math.floor(within?.right ?? width)),
  ];
  const [fromY, toY] = [
    Math.max(0, Math.floor(pivot.y - (reach || tall + 2)), Math.ceil(within?.top ?? 0)),
    Math.min(height - 1, lowest, Math.floor(within?.low ?? height), Math.ceil(pivot.y + (reach || tall + 2))),
  ];
  const [left, right] = part ? [part[0] * w, part[1] * w] : [0, w];
  const picture = shape.data;
  const side = isMirrored ? -1 : 1;
  for (let row = fromY; row <= toY; row++)
    for (let column = fromX; column <= toX; column++) {
      const [dx, dy] = [column + 0.5 - pivot.x, row + 0.5 - pivot.y];
      const v = (dy * cos - dx * sin) / high + middle - 0.5;
      const still = (side * (dx * cos + dy * sin)) / wide + shape.x - 0.5;
      const u = sway ? still + sway(still / w, v / shape.height) : still;
      const [ux, vy] = [Math.floor(u), Math.floor(v)];
      if (ux < left || vy < 0 || ux >= right - 1 || vy >= shape.height - 1) continue;
      if (only && !isWithin(only, ux / w, vy / shape.height)) continue;
      if (without && isWithin(without, ux / w, vy / shape.height)) continue;
      const [fx, fy] = [u - ux, v - vy];
      mixIn(data, (row * width + column) * 3, picture, w, (vy * w + ux) * 4, fx, fy, seen);
    }
}
