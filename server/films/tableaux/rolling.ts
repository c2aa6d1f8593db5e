import sharp from 'sharp';
import { place, svg } from '../../../assets/src/lib/svg';
import type { Puppet, PuppetWish, Shape } from '../../drawing/puppets';
import { tableaux } from '.';
import type { Figure, Stage } from './kit';

/** A tableau as it is filmed: who is in it has been drawn. */
export interface Rolled {
  name: string;
  told: string;
  figures: Readonly<Record<string, Readonly<Record<string, readonly Figure[]>>>>;
  isLoop?: boolean;
}

export interface Artist {
  puppet(wish: PuppetWish): Promise<Puppet | null>;
}

/** Its shorter side, in the units of its drawing. */
const SIDE = 900;

async function figureOf({ data, width, height, x, y, unit }: Shape): Promise<Figure> {
  const picture = await sharp(data, { raw: { width, height, channels: 4 } })
    .png({ compressionLevel: 3 })
    .toBuffer();
  return { uri: `data:image/png;base64,${picture.toString('base64')}`, width, height, x, y, unit };
}

export async function figuresFor(
  artist: Artist,
  { name, told }: { name: string; told: string },
  high: number,
  seed: number,
) {
  const players = Object.entries(tableaux[name]!.players?.(told) ?? {});
  const drawn = players.map(async ([who, { told: one, looks, size = 0.9 }], i) => {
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

/** All of it at a time from 0 to 1, in three bytes a pixel. */
export async function pictureOf(
  { name, told, figures, isLoop = false }: Rolled,
  time: number,
  width: number,
  height: number,
) {
  const scale = SIDE / Math.min(width, height);
  const [wide, high] = [width * scale, height * scale];
  const player: Stage['player'] = (who, { x, y, high: tall, look, step = 0, flip = false, turn = 0, opacity }) => {
    const looks = figures[who] ?? {};
    const shapes = looks[look ?? Object.keys(looks)[0]!] ?? [];
    const shape = shapes[Math.floor((((step % 1) + 1) % 1) * shapes.length)];
    if (!shape) return '';
    const image = `<image href="${shape.uri}" x="${-shape.x}" y="${-shape.y}" width="${shape.width}" height="${shape.height}"${opacity === undefined ? '' : ` opacity="${opacity}"`}/>`;
    return place(image, { x, y, scale: tall / shape.unit, turn, flip });
  };
  const drawing = tableaux[name]!.draw(time, { told, wide: wide / 2, high: high / 2, isLoop, player });
  const { data } = await sharp(Buffer.from(svg(wide, high, place(drawing, { x: wide / 2, y: high / 2 }))), {
    density: 72 / scale,
    limitInputPixels: false,
  })
    .flatten()
    .resize(width, height, { fit: 'fill' })
    .toColourspace('srgb')
    .removeAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  return data;
}
