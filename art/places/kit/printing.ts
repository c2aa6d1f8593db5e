/*
 * Turns the three layers of a place drawing into one picture that looks printed. The layers are
 * rendered separately at the same width, then combined pixel by pixel: shadows and lights are
 * compared with a screen pattern, pen lines are found from colour steps, and inks and paper grain
 * are added last. The noise tiles behind the patterns are costly, so they are built at the first
 * print and shared by later ones.
 */
import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import { parseHexColour } from '../../lib/colour';
import { dice } from '../../lib/light';
import { wrapInSvg } from '../../lib/svg';
import { PLACE_HEIGHT, PLACE_WIDTH, type PlaceDrawingLayers } from './placeDrawing';

export interface PrintStyle {
  screen: 'grain' | 'dots' | 'lines' | 'hatch' | 'brush' | 'weave';
  /** Distance between dots or lines, in thousandths of the picture's width. */
  size?: number;
  angle?: number;
  /** How strongly a shadow is broken into dots or lines: 0 is a smooth shadow, 1 has only dots. */
  rough?: number;
  shadow: string;
  inks?: string[];
  /**
   * Share of the way from a pixel's own colour to the ink for its brightness: 0 keeps the colour,
   * 1 leaves only ink.
   */
  pull?: number;
  /** Maximum offset of a line from its original position, in thousandths of the picture's width. */
  stray?: number;
  pen?: string;
  paper?: number;
}

/**
 * Must stay a power of two, because coordinates are wrapped with `& (TILE - 1)`.
 */
const TILE = 512;

/** The values are evenly distributed, so that a threshold of 0.3 selects exactly 30 % of the picture. */
function createUniformNoise(soft: number, seed: number, stretch = 1): Float32Array {
  const random = dice(seed);
  let noise = Float32Array.from({ length: TILE * TILE }, () => random());
  // Each pass adds up neighbours across the tile's edges, so that repeats show no seam. The sums
  // are not averaged, since only their order counts later. With 24 passes of seven cells they grow
  // about 2e20 times, which a 32-bit float can still hold.
  for (let pass = 0; pass < soft; pass++) {
    const next = new Float32Array(noise.length);
    for (let y = 0; y < TILE; y++)
      for (let x = 0; x < TILE; x++) {
        let sum = 0;
        for (let i = -stretch; i <= stretch; i++) sum += noise[y * TILE + ((x + i + TILE) % TILE)]!;
        sum += noise[((y + 1) % TILE) * TILE + x]! + noise[((y + TILE - 1) % TILE) * TILE + x]!;
        next[y * TILE + x] = sum;
      }
    noise = next;
  }
  // Replacing each value by its rank gives even steps from 0 to just below 1. The order must be
  // complete before the first value is overwritten.
  const order = Array.from(noise.keys()).sort((a, b) => noise[a]! - noise[b]!);
  for (const [rank, i] of order.entries()) noise[i] = rank / noise.length;
  return noise;
}

let tiles: Record<'fine' | 'wide' | 'brush', Float32Array> | undefined;
const noises = () => {
  tiles ??= {
    fine: createUniformNoise(1, 5),
    wide: createUniformNoise(24, 9, 2),
    brush: createUniformNoise(2, 13, 14),
  };
  return tiles;
};

/**
 * Triangle wave: 1 at whole numbers, 0 halfway between, 0.5 at 0.25. The second remainder brings
 * negative `t` into the range from 0 to 1.
 */
const wave = (t: number) => Math.abs((((t % 1) + 1) % 1) * 2 - 1);

function screenOf({ screen, size = 7, angle = 30 }: PrintStyle, width: number) {
  const { fine, wide, brush } = noises();
  const step = (size * width) / PLACE_WIDTH;
  const turn = (angle * Math.PI) / 180;
  // Dividing by the step makes `u` and `v` count dots or lines instead of pixels.
  const [cos, sin] = [Math.cos(turn) / step, Math.sin(turn) / step];
  const at = (tile: Float32Array, x: number, y: number) => tile[(y & (TILE - 1)) * TILE + (x & (TILE - 1))]!;
  return (x: number, y: number) => {
    if (screen === 'grain') return at(fine, x, y);
    if (screen === 'brush') return at(brush, x >> 1, y >> 1);
    const [u, v] = [x * cos + y * sin, y * cos - x * sin];
    if (screen === 'dots') return (wave(u) + wave(v)) / 2;
    if (screen === 'weave') return (Math.floor(u) + Math.floor(v)) % 2 ? wave(u) : wave(v);
    const stray = at(wide, x >> 3, y >> 3) * 1.6;
    const first = wave(v + stray);
    // The crossing lines of a hatch start at 0.45, so they only fill the gaps where the first
    // lines are at their weakest.
    return screen === 'lines' ? first : Math.min(first * 0.55, 0.45 + wave(u + stray) * 0.55);
  };
}

const pixelsOf = (drawing: string, width: number) =>
  new Resvg(wrapInSvg(PLACE_WIDTH, PLACE_HEIGHT, drawing), {
    fitTo: { mode: 'width', value: width },
    font: { loadSystemFonts: false },
  }).render().pixels;

/**
 * Table from brightness to ink, blended between neighbours. With three inks, 0 gives the first,
 * 255 the last and 127.5 would be the middle one. It needs at least two inks, or the index becomes
 * negative.
 */
function inkwell(inks: string[]) {
  const tones = inks.map(parseHexColour);
  return Array.from({ length: 256 }, (_, value) => {
    const at = (value / 255) * (tones.length - 1);
    const i = Math.min(tones.length - 2, Math.floor(at));
    return [0, 1, 2].map(c => tones[i]![c]! + (tones[i + 1]![c]! - tones[i]![c]!) * (at - i));
  });
}

export function printPlaceDrawing(
  { drawing, dark, light, inks: own }: PlaceDrawingLayers,
  manner: PrintStyle,
  width: number,
) {
  const height = Math.round((width * PLACE_HEIGHT) / PLACE_WIDTH);
  const [base, shade, glow] = [pixelsOf(drawing, width), pixelsOf(dark, width), pixelsOf(light, width)];
  const { rough = 0.24, stray = 0.6, paper = 0.03, pull = 0.3, pen } = manner;
  const { fine, wide } = noises();
  const screen = screenOf(manner, width);
  const shadow = parseHexColour(manner.shadow).map(value => value / 255);
  const inks = own ?? manner.inks;
  const well = inks && inkwell(inks);
  const line = pen && parseHexColour(pen);
  // Byte offsets to the pixels compared for pen lines. At a width of 840 they lie two pixels to
  // the right and two rows down; below 210 both are 0, so no lines appear.
  const [aside, below] = [Math.round(width / 420) * 4, Math.round(width / 420) * width * 4];
  const out = Buffer.alloc(width * height * 3);
  const reach = (stray * width * 2) / PLACE_WIDTH;
  // With `rough` at 0.24, an amount of 0.5 becomes 0.62 where the threshold is 0.3, and 0.38 where
  // it is 0.9.
  const through = (amount: number, threshold: number) => {
    if (amount <= 0.004) return 0;
    // Very light shadows get no dots, or the edge of the shadow would be visible as a line.
    const hard = Math.min(1, amount * 10, Math.max(0, (amount - threshold) * 2.5 + 0.5));
    return amount + (hard - amount) * rough;
  };
  for (let y = 0, i = 0; y < height; y++)
    for (let x = 0; x < width; x++, i++) {
      const [a, b] = [((y >> 1) & (TILE - 1)) * TILE, (x >> 1) & (TILE - 1)];
      const dx = Math.round((wide[a + b]! - 0.5) * reach);
      // One noise tile serves both directions; the 200 columns between the two readings keep the
      // offsets from moving together.
      const dy = Math.round((wide[a + ((b + 200) & (TILE - 1))]! - 0.5) * reach);
      const from = (Math.min(height - 1, Math.max(0, y + dy)) * width + Math.min(width - 1, Math.max(0, x + dx))) * 4;
      const threshold = screen(x, y);
      const isDark = through(shade[i * 4 + 3]! / 255, threshold);
      // The reversed threshold puts dots of light into the gaps between the dots of shadow.
      const isLit = through(glow[i * 4 + 3]! / 255, 1 - threshold);
      const tooth = 1 + (fine[a + b]! - 0.5) * paper;
      // Clear pixels get 1, to avoid a division by zero below.
      const alpha = glow[i * 4 + 3]! || 1;
      let edge = 0;
      if (line && from + below + aside < base.length)
        for (const c of [0, 1, 2])
          edge = Math.max(
            edge,
            Math.abs(base[from + c]! - base[from + aside + c]!),
            Math.abs(base[from + c]! - base[from + below + c]!),
          );
      const inked = Math.min(0.85, Math.max(0, (edge - 16) / 30));
      let grey = 0;
      const tones = [0, 1, 2].map(c => {
        const plain = line ? base[from + c]! + (line[c]! - base[from + c]!) * inked : base[from + c]!;
        const dull = plain * (1 - isDark * (1 - shadow[c]!));
        const beam = (glow[i * 4 + c]! / alpha) * isLit;
        const tone = 255 - (255 - dull) * (1 - beam * 0.75) + dull * beam * 0.25;
        // The brightness is summed up while the three tones are calculated, so the ink can only be
        // looked up afterwards.
        grey += tone * [0.3, 0.59, 0.11][c]!;
        return tone;
      });
      const ink = well?.[Math.min(255, Math.max(0, Math.round(grey)))];
      for (let c = 0; c < 3; c++) {
        const tone = ink ? tones[c]! + (ink[c]! - tones[c]!) * pull : tones[c]!;
        out[i * 3 + c] = Math.min(255, Math.max(0, tone * tooth));
      }
    }
  return sharp(out, { raw: { width, height, channels: 3 } });
}
