/*
 * Paints fire, water, steam and small flying things straight into the pixels of a layer, three
 * values for each pixel. Nothing is remembered between frames: a particle's place follows from its
 * number and the time, so any frame can be drawn by itself and comes out the same. Particles run
 * through an age from 0 to 1 and start anew, and `glow`, or `ring` for bubbles, blends them over
 * what is already there, so later calls lie on top of earlier ones.
 */
import type { Stream } from './grips';
import type { Layer } from './lens';

/** The same number for the same seed, from 0 to 1. */
export const scattered = (seed: number) => {
  // Taking off the next lower whole number leaves 0 or more even for negative values: -3.2 gives
  // -3.2 + 4 = 0.8.
  const value = Math.sin(seed * 12.9898) * 43_758.545;
  return value - Math.floor(value);
};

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

const FLAMES = 90;

/** Fire from the mouth of whoever looks to the right. */
export function blaze(layer: Layer, { x, y, width, height }: Place, { part, time }: Time) {
  // Grows while `part` goes from 0.2 to 0.34 and dies down after 0.94: at 0.27 the fire has half
  // its power.
  const power = Math.min(within(part, 0.2, 0.34), 1 - within(part, 0.94, 1));
  if (power <= 0) return;
  const reach = Math.max(width * 0.9, layer.width * 0.45) * power;
  const [mx, my] = [x + width * 0.95, y + height * 0.24];
  glow(layer, mx + reach * 0.5, my + height * 0.2, reach * 0.7, [255, 120, 40], 0.35 * power);
  for (let i = 0; i < FLAMES; i++) {
    // The flames are spread evenly over one life, so the stream has no gaps. The whole part of
    // `turn` counts the lives, and gives a flame another drift in each new one.
    const turn = i / FLAMES + time * 1.9;
    const age = turn % 1;
    const off = Math.sin(i * 12.9898 + Math.floor(turn) * 4.1) * age;
    const heat = (1 - age) * power;
    const [px, py] = [mx + reach * age, my + height * (0.34 * age + off * 0.2)];
    glow(layer, px, py, height * (0.04 + 0.13 * age), [255, 90 + 140 * heat, 40 * heat], 0.8 * (1 - age * 0.6));
  }
}

const DROPS = 70;

/** Water that somebody throws up before them. */
export function splash(layer: Layer, { x, y, width, height }: Place, { part, time }: Time) {
  const power = Math.min(within(part, 0.2, 0.3), 1 - within(part, 0.85, 0.95));
  if (power <= 0) return;
  for (let i = 0; i < DROPS; i++) {
    const turn = i / DROPS + time * 1.1;
    const age = turn % 1;
    const spread = 0.6 + 0.8 * Math.abs(Math.sin(i * 7.13 + Math.floor(turn)));
    // Up in an arc, then down below its start: with a `spread` of 1, a drop begins at 0.55 of the
    // height from the top, is at 0.225 halfway and ends at 0.85.
    const [px, py] = [
      x + width * (0.9 + 0.9 * age * spread),
      y + height * (0.55 - 1.6 * spread * age * (1 - age) + 0.3 * age * age),
    ];
    glow(layer, px, py, height * (0.036 + 0.036 * spread), [120, 186, 240], 0.95 * power);
  }
}

/** How often a second a wave comes by, and how long it is beside the height of what it breaks on. */
const [COMING, LONG] = [0.38, 1.9];
const GLASSY = [96, 150, 176];

/** Waves that roll by and break on whatever stands there: the sea itself, `water`, is lifted. */
export function surge(layer: Layer, water: Buffer, { x, y, width, height }: Place, { time }: Pick<Time, 'time'>) {
  const { data, width: w, height: h } = layer;
  const [foot, middle] = [y + height, x + width / 2];
  // Counted in waves: it gets smaller further right, so the crests travel to the right as time
  // goes on.
  const turnAt = (px: number) => time * COMING - (px - middle) / (height * LONG) + 0.3;
  for (let px = 0; px < w; px++) {
    const turn = turnAt(px);
    // The power makes crests narrow and troughs broad: halfway up, 0.5 becomes about 0.22.
    const crest = (0.5 + 0.5 * Math.sin(turn * 2 * Math.PI)) ** 2.2;
    const ripple =
      0.012 * Math.sin(px / (height * 0.09) + time * 3) + 0.01 * Math.sin(px / (height * 0.041) - time * 5);
    const lift = Math.round(height * (0.07 + 0.27 * crest + ripple));
    const top = Math.round(foot + height * 0.07 - lift);
    const foam = Math.max(2, height * (0.02 + 0.07 * crest + ripple));
    for (let row = Math.max(0, top); row < h; row++) {
      const to = (row * w + px) * 3;
      // Water is taken from further down, by the full lift at the surface and by almost nothing at
      // the bottom, so the sea is stretched instead of shifted and leaves no gap below. The last
      // row is the limit.
      const from = (Math.min(h - 1, row + Math.round(lift * (1 - (row - top) / (h - top + 1)))) * w + px) * 3;
      const deep = row - top;
      const white = deep < foam ? 0.9 * (1 - deep / foam) + 0.1 : 0;
      // The light shines through where it is thin.
      const thin = 0.42 * Math.exp(-deep / (height * 0.12));
      for (let c = 0; c < 3; c++)
        data[to + c] = (water[from + c]! * (1 - thin) + GLASSY[c]! * thin) * (1 - white) + 250 * white;
    }
  }
  // It breaks as its crest arrives.
  const age = (((turnAt(middle) - 0.2) % 1) + 1) % 1;
  // The number of the wave goes into the scatter, so that each one bursts differently.
  const wave = Math.floor(turnAt(middle) - 0.2);
  // The spray lasts 62 percent of a wave, about 1.6 seconds at 0.38 waves a second; then there is
  // none until the next.
  const burst = age / 0.62;
  if (burst >= 1) return;
  for (let i = 0; i < 150; i++) {
    const own = scattered(i * 12.9898 + wave * 4.1);
    const side = scattered(i * 7.77 + wave) + scattered(i * 3.13 + wave) - 1;
    const up = 4 * burst * (1 - burst) * (0.1 + 0.9 * own) * (1 - 0.5 * Math.abs(side));
    glow(
      layer,
      middle + side * width * (0.5 + 0.9 * burst),
      foot - height * 0.1 - up * height * 0.62,
      height * (0.03 + 0.05 * own) * (1 - burst * 0.4),
      [246, 250, 255],
      0.7 * (1 - burst ** 3),
    );
  }
}

/**
 * Seconds that one of each kind lives; `COUNTS` has how many are on their way at most. A kind
 * needs a number in both, unless it returns early as `warmth` and `shine` do.
 */
const LIVES = { seeds: 2.6, bubbles: 2.8, drops: 0.55, sparks: 2.5, smoke: 1.8 };
const COUNTS = { seeds: 46, bubbles: 26, drops: 40, sparks: 44, smoke: 18 };

/** What comes out of a thing, or out of a mouth: seeds and bubbles fly away, and water falls. */
export function pourOut(
  layer: Layer,
  { kind, x, y, power, floor = 1, colour = [170, 216, 250] }: Stream,
  height: number,
  { time, total }: Pick<Time, 'time'> & { total: number },
) {
  if (power <= 0) return;
  // The stream's place is in units of `height`, across as well as down, and the layer's own offset
  // comes on top.
  const [px, py] = [layer.left + x * height, layer.top + y * height];
  if (kind === 'warmth') {
    glow(layer, px, py + height * 0.1, height * 0.72 * power, [255, 140, 70], 0.42);
    return;
  }
  if (kind === 'shine') {
    const flicker = 1 + 0.08 * Math.sin(time * 9) * Math.sin(time * 5.3);
    glow(layer, px, py, height * 0.5 * power * flicker, [255, 196, 110], 0.42 * power);
    glow(layer, px, py, height * 0.13 * flicker, [255, 240, 190], 0.8 * power);
    return;
  }
  // Sparks rise as long as the fire burns, and a loop closes on them.
  const life = kind === 'sparks' ? total / Math.max(1, Math.round(total / LIVES.sparks)) : LIVES[kind];
  for (let i = 0; i < COUNTS[kind]; i++) {
    // For sparks in a film of 8 seconds, 8 / 2.5 rounds to 3 lives of 2.67 seconds each, so `turn`
    // grows by exactly 3 and the end meets the beginning.
    const turn = i / COUNTS[kind] + time / life;
    const age = turn % 1;
    if (kind === 'sparks') {
      // Taken from `i` alone and not from the life it is in, or a loop wouldn't close.
      const [own, sway] = [Math.sin(i * 12.9898), Math.sin(age * 7 + i * 2.1)];
      const [dx, dy] = [(0.24 * own + 0.04 * sway) * (0.25 + age), -(0.3 + 0.5 * Math.abs(Math.sin(i * 4.7))) * age];
      const size = height * (0.007 + 0.008 * Math.abs(own)) * (1 - age * 0.5);
      glow(layer, px + dx * height, py + dy * height, size * 2.4, [255, 130, 40], 0.4 * (1 - age));
      glow(layer, px + dx * height, py + dy * height, size, [255, 226, 130], Math.min(1, (1 - age) * 2));
      continue;
    }
    // Nothing is there that would have left before it began.
    if (age * life > time) continue;
    const chance = Math.abs(Math.sin(i * 12.9898 + Math.floor(turn) * 78.2)) * 2 - 1;
    const other = Math.sin(i * 4.1 + Math.floor(turn) * 2.7);
    if (kind === 'smoke') {
      const [dx, dy] = [0.1 * age + 0.02 * Math.sin(age * 6 + i), -0.26 * age];
      const size = height * (0.012 + 0.035 * age);
      glow(layer, px + dx * height, py + dy * height, size, [226, 226, 236], 0.6 * (1 - age));
    } else if (kind === 'drops') {
      // The square of the age makes it fall faster and faster, and it reaches `floor` as its life
      // ends.
      const down = (floor - y) * height;
      glow(layer, px + height * (0.05 * age + 0.012 * chance), py + down * age * age, height * 0.012, colour, 0.95);
    } else if (kind === 'seeds') {
      const [dx, dy] = [
        1.15 * age * (0.7 + 0.3 * other),
        -0.34 * age * (0.6 + 0.8 * chance) + 0.03 * Math.sin(age * 9 + i),
      ];
      const size = height * 0.017;
      const fade = Math.min(1, (1 - age) * 4);
      glow(layer, px + dx * height, py + dy * height, size, [255, 255, 255], 0.95 * fade);
      // The seed itself hangs on a thread.
      for (let k = 1; k < 4; k++)
        glow(
          layer,
          px + dx * height - k * size * 0.25,
          py + dy * height + k * size * 0.55,
          size * 0.28,
          [96, 74, 54],
          0.9 * fade,
        );
    } else {
      const [dx, dy] = [
        0.9 * age * (0.6 + 0.4 * other),
        -0.4 * age * (0.7 + 0.6 * chance) + 0.02 * Math.sin(age * 8 + i),
      ];
      ring(
        layer,
        px + dx * height,
        py + dy * height,
        height * (0.016 + 0.016 * Math.abs(other)) * Math.min(1, age * 8),
      );
    }
  }
}

/** Steam that rises from something hot. */
export function steam(
  layer: Layer,
  { x, y, width }: Place,
  height: number,
  { time }: Pick<Time, 'time'>,
  seen: number,
) {
  // The sine of its age brings each puff in from nothing and lets it go again, so none is seen to
  // jump back down.
  for (let i = 0; i < 14; i++) {
    const age = (i / 14 + time * 0.4) % 1;
    const sway = Math.sin(i * 2.4 + age * 5) * 0.02 * height;
    const size = height * (0.02 + 0.05 * age);
    glow(
      layer,
      x + width * (0.2 + 0.6 * ((i * 0.37) % 1)) + sway,
      y - age * 0.3 * height,
      size,
      [250, 250, 255],
      0.6 * seen * Math.sin(age * Math.PI),
    );
  }
}

function ring({ data, width, height }: Layer, x: number, y: number, radius: number) {
  for (let row = Math.max(0, Math.floor(y - radius)); row <= Math.min(height - 1, y + radius); row++)
    for (let column = Math.max(0, Math.floor(x - radius)); column <= Math.min(width - 1, x + radius); column++) {
      const far = Math.hypot(column - x, row - y) / radius;
      if (far > 1) continue;
      const isLit = Math.hypot(column - x + radius * 0.35, row - y + radius * 0.4) < radius * 0.22;
      const share = isLit ? 0.95 : far > 0.8 ? 0.75 : 0.16;
      for (let c = 0, i = (row * width + column) * 3; c < 3; c++, i++)
        data[i] = data[i]! + ([225, 242, 255][c]! - data[i]!) * share;
    }
}

export function glow(
  { data, width, height }: Layer,
  x: number,
  y: number,
  radius: number,
  colour: readonly number[],
  strength: number,
) {
  // Rows and columns are cut off at the borders, so a glow may lie partly or wholly outside.
  for (let row = Math.max(0, Math.floor(y - radius)); row <= Math.min(height - 1, y + radius); row++)
    for (let column = Math.max(0, Math.floor(x - radius)); column <= Math.min(width - 1, x + radius); column++) {
      const near = 1 - Math.hypot(column - x, row - y) / radius;
      if (near <= 0) continue;
      // The inner 29 percent of the radius has full strength, as 1.4 times `near` is capped at 1;
      // from there it fades evenly.
      const share = Math.min(1, near * 1.4) * strength;
      for (let c = 0, i = (row * width + column) * 3; c < 3; c++, i++)
        data[i] = data[i]! + (colour[c]! - data[i]!) * share;
    }
}
