import sharp from 'sharp';
import { place, svg } from '../../../art/lib/svg';
import { WIDE } from './kit';
import { type Pixels, premultiplied } from './pixels';
import type { Layer } from './set';

/** A layer of a place as pixels: drawn once, and seen in each frame from wherever the camera is. */
export interface Sheet {
  far: number;
  width: number;
  height: number;
  /** How high its first row is on the stage, and how many pixels a unit of that has. */
  top: number;
  scale: number;
  pixels: Pixels;
  /** Trunks and walls go on where nobody has drawn them any more, if the camera sees more than ever. */
  isEndless?: boolean;
  /** And so does the ground. */
  isDeep?: boolean;
}

/** In a small picture the camera comes so much nearer that one would see the pixels of a place. */
const NEARER = 1.3;

/** Whatever is far away needs no sharp edges, and half the memory. */
const scaleFor = (far: number, unit: number) => unit * (unit < 0.6 ? NEARER : 1) * (far > 0.7 ? 0.8 : 1);

/** A larger picture is drawn again and again by whoever makes pixels of it. */
const MOST = 1900;

/** `unit` is how many pixels a unit of the stage has, and `top` and `foot` how far up and down the camera looks. */
export async function sheetOf({ drawing, far }: Layer, unit: number, top: number, foot: number): Promise<Sheet> {
  const scale = scaleFor(far, unit);
  const across = Math.ceil((2 * WIDE * scale) / MOST);
  const down = Math.ceil(((foot + top) * scale) / MOST);
  const [wide, high] = [Math.round((2 * WIDE * scale) / across), Math.round(((foot + top) * scale) / down)];
  const [width, height] = [wide * across, high * down];
  const [unitsWide, unitsHigh] = [(2 * WIDE) / across, (foot + top) / down];
  const pixels = new Int32Array(width * height);
  await Promise.all(
    Array.from({ length: across * down }, async (_, i) => {
      const [column, row] = [i % across, Math.floor(i / across)];
      const part = place(drawing, { x: WIDE - column * unitsWide, y: top - row * unitsHigh });
      const drawn = sharp(Buffer.from(svg(unitsWide, unitsHigh, part)), {
        density: 72 * scale,
        limitInputPixels: false,
      })
        .resize(wide, high, { fit: 'fill' })
        .toColourspace('srgb');
      const data = premultiplied(await drawn.raw().toBuffer());
      // The edge of a picture is seen through, and would be a dark line where a place begins again.
      for (let at = 0; at < data.length; at += wide) {
        const last = at + wide - 1;
        if (data[at]! >>> 24 < data[at + 1]! >>> 24) data[at] = data[at + 1]!;
        if (data[last]! >>> 24 < data[last - 1]! >>> 24) data[last] = data[last - 1]!;
      }
      for (let y = 0; y < high; y++)
        pixels.set(data.subarray(y * wide, (y + 1) * wide), (row * high + y) * width + column * wide);
    }),
  );
  return trimmed(pixels, { far, width, height, top: -top, scale: width / (2 * WIDE) });
}

/** Without the rows above and below in which nothing is. */
function trimmed(pixels: Pixels, sheet: Omit<Sheet, 'pixels'>): Sheet {
  const { width, height, scale } = sheet;
  let first = 0;
  let last = pixels.length - 1;
  while (first < pixels.length && !pixels[first]) first++;
  while (last > first && !pixels[last]) last--;
  const [from, till] = [Math.floor(first / width), Math.floor(last / width) + 1];
  // The sky goes on above its first row: a star in that would be a line.
  if (sheet.far === 1 && from === 0) soften(pixels, width);
  if (from >= till) return { ...sheet, height: 0, pixels: new Int32Array() };
  return {
    ...sheet,
    top: sheet.top + from / scale,
    height: till - from,
    isEndless: from === 0,
    isDeep: till === height,
    pixels: from || till < height ? pixels.slice(from * width, till * width) : pixels,
  };
}

const FAR = 40;
/** Each pixel of the first row is what is around it. */
function soften(pixels: Pixels, width: number) {
  const row = pixels.slice(0, width);
  for (let x = 0; x < width; x++) {
    const sums = [0, 0, 0, 0];
    for (let i = -FAR; i <= FAR; i += 4) {
      const one = row[(x + i + width) % width]!;
      for (let part = 0; part < 4; part++) sums[part]! += (one >>> (8 * part)) & 255;
    }
    const [a, b, c, d] = sums.map(sum => Math.round(sum / 21)) as [number, number, number, number];
    pixels[x] = a | (b << 8) | (c << 16) | (d << 24);
  }
}
