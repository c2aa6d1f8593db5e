/*
 * Darkens the ground around painted figures and paints clouds of dust and explosions straight into
 * the pixels of a canvas. Positions and sizes are shares of the picture's width, vertically too,
 * so a row is found by multiplying by `width`. Both shadow functions build a strip of ground as a
 * smaller canvas, blur marks on it and multiply the picture by the result, sparing what the masks
 * cover. They therefore need the figures' masks, while the two cloud functions need only a place
 * and their progress.
 */
import { dice, LightCanvas, mixLinearColours, type PixelMask, smoothstep } from '../../../art/lib/light';
import type { Lighting } from '../../../art/lib/lighting';

const SHADOW_LENGTH = 0.3;
const LEAN = 1.15;
const DARK = 0.46;
const SOFT = 0.005;

/**
 * Feet and wheels on the far side are drawn higher. Up to this height above the ground, in picture heights, they still
 * count as touching it.
 */
const AWAY = 0.1;
const TOUCH = 0.007;

/** Without these shadows, things seem to float. */
export function paintContactShadows(canvas: LightCanvas, masks: readonly PixelMask[], foot: number, high: number) {
  // In each column, the search climbs from just below `foot` to the first pixel that is at least
  // half covered. Columns that reach `top` without one get no shadow, so raised parts such as an
  // outstretched arm leave the ground bright.
  const { width, height, data } = canvas;
  if (foot > canvas.depth) return;
  const own = canvas.united(masks);
  const low = Math.min(height - 1, Math.round((foot + 0.012) * width));
  const top = Math.max(0, Math.round((foot - high * AWAY) * width));
  // Room for the blur to run out inside the strip; without it, the shadow would end in a hard
  // edge.
  const margin = Math.ceil(width * TOUCH * 3) + 2;
  const from = Math.max(0, top - margin);
  const ground = new LightCanvas(width, Math.min(height, low + margin) - from);
  const touched = new Float32Array(width * ground.height);
  // At a width of 1000 this gives 4, so a mark is 9 rows high: the row of contact and 4 on either
  // side.
  const thick = Math.max(1, Math.round(width * TOUCH * 0.6));
  for (let x = 0; x < width; x++) {
    let y = low;
    while (y > top && own[y * width + x]! < 0.5) y--;
    if (y <= top) continue;
    for (let row = y - thick; row <= y + thick; row++)
      if (row >= from && row - from < ground.height) touched[(row - from) * width + x] = 1;
  }
  const soft = ground.blur(touched, TOUCH);
  for (let at = 0, i = from * width; at < soft.length; at++, i++) {
    // At full strength 38% of the light remains. The last factor leaves the figures' own pixels as
    // they are.
    const dark = 1 - Math.min(1, soft[at]! * 1.5) * 0.62 * (1 - own[i]!);
    if (dark < 1) for (let k = i * 3; k < i * 3 + 3; k++) data[k] = data[k]! * dark;
  }
}

/**
 * Copies the silhouette row by row onto the ground, flattened and slanted away from the light.
 * With light from behind the shadow falls downwards in the picture, otherwise upwards.
 */
export function paintCastShadow(
  canvas: LightCanvas,
  masks: readonly PixelMask[],
  foot: number,
  { lit, isBacklit }: { lit: Lighting; isBacklit: boolean },
) {
  const { width, height, data } = canvas;
  const own = canvas.united(masks);
  const line = Math.min(height - 1, Math.round((foot - 0.006) * width));
  const side = lit.from === 'left' ? 1 : -1;
  const way = isBacklit ? 1 : -1;
  // Keeps the rows inside the picture and the shadow within 30% of its height.
  const reach = Math.min(isBacklit ? height - 1 - line : line, Math.round(height * 0.3));
  const margin = Math.ceil(width * SOFT * 2) + 4;
  const top = Math.max(0, (isBacklit ? line : line - reach) - margin);
  const ground = new LightCanvas(width, Math.min(height, (isBacklit ? line + reach : line) + margin) - top);
  const fallen = new Float32Array(width * ground.height);
  for (let step = 0; step < reach; step++) {
    // Step 40 takes the row 133 above the line and moves it 46 pixels aside. With a reach of 100
    // it keeps 0.7 of its strength.
    const from = line - Math.round(step / SHADOW_LENGTH);
    if (from < 0) break;
    const row = line + way * step - top;
    const aside = Math.round(step * LEAN) * side;
    const fading = 1 - (0.75 * step) / reach;
    for (let x = 0; x < width; x++) {
      const source = x - aside;
      if (source >= 0 && source < width) fallen[row * width + x] = own[from * width + source]! * fading;
    }
  }
  const soft = ground.blur(fallen, SOFT);
  for (let at = 0, i = top * width; at < soft.length; at++, i++) {
    const dark = 1 - soft[at]! * DARK * (1 - own[i]!);
    if (dark < 1) for (let k = i * 3; k < i * 3 + 3; k++) data[k] = data[k]! * dark;
  }
}

/** Clouds of dust that roll to both sides and fade; `part` is their progress from 0 to 1. */
export function paintDust(canvas: LightCanvas, { x, foot, wide }: Record<'x' | 'foot' | 'wide', number>, part: number) {
  const random = dice(5);
  // The colour of the ground is read before anything is painted, so the dust takes on its tone.
  const at = canvas.pixelAt(Math.min(0.99, Math.max(0, x)), Math.min(canvas.depth - 0.01, foot)) * 3;
  const [r, g, b] = canvas.data.subarray(at, at + 3);
  const tone = mixLinearColours([r!, g!, b!], [0.9, 0.85, 0.78], 0.55);
  const clouds = Array.from({ length: 14 }, (_, i) => ({
    cx: x + (i % 2 ? 1 : -1) * wide * (0.2 + random() * 0.3 + part * (0.2 + random() * 0.4)),
    cy: foot - wide * part * random() * 0.16,
    size: wide * (0.06 + random() * 0.07) * (0.5 + part),
  }));
  // The densest cloud counts at each point, so overlapping clouds don't add up.
  const mask = canvas.mask((u, v) =>
    clouds.reduce((max, { cx, cy, size }) => Math.max(max, smoothstep(1, 0.55, Math.hypot(u - cx, v - cy) / size)), 0),
  );
  canvas.paint(mask, tone, 0.85 * (1 - part) ** 0.7);
}

/** A flash, then fire that turns into rising smoke; `part` is their progress from 0 to 1. */
export function paintExplosion(canvas: LightCanvas, { x, y, size }: Record<'x' | 'y' | 'size', number>, part: number) {
  const random = dice(9);
  // Growth is fast at first: halfway through, the clouds have 94% of their spread.
  const grown = 1 - (1 - part) ** 4;
  const clouds = Array.from({ length: 22 }, () => {
    const [turn, far] = [random() * 2 * Math.PI, random() ** 0.6 * size * 0.62 * grown];
    const radius = size * (0.12 + random() * 0.14) * (0.5 + grown);
    return { cx: x + Math.cos(turn) * far, cy: y + Math.sin(turn) * far * 0.8 - size * 0.35 * part, radius };
  });
  // A smaller share shrinks the same clouds around their centres, which keeps the fire inside the
  // smoke.
  const puffs = (share: number) =>
    canvas.mask((u, v) =>
      clouds.reduce(
        (max, { cx, cy, radius }) => Math.max(max, smoothstep(1, 0.5, Math.hypot(u - cx, v - cy) / (radius * share))),
        0,
      ),
    );
  canvas.paint(canvas.blur(puffs(1), size * 0.07), [0.2, 0.19, 0.2], 0.9 * (1 - part) ** 0.5);
  // Fire is full up to 0.12, half at 0.27 and gone from 0.42 on; the smoke lasts until 1.
  const fire = 1 - smoothstep(0.12, 0.42, part);
  if (fire) {
    canvas.paint(puffs(0.8), [1, 0.28, 0.03], fire);
    canvas.paint(canvas.blur(puffs(0.5), size * 0.05), [1.4, 0.95, 0.3], fire);
  }
  const flash = 1 - smoothstep(0, 0.16, part);
  if (flash)
    canvas.shine(
      canvas.mask((u, v) => smoothstep(size * 1.6, 0, Math.hypot(u - x, v - y))),
      [1.6, 1.3, 0.8],
      flash,
    );
}
