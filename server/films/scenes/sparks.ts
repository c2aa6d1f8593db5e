import { glow, scattered } from '../effects';
import type { Layer } from '../lens';
import { puff } from '../puffs';

/** How waves, lightning, flames and magic are drawn, dot by dot. */

/** How high a wave is by then, and how much of that so far from its crest. */
export const crestAt = (part: number) => Math.sin(Math.min(1, part * 1.15) * Math.PI);
export const slopeAt = (away: number) => Math.exp(-away * away * (away < 0 ? 3.2 : 0.7));

/** As high as a house: it comes, breaks over whoever is there, and runs off. */
export function wave(layer: Layer, x: number, y: number, large: number, part: number) {
  const { data, width, height } = layer;
  const crest = x + width * (1.25 - 1.9 * part);
  const high = large * crestAt(part);
  for (let px = 0; px < width; px++) {
    const away = (px - crest) / (large * 1.1);
    const lift = high * slopeAt(away);
    const top = Math.round(y + height * 0.1 - lift - 4 * Math.sin(px / 17 + part * 30));
    for (let row = Math.max(0, top); row < height; row++) {
      const deep = (row - top) / Math.max(1, high * 0.3);
      const foam = Math.max(0, 1 - deep * 2.4);
      const cover = Math.min(0.92, lift / (large * 0.24));
      if (cover < 0.04) continue;
      const colour = [44 + 200 * foam, 112 + 133 * foam, 152 + 100 * foam];
      for (let c = 0, at = (row * width + px) * 3; c < 3; c++, at++)
        data[at] = data[at]! + (colour[c]! - data[at]!) * cover;
    }
  }
  for (let i = 0; i < 90; i++) {
    const [side, up] = [scattered(i) - 0.5, scattered(i * 3.7)];
    glow(
      layer,
      crest + side * large * 1.6,
      y - high * (0.6 + 0.7 * up),
      large * 0.035,
      [245, 252, 255],
      0.8 * Math.min(1, high / large),
    );
  }
}

/** Lightning from the sky down to there, and the flash that it makes. */
export function bolt(layer: Layer, x: number, y: number, part: number) {
  const { data, height } = layer;
  const flash = 0.3 * (1 - part);
  for (let i = 0; i < data.length; i++) data[i] = data[i]! + (255 - data[i]!) * flash;
  const bend = (knot: number) => (knot >= 9 ? 0 : scattered(knot * 3.7 + 1) - 0.5);
  for (let i = 0; i <= 120; i++) {
    const at = i / 120;
    const [knot, rest] = [Math.floor(at * 9), (at * 9) % 1];
    const px = x + (bend(knot) * (1 - rest) + bend(knot + 1) * rest) * height * 0.26 + (1 - at) * height * 0.08;
    glow(layer, px, y * at, height * 0.045, [150, 170, 255], 0.3);
    glow(layer, px, y * at, height * 0.012, [255, 255, 255], 1);
  }
  glow(layer, x, y, height * 0.16, [255, 250, 220], 0.9);
}

/** A stream of fire from one place to another. */
export function jet(
  layer: Layer,
  from: { x: number; y: number },
  to: { x: number; y: number },
  large: number,
  power: number,
  time: number,
) {
  glow(
    layer,
    (from.x + to.x) / 2,
    (from.y + to.y) / 2,
    Math.hypot(to.x - from.x, to.y - from.y) * 0.7,
    [255, 120, 40],
    0.3 * power,
  );
  for (let i = 0; i < 100; i++) {
    const turn = i / 100 + time * 1.7;
    const age = (turn % 1) * power;
    const off = (scattered(i + Math.floor(turn) * 7) - 0.5) * large * 0.75 * age;
    const heat = 1 - age;
    glow(
      layer,
      from.x + (to.x - from.x) * age + off * 0.3,
      from.y + (to.y - from.y) * age + off,
      large * (0.07 + 0.2 * age),
      [255, 100 + 140 * heat, 60 * heat],
      0.75 * (1 - age * 0.5),
    );
  }
}

/** A bubble of soap. */
export function ring(layer: Layer, x: number, y: number, radius: number, strength: number) {
  glow(layer, x, y, radius * 1.1, [190, 225, 255], 0.25 * strength);
  for (let i = 0; i < 26; i++) {
    const turn = (i / 26) * 2 * Math.PI;
    const colour = [210 + 45 * Math.sin(turn), 220 + 35 * Math.cos(turn * 2), 255];
    glow(layer, x + Math.cos(turn) * radius, y + Math.sin(turn) * radius, radius * 0.2 + 0.6, colour, 0.6 * strength);
  }
  glow(layer, x - radius * 0.35, y - radius * 0.4, radius * 0.3, [255, 255, 255], 0.9 * strength);
}

/** Shooting stars, one after the other. */
export function streaks(layer: Layer, time: number) {
  const { width, height } = layer;
  for (let i = 0; i < 3; i++) {
    const turn = time * 0.8 + i / 3;
    const age = (turn % 1) / 0.5;
    if (age > 1) continue;
    const own = i * 13 + Math.floor(turn) * 7.3;
    const [fromX, fromY] = [width * (0.15 + 0.75 * scattered(own)), height * (0.04 + 0.16 * scattered(own * 1.9))];
    for (let k = 0; k < 26; k++) {
      const at = Math.max(0, age - k * 0.014);
      const [x, y] = [fromX - width * 0.24 * at, fromY + height * 0.2 * at];
      glow(layer, x, y, height * 0.012 * (1 - k / 30), [235, 242, 255], (1 - k / 26) * Math.sin(Math.PI * age));
    }
  }
}

/** It flies there with a tail, and bursts. */
export function ball(
  layer: Layer,
  from: { x: number; y: number },
  to: { x: number; y: number },
  large: number,
  part: number,
  hue: readonly number[],
) {
  const flight = Math.min(1, part / 0.7);
  if (part > 0.7) {
    const burst = (part - 0.7) / 0.3;
    glow(layer, to.x, to.y, large * (1 + 2.4 * burst), hue, 0.9 * (1 - burst));
    glow(layer, to.x, to.y, large * (0.6 + burst), [255, 246, 210], 1 - burst);
    return;
  }
  for (let i = 24; i >= 0; i--) {
    const at = flight - i * 0.012;
    if (at < 0) continue;
    const wobble = (scattered(i + Math.floor(part * 40)) - 0.5) * large * 0.02 * i;
    const [x, y] = [from.x + (to.x - from.x) * at, from.y + (to.y - from.y) * at + wobble];
    glow(layer, x, y, large * (1 - i / 32), hue, 0.5 * (1 - i / 26));
  }
  const [x, y] = [from.x + (to.x - from.x) * flight, from.y + (to.y - from.y) * flight];
  glow(layer, x, y, large * 0.62, [255, 244, 200], 1);
}

export function magic(
  layer: Layer,
  from: { x: number; y: number },
  to: { x: number; y: number } | undefined,
  large: number,
  part: number,
  time: number,
) {
  const end = to ?? from;
  if (to)
    for (let i = 0; i <= 50; i++) {
      const at = (i / 50) * part;
      glow(
        layer,
        from.x + (end.x - from.x) * at,
        from.y + (end.y - from.y) * at + Math.sin(at * 12 - time * 14) * large * 0.05,
        large * 0.1,
        [190, 150, 255],
        0.5,
      );
    }
  glow(layer, end.x, end.y, large * 0.9 * part, [170, 130, 255], 0.45 * part);
  for (let i = 0; i < 46; i++) {
    const age = (i / 46 + time * 0.7) % 1;
    const turn = scattered(i) * 2 * Math.PI + age * 3;
    glow(
      layer,
      end.x + Math.cos(turn) * large * age,
      end.y + Math.sin(turn) * large * age,
      large * 0.045,
      [255, 236, 160],
      0.95 * part * (1 - age),
    );
  }
}

/** Behind engines, out of chimneys and what has been hit; the wind takes it aside by `drift` of its height. */
export function smoke(
  layer: Layer,
  { x, y, width, height }: { x: number; y: number; width: number; height: number },
  name: string,
  power: number,
  time: number,
  { hue, drift = 0 }: { hue?: readonly number[]; drift?: number } = {},
) {
  const isRocket = /^(?:rocket|spaceship)$/.test(name);
  const [px, py] = [x + width / 2, isRocket ? y + height : y + height * 0.3];
  const count = isRocket ? 34 : 26;
  // The oldest lies behind the others.
  const ages = Array.from({ length: count }, (_, i) => ({ i, age: (i / count + time * (isRocket ? 1.1 : 0.5)) % 1 }));
  for (const { i, age } of ages.toSorted((a, b) => b.age - a.age)) {
    const grey = 196 + 40 * scattered(i * 2.3) - (isRocket ? 0 : 70);
    const side = (scattered(i * 5.3) - 0.5) * width * (0.3 + 1.2 * age) + drift * height * age;
    puff(
      layer,
      px + side,
      isRocket ? py + height * (0.12 + 0.9 * age) : py - height * 0.7 * age,
      width * (0.1 + 0.3 * age),
      hue ? hue.map(one => one * (0.75 + 0.25 * scattered(i * 2.3))) : [grey, grey, grey],
      (hue ? 0.8 : 0.7) * power * Math.min(1, age * 6) * (1 - age),
    );
  }
  if (!isRocket) return;
  const flicker = 1 + 0.12 * Math.sin(time * 37);
  glow(layer, px, py + height * 0.08, width * 0.62, [255, 150, 50], 0.6 * power);
  for (let i = 0; i < 12; i++) {
    const at = i / 11;
    const colour = [255, 244 - 130 * at, 190 - 150 * at];
    glow(layer, px, py + height * 0.34 * at * flicker, width * 0.17 * (1 - 0.8 * at) * flicker, colour, 0.9 * power);
  }
}
