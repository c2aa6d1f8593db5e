/*
 * Turns raw pixels into pictures: the artist is asked for every player at once, and the shapes of
 * each look become PNG data URIs, keyed by player and then by look. A player for whom the artist
 * returns null keeps an entry without looks, while a single failed call rejects the whole result.
 */
import sharp from 'sharp';
import type { Puppet, PuppetWish, Shape } from '../../drawing/puppets';
import type { Figure, Player } from './kit';

export interface Artist {
  puppet(wish: PuppetWish): Promise<Puppet | null>;
}

async function figureOf({ data, width, height, x, y, unit }: Shape): Promise<Figure> {
  const picture = await sharp(data, { raw: { width, height, channels: 4 } })
    .png({ compressionLevel: 3 })
    .toBuffer();
  return { uri: `data:image/png;base64,${picture.toString('base64')}`, width, height, x, y, unit };
}

/** Whoever the artist has to draw for a composed picture, in each way in which they are seen there. */
export async function figuresFor(
  artist: Artist,
  players: Readonly<Record<string, Player>>,
  high: number,
  seed: number,
) {
  const drawn = Object.entries(players).map(async ([who, { told: one, looks, size = 0.9 }], i) => {
    // The seed follows the position in players, so reordering them changes the drawings.
    const puppet = await artist.puppet({
      told: one,
      setting: 'a meadow',
      unit: high * size,
      seed: seed + i,
      props: [],
      isNear: size > 0.6,
      looks,
    });
    const all = Object.entries(puppet?.looks ?? {}).map(
      async ([look, shapes]) => [look, await Promise.all(shapes.map(figureOf))] as const,
    );
    return [who, Object.fromEntries(await Promise.all(all))] as const;
  });
  return Object.fromEntries(await Promise.all(drawn));
}
