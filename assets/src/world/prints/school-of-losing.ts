/*
 * Builds the print of a sword that droops like a cut flower out of a vase. One spine of points,
 * each with a width, gives the blade, its shadow and its darker half, so a change to BLADE moves
 * all three together. What is drawn later covers what came before: the leaves lie behind the
 * blade, and the vase hides the last 60 of the grip, which runs down to 1000 while the lip starts
 * at 940.
 */
import { named } from '../../lib/named';
import { box, circle, type Spine, stroke } from '../../lib/path';
import { beam, path, place, svg } from '../../lib/svg';

const [RED, WINE, GOLD, STEEL, LEAF, WHITE] = ['#D6223E', '#6E0A22', '#F2B83A', '#E2EAF4', '#2E8A62', '#FFFFFF'];
const fill = (d: string, colour: string) => path(d, { fill: colour });

/** The blade: upright as long as anybody looked. */
const BLADE: Spine = [
  [400, 760, 124],
  [394, 640, 124],
  [390, 500, 122],
  [402, 370, 119],
  [456, 256, 116],
  [566, 200, 113],
  [682, 238, 110],
  [752, 344, 107],
  [778, 460, 102],
  [784, 560, 94],
  [782, 710, 1],
];

/**
 * The stalk end is at 0 0, so x and y say where the leaf springs from.
 */
const leaf = (x: number, y: number, turn: number, scale: number) =>
  place(
    fill('M0 0C40 -90 150 -120 270 -60C220 30 100 60 0 0Z', LEAF) +
      path('M8 -4C90 -40 170 -58 250 -58', { fill: 'none', stroke: '#1A6046', strokeWidth: 9, strokeLinecap: 'round' }),
    { x, y, turn, scale },
  );

/** Which way the darker half of the blade lies: inwards, as it bends. */
const ridge = (i: number) => {
  // The first and last points have one neighbour only, so the index is clamped and the point
  // itself stands in for the other.
  const [[x0, y0], [x1, y1]] = [BLADE[Math.max(0, i - 1)]!, BLADE[Math.min(BLADE.length - 1, i + 1)]!];
  // Four times the distance, so that the result is a quarter of a unit long. Times a width of 124
  // it shifts the strip by 31, and a strip 62 wide then fills one half of the blade.
  const far = Math.hypot(x1 - x0, y1 - y0) * 4;
  // The direction between the neighbours, turned by a right angle. At the grip it points right, at
  // the tip left.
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
    named('leaf', leaf(384, 610, 156, 0.84) + leaf(424, 520, 22, 0.8)),
    named(
      'sword blade flower',
      fill(stroke(BLADE), STEEL) +
        fill(
          stroke(BLADE.map(([x, y, wide], i) => [x + ridge(i)[0] * wide, y + ridge(i)[1] * wide, wide / 2])),
          '#9FB0CC',
        ) +
        fill(box(362, 740, 76, 260, 10), WINE) +
        [800, 846, 892, 938].map(y => path(`M362 ${y}L438 ${y + 22}`, { stroke: GOLD, strokeWidth: 12 })).join('') +
        fill(
          'M170 766C160 690 250 690 300 730H500C550 690 640 690 630 766C624 822 544 816 516 786L490 800H310L284 786C256 816 176 822 170 766Z',
          GOLD,
        ) +
        fill(circle(400, 764, 27), RED),
    ),
    named(
      'vase pot',
      fill(
        'M296 960H504C500 1020 490 1050 520 1090C640 1150 650 1310 540 1424H260C150 1310 160 1150 280 1090C310 1050 300 1020 296 960Z',
        WHITE,
      ) +
        path(
          'M440 960H504C500 1020 490 1050 520 1090C640 1150 650 1310 540 1424H420C520 1310 520 1170 440 1100C416 1050 440 1020 440 960Z',
          {
            fill: beam(['#D8D2EA', '#B8AED2'], 0, 960, 0, 1424),
          },
        ) +
        fill(box(276, 940, 248, 34, 17), WHITE),
    ),
    // The one at the back is to see it, too.
    named(
      'drop tear petal',
      place(fill('M0 -60C44 -20 40 40 0 60C-40 40 -44 -20 0 -60Z', STEEL), { x: 806, y: 850, turn: 34 }),
    ),
  );
