import type { Shape } from '../../drawing/puppets';
import type { Layer } from '../lens';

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
}

export function stamp({ data, width, height }: Layer, shape: Shape, spot: Spot) {
  const { x, y, wide, high, turn, isMirrored, seen, lowest = height, part } = spot;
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
    Math.max(0, Math.floor(x - (reach || half + 2))),
    Math.min(width - 1, Math.ceil(x + (reach || half + 2))),
  ];
  const [fromY, toY] = [
    Math.max(0, Math.floor(pivot.y - (reach || tall + 2))),
    Math.min(height - 1, lowest, Math.ceil(pivot.y + (reach || tall + 2))),
  ];
  const [left, right] = part ? [part[0] * w, part[1] * w] : [0, w];
  const picture = shape.data;
  const side = isMirrored ? -1 : 1;
  for (let row = fromY; row <= toY; row++)
    for (let column = fromX; column <= toX; column++) {
      const [dx, dy] = [column + 0.5 - pivot.x, row + 0.5 - pivot.y];
      const u = (side * (dx * cos + dy * sin)) / wide + shape.x - 0.5;
      const v = (dy * cos - dx * sin) / high + middle - 0.5;
      const [ux, vy] = [Math.floor(u), Math.floor(v)];
      if (ux < left || vy < 0 || ux >= right - 1 || vy >= shape.height - 1) continue;
      const [fx, fy] = [u - ux, v - vy];
      const a = (vy * w + ux) * 4;
      const [b, c, d] = [a + 4, a + w * 4, a + w * 4 + 4];
      const [p, q, r, s] = [
        (1 - fx) * (1 - fy) * picture[a + 3]!,
        fx * (1 - fy) * picture[b + 3]!,
        (1 - fx) * fy * picture[c + 3]!,
        fx * fy * picture[d + 3]!,
      ];
      const alpha = p + q + r + s;
      if (alpha < 1) continue;
      const cover = (alpha / 255) * seen;
      const to = (row * width + column) * 3;
      for (let k = 0; k < 3; k++) {
        const colour = (picture[a + k]! * p + picture[b + k]! * q + picture[c + k]! * r + picture[d + k]! * s) / alpha;
        data[to + k] = data[to + k]! * (1 - cover) + colour * cover;
      }
    }
}

/** The shadow of whoever stands there. */
export function shade({ data, width, height }: Layer, x: number, y: number, wide: number, strength: number) {
  const high = wide * 0.17;
  for (let row = Math.max(0, Math.floor(y - high)); row <= Math.min(height - 1, y + high); row++)
    for (let column = Math.max(0, Math.floor(x - wide)); column <= Math.min(width - 1, x + wide); column++) {
      const apart = Math.hypot((column - x) / wide, (row - y) / high);
      if (apart >= 1) continue;
      const left = 1 - strength * Math.min(1, (1 - apart) * 1.6);
      for (let c = 0, i = (row * width + column) * 3; c < 3; c++, i++) data[i] = data[i]! * left;
    }
}
