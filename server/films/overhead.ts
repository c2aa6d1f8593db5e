/*
 * Draws a cup on a wooden table from above, with a jug that pours a figure of milk into it. The
 * table, the figure, the jug and the stream are rendered once, in units of a thousandth of the
 * picture's height. The function that comes back is then called for each moment: it copies the
 * table into a fresh layer and lays the pieces on it, placed by how far the shot has got.
 */
import sharp from 'sharp';
import { table } from '../kit/table';
import { lay, type Ready } from './cutouts';
import type { Act } from './deeds';
import { eased, REST, within } from './grips';
import type { Layer } from './lens';
import type { Moment, Move } from './moment';
import type { Seen } from './play';

/** A cup seen from above, into which somebody pours, and what becomes of it there. */

const INK = '#1A1020';
const drawing = (inner: string, [wide, high]: readonly [number, number]) =>
  Buffer.from(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${wide} ${high}">${inner}</svg>`);

/** In tenths of a percent of the picture's height, around the middle of the cup. */
const CUP = `<g stroke="${INK}" stroke-width="9"><circle cx="0" cy="0" r="430" fill="#E9EEF4"/><circle cx="0" cy="0" r="330" fill="#DCE3EC" stroke-width="5"/><path d="M-250 190L-400 300" stroke-width="92" stroke-linecap="round"/><path d="M-250 190L-400 300" stroke="#FFFFFF" stroke-width="72" stroke-linecap="round"/><circle cx="0" cy="0" r="300" fill="#FFFFFF"/><circle cx="0" cy="0" r="262" fill="#8A5228"/></g><circle cx="0" cy="0" r="240" fill="none" stroke="#B87A42" stroke-width="26"/>`;
/**
 * Six boards of 170 make 1020, a little more than the 1000 units of the height, so no gap is left
 * at the bottom.
 */
const boards = (wide: number) =>
  Array.from(
    { length: 6 },
    (_, i) =>
      `<rect x="0" y="${i * 170}" width="${wide}" height="170" fill="${['#A8692F', '#B57538', '#9E6129'][i % 3]}"/><path d="M0 ${i * 170}H${wide}M${(i * 617) % wide} ${i * 170}v170" stroke="#6A3E1A" stroke-width="6"/><path d="M40 ${i * 170 + 60}Q${wide / 2} ${i * 170 + 20 + (i % 2) * 70} ${wide} ${i * 170 + 90}" fill="none" stroke="#8A5424" stroke-width="5"/>`,
  ).join('');

const MILK = '#FFF8EC';
const FIGURES: Record<string, string> = table({
  heart:
    'M100 186C60 150 8 112 8 66C8 30 34 10 60 10C80 10 94 22 100 40C106 22 120 10 140 10C166 10 192 30 192 66C192 112 140 150 100 186Z',
  star: 'M100 8L126 72L194 76L142 120L160 188L100 150L40 188L58 120L6 76L74 72Z',
  leaf: 'M100 194C96 170 20 160 12 112C40 120 60 116 70 108C40 104 26 84 26 62C50 74 68 72 78 66C60 52 70 20 100 6C130 20 140 52 122 66C132 72 150 74 174 62C174 84 160 104 130 108C140 116 160 120 188 112C180 160 104 170 100 194Z',
});
/**
 * Whatever has no figure of its own becomes a leaf. The inner line is the same shape at 0.7: 200
 * units shrink to 140, and the shift of about 30 puts it back in the middle.
 */
const figureOf = (name = '') =>
  `<path d="${FIGURES[name] ?? FIGURES.leaf}" fill="${MILK}"/><path d="${FIGURES[name] ?? FIGURES.leaf}" fill="none" stroke="#D9AE7C" stroke-width="6" transform="translate(30 28) scale(0.7)"/>`;
/** A jug with its spout to the left, and the hand that holds it. */
const JUG = `<g stroke="${INK}" stroke-width="9" stroke-linejoin="round"><path d="M420 250L700 330V470L400 370Z" fill="#3A6A8A"/><path d="M70 200L150 130C200 70 360 70 400 170C430 260 340 340 240 320C180 310 150 270 140 240Z" fill="#C8D0DC"/><path d="M110 200L170 156C220 110 340 110 366 180C386 250 320 296 240 284C196 276 176 250 164 228Z" fill="${MILK}"/><path d="M380 190C440 180 480 230 470 300C460 370 400 380 350 350C330 330 350 300 380 300C360 290 350 260 380 250C360 230 360 200 380 190Z" fill="#E8B48C"/><path d="M380 250H430M380 300H428" fill="none" stroke-width="6"/></g>`;
const STREAM = `<path d="M20 10C40 60 30 120 24 190" fill="none" stroke="${MILK}" stroke-width="26" stroke-linecap="round"/>`;

export async function overhead(acts: readonly Act[], width: number, height: number) {
  // The width in the same units as the height: 1280 by 720 gives about 1778, so circles stay round
  // when the drawing is stretched to the frame.
  const edge = (1000 * width) / height;
  const middle = edge / 2;
  // Within this function the name hides the imported table(). Without alpha it has three bytes a
  // pixel, which the row copy below counts on.
  const table = await sharp(drawing(`${boards(edge)}<g transform="translate(${middle} 520)">${CUP}</g>`, [edge, 1000]))
    .resize(width, height, { fit: 'fill' })
    .removeAlpha()
    .raw()
    .toBuffer();
  /** Something that lies there, from its left upper corner on, so wide and high. */
  const piece = async (inner: string, box: readonly [number, number], x: number, y: number, size: number) => {
    const [wide, high] = [(box[0] * size) / edge, (box[1] * size) / 1000];
    const pixels = { width: Math.round(wide * width), height: Math.round(high * height) };
    // An SVG is rendered at 72 dots per inch by default. At 200 the figure's 200 units become
    // about 556 pixels, which are then reduced to 245 in a frame 720 high instead of being blown
    // up.
    const picture = await sharp(drawing(inner, box), { density: 200 })
      .resize({ ...pixels, fit: 'fill' })
      .ensureAlpha()
      .raw()
      .toBuffer();
    const place = { left: x / edge, top: y / 1000, width: wide, height: high, foot: 1 };
    const one: Ready = {
      ...place,
      pictures: [picture],
      sides: {},
      pixels,
      name: '',
      isFree: true,
      isAfloat: false,
      isLoose: true,
    };
    return { picture, one };
  };
  const formed = acts.find(({ deed }) => deed === 'form')?.thing;
  const figure = await piece(figureOf(formed), [200, 200], middle - 170, 350, 1.7);
  const jug = await piece(JUG, [700, 480], middle + 60, 60, 0.95);
  const stream = await piece(STREAM, [60, 200], middle + 70, 236, 1);

  return ({ part, time }: Moment, ground: Layer): Seen => {
    // The ground's pixels are copied first, so that drawing here leaves the caller's buffer as it
    // was.
    const layer = { ...ground, data: Buffer.from(ground.data) };
    for (let row = 0; row < height; row++)
      table.copy(
        layer.data,
        ((row + layer.top) * layer.width + layer.left) * 3,
        row * width * 3,
        (row + 1) * width * 3,
      );
    const poured = within(part, 0.1, 0.72);
    const grown = eased(poured);
    const away = eased(within(part, 0.72, 0.95));
    // The stream and the jug share this sway, so they stay together, and it is there only while
    // something is poured.
    const sway = poured > 0 && poured < 1 ? 0.012 * Math.sin(time * 5) : 0;
    const put = ({ picture, one }: typeof jug, move: Partial<Move>) =>
      lay(layer, picture, one, { ...REST, ...move }, width, height);
    // It grows from the middle of the cup.
    const size = 0.15 + 0.85 * grown;
    // The figure is 0.34 of the height, so its half is 0.17. Raising it by 0.17 times what it
    // lacks in size keeps its middle at 0.52 while it grows; at size 0.15 that is 0.1445.
    put(figure, { wide: size, high: size, y: -0.17 * (1 - size), seen: within(part, 0.1, 0.2) });
    if (poured > 0 && poured < 1) put(stream, { x: sway });
    // Laid last, so that it covers the upper end of the stream. It comes in from 0.12 to the
    // right, straightens its 8 degrees while pouring, and leaves to the right and upwards.
    put(jug, { x: sway + 0.5 * away + 0.12 * (1 - within(part, 0, 0.1)), y: -0.2 * away, turn: 8 * (1 - poured) });
    return { layer, spot: { x: 0.5, y: 0.52 } };
  };
}
