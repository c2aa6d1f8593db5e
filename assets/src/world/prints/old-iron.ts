/*
 * Paints a snow scene as one SVG string: a giant robot in a red scarf, with houses, firs and
 * knitters at its feet. The robot is drawn directly in page coordinates and built once at load,
 * while the small figures stand on 0 and need place to give them a spot and a size. oldIron stacks
 * them from back to front, so the order of its list decides what hides what. Nothing here is
 * random, so repeated calls return the same picture.
 */
import { named } from '../../lib/named';
import { box, circle, points, type Spine, smooth, stroke, way, within } from '../../lib/path';
import { group, path, place, svg } from '../../lib/svg';

/**
 * Names and colours are matched by position alone; a colour added or moved in one list must be
 * added or moved in the other.
 */
export const [SKY, STEEL, LIGHT, DARK, RED, WOOL, SNOW, LAMP, RUST, GOLD] = [
  '#F5A77E',
  '#54687A',
  '#7A90A2',
  '#26323F',
  '#D42A34',
  '#FFF4E0',
  '#FDF6EC',
  '#8FF4FF',
  '#B8562E',
  '#FFC83A',
];
/**
 * Serves both as the fill of the body and as the clip for its light, rust and seam. Those patches
 * are drawn past the edge on purpose, such as the light from x 200, and are cut to this outline.
 */
const TRUNK = smooth(points('270 500 .3, 730 500 .3, 770 660, 710 900 .3, 290 900 .3, 230 660'));
/**
 * Fill and clip at once, like TRUNK: the pale side starts at x 300 and is cut at the head's edge
 * at 310.
 */
const HEAD = 'M310 440V240C310 140 400 104 500 104C600 104 690 140 690 240V440Z';

/** The scarf took the village two winters, and it isn't finished. */
const SCARF: Spine = way(
  '610 500 96, 640 620 98, 628 760 100, 660 900 100, 628 1010 98, 520 1070 92, 400 1090 86, 300 1120 78',
);

function knitted(spine: Spine): string {
  const stripes = spine.flatMap(([x, y], i) => {
    const next = spine[i + 1];
    // The last point has no following point to aim at; the empty list makes flatMap add nothing
    // for it.
    if (!next) return [];
    // Two stripes go on each stretch, a tenth and six tenths of the way along. Between 610 500 and
    // 640 620 they sit at 613 512 and 628 572, both with an angle of about 76 degrees, held in
    // radians until they are placed.
    return [0.1, 0.6].map(part => [
      x + (next[0] - x) * part,
      y + (next[1] - y) * part,
      Math.atan2(next[1] - y, next[0] - x),
    ]);
  });
  // Each stripe is a bar 160 long laid across the scarf, more than its greatest listed width of
  // 100, so the clip trims both ends flush with the edges. The dark strip comes last to shade red
  // and white alike.
  return (
    path(stroke(spine), { fill: RED }) +
    group(
      { clip: stroke(spine) },
      stripes
        .map(([x, y, angle]) =>
          place(path('M0 -80H26V80H0Z', { fill: WOOL }), { x, y, turn: (angle! * 180) / Math.PI }),
        )
        .join(''),
      path(stroke(within(spine, -0.8, 22)), { fill: '#7A0E1E', opacity: 0.35 }),
    )
  );
}

/**
 * Stands on y 0, centred on x 0, and reaches 120 up with its snow, so the y given to place is the
 * ground line. At scale 0.62 it is about 74 high.
 */
export const house = (colour: string, roof: string) =>
  path('M-46 0V-66H46V0Z', { fill: colour }) +
  path('M-58 -62L0 -118L58 -62Z', { fill: roof }) +
  path('M-60 -60L0 -120L60 -60L44 -60L0 -100L-44 -60Z', { fill: SNOW }) +
  path('M-28 -48h20v24h-20ZM10 -48h20v24h-20Z', { fill: '#FFE08A' });

/** Whoever knits: seated, with the end of the scarf on two needles. */
export const knitter = (coat: string) =>
  path('M-20 0C-26 -40 -18 -62 0 -62C18 -62 26 -40 20 0Z', { fill: coat }) +
  path(circle(0, -76, 15), { fill: '#F2C8A8' }) +
  path('M-16 -78C-16 -100 16 -100 16 -78Z', { fill: DARK });

/**
 * All the circles go into one path, so a row of rivets costs a single element.
 */
const rivets = (...places: [x: number, y: number][]) =>
  path(places.map(([x, y]) => circle(x, y, 7)).join(''), { fill: DARK });

/** What she is named after, and what it has found. */
const magpie = group(
  {},
  path('M-20 -26L-128 24L-120 38L-4 4Z', { fill: DARK }),
  path('M-36 -22C-30 -64 20 -78 46 -60L84 -50L48 -40C44 -4 -20 14 -36 -22Z', { fill: DARK }),
  path('M-22 -18C-8 -38 20 -34 36 -28C26 0 -10 4 -22 -18Z', { fill: WOOL }),
  path('M4 0V24M18 -2V24', { stroke: DARK, strokeWidth: 5 }),
  path(circle(46, -54, 4), { fill: WOOL }),
  path(circle(92, -38, 13), { fill: 'none', stroke: GOLD, strokeWidth: 6 }),
);

/** Where the other arm was, there are flowers. */
const flowerbed = [
  [176, 470, RED],
  [216, 436, GOLD],
  [258, 470, WOOL],
  [298, 440, RED],
] as const;

/**
 * Legs come first and the magpie last, each part covering the joints of those before it. The
 * flower stalks lean inwards through x * 0.6 + 94: from 176 to 199.6 and from 298 to 272.8, which
 * keeps their feet within the tub's rim, 146 to 326. The constants used here are read at load, so
 * they must stay above this one.
 */
export const robot = group(
  {},
  path(box(330, 850, 130, 330, 20) + box(540, 850, 130, 330, 20), { fill: DARK }),
  path(box(310, 1000, 170, 80, 20) + box(520, 1000, 170, 80, 20), { fill: STEEL }),
  path(TRUNK, { fill: STEEL }),
  group(
    { clip: TRUNK },
    path('M200 480H372C330 640 340 780 420 940H200Z', { fill: LIGHT }),
    path(
      smooth(points('690 800, 780 740, 800 900, 640 920, 620 860')) +
        smooth(points('220 540, 280 560, 300 640, 250 700, 200 640')),
      { fill: RUST },
    ),
    path('M220 860H780', { stroke: DARK, strokeWidth: 7 }),
  ),
  // A hatch the size of a church door, and the way up to it.
  path('M390 850V730a56 56 0 0 1 112 0V850Z', { fill: DARK }),
  path('M402 850V730a44 44 0 0 1 88 0V850Z', { fill: GOLD }),
  path('M420 850V1180M472 850V1180M420 890H472M420 930H472M420 970H472M420 1010H472M420 1050H472', {
    fill: 'none',
    stroke: WOOL,
    strokeWidth: 6,
  }),
  path(stroke(way('776 560 130, 850 690 104, 850 850 96')), { fill: STEEL }),
  path(circle(770, 545, 88), { fill: LIGHT }) + rivets([722, 500], [770, 484], [818, 500], [834, 548]),
  path(box(790, 840, 124, 116, 30), { fill: DARK }),
  path('M808 940v60M850 940v74M892 940v58', { stroke: DARK, strokeWidth: 34, strokeLinecap: 'round' }),
  path('M146 516H326L306 600H172Z', { fill: RUST }),
  flowerbed.map(([x, y]) => path(`M${x} ${y}L${x * 0.6 + 94} 524`, { stroke: '#2E7A4E', strokeWidth: 9 })).join(''),
  flowerbed
    .map(([x, y, colour]) => path(circle(x, y, 23), { fill: colour }) + path(circle(x, y, 9), { fill: RUST }))
    .join(''),
  path(HEAD, { fill: STEEL }),
  group(
    { clip: HEAD },
    path('M300 100H430C380 200 380 360 430 460H300Z', { fill: LIGHT }),
    path(smooth(points('600 110, 720 120, 700 210, 640 190')), { fill: RUST }),
    path('M290 188H710', { stroke: DARK, strokeWidth: 8 }),
  ),
  rivets([370, 164], [430, 164], [490, 164], [550, 164], [350, 400], [650, 400]),
  path(box(280, 250, 44, 96, 14) + box(676, 250, 44, 96, 14), { fill: DARK }),
  // Reading glasses, on a chain.
  path('M344 290C310 340 300 440 336 500M656 290C690 340 700 440 664 500', {
    fill: 'none',
    stroke: GOLD,
    strokeWidth: 8,
    strokeDasharray: '13 7',
  }),
  [418, 582]
    .map(
      x =>
        path(circle(x, 286, 64), { fill: DARK, stroke: GOLD, strokeWidth: 13 }) +
        path(circle(x, 286, 46), { fill: LAMP }) +
        path(`M${x - 50} 262C${x - 40} 212 ${x + 40} 212 ${x + 50} 262Z`, { fill: STEEL }) +
        path(circle(x - 14, 296, 11), { fill: '#FFFFFF' }),
    )
    .join(''),
  path('M482 282Q500 268 518 282', { fill: 'none', stroke: GOLD, strokeWidth: 13 }),
  path('M446 388Q500 414 554 388', { fill: 'none', stroke: DARK, strokeWidth: 13, strokeLinecap: 'round' }),
  place(magpie, { x: 560, y: 84, scale: 0.96 }),
);

/**
 * One string, reused for each tree: foot on y 0, 120 high, so scales of 0.66 and 1.7 give about 79
 * and 204.
 */
export const fir = path('M0 -120L34 -60H18L46 -14H8V0H-8V-14H-46L-18 -60H-34Z', { fill: '#2E6A5E' });

/** Ninety tonnes, who must not catch cold. */
export const oldIron = () => {
  // Multiples wrapped by the remainder scatter the flakes without chance: i = 1 lands at 754.9
  // 598.3 with radius 7, i = 2 at 509.8 146.6 with radius 9. Radii go round 5, 7, 9 and 11.
  const flakes = Array.from({ length: 60 }, (_, i) => circle((i * 754.9) % 1000, (i * 598.3) % 1050, 5 + (i % 4) * 2));
  // The near snow follows the robot so that it buries the feet. The collar follows the hanging
  // scarf to cover its upper end, and the knitters follow both so that they sit in front of the
  // loose end.
  return svg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: SKY }),
    path(smooth(points('-60 900 .3, 180 820, 420 870, 700 800, 1060 880 .3, 1060 1700 0, -60 1700 0')), {
      fill: '#F7C9A8',
    }),
    path(flakes.join(''), { fill: SNOW }),
    named('robot', robot),
    path(smooth(points('-60 1080 .3, 200 1040, 480 1110, 760 1040, 1060 1090 .3, 1060 1700 0, -60 1700 0')), {
      fill: SNOW,
    }),
    [
      [60, 1096, 0.66],
      [960, 1086, 0.7],
      [880, 1380, 1.5],
      [100, 1420, 1.7],
    ]
      .map(([x, y, scale]) => place(fir, { x, y, scale }))
      .join(''),
    (
      [
        [120, 1100, 0.62, '#B8503A', '#2E3A4A'],
        [700, 1104, 0.56, '#E0A23A', '#5A3A2A'],
        [780, 1120, 0.7, '#3E7A8A', '#8A2E2A'],
        [880, 1132, 0.66, '#C86A7A', '#2E3A4A'],
      ] as const
    )
      .map(([x, y, scale, wall, roof]) => place(house(wall, roof), { x, y, scale }))
      .join(''),
    knitted(SCARF),
    path(stroke(way('296 450 60, 400 492 116, 500 506 124, 600 492 116, 704 450 60')), { fill: RED }),
    named(
      'knitter person',
      [
        place(knitter('#2E7A78'), { x: 216, y: 1164, scale: 0.72 }),
        place(knitter('#8A4A9A'), { x: 274, y: 1190, scale: 0.72 }),
        place(knitter('#E0A23A'), { x: 336, y: 1186, scale: 0.72 }),
      ].join(''),
    ),
  );
};
