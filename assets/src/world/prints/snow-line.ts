/*
 * Shows a little train that has run into the snow on top of a sleeper's knees, with two bare feet
 * sticking out below. The parts are drawn around their own 0 0 and placed from there; several are
 * exported, as is feet(), which takes a twitch for the labelled toe. In the scene the order of
 * painting does the work: snow laid on later buries whatever should look sunk in it.
 */
import { named } from '../../lib/named';
import { box, circle, points, smooth, stroke, way } from '../../lib/path';
import { group, path, place, svg } from '../../lib/svg';

/**
 * Names and colours are matched by position alone. A colour added to or moved in one list needs
 * the same in the other, or every later name changes its colour.
 */
export const [NIGHT, SNOW, SHADE, SKIN, PINK, LINE, RED, GOLD, DARK] = [
  '#17345E',
  '#F8FBFF',
  '#C4D6EE',
  '#A9BCDC',
  '#C6CFE8',
  '#5E7CA8',
  '#C8202E',
  '#FFD25A',
  '#0C1C36',
];

/** A coach, 62 high, with somebody at each window who has done it. */
export const coach = group(
  {},
  path(box(-74, -66, 148, 54, 8), { fill: RED }),
  path(box(-78, -76, 156, 14, 6), { fill: SNOW }),
  path([-60, -22, 16].map(x => box(x, -56, 30, 26, 4)).join(''), { fill: GOLD }),
  path([-45, -7, 31].map(x => `${circle(x, -42, 6)}M${x - 9} -30C${x - 9} -40 ${x + 9} -40 ${x + 9} -30Z`).join(''), {
    fill: DARK,
  }),
  path(`${circle(-46, -8, 10)}${circle(46, -8, 10)}`, { fill: DARK }),
);

/**
 * Faces left, its funnel in front and its cab behind, so the coaches are placed to its right. Its
 * wheels stand near y 0, which lets each vehicle be put on the sheet by one point and turned to
 * the slope there: between 230 440 and 360 384 the sheet climbs by about 23 degrees, and the
 * engine is turned by -24.
 */
export const engine = group(
  {},
  path(box(-66, -58, 130, 46, 16), { fill: DARK }),
  path('M20 -92H74V-12H20ZM-46 -60L-52 -96H-22L-28 -60Z', { fill: DARK }),
  path(box(34, -80, 26, 26, 4), { fill: GOLD }),
  path(box(14, -102, 66, 14, 6), { fill: SNOW }),
  path(`${circle(-40, -6, 15)}${circle(0, -6, 15)}${circle(44, -6, 15)}`, { fill: RED }),
);

/** Whoever was in berth seven, below a sheet that never ends. */
const SHEET = smooth(
  points(
    '-60 620 .3, 90 560, 230 440, 360 384, 500 372, 640 384, 770 440, 910 560, 1060 620 .3, 1060 1700 0, -60 1700 0',
  ),
);

/** A foot from below, its heel at 0, 0, and its great toe bent aside by `twitch` degrees. */
const foot = (twitch: number) =>
  group(
    {},
    path(
      smooth(
        points(
          '0 16, -74 -10, -92 -96, -70 -190, -92 -290, -106 -380, -40 -424, 60 -420, 108 -360, 100 -250, 72 -150, 74 -40',
        ),
      ),
      {
        fill: SKIN,
      },
    ),
    place(path(circle(0, -46, 46, 56), { fill: SKIN }) + path(circle(0, -52, 27, 34), { fill: PINK }), {
      x: 70,
      y: -400,
      turn: twitch,
    }),
    [
      [-2, -462, 29],
      [-50, -444, 26],
      [-88, -412, 24],
      [-116, -372, 21],
    ]
      .map(([x, y, r]) => path(circle(x!, y!, r!, r! * 1.2), { fill: SKIN }))
      .join(''),
    path(circle(-8, -46, 54, 46), { fill: PINK }) +
      path(smooth(points('-84 -340, -20 -384, 70 -374, 84 -320, 40 -276, -50 -282')), { fill: PINK }),
    path('M84 -260C56 -220 44 -170 56 -120', { fill: 'none', stroke: LINE, strokeWidth: 7, strokeLinecap: 'round' }),
  );

/**
 * The left part of the string is the loop around the great toe; the tag hangs from its other end.
 * The label is no part of the foot, so feet() has to move it as well: with a twitch of 10 its x
 * goes from 476 to 486 and its turn from 4 to 18, while the toe bends about its own root.
 */
const label = group(
  {},
  path('M-158 -2C-130 20 -84 20 -54 -4M-62 6L22 66', { fill: 'none', stroke: DARK, strokeWidth: 8 }),
  place(
    path('M-56 0L-30 -34H30L56 0V150H-56Z', { fill: GOLD }) +
      path(circle(0, -10, 10), { fill: NIGHT }) +
      path('M-26 34H28L-6 120', {
        fill: 'none',
        stroke: RED,
        strokeWidth: 18,
        strokeLinecap: 'round',
        strokeLinejoin: 'round',
      }),
    { x: 26, y: 92, turn: -7 },
  ),
);

/** Both feet of whoever it is; the toe with the label moves by `twitch` degrees. */
export const feet = (twitch = 0) =>
  place(foot(twitch), { x: 370, y: 1076, turn: -9, scale: 1.14 }) +
  place(foot(0), { x: 630, y: 1076, turn: 9, scale: 1.14, flip: true }) +
  place(label, { x: 476 + twitch, y: 566, turn: 4 + twitch * 1.4 });

/**
 * Its foot is at 0 0, so a tree grows upwards from its place when scaled: at 2.3 it is 276 high.
 */
export const fir = path('M0 -120L34 -60H18L46 -14H8V0H-8V-14H-46L-18 -60H-34Z', { fill: '#2C5478' });

/** A train that has stopped on somebody. */
export const snowLine = () => {
  // The remainders scatter the flakes without any random numbers, so the picture is the same each
  // time. Flake 2 lies at 509.8, 97.8 with a radius of 8. None has its centre below y 700.
  const flakes = Array.from({ length: 70 }, (_, i) => circle((i * 754.9) % 1000, (i * 398.9) % 700, 4 + (i % 4) * 2));
  // The four far firs come before the sheet, which covers their feet. The drift comes after the
  // train and buries the engine's front, and the pale bank covers the lower sheet. The near firs
  // are about twice as large, and the feet go last, over their own shadow.
  return svg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: NIGHT }),
    named('moon', path(circle(210, 180, 84), { fill: '#F4E6B8' })),
    named('snow snowflake', path(flakes.join(''), { fill: SNOW })),
    [
      [40, 600, 1.1],
      [120, 560, 0.8],
      [900, 566, 0.9],
      [970, 610, 1.2],
    ]
      .map(([x, y, scale]) => place(fir, { x, y, scale }))
      .join(''),
    path(SHEET, { fill: SNOW }),
    // The sheet is drawn up over whoever it is, and tucked in.
    [
      '300 520 4, 240 640 22, 130 760 26, -20 850 10',
      '250 480 4, 160 570 16, 60 640 18, -40 680 8',
      '500 420 4, 496 520 22, 502 640 4',
      '700 520 4, 760 640 22, 870 760 26, 1020 850 10',
      '750 480 4, 840 570 16, 940 640 18, 1040 680 8',
    ]
      .map(fold => path(stroke(way(fold)), { fill: SHADE }))
      .join(''),
    named(
      'train engine locomotive @left',
      place(engine, { x: 300, y: 404, turn: -24, scale: 1.12 }) +
        place(coach, { x: 460, y: 374, turn: -3, scale: 1.12 }) +
        place(coach, { x: 634, y: 383, turn: 8, scale: 1.12 }) +
        place(coach, { x: 796, y: 446, turn: 32, scale: 1.12 }),
    ),
    path(smooth(points('150 520, 190 420, 260 390, 300 430, 330 470, 260 540')), { fill: SNOW }),
    path(smooth(points('-60 1180 .3, 240 1150, 560 1200, 820 1150, 1060 1190 .3, 1060 1700 0, -60 1700 0')), {
      fill: '#E2ECF8',
    }),
    path(circle(500, 1080, 330, 40), { fill: SHADE }),
    [
      [70, 1330, 1.9],
      [200, 1400, 2.3],
      [820, 1390, 2.2],
      [940, 1320, 1.8],
    ]
      .map(([x, y, scale]) => place(fir, { x, y, scale }))
      .join(''),
    feet(),
  );
};
