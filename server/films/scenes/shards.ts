/*
 * Cuts a drawing into at most twelve pieces and throws them about, and draws cracks over a box.
 * shatter gets its pieces from shardsOf, which cuts a shape once and keeps the result, then works
 * out place and turn for every piece and hands it to stamp. cracked shares nothing with these two
 * and lays its lines with glow. No motion is kept between frames: part, running from 0 to 1, says
 * how far things have come.
 */
import type { Shape } from '../../drawing/puppets';
import { glow, scattered } from '../effects';
import type { Layer } from '../lens';
import { type Spot, stamp } from './stamp';

/** What breaks lies there in pieces. */

interface Shard {
  shape: Shape;
  /** Its middle, from the middle of the whole, in pixels of the drawing. */
  x: number;
  y: number;
}

const [ACROSS, DOWN] = [3, 4];

/**
 * Keyed by the Shape object itself, so a shape whose data is changed in place still gets its old
 * pieces.
 */
const known = new WeakMap<Shape, Shard[]>();
/** Every pixel belongs to the nearest of some scattered points. */
function shardsOf(shape: Shape): Shard[] {
  const had = known.get(shape);
  if (had) return had;
  const { width, height, data, unit } = shape;
  const points = Array.from({ length: ACROSS * DOWN }, (_, i) => ({
    x: (((i % ACROSS) + 0.1 + 0.8 * scattered(i * 3.7 + 1)) / ACROSS) * width,
    y: ((Math.floor(i / ACROSS) + 0.1 + 0.8 * scattered(i * 5.9 + 2)) / DOWN) * height,
  }));
  // A byte holds the index of the nearest point. Transparent pixels keep 0, so piece 0 may copy
  // them too, but with their alpha of 0.
  const owner = new Uint8Array(width * height);
  // The boxes start inside out, so the first pixel sets all sides. A point that wins no pixel
  // keeps right below left and yields no piece.
  const boxes = points.map(() => ({ left: width, right: 0, top: height, low: 0 }));
  for (let row = 0, at = 0; row < height; row++)
    for (let column = 0; column < width; column++, at++) {
      if (!data[at * 4 + 3]) continue;
      let [best, least] = [0, Number.POSITIVE_INFINITY];
      for (const [i, { x, y }] of points.entries()) {
        const far = (column - x) ** 2 + (row - y) ** 2;
        if (far < least) [best, least] = [i, far];
      }
      owner[at] = best;
      const box = boxes[best]!;
      Object.assign(box, {
        left: Math.min(box.left, column),
        right: Math.max(box.right, column),
        top: Math.min(box.top, row),
        low: Math.max(box.low, row),
      });
    }
  const shards = boxes.flatMap(({ left, right, top, low }, i): Shard | readonly [] => {
    if (right < left) return [];
    // With an empty edge, where it is laid softly.
    const [w, h] = [right - left + 3, low - top + 3];
    const own = new Uint8Array(w * h * 4);
    for (let row = top; row <= low; row++)
      for (let column = left; column <= right; column++) {
        const from = row * width + column;
        if (owner[from] !== i) continue;
        // Shifted by one for the empty edge: for pixels 5 across, w is 7 and the top left one goes
        // to byte (1 * 7 + 1) * 4 = 32.
        own.set(data.subarray(from * 4, from * 4 + 4), ((row - top + 1) * w + column - left + 1) * 4);
      }
    const middle = { x: (left + right) / 2 - shape.x, y: (top + low) / 2 - height / 2 };
    return { shape: { data: own, width: w, height: h, x: w / 2, y: h, unit }, ...middle };
  });
  known.set(shape, shards);
  return shards;
}

/** Each piece leaps up a little, turns and comes down by itself. */
export function shatter(frame: Layer, shape: Shape, spot: Spot, part: number) {
  const { x, y, wide, high, turn, isMirrored } = spot;
  const angle = (turn * Math.PI) / 180;
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  const size = Math.max(shape.width * wide, shape.height * high);
  const pivot = y - (shape.y - shape.height / 2) * high;
  for (const [i, shard] of shardsOf(shape).entries()) {
    const [dx, dy] = [shard.x * wide * (isMirrored ? -1 : 1), shard.y * high];
    const [ox, oy] = [dx * cos - dy * sin, dx * sin + dy * cos];
    const side = Math.sign(ox) * (0.2 + 0.5 * scattered(i * 2.3)) + 0.25 * (scattered(i * 7.1) - 0.5);
    const half = (shard.shape.height * high) / 2;
    // How far the piece starts above its resting height. The fall takes this away by part squared:
    // at part 0.5 three quarters are left, at 1 nothing. A piece that would start lower is lifted
    // to rest at once.
    const above = Math.max(0, y - half * 0.8 - (pivot + oy));
    // 4 * part * (1 - part) is 0 at both ends and 1 halfway, so the leap moves neither start nor
    // landing.
    const leap = size * (0.1 + 0.25 * scattered(i * 4.9)) * 4 * part * (1 - part);
    stamp(frame, shard.shape, {
      ...spot,
      x: x + ox + side * size * part,
      y: y - half * 0.8 - above * (1 - part * part) - leap + half,
      turn: turn + 260 * (scattered(i * 9.7) - 0.5) * part,
    });
  }
}

/** Jagged lines from where it was hit, longer and longer. */
export function cracked(frame: Layer, box: { x: number; y: number; width: number; height: number }, part: number) {
  const thick = Math.max(0.9, box.height * 0.009);
  for (let i = 0; i < 5; i++) {
    let [x, y] = [box.x + box.width * 0.52, box.y + box.height * 0.36];
    let turn = (i / 5) * 2 * Math.PI + scattered(i * 3.3);
    // The lines set out in turn: the first is full at part 0.625, while the last waits until 0.3
    // and is full at 0.925.
    const steps = Math.round(44 * Math.max(0, Math.min(1, part * 1.6 - 0.12 * i)));
    for (let k = 0; k < steps; k++) {
      if (k % 8 === 0) turn += (scattered(i * 7.1 + k) - 0.5) * 2.2;
      x += Math.cos(turn) * box.width * 0.011;
      y += Math.sin(turn) * box.height * 0.011;
      glow(frame, x, y, thick, [66, 46, 50], 0.9);
    }
  }
}
