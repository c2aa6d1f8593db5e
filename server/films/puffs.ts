/*
 * Paints round heaps straight into the pixels of a layer, three numbers to each. An explosion is
 * worked out anew from part at each call and keeps nothing of its own in between. It lays down a
 * glow, then sparks, then balls from the rim to the middle, each through puff with a colour from
 * hot, and last the flash. Each blends over what is there already, so this order decides what is
 * in front.
 */
import type { Place } from './blasts';
import { glow, scattered } from './effects';
import { within } from './grips';
import type { Layer } from './lens';

/** Smoke, clouds and balls of fire: round heaps, each lit from above and dark below. */

export function puff(
  { data, width, height }: Layer,
  x: number,
  y: number,
  radius: number,
  colour: readonly number[],
  seen: number,
) {
  if (radius < 0.5 || seen <= 0) return;
  for (let row = Math.max(0, Math.ceil(y - radius)); row <= Math.min(height - 1, y + radius); row++)
    for (let column = Math.max(0, Math.ceil(x - radius)); column <= Math.min(width - 1, x + radius); column++) {
      const [u, v] = [(column - x) / radius, (row - y) / radius];
      const far = u * u + v * v;
      // Outside the circle the share would turn negative. Inside, with seen at 1, it is full until
      // far is about 0.62 and then falls to nothing at the rim.
      if (far >= 1) continue;
      // The thinner it is, the softer.
      const share = seen * Math.min(1, (1 - far) * (0.7 + 1.9 * seen));
      const light = 0.94 - 0.2 * v - 0.1 * u;
      for (let c = 0, at = (row * width + column) * 3; c < 3; c++, at++)
        data[at] = data[at]! + (Math.min(255, colour[c]! * light) - data[at]!) * share;
    }
}

const HEAT = [
  [74, 68, 72],
  [120, 74, 58],
  [226, 92, 34],
  [255, 158, 44],
  [255, 226, 120],
  [255, 250, 222],
];
const hot = (heat: number) => {
  // Kept just under the last index, so that there is a next colour to blend with. A heat of 0.5
  // gives 2.5, halfway between the third and the fourth.
  const at = Math.min(HEAT.length - 1.001, Math.max(0, heat * (HEAT.length - 1)));
  const [one, next] = [HEAT[Math.floor(at)]!, HEAT[Math.floor(at) + 1]!];
  return one.map((value, c) => value + (next[c]! - value) * (at % 1));
};

const [BALLS, SPARKS] = [46, 44];

/** First a flash, then a ball of fire that rolls upwards, and at last smoke that parts. */
export function explosion(layer: Layer, { x, y, width, height }: Place, tall: number, part: number) {
  const age = within(part, 0.36, 1);
  if (age <= 0) return;
  const [cx, cy] = [x + width / 2, y + height / 2];
  const full = Math.max(tall * 0.3, height * 0.62);
  // Fast at first, then slow: 0.66 of full at age 0.05, 1.05 at 0.2 and 1.25 at the end.
  const reach = full * (0.3 + 0.7 * Math.min(1, age * 5) ** 0.5 + 0.25 * age);
  glow(layer, cx, cy, reach * 2.4, [255, 160, 70], 0.5 * Math.max(0, 1 - age * 2.4));
  for (let i = 0; i < SPARKS; i++) {
    const [turn, far] = [-Math.PI * scattered(i * 2.9), 0.8 + 1.5 * scattered(i * 4.3)];
    for (let tail = 0; tail < 5; tail++) {
      const at = Math.min(1, age * 1.8) - tail * 0.02;
      // Later points of the tail lie further back still, so the rest can be dropped. Past 0.6 the
      // strength below would be negative.
      if (at <= 0 || age > 0.6) break;
      const [px, py] = [
        cx + Math.cos(turn) * far * full * at,
        cy + Math.sin(turn) * far * full * at + full * 1.9 * at * at,
      ];
      glow(layer, px, py, full * (0.034 - 0.005 * tail), tail ? [255, 150, 50] : [255, 236, 170], 1 - age / 0.6);
    }
  }
  // Those in the middle are the hottest, and lie before the others.
  for (let i = 0; i < BALLS; i++) {
    const far = 1 - i / BALLS;
    // In radians, close to the golden angle, so that balls that follow each other do not line up.
    const turn = i * 2.4;
    const rise = full * age * (0.5 + 0.5 * scattered(i * 3.7));
    const radius = reach * (0.24 + 0.16 * scattered(i * 5.1)) * (1 - 0.35 * within(age, 0.6, 1));
    // Cools from the rim inwards: at age 0.5, chance aside, the first ball is at -0.32, which hot
    // takes as 0, and the last still at about 0.09.
    const heat = 1.25 - 0.42 * far - 2.3 * age + 0.3 * (scattered(i * 8.1) - 0.5);
    const seen = 1 - within(age, 0.5 + 0.25 * scattered(i * 6.3), 0.8 + 0.2 * scattered(i * 6.3));
    const out = far ** 0.6 * reach;
    puff(layer, cx + Math.cos(turn) * out, cy + Math.sin(turn) * out * 0.82 - rise, radius, hot(heat), 0.95 * seen);
  }
  if (age < 0.1) glow(layer, cx, cy, tall * 0.9, [255, 250, 220], 0.9 * (1 - age / 0.1));
}
