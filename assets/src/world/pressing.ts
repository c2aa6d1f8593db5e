import sharp from 'sharp';
import { rgb } from '../lib/colour';
import { type Canvas, exposed, pixelsOf, smoothstep } from './light';
import { inkwell, type Manner, noises, screenOf, TILE } from './places/kit/printing';
import { lampFor, planes } from './planes';

export interface Press {
  manner: Manner;
  /** They look to the left; the light comes from there, and has this colour. */
  looksLeft?: boolean;
  key: string;
  /** How dark a shadow is. */
  depth?: number;
  /** How much of the legs stands in the dark, and how much of the light lies on the edge that looks towards it. */
  sinking?: number;
  rim?: number;
}

/** People keep more of their own colours than places do. */
const PULL = 0.6;

/** How bright red, green and blue look. */
const GREY = [0.3, 0.59, 0.11];

/** How bright a place is that no light reaches: what is left of red, green and blue. */
function duskOf(shadow: string, depth: number) {
  const tint = rgb(shadow).map(value => value / 255);
  const strongest = Math.max(...tint, 0.2);
  return tint.map(one => 1 - depth * (0.8 - (0.2 * one) / strongest));
}

/** Somebody as the places of a story are printed: flat colours, one shadow with an edge, and the same paper. */
export function press(
  drawing: string,
  width: number,
  height: number,
  { manner, looksLeft, key, depth = 0.62, sinking = 0.34, rim = 1 }: Press,
): Buffer {
  const [lx, ly] = lampFor(looksLeft);
  const { flat, dark } = planes(drawing, [lx, ly], (height / width) * 1000);
  const [base, shade] = [pixelsOf(flat, width, height), pixelsOf(dark, width, height)];
  const { inks, pull = 0.3, paper = 0.03, stray = 0.6, rough = 0.24 } = manner;
  const { fine, wide } = noises();
  const screen = screenOf(manner, width);
  const [dusk, glow, well] = [duskOf(manner.shadow, depth), rgb(key), inks && inkwell(inks)];
  const reach = (Math.min(1.5, Math.max(0.8, stray)) * width * 2) / 1000;
  const edge = (width * 0.0045) / Math.hypot(lx, ly);
  const [ex, ey] = [Math.round(lx * edge), Math.round(ly * edge)];
  const within = (value: number, end: number) => (value < 0 ? 0 : value >= end ? end - 1 : value);
  const isBeside = (x: number, y: number) =>
    x < 0 || y < 0 || x >= width || y >= height ? 0 : 1 - base[(y * width + x) * 4 + 3]! / 255;
  const out = Buffer.alloc(width * height * 4);
  const tones = [0, 0, 0];
  for (let y = 0, i = 0; y < height; y++) {
    const low = sinking * smoothstep(0.5, 1.1, y / height);
    const high = rim * 0.85 * (1 - smoothstep(0.5, 0.95, y / height));
    for (let x = 0; x < width; x++, i++) {
      const [a, b] = [((y >> 1) & (TILE - 1)) * TILE, (x >> 1) & (TILE - 1)];
      // The edge strays a little, as it does in print.
      const sx = within(x + Math.round((wide[a + b]! - 0.5) * reach), width);
      const sy = within(y + Math.round((wide[a + ((b + 200) & (TILE - 1))]! - 0.5) * reach), height);
      const from = (sy * width + sx) * 4;
      const alpha = base[from + 3]!;
      if (!alpha) continue;
      const threshold = screen(x, y);
      const isLow = low > 0.004 ? low + (within((low - threshold) * 2.5 + 0.5, 2) - low) * rough : 0;
      const isDark = ((shade[from + 3]! - shade[from]!) / 255) * (threshold > 0.72 ? 1 - rough * 0.35 : 1);
      const isRim = high && isBeside(sx + ex, sy + ey) * high;
      const most = Math.max(40, (Math.max(base[from]!, base[from + 1]!, base[from + 2]!) * 255) / alpha);
      let grey = 0;
      for (let c = 0; c < 3; c++) {
        const plain = Math.min(255, (base[from + c]! * 255) / alpha);
        // In its own shadow a colour grows deeper, not grey.
        const own = 1 - dusk[c]! * (0.62 + (0.46 * plain) / most);
        const tone = plain * (1 - isDark * own) * (1 - isLow * own);
        tones[c] = tone + (glow[c]! - tone) * isRim;
        grey += tones[c]! * GREY[c]!;
      }
      const ink = well?.[Math.round(within(grey, 256))];
      const tooth = 1 + (fine[a + b]! - 0.5) * paper;
      for (let c = 0; c < 3; c++) {
        const tone = ink ? tones[c]! + (ink[c]! - tones[c]!) * pull * PULL : tones[c]!;
        out[i * 4 + c] = Math.min(255, Math.round(tone * tooth));
      }
      out[i * 4 + 3] = alpha;
    }
  }
  return out;
}

/** The same as a picture without a ground. */
export const pressed = (drawing: string, width: number, height: number, how: Press) =>
  sharp(press(drawing, width, height, how), { raw: { width, height, channels: 4 } });

/** Prints somebody into a picture; the answer is where they are. */
export function pressOnto(canvas: Canvas, drawing: string, how: Press) {
  const pixels = press(drawing, canvas.width, canvas.height, how);
  const mask = new Float32Array(canvas.width * canvas.height);
  for (let i = 0; i < mask.length; i++) {
    const part = pixels[i * 4 + 3]! / 255;
    if (!part) continue;
    mask[i] = part;
    for (let c = 0; c < 3; c++)
      canvas.data[i * 3 + c] = canvas.data[i * 3 + c]! * (1 - part) + exposed(pixels[i * 4 + c]!) * part;
  }
  return mask;
}
