/*
 * Draws short-lived effects as clusters of glowing dots. Each call works its picture out anew from
 * how far the scene has got, given as `part` (the beam takes `power` and `time`), and keeps
 * nothing for the next call, so one frame never needs the one before. Until its moment has come an
 * effect returns without drawing. Sizes are shares of `tall` or of the place's own measures, and y
 * grows downwards.
 */
import { glow, scattered } from './effects';
import { within } from './grips';
import { HIT } from './impacts';
import type { Layer } from './lens';

/** Fire, smoke, dust and sparks where something bursts, hits or is shot. */

export interface Place {
  x: number;
  y: number;
  width: number;
  height: number;
  /** 0 for whoever looks to the left. */
  front?: number;
}

/** An arrow that has left the bow, with a flame at its point where it burns. */
export function arrow(layer: Layer, { x, y, width, height }: Place, tall: number, part: number, isAflame: boolean) {
  const flown = within(part, 0.4, 0.85);
  if (flown <= 0 || flown >= 1) return;
  const edge = layer.width + tall * 0.2;
  const [fromX, fromY] = [x + width * 0.95, y + height * 0.2];
  // The arc is highest halfway: at 0.5 it is an eighth of `tall` above the start, and at 1 it is
  // back at that height.
  const at = (way: number) => [fromX + (edge - fromX) * way, fromY - tall * 0.5 * way * (1 - way)] as const;
  // The length becomes a share of the way, so every dot of the arrow lies on the arc and the arrow
  // bends along it.
  const long = (tall * 0.17) / (edge - fromX);
  // Dots 0 to 4 are the pale tail, 5 to 21 the brown shaft, and 22 to 24 the thicker point.
  for (let i = 0; i <= 24; i++) {
    const [px, py] = at(flown + (long * i) / 24);
    glow(
      layer,
      px,
      py,
      tall * (i > 21 ? 0.014 : 0.008),
      i > 21 ? [210, 220, 232] : i < 5 ? [250, 250, 250] : [74, 44, 26],
      1,
    );
  }
  const [px, py] = at(flown + long);
  if (isAflame) {
    glow(layer, px, py, tall * 0.09, [255, 130, 40], 0.7);
    glow(layer, px, py, tall * 0.035, [255, 236, 150], 1);
  }
}

/** Sparks and smoke where one thing has run into another. */
export function blow(layer: Layer, { x, y, width, height, front = 1 }: Place, tall: number, part: number) {
  const age = within(part, HIT, 1);
  if (age <= 0) return;
  const [cx, cy] = [x + width * front, y + height * 0.55];
  const flash = 1 - within(age, 0.05, 0.3);
  glow(layer, cx, cy, tall * 0.34 * (0.5 + age), [255, 236, 170], 0.95 * flash);
  for (let i = 0; i < 70; i++) {
    const turn = scattered(i) * 2 * Math.PI;
    // Sparks are at their full distance once `age` is 0.25; after that they only sink, by 0.075 of
    // `tall` at 0.5.
    const far = tall * (0.1 + 0.5 * scattered(i * 3.1)) * Math.min(1, age * 4);
    const spark = [255, 200 - 80 * scattered(i * 7.7), 70];
    glow(
      layer,
      cx + Math.cos(turn) * far,
      cy + Math.sin(turn) * far + tall * age * age * 0.3,
      tall * 0.016,
      spark,
      flash,
    );
  }
  for (let i = 0; i < 22; i++) {
    // Each puff begins again at the bottom when it has reached the top: number 11 at age 0.6 is at
    // 1.04, so at 0.04. Its opacity is nearly 0 by then, which hides the jump.
    const up = (i / 22 + age * 0.9) % 1;
    const grey = 70 + 70 * scattered(i * 2.3);
    const side = (scattered(i * 5.3) - 0.5) * tall * 0.16 * (1 + up);
    glow(
      layer,
      cx + side,
      cy - up * tall * 0.42,
      tall * (0.04 + 0.07 * up),
      [grey, grey, grey],
      0.5 * (1 - up) * Math.min(1, age * 5),
    );
  }
}

/** Three shots. */
export function muzzle(layer: Layer, { x, y, width, height }: Place, part: number) {
  // Each flash lasts 0.07 of the film: at 0.45 there is light, at 0.5 there is none.
  const shot = [0.42, 0.6, 0.78].some(at => part >= at && part < at + 0.07);
  if (!shot) return;
  const isLeft = x + width / 2 < layer.width / 2;
  const at = { x: x + width * (isLeft ? 1.04 : -0.04), y: y + height * 0.27 };
  glow(layer, at.x, at.y, height * 0.2, [255, 190, 80], 0.8);
  glow(layer, at.x, at.y, height * 0.07, [255, 255, 230], 1);
}

/** What is left in the air when something has come down. */
export function dust(layer: Layer, { x, y, width, height }: Place, tall: number, part: number) {
  // The dust thickens until 0.5 and thins only to half from 0.8 on, so some still hangs there at
  // the end.
  const power = Math.min(within(part, 0.28, 0.5), 1 - 0.5 * within(part, 0.8, 1));
  if (power <= 0) return;
  for (let i = 0; i < 60; i++) {
    const [side, up] = [scattered(i) * 1.5 - 0.25, scattered(i * 3.9) ** 2];
    const rise = within(part, 0.3, 0.9);
    const grey = 150 + 50 * scattered(i * 6.1);
    const at = { x: x + side * width, y: y + height - up * tall * 0.4 * rise };
    glow(
      layer,
      at.x,
      at.y,
      tall * (0.05 + 0.08 * scattered(i * 8.3)) * (0.5 + rise),
      [grey, grey - 8, grey - 22],
      0.42 * power,
    );
  }
}

/** From a wand to the middle of the picture, where the other one's meets it. */
export function beam(layer: Layer, { x, y, width, height }: Place, power: number, time: number) {
  if (power <= 0) return;
  // The margins cancel out, so this is half the layer's width for whoever stands on either side.
  const goal = { x: layer.left + (layer.width - 2 * layer.left) / 2, y: y + height * 0.26 };
  const isLeft = x + width / 2 < goal.x;
  const from = { x: x + width * (isLeft ? 0.96 : 0.04), y: goal.y };
  const colour = isLeft ? [255, 130, 40] : [110, 200, 255];
  for (let i = 0; i <= 60; i++) {
    const at = (i / 60) * power;
    // Time is subtracted, so the waves run from the wand towards the goal.
    const sway = Math.sin(at * 14 - time * 16) * height * 0.018;
    const px = from.x + (goal.x - from.x) * at;
    glow(layer, px, from.y + sway, height * 0.05, colour, 0.5);
    glow(layer, px, from.y + sway, height * 0.014, [255, 250, 235], 0.9);
  }
  // The flare waits until the beam has come all the way, so `power` has to reach exactly 1.
  if (power === 1) glow(layer, goal.x, goal.y, height * (0.16 + 0.03 * Math.sin(time * 21)), [255, 244, 230], 0.8);
}

/** What is left of a balloon flies off in all directions. */
export function shreds(layer: Layer, { x, y, width, height }: Place, part: number) {
  const age = within(part, 0.4, 0.8);
  if (age <= 0 || age >= 1) return;
  const size = Math.max(width, height);
  const [cx, cy] = [x + width / 2, y + height * 0.4];
  if (age < 0.15) glow(layer, cx, cy, size * 0.6, [255, 255, 255], 0.9);
  for (let i = 0; i < 60; i++) {
    const turn = scattered(i) * 2 * Math.PI;
    // The root throws the shreds out fast and then slows them, while the square lets them fall
    // ever faster: at age 0.25 they are half of the way out and have fallen 0.09 of `size`.
    const far = size * (0.3 + scattered(i * 3.3)) * age ** 0.5;
    const fallen = size * 1.4 * age * age;
    glow(
      layer,
      cx + Math.cos(turn) * far,
      cy + Math.sin(turn) * far + fallen,
      size * 0.035,
      [226, 44, 44],
      1 - age ** 3,
    );
  }
}
