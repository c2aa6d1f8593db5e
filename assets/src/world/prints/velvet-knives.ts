/*
 * Draws four blades in clothes and masks in front of a measuring wall, and a diamond on a table.
 * Each figure is a function that takes where it looks and returns a group with its feet at 0, 0
 * and its height in negative y, so placing it at FLOOR stands it on the ground. Velvet knives lays
 * down wall, rules, floor and shadows first, then the figures, then table and stone.
 */
import { lettering } from '../../lib/letters';
import { named } from '../../lib/named';
import { circle } from '../../lib/path';
import { group, path, place, svg } from '../../lib/svg';

export const [WALL, RULE, STEEL, GLINT, INK, WHITE, RED] = [
  '#E9DCC6',
  '#B8A68C',
  '#AEBBC6',
  '#E6EEF2',
  '#1C1420',
  '#FFFDF4',
  '#8E1230',
];
/**
 * Feet, shadows and rules are all reckoned from here. The floor itself begins 40 higher, so that
 * the figures stand on it and not at its edge.
 */
const FLOOR = 1080;

/** Where somebody looks: how far aside, and down; and how large their mask is, for pictures that are seen small. */
export type Gaze = [aside: number, down?: number, size?: number];

/** Eyes behind a mask. */
const mask = (wide: number, [at, down = 0, scale = 1]: Gaze) =>
  place(
    path(
      `M${-wide} -20C${-wide * 0.5} -34 ${wide * 0.5} -34 ${wide} -20C${wide} 14 ${wide * 0.4} 30 0 10C${-wide * 0.4} 30 ${-wide} 14 ${-wide} -20Z`,
      { fill: INK },
    ) +
      [-1, 1]
        .map(
          side =>
            path(circle(side * wide * 0.48, -6, wide * 0.27, wide * 0.2), { fill: WHITE }) +
            path(circle(side * wide * 0.48 + at, -6 + down, wide * 0.11), { fill: INK }),
        )
        .join(''),
    { scale },
  );

/**
 * The glint lies over the steel along the right edge. The lower end of a blade is cut straight,
 * and the clothes that are painted later must reach above it to hide it.
 */
const blade = (d: string, glint: string) => path(d, { fill: STEEL }) + path(glint, { fill: GLINT });

/** Four of the best, as tall as they are. */
export const sabine = (gaze: Gaze = [10]) =>
  group(
    {},
    blade('M-44 -300V-780C-44 -860 -10 -900 44 -930V-300Z', 'M20 -300V-880L44 -930V-300Z'),
    place(mask(46, gaze), { y: -640 }),
    path(
      'M-46 -420C-70 -330 -52 -260 -58 -210C-80 -120 -110 -60 -120 0H120C110 -60 80 -120 58 -210C52 -260 70 -330 46 -420Q0 -360 -46 -420Z',
      { fill: RED },
    ),
    path('M-20 -372C-30 -240 -50 -110 -60 0H-20C-12 -120 -4 -250 -20 -372Z', { fill: '#C2284A' }),
    path([-34, -18, 0, 18, 34].map(x => circle(x, -446 + (34 - Math.abs(x)) * 0.7, 9)).join(''), { fill: WHITE }),
  );
/**
 * The hole is only a spot in the colour of the wall. It comes to y 380 in the line-up, between the
 * rules at 430 and 300, so no rule has to show through it.
 */
export const cleaver = (gaze: Gaze = [15]) =>
  group(
    {},
    blade('M-92 -290V-740H92V-290Z', 'M64 -290V-740H92V-290Z'),
    path(circle(-58, -700, 15), { fill: WALL }),
    place(mask(70, gaze), { y: -590 }),
    path('M-100 -420C-120 -300 -110 -120 -104 -40H104C110 -120 120 -300 100 -420L0 -330Z', { fill: '#1E5A48' }),
    path('M-34 -392L0 -330L34 -392L20 -230H-20Z', { fill: WHITE }),
    path('M-38 -352L0 -330L-38 -308ZM38 -352L0 -330L38 -308Z', { fill: INK }),
    path('M-64 -40H-18V0H-70ZM18 -40H64L70 0H18Z', { fill: INK }),
  );
/**
 * The one who looks left unless told otherwise, hence the minus. The glint is the whole right half
 * of the blade, which gives it a ridge down the middle.
 */
export const dagger = (gaze: Gaze = [-11]) =>
  group(
    {},
    blade('M-46 -300V-700L0 -850L46 -700V-300Z', 'M0 -300V-850L46 -700V-300Z'),
    place(mask(46, gaze), { y: -610 }),
    path(
      'M-46 -470L-104 -520L-96 -400C-110 -260 -120 -120 -112 0H112C120 -120 110 -260 96 -400L104 -520L46 -470L0 -380Z',
      { fill: '#4A2A80' },
    ),
    path('M0 -380L-22 0H22Z', { fill: '#2E1656' }),
    path(circle(0, -378, 15), { fill: '#F2B632' }),
  );
/**
 * The cap comes last, as it has to cover the tip of the blade at -580.
 */
export const small = (gaze: Gaze = [9]) =>
  group(
    {},
    blade('M-36 -200V-470C-36 -540 0 -570 36 -580V-200Z', 'M14 -200V-560L36 -580V-200Z'),
    place(mask(40, gaze), { y: -410 }),
    path('M-60 -290C-76 -210 -70 -110 -66 -50H66C70 -110 76 -210 60 -290C30 -260 -30 -260 -60 -290Z', {
      fill: '#1F4A9A',
    }),
    path('M-36 -50H-8V0H-40ZM8 -50H36L40 0H8Z', { fill: INK }),
    path('M-46 -556C-30 -610 40 -630 52 -574L78 -562V-550H-46Z', { fill: '#1F4A9A' }),
  );

/**
 * The lowest point is at 0, 40. Placed at 1216 and scaled by 1.16 it comes to about 1262, the
 * middle of the small shadow on the table.
 */
export const diamond = group(
  {},
  path('M-70 -40L-40 -76H40L70 -40L0 40Z', { fill: '#BFF2FF' }),
  path('M-70 -40H70L0 40Z', { fill: '#7AD8F2' }),
  path('M-26 -40L0 -76L26 -40L0 40Z', { fill: WHITE }),
);

/** Four suspects, and whose it is. */
export const velvetKnives = () => {
  const rules = Array.from({ length: 8 }, (_, i) => {
    // Rules are 130 apart, from 950 for the first up to 40 for the eighth. Sabine, 930 tall, ends
    // at 150, just above the seventh at 170.
    const y = FLOOR - 130 * (i + 1);
    const { drawing } = lettering(`${i + 1}`, RULE, { weight: 6 });
    // Odd numbers get the thick rule, since i counts from 0: i = 0 is rule 1, at 11.
    return (
      path(`M0 ${y}H1000`, { stroke: RULE, strokeWidth: i % 2 ? 5 : 11 }) +
      place(drawing, { x: 24, y: y + 18, scale: 1.1 })
    );
  });
  return svg(
    1000,
    1667,
    path('M0 0H1000V1667H0Z', { fill: WALL }),
    rules.join(''),
    path(`M0 ${FLOOR - 40}H1000V1667H0Z`, { fill: '#5E1430' }),
    path([150, 396, 640, 858].map(x => circle(x, FLOOR + 4, 122, 20)).join(''), { fill: '#35081A' }),
    named('woman knife', place(sabine(), { x: 150, y: FLOOR })),
    named('cleaver man', place(cleaver(), { x: 396, y: FLOOR })),
    named('child knife', place(small(), { x: 858, y: FLOOR })),
    named('dagger man', place(dagger(), { x: 640, y: FLOOR })),
    path(circle(500, 1250, 250, 62), { fill: '#A8304E' }),
    path(circle(500, 1262, 70, 12), { fill: '#5E1430' }),
    named('diamond jewel gem', place(diamond, { x: 500, y: 1216, scale: 1.16 })),
  );
};
