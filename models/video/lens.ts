import { LIGHTNING_DURATION, LIGHTNING_START_TIMES } from '../artist/lightningTimes';
import type { PictureLighting } from './pictureLighting';
import type { LightEffect, SceneryMovement } from './videoEffects';

/** Pixels of a picture (three bytes each); the visible frame begins at `left` and `top`. */
export interface VideoPictureLayer {
  data: Buffer;
  width: number;
  height: number;
  left: number;
  top: number;
}

interface Look {
  /** Visible share of the picture's width. `x` and `y` are the distance from its centre, as shares of its size. */
  zoom: number;
  x: number;
  y: number;
  stirs: readonly SceneryMovement[];
  light?: { name: LightEffect; part: number };
  lighting?: PictureLighting;
  time: number;
  /** Length of the video in seconds. Movements become weaker towards its end. */
  total: number;
}

const turns = (total: number, period: number) => (2 * Math.PI * Math.max(1, Math.round(total / period))) / total;
const bell = (value: number, middle: number, width: number) => Math.exp(-(((value - middle) / width) ** 2));
const above = (value: number, from: number, to: number) => Math.min(1, Math.max(0, (value - from) / (to - from)));

/**
 * Returns how far a point moves, for example on water, as a share of the frame. It doesn't move at the beginning and at
 * the end.
 */
function pushed(stir: SceneryMovement, u: number, v: number, { time, total }: Look): [number, number] {
  const wave = (phase: number, period: number) => Math.sin(phase + time * turns(total, period)) - Math.sin(phase);
  switch (stir) {
    case 'water': {
      const depth = above(v, 0.55, 0.85);
      return [depth * 0.005 * wave(v * 46, 2.2), depth * 0.004 * wave(u * 17 + v * 30, 2.8)];
    }
    case 'wind': {
      const free = 1 - above(v, 0.7, 1);
      return [free * 0.0028 * wave(u * 9 + v * 6, 2.6), free * 0.0018 * wave(u * 13 + 2, 3.4)];
    }
    case 'breath':
      return [0, bell(u, 0.5, 0.3) * (0.85 - v) * 0.011 * wave(0, 3.6)];
    case 'fire':
      return [0, 0];
  }
}

const DARK = [0.34, 0.4, 0.62];
const BRIGHT = [1.3, 1.16, 0.98];

function getColourFactors({ light, time, total }: Pick<Look, 'light' | 'time' | 'total'>): number[] {
  if (!light) return [1, 1, 1];
  if (light.name === 'lightning') {
    // Lightning flashes only a few times and softly, because flicker can trigger seizures.
    // The first flash is left out, because the video begins with the unchanged picture.
    const flash = LIGHTNING_START_TIMES.slice(1).reduce((sum, at) => sum + bell(light.part, at, LIGHTNING_DURATION), 0);
    return [1 + flash * 0.1, 1 + flash * 0.12, 1 + flash * 0.18].map(
      gain => gain - 0.12 * Math.min(1, time, total - time),
    );
  }
  const end = light.name === 'darker' ? DARK : BRIGHT;
  return end.map(gain => 1 + (gain - 1) * light.part);
}

const MOVEMENT_GRID_SIZE = 36;

/** This runs for every pixel, so it must be fast. */
export function drawLayerIntoFrame(frame: Buffer, width: number, height: number, layer: VideoPictureLayer, look: Look) {
  const { data, width: w, height: h } = layer;
  const { zoom, x, y, stirs, time, total, lighting } = look;
  const nodes = MOVEMENT_GRID_SIZE + 1;
  const xs = new Float32Array(nodes * nodes);
  const ys = new Float32Array(nodes * nodes);
  const gains = new Float32Array(nodes * nodes * 4);
  for (let row = 0, i = 0; row < nodes; row++) {
    for (let column = 0; column < nodes; column++, i++) {
      const [u, v] = [
        0.5 + x + (column / MOVEMENT_GRID_SIZE - 0.5) * zoom,
        0.5 + y + (row / MOVEMENT_GRID_SIZE - 0.5) * zoom,
      ];
      let [dx, dy] = [0, 0];
      for (const stir of stirs) {
        const [across, down] = pushed(stir, u, v, look);
        dx += across;
        dy += down;
      }
      // Coordinates are in pixels, measured from the centre of the first pixel.
      xs[i] = layer.left + (u + dx) * width - 0.5;
      ys[i] = layer.top + (v + dy) * height - 0.5;
      if (lighting) gains.set(lighting.gainsAt(u, v, column / MOVEMENT_GRID_SIZE, row / MOVEMENT_GRID_SIZE), i * 4);
    }
  }
  const [red = 1, green = 1, blue = 1] = getColourFactors(look);
  const beat = (period: number) => Math.sin(time * turns(total, period));
  const glow = stirs.includes('fire') ? 0.16 * (beat(0.9) * 0.5 + beat(0.37) * 0.3 + beat(1.7) * 0.4) : 0;

  const rowX = new Float32Array(nodes);
  const rowY = new Float32Array(nodes);
  const rowGains = new Float32Array(nodes * 4);
  for (let row = 0, i = 0; row < height; row++) {
    const down = ((row + 0.5) / height) * MOVEMENT_GRID_SIZE;
    const top = Math.min(MOVEMENT_GRID_SIZE - 1, Math.floor(down));
    const part = down - top;
    for (let column = 0; column < nodes; column++) {
      const at = top * nodes + column;
      rowX[column] = xs[at]! + (xs[at + nodes]! - xs[at]!) * part;
      rowY[column] = ys[at]! + (ys[at + nodes]! - ys[at]!) * part;
      for (let c = 0; lighting && c < 4; c++) {
        const gain = gains[at * 4 + c]!;
        rowGains[column * 4 + c] = gain + (gains[(at + nodes) * 4 + c]! - gain) * part;
      }
    }
    for (let column = 0; column < width; column++, i += 3) {
      const across = ((column + 0.5) / width) * MOVEMENT_GRID_SIZE;
      const field = Math.min(MOVEMENT_GRID_SIZE - 1, across | 0);
      const share = across - field;
      const px = Math.min(w - 1, Math.max(0, rowX[field]! + (rowX[field + 1]! - rowX[field]!) * share));
      const py = Math.min(h - 1, Math.max(0, rowY[field]! + (rowY[field + 1]! - rowY[field]!) * share));
      const [left, upper] = [px | 0, py | 0];
      const [fx, fy] = [px - left, py - upper];
      const a = (upper * w + left) * 3;
      const b = left < w - 1 ? a + 3 : a;
      const c = upper < h - 1 ? a + w * 3 : a;
      const d = c + b - a;
      const s = fx * fy;
      const q = fx - s;
      const r = fy - s;
      const p = 1 - fx - r;
      let one = data[a]! * p + data[b]! * q + data[c]! * r + data[d]! * s;
      let two = data[a + 1]! * p + data[b + 1]! * q + data[c + 1]! * r + data[d + 1]! * s;
      let three = data[a + 2]! * p + data[b + 2]! * q + data[c + 2]! * r + data[d + 2]! * s;
      if (glow && one > three) {
        // Fire flickers, so only bright pixels with a warm colour change their brightness.
        const shine = 1 + (glow * (one - three) * one) / 32_000;
        one *= shine;
        two *= shine;
        three *= shine;
      }
      if (lighting) {
        const from = field * 4;
        const [to, rest] = [from + 4, 1 - share];
        const r1 = rowGains[from]! * rest + rowGains[to]! * share;
        const g1 = rowGains[from + 1]! * rest + rowGains[to + 1]! * share;
        const b1 = rowGains[from + 2]! * rest + rowGains[to + 2]! * share;
        const grey = rowGains[from + 3]! * rest + rowGains[to + 3]! * share;
        const light = one * 0.3 + two * 0.59 + three * 0.11;
        // Bright colours become less bright, so that they keep the colour of the light.
        const soft = 1 / (1 + (Math.max(1, r1, b1) - 1) * (light / 255));
        one = (one + (light - one) * grey) * r1 * soft;
        two = (two + (light - two) * grey) * g1 * soft;
        three = (three + (light - three) * grey) * b1 * soft;
      }
      one *= red;
      two *= green;
      three *= blue;
      frame[i] = one > 255 ? 255 : one + 0.5;
      frame[i + 1] = two > 255 ? 255 : two + 0.5;
      frame[i + 2] = three > 255 ? 255 : three + 0.5;
    }
  }
}
