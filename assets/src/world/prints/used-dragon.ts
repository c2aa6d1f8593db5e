/*
 * Draws a dragon who holds up a pony on a stick, with a price tag beside him. Pony and claw are
 * finished strings, made once when the module loads, around their own 0, 0; usedDragon sets them
 * into a scene that is otherwise drawn in the picture's own coordinates. Depth comes from order
 * alone: body and horns, then the head, then the pony, then the claw that grips its stick, and the
 * tag in front of everything.
 */
import { named } from '../../lib/named';
import { box, circle, mirrored, type Point, smooth } from '../../lib/path';
import { group, path, place, svg } from '../../lib/svg';

/**
 * Names and colours are matched by position, so a new one has to go into the same place in both
 * lists.
 */
const [SKY, HIDE, DARK, BELLY, HORN, GOLD, INK] = [
  '#FF9A3D',
  '#3F9E5A',
  '#2B7A48',
  '#F6E3A8',
  '#FFF4DC',
  '#FFD23F',
  '#2A1E22',
];
const [COAT, MANE, PAPER] = ['#9A5A34', '#4A2A20', '#FFFDF6'];
const fill = (d: string, colour: string) => path(d, { fill: colour });
/**
 * Ink unless told otherwise, which leaves the colour out for the string of the price tag.
 */
const line = (d: string, width: number, colour = INK) =>
  path(d, { fill: 'none', stroke: colour, strokeWidth: width, strokeLinecap: 'round', strokeLinejoin: 'round' });

/**
 * Only the right side is written down; the left follows from it. With the middle at 500, a cheek
 * at 778 has its counterpart at 222, so a change to one side moves both.
 */
const half = (points: Point[], middle: number) => smooth([...points, ...mirrored(points, middle)]);

/**
 * Begins and ends on the middle line, at the top of the skull and at the chin. It is filled after
 * horns, ears and spines, and so hides their roots.
 */
const HEAD = half(
  [
    [500, 216],
    [620, 232],
    [716, 300],
    [752, 420],
    [736, 560],
    [778, 700],
    [730, 850],
    [600, 930],
    [500, 944],
  ],
  500,
);

/** The pony that was asked for, cut from a box and coloured in. */
const pony = group(
  {},
  line('M0 150V560', 30, '#C8934E'),
  fill('M-118 -146L-150 -262L-54 -196ZM118 -146L150 -262L54 -196Z', COAT),
  fill('M-114 -162L-132 -226L-78 -190ZM114 -162L132 -226L78 -190Z', '#F2B8A0'),
  fill(
    'M-128 -170C-60 -226 60 -226 128 -170C142 -60 112 40 96 120C92 210 -92 210 -96 120C-112 40 -142 -60 -128 -170Z',
    COAT,
  ),
  fill('M-30 -196C-14 -60 -30 20 -34 70H34C30 20 14 -60 30 -196Z', PAPER),
  fill('M-92 116C-96 60 96 60 92 116C92 214 -92 214 -92 116Z', '#F2B8A0'),
  fill(circle(-38, 118, 12, 16) + circle(38, 118, 12, 16), MANE),
  line('M-40 166Q0 190 40 166', 9, MANE),
  fill(circle(-76, -54, 25, 31) + circle(76, -54, 25, 31), PAPER),
  fill(circle(-72, -48, 13, 17) + circle(72, -48, 13, 17), INK),
  fill(
    'M-66 -214C-40 -286 40 -290 70 -214C54 -150 40 -120 44 -84C14 -106 10 -140 4 -160C-6 -130 -20 -104 -44 -92C-30 -130 -50 -160 -66 -214Z',
    MANE,
  ),
);

/**
 * The two dark lines stand at -50 and 28, in the gaps between the three nails. In the picture the
 * claw spans about 1029 to 1230, while the stick of the pony runs on to about 1263, so a short end
 * shows below the fist. The pony's turn of 3 degrees takes the stick some 20 to the left at that
 * height, still well inside the claw; move one and the other has to follow.
 */
const claw = group(
  {},
  fill('M-150 60C-160 -40 -90 -86 0 -86C90 -86 160 -40 150 60C140 150 -140 150 -150 60Z', HIDE),
  fill('M-112 -40C-118 -100 -60 -104 -56 -44ZM-42 -58C-46 -122 24 -122 20 -58ZM38 -50C40 -108 100 -100 98 -38Z', HORN),
  line('M-50 0V-40M28 -6V-50', 11, DARK),
);

/** What is for sale, and what was asked for. */
export const usedDragon = () =>
  svg(
    1000,
    1667,
    fill('M0 0H1000V1667H0Z', SKY),
    fill(circle(500, 560, 460), '#FFB25C'),
    // Spines, wings that he keeps folded, and as much of the rest as there is room for.
    fill('M-40 1667C-30 1180 130 980 330 900H670C870 980 1030 1180 1040 1667Z', HIDE),
    fill('M300 1667C290 1300 380 1030 500 1010C620 1030 710 1300 700 1667Z', BELLY),
    line('M352 1240Q500 1296 648 1240M330 1370Q500 1430 670 1370M316 1506Q500 1566 684 1506', 12, '#DDBF72'),
    fill('M60 1130L-60 860L210 960ZM940 1130L1060 860L790 960Z', DARK),
    fill(
      'M330 300C210 250 160 130 196 20C250 110 330 160 420 216ZM670 300C790 250 840 130 804 20C750 110 670 160 580 216Z',
      HORN,
    ),
    line(
      'M232 126Q262 140 290 116M270 196Q304 200 330 172M768 126Q738 140 710 116M730 196Q696 200 670 172',
      10,
      '#D9C08A',
    ),
    fill('M262 470L96 380L240 590ZM738 470L904 380L760 590Z', DARK),
    fill('M452 222L500 112L548 222ZM392 240L420 146L474 224ZM608 240L580 146L526 224Z', DARK),
    fill(HEAD, HIDE),
    fill(
      circle(560, 300, 22, 15) + circle(430, 318, 17, 12) + circle(640, 372, 16, 11) + circle(342, 380, 19, 13),
      DARK,
    ),
    // He looks past it, to see how it is going.
    named(
      'eye pupil',
      fill(circle(366, 470, 62) + circle(634, 470, 62), PAPER) +
        fill(circle(366, 470, 46) + circle(634, 470, 46), GOLD) +
        fill(circle(376, 476, 15, 36) + circle(644, 476, 15, 36), INK),
    ),
    line('M286 392Q340 352 418 372M714 392Q660 352 582 372', 17, DARK),
    line('M170 1250C190 1130 290 1070 400 1096M830 1250C810 1130 700 1070 590 1096', 15, DARK),
    named('pony horse', place(pony, { x: 500, y: 714, turn: 3, scale: 0.98 })),
    place(claw, { x: 486, y: 1110, scale: 0.94 }),
    // The price.
    line('M226 96C180 190 150 250 150 306', 8),
    place(
      group(
        {},
        fill('M0 -96L74 -40V130H-74V-40Z', PAPER),
        fill(circle(0, -46, 14), SKY),
        line('M-22 -6L-46 56H-6M-16 22V90', 13, '#D8352C'),
        line(box(12, -2, 38, 90, 19), 13, '#D8352C'),
      ),
      { x: 148, y: 396, turn: 8, scale: 1.12 },
    ),
  );
