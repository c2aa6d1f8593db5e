import sharp from 'sharp';
import type { ReadingRoom } from '../../reading/room';
import { type Artist, figuresFor } from './figures';
import type { Composed } from './kit';

/** When most of what happens in a tableau is to be seen. */
const MOMENT = 0.74;

/** A drawing in so many pixels, of three bytes each. */
export function rasterOf(drawing: string, width: number, height: number) {
  const across = Number(/ width="([\d.]+)"/.exec(drawing)![1]);
  return sharp(Buffer.from(drawing), { density: (72 * width) / across, limitInputPixels: false })
    .flatten()
    .resize(width, height, { fit: 'fill' })
    .toColourspace('srgb')
    .removeAlpha()
    .raw()
    .toBuffer();
}

/** One moment of a composed picture, as a WebP file. Hundreds of them are known only to whoever reads wishes, and who films. */
export async function stillOf(
  { artist, reading }: { artist: Artist; reading: Pick<ReadingRoom, 'ask'> },
  { players, ...told }: Composed,
  { width, height }: { width: number; height: number },
) {
  const figures = await figuresFor(artist, players, Math.min(width, height), width + height);
  const drawing = await reading.ask('films', 'drawingOf', { ...told, figures }, MOMENT, width, height);
  return sharp(await rasterOf(drawing, width, height), { raw: { width, height, channels: 3 } })
    .webp({ quality: 88 })
    .toBuffer();
}
