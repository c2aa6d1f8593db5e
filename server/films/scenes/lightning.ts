import { glow, scattered } from '../effects';
import type { Layer } from '../lens';

const KNOTS = 11;
/** By parts of the picture's height. */
const [THICK, HALO] = [0.0065, 0.05];

interface Point {
  x: number;
  y: number;
}

/** A line that is as thick as that at both ends, with soft edges. */
function stroke(
  { data, width, height }: Layer,
  from: Point,
  to: Point,
  ends: readonly [number, number],
  light: number,
) {
  const [dx, dy] = [to.x - from.x, to.y - from.y];
  const long = dx * dx + dy * dy || 1;
  const reach = Math.max(...ends) + 1;
  for (let y = Math.max(0, Math.floor(Math.min(from.y, to.y) - reach)); y <= Math.max(from.y, to.y) + reach; y++)
    for (let x = Math.max(0, Math.floor(Math.min(from.x, to.x) - reach)); x <= Math.max(from.x, to.x) + reach; x++) {
      if (x >= width || y >= height) continue;
      const along = Math.min(1, Math.max(0, ((x - from.x) * dx + (y - from.y) * dy) / long));
      const far = Math.hypot(x - from.x - along * dx, y - from.y - along * dy);
      const cover = light * Math.min(1, Math.max(0, ends[0] + (ends[1] - ends[0]) * along + 0.5 - far));
      for (let c = 0, at = (y * width + x) * 3; cover && c < 3; c++, at++)
        data[at] = data[at]! + (255 - data[at]!) * cover;
    }
}

/** From the clouds down to there, and to the side where it forks. */
function forked(layer: Layer, from: Point, to: Point, seed: number, thick: number, light: number, forks: number) {
  const [long, off] = [Math.hypot(to.x - from.x, to.y - from.y), (i: number) => scattered(i * 3.7 + seed) - 0.5];
  const points = Array.from({ length: KNOTS + 1 }, (_, i): Point => {
    const [at, bend] = [i / KNOTS, i === 0 || i === KNOTS ? 0 : 0.17 * long];
    return {
      x: from.x + (to.x - from.x) * at + off(i) * bend,
      y: from.y + (to.y - from.y) * at + off(i + 40) * 0.05 * long,
    };
  });
  for (const [i, point] of points.slice(1).entries()) {
    const before = points[i]!;
    glow(layer, point.x, point.y, layer.height * HALO * (forks ? 1 : 0.5), [150, 176, 255], 0.28 * light);
    stroke(layer, before, point, [thick * (1 - (0.6 * i) / KNOTS), thick * (1 - (0.6 * (i + 1)) / KNOTS)], light);
    if (forks && i > 1 && i < KNOTS - 2 && i % 3 === 2) {
      const side = off(i + 9) > 0 ? 1 : -1;
      const end = { x: point.x + side * 0.24 * long, y: point.y + 0.3 * long };
      forked(layer, point, end, seed + i * 11, thick * 0.5, light * 0.85, forks - 1);
    }
  }
}

/** It lights the clouds that it comes from, and everything else a little; `isHit` is what it strikes. */
export function lightning(layer: Layer, x: number, y: number, part: number, isHit: boolean) {
  const { data, width, height } = layer;
  // Two flashes, the second one weaker.
  const light = part < 0.35 ? 1 - part : part < 0.5 ? 0.2 : Math.max(0, 1.5 * (1 - part));
  const top = { x: x + height * 0.12 * (scattered(x) - 0.5), y: 0 };
  for (let row = 0, at = 0; row < height; row++)
    for (let column = 0; column < width; column++) {
      const near = Math.exp(-(((column - top.x) / (0.42 * width)) ** 2) - (row / (0.42 * height)) ** 2);
      const gain = 1 + light * (0.22 + 1.5 * near);
      for (let c = 0; c < 3; c++, at++) data[at] = Math.min(255, data[at]! * gain + 26 * near * light);
    }
  if (light < 0.25) return;
  forked(layer, top, { x, y }, Math.round(x), Math.max(1, height * THICK), Math.min(1, light * 1.2), 2);
  if (isHit) glow(layer, x, y, height * 0.12, [255, 250, 220], 0.8 * light);
}
