import sharp from 'sharp';
import { place, svg } from '../../../assets/src/lib/svg';
import { FOOT, WIDE } from './kit';
import type { Layer } from './set';

/** A layer of a place as pixels: drawn once, and seen in each frame from wherever the camera is. */
export interface Sheet {
  far: number;
  width: number;
  height: number;
  /** How high its first row is on the stage, and how many pixels a unit of that has. */
  top: number;
  scale: number;
  /** Alpha, blue, green and red, already multiplied with alpha. */
  pixels: Uint32Array;
}

/** Whatever is far away needs no sharp edges, and half the memory. */
const scaleFor = (far: number, unit: number) => unit * (far > 0.7 ? 0.8 : 1);

/** `unit` is how many pixels a unit of the stage has, and `top` how high the camera looks. */
export async function sheetOf({ drawing, far }: Layer, unit: number, top: number, blur = 0): Promise<Sheet> {
  const scale = scaleFor(far, unit) / (blur && unit > 0.6 ? 2 : 1);
  const width = Math.round(2 * WIDE * scale);
  const height = Math.round((FOOT + top) * scale);
  const whole = svg(2 * WIDE, FOOT + top, place(drawing, { x: WIDE, y: top }));
  const drawn = sharp(Buffer.from(whole), { density: 72 * scale, limitInputPixels: false })
    .ensureAlpha()
    .resize(width, height, { fit: 'fill' })
    .toColourspace('srgb');
  const data = await (blur ? drawn.blur(Math.max(1, blur * scale)) : drawn).raw().toBuffer();
  return trimmed(premultiplied(data), { far, width, height, top: -top, scale: width / (2 * WIDE) });
}

/** Plain pixels as sheets have them. */
export function premultiplied(data: Buffer): Uint32Array {
  const pixels = new Uint32Array(data.buffer, data.byteOffset, data.byteLength / 4);
  for (let i = 0; i < pixels.length; i++) {
    const pixel = pixels[i]!;
    const alpha = pixel >>> 24;
    if (alpha === 255) continue;
    if (alpha === 0) pixels[i] = 0;
    else {
      const rb = (Math.imul(pixel & 0xff00ff, alpha) >>> 8) & 0xff00ff;
      const g = (Math.imul(pixel & 0x00ff00, alpha) >>> 8) & 0x00ff00;
      pixels[i] = (rb | g | (alpha << 24)) >>> 0;
    }
  }
  return pixels;
}

/** Without the rows above and below in which nothing is. */
function trimmed(pixels: Uint32Array, sheet: Omit<Sheet, 'pixels'>): Sheet {
  const { width, height, scale } = sheet;
  let first = 0;
  let last = pixels.length - 1;
  while (first < pixels.length && !pixels[first]) first++;
  while (last > first && !pixels[last]) last--;
  const [from, till] = [Math.floor(first / width), Math.floor(last / width) + 1];
  if (from >= till) return { ...sheet, height: 0, pixels: new Uint32Array() };
  return {
    ...sheet,
    top: sheet.top + from / scale,
    height: till - from,
    pixels: from || till < height ? pixels.slice(from * width, till * width) : pixels,
  };
}
