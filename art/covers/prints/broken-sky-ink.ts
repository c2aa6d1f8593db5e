/*
 * Draws the ink-and-wash pieces of a mountain scene as SVG strings, each shaped around its own
 * origin and then placed at picture coordinates. Most pieces are built once when the module loads
 * and exported as finished strings, so using them costs no redrawing. The leaves and the cranes
 * are functions instead, because they pass each copy through a callback that can bend or turn it
 * before the copies are joined. Irregular edges come from generators seeded with fixed numbers.
 */
import {
  type BrushPath,
  brushStrokePath,
  circle,
  type Point,
  parsePathPoints,
  smooth,
  smoothBrushPath,
} from '../../lib/path';
import { createDrawingRandom } from '../../lib/random';
import { gradientFillBetween, group, path, place, stop } from '../../lib/svg';

export const [INK, PAPER, GOLD, SEAL] = ['#1C1E24', '#F3EAD6', '#E0A21E', '#C02A1E'];

/**
 * Lays four thin translucent hairs over the solid stroke. A hair keeps one offset for its whole
 * length, measured in stroke widths, so hairs spread where the stroke is thick: at width 10 an
 * offset of 0.5 moves the point 5 across and 2.5 down. Its first point gets width 0, which makes
 * it start as a tip. An extra draw from the generator would change the hairs that follow.
 */
function brush(spine: BrushPath, colour = INK, seed = 1): string {
  const random = createDrawingRandom(seed);
  const hairs = Array.from({ length: 4 }, () => {
    const off = random.between(-0.5, 0.5);
    return path(
      brushStrokePath(
        spine.map(([x, y, w], i): [number, number, number] => [
          x + off * w,
          y + off * w * 0.5,
          i ? random.between(1, 3.4) : 0,
        ]),
      ),
      { fill: colour, opacity: 0.7 },
    );
  });
  return path(brushStrokePath(spine), { fill: colour }) + hairs.join('');
}

/**
 * Spreading a blur of 0 adds no key, so an unblurred wash carries no blur attribute.
 */
export const drawInkWash = (outline: Point[], colour: string, opacity: number, blur = 0) =>
  path(smooth(outline), { fill: colour, opacity, ...(blur && { blur }) });

/**
 * Samples a bell curve at 11 points, with the summit at index 5. The end points keep about 0.9% of
 * the height, so a peak 330 tall starts roughly 3 above its base line. The random factor roughens
 * the ridge by 0.86 to 1.08.
 */
export function drawPeak(x: number, y: number, wide: number, tall: number, seed: number): string {
  const random = createDrawingRandom(seed);
  const ridge: Point[] = Array.from({ length: 11 }, (_, i) => [
    x + (i / 10 - 0.5) * wide,
    y - tall * Math.exp(-(((i - 5) / 2.3) ** 2)) * random.between(0.86, 1.08),
  ]);
  // The ridge must stay open here, because the fill below continues this same path down to y + 60,
  // back to the left and shut. The gradient is already clear at y + 20, which hides that straight
  // lower edge. In the ink stroke the two points at either end get width 0, so the line thins out
  // towards the foot.
  const line = smooth(ridge, { closed: false });
  return (
    path(`${line}L${x + wide / 2} ${y + 60}H${x - wide / 2}Z`, {
      fill: gradientFillBetween([stop(0, '#5A6A74', 0.7), stop(1, '#5A6A74', 0)], 0, y - tall, 0, y + 20),
    }) +
    path(
      brushStrokePath(
        smoothBrushPath(
          ridge.map(([px, py], i): [number, number, number] => [px, py, i < 2 || i > 8 ? 0 : 4 + random.between(0, 5)]),
        ),
      ),
      { fill: INK, opacity: 0.75 },
    )
  );
}

/**
 * Foliage alternates right and left while climbing 16 and shrinking 4 a step: widths run 32, 28,
 * 24, 20 from y -46 up to -94. The lighter ellipse sits 5 higher than its dark one, leaving a
 * shaded underside.
 */
const pine = group(
  {},
  brush(
    [
      [0, 0, 9],
      [8, -44, 6],
      [-2, -96, 3],
    ],
    INK,
    3,
  ),
  [0, 1, 2, 3]
    .map(
      i =>
        path(circle(i % 2 ? -26 : 24, -46 - i * 16, 32 - i * 4, 9), { fill: '#24463A' }) +
        path(circle(i % 2 ? -22 : 28, -51 - i * 16, 24 - i * 4, 5), { fill: '#4A7A5A' }),
    )
    .join(''),
);

const pavilion = group(
  {},
  path('M-44 0V-40H-34V0ZM34 0V-40H44V0ZM-8 0V-40H0V0Z', { fill: SEAL }),
  path('M-76 -38C-50 -44 -30 -62 -22 -78H22C30 -62 50 -44 76 -38C50 -32 -50 -32 -76 -38Z', { fill: INK }),
  path('M-46 -78C-26 -84 -12 -98 0 -118C12 -98 26 -84 46 -78Z', { fill: INK }),
  path('M-52 0H52V7H-52Z', { fill: INK }),
);

/**
 * The colour washes run out to x 280 while the outline stops at 250, so the clip group is what
 * keeps them inside the body. Ink goes on after that group, unclipped, letting the contour
 * straddle the edge. The contour is split into three strokes with different seeds, so their hairs
 * differ.
 */
function turnip(): string {
  const outline = parsePathPoints(
    '-250 40, -210 -50, -110 -96, 0 -106, 110 -96, 210 -50, 250 40, 236 150, 170 250, 84 320, 40 390, 22 470, 4 560 .3, -10 480, -34 390, -80 322, -166 252, -234 152',
  );
  const body = smooth(outline);
  return group(
    {},
    path(body, { fill: '#FBF4E6' }),
    group(
      { clip: body },
      drawInkWash(
        parsePathPoints('-280 -120, 280 -120, 280 60, 190 130, 90 90, 0 140, -100 96, -190 134, -280 70'),
        '#A8256E',
        0.86,
        13,
      ),
      drawInkWash(parsePathPoints('-280 -120, 280 -120, 280 -10, 140 30, 0 0, -140 36, -280 0'), '#6A1450', 0.6, 16),
      drawInkWash(
        parsePathPoints('110 40, 280 40, 240 260, 60 420, 40 560, 0 560, 60 380, 150 220'),
        '#7A6A7A',
        0.45,
        22,
      ),
    ),
    brush(
      [
        [-246, 40, 3],
        [-214, -46, 12],
        [-110, -94, 9],
        [0, -104, 4],
      ],
      INK,
      5,
    ),
    brush(
      [
        [0, -104, 4],
        [120, -92, 10],
        [212, -46, 15],
        [250, 40, 10],
        [232, 152, 6],
        [166, 252, 13],
        [84, 322, 10],
        [40, 396, 5],
        [20, 480, 4],
        [4, 568, 1],
      ],
      INK,
      6,
    ),
    brush(
      [
        [-250, 44, 5],
        [-232, 152, 10],
        [-164, 254, 7],
        [-80, 326, 12],
        [-34, 396, 6],
        [-10, 490, 3],
      ],
      INK,
      7,
    ),
    [
      [-150, 190, 90],
      [-70, 262, 70],
      [40, 200, 96],
      [-20, 340, 50],
    ]
      .map(([x, y, w]) =>
        path(
          brushStrokePath([
            [x!, y!, 0],
            [x! + w! / 2, y! + 9, 4],
            [x! + w!, y!, 0],
          ]),
          { fill: INK, opacity: 0.6 },
        ),
      )
      .join(''),
  );
}
const LEAF = parsePathPoints(
  '0 0, -34 -70, -70 -130, -60 -190, -84 -250, -30 -310, 14 -350, 52 -300, 60 -240, 84 -180, 52 -120, 26 -60',
);
/**
 * The darker wash is the same outline at half width, moved 18 right, so the point -84 -250 lands
 * at -24 -231. The stalk starts at 0 0, which makes the placed position the base of the leaf.
 */
const leaf = group(
  {},
  drawInkWash(LEAF, '#3E8A4E', 0.95),
  drawInkWash(
    LEAF.map(([x, y]): Point => [x * 0.5 + 18, y * 0.9 - 6]),
    '#1E5A3A',
    0.6,
    8,
  ),
  brush(
    [
      [0, 0, 13],
      [4, -160, 8],
      [12, -330, 1],
    ],
    '#EAF2D0',
    2,
  ),
  path(smooth(LEAF), { fill: 'none', stroke: INK, strokeWidth: 5 }),
);

const LEAVES = [
  { x: 420, y: 486, turn: -46, scale: 0.86 },
  { x: 520, y: 486, turn: 34, scale: 0.84 },
  { x: 470, y: 486, turn: -8, scale: 0.98 },
];
/**
 * Hands the callback the placed drawing with its base point and index, so a caller can turn a leaf
 * about its foot. The cover holds a list of three angles by this index; a fourth leaf would need a
 * fourth angle.
 */
export const drawLeaves = (as = (drawing: string, _at: readonly [number, number], _i: number) => drawing) =>
  LEAVES.map((at, i) => as(place(leaf, at), [at.x, at.y], i)).join('');
export const root = place(turnip(), { x: 470, y: 566, scale: 1.14 });
export const templeDrawing = place(pavilion, { x: 632, y: 482, scale: 1.1, turn: 8 });
/**
 * These positions are repeated as turning points in the cover, as is the pavilion's 632 482; move
 * them together.
 */
export const pineDrawings = [
  place(pine, { x: 262, y: 512, scale: 1.05, turn: -16 }),
  place(pine, { x: 332, y: 474, scale: 0.8, turn: -8 }),
];

/**
 * The root follows the leaves so that it paints over their bases.
 */
export const mountainDrawing = group({}, drawLeaves(), root, templeDrawing, ...pineDrawings);

/**
 * Gold at 11 over ink at 22 leaves a dark rim of 5.5 on either side. The two side branches start
 * at 858 220 and 760 282, corners of the main line, and must follow if those move.
 */
export const drawCrackInSky = () => {
  const line: BrushPath = [
    [1010, 210, 17],
    [900, 262, 12],
    [858, 220, 10],
    [760, 282, 13],
    [700, 240, 7],
    [640, 282, 3],
  ];
  return (
    path(line.map(([x, y], i) => `${i ? 'L' : 'M'}${x} ${y}`).join(''), {
      fill: 'none',
      stroke: INK,
      strokeWidth: 22,
      strokeLinejoin: 'round',
    }) +
    path(`${line.map(([x, y], i) => `${i ? 'L' : 'M'}${x} ${y}`).join('')}M858 220L846 150L880 110M760 282L742 350`, {
      fill: 'none',
      stroke: GOLD,
      strokeWidth: 11,
      strokeLinejoin: 'round',
      strokeLinecap: 'round',
    })
  );
};

const crane = path('M-60 -16C-30 -24 -12 -10 0 6C12 -12 34 -26 64 -14C36 -10 20 2 6 20L-2 20C-16 2 -34 -8 -60 -16Z', {
  fill: INK,
});
/**
 * The callback runs before placing, so it sees the crane around its own origin at full size,
 * whatever scale that bird gets.
 */
export const drawFlockOfBirds = (as = (drawing: string, _i: number) => drawing) =>
  [
    [150, 330, 1],
    [226, 286, 0.7],
    [110, 262, 0.6],
  ]
    .map(([x, y, scale], i) => place(as(crane, i), { x, y, scale }))
    .join('');
export const cranesDrawing = drawFlockOfBirds();
