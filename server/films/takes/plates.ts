import sharp from 'sharp';
import type { PlateDrawing, PlateWish } from '../../drawing/plates';
import type { Take } from './take';

interface Artist {
  plate: (wish: PlateWish) => Promise<PlateDrawing>;
}

/** So far out of focus is a place behind somebody who is very near, by parts of its width. */
const BLUR = 0.008;

const uriOf = async (picture: sharp.Sharp) =>
  `data:image/jpeg;base64,${(await picture.flatten().jpeg({ quality: 92 }).toBuffer()).toString('base64')}`;

/** The place of a take, as it is and out of focus. */
export async function platesFor(
  artist: Artist,
  { setting, ground, cast }: Take,
  size: { width: number; height: number; seed: number },
) {
  const { picture } = await artist.plate({
    ...size,
    setting,
    isStoodOn: ground === 'flat' || ground === 'bank',
    isMoonless: false,
    isAfloat: /^(?:water|cliff|bridge|deck)$/.test(ground),
    things: cast.flatMap(({ name }) => (/^(?:torch|train|sofa|armchair|bed)$/.test(name) ? name : [])),
  });
  const drawn = () => sharp(picture);
  const [clear, soft] = await Promise.all([uriOf(drawn()), uriOf(drawn().blur(size.width * BLUR))]);
  return { clear, soft };
}
