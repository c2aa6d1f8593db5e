import sharp from 'sharp';
import { type Artist, figuresFor, pictureOf } from './rolling';

/** When most of what happens in a tableau is to be seen. */
const MOMENT = 0.74;

/** One moment of a composed picture, as a WebP file. */
export async function stillOf(
  artist: Artist,
  told: { name: string; told: string },
  { width, height }: { width: number; height: number },
) {
  const figures = await figuresFor(artist, told, Math.min(width, height), width + height);
  const picture = await pictureOf({ ...told, figures }, MOMENT, width, height);
  return sharp(picture, { raw: { width, height, channels: 3 } })
    .webp({ quality: 88 })
    .toBuffer();
}
