/*
 * Paints fires, smoke, explosions, water, ropes and weather straight into the pixels of a layer.
 * `groundwork` looks once at how a set is built and gives back a painter to be called with each
 * moment; that paints the fires first, then the blasts, and what falls behind the window last,
 * over both. Puddles, splashes and ropes are for other code to call, and take their places in
 * pixels.
 */
import { glow, scattered } from './effects';
import { flames } from './fire';
import { eased, within } from './grips';
import type { Layer } from './lens';
import type { Moment } from './moment';
import { explosion } from './puffs';
import type { Built } from './sets';
import { inTheAir } from './weather';

/** What happens to the ground itself, behind everybody. */

const FIRES = 9;
const SMOKES = 26;

/** Fires all along the skyline: some burn already, and more and more catch. */
export function ablaze(layer: Layer, width: number, height: number, { part, time, isLoop }: Moment) {
  // In a loop the fires stand at full spread whatever `part` is. Otherwise 0.35 is there from the
  // start, and the rest is eased in while `part` goes from 0.05 to 0.6.
  const spread = isLoop ? 1 : 0.35 + 0.65 * eased(within(part, 0.05, 0.6));
  for (let i = 0; i < 5; i++)
    glow(
      layer,
      layer.left + width * (0.1 + 0.2 * i),
      layer.top + height * 0.56,
      height * 0.5,
      [255, 96, 30],
      0.3 * spread,
    );
  for (let i = 0; i < SMOKES; i++) {
    // The puffs are spaced evenly through one life and start over from the bottom. Puff 13 of 26
    // is 0.5 old at time 0, and at time 6 it has passed 1 and is 0.04 old. Its strength falls to
    // nothing by then, so the jump isn't seen.
    const age = (i / SMOKES + time * 0.09) % 1;
    const x = width * (scattered(i) + 0.12 * age);
    const grey = 34 + 30 * scattered(i * 3.1);
    const size = height * (0.07 + 0.13 * age);
    glow(
      layer,
      layer.left + x,
      layer.top + height * (0.44 - 0.5 * age),
      size,
      [grey + 14, grey, grey],
      0.55 * spread * (1 - age),
    );
  }
  for (let i = 0; i < FIRES; i++) {
    const own = scattered(i * 5.3 + 2);
    // Each fire catches at its own spread: with `own` at 0.5 it begins at 0.35 and is full at
    // 0.65. The latest, near 1, are full just as the spread reaches 1.
    const power = within(spread, 0.7 * own, 0.7 * own + 0.3);
    const size = height * (0.2 + 0.2 * scattered(i * 9.7));
    const x = layer.left + width * ((i + 0.2 + 0.6 * own) / FIRES) - size / 2;
    flames(layer, { x, y: layer.top + height * 0.66 - size, width: size, height: size }, power, time + own * 9);
  }
}

const WATER = [96, 150, 196];

/** Water that stands on the ground, and flies up when somebody comes down in it; `x` and `y` are where, in pixels. */
export function puddle(layer: Layer, x: number, y: number, height: number, { part }: Moment) {
  const { data, width: w } = layer;
  const [wide, high] = [height * 0.34, height * 0.055];
  // Cut to the layer, so a puddle may lie partly outside it. `x` and `y` count from the corner of
  // the pixel data, and `layer.left` isn't added.
  for (let row = Math.max(0, Math.floor(y - high)); row < Math.min(layer.height, y + high); row++)
    for (let column = Math.max(0, Math.floor(x - wide)); column < Math.min(w, x + wide); column++) {
      const far = Math.hypot((column - x) / wide, (row - y) / high);
      if (far >= 1) continue;
      // A bright rim, and rings inside it that run outwards as `part` grows.
      const light = far > 0.86 ? 40 : 24 * Math.sin(far * 16 - part * 40);
      // A fifth of the ground shows through. Even white ground under the rim gives blue 51 + 236 *
      // 0.8, about 240, so no channel overflows.
      for (let c = 0, i = (row * w + column) * 3; c < 3; c++, i++) data[i] = data[i]! * 0.2 + (WATER[c]! + light) * 0.8;
    }
}

/** When whoever leaps into it comes down. */
const LANDINGS = [0.46, 0.84];
export function splashes(layer: Layer, x: number, y: number, height: number, { part }: Moment) {
  for (const landed of LANDINGS) {
    // From just before the landing, over a fifth of the film: for 0.46 that is 0.44 to 0.64.
    const age = (part - landed + 0.02) / 0.2;
    if (age <= 0 || age >= 1) continue;
    for (let i = 0; i < 90; i++) {
      const side = scattered(i) * 2 - 1;
      const up = 4 * age * (1 - age) * (0.12 + 0.26 * scattered(i * 3.7));
      const size = height * (0.012 + 0.016 * scattered(i * 7.1));
      glow(
        layer,
        x + side * height * (0.1 + 0.34 * age),
        y - up * height,
        size,
        [190, 226, 250],
        0.95 * (1 - age ** 3),
      );
    }
  }
}

/** Ropes from above the picture, and the board between them; `seat` is its middle, in pixels. */
export function ropes(layer: Layer, seat: { x: number; y: number }, height: number, angle: number) {
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  const thick = Math.max(1, height * 0.006);
  // Turns a point of the swing by its angle; `up` is subtracted because rows count downwards.
  const at = (side: number, up: number) => ({
    x: seat.x + side * cos - up * sin,
    y: seat.y - side * sin - up * cos,
  });
  const stroke = (from: { x: number; y: number }, to: { x: number; y: number }, size: number, colour: number[]) => {
    const steps = Math.ceil(Math.hypot(to.x - from.x, to.y - from.y) / (size * 0.6));
    for (let i = 0; i <= steps; i++)
      glow(layer, from.x + ((to.x - from.x) * i) / steps, from.y + ((to.y - from.y) * i) / steps, size, colour, 1);
  };
  const half = height * 0.11;
  for (const side of [-half, half]) stroke(at(side, 0), at(side, height * 1.1), thick * 1.6, [60, 40, 30]);
  stroke(at(-half * 1.15, 0), at(half * 1.15, 0), thick * 2, [150, 84, 40]);
}

/** Where and when something explodes behind everybody. */
const BLASTS = [
  { x: 0.74, y: 0.56, from: -0.2 },
  { x: 0.22, y: 0.5, from: 0.14 },
  { x: 0.52, y: 0.54, from: 0.42 },
];
function shelled(layer: Layer, width: number, height: number, { part }: Moment) {
  const size = height * 0.2;
  for (const { x, y, from } of BLASTS) {
    const place = {
      x: layer.left + x * width - size / 2,
      y: layer.top + y * height - size / 2,
      width: size,
      height: size,
    };
    // The first blast began before the film, so a third of its span is over when `part` is 0.
    explosion(layer, place, height * 0.7, within(part, from, from + 0.6));
  }
}

/** Whether the ground is changed at all. */
export const groundwork = ({ isAblaze, outside, hasBlasts }: Built, width: number, height: number) => {
  const falling = inTheAir(outside, 5);
  return (layer: Layer, moment: Moment) => {
    if (isAblaze) ablaze(layer, width, height, moment);
    if (hasBlasts) shelled(layer, width, height, moment);
    if (falling) behindGlass(layer, width, height, moment, falling);
  };
};

/** Where the panes of a window are over its sill, by parts of the picture. */
const PANES = { left: 0.18, right: 0.82, top: 0.085, bottom: 0.755 };

function behindGlass(
  { data, width: w, left, top }: Layer,
  width: number,
  height: number,
  { part, total }: Moment,
  falling: NonNullable<ReturnType<typeof inTheAir>>,
) {
  // The weather is painted on a copy of the picture, taken row by row because the layer may be
  // wider. Painted on the layer itself, it would fall over the walls too.
  const view = Buffer.alloc(width * height * 3);
  const from = (row: number, x: number) => ((row + top) * w + x + left) * 3;
  for (let row = 0; row < height; row++) data.copy(view, row * width * 3, from(row, 0), from(row, width));
  falling(view, width, height, part, total, 1);
  const [first, last] = [Math.round(PANES.left * width), Math.round(PANES.right * width)];
  // Only what lies within the panes goes back: columns 180 to 819 of a picture 1000 wide.
  for (let row = Math.round(PANES.top * height); row < PANES.bottom * height; row++)
    view.copy(data, from(row, first), (row * width + first) * 3, (row * width + last) * 3);
}
