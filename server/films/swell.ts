import { glow, scattered } from './effects';
import { REST } from './grips';
import type { Layer } from './lens';
import { type Moment, type Move, whole } from './moment';

/** A stormy sea: whatever swims rolls and pitches, and high waves go by before it. */

/** How whoever is on it is thrown about. */
export function tossed(moment: Moment): Move {
  const round = (pace: number, shift = 0) => Math.sin((moment.time * whole(pace, moment) + shift) * 2 * Math.PI);
  return { ...REST, y: 0.035 * round(0.45), turn: 9 * round(0.45, 0.22) + 2 * round(0.9) };
}

/** Each row of waves: where it stands, how high and how long its waves are, and how fast they come. */
const ROWS = [
  { at: 0.74, high: 0.05, long: 0.62, pace: 0.3, dim: 0.72 },
  { at: 0.88, high: 0.075, long: 0.9, pace: 0.4, dim: 0.55 },
];

export function swell(layer: Layer, width: number, height: number, moment: Moment) {
  const { data, width: w, left, top } = layer;
  const tone = [0, 0, 0];
  const sampled = (top + Math.round(height * 0.95)) * w + left;
  for (let x = 0; x < width; x++) for (let c = 0; c < 3; c++) tone[c]! += data[(sampled + x) * 3 + c]! / width;
  for (const { at, high, long, pace, dim } of ROWS) {
    const shift = moment.time * whole(pace, moment);
    for (let x = 0; x < width; x++) {
      const turn = (x / height / long + shift) * 2 * Math.PI;
      // Round below, pointed above.
      const crest = high * (1 - 2 * Math.abs(Math.sin(turn / 2)) ** 0.8 + 0.12 * Math.sin(turn * 3));
      const line = Math.round((at - crest) * height);
      for (let y = Math.max(0, line); y < height; y++) {
        const deep = (y - line) / height;
        const foam = deep < 0.012 ? 1 : deep < 0.03 && scattered(x * 0.7 + y) > 0.6 ? 0.5 : 0;
        const i = ((y + top) * w + x + left) * 3;
        for (let c = 0; c < 3; c++) {
          const own = tone[c]! * (dim + 0.5 * Math.max(0, 0.16 - deep) * 4);
          data[i + c] = own + (236 - own) * foam * 0.85;
        }
      }
    }
  }
}

/** Where a wave breaks on a hull. */
export function spatter(layer: Layer, x: number, y: number, height: number, moment: Moment) {
  const beat = (moment.time * whole(0.45, moment) + 0.6) % 1;
  for (let i = 0; i < 60; i++) {
    const side = scattered(i) - 0.3;
    const up = 4 * beat * (1 - beat) * (0.08 + 0.2 * scattered(i * 3.3));
    glow(
      layer,
      x + side * height * 0.3 * (0.4 + beat),
      y - up * height,
      height * (0.008 + 0.014 * scattered(i * 7)),
      [236, 244, 250],
      0.9 * (1 - beat),
    );
  }
}
