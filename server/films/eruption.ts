/*
 * Draws an eruption for one moment: first a pulsing glow, then the smoke, then the rocks on top of
 * it. Everything follows from `time` and the number of a puff or a rock, so nothing has to be kept
 * between frames.
 */
import { glow, scattered } from './effects';
import type { Layer } from './lens';
import { puff } from './puffs';

const [SMOKES, BOMBS] = [30, 60];

/** Ash that rolls up out of a crater at `x` and `y`, and glowing rocks that fly out of it and fall back. */
export function erupting(layer: Layer, x: number, y: number, time: number) {
  const { height } = layer;
  const beat = 1 + 0.2 * Math.sin(time * 3.1) * Math.sin(time * 1.7);
  glow(layer, x, y, height * 0.5 * beat, [255, 96, 34], 0.4);
  // The oldest lies behind the others.
  const ages = Array.from({ length: SMOKES }, (_, i) => ({ i, age: (i / SMOKES + time * 0.16) % 1 }));
  for (const { i, age } of ages.toSorted((a, b) => b.age - a.age)) {
    const side = (scattered(i * 5.3) - 0.5) * height * (0.06 + 0.44 * age) + height * 0.1 * age;
    const heat = Math.max(0, 1 - age * 2.6);
    const grey = 62 + 34 * scattered(i * 2.3);
    const colour = [grey + (250 - grey) * heat, grey * 0.9 + 60 * heat, grey * 0.95 - 20 * heat];
    const seen = 0.92 * Math.min(1, age * 9) * Math.min(1, (1 - age) * 3);
    puff(layer, x + side, y - height * 0.42 * age, height * (0.035 + 0.11 * age), colour, seen);
  }
  for (let i = 0; i < BOMBS; i++) {
    const turn = scattered(i * 1.9) + time * (0.4 + 0.14 * scattered(i * 3.3));
    // Each new life gets a new number, and with it another direction and force.
    const own = i + Math.floor(turn) * 17.3;
    const [side, up] = [scattered(own * 4.1) * 2 - 1, 0.7 + 0.6 * scattered(own * 7.7)];
    for (let tail = 0; tail < 7; tail++) {
      // The tail is the same flight a little earlier; whatever would lie before its start isn't
      // drawn.
      const age = (turn % 1) - tail * 0.014;
      if (age <= 0) break;
      const px = x + side * height * 0.5 * age;
      // With an `up` of 1, a rock climbs to about 0.3 of the height and is level with the crater
      // again at an age of 0.79.
      const py = y - height * (1.5 * up * age - 1.9 * age * age);
      const size = height * (0.011 - 0.001 * tail) * (0.7 + 0.6 * scattered(own));
      glow(layer, px, py, size, tail ? [255, 150 - 10 * tail, 50] : [255, 240, 180], (1 - tail / 7) * (1 - age ** 3));
    }
  }
}
