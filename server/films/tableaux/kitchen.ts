/*
 * Builds the pieces of a kitchen as strings of SVG markup and turns a line of text into a player
 * with a fitting description. The pieces come apart so that a caller can put figures between them:
 * the backdrop, then whoever stands there, then the counter and what is on it. Within a piece,
 * whatever is joined on later is painted over what came before. No state is kept between calls.
 */
import { place } from '../../../assets/src/lib/svg';
import type { Look } from '../../drawing/puppets';
import { disc, fill, line, many, type Player, rect, shine, times } from './kit';

/** A kitchen and who cooks in it. */

export const INK = { stroke: '#3A2028', strokeWidth: 6 };
/** Where the top of the counter is; whoever stands behind it is so tall, with their feet there. */
export const [TOP, TALL, FEET] = [176, 780, 556];

/**
 * The first match wins, so the order is part of the meaning: "old chef" must meet the old man
 * before the plain chef does. The patterns expect lower-case words. The last one takes any single
 * character except a line break, so the text may not be empty, or the lookup in cookIn has nothing
 * to index.
 */
const COOKS: readonly (readonly [RegExp, string])[] = [
  [
    /\b(?:grand(?:ma|mother|mom|mum)|granny|grannie|nan|nana|nonna|oma|abuela|old (?:lady|woman)|elderly)\b/,
    'a grandmother with glasses in an apron',
  ],
  [
    /\b(?:grand(?:pa|father|dad)|opa|old (?:man|guy|chef|cook))\b/,
    'an old man with a grey moustache in a green shirt and an apron',
  ],
  [/\b(?:chef|cook|baker|waiter|restaurant)\b/, "a cook in a white chef's hat"],
  [
    /\b(?:mum|mom|mother|mommy|mummy|wife|woman|aunt|sister|girlfriend|lady|she|her)\b/,
    'a woman with brown hair in a yellow shirt and an apron',
  ],
  [/./, 'a man with dark hair in a blue shirt and an apron'],
];
/** Whoever is named there, in an apron. */
export const cookIn = (told: string, looks: Readonly<Record<string, Look>>): Player => ({
  told: COOKS.find(([word]) => word.test(told))![1],
  looks,
});

/**
 * Here x is the middle and y the base. The contents fill the lower 70 per cent, 49 of a 70 high
 * jar, and the lid overlaps the glass by 4.
 */
const jar = (x: number, y: number, tone: string, high = 70) =>
  rect(x - 24, y - high, 48, high, '#F4F4EC', 8, { opacity: 0.8 }) +
  rect(x - 24, y - high * 0.7, 48, high * 0.7, tone, 8) +
  rect(x - 20, y - high - 12, 40, 16, '#9A5E3A', 4);

/**
 * The hook height of -330 is the underside of the rail in the backdrop, so the two move together.
 * Only the discs follow size; the handle stays 70 long.
 */
const pan = (x: number, size: number) =>
  place(line('M0 0v70', '#5A4A4E', 11) + disc(0, 110, 48 * size, '#4A4A56') + disc(0, 110, 36 * size, '#6A6A78'), {
    x,
    y: -330,
  });

/** Tiles, a window, and what hangs over the stove. */
export function kitchen(told = '') {
  // "3am" and "3 am" count as night, but "11 am" does not, since the digit has to begin the word.
  const isNight = /\b(?:night|midnight|evening|late|\d ?am)\b/.test(told);
  const wall = isNight ? '#B87E5E' : '#F4DDAE';
  const tile = isNight ? '#A86E52' : '#E8CB96';
  // The window frame comes after the view, to cover its ragged edges. The jars stand at -230,
  // which is the top of the shelf.
  return (
    rect(-1300, -1300, 2600, 2600, wall) +
    times(16, i => line(`M${-1200 + i * 160} -60V180`, tile, 5)) +
    times(3, i => line(`M-1300 ${-60 + i * 80}H1300`, tile, 5)) +
    rect(-200, -392, 380, 260, isNight ? '#1E2850' : '#A8DCF0', 6) +
    (isNight
      ? disc(90, -330, 28, '#FFF4D0') +
        many(12, 3, ({ between }) => disc(between(-180, 160), between(-380, -170), 3, '#FFFFFF'))
      : fill('M-190 -132Q-140 -230 -40 -170Q70 -240 172 -132Z', '#8CC06E') +
        fill('M-60 -132Q60 -210 172 -132Z', '#76AE5E')) +
    line('M-200 -392H180V-132H-200ZM-10 -392V-132', '#FFF8E8', 20) +
    rect(-226, -132, 432, 22, '#FFF8E8', 5) +
    rect(-820, -230, 460, 20, '#A8683E', 4) +
    times(6, i =>
      jar(
        -780 + i * 74,
        -230,
        ['#D8604A', '#E8B84A', '#7AA86A', '#C88A5A', '#8A5A9A', '#F0E0B0'][i]!,
        62 + (i % 3) * 16,
      ),
    ) +
    rect(300, -344, 460, 14, '#5A4A4E', 6) +
    pan(370, 1) +
    pan(500, 0.8) +
    pan(620, 1.15) +
    (isNight ? shine(0, -160, 900, '#FFC46A', 0.35) : shine(0, -260, 620, '#FFF8DC', 0.5))
  );
}

export const counter = (tone = '#4E8A8E') =>
  rect(-1300, TOP, 2600, 900, tone) +
  times(9, i => rect(-1100 + i * 250, TOP + 70, 226, 420, '#FFFFFF', 10, { opacity: 0.12 })) +
  times(9, i => rect(-1010 + i * 250, TOP + 100, 46, 12, '#F4E4C0', 6)) +
  rect(-1300, TOP - 16, 2600, 48, '#D89C62') +
  rect(-1300, TOP + 24, 2600, 12, '#A8683E');

/** 260 wide, and it stands on 0. */
export const pot = (tone = '#C8463E') =>
  line('M-130 -104h-34v30h34M130 -104h34v30h-34', '#3A2A34', 15) +
  fill('M-130 -150H130V-24Q126 0 96 0H-96Q-126 0 -130 -24Z', tone, INK) +
  fill('M70 -147H127V-24Q122 -3 96 -3H50Q76 -60 70 -147Z', '#000000', { opacity: 0.18 }) +
  rect(-104, -128, 20, 90, '#FFFFFF', 10, { opacity: 0.4 });

/** Flour that has been clapped into the air, or smoke: it grows, and is gone. */
export const puff = (part: number, x: number, y: number, size: number, tone = '#FFFFFF', seed = 4) =>
  part <= 0 || part >= 1
    ? ''
    : many(14, seed, ({ between }) => {
        // At least 0.3 of the reach keeps the specks from piling up in the middle.
        const [a, far] = [between(0, 6.283), between(0.3, 1)];
        // Fast at first, then slowing: half way through, 0.75 of the distance is done.
        const own = 1 - (1 - part) ** 2;
        // Full size is reached after a third, and the cubic term shrinks it to nothing at the end,
        // so no speck is cut off while still visible.
        const thick = Math.min(1, 3 * part) * (1 - part ** 3);
        return disc(
          x + Math.cos(a) * far * size * own,
          y + Math.sin(a) * far * size * 0.7 * own - 60 * part,
          size * between(0.1, 0.24) * thick,
          tone,
          undefined,
          { opacity: 0.94 },
        );
      });
