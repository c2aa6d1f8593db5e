/*
 * Draws the pictures of the shop as complete SVG documents: six credit packs on a 320 by 320
 * square, a tall wall and a narrow plank, both 880 wide. The packs share a few helpers that turn
 * lists of positions into a floor shadow, crystals and sparks, and differ mainly in those lists.
 * Nothing is drawn on load except the crown; the rest is built when its function is called.
 */
import { mix, shade, tintColour } from '../../art/lib/colour';
import { box, brushStrokePath, circle, sparkPath } from '../../art/lib/path';
import { createDrawingRandom } from '../../art/lib/random';
import {
  gradientFillBetween,
  group,
  linearGradientFill,
  path,
  place,
  radialGradientFill,
  stop,
  wrapInSvg,
} from '../../art/lib/svg';
import type { CrystalColours } from './crystals';
import { crystal } from './crystals';
import { lumariColours } from './lumari/tones';

const iris: CrystalColours = {
  deep: lumariColours.hairShade,
  body: lumariColours.hair,
  bright: lumariColours.creamShade,
};
const rose: CrystalColours = { deep: lumariColours.capeShade, body: lumariColours.sleeve, bright: lumariColours.skin };
const amber: CrystalColours = { deep: '#C8701E', body: lumariColours.gold, bright: lumariColours.cream };

type Stone = [x: number, y: number, size: number, turn?: number, hue?: CrystalColours];
/**
 * The inner translate moves the point 32, 32 of the crystal drawing to the origin, so x and y say
 * where that point lands, whatever the size and turn. Stones are painted in list order: put those
 * in front last. A stone without a turn stands upright, and one without a hue is iris.
 */
const heap = (stones: Stone[]) =>
  stones
    .map(([x, y, size, turn = 0, hue = iris]) =>
      place(group({ transform: 'translate(-32 -32)' }, crystal(hue)), { x, y, scale: size, turn }),
    )
    .join('');
const floor = (width: number) => path(circle(160, 288, width, width * 0.1), { fill: lumariColours.ink, opacity: 0.55 });
const sparks = (...places: [number, number, number][]) =>
  path(places.map(([x, y, size]) => sparkPath(x, y, size, 0.22, 0.74)).join(''), { fill: lumariColours.gold });

/**
 * Each entry is a function, which lets hoard use crown although that constant is declared further
 * down. Calling hoard while this module is still loading, before crown has its value, would throw.
 */
export const creditPackPictures = {
  chip: () => wrapInSvg(320, 320, floor(56), heap([[160, 222, 2.1, 14]]), sparks([216, 148, 15])),
  shard: () => wrapInSvg(320, 320, floor(72), heap([[160, 180, 3.4, 6]]), sparks([240, 98, 18], [82, 214, 11])),
  trio: () =>
    wrapInSvg(
      320,
      320,
      floor(112),
      heap([
        [88, 212, 2.3, -16, rose],
        [232, 212, 2.3, 16, amber],
        [160, 178, 3.4],
      ]),
      sparks([238, 104, 17], [80, 124, 11]),
    ),
  cluster: () =>
    wrapInSvg(
      320,
      320,
      floor(128),
      heap([
        [94, 150, 2.5, -24, amber],
        [226, 150, 2.5, 24, rose],
        [160, 138, 3.4],
        [74, 232, 1.7, -20, rose],
        [246, 232, 1.7, 20],
        [160, 226, 2, 0, amber],
      ]),
      sparks([270, 78, 17], [48, 84, 12]),
    ),
  // The stones come before the box, so the box hides their lower parts and they seem to lie
  // inside. The boards are 34 high and start 39 apart, which leaves gaps of 5 where the darker
  // back shows through; the two posts then cover the ends of the boards.
  crate: () =>
    wrapInSvg(
      320,
      320,
      floor(132),
      heap([
        [92, 138, 2.2, -20, rose],
        [228, 138, 2.2, 20, amber],
        [160, 112, 3],
      ]),
      path(box(48, 172, 224, 116), { fill: lumariColours.gownShade }),
      [174, 213, 252].map(y => path(box(48, y, 224, 34), { fill: lumariColours.cape })).join(''),
      path(box(40, 166, 28, 122) + box(252, 166, 28, 122), { fill: lumariColours.capeShade }),
      path(sparkPath(160, 230, 32, 0.3, 0.85), { fill: lumariColours.gold }),
      sparks([250, 70, 16], [68, 78, 12]),
    ),
  hoard: () => {
    // Rows of 13, 11 and 8 coins, from the bottom up, so higher rows overlap lower ones.
    // Subtracting (count - 1) / 2 centres a row on x 160: with 13 coins x runs from 40 to 280,
    // with 8 from 90 to 230. The darker ellipse 4 units lower gives a coin its thickness.
    const coins = [13, 11, 8]
      .flatMap((count, row) =>
        Array.from({ length: count }, (_, i) => [160 + (i - (count - 1) / 2) * 20, 282 - row * 15] as const),
      )
      .map(
        ([x, y]) =>
          path(circle(x, y + 4, 13, 8), { fill: '#C8701E' }) + path(circle(x, y, 13, 8), { fill: lumariColours.gold }),
      )
      .join('');
    return wrapInSvg(
      320,
      320,
      floor(136),
      heap([
        [76, 184, 2.3, -26, rose],
        [244, 184, 2.3, 26, amber],
        [112, 140, 2.6, -13],
        [208, 140, 2.6, 13, rose],
        [160, 150, 3.5],
      ]),
      coins,
      heap([
        [84, 262, 1.2, -40, iris],
        [232, 264, 1.2, 44, rose],
      ]),
      crown,
      sparks([276, 92, 17], [42, 96, 13]),
    );
  },
};

const crown = group(
  { transform: 'translate(160 52) rotate(-9)' },
  path('M-40 24L-48 -22L-22 -2L0 -32L22 -2L48 -22L40 24Z', { fill: lumariColours.gold }),
  path('M0 -32L22 -2L48 -22L40 24H0Z', { fill: lumariColours.amber }),
  path(circle(-48, -25, 6) + circle(0, -36, 6) + circle(48, -25, 6), { fill: lumariColours.sleeve }),
);

export function wall(): string {
  const { between } = createDrawingRandom(5);
  // Ten rows of seven marks, with every other row moved by half a column. Mark 8 is column 1 of
  // row 1, so it lands at 128 + 64 + 20 = 212 across and 100 + 40 = 140 down. Another count than
  // 70 changes how far down the pattern reaches.
  const marks = Array.from({ length: 70 }, (_, i) =>
    sparkPath(
      (i % 7) * 128 + (Math.floor(i / 7) % 2) * 64 + 20,
      Math.floor(i / 7) * 100 + 40,
      between(6, 10),
      0.2,
      0.7,
    ),
  ).join('');
  const boards = Array.from({ length: 8 }, (_, i) => box(i * 112, 0, 2.5, 1000)).join('');
  return wrapInSvg(
    880,
    1000,
    path(box(0, 0, 880, 1000), { fill: linearGradientFill(['#33206E', '#291859', '#1F1146'], 90) }),
    path(marks, { fill: '#9B6BF0', opacity: 0.2 }),
    path(boards, { fill: '#140A33', opacity: 0.55 }),
    path(box(0, 0, 880, 1000), {
      fill: radialGradientFill([stop(0, '#FFB98A', 0.3), stop(1, '#FFB98A', 0)], 440, 60, 620),
    }),
  );
}

export function plank(): string {
  const grain = [9, 17, 26]
    .map((y, i) =>
      brushStrokePath([
        [20, y, 0.5],
        [300 + i * 60, y + 3, 2.2],
        [640, y - 2, 1.4],
        [860, y + 1, 0.5],
      ]),
    )
    .join('');
  // Painted from back to front: the shadow below the plank, its body from 2 to 36, the grain, then
  // the light upper edge and the dark lower edge. The lower edge runs from 33 to 39, over the end
  // of the body and just short of the shadow at 40.
  return wrapInSvg(
    880,
    64,
    path(box(0, 40, 880, 24), { fill: linearGradientFill(['rgba(8,4,26,0.6)', 'rgba(8,4,26,0)']) }),
    path(box(0, 2, 880, 34, 5), {
      fill: gradientFillBetween([tintColour('#8A5A8C', 0.12), '#6B3F78', shade('#5A3168', 0.2)], 0, 2, 0, 36),
    }),
    path(grain, { fill: '#2E1640', opacity: 0.45 }),
    path(box(0, 2, 880, 4, 2), {
      fill: gradientFillBetween(
        [mix('#FFC9A8', '#8A5A8C', 0.4), '#FFD9BC', mix('#FFC9A8', '#8A5A8C', 0.4)],
        0,
        0,
        880,
        0,
      ),
    }),
    path(box(0, 33, 880, 6, 2), { fill: '#2B1440' }),
  );
}
