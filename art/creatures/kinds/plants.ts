/*
 * Turns a colour into SVG markup for flowers, trees and scenery, held in three tables of small
 * drawing functions. A drawing is a string, and the order in which its pieces are joined is the
 * painting order, so whatever should be partly hidden comes first. Coordinates lie around the
 * origin with y growing downwards. Scattered details are computed from the loop index instead of
 * random numbers, so their places stay the same from one call to the next. Some entries build on
 * others: the Christmas tree decorates the fir, the island reuses the palm and the rosebush sits
 * on the bush.
 */
import { tubePath } from '../../bodies/limbs';
import { mix } from '../../lib/colour';
import { hide } from '../hide';
import {
  darkenColour,
  flatShape,
  INK_COLOUR,
  inkedBox,
  inkedCircle,
  inkedEllipse,
  inkedShape,
  inkedTube,
  inkLine,
  joined,
  lightenColour,
  markNamedPart,
  ovalPath,
  repeatDrawing,
  transformDrawing,
} from './drawingKit';
import { drawPalmTree } from './palms';

const GREEN = '#3E9448';
/**
 * The same path is stroked twice, 24 wide in ink and then 12 wide in colour, which leaves an ink
 * border of 6 on either side. Swapping the two would bury the colour.
 */
const stem = (d = 'M0 -40C6 40 -6 120 0 200', c = GREEN) => inkLine(d, INK_COLOUR, 24) + inkLine(d, c, 12);
/**
 * The leaf's base is at its own origin, so x and y name the point where it joins the stem and the
 * turn swings it about that point. Unturned it points right; callers pass about 190 degrees for a
 * leaf on the left.
 */
const blade = (x: number, y: number, turn: number, size = 1, c = GREEN) =>
  transformDrawing(
    inkedShape('M0 0C20 -50 80 -70 130 -50C110 0 50 24 0 0Z', c) +
      inkLine('M10 -4C40 -24 70 -36 104 -42', darkenColour(c), 5),
    x,
    y,
    size,
    turn,
  );
/**
 * The path d describes one petal pointing up from the flower's centre, and x and y place that
 * centre. Turns are spread evenly, so 16 petals stand 22.5 degrees apart. Petals overlap in index
 * order, and callers paint a disc or stamens afterwards to finish the middle.
 */
const petals = (count: number, d: string, fill: string, x = 0, y = 0, scale = 1) =>
  repeatDrawing(count, i => transformDrawing(inkedShape(d, fill), x, y, scale, (i / count) * 360));

export const flowers = {
  // Petals begin 60 from the centre and the disc has radius 70, so it covers their inner ends.
  // Seeds follow a spiral: a step of 2.4 radians is close to the golden angle and keeps them from
  // lining up in spokes. The last seed sits at 8 + 17 * 3 = 59 and reaches 64, still within the
  // disc.
  sunflower: (c = '#FFC82E') =>
    stem('M0 0C8 60 -6 130 0 210') +
    blade(0, 130, 0, 0.9) +
    blade(0, 160, 190, 0.9) +
    petals(16, 'M0 -60C-26 -90 -18 -126 0 -144C18 -126 26 -90 0 -60Z', c, 0, -60) +
    inkedCircle(0, -60, 70, '#6A3A1E') +
    repeatDrawing(18, i =>
      inkedCircle(Math.cos(i * 2.4) * (8 + i * 3), -60 + Math.sin(i * 2.4) * (8 + i * 3), 5, '#A86A34', false),
    ),
  daisy: (c = '#FFFFFF') =>
    stem() +
    blade(0, 140, -10, 0.7) +
    petals(13, 'M0 -20C-24 -60 -22 -110 0 -118C22 -110 24 -60 0 -20Z', c, 0, -60) +
    inkedCircle(0, -60, 36, '#FFC83A'),
  // Both leaves are anchored at the stem's foot, y 200, and the blossom is painted after the stem
  // so that it covers the upper end.
  tulip: (c = '#E8405A') =>
    stem('M0 0V200') +
    transformDrawing(inkedShape('M0 0C-70 -40 -90 -130 -70 -180C-40 -130 -10 -70 0 0Z', GREEN), 0, 200) +
    transformDrawing(inkedShape('M0 0C70 -40 90 -100 76 -150C40 -110 14 -60 0 0Z', GREEN), 0, 200) +
    inkedShape(
      'M-84 -140C-60 -120 -40 -130 0 -176C40 -130 60 -120 84 -140C100 -40 60 24 0 24C-60 24 -100 -40 -84 -140Z',
      c,
    ) +
    inkLine('M-34 -108C-50 -50 -30 0 0 20M34 -108C50 -50 30 0 0 20', darkenColour(c, 0.3), 7),
  poppy: (c = '#E2382E') =>
    stem('M0 0C10 60 -8 130 0 200') +
    blade(0, 150, -16, 0.7) +
    inkedShape(
      'M0 20C-60 40 -124 -6 -112 -76C-100 -136 -40 -146 0 -120C40 -146 100 -136 112 -76C124 -6 60 40 0 20Z',
      c,
    ) +
    flatShape('M0 20C-70 10 -96 -50 -60 -84C-30 -70 30 -70 60 -84C96 -50 70 10 0 20Z', darkenColour(c, 0.24)) +
    inkedCircle(0, -26, 22, '#2A2030', false) +
    inkLine('M0 20C-14 -20 -20 -60 -16 -104M0 20C14 -20 20 -60 16 -104', darkenColour(c, 0.34), 5),
  // Petals stand at multiples of 60 degrees. The stamens get 30 degrees more, so they fall between
  // the petals, and they are painted later to stay visible.
  lily: (c = '#FFF2F6') =>
    stem() +
    blade(0, 140, 0, 0.9) +
    petals(6, 'M0 0C-40 -50 -26 -120 0 -150C26 -120 40 -50 0 0Z', c, 0, -50) +
    repeatDrawing(6, i =>
      transformDrawing(
        inkLine('M0 0V-64', '#F2B85A', 6) + inkedEllipse(0, -68, 8, 12, '#C8642E', false),
        0,
        -50,
        1,
        i * 60 + 30,
      ),
    ),
  // The list runs from the outermost petals to the upright one, so the centre petal ends up in
  // front. Even positions get the lighter tone, which separates neighbours, and the first two
  // petals are slightly smaller.
  lotus: (c = '#F8A0C8') =>
    inkedEllipse(0, 110, 200, 36, '#3E9A5A') +
    [-70, 70, -48, 48, -24, 24, 0]
      .map((t, i) =>
        transformDrawing(
          inkedShape('M0 0C-50 -50 -36 -130 0 -166C36 -130 50 -50 0 0Z', i % 2 ? c : lightenColour(c, 0.25)),
          0,
          100,
          i < 2 ? 0.9 : 1.05,
          t,
        ),
      )
      .join(''),
  // Four stalks fan out from one foot at y 190, every second one at 0.88 of full size so the heads
  // end at different heights. Florets alternate 12 to either side and climb 20 at a time, from
  // -150 to -250.
  lavender: (c = '#9A7AE0') =>
    [-24, -8, 10, 26]
      .map((t, i) =>
        transformDrawing(
          inkLine('M0 0V-150', GREEN, 8) +
            repeatDrawing(6, k => inkedEllipse((k % 2 ? 1 : -1) * 12, -150 - k * 20, 15, 13, c)),
          0,
          190,
          1 - (i % 2) * 0.12,
          t,
        ),
      )
      .join(''),
  hibiscus: (c = '#E8304E') =>
    transformDrawing(inkedShape('M0 0C40 -60 120 -70 170 -30C120 30 50 40 0 0Z', '#3E9A4A'), 40, 90, 0.9, 20) +
    transformDrawing(inkedShape('M0 0C40 -60 120 -70 170 -30C120 30 50 40 0 0Z', '#3E9A4A'), -40, 90, 0.9, 170) +
    [0, 72, 144, 216, 288]
      .map(turn =>
        transformDrawing(
          inkedShape('M0 0C-70 -40 -84 -130 -30 -156C-10 -140 10 -140 30 -156C84 -130 70 -40 0 0Z', c) +
            inkLine('M0 -20V-110', darkenColour(c), 7),
          0,
          0,
          1,
          turn,
        ),
      )
      .join('') +
    inkedCircle(0, 0, 24, darkenColour(c, 0.4)) +
    inkLine('M0 0L70 -96', '#FFE08A', 15) +
    [
      [60, -84],
      [76, -104],
      [86, -84],
    ]
      .map(([x, y]) => inkedCircle(x!, y!, 10, '#F2B82A'))
      .join(''),
  // Each triple is a bloom's x, y and petal scale, growing from 0.6 at the lower bloom to 0.85
  // near the stem's tip. The scale reaches only the petals; the yellow centre keeps radius 15.
  orchid: (c = '#D87AE0') =>
    stem('M-60 200C-60 60 -20 -40 90 -110') +
    [
      [-46, 40, 0.6],
      [0, -40, 0.75],
      [80, -100, 0.85],
    ]
      .map(
        ([x, y, s]) =>
          petals(5, 'M0 0C-46 -30 -40 -90 0 -100C40 -90 46 -30 0 0Z', c, x!, y!, s!) +
          inkedCircle(x!, y!, 15, '#FFE05A'),
      )
      .join(''),
  // 22 seed hairs at 16.4 degrees very nearly close the circle: the last is at 344.4, leaving 15.6
  // to the first. A change to the count needs a new step, or a gap or overlap appears.
  dandelion: (c = '#FFFFFF') =>
    stem('M0 -40V200', '#8ABF5A') +
    repeatDrawing(22, i =>
      transformDrawing(
        inkLine('M0 0V-92', '#F2F6FF', 4) + inkLine('M-12 -102L0 -90L12 -102M0 -90V-110', c, 5),
        0,
        -60,
        1,
        i * 16.4,
      ),
    ) +
    inkedCircle(0, -60, 15, '#C8A86A'),
  // The stalks meet at y 120, a point the paper cone covers because it is painted after them. The
  // chosen colour appears in two of the blooms and in the ribbon, while the other blooms keep
  // fixed colours.
  bouquet: (c = '#E8405A') =>
    [-40, -20, 0, 20, 40].map(t => transformDrawing(inkLine('M0 0V-150', GREEN, 9), 0, 120, 1, t)).join('') +
    blade(-90, -20, 190, 0.8) +
    blade(90, -20, -20, 0.8) +
    [
      [-100, -50, c],
      [0, -110, '#FFC83A'],
      [100, -50, '#B88AF0'],
      [-50, -90, '#FFFFFF'],
      [54, -92, '#F88AB0'],
      [0, -36, c],
    ]
      .map(
        ([x, y, f]) =>
          petals(7, 'M0 0C-24 -20 -22 -56 0 -62C22 -56 24 -20 0 0Z', f as string, x as number, y as number) +
          inkedCircle(x as number, y as number, 14, '#FFE9A0'),
      )
      .join('') +
    inkedShape('M-110 0C-50 30 50 30 110 0L34 180H-34Z', '#E8D8F4') +
    inkedShape('M-50 84C-20 100 20 100 50 84V108C20 120 -20 120 -50 108Z', c),
  // Stalks start at y 40, inside the outline of the vase, and the vase is painted last so their
  // lower ends vanish into it. The control point takes 0.3 of the bloom's x, so a stalk rises
  // steeply before it bends outwards.
  vase: (c = '#3A7AB8') =>
    [
      [-60, -110, '#F2607A', -16],
      [0, -150, '#FFC83A', 0],
      [64, -110, '#B88AF0', 18],
    ]
      .map(
        ([x, y, f]) =>
          inkLine(`M0 40Q${(x as number) * 0.3} -40 ${x} ${y}`, GREEN, 10) +
          petals(8, 'M0 0C-24 -20 -22 -56 0 -62C22 -56 24 -20 0 0Z', f as string, x as number, y as number) +
          inkedCircle(x as number, y as number, 14, '#7A4A1E'),
      )
      .join('') +
    blade(10, -10, -30, 0.7) +
    blade(-10, -10, 210, 0.7) +
    inkedShape('M-46 0H46C30 40 96 60 90 110C84 150 50 160 0 160C-50 160 -84 150 -90 110C-96 60 -30 40 -46 0Z', c) +
    inkLine('M-76 96C-40 116 40 116 76 96', lightenColour(c, 0.6), 9),
  firebreath: () =>
    inkedShape(
      'M-190 0C-120 -40 -90 -90 0 -110C30 -130 60 -100 100 -116C110 -80 170 -80 190 -50C170 -20 200 10 186 40C150 50 140 96 100 92C60 120 20 96 -10 90C-90 80 -120 30 -190 0Z',
      '#F2642E',
    ) +
    flatShape(
      'M-150 0C-90 -24 -60 -60 10 -70C50 -80 110 -60 140 -30C130 0 140 30 110 50C60 76 10 60 -20 54C-80 46 -100 20 -150 0Z',
      '#FFA83A',
    ) +
    flatShape('M-100 0C-50 -14 -20 -34 30 -36C70 -34 90 -10 90 10C70 36 30 36 0 30C-50 24 -70 10 -100 0Z', '#FFE68A'),
  saguaro: (c = '#4A9A5A') =>
    joined(
      [
        tubePath([0, 156, 40], [0, -130, 36]),
        tubePath([0, 50, 22], [-92, 40, 24], [-98, -50, 22]),
        tubePath([0, 0, 22], [88, -10, 22], [94, -96, 20]),
      ],
      c,
    ) + inkLine('M-14 -140V140M14 -140V140M-98 -44V20M94 -90V-20', darkenColour(c, 0.3), 5),
  // The trunk's rounded foot reaches y 114, and the pot is painted afterwards to hide it. The rim
  // follows the pot because it overlaps the pot's upper edge. The flower is centred at y -160,
  // almost exactly on the trunk's top at -162.
  cactus: (c = '#4A9A5A') =>
    joined(
      [
        tubePath([0, 70, 44], [0, -120, 42]),
        tubePath([-10, 20, 22], [-90, 10, 22], [-96, -60, 22]),
        tubePath([10, -10, 20], [84, -20, 20], [90, -90, 20]),
      ],
      c,
    ) +
    inkLine('M-16 -130V60M16 -130V60', darkenColour(c, 0.3), 5) +
    petals(6, 'M0 0C-14 -10 -12 -32 0 -36C12 -32 14 -10 0 0Z', '#F07AB0', 0, -160) +
    inkedShape('M-84 70H84L64 160H-64Z', '#C8683E') +
    inkedShape('M-94 56H94V84H-94Z', '#D87A4E'),
  // The extra 45 degrees puts the four leaflets on the diagonals, at 45, 135, 225 and 315.
  clover: (c = '#3EA85A') =>
    stem('M0 0C10 60 10 130 40 190', c) +
    repeatDrawing(4, i =>
      transformDrawing(
        inkedShape(
          'M0 0C-90 -50 -80 -130 -34 -130C-14 -130 0 -110 0 -100C0 -110 14 -130 34 -130C80 -130 90 -50 0 0Z',
          c,
        ) + inkLine('M0 -10V-70', lightenColour(c), 6),
        0,
        -20,
        0.95,
        i * 90 + 45,
      ),
    ),
  // The midrib runs on to y 190 although the blade ends at 150, and that overhang serves as the
  // stalk.
  leaf: (c = '#5AA84A') =>
    inkedShape(
      'M0 150C-10 110 -110 70 -110 -20C-110 -90 -40 -130 0 -170C40 -130 110 -90 110 -20C110 70 10 110 0 150Z',
      c,
    ) +
    inkLine(
      'M0 190V-130M0 60L-70 10M0 60L70 10M0 0L-70 -50M0 0L70 -50M0 -60L-40 -96M0 -60L40 -96',
      darkenColour(c, 0.35),
      8,
    ),
  mapleleaf: (c = '#E0502E') =>
    inkLine('M0 90V180', '#8A4A2A', 12) +
    inkedShape(
      'M0 -160L34 -90L80 -110L70 -30L150 -50L130 0L160 30L60 84L70 116L0 100L-70 116L-60 84L-160 30L-130 0L-150 -50L-70 -30L-80 -110L-34 -90Z',
      c,
    ) +
    inkLine('M0 100V-100M0 70L-100 0M0 70L100 0', darkenColour(c, 0.3), 7),
};

/**
 * Overlapping circles, given as x, y and radius, that together form the leafy head of a tree.
 * crown uses them both for the outline and for placing the leaf marks, so moving one moves its
 * leaves too.
 */
const BUNCHES = [
  [-108, -6, 58],
  [-56, 14, 56],
  [10, 20, 58],
  [72, 12, 56],
  [112, -14, 54],
  [-86, -66, 56],
  [86, -72, 56],
  [-30, -112, 58],
  [40, -116, 56],
  [0, -50, 76],
] as const;
const crown = (c: string) =>
  hide({
    limbs: BUNCHES.map(([x, y, r]) => ({ joints: [[x, y, r]] })),
    fill: c,
    soft: 16,
    marks: repeatDrawing(110, i => {
      // The 110 marks are dealt out to the 10 circles in turn, so each circle receives 11.
      // Changing the number of circles alters that share.
      const [x, y, r] = BUNCHES[i % BUNCHES.length]!;
      // Within one circle the eleven marks take eleven different remainders of i * 7 by 11, so no
      // two share a distance. The square root spreads them evenly by area instead of crowding the
      // middle, and the largest distance is about 0.88 of the radius.
      const [turn, out] = [i * 2.4, Math.sqrt(((i * 7) % 11) / 11) * r * 0.92];
      const [lx, ly] = [x + Math.cos(turn) * out, y + Math.sin(turn) * out * 0.9 - r * 0.12];
      // Marks in the upper part of a circle are lightened and the rest darkened, as if lit from
      // above. The first mark of a circle lies at y - 0.12r, just past the -0.1r limit, so it is
      // light.
      const tone = ly < y - r * 0.1 ? lightenColour(c, 0.3) : darkenColour(c, 0.2);
      return `<ellipse cx="${lx.toFixed(1)}" cy="${ly.toFixed(1)}" rx="10" ry="5.5" transform="rotate(${(i * 47) % 180} ${lx.toFixed(1)} ${ly.toFixed(1)})" fill="${tone}"/>`;
    }),
  });
/**
 * A ready-made string shared by several trees, always in the same brown. Trees put it before their
 * foliage so that the leaves cover the upper branches; its foot is at y 160.
 */
const trunk =
  inkedShape('M-34 160C-16 110 -20 60 -24 0H24C20 60 16 110 34 160Z', '#7A5030') +
  inkLine('M-60 -60L-10 10M60 -70L10 10', '#7A5030', 15);

export const trees = {
  oak: (c = '#4A9A4A') => trunk + crown(c),
  appletree: (c = '#4A9A4A') =>
    trunk +
    crown(c) +
    [
      [-90, -40],
      [-30, -90],
      [40, -30],
      [90, -80],
      [10, -140],
    ]
      .map(([x, y]) => inkedCircle(x!, y!, 15, '#E0382E'))
      .join(''),
  // Blossoms wind outwards around (0, -80) in a flattened spiral: the sixteenth is at 125 across
  // but only 91 down, which suits the crown's wide shape.
  blossomtree: (c = '#F8B0CC') =>
    trunk +
    crown(c) +
    repeatDrawing(16, i =>
      inkedCircle(
        Math.cos(i * 2.4) * (20 + i * 7),
        -80 + Math.sin(i * 2.4) * (16 + i * 5),
        8,
        i % 2 ? '#FFFFFF' : '#F07AA8',
        false,
      ),
    ),
  autumntree: (c = '#E8782E') =>
    trunk +
    crown(c) +
    repeatDrawing(7, i => inkedCircle(-100 + i * 34, 140 + (i % 3) * 8, 8, i % 2 ? c : '#F2B83A', false)),
  // The tiers go from the lowest and widest to the top one, so each upper tier overlaps the one
  // beneath and is a little lighter.
  fir: (c = '#2E7A4E'): string =>
    inkedBox(-17, 110, 34, 56, '#6A4428') +
    inkedShape('M0 -60L110 120H-110Z', c) +
    inkedShape('M0 -130L92 40H-92Z', lightenColour(c, 0.06)) +
    inkedShape('M0 -200L68 -40H-68Z', lightenColour(c, 0.12)),
  // The table is read only when this function is called, by which time it exists. The written
  // return type also stops TypeScript from needing the type of trees in order to infer it. The
  // star is placed at y -204, just above the fir's tip at -200, so moving that tip means moving
  // the star.
  christmastree: (c = '#2E7A4E'): string =>
    trees.fir(c) +
    inkLine('M-56 -60C-20 -40 20 -40 54 -66M-78 20C-20 46 30 46 78 16M-96 98C-30 124 40 120 98 92', '#F2C23A', 8) +
    [
      [-30, -86],
      [30, -20],
      [-50, 0],
      [10, 70],
      [70, 70],
      [-74, 76],
    ]
      .map(([x, y], i) => inkedCircle(x!, y!, 13, ['#E0382E', '#3A8AF0', '#F2C23A'][i % 3]!))
      .join('') +
    transformDrawing(
      `<path d="M0 -34L9 -10L34 -10L14 6L22 32L0 16L-22 32L-14 6L-34 -10L-9 -10Z" fill="#FFE05A" stroke="${INK_COLOUR}" stroke-width="6"/>`,
      0,
      -204,
    ),
  // The foot is moved to (-18, 160). The shift to the left offsets the lean, which carries the
  // trunk's top 0.14 * 330 = 46.2 to the right, so the crown ends up around x 28.
  palm: (c = '#3EA45A'): string => transformDrawing(drawPalmTree(330, 0.14, { leaf: c, edge: 3 }), -18, 160),
  // Eleven strands hang over the foliage. Their tops are 24 apart and their ends 26 apart, so the
  // curtain widens slightly, and the remainder by 3 varies the lower ends between y 70, 94 and
  // 118.
  willow: (c = '#7AB05A') =>
    trunk +
    joined([ovalPath(0, -90, 130, 76)], c) +
    repeatDrawing(11, i =>
      inkLine(
        `M${-120 + i * 24} -70Q${-134 + i * 27} 20 ${-128 + i * 26} ${70 + (i % 3) * 24}`,
        i % 2 ? c : darkenColour(c, 0.15),
        17,
      ),
    ),
  // The foliage pads come last because they cover the three branch ends; a moved branch needs its
  // pad moved along with it.
  bonsai: (c = '#3E8A4A') =>
    inkedBox(-110, 110, 220, 46, '#4A6A9A') +
    joined(
      [
        tubePath([-10, 116, 24], [30, 50, 19], [-20, 0, 16], [20, -60, 11]),
        tubePath([20, 40, 11], [90, 10, 8]),
        tubePath([-16, 0, 10], [-90, -30, 8]),
      ],
      '#7A5030',
    ) +
    joined([ovalPath(20, -90, 90, 40), ovalPath(10, -110, 60, 40)], c) +
    joined([ovalPath(106, -6, 60, 28)], c) +
    joined([ovalPath(-104, -46, 62, 30)], c),
  // Side branches begin on or close to the centre line of the branch that carries them, so the
  // joint is covered by overlap, and the radii shrink to 2 or 3 at the tips.
  baretree: (c = '#5A4438') =>
    joined(
      [
        tubePath([0, 160, 34], [0, 40, 21], [-10, -40, 16]),
        tubePath([0, 30, 14], [80, -50, 9], [110, -130, 3]),
        tubePath([-6, -20, 14], [-80, -90, 8], [-96, -160, 2]),
        tubePath([-8, -30, 12], [20, -120, 7], [10, -190, 2]),
        tubePath([76, -40, 7], [140, -70, 2]),
        tubePath([-70, -80, 7], [-140, -90, 2]),
        tubePath([-4, 60, 11], [-90, 10, 6], [-130, -20, 2]),
      ],
      c,
    ),
};

/**
 * The lookup happens inside the arrow, so this may stand before natureDrawings is set up. Calling
 * it while the module is still loading, ahead of that table, would throw a ReferenceError.
 */
const bush = (c = '#3E8A46') => natureDrawings.bush(c);

export const natureDrawings = {
  rosebush: (c = '#D8344E'): string =>
    bush('#3A8448') +
    repeatDrawing(13, i => {
      // Multiplying by 89 and 61 and taking remainders scatters the roses without randomness. The
      // last term lowers those near the sides by up to 45, following the bush's rounded outline:
      // rose 0 lands at (-176, -15) and rose 1 at (-87, 23.75).
      const [x, y] = [-176 + ((i * 89) % 360), -60 + ((i * 61) % 170) + Math.abs(((i * 89) % 360) - 180) * 0.25];
      return inkedCircle(x, y, 25, c) + inkLine(`M${x - 12} ${y}q2 -14 14 -10q10 6 2 14q-10 4 -8 -6`, '#7A1430', 5);
    }),
  bush: (c = '#3E8A46') =>
    joined(
      [
        ovalPath(-130, 70, 90, 78),
        ovalPath(-40, 0, 110, 100),
        ovalPath(90, 20, 104, 96),
        ovalPath(150, 90, 74, 58),
        ovalPath(0, 96, 130, 54),
      ],
      c,
    ) +
    inkLine(
      'M-120 40C-100 20 -80 20 -66 36M-30 -40C-6 -60 20 -56 34 -36M80 0C100 -16 124 -12 134 6M-30 60C-10 44 14 46 26 60',
      lightenColour(c, 0.3),
      8,
    ),
  branch: (c = '#7A5030') =>
    joined(
      [tubePath([-230, 70, 22], [-80, 40, 17], [90, 50, 12], [230, 20, 4]), tubePath([40, 44, 9], [110, 90, 3])],
      c,
    ) +
    [
      [-120, 46, 200],
      [-20, 36, -40],
      [110, 86, 20],
      [160, 34, -50],
      [222, 18, 0],
    ]
      .map(([x, y, turn]) => blade(x!, y!, turn!, 0.5))
      .join(''),
  tornado: (c = '#7A8494') => {
    const rings = repeatDrawing(26, i => {
      const up = i / 25;
      // From the ground up, y goes from 146 to -274 and the radius from 15 to 205. The power 1.7
      // keeps the funnel narrow for longer: halfway up the radius is about 73, not 110. The
      // sideways sway weakens with height.
      const [x, y, r] = [Math.sin(up * 5.2) * 26 * (1 - up * 0.4) - up * 30, 146 - up * 420, 15 + up ** 1.7 * 190];
      return `<ellipse cx="${x}" cy="${y}" rx="${r}" ry="${8 + r * 0.16}" fill="${i % 2 ? c : darkenColour(c, 0.2)}"/><path d="M${x - r * 0.8} ${y + 2}Q${x} ${y + 10 + r * 0.2} ${x + r * 0.7} ${y + 4}" fill="none" stroke="${lightenColour(c, 0.3)}" stroke-width="${2 + up * 4}" opacity="0.6"/>`;
    });
    // Dust is added after the rings so that it hides the funnel's narrow foot.
    const dust = [-84, -40, 10, 56, 96].map((x, i) =>
      inkedEllipse(x, 146 - (i % 2) * 14, 40, 22, lightenColour(c, 0.12), false),
    );
    return rings + dust.join('');
  },
  // The stick arms are first in line so the middle ball covers their inner ends, and the balls go
  // from bottom to top so each overlaps the one below.
  snowman: (c = '#FFFFFF') =>
    inkLine('M-64 0L-150 -50M-120 -32L-146 -10M64 0L150 -50M120 -32L146 -10', '#6A4428', 10) +
    inkedCircle(0, 90, 80, c) +
    inkedCircle(0, -10, 62, c) +
    inkedCircle(0, -96, 48, c) +
    markNamedPart('hat', inkedShape('M-60 -130H60V-114H-60ZM-38 -130V-190H38V-130Z', '#2A2836')) +
    inkedShape('M0 -96L66 -84L0 -78Z', '#F2842E') +
    eye2(-17, -106) +
    eye2(17, -106) +
    inkedShape('M-56 -58C-20 -40 20 -40 56 -58L60 -38C20 -20 -20 -20 -60 -38ZM20 -34L44 -40L60 20L34 26Z', '#D8342E') +
    inkedCircle(0, 0, 7, INK_COLOUR, false) +
    inkedCircle(0, 24, 7, INK_COLOUR, false),
  // The three flames are nested from large to small, each painted over the last. They share one
  // named part, which leaves the logs outside it.
  campfire: (c = '#F2742E') =>
    inkedTube('M-110 140L90 100M110 140L-90 100', '#7A4A28', 24) +
    markNamedPart(
      'flame',
      inkedShape(
        'M0 -170C30 -90 110 -60 96 40C88 96 50 116 0 116C-50 116 -88 96 -96 40C-100 -10 -60 -20 -56 -70C-30 -50 -26 -30 -20 -20C0 -60 -10 -120 0 -170Z',
        c,
      ) +
        flatShape(
          'M4 -60C20 -20 60 0 54 50C50 90 30 104 0 104C-30 104 -50 90 -54 50C-54 20 -30 20 -24 -10C-10 0 -8 10 -4 14C6 -10 0 -40 4 -60Z',
          '#FFD84A',
        ) +
        flatShape('M0 20C10 40 26 50 22 76C18 96 -18 96 -22 76C-26 50 -6 44 0 20Z', '#FFF8D0'),
    ),
  sun: (c = '#FFC83A') =>
    repeatDrawing(12, i => transformDrawing(inkedShape('M-19 -104L0 -164L19 -104Z', c), 0, 0, 1, i * 30)) +
    inkedCircle(0, 0, 96, c) +
    shine(-36, -30),
  moon: (c = '#FFEBA8') =>
    inkedShape(
      'M40 -150C-60 -160 -150 -80 -146 10C-140 110 -40 170 60 146C-20 120 -60 60 -56 -10C-52 -80 -10 -130 40 -150Z',
      c,
    ) +
    inkedCircle(-100, 20, 13, darkenColour(c, 0.15), false) +
    inkedCircle(-76, 70, 9, darkenColour(c, 0.15), false) +
    inkedCircle(-84, -46, 10, darkenColour(c, 0.15), false),
  stump: (c = '#9A6A3E') =>
    inkedShape('M-110 -60C-120 40 -130 90 -160 120H160C130 90 120 40 110 -60Z', c) +
    `<ellipse cx="0" cy="-62" rx="110" ry="34" fill="#E8C892" stroke="${INK_COLOUR}" stroke-width="7"/>` +
    `<ellipse cx="0" cy="-62" rx="58" ry="17" fill="none" stroke="#A87848" stroke-width="6"/>`,
  star: (c = '#FFD84A') => inkedShape('M0 -160L46 -54L160 -46L72 28L100 140L0 80L-100 140L-72 28L-160 -46L-46 -54Z', c),
  // The ring needs two pieces to pass around the globe: the far arc is painted before the disc and
  // the near loop after it.
  planet: (c = '#E8A05A') =>
    `<path d="M-190 60C-240 20 -100 -40 20 -60" fill="none" stroke="${INK_COLOUR}" stroke-width="34"/>` +
    inkedCircle(0, 0, 116, c) +
    flatShape('M-112 -30C-40 -10 40 -10 112 -30V-4C40 16 -40 16 -112 -4Z', lightenColour(c)) +
    flatShape('M-96 50C-40 66 40 66 96 50L80 76C40 90 -40 90 -80 76Z', darkenColour(c, 0.15)) +
    inkLine('M-112 30C-200 70 -210 100 -150 90C-40 80 140 10 190 -50C210 -90 170 -84 108 -50', INK_COLOUR, 32) +
    inkLine('M-112 30C-200 70 -210 100 -150 90C-40 80 140 10 190 -50C210 -90 170 -84 108 -50', '#FFE0A8', 18),
  earth: (c = '#3A8AE0') =>
    inkedCircle(0, 0, 140, c) +
    flatShape(
      'M-90 -90C-40 -130 10 -110 0 -70C-10 -40 -50 -50 -60 -10C-70 30 -110 10 -126 -20C-126 -50 -110 -76 -90 -90ZM20 -20C60 -50 120 -40 130 0C130 50 90 90 60 110C30 90 40 50 20 30C0 10 0 0 20 -20ZM-60 50C-30 50 -20 90 -40 120C-70 110 -90 80 -60 50Z',
      '#5ABF5A',
    ) +
    shine(-60, -50),
  // Radii shrink by 21 per band while the strokes are 22 wide, so neighbours overlap by 1 and no
  // gap shows between them. The clouds come last to cover the cut ends at y 90.
  rainbow: () =>
    ['#E0402E', '#F8932E', '#FFE04A', '#5ABF5A', '#3A8AE0', '#8A5AD0']
      .map(
        (c, i) =>
          `<path d="M${-200 + i * 21} 90A${200 - i * 21} ${200 - i * 21} 0 0 1 ${200 - i * 21} 90" fill="none" stroke="${c}" stroke-width="22"/>`,
      )
      .join('') +
    joined([ovalPath(-150, 96, 50, 36), ovalPath(-104, 106, 36, 26)], '#FFFFFF') +
    joined([ovalPath(150, 96, 50, 36), ovalPath(104, 106, 36, 26)], '#FFFFFF'),
  cloud: (c = '#FFFFFF') =>
    joined(
      [ovalPath(-90, 20, 80, 60), ovalPath(0, -30, 96, 84), ovalPath(90, 20, 86, 62), ovalPath(0, 40, 140, 46)],
      c,
    ),
  lightning: (c = '#FFE04A') => inkedShape('M30 -190L-90 20H-10L-50 190L100 -50H14L70 -190Z', c),
  snowflake: (c = '#BFE8FF') =>
    repeatDrawing(6, i =>
      transformDrawing(
        inkLine('M0 0V-150M0 -80L-36 -116M0 -80L36 -116M0 -40L-26 -64M0 -40L26 -64', INK_COLOUR, 22) +
          inkLine('M0 0V-150M0 -80L-36 -116M0 -80L36 -116M0 -40L-26 -64M0 -40L26 -64', c, 11),
        0,
        0,
        1,
        i * 60,
      ),
    ),
  // Smoke and eruption lie behind the cone, and the lava is painted on top of it. The smoke
  // colour's last two digits, AA, make it about two thirds opaque.
  volcano: (c = '#6A4A48') =>
    inkedCircle(-40, -170, 40, '#8A8490AA', false) +
    inkedCircle(30, -184, 50, '#8A8490AA', false) +
    inkedShape('M-50 -90C-60 -140 -20 -130 0 -170C20 -130 60 -140 50 -90Z', '#FFA03A') +
    inkedShape('M-210 150L-60 -90H60L210 150Z', c) +
    inkedShape(
      'M-60 -90H60L70 -70C50 -40 50 40 30 50C14 40 24 -20 4 -30C-16 -20 -14 90 -34 90C-50 70 -30 -30 -70 -70Z',
      '#F2602E',
    ),
  mountain: (c = '#6A7AA0') =>
    inkedShape('M-220 150L-90 -40L-50 10L50 -160L220 150Z', c) +
    inkedShape('M50 -160L104 -62L70 -80L50 -50L26 -76L0 -70Z', '#FFFFFF') +
    inkedShape('M-90 -40L-62 -2L-84 -8L-116 0Z', '#FFFFFF'),
  // The palm's foot at y 160 becomes 160 * 0.78 - 14, about 111, which puts it near the middle of
  // the sand at 112.
  island: () =>
    inkedEllipse(0, 130, 220, 34, '#5AC0D8') +
    inkedEllipse(0, 112, 150, 34, '#F2DCA0') +
    transformDrawing(trees.palm(), 0, -14, 0.78),
  rock: (c = '#8A8A98') =>
    hide({
      limbs: [
        {
          joints: [
            [-88, 84, 62],
            [-36, -2, 80],
            [34, -12, 76],
            [84, 34, 62],
            [98, 92, 52],
          ],
        },
        {
          joints: [
            [-96, 112, 38],
            [100, 112, 38],
          ],
        },
        { joints: [[6, 62, 66]] },
        {
          joints: [
            [-104, 104, 46],
            [-62, 92, 42],
          ],
          near: 26,
        },
      ],
      fill: c,
      soft: 10,
      marks:
        flatShape('M-130 -30Q-60 -66 10 -58T150 -20V-140H-130Z', lightenColour(c, 0.24)) +
        flatShape('M-90 -60Q-50 -54 -20 -62Q20 -50 60 -66V-130H-90Z', mix(c, '#7E9A5A', 0.5)) +
        inkLine('M46 -34L34 14L62 46L52 96M34 14L2 34M-40 62L-66 50', darkenColour(c, 0.42), 5),
    }),
};
/**
 * Being a function declaration, this is hoisted, so the table above may refer to it.
 */
function eye2(x: number, y: number) {
  return inkedCircle(x, y, 7, INK_COLOUR, false);
}
/**
 * A highlight curving from lower left to upper right around the given point. For (-36, -30) it
 * runs from (-66, -10) to (-16, -60).
 */
function shine(x: number, y: number) {
  return inkLine(`M${x - 30} ${y + 20}C${x - 30} ${y - 10} ${x - 10} ${y - 30} ${x + 20} ${y - 30}`, '#FFFFFFAA', 13);
}
