import sharp from 'sharp';
import { happeningIn } from '../manner';
import { tableauIn, tableaux } from '.';
import { type Artist, figuresFor, pictureOf } from './rolling';

/** When most of what happens in a tableau is to be seen. */
const MOMENT = 0.74;

/** The composed picture that shows all of a wish, if there is one. `isBare` is one without people. */
export function composedIn(wish: string, { isBare = false } = {}) {
  const told = tableauIn(happeningIn(wish));
  if (!told || told.lacks.length || (isBare && tableaux[told.name]!.players)) return undefined;
  return async (artist: Artist, { width, height }: { width: number; height: number }) => {
    const figures = await figuresFor(artist, told, Math.min(width, height), width + height);
    const picture = await pictureOf({ ...told, figures }, MOMENT, width, height);
    return sharp(picture, { raw: { width, height, channels: 3 } })
      .webp({ quality: 88 })
      .toBuffer();
  };
}
