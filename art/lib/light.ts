/*
 * Paints pictures in linear light and turns them into pixels. SVG drawings are rendered to masks
 * and colours, `paint` and `shine` lay these into the float array of a `LightCanvas`, and `rays`
 * and `bloom` then spread what is already bright there. `printed` or `develop` finally squeezes
 * the unlimited light into bytes through one film curve, without changing the canvas. Effects work
 * on the light present when they are called, so the order of calls decides the picture. Distances
 * are in picture widths on both axes, so the same numbers work at any resolution.
 */
import { Resvg } from '@resvg/resvg-js';
import sharp from 'sharp';
import { removePartsOutsidePicture } from '../covers/removePartsOutsidePicture';
import { linearToSrgb, srgbToLinear } from './colour';

/** Red, green and blue in linear light: twice the number is twice as bright. */
export type LinearColour = [number, number, number];
/** For each pixel, how much of it is covered, from 0 to 1. */
export type PixelMask = Float32Array;

/**
 * Expects `#` and six hex digits. `strength` multiplies after the change to linear light, so
 * results above 1 are possible and useful for glowing things.
 */
export function toLinearColour(hex: string, strength = 1): LinearColour {
  const part = (at: number) => srgbToLinear(Number.parseInt(hex.slice(at, at + 2), 16) / 255) * strength;
  return [part(1), part(3), part(5)];
}

/**
 * Gives the amount of light that the film curve would turn into this byte. The value must round to
 * 0 to 255.
 */
export const pixelToLight = (value: number) => EXPOSED[Math.round(value)]!;
/**
 * Solves the film curve backwards: for the brightness `seen`, the curve becomes a quadratic in the
 * light, and this is its root that isn't negative. Byte 0 gives 0. The cap of 0.995 holds white at
 * about 6.3 instead of about 7.2. This runs while the module loads, so it can't call `clamp`, a
 * constant that is set further down.
 */
const EXPOSED = Float32Array.from({ length: 256 }, (_, value) => {
  const seen = Math.min(0.995, srgbToLinear(value / 255));
  const [a, b, c] = [2.51 - 2.43 * seen, 0.03 - 0.59 * seen, -0.14 * seen];
  return (-b + Math.sqrt(b * b - 4 * a * c)) / (2 * a);
});

/** This uses a binary search, because it runs for every pixel. */
function findPixelValue(amount: number) {
  // The search needs the table to rise from start to end. It finds the first entry that isn't
  // below `amount`; amounts beyond either end give 0 or 255.
  let [low, high] = [0, 255];
  while (low < high) {
    const middle = (low + high) >> 1;
    if (EXPOSED[middle]! < amount) low = middle + 1;
    else high = middle;
  }
  // Picks the nearer of the two neighbouring entries, which rounds to the closest light and not
  // always upwards.
  return low && amount - EXPOSED[low - 1]! < EXPOSED[low]! - amount ? low - 1 : low;
}

/**
 * Rises steeply in the dark and flattens towards white: light 1 gives about 0.80, and very strong
 * light is cut at 1. Callers raise negative light to 0 first.
 */
const applyFilmToneCurve = (x: number) => clamp((x * (2.51 * x + 0.03)) / (x * (2.43 * x + 0.59) + 0.14));

/**
 * The result runs from 0 to 255 and isn't rounded.
 */
export const lightToPixel = (amount: number) => linearToSrgb(applyFilmToneCurve(Math.max(0, amount))) * 255;

export const mixLinearColours = (a: LinearColour, b: LinearColour, t: number): LinearColour => [
  a[0] + (b[0] - a[0]) * t,
  a[1] + (b[1] - a[1]) * t,
  a[2] + (b[2] - a[2]) * t,
];

export const dimLight = (tone: LinearColour, part: number): LinearColour => [
  tone[0] * part,
  tone[1] * part,
  tone[2] * part,
];

export const clamp = (value: number, low = 0, high = 1) => Math.min(high, Math.max(low, value));

/**
 * `from` may be larger than `to`, in which case the result falls as `value` grows. The two must
 * differ, or the division can give NaN.
 */
export function smoothstep(from: number, to: number, value: number) {
  const t = clamp((value - from) / (to - from));
  return t * t * (3 - 2 * t);
}

/** Random numbers that are the same for the same seed. */
export function dice(seed: number) {
  // State 0 is replaced by 1, so seeds 0 and 1 give the same numbers.
  let state = seed >>> 0 || 1;
  return () => {
    state = (state + 0x6d2b79f5) >>> 0;
    let t = Math.imul(state ^ (state >>> 15), 1 | state);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
}

/**
 * Hashes a whole-numbered grid point to a fixed value from 0 to 1. `Math.imul` keeps the products
 * within 32 bits, so the same point gives the same value on each call.
 */
function lattice(x: number, y: number, seed: number) {
  let h = (Math.imul(x, 374761393) + Math.imul(y, 668265263) + Math.imul(seed, 2147483647)) | 0;
  h = Math.imul(h ^ (h >>> 13), 1274126177);
  return ((h ^ (h >>> 16)) >>> 0) / 4294967295;
}

export function noise(x: number, y: number, seed = 0) {
  const [ix, iy] = [Math.floor(x), Math.floor(y)];
  const [fx, fy] = [x - ix, y - iy];
  // These curves are flat at both ends of a cell, so neighbouring cells join without a visible
  // crease.
  const [sx, sy] = [fx * fx * fx * (fx * (fx * 6 - 15) + 10), fy * fy * fy * (fy * (fy * 6 - 15) + 10)];
  const top = lattice(ix, iy, seed) * (1 - sx) + lattice(ix + 1, iy, seed) * sx;
  const low = lattice(ix, iy + 1, seed) * (1 - sx) + lattice(ix + 1, iy + 1, seed) * sx;
  return top * (1 - sy) + low * sy;
}

/**
 * Adds layers of noise, each about twice as fine and half as strong as the one before. Dividing by
 * the summed strengths (0.875 for three layers) keeps the result within 0 to 1. It needs at least
 * one octave.
 */
export function fractalNoise(x: number, y: number, seed = 0, octaves = 5) {
  let [sum, size, scale, whole] = [0, 0.5, 1, 0];
  for (let i = 0; i < octaves; i++) {
    sum += noise(x * scale, y * scale, seed + i * 17) * size;
    whole += size;
    size *= 0.5;
    // A factor slightly off 2 keeps the grids of the layers from lining up.
    scale *= 2.03;
  }
  return sum / whole;
}

/** 1000 units of the drawing are one picture width. */
export function renderPixels(drawing: string, width: number, height: number): Buffer {
  // A picture of 1600 by 900 pixels is 562.5 units high. No system fonts are loaded, so lettering
  // has to arrive as paths.
  const high = (height / width) * 1000;
  const text = `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width}" height="${height}" viewBox="0 0 1000 ${high}">${removePartsOutsidePicture(drawing, high)}</svg>`;
  return new Resvg(text, { font: { loadSystemFonts: false } }).render().pixels;
}

interface View {
  x: number;
  y: number;
  size: number;
}

/** Picture in linear light. Both coordinates are in picture widths, so x runs from 0 to 1. */
export class LightCanvas {
  /**
   * Three floats per pixel, row by row, starting black. Values may go far above 1 until the
   * picture is printed or developed.
   */
  readonly data: Float32Array;
  /** Skips all lighting, for callers that need only outlines. */
  readonly isPlain: boolean = false;
  view?: View;
  /** Changes each drawing before it is painted, for example turns it. */
  transform?: (drawing: string) => string;

  constructor(
    readonly width: number,
    readonly height: number,
  ) {
    this.data = new Float32Array(width * height * 3);
  }

  /** Height of the picture, in widths. */
  get depth() {
    return this.height / this.width;
  }

  /** Returns the index of the pixel; `x` and `y` are in picture widths. */
  pixelAt(x: number, y: number) {
    // y is multiplied by the width too. At 1000 by 600 pixels, (0.5, 0.25) is pixel 250 * 1000 +
    // 500 = 250500. Positions past the right or bottom side use the last pixel, but negative ones
    // aren't caught.
    const { width, height } = this;
    return Math.min(height - 1, Math.floor(y * width)) * width + Math.min(width - 1, Math.floor(x * width));
  }

  /**
   * Calls `value` with the centre of each pixel, hence the added 0.5.
   */
  mask(value: (x: number, y: number) => number): PixelMask {
    const mask = new Float32Array(this.width * this.height);
    for (let row = 0, i = 0; row < this.height; row++)
      for (let column = 0; column < this.width; column++, i++)
        mask[i] = value((column + 0.5) / this.width, (row + 0.5) / this.width);
    return mask;
  }

  /**
   * Keeps the highest cover at each pixel instead of adding, so overlapping masks don't go above
   * 1.
   */
  united(masks: readonly PixelMask[]): PixelMask {
    const all = new Float32Array(this.width * this.height);
    for (const mask of masks) for (let i = 0; i < all.length; i++) if (mask[i]! > all[i]!) all[i] = mask[i]!;
    return all;
  }

  /**
   * Mixes the colour over what is there, like opaque paint. The amount stops at 1 so that it can't
   * overshoot the colour.
   */
  paint(mask: PixelMask | null, colour: LinearColour | ((x: number, y: number) => LinearColour), opacity = 1) {
    this.each(mask, opacity, colour, (below, above, amount) => below + (above - below) * Math.min(1, amount));
  }

  /**
   * Adds light on top of what is there and has no upper limit, so repeated calls get brighter.
   */
  shine(mask: PixelMask | null, colour: LinearColour | ((x: number, y: number) => LinearColour), strength = 1) {
    this.each(mask, strength, colour, (below, above, amount) => below + above * amount);
  }

  /**
   * Without a mask, the whole picture is covered. A colour function runs once per covered pixel,
   * before that pixel changes, so it can still read the old light there.
   */
  private each(
    mask: PixelMask | null,
    amount: number,
    colour: LinearColour | ((x: number, y: number) => LinearColour),
    meet: (below: number, above: number, amount: number) => number,
  ) {
    for (let row = 0, i = 0; row < this.height; row++) {
      for (let column = 0; column < this.width; column++, i++) {
        const seen = (mask ? mask[i]! : 1) * amount;
        // Skips pixels with almost no cover, which also saves calling a costly colour function for
        // them.
        if (seen <= 0.0005) continue;
        const now =
          typeof colour === 'function' ? colour((column + 0.5) / this.width, (row + 0.5) / this.width) : colour;
        for (let c = 0; c < 3; c++) this.data[i * 3 + c] = meet(this.data[i * 3 + c]!, now[c]!, seen);
      }
    }
  }

  /** Subclasses override this to learn that everything below `y` is now covered by water. */
  flooded(_y: number) {}

  poured(_mask: PixelMask) {}

  /** Renders a drawing as a mask; 1000 units of the drawing are one picture width. */
  shape(drawing: string): PixelMask {
    // `transform` runs before parts outside the picture are removed, so a drawing may be moved
    // into view. Just the alpha byte is kept, so the drawing's colours don't matter here.
    const pixels = renderPixels(this.transform?.(drawing) ?? drawing, this.width, this.height);
    const mask = new Float32Array(this.width * this.height);
    for (let i = 0; i < mask.length; i++) mask[i] = pixels[i * 4 + 3]! / 255;
    return mask;
  }

  drawing(text: string): { colour: Float32Array; mask: PixelMask } {
    const pixels = renderPixels(this.transform?.(text) ?? text, this.width, this.height);
    const mask = new Float32Array(this.width * this.height);
    const colour = new Float32Array(mask.length * 3);
    for (let i = 0; i < mask.length; i++) {
      const alpha = pixels[i * 4 + 3]! / 255;
      mask[i] = alpha;
      // The renderer's colours are already multiplied by alpha, so this divides it out again. Red
      // 64 at alpha 128 becomes 0.5 before the change to linear light. Empty pixels stay black and
      // avoid a division by 0.
      if (alpha)
        for (let c = 0; c < 3; c++) colour[i * 3 + c] = srgbToLinear(Math.min(1, pixels[i * 4 + c]! / 255 / alpha));
    }
    return { colour, mask };
  }

  /** The radius is in picture widths. */
  blur(mask: PixelMask, radius: number): PixelMask {
    // Three rounds of box blur come close to a Gaussian blur. A radius of 0.03 at 1000 pixels
    // gives a reach of 18. The reach is at least 1, so even radius 0 softens a little.
    const reach = Math.max(1, Math.round(radius * this.width * 0.6));
    let result = mask;
    for (let pass = 0; pass < 3; pass++) result = this.box(this.box(result, reach, true), reach, false);
    return result;
  }

  private box(from: PixelMask, reach: number, across: boolean): PixelMask {
    const to = new Float32Array(from.length);
    // One loop serves both directions: `step` leads to the next pixel in a line and `jump` to the
    // next line.
    const [lines, length, step, jump] = across
      ? [this.height, this.width, 1, this.width]
      : [this.width, this.height, this.width, 1];
    for (let line = 0; line < lines; line++) {
      const start = line * jump;
      let sum = 0;
      for (let i = -reach; i <= reach; i++) sum += from[start + clamp(i, 0, length - 1) * step]!;
      for (let i = 0; i < length; i++) {
        to[start + i * step] = sum / (2 * reach + 1);
        // The sum slides along by adding the pixel that enters and dropping the one that leaves,
        // so a wide blur costs no more than a narrow one. Past the ends, the outermost pixel is
        // repeated, which keeps the borders from darkening.
        sum += from[start + Math.min(length - 1, i + reach + 1) * step]! - from[start + Math.max(0, i - reach) * step]!;
      }
    }
    return to;
  }

  /**
   * Positive values move the mask right and down, in whole pixels. Uncovered strips repeat the
   * border pixels.
   */
  shift(mask: PixelMask, dx: number, dy: number): PixelMask {
    const [mx, my] = [Math.round(dx * this.width), Math.round(dy * this.width)];
    const moved = new Float32Array(mask.length);
    for (let y = 0; y < this.height; y++) {
      const from = clamp(y - my, 0, this.height - 1) * this.width;
      for (let x = 0; x < this.width; x++) moved[y * this.width + x] = mask[from + clamp(x - mx, 0, this.width - 1)]!;
    }
    return moved;
  }

  /**
   * `dx` and `dy` point towards the light; their length doesn't matter, and 1 replaces a length of
   * 0.
   */
  rim(mask: PixelMask, dx: number, dy: number, width = 0.012): PixelMask {
    const length = Math.hypot(dx, dy) || 1;
    // Moves a softened copy away from the light. What the copy leaves uncovered is the edge that
    // faces the light, and it gets full strength where the copy covers a third or less.
    const behind = this.blur(this.shift(mask, (-dx / length) * width, (-dy / length) * width), width * 0.5);
    const edge = new Float32Array(mask.length);
    for (let i = 0; i < mask.length; i++) edge[i] = mask[i]! * clamp((1 - behind[i]!) * 1.5);
    return edge;
  }

  rays(x: number, y: number, colour: LinearColour, strength = 1, threshold = 0.35) {
    // Works at a third of the size, because each small pixel takes 60 samples.
    const [w, h] = [Math.ceil(this.width / 3), Math.ceil(this.height / 3)];
    const bright = new Float32Array(w * h);
    for (let row = 0; row < h; row++) {
      for (let column = 0; column < w; column++) {
        const i = (Math.min(this.height - 1, row * 3) * this.width + Math.min(this.width - 1, column * 3)) * 3;
        const value = (this.data[i]! + this.data[i + 1]! + this.data[i + 2]!) / 3;
        bright[row * w + column] = clamp(value - threshold, 0, 2);
      }
    }
    const [cx, cy] = [x * w, y * w];
    const beams = new Float32Array(w * h);
    const steps = 60;
    for (let row = 0; row < h; row++) {
      for (let column = 0; column < w; column++) {
        let sum = 0;
        for (let step = 0; step < steps; step++) {
          // Walks from the pixel towards the source, up to about 84% of the way, and counts far
          // samples less. Samples outside the picture add nothing, yet the sum is still divided by
          // 60.
          const t = (step / steps) * 0.85;
          const sx = Math.round(column + (cx - column) * t);
          const sy = Math.round(row + (cy - row) * t);
          if (sx >= 0 && sy >= 0 && sx < w && sy < h) sum += bright[sy * w + sx]! * (1 - t * 0.5);
        }
        beams[row * w + column] = sum / steps;
      }
    }
    const sample = (px: number, py: number) => beams[clamp(py, 0, h - 1) * w + clamp(px, 0, w - 1)]!;
    // Enlarges the small picture by mixing its four nearest cells, since plain copying would show
    // blocks.
    const grown = this.mask((u, v) => {
      const [px, py] = [u * w - 0.5, v * w - 0.5];
      const [ix, iy] = [Math.floor(px), Math.floor(py)];
      const [fx, fy] = [px - ix, py - iy];
      return (
        (sample(ix, iy) * (1 - fx) + sample(ix + 1, iy) * fx) * (1 - fy) +
        (sample(ix, iy + 1) * (1 - fx) + sample(ix + 1, iy + 1) * fx) * fy
      );
    });
    this.shine(grown, colour, strength);
  }

  bloom(strength = 0.5, radius = 0.03, threshold = 0.6) {
    for (let c = 0; c < 3; c++) {
      const channel = new Float32Array(this.width * this.height);
      // Light above the threshold spreads, capped at 4 so that one very bright spot can't flood
      // the picture. The channels are handled separately, so the glow keeps its colour.
      for (let i = 0; i < channel.length; i++) channel[i] = clamp(this.data[i * 3 + c]! - threshold, 0, 4);
      const near = this.blur(channel, radius);
      const far = this.blur(channel, radius * 3.5);
      for (let i = 0; i < channel.length; i++)
        this.data[i * 3 + c] = this.data[i * 3 + c]! + (near[i]! * 0.6 + far[i]! * 0.5) * strength;
    }
  }

  /** Returns three bytes per pixel. Video frames use this instead of `develop`, whose colour correction is slow. */
  printed(): Buffer {
    // The buffer starts with arbitrary bytes, which is fine because the loop writes each one.
    const pixels = Buffer.allocUnsafe(this.data.length);
    for (let i = 0; i < pixels.length; i++) pixels[i] = findPixelValue(this.data[i]!);
    return pixels;
  }

  /**
   * Darkens the corners in linear light, then applies the film curve, saturation, contrast and
   * grain. It returns a sharp image that the caller still has to encode.
   */
  async develop({ contrast = 1.08, saturation = 1.1, vignette = 0.35, grain = 0.016 } = {}) {
    const pixels = Buffer.alloc(this.width * this.height * 3);
    // The fixed seed gives the same grain each time.
    const random = dice(7);
    const film = (value: number) => applyFilmToneCurve(Math.max(0, value));
    for (let row = 0, i = 0; row < this.height; row++) {
      for (let column = 0; column < this.width; column++, i++) {
        const [u, v] = [column / this.width - 0.5, row / this.height - 0.5];
        // Distance is measured in shares of width and height, so the darkening follows the
        // picture's shape. By default, corners keep about 67% of their light.
        const shade = 1 - vignette * smoothstep(0.25, 0.78, Math.hypot(u, v));
        const rgb = [0, 1, 2].map(c => film(this.data[i * 3 + c]! * shade));
        const grey = rgb[0]! * 0.21 + rgb[1]! * 0.72 + rgb[2]! * 0.07;
        // Two random numbers make small specks more common than strong ones. All three channels
        // share the speck, so the grain has no colour.
        const speck = (random() + random() - 1) * grain;
        for (let c = 0; c < 3; c++) {
          const full = linearToSrgb(clamp(grey + (rgb[c]! - grey) * saturation));
          // Contrast turns around 0.45, which stays unchanged, while 0.95 becomes 0.99.
          pixels[i * 3 + c] = Math.round(clamp((full - 0.45) * contrast + 0.45 + speck) * 255);
        }
      }
    }
    return sharp(pixels, { raw: { width: this.width, height: this.height, channels: 3 } });
  }
}
