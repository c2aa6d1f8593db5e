/*
 * Draws a mended cup on a patchwork cloth, with a small shop, two walkers and a signpost where the
 * gold seams meet. Cloth and shop are strings made once at load; plumThird lays them and the rest
 * from back to front and returns the SVG. The cup's outline also clips its shading and seams, and
 * each seam is painted twice, a dark copy moved by 3 and 7 beneath the gold.
 */
import { lettering } from '../../lib/letters';
import { named } from '../../lib/named';
import { box, circle, points, type Spine, smooth, stroke, way } from '../../lib/path';
import { beam, group, path, place, svg } from '../../lib/svg';

const [PLUM, DARK, CHINA, SHADE, GOLD, DEEP] = ['#7B2450', '#4A1032', '#F7F1E4', '#D9CFC4', '#F2B632', '#B87A14'];

/**
 * Used as fill and as clip. Seams may run past the china, as the one ending at y 970 does below
 * the foot at 958, and are cut off there.
 */
const CUP = smooth(
  points(
    '110 330 .2, 300 352, 500 358, 700 352, 890 330 .2, 880 520, 820 740, 700 900, 610 958 .4, 390 958 .4, 300 900, 180 740, 120 520',
  ),
);

/** Where it broke, and was put together again. All of them meet in one place. */
const SEAMS: Spine[] = [
  way('520 640 30, 430 610 26, 350 560 24, 250 560 22, 170 520 20, 96 540 18'),
  way('520 640 30, 560 560 26, 540 480 24, 590 410 22, 580 330 20'),
  way('520 640 30, 610 660 26, 690 640 24, 780 680 22, 900 660 18'),
  way('520 640 30, 500 720 26, 530 800 24, 500 880 22, 520 970 20'),
  way('350 560 18, 330 470 16, 360 400 15, 340 320 14'),
  way('690 640 18, 720 560 16, 800 500 15, 900 480 14'),
  way('500 720 18, 400 770 16, 330 760 15, 220 830 14'),
  way('530 800 16, 620 820 15, 700 910 13'),
];

/** The shop: a door, a window, and a light in both. */
const shop = group(
  {},
  path('M-84 0V-190H84V0Z', { fill: '#2E7A78' }),
  path('M-100 -186L-70 -262H70L100 -186Z', { fill: DARK }),
  path('M36 -262v-56h30v56Z', { fill: '#B8432E' }),
  path('M-68 -118H18V-26H-68Z', { fill: '#FFE79A' }),
  path('M34 -118H70V0H34Z', { fill: '#FFD25A' }),
  path('M-25 -118V-26M-68 -72H18', { stroke: '#2E7A78', strokeWidth: 7 }),
  Array.from({ length: 6 }, (_, i) =>
    path(`M${-96 + i * 32} -150h32v30a16 16 0 0 1 -32 0Z`, { fill: i % 2 ? '#FFFFFF' : '#E0402E' }),
  ).join(''),
  path('M-98 -166H98V-146H-98Z', { fill: '#B8281C' }),
);

const sign = (text: string, turn: number) => {
  const { drawing, width } = lettering(text, '#FFFFFF', { weight: 7 });
  // Letters shrink to 0.8 and start at x 4, and the board starts at -10, leaving 14 on both sides:
  // a width of 100 gives a board from -10 to 98 and letters from 4 to 84. Both uses of 0.8 must
  // change together. The outer place tilts board and letters as one.
  return place(
    path(box(-10, -12, width * 0.8 + 28, 52, 6), { fill: '#1F4A9A' }) + place(drawing, { x: 4, scale: 0.8 }),
    { turn },
  );
};

/**
 * Feet on y 0 and about 101 high, so the y given to place is where the walker stands.
 */
const walker = (colour: string) =>
  path('M-11 0L-4 -40H6L14 0H5L1 -24L-3 0ZM-13 -34C-14 -66 -8 -76 1 -76C11 -76 15 -64 14 -34Z', { fill: colour }) +
  path(circle(1, -89, 12), { fill: colour });

/** What the cup stands on has been mended, too. */
const cloth = (() => {
  // The % 6 below is the length of this list; change one with the other, or an index may find no
  // dye.
  const dyes = ['#2E6A70', '#A85A3A', '#943058', '#C8963A', DARK, '#444A80'];
  let patches = '';
  // Patches run from -30 to 1020 and down to 1710, past the page's edges, so no gap shows. Row 0
  // takes dyes 0, 3, 4, 1, 2 and row 1 takes 5, 2, 3, 0, 1: patches that share a side differ in
  // colour.
  for (let row = 0; row < 4; row++)
    for (let column = 0; column < 5; column++)
      patches += path(`M${column * 210 - 30} ${1070 + row * 160}h210v160h-210Z`, {
        fill: dyes[(column * 2 + row * 5 + (column % 2)) % 6]!,
      });
  // The upright seams at 180, 390, 600 and 810 are the joins between five columns. One i serves
  // both directions because there happen to be four of each.
  const seams = Array.from({ length: 4 }, (_, i) => `M0 ${1070 + i * 160}H1000M${180 + i * 210} 1070V1667`).join('');
  return patches + path(seams, { stroke: CHINA, strokeWidth: 8, strokeDasharray: '22 14' });
})();

/** A cup that was broken, and the corner where that stops mattering. */
export const plumThird = () =>
  svg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: PLUM }),
    cloth,
    named(
      'steam smoke',
      ['M420 250C360 190 480 150 420 60', 'M560 250C500 170 640 130 570 20']
        .map(d => path(d, { fill: 'none', stroke: '#A8507C', strokeWidth: 26, strokeLinecap: 'round' }))
        .join(''),
    ),
    path(circle(520, 1080, 430, 54), { fill: '#2E0820' }),
    path(circle(500, 1046, 380, 62), { fill: SHADE }) + path(circle(500, 1030, 380, 58), { fill: CHINA }),
    path(circle(500, 1022, 250, 30), { fill: SHADE }),
    path('M390 940H610L590 1020H410Z', { fill: SHADE }),
    path(CUP, { fill: CHINA }),
    group(
      { clip: CUP },
      path('M700 300C760 560 720 800 560 980H1000V300Z', { fill: SHADE, opacity: 0.75 }),
      SEAMS.map(seam => path(stroke(seam.map(([x, y, w]) => [x + 3, y + 7, w])), { fill: DEEP })).join(''),
      SEAMS.map(seam => path(stroke(seam), { fill: GOLD })).join(''),
    ),
    path(circle(500, 334, 392, 46), { fill: SHADE }) +
      path(circle(500, 338, 366, 34), { fill: beam(['#8A4A1E', '#C8782E'], 140, 0, 860, 0) }),
    place(shop, { x: 432, y: 622, scale: 0.84 }),
    named(
      'walker person man woman',
      [place(walker('#B8281C'), { x: 776, y: 672 }) + place(walker(DARK), { x: 270, y: 556 })].join(''),
    ),
    path('M556 640V440', { stroke: DARK, strokeWidth: 9 }),
    place(sign('PLUM', -4), { x: 560, y: 450 }) + place(sign('THIRD', 4), { x: 560, y: 510 }),
  );
