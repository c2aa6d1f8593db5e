import { box, circle, smooth, spark } from '../../lib/path';
import { chance } from '../../lib/random';
import { beam, group, lamp, path, place, svg } from '../../lib/svg';

const [BOARD, CHALK, SKIN, HAIR, GOLD, WOOD] = ['#3A1F78', '#FFFBFF', '#F0D6E8', '#FF8448', '#FFD24A', '#C8843E'];
const fill = (d: string, colour: string, opacity = 1) => path(d, { fill: colour, opacity });
const chalk = (d: string, stroke = CHALK, strokeWidth = 17, opacity = 1) =>
  path(d, { fill: 'none', stroke, strokeWidth, strokeLinecap: 'round', strokeLinejoin: 'round', opacity });

/** Where the sponge went, from ear to ear. */
const WIPED = 'M96 690C260 560 600 520 840 566';

const dust = (count: number, to: number) => {
  const random = chance(13);
  return Array.from({ length: count }, () =>
    circle(random.between(60, 940), random.between(60, to), random.between(1, 4.4)),
  ).join('');
};

/** What chalk leaves on a board, however often it is wiped. */
const smears = [-74, -52, -30, -6, 18, 44, 70]
  .map((y, i) =>
    place(chalk(WIPED, i % 2 ? CHALK : SKIN, 5 + (i % 3) * 4, 0.16 + (i % 3) * 0.05), { x: (i % 3) * 14 - 14, y }),
  )
  .join('');

const pupil = group(
  {},
  fill('M430 900H570V980L840 1040C900 1056 920 1110 924 1420H76C80 1110 100 1056 160 1040L430 980Z', '#4A1AA8'),
  fill('M430 900H570V970L500 1080L430 970Z', SKIN),
  fill('M430 962L500 1084L446 1150L352 990ZM570 962L500 1084L554 1150L648 990Z', CHALK),
  fill('M466 1076H534L552 1130L580 1420H420L448 1130Z', GOLD),
  fill('M441 1190L563 1262L567 1310L436 1232ZM432 1310L574 1394V1420H520L428 1364Z', '#D8442E'),
  fill(`${circle(246, 640, 50, 66)}${circle(754, 640, 50, 66)}`, SKIN),
  fill('M250 500C240 780 340 930 500 930C660 930 760 780 750 500C740 300 260 300 250 500Z', SKIN),
  fill(
    smooth([
      [236, 600],
      [206, 420],
      [270, 250],
      [400, 190],
      [470, 120],
      [520, 176],
      [660, 200],
      [770, 330],
      [766, 600],
      [700, 450],
      [580, 372],
      [430, 430],
      [300, 450],
    ]),
    HAIR,
  ),
  fill(`${circle(330, 760, 52, 34)}${circle(670, 760, 52, 34)}`, '#F28AA0', 0.7),
  chalk('M410 800C450 856 550 856 590 800', '#7A2A5A', 18),
);

/** A pupil of the night school, drawn on its board, and what they have paid with. */
export const hollinMoor = () =>
  svg(
    1000,
    1667,
    fill('M0 0H1000V1667H0Z', lamp(['#6A44C0', BOARD, '#24124E'], 500, 560, 900)),
    fill(dust(120, 1380), CHALK, 0.35),
    fill(spark(120, 210, 44) + spark(884, 300, 30) + spark(206, 108, 20), GOLD),
    pupil,
    chalk(WIPED, '#2A1258', 214),
    smears,
    fill(spark(352, 600, 26) + spark(560, 540, 34) + spark(690, 610, 18), '#FFE9A8'),
    place(
      fill(box(-150, -66, 300, 74, 14), WOOD) +
        fill(box(-150, -66, 300, 24, 12), '#E8AE62') +
        fill(box(-160, 4, 320, 70, 10), '#FBF6EA') +
        fill(box(-160, 48, 320, 26, 10), '#B9A6C8'),
      { x: 856, y: 566, turn: -78 },
    ),
    fill('M0 1400H1000V1460H0Z', '#E0A05A') + fill('M0 1460H1000V1667H0Z', beam([WOOD, '#A8862E'], 0, 1460, 0, 1667)),
    fill(box(120, 1372, 150, 30, 12), CHALK) +
      fill(box(300, 1372, 90, 30, 12), GOLD) +
      fill(box(690, 1372, 120, 30, 12), HAIR),
  );
