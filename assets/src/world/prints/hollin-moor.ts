/*
 * Draws a pupil at a desk with a slot across the top of the head, into which a large coin with a
 * birthday cake on it is sinking. The pupil is drawn directly in the coordinates of the sheet,
 * while the coin is built around 0, 0 and placed. The effect rests on the order: pupil, dark slot,
 * then the coin, clipped at y 310 in the middle of the slot, so its lower part seems to be inside.
 * The desk is painted last and covers the cut edge of the body.
 */
import { named } from '../../lib/named';
import { box, circle, spark } from '../../lib/path';
import { chance } from '../../lib/random';
import { beam, group, lamp, path, place, svg } from '../../lib/svg';

/**
 * Matched by position. BOARD also colours the candles, and HAIR their flames, so a change shows in
 * both places.
 */
const [BOARD, CHALK, SKIN, HAIR, GOLD, WOOD] = ['#3A1F78', '#FFFBFF', '#F0D6E8', '#FF8448', '#FFD24A', '#C8843E'];
const fill = (d: string, colour: string, opacity = 1) => path(d, { fill: colour, opacity });
/**
 * The defaults give a thick white line; eyes and mouth pass a darker colour. With the fill turned
 * off, an open curve such as the mouth stays a line instead of a filled crescent.
 */
const chalk = (d: string, stroke = CHALK, strokeWidth = 17, opacity = 1) =>
  path(d, { fill: 'none', stroke, strokeWidth, strokeLinecap: 'round', strokeLinejoin: 'round', opacity });

/**
 * All specks form one path, so a single fill and opacity cover them. The limit is for the centres:
 * 1380 plus a radius of up to 4.4 still ends above the desk at 1400.
 */
const dust = (count: number, to: number) => {
  // The seed is set inside the call, so the same specks come back each time the poster is drawn.
  const random = chance(13);
  // Arguments are evaluated from left to right, so each speck draws x, y and radius in this order;
  // exchanging them would give another pattern.
  return Array.from({ length: count }, () =>
    circle(random.between(60, 940), random.between(60, to), random.between(1, 4.4)),
  ).join('');
};

/**
 * The ears come before the face, which hides their inner halves, and the hair after it. The flat
 * top of the hair at 300 lies within the slot, which runs from 288 to 332, so the two must move
 * together. The body ends at 1420, 20 below the edge of the desk.
 */
const pupil = group(
  {},
  fill('M430 900H570V980L840 1040C900 1056 920 1110 924 1420H76C80 1110 100 1056 160 1040L430 980Z', '#4A1AA8'),
  fill('M430 900H570V962L500 1090L430 962Z', SKIN),
  fill('M430 962L500 1084L446 1150L352 990ZM570 962L500 1084L554 1150L648 990Z', CHALK),
  fill('M466 1076H534L552 1130L580 1420H420L448 1130Z', GOLD),
  fill('M441 1190L563 1262L567 1310L436 1232ZM432 1310L574 1394V1420H520L428 1364Z', '#D8442E'),
  fill(`${circle(246, 640, 50, 66)}${circle(754, 640, 50, 66)}`, SKIN),
  fill('M250 500C240 780 340 930 500 930C660 930 760 780 750 500C740 300 260 300 250 500Z', SKIN),
  fill(
    'M222 640C190 500 210 330 330 300H670C790 330 810 500 778 640C730 560 728 500 700 470C600 500 420 500 350 440C320 500 250 540 222 640Z',
    HAIR,
  ),
  fill(`${circle(330, 760, 52, 34)}${circle(670, 760, 52, 34)}`, '#F28AA0', 0.7),
  chalk('M330 660Q390 704 450 660M550 660Q610 704 670 660', '#4A1A5A', 17),
  chalk('M430 806C460 842 540 842 570 806', '#7A2A5A', 17),
);

/** What it costs: one birthday, still warm. */
const fee = group(
  {},
  fill(circle(0, 0, 216), GOLD) + fill(circle(0, 0, 186), '#FFE9A8'),
  fill('M-92 40C-92 10 92 10 92 40V104H-92Z', '#F28AA0') +
    fill('M-92 40C-92 10 92 10 92 40C70 74 46 40 22 66S-30 44 -52 66S-84 60 -92 40Z', CHALK),
  [-48, 0, 48]
    .map(
      x =>
        fill(box(x - 8, -34, 16, 56, 5), BOARD) +
        fill(`M${x} -92C${x + 24} -62 ${x + 14} -42 ${x} -42C${x - 14} -42 ${x - 24} -62 ${x} -92Z`, HAIR),
    )
    .join(''),
);

/** A pupil of the night school pays, as one does there, with something that they remember. */
export const hollinMoor = () =>
  svg(
    1000,
    1667,
    fill('M0 0H1000V1667H0Z', lamp(['#7A4AD8', BOARD, '#1E0E46'], 500, 230, 900)),
    fill(dust(90, 1380), CHALK, 0.35),
    fill(spark(120, 330, 44) + spark(884, 410, 34) + spark(206, 128, 24) + spark(820, 110, 20), GOLD),
    named('boy man pupil student', [pupil].join('')),
    fill(box(262, 288, 476, 44, 22), '#24104E'),
    group({ clip: 'M0 0H1000V310H0Z' }, named('coin pie fee', place(fee, { x: 500, y: 234, turn: -7 }))),
    fill('M0 1400H1000V1460H0Z', '#E0A05A') + fill('M0 1460H1000V1667H0Z', beam([WOOD, '#A8862E'], 0, 1460, 0, 1667)),
  );
