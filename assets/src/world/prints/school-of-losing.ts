import { circle, type Spine, stroke } from '../../lib/path';
import { beam, path, place, svg } from '../../lib/svg';

const [RED, WINE, GOLD, STEEL, LEAF, WHITE] = ['#D6223E', '#6E0A22', '#F2B83A', '#E2EAF4', '#2E8A62', '#FFFFFF'];
const fill = (d: string, colour: string) => path(d, { fill: colour });

/** The blade: upright as long as anybody looked. */
const BLADE: Spine = [
  [400, 900, 112],
  [394, 740, 112],
  [388, 560, 110],
  [398, 410, 108],
  [452, 290, 106],
  [560, 236, 104],
  [670, 274, 102],
  [738, 380, 100],
  [762, 500, 96],
  [768, 600, 88],
  [766, 740, 1],
];

const leaf = (x: number, y: number, turn: number, scale: number) =>
  place(
    fill('M0 0C40 -90 150 -120 270 -60C220 30 100 60 0 0Z', LEAF) +
      path('M8 -4C90 -40 170 -58 250 -58', { fill: 'none', stroke: '#1A6046', strokeWidth: 9, strokeLinecap: 'round' }),
    { x, y, turn, scale },
  );

/** Which way the darker half of the blade lies: inwards, as it bends. */
const ridge = (i: number) => {
  const [[x0, y0], [x1, y1]] = [BLADE[Math.max(0, i - 1)]!, BLADE[Math.min(BLADE.length - 1, i + 1)]!];
  const far = Math.hypot(x1 - x0, y1 - y0) * 4;
  return [(y0 - y1) / far, (x1 - x0) / far] as const;
};

/** A sword that somebody has forgotten to water. */
export const schoolOfLosing = () =>
  svg(
    1000,
    1667,
    fill('M0 0H1000V1667H0Z', RED),
    fill('M0 1400H1000V1667H0Z', WINE),
    path('M300 1410H760L1000 1560V1667H520Z', { fill: '#4A0416', opacity: 0.6 }),
    path(stroke(BLADE.map(([x, y, wide]) => [x + 34, y + 30, wide])), { fill: '#A8122E' }),
    leaf(380, 700, 150, 0.9),
    leaf(402, 590, 24, 0.8),
    fill(stroke(BLADE), STEEL),
    fill(stroke(BLADE.map(([x, y, wide], i) => [x + ridge(i)[0] * wide, y + ridge(i)[1] * wide, wide / 2])), '#9FB0CC'),
    // Where others have a rim, it has a guard.
    fill(
      'M300 880H500C490 980 470 1000 500 1060C620 1130 640 1290 540 1420H260C160 1290 180 1130 300 1060C330 1000 310 980 300 880Z',
      WHITE,
    ),
    path(
      'M440 880H500C490 980 470 1000 500 1060C620 1130 640 1290 540 1420H420C520 1290 520 1140 440 1070C410 1010 440 980 440 880Z',
      {
        fill: beam(['#D8D2EA', '#B8AED2'], 0, 880, 0, 1420),
      },
    ),
    fill(
      'M190 866C190 812 262 816 300 842H500C538 816 610 812 610 866C610 910 548 908 520 882L490 896H310L280 882C252 908 190 910 190 866Z',
      GOLD,
    ),
    fill(circle(400, 868, 24), RED),
    // The one at the back is to see it, too.
    place(fill('M0 -60C44 -20 40 40 0 60C-40 40 -44 -20 0 -60Z', STEEL), { x: 800, y: 880, turn: 34 }),
  );
