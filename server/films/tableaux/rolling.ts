import { place, svg } from '../../../assets/src/lib/svg';
import { tableaux } from '.';
import type { Figure, Stage } from './kit';
import { rasterOf } from './still';

/** A tableau as it is filmed: who is in it has been drawn. */
export interface Rolled {
  name: string;
  told: string;
  figures: Readonly<Record<string, Readonly<Record<string, readonly Figure[]>>>>;
  isLoop?: boolean;
}

/** Its shorter side, in the units of its drawing. */
const SIDE = 900;

/** All of it at a time from 0 to 1, as it is drawn. */
export function drawingOf(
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
  return svg(wide, high, place(drawing, { x: wide / 2, y: high / 2 }));
}

/** The same in three bytes a pixel. */
export const pictureOf = (rolled: Rolled, time: number, width: number, height: number) =>
  rasterOf(drawingOf(rolled, time, width, height), width, height);
