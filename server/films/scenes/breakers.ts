import { glow, scattered } from '../effects';
import type { Layer } from '../lens';

/** A sea that rolls in: waves before whatever stands in it, and foam where they break. */

/** In grown people, from one wave to the next. */
export const LONG = 2.6;
/** Each row: how far before the water's edge, how high its waves are, and how dark. */
const ROWS = [
  { near: 0.1, high: 0.11, dim: 0.82, shift: 0 },
  { near: 0.42, high: 0.17, dim: 0.66, shift: 0.37 },
] as const;

/** `phase` counts the waves that have come in so far; `left` is where the stage has its middle. */
export function breakers(
  { data, width, height }: Layer,
  left: number,
  level: number,
  unit: number,
  phase: number,
  water?: readonly number[],
) {
  const tone = [0, 0, 0];
  const sampled = Math.min(height - 2, Math.round(level + unit * 0.3)) * width;
  for (let x = 0; x < width; x++) for (let c = 0; c < 3; c++) tone[c]! += data[(sampled + x) * 3 + c]! / width;
  // What is white there is foam, or a cloud in the water.
  const pale = Math.max(0, 1 - (Math.max(...tone) - Math.min(...tone)) / 50);
  for (const [c, sea] of [44, 128, 158].entries()) tone[c] = tone[c]! + (sea - tone[c]!) * 0.85 * pale;
  // Over land the water has nothing of its own colour below it.
  const lit = Math.max(...tone) / 220;
  for (const [c, own] of water?.entries() ?? []) tone[c] = own * lit;
  for (const { near, high, dim, shift } of ROWS)
    for (let x = 0; x < width; x++) {
      const turn = ((x - left) / unit / LONG - phase + shift) * 2 * Math.PI;
      // Round below, pointed above.
      const crest = high * (1 - 2 * Math.abs(Math.sin(turn / 2)) ** 0.8 + 0.1 * Math.sin(turn * 3));
      const line = Math.round(level + (near - crest) * unit);
      for (let y = Math.max(0, line); y < height; y++) {
        const deep = (y - line) / unit;
        const foam = deep < 0.03 ? 1 : deep < 0.09 && scattered(x * 0.7 + y) > 0.55 ? 0.55 : 0;
        for (let c = 0, i = (y * width + x) * 3; c < 3; c++, i++) {
          const own = tone[c]! * (dim + 0.5 * Math.max(0, 0.5 - deep));
          data[i] = Math.min(255, own + (246 - own) * foam * 0.9);
        }
      }
    }
}

/** A wave that breaks on something: up it goes, white, and comes down again. */
export function foam(layer: Layer, x: number, y: number, large: number, part: number) {
  const fade = Math.min(1, (1 - part) * 2.2);
  for (let i = 0; i < 260; i++) {
    const [side, own] = [scattered(i) * 2 - 1, 0.35 + 0.65 * scattered(i * 4.7)];
    const up = 3.6 * own * (1.2 - 0.6 * Math.abs(side)) * part * (1.02 - part);
    if (up <= 0) continue;
    const radius = large * (0.014 + 0.045 * scattered(i * 9.1) ** 2) * (1.3 - 0.6 * part);
    glow(layer, x + side * large * (0.25 + 0.6 * part), y - up * large, radius, [248, 252, 255], 0.75 * fade);
  }
}
