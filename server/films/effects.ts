import type { Layer } from './lens';

/** Where somebody is in the picture, in pixels. */
interface Place {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface Time {
  time: number;
  part: number;
}

const within = (value: number, from: number, to: number) => Math.min(1, Math.max(0, (value - from) / (to - from)));

const FLAMES = 46;

/** Fire from the mouth of whoever looks to the right. */
export function blaze(layer: Layer, { x, y, width, height }: Place, { part, time }: Time) {
  const power = Math.min(within(part, 0.45, 0.55), 1 - within(part, 0.88, 0.96));
  if (power <= 0) return;
  const reach = width * 0.9 * power;
  for (let i = 0; i < FLAMES; i++) {
    const turn = i / FLAMES + time * 1.9;
    const age = turn % 1;
    const off = Math.sin(i * 12.9898 + Math.floor(turn) * 4.1) * age;
    const heat = (1 - age) * power;
    const [px, py] = [x + width * 0.93 + reach * age, y + height * (0.3 + 0.16 * age + off * 0.13)];
    glow(layer, px, py, height * (0.03 + 0.13 * age), [255, 90 + 140 * heat, 40 * heat], 0.75 * (1 - age * 0.7));
  }
}

const DROPS = 40;

/** Water that somebody throws up before them. */
export function splash(layer: Layer, { x, y, width, height }: Place, { part, time }: Time) {
  const power = Math.min(within(part, 0.2, 0.3), 1 - within(part, 0.85, 0.95));
  if (power <= 0) return;
  for (let i = 0; i < DROPS; i++) {
    const turn = i / DROPS + time * 1.1;
    const age = turn % 1;
    const spread = 0.6 + 0.8 * Math.abs(Math.sin(i * 7.13 + Math.floor(turn)));
    const [px, py] = [
      x + width * (0.9 + 0.9 * age * spread),
      y + height * (0.55 - 1.6 * spread * age * (1 - age) + 0.3 * age * age),
    ];
    glow(layer, px, py, height * (0.028 + 0.03 * spread), [214, 238, 255], 0.85 * power);
  }
}

function glow(
  { data, width, height }: Layer,
  x: number,
  y: number,
  radius: number,
  colour: readonly number[],
  strength: number,
) {
  for (let row = Math.max(0, Math.floor(y - radius)); row <= Math.min(height - 1, y + radius); row++)
    for (let column = Math.max(0, Math.floor(x - radius)); column <= Math.min(width - 1, x + radius); column++) {
      const near = 1 - Math.hypot(column - x, row - y) / radius;
      if (near <= 0) continue;
      const share = Math.min(1, near * 1.4) * strength;
      for (let c = 0, i = (row * width + column) * 3; c < 3; c++, i++)
        data[i] = data[i]! + (colour[c]! - data[i]!) * share;
    }
}
