/*
 * Builds small scenes and two odd objects out of shapes, each standing on y 0 with its middle near
 * x 0. Order is depth: what is added later lies in front. The functions run once, while the table
 * at the end is made, so they have to be defined above it, and every use of a piece gets the same
 * string.
 */
import { shade } from '../../../../art/lib/colour';
import { table } from '../../../../kit/table';
import { disc, fill, line, many, rect, shine, times } from '../kit';
import type { Piece } from './own';

/** What is small enough to be in something else, though nobody would think so: a city, a storm, a sea. */

const tower = (x: number, wide: number, high: number, tone: string, seed: number) =>
  rect(x, -high, wide, high, tone) +
  rect(x, -high, wide * 0.3, high, shade(tone, 0.18)) +
  many(Math.round((wide * high) / 70), seed, ({ between }) =>
    rect(
      x + 3 + Math.round(between(0, wide - 8) / 5) * 5,
      -high + 5 + Math.round(between(0, high - 14) / 7) * 7,
      2.6,
      3.6,
      '#FFE08A',
    ),
  );

/**
 * The pale row comes first and stays behind the towers. A spire and a mast are fitted by hand to
 * theirs: the tower from -38, 18 wide and 92 high, carries the spire from -38 to -20, and the one
 * from 16, also 18 wide, has its mast at 25. Moving a tower means moving what is on it. Each has
 * its own seed, so that their windows differ.
 */
const city = () =>
  fill('M-96 0Q0 -16 96 0Z', '#2A1E3E') +
  times(8, i =>
    rect(-88 + i * 23, -[34, 52, 40, 66, 44, 60, 36, 28][i]!, 17, [34, 52, 40, 66, 44, 60, 36, 28][i]!, '#6A4A7A'),
  ) +
  tower(-66, 22, 62, '#43305E', 3) +
  tower(-38, 18, 92, '#57386E', 5) +
  fill('M-38 -92L-29 -112L-20 -92Z', '#57386E') +
  tower(-14, 26, 72, '#3A2A56', 7) +
  tower(16, 18, 104, '#4E3468', 9) +
  line('M25 -104V-124', '#4E3468', 2.4) +
  disc(25, -125, 2.4, '#FF6A5A') +
  tower(40, 24, 56, '#43305E', 11);

/**
 * The lightning is drawn before the clouds, which hide its upper end, and the rain after them.
 * Each cloud is a dark disc with a paler one up and to the left: the one at 0, -80 with radius 34
 * gets another at -4, -87 with radius 23.8.
 */
const storm = () =>
  disc(0, -14, 70, '#1E4A66', 16) +
  fill('M-70 -16C-56 -44 -40 -40 -30 -22C-16 -52 6 -50 14 -24C28 -46 52 -44 70 -16C40 4 -40 4 -70 -16Z', '#2E6E8E') +
  fill('M-48 -30q14 -10 22 6M-8 -38q16 -8 24 12M36 -32q14 -8 22 8', '#DDF2F8') +
  fill('M10 -74L-14 -46H0L-12 -22L24 -54H8L22 -74Z', '#FFE27A') +
  shine(4, -50, 46, '#FFF0B0', 0.5) +
  [
    [-46, -84, 24],
    [-18, -98, 30],
    [18, -100, 31],
    [48, -84, 24],
    [0, -80, 34],
  ]
    .map(([x, y, r]) => disc(x!, y!, r!, '#3A3E56') + disc(x! - 4, y! - 7, r! * 0.7, '#565C7A'))
    .join('') +
  times(7, i => line(`M${-52 + i * 17} -62l-6 16`, '#A8CDE0', 2));

/**
 * The crest repeats the upper edge of the water, number for number, so a change to one belongs in
 * the other. The hull comes after both and covers the wave behind it.
 */
const sea = () =>
  fill('M-80 0V-34C-60 -50 -44 -22 -24 -36C-4 -50 10 -22 32 -36C50 -46 64 -26 80 -36V0Z', '#2E7E9E') +
  line('M-80 -34C-60 -50 -44 -22 -24 -36C-4 -50 10 -22 32 -36C50 -46 64 -26 80 -36', '#DDF2F8', 4) +
  fill('M-26 -38H30L20 -22H-16Z', '#7A4A2C') +
  fill('M4 -42V-92L34 -48ZM-2 -42V-84L-24 -48Z', '#FBF1DC');

/**
 * The patch covers the middle of its straps, which is why they can run straight across.
 */
const eyepatch = () =>
  line('M-60 -62Q0 -40 60 -66M-60 -52Q-30 -40 0 -36', '#1A161E', 4) +
  fill('M-26 -52Q0 -62 26 -52Q32 -18 0 -4Q-32 -18 -26 -52Z', '#221C28') +
  line('M-20 -47Q0 -55 20 -47Q25 -20 0 -10Q-25 -20 -20 -47Z', '#4E4458', 1.6, { strokeDasharray: '4 3' });

/** Of brass, with a spout. */
const oillamp = () =>
  fill('M-16 0H22L16 -8H-10Z', '#9A6A22') +
  fill('M34 -34C58 -40 62 -14 38 -14', 'none', { stroke: '#C08A30', strokeWidth: 5 }) +
  fill(
    'M-70 -42C-52 -40 -44 -28 -30 -32C-14 -40 28 -40 40 -30C46 -20 26 -6 4 -7C-24 -6 -40 -14 -52 -28C-58 -34 -66 -36 -74 -36Z',
    '#E0AC46',
  ) +
  fill('M-30 -32C-14 -40 28 -40 40 -30C24 -34 -8 -34 -24 -26Z', '#F6D98A') +
  fill('M-52 -28C-40 -14 -24 -6 4 -7C26 -6 46 -20 40 -30C30 -16 -20 -10 -52 -28Z', '#A87426', { opacity: 0.7 }) +
  fill('M-10 -37C-6 -48 18 -48 22 -37Z', '#C8922E') +
  disc(6, -49, 4, '#F6D98A');

/**
 * What is tall doesn't follow from what is high: the sea is 96 high and the storm 134, and both
 * are 0.3 tall.
 */
export const wonders: Readonly<Record<string, Piece>> = table({
  tinycity: { wide: 192, high: 128, tall: 0.3, drawing: city() },
  tinystorm: { wide: 152, high: 134, tall: 0.3, drawing: storm() },
  tinysea: { wide: 160, high: 96, tall: 0.3, drawing: sea() },
  oillamp: { wide: 140, high: 54, tall: 0.14, drawing: oillamp() },
  eyepatch: { wide: 122, high: 70, tall: 0.1, drawing: eyepatch() },
});
