/*
 * Holds tables of drawing functions for food and drink, each returning an SVG string laid out
 * around the origin. A caller picks an entry by key and may pass one colour, which tints the part
 * that entry chooses while other tints stay fixed or are derived from it. Layers are joined from
 * back to front, so the order of the terms decides what is hidden. Composite entries call simpler
 * ones and place them scaled down with transformDrawing.
 */
import { tubePath } from '../../bodies/limbs';
import {
  createArrayOfLength,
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

/**
 * The stem sits at the leaf's own origin and the blade points right, so x and y give the point of
 * attachment and turn swings the leaf around it. The vein is derived from c and follows any
 * recolouring.
 */
const leaf = (x: number, y: number, turn: number, size = 1, c = '#4AA84A') =>
  transformDrawing(
    inkedShape('M0 0C20 -40 70 -46 96 -26C74 4 34 14 0 0Z', c) +
      inkLine('M6 -2C30 -16 54 -22 78 -22', darkenColour(c), 5),
    x,
    y,
    size,
    turn,
  );
/**
 * Goes first in a dish so that the food lies on it. Only the rim is inked; the inner well is 0.72
 * as wide and 4 higher, so a half width of 190 gives a well of 136.8.
 */
const plate = (y = 100, wide = 190) =>
  inkedEllipse(0, y, wide, 40, '#FBFBFE') + inkedEllipse(0, y - 4, wide * 0.72, 26, '#E6EAF2', false);
/**
 * Takes no colour, so it is built once as a string. The dishes that use it put it first, which
 * leaves the wisps behind the food.
 */
const steam = inkLine('M-40 -120C-60 -146 -20 -160 -40 -190M30 -120C10 -146 50 -160 30 -190', '#FFFFFF99', 11);
/**
 * Traces roughly a quarter circle over the upper left, from (x - r, y) to (x, y - r). With -40,
 * -20 and 46 it runs from (-86, -20) to (-40, -66).
 */
const shineOn = (x: number, y: number, r: number) =>
  inkLine(`M${x - r} ${y}C${x - r} ${y - r * 0.6} ${x - r * 0.6} ${y - r} ${x} ${y - r}`, '#FFFFFFBB', 13);

/**
 * Kept apart from food so that composite drawings can call its entries directly; food spreads the
 * same functions into its own table.
 */
export const fruit = {
  // The end caps come last because they cover the narrow tips of the tube.
  banana: (c = '#FFD83A') =>
    joined([tubePath([-146, -44, 13], [-110, 40, 36], [-10, 96, 46], [90, 66, 36], [146, -30, 14])], c) +
    inkLine('M-120 -20C-96 44 -20 84 70 54C100 40 120 10 134 -24', darkenColour(c, 0.3), 7) +
    inkedShape('M-160 -50L-150 -84L-126 -82L-130 -44Z', '#7A5A2A') +
    inkedShape('M140 -30L150 -50L164 -42L156 -22Z', '#5A4424'),
  // Each pore turns 2.4 radians, about 137.5 degrees, further than the last while its radius grows
  // from 20 to 98. This spreads the dots without visible rows and keeps all 14 inside the
  // 124-radius skin.
  orange: (c = '#F8932E') =>
    inkedCircle(0, 20, 124, c) +
    shineOn(-40, -20, 46) +
    repeatDrawing(14, i =>
      inkedCircle(
        Math.cos(i * 2.4) * (20 + i * 6),
        30 + Math.sin(i * 2.4) * (20 + i * 6),
        4,
        darkenColour(c, 0.2),
        false,
      ),
    ) +
    leaf(0, -100, -14) +
    inkLine('M0 -94V-118', '#5A3A1E', 13),
  lemon: (c = '#FFE23A') =>
    inkedShape(
      'M-160 10C-130 -16 -110 -90 0 -90C110 -90 130 -16 160 10C130 36 110 110 0 110C-110 110 -130 36 -160 10Z',
      c,
    ) +
    shineOn(-50, -20, 40) +
    leaf(150, 0, -60, 0.8),
  // The seeds come from two parallel lists of 13 x and 13 y values. Change the count and both
  // lists together, since an index past the end would write undefined into the markup. The leafy
  // crown goes on last to cover the top edge.
  strawberry: (c = '#E0303A') =>
    inkedShape('M0 150C-60 120 -130 20 -112 -50C-80 -100 80 -100 112 -50C130 20 60 120 0 150Z', c) +
    repeatDrawing(13, i =>
      inkedEllipse(
        [-60, -20, 22, 62, -78, -38, 4, 46, -50, -8, 34, -18, 14][i]!,
        [-34, -30, -30, -34, 0, 4, 6, 2, 40, 44, 40, 80, 84][i]!,
        5,
        8,
        '#FFE08A',
        false,
      ),
    ) +
    inkedShape('M0 -70L-110 -66L-60 -92L-80 -130L-20 -106L0 -150L20 -106L80 -130L60 -92L110 -66Z', '#4AA84A'),
  // Both stalks meet at (50, -150), where the leaf is attached. Their lower ends lie inside the
  // circles, so the fruit must be painted after them.
  cherry: (c = '#C81E3A') =>
    inkLine('M-64 20C-50 -60 0 -120 50 -150M66 30C70 -40 66 -100 50 -150', '#3E7A34', 11) +
    leaf(48, -148, 20, 1.1) +
    inkedCircle(-68, 76, 66, c) +
    inkedCircle(72, 84, 66, c) +
    shineOn(-80, 66, 30) +
    shineOn(60, 74, 30),
  // Berries are listed from the top row down, in rows of 4, 3, 2 and 1, so each lower row overlaps
  // the one above. Every berry carries its own highlight, offset by -12 and -14.
  grapes: (c = '#7A3AA8') =>
    inkLine('M0 -100V-160', '#6A4A2A', 14) +
    leaf(6, -120, -20, 1.2) +
    [
      [-96, -60],
      [-32, -66],
      [32, -66],
      [96, -60],
      [-66, -8],
      [0, -12],
      [66, -8],
      [-36, 44],
      [34, 44],
      [0, 94],
    ]
      .map(([x, y]) => inkedCircle(x!, y!, 40, c) + inkedCircle(x! - 12, y! - 14, 8, '#FFFFFFAA', false))
      .join(''),
  // Rind, pale layer and flesh are nested shapes whose left edges lie at -190, -172 and -156. Only
  // the rind has an ink edge. The seed lists hold 8 values each and must stay in step with the
  // count.
  watermelon: (c = '#E8404A') =>
    inkedShape('M-190 -60C-170 90 -80 140 0 140C80 140 170 90 190 -60Z', '#3E9A44') +
    flatShape('M-172 -58C-150 74 -70 120 0 120C70 120 150 74 172 -58Z', '#EAF6D0') +
    flatShape('M-156 -58C-136 62 -64 102 0 102C64 102 136 62 156 -58Z', c) +
    repeatDrawing(8, i =>
      inkedEllipse(
        [-100, -50, 0, 52, 102, -62, -4, 56][i]!,
        [-20, -26, -20, -26, -18, 30, 46, 30][i]!,
        7,
        11,
        INK_COLOUR,
        false,
      ),
    ),
  // Seven crown leaves fan out from (0, -60) in steps of 20 degrees, from -60 to 60. The one at
  // index 3 stands upright and is 1.15 times as large. The body follows because its top, at y -64,
  // hides the leaf bases.
  pineapple: (c = '#F2B02E') =>
    repeatDrawing(7, i =>
      transformDrawing(
        inkedShape('M-17 0C-20 -60 -10 -90 0 -110C10 -90 20 -60 17 0Z', i % 2 ? '#3E9A4A' : '#52B45A'),
        0,
        -60,
        i === 3 ? 1.15 : 1,
        (i - 3) * 20,
      ),
    ) +
    inkedEllipse(0, 46, 84, 110, c) +
    inkLine(
      'M-70 -10L40 146M-82 40L0 154M-34 -54L78 90M20 -62L84 30M70 -10L-40 146M82 40L0 154M34 -54L-78 90M-20 -62L-84 30',
      darkenColour(c, 0.35),
      6,
    ),
  pear: (c = '#B8D04A') =>
    inkLine('M0 -120C0 -146 10 -160 20 -168', '#5A3A1E', 12) +
    inkedShape(
      'M0 -130C-44 -130 -44 -70 -64 -30C-110 20 -120 150 0 150C120 150 110 20 64 -30C44 -70 44 -130 0 -130Z',
      c,
    ) +
    leaf(10, -130, -6, 0.9) +
    shineOn(-50, 50, 36),
  // Both leaves share one stem point; the turn of 190 sends the smaller one out to the opposite
  // side.
  peach: (c = '#F8A07A') =>
    inkedCircle(0, 24, 120, c) +
    inkLine('M10 -92C-40 -30 -30 70 10 140', darkenColour(c, 0.3), 8) +
    leaf(4, -92, -10) +
    leaf(0, -92, 190, 0.8),
  // The flesh is flat and set inside the skin, so the skin colour shows as a rim all round it. c
  // changes that skin, not the flesh or the stone.
  avocado: (c = '#4A7A34') =>
    inkedShape(
      'M0 -150C-50 -150 -60 -70 -90 -10C-130 80 -80 150 0 150C80 150 130 80 90 -10C60 -70 50 -150 0 -150Z',
      c,
    ) +
    flatShape(
      'M0 -130C-38 -130 -46 -60 -74 0C-106 80 -66 130 0 130C66 130 106 80 74 0C46 -60 38 -130 0 -130Z',
      '#E8F09A',
    ) +
    inkedCircle(0, 56, 48, '#8A5430') +
    inkedCircle(-14, 40, 11, '#C8906A', false),
  coconut: (c = '#6A4428') =>
    inkedCircle(0, 20, 120, c) +
    inkedEllipse(0, -30, 96, 44, '#FBFBF6') +
    inkedEllipse(0, -26, 72, 29, '#DCEAF0', false) +
    inkLine('M-80 60L-60 100M-20 100L-10 130M60 70L50 110', lightenColour(c, 0.2), 7),
  // Three overlapping ovals pass through joined, which leaves a lobed silhouette with no lines
  // across the middle.
  tomato: (c = '#E0382E') =>
    joined([ovalPath(-40, 24, 84, 100), ovalPath(40, 24, 84, 100), ovalPath(0, 30, 100, 104)], c) +
    inkedShape('M0 -60L-70 -50L-30 -76L-40 -110L0 -86L40 -110L30 -76L70 -50Z', '#4AA04A') +
    shineOn(-64, 10, 30),
  // The three fronds pivot on (0, -76) at -26, 0 and 26 degrees. The root is painted afterwards,
  // and its curved top, reaching about y -87, covers that pivot.
  carrot: (c = '#F2802E') =>
    [-26, 0, 26]
      .map(t => transformDrawing(inkedShape('M0 0C-24 -40 -20 -90 0 -110C20 -90 24 -40 0 0Z', '#4AA84A'), 0, -76, 1, t))
      .join('') +
    inkedShape('M-58 -60C-40 -96 40 -96 58 -60C60 20 30 110 0 170C-30 110 -60 20 -58 -60Z', c) +
    inkLine('M-50 -20H-10M50 10H14M-36 50H-6M26 84H4', darkenColour(c, 0.3), 7),
  onion: (c = '#D89A4A') =>
    inkLine('M-16 -96L-34 -150M0 -96V-166M14 -96L34 -146', darkenColour(c, 0.3), 11) +
    inkedShape(
      'M0 -116C26 -84 128 -66 128 22C128 96 60 122 0 122C-60 122 -128 96 -128 22C-128 -66 -26 -84 0 -116Z',
      c,
    ) +
    inkLine('M-14 -84C-84 -30 -84 60 -40 106M14 -84C84 -30 84 60 40 106M0 -84V108', darkenColour(c, 0.25), 7),
  potato: (c = '#C89A62') =>
    inkedShape(
      'M-130 30C-150 -60 -60 -110 20 -96C110 -90 150 -20 130 50C110 120 20 130 -40 116C-100 110 -124 80 -130 30Z',
      c,
    ) +
    [
      [-70, -20],
      [10, -50],
      [70, 10],
      [-20, 60],
      [40, 76],
      [-90, 50],
    ]
      .map(([x, y]) => inkedEllipse(x!, y!, 10, 6, darkenColour(c, 0.35), false))
      .join(''),
  // Ribs are painted from the outside in, each overlapping the previous pair, and the lighter
  // middle rib ends on top. They are inked one by one instead of going through joined, because the
  // lines between them should remain visible.
  pumpkin: (c = '#F2842E'): string =>
    inkedShape('M-12 -86C-20 -130 10 -150 30 -150L34 -124C16 -120 14 -100 16 -84Z', '#5A7A34') +
    inkedEllipse(-90, 30, 70, 106, c) +
    inkedEllipse(90, 30, 70, 106, c) +
    inkedEllipse(-44, 30, 64, 114, c) +
    inkedEllipse(44, 30, 64, 114, c) +
    inkedEllipse(0, 30, 44, 118, lightenColour(c, 0.12)),
  // Paints the glowing face over a whole pumpkin, then two squares in the skin colour c as teeth,
  // so both calls need the same c. The explicit return type is required: the function refers to
  // fruit inside fruit's own initialiser, and inference would go round in a circle.
  jackolantern: (c = '#F2842E'): string =>
    fruit.pumpkin(c) +
    flatShape(
      'M-90 0L-40 0L-66 -46ZM90 0L40 0L66 -46ZM-12 26H12L0 4ZM-100 50C-50 70 50 70 100 50C80 120 -80 120 -100 50Z',
      '#FFF09A',
    ) +
    flatShape('M-40 62H-16V80H-40ZM20 62H44V80H20Z', c),
  // The 24 kernels fill 4 columns and 6 rows. Index 5 is column 1, row 1, which lands at (-9,
  // -66). The husk comes last and wraps over the lower kernels.
  corn: (c = '#FFD84A') =>
    inkedShape('M0 -150C50 -130 60 60 30 140H-30C-60 60 -50 -130 0 -150Z', c) +
    repeatDrawing(24, i =>
      inkedEllipse(-27 + (i % 4) * 18, -100 + Math.floor(i / 4) * 34, 9, 14, lightenColour(c, 0.4), false),
    ) +
    inkedShape(
      'M-10 160C-90 120 -100 0 -80 -60C-50 0 -30 60 0 100ZM10 160C90 120 100 0 80 -60C50 0 30 60 0 100Z',
      '#5AA84A',
    ),
  // The stalk goes first, so the florets cover the tops of its branches. joined merges the five
  // circles into one bumpy crown.
  broccoli: (c = '#3E9A4A') =>
    inkedShape('M-34 20H34L26 140H-26ZM-20 60L-80 10L-50 0L-10 40ZM20 60L80 10L50 0L10 40Z', '#A8D47A') +
    joined(
      [
        ovalPath(-80, -20, 52),
        ovalPath(80, -20, 52),
        ovalPath(-40, -80, 56),
        ovalPath(44, -80, 56),
        ovalPath(0, -20, 60),
      ],
      c,
    ),
  // The third number of each joint is its radius, so the pod swells from 26 to 40 and then tapers
  // to a tip of 4.
  chili: (c = '#E0302E') =>
    joined([tubePath([-70, -90, 26], [-60, 0, 40], [0, 84, 26], [110, 120, 4])], c) +
    inkedShape('M-110 -90C-90 -120 -50 -120 -32 -90L-50 -76H-96Z', '#4AA84A') +
    inkLine('M-72 -112C-74 -140 -60 -154 -50 -160', '#4AA84A', 12),
};

/**
 * In an object literal a later key wins, so an entry above the fruit spread would be replaced by a
 * fruit of the same name, while one below it would replace the fruit.
 */
export const food = {
  // Each noodle starts 12 further right and 22 lower than the last, and its span shrinks from 210
  // to 102, which keeps the ends within the round broth. The chopsticks use one path twice, 20
  // wide in ink and then 10 in brown, for a 5-unit edge. Change both copies together.
  bowlabove: (c = '#C83A34') =>
    inkedCircle(0, 0, 190, c) +
    inkedCircle(0, 0, 164, '#E8A850') +
    repeatDrawing(7, i =>
      inkLine(
        `M${-110 + i * 12} ${-70 + i * 22}C${-50 + i * 6} ${-120 + i * 26} ${20 - i * 4} ${-10 + i * 16} ${100 - i * 6} ${-60 + i * 22}`,
        '#FFF0C0',
        11,
      ),
    ) +
    inkedEllipse(-70, -72, 48, 42, '#FFFFFF') +
    inkedCircle(-68, -70, 21, '#F2A03A', false) +
    inkedEllipse(10, -104, 46, 40, '#FFFFFF') +
    inkedCircle(12, -102, 20, '#F2A03A', false) +
    inkedShape('M70 -20C110 -40 150 0 130 50C100 70 60 50 56 20Z', '#B8684A') +
    [
      [-90, 50],
      [-60, 84],
      [-20, 106],
      [-100, 14],
      [30, 96],
    ]
      .map(([x, y]) => inkedCircle(x!, y!, 15, '#6AB84A') + inkedCircle(x!, y!, 6, '#E0F4C8', false))
      .join('') +
    inkLine('M120 -190L230 150M150 -200L256 136', INK_COLOUR, 20) +
    inkLine('M120 -190L230 150M150 -200L256 136', '#8A5A34', 10) +
    inkLine('M-60 -10C-80 -40 -40 -60 -60 -96M20 0C0 -30 40 -50 20 -86', '#FFFFFF88', 12),
  // The handle starts at x 96, inside the cup's radius of 120, so it has to be painted before the
  // cup for the join to be hidden.
  cupabove: (c = '#F8F6F2') =>
    inkedCircle(0, 0, 190, '#FFFFFF') +
    inkedCircle(0, 0, 150, '#E6EAF2', false) +
    inkedShape('M96 -28H196V28H96Z', c) +
    inkedCircle(0, 0, 120, c) +
    inkedCircle(0, 0, 98, '#8A5430') +
    inkedShape('M0 62C-60 20 -56 -36 -24 -40C-8 -42 0 -26 0 -20C0 -26 8 -42 24 -40C56 -36 60 20 0 62Z', '#F4E0C0'),
  // The slice points down to its tip. The last strokes reuse the cheese colour c and run over the
  // toppings like melted strands.
  pizzaslice: (c = '#F2C04A') =>
    inkedShape('M-120 -110C-60 -146 60 -146 120 -110L0 150Z', '#C8843E') +
    inkedShape('M-100 -78C-50 -104 50 -104 100 -78L0 132Z', c) +
    inkedCircle(-34, -48, 24, '#B8303A') +
    inkedCircle(40, -30, 22, '#B8303A') +
    inkedCircle(0, 38, 20, '#B8303A') +
    inkLine('M-60 -20V14M28 6V60', c, 15),
  // The third number is a scale. The largest dumpling is last in the list, so it overlaps the
  // other two.
  dumplings: (c = '#FBF2DE') =>
    [
      [-84, 110, 1],
      [80, 112, 1],
      [0, 70, 1.1],
    ]
      .map(
        ([x, y, s]) =>
          `<g transform="translate(${x} ${y}) scale(${s})">${inkedShape('M-80 40C-90 -20 -40 -60 0 -60C40 -60 90 -20 80 40Z', c)}${inkLine('M-60 -14q14 -16 22 -2q12 -20 24 -4q12 -20 26 -2q12 -16 22 2q12 -8 20 6', INK_COLOUR, 6)}</g>`,
      )
      .join(''),
  ...fruit,
  // The scoops cover the rim of the cone, so the cone comes first. c tints just the top scoop.
  icecream: (c = '#F8A8C0') =>
    inkedShape('M-74 0H74L0 190Z', '#E0A85A') +
    inkLine('M-50 8L20 136M-10 8L40 86M50 8L-20 136M10 8L-40 86', '#A8702E', 5) +
    inkedCircle(-44, -30, 58, '#FFF2D0') +
    inkedCircle(46, -30, 58, '#8A5434') +
    inkedCircle(0, -94, 60, c) +
    inkedCircle(0, -160, 19, '#D8202E'),
  // The coloured band stops at 69 on either side, about where the inner half of the 7-wide outline
  // around 72 ends, so it meets the ink without covering the edge.
  icelolly: (c = '#F2604A') =>
    inkedBox(-13, 80, 26, 96, '#E8C88A') +
    inkedShape('M-72 90V-90C-72 -180 72 -180 72 -90V90Z', c) +
    flatShape('M-69 -10H69V44H-69Z', '#FFD05A') +
    inkLine('M-34 -110V60M34 -110V60', '#FFFFFF66', 13),
  // The icing edge has 24 points, 15 degrees apart, at radii alternating between 122 and 132.
  // Point 0 has no L because it directly follows the M. The sprinkles sit at radii 66, 84 and 102,
  // which keeps them between the hole of 42 and the icing edge, and they cycle through four
  // colours.
  donut: (c = '#F58AB8') =>
    inkedCircle(0, 0, 140, '#D8984E') +
    inkedShape(
      `M${repeatDrawing(24, i => {
        const a = (i / 24) * Math.PI * 2;
        const r = 122 + (i % 2) * 10;
        return `${i ? 'L' : ''}${Math.cos(a) * r} ${Math.sin(a) * r}`;
      })}Z`,
      c,
    ) +
    inkedCircle(0, 0, 42, '#8A5A2E') +
    inkedCircle(0, 4, 36, '#00000055', false) +
    repeatDrawing(16, i =>
      transformDrawing(
        flatShape('M-11 -4H11V4H-11Z', ['#FFFFFF', '#5AC8F0', '#FFE05A', '#7AE08A'][i % 4]!),
        Math.cos(i * 2.4) * (66 + (i % 3) * 18),
        Math.sin(i * 2.4) * (66 + (i % 3) * 18),
        1,
        i * 47,
      ),
    ),
  cookie: (c = '#D8A05A') =>
    inkedCircle(0, 0, 134, c) +
    [
      [-60, -50],
      [20, -76],
      [74, -10],
      [-84, 30],
      [-10, 6],
      [44, 66],
      [-34, 84],
    ]
      .map(([x, y]) => inkedCircle(x!, y!, 19, '#4A2A1A'))
      .join(''),
  // Three ovals, narrowing from 116 to 86 to 52, merge into one swirl that overlaps the case. The
  // pleats are darkened from the case colour, which is written out twice; change both together.
  cupcake: (c = '#F58AB8') =>
    inkedShape('M-92 20H92L66 150H-66Z', '#5AB0C8') +
    inkLine('M-54 26L-40 146M-18 26L-14 146M18 26L14 146M54 26L40 146', darkenColour('#5AB0C8'), 7) +
    joined([ovalPath(0, 0, 116, 42), ovalPath(0, -52, 86, 40), ovalPath(0, -98, 52, 36)], c) +
    inkLine('M-90 4C-40 26 50 20 96 -4M-66 -48C-20 -28 40 -34 70 -56', darkenColour(c, 0.2), 7) +
    inkedCircle(0, -142, 21, '#D8202E'),
  bread: (c = '#D8924A') =>
    inkedShape('M-180 70C-200 -30 -130 -84 0 -84C130 -84 200 -30 180 70C120 104 -120 104 -180 70Z', c) +
    inkLine(
      'M-90 -46C-70 -20 -74 10 -90 34M-6 -56C12 -26 10 4 -6 40M78 -46C96 -20 92 10 74 36',
      lightenColour(c, 0.6),
      15,
    ),
  // Drawn lying level and then turned by -24 degrees as one group, which raises the right end. The
  // slashes therefore keep their place on the crust.
  baguette: (c = '#D8924A') =>
    transformDrawing(
      joined([tubePath([-190, 0, 26], [-80, 0, 40], [80, 0, 40], [190, 0, 26])], c) +
        inkLine('M-120 -20L-90 16M-50 -26L-20 16M20 -26L50 16M90 -22L120 14', lightenColour(c, 0.6), 13),
      0,
      20,
      1,
      -24,
    ),
  // The joints mirror each other around x 0 and thicken from 13 at the tips to 66 in the centre.
  croissant: (c = '#E0A04E') =>
    joined([tubePath([-160, 70, 13], [-110, -10, 44], [0, -50, 66], [110, -10, 44], [160, 70, 13])], c) +
    inkLine(
      'M-104 40C-90 0 -90 -30 -104 -54M-44 20C-36 -30 -40 -70 -50 -100M44 20C36 -30 40 -70 50 -100M104 40C90 0 90 -30 104 -54',
      darkenColour(c, 0.35),
      8,
    ),
  toast: (c = '#E8B06A'): string =>
    inkedShape('M-110 130V-20C-150 -50 -130 -130 0 -130C130 -130 150 -50 110 -20V130Z', c) +
    flatShape('M-90 112V-30C-120 -54 -104 -108 0 -108C104 -108 120 -54 90 -30V112Z', '#FFEBC0') +
    inkedShape('M-30 -20H40V40H-30Z', '#FFE05A'),
  // The top face is lightened and the front keeps c, which gives the block its depth. The hole on
  // the top is darkened less than those on the front, to suit the lighter surface.
  cheese: (c = '#FFCE4A') =>
    inkedShape('M-180 30L80 -100C140 -80 180 -40 190 30Z', lightenColour(c, 0.35)) +
    inkedShape('M-180 30H190V120H-180Z', c) +
    inkedCircle(-100, 74, 21, darkenColour(c, 0.2)) +
    inkedCircle(0, 86, 14, darkenColour(c, 0.2)) +
    inkedCircle(96, 66, 25, darkenColour(c, 0.2)) +
    inkedEllipse(60, -34, 26, 16, darkenColour(c, 0.15)),
  egg: (c = '#FBF2E4') =>
    inkedShape(
      'M0 -140C80 -140 120 -20 112 50C104 120 50 146 0 146C-50 146 -104 120 -112 50C-120 -20 -80 -140 0 -140Z',
      c,
    ) + shineOn(-40, -10, 44),
  // c colours the white of the egg; the yolk and its highlight are fixed.
  friedegg: (c = '#FFFFFF'): string =>
    inkedShape(
      'M-170 30C-190 -60 -90 -60 -70 -100C-10 -140 60 -90 110 -80C190 -60 180 40 130 80C70 130 0 90 -50 110C-120 120 -160 90 -170 30Z',
      c,
    ) +
    inkedCircle(6, 4, 56, '#FFB82E') +
    inkedCircle(-12, -14, 13, '#FFF0C0', false),
  // Built from the bottom up at y 86, 54, 22 and -10, so each pancake overlaps the one below. Odd
  // indexes use c and even ones a lighter shade, which keeps the layers apart. Syrup, butter and
  // berries have to follow the stack.
  pancakes: (c = '#E0A050') =>
    plate(110) +
    repeatDrawing(4, i => inkedEllipse(0, 86 - i * 32, 140, 29, i % 2 ? c : lightenColour(c, 0.15))) +
    inkedShape(
      'M-90 -20C-60 -40 70 -40 100 -16C110 20 96 60 84 60C76 40 70 20 54 20C40 50 20 40 10 16C-10 20 -20 60 -34 50C-46 20 -70 10 -90 -20Z',
      '#8A4A1E',
    ) +
    inkedShape('M-30 -50H34V-16H-30Z', '#FFE88A') +
    [
      [-72, -34],
      [62, -38],
      [-48, -52],
      [84, -20],
      [-150, 92],
      [-126, 106],
      [152, 96],
    ]
      .map(([x, y]) => inkedCircle(x!, y!, 17, '#3A4A9A') + inkedCircle(x! - 4, y! - 5, 5, '#9AAAE8', false))
      .join(''),
  waffle: (c = '#E0A050') =>
    plate(100) +
    inkedBox(-110, -70, 220, 170, c, 24) +
    inkLine('M-60 -66V96M0 -66V96M60 -66V96M-106 -20H106M-106 36H106', darkenColour(c, 0.3), 10) +
    inkedCircle(0, -70, 32, '#FFF8EC') +
    inkedCircle(0, -104, 15, '#D8202E'),
  // The crust reaches past the tin on both sides, so it is painted after the tin to hide the rim.
  pie: (c = '#E0A050') =>
    steam +
    inkedShape('M-170 10H170L130 120H-130Z', '#B8C4D4') +
    inkedShape('M-180 14C-160 -70 160 -70 180 14C120 40 -120 40 -180 14Z', c) +
    inkLine(
      'M-110 -20L-40 20M-40 -42L60 22M40 -46L120 4M110 -20L40 20M40 -42L-60 22M-40 -46L-120 4',
      darkenColour(c, 0.35),
      9,
    ),
  // The noodles pass through joined for the same thick edge as the sauce, and the strands must
  // come between the two so the sauce can cover them.
  pasta: (c = '#F8D878') =>
    steam +
    plate(96, 200) +
    joined([ovalPath(0, 40, 140, 62)], c) +
    inkLine(
      'M-120 50C-80 0 -40 80 0 30C40 -10 60 70 110 40M-100 20C-60 -20 -20 50 30 6C60 -20 90 30 110 20M-90 74C-40 40 0 90 50 66',
      darkenColour(c, 0.25),
      8,
    ) +
    joined([ovalPath(0, 2, 76, 36)], '#C8342A') +
    inkedCircle(-28, -12, 19, '#7A3A22') +
    inkedCircle(24, -14, 19, '#7A3A22') +
    inkedCircle(0, 10, 19, '#7A3A22') +
    leaf(-10, -34, -10, 0.5),
  // The two side pieces are computed from their centre x instead of being moved as a group: at -96
  // the fish runs from -180 to -12. Both stay within the plate's half width of 210, and the roll
  // in the middle is painted over their inner ends.
  sushi: (c = '#F88A5A') =>
    plate(110, 210) +
    [-96, 96]
      .map(
        x =>
          inkedEllipse(x, 66, 76, 42, '#FFFFFF') +
          inkedShape(
            `M${x - 84} 46C${x - 70} -6 ${x + 70} -6 ${x + 84} 46C${x + 50} 64 ${x - 50} 64 ${x - 84} 46Z`,
            c,
          ) +
          inkLine(`M${x - 44} 14L${x - 30} 46M${x - 4} 8L${x + 8} 46M${x + 36} 14L${x + 46} 40`, '#FFE0D0', 7),
      )
      .join('') +
    inkedBox(-52, -74, 104, 84, '#1E2A2A', 20) +
    inkedEllipse(0, -70, 52, 20, '#FFFFFF') +
    inkedEllipse(0, -70, 22, 10, '#F2842E'),
  steak: (c = '#A8442E') =>
    plate(80, 210) +
    inkedShape('M-140 20C-150 -60 -40 -100 60 -70C150 -50 160 30 90 56C30 80 -130 80 -140 20Z', c) +
    inkLine('M-116 16C-120 -40 -30 -70 54 -48', '#F6DCC0', 13) +
    inkLine('M-60 -20L-20 30M0 -36L40 24M60 -30L90 10', darkenColour(c, 0.5), 8),
  // The bone goes first so that the meat covers its near end, while the two knuckles hide the far
  // end of the tube.
  chickenleg: (c = '#C87A34') =>
    inkedTube('M60 60L130 120', '#FBF4E4', 22) +
    inkedCircle(146, 112, 19, '#FBF4E4') +
    inkedCircle(124, 136, 19, '#FBF4E4') +
    inkedShape('M80 76C20 110 -100 80 -120 -10C-130 -100 -30 -140 40 -90C90 -50 110 30 80 76Z', c) +
    shineOn(-60, -30, 40),
  // Layered as back bun, sausage, sauce and front bun. Moving the last joined call earlier would
  // leave the sausage lying on the bun instead of in it.
  hotdog: (c = '#C8502E') =>
    joined([tubePath([-150, 50, 40], [0, 62, 44], [150, 50, 40])], '#E0A050') +
    joined([tubePath([-180, 0, 26], [0, 14, 32], [180, 0, 26])], c) +
    inkLine(
      'M-150 -6C-120 -30 -100 30 -70 4C-40 -20 -20 40 10 10C40 -20 60 36 90 6C110 -14 130 10 150 -4',
      '#FFD83A',
      13,
    ) +
    joined([tubePath([-150, 66, 30], [0, 84, 34], [150, 66, 30])], '#E8B062'),
  // The fries stand at x -70 to 70 in steps of 20 and lean from -14 to 14 degrees, while i % 3
  // varies their height. The carton is painted over their lower ends.
  fries: (c = '#FFD05A') =>
    repeatDrawing(8, i =>
      transformDrawing(inkedBox(-11, -150 + (i % 3) * 20, 22, 170, c, 3), -70 + i * 20, 20, 1, (i - 3.5) * 4),
    ) +
    inkedShape('M-100 0C-40 34 40 34 100 0L76 150H-76Z', '#D8302E') +
    inkedCircle(0, 84, 26, '#FFD05A'),
  // Indexes 0 to 4 form the lower row at y -40 and 5 to 8 the upper row at y -94, so index 6 lands
  // at (-42, -94). The stripes shift sideways by -0.2 times x on the way down, so they lean
  // inwards with the narrowing tub.
  popcorn: (c = '#FFF4D0') =>
    joined(
      createArrayOfLength(
        9,
        i => `${ovalPath(-84 + (i % 5) * 42, -50 - Math.floor(i / 5) * 44 + (i > 4 ? 0 : 10), 32, 30)}`,
      ),
      c,
    ) +
    inkedShape('M-110 -30H110L80 150H-80Z', '#FFFFFF') +
    [-70, -14, 42].map(x => flatShape(`M${x} -26h30l${-x * 0.2} 172h-24Z`, '#D8302E')).join(''),
  // The shell is painted after the filling, so only the upper part of the filling shows above it.
  taco: (c = '#F2BE5A') =>
    joined([ovalPath(-80, -30, 40), ovalPath(-20, -50, 44), ovalPath(50, -44, 42), ovalPath(100, -10, 34)], '#6AB84A') +
    inkedCircle(-50, -50, 19, '#D8342E') +
    inkedCircle(20, -70, 17, '#D8342E') +
    inkedCircle(76, -44, 17, '#FFE08A') +
    inkedShape('M-180 90C-170 -60 -60 -50 0 -50C80 -50 170 -30 180 90C100 110 -100 110 -180 90Z', c),
  // Neighbouring layers overlap by a few units, for example one ends at y 96 and the next starts
  // at 92. Without that overlap, gaps would open between them.
  sandwich: (c = '#E8B870') =>
    inkedShape('M-170 70H170L0 -120Z', c) +
    inkedShape('M-176 70H176V96H-176Z', '#6AB84A') +
    inkedShape('M-170 92H170V112H-170Z', '#F07A7A') +
    inkedShape('M-176 108H176V128H-176Z', '#FFD84A') +
    inkedShape('M-170 126H170V152H-170Z', c),
  // The bowl comes after the leaves and hides their lower halves. It has the same outline as the
  // one in fruitbowl.
  salad: (c = '#5AB04A') =>
    joined([ovalPath(-80, -40, 50), ovalPath(0, -64, 58), ovalPath(80, -40, 50)], c) +
    inkedCircle(-40, -40, 24, '#E0382E') +
    inkedCircle(50, -60, 21, '#E0382E') +
    inkedEllipse(4, -30, 29, 17, '#D8F0A8') +
    inkedShape('M-170 -30H170C160 70 100 120 0 120C-100 120 -160 70 -170 -30Z', '#F6F6FA') +
    inkLine('M-140 20C-120 60 -90 84 -60 94', '#D0D6E4', 12),
  // The six squares form 3 columns and 2 rows at a pitch of 62 by 66, so index 4 starts at (-28,
  // -64). The torn wrapper covers the lower part, and the whole bar is tilted by 10 degrees as one
  // group.
  chocolate: (c = '#6A3A22') =>
    transformDrawing(
      inkedBox(-100, -140, 200, 200, c) +
        repeatDrawing(6, i =>
          inkedBox(-90 + (i % 3) * 62, -130 + Math.floor(i / 3) * 66, 54, 56, lightenColour(c, 0.12)),
        ) +
        inkedShape('M-108 20L-60 4L-20 24L30 0L108 24V160H-108Z', '#C8342E') +
        inkedShape('M-108 60H108V110H-108Z', '#F2C86A'),
      0,
      0,
      1,
      10,
    ),
  // Both wrapper ends are subpaths of one shape, and their inner points lie under the round sweet
  // painted after them.
  candy: (c = '#F0508A') =>
    inkedShape('M-80 0L-170 -64L-150 0L-170 64ZM80 0L170 -64L150 0L170 64Z', lightenColour(c)) +
    inkedCircle(0, 0, 88, c) +
    inkLine('M-50 -60C-10 -30 -10 30 -50 60M10 -86C50 -40 50 40 10 86', '#FFFFFF', 17),
  lollipop: (c = '#F0508A') =>
    inkedBox(-8, 40, 16, 160, '#FFFFFF') +
    inkedCircle(0, -40, 104, c) +
    inkLine('M0 -40C20 -60 40 -20 0 -10C-50 0 -60 -80 0 -92C70 -96 80 10 6 28C-80 34 -110 -80 -40 -124', '#FFFFFF', 15),
  wine: (c = '#8A1E3E') =>
    inkedShape('M-76 -160H76C90 -60 70 10 0 14C-70 10 -90 -60 -76 -160Z', '#E8F2F8') +
    flatShape('M-78 -90C-40 -104 40 -76 78 -90C78 -30 50 6 0 8C-50 6 -78 -30 -78 -90Z', c) +
    inkLine('M0 14V130', '#E8F2F8', 15) +
    inkLine('M0 16V130', INK_COLOUR, 5) +
    inkedEllipse(0, 140, 70, 16, '#E8F2F8') +
    inkLine('M-56 -130V-100', '#FFFFFF', 10),
  // The handle ends behind the glass, so it is painted before it. The foam is joined into one
  // cloud and goes on last, over the rim.
  beer: (c = '#F8B83A') =>
    inkedTube('M90 -40C160 -50 160 90 90 80', '#E4F0F8', 19) +
    inkedShape('M-96 -90H96L86 140H-86Z', c) +
    inkLine('M-40 -50V110M0 -50V110M40 -50V110', '#FFE08A', 12) +
    joined(
      [ovalPath(-70, -100, 42), ovalPath(0, -120, 50), ovalPath(70, -100, 42), ovalPath(0, -86, 96, 32)],
      '#FFFFFF',
    ),
  // The straw starts inside the glass and is painted first, so the opaque glass hides its lower
  // end. Its markers let later code find it by name.
  cocktail: (c = '#F2607A') =>
    markNamedPart('straw', inkLine('M60 -80L110 -190', '#5AC8E0', 10)) +
    inkedShape('M-140 -110H140L0 50Z', '#E4F2FA') +
    flatShape('M-110 -84H110L0 42Z', c) +
    inkLine('M0 50V130', '#C8DCE8', 14) +
    inkedEllipse(0, 138, 70, 15, '#E4F2FA') +
    inkedCircle(-90, -110, 36, '#FFA83A') +
    inkedCircle(-90, -110, 22, '#FFD88A', false),
  milk: (c = '#FFFFFF') =>
    inkedShape('M-80 -140H80L66 140H-66Z', '#E0F0FA') +
    flatShape('M-72 -90H72L60 132H-60Z', c) +
    inkLine('M-50 -60L-44 80', '#D0E4F0', 10),
  // Straw and slice are marked separately, so either can be found without the other. The slice is
  // last because it sits over the rim.
  juice: (c = '#F8932E') =>
    markNamedPart('straw', inkLine('M20 -60L60 -200L100 -206', '#F0508A', 12)) +
    inkedShape('M-80 -130H80L64 140H-64Z', '#E0F0FA') +
    flatShape('M-74 -80H74L58 132H-58Z', c) +
    markNamedPart(
      'slice',
      inkedCircle(-70, -120, 44, '#FFB04A') + inkLine('M-70 -160V-80M-110 -120H-30', '#FFE8C0', 7),
    ),
  // c tints the glass; the cap and the label keep their own colours.
  bottle: (c = '#3E8A5A') =>
    inkedBox(-24, -190, 48, 40, '#C8342E') +
    inkedShape(
      'M-26 -150H26V-90C70 -60 70 -20 70 10V130C70 146 60 150 50 150H-50C-60 150 -70 146 -70 130V10C-70 -20 -70 -60 -26 -90Z',
      c,
    ) +
    inkedBox(-70, 14, 140, 84, '#FBF2DC') +
    inkLine('M-40 46H40M-26 68H26', '#8A6A4A', 8),
  // Handle and spout go before the body, which covers their joins. The flower is a single petal 21
  // above its origin, turned about (0, 40) in steps of 72 degrees, so the unturned one is centred
  // at (0, 19).
  teapot: (c = '#5A8AC8') =>
    inkedTube('M-100 -20C-170 -50 -180 70 -96 70', c, 17) +
    inkedShape('M96 40C130 30 130 -40 176 -60L190 -40C160 0 160 80 90 90Z', c) +
    inkedEllipse(0, 34, 116, 96, c) +
    inkedEllipse(0, -56, 62, 17, lightenColour(c)) +
    inkedCircle(0, -82, 17, '#F2C86A') +
    [0, 72, 144, 216, 288]
      .map(a => transformDrawing(inkedEllipse(0, -21, 10, 15, '#FFFFFF', false), 0, 40, 1, a))
      .join('') +
    inkedCircle(0, 40, 10, '#FFD05A', false),
  rice: (c = '#FFFFFF') =>
    inkedShape('M-70 110L-110 70L-30 -100C-10 -130 10 -130 30 -100L110 70L70 110Z', c) +
    inkedShape('M-44 20H44V110H-44Z', '#1E3A34'),
  // Reuses four fruit drawings at about half size; their outlines shrink too, from 7 to 3.5 at
  // scale 0.5. The bowl is painted afterwards to hide their undersides, and c tints the bowl, not
  // the fruit.
  fruitbowl: (c = '#5A8AC8') =>
    transformDrawing(fruit.grapes(), 104, -50, 0.5, 20) +
    transformDrawing(fruit.banana(), -10, -76, 0.66, -8) +
    transformDrawing(fruit.peach('#D8342E'), -90, -46, 0.56) +
    transformDrawing(fruit.orange(), 20, -40, 0.5) +
    inkedShape('M-170 -30H170C160 70 100 120 0 120C-100 120 -160 70 -170 -30Z', c) +
    inkLine('M-140 20C-120 60 -90 84 -60 94', lightenColour(c), 12),
  // Calls other entries of food, which works because the body runs after the table has been built.
  // The explicit return type keeps type inference from going round in a circle. The egg and toast
  // get fixed colours, so c changes just the small round item at the right.
  breakfast: (c = '#F8B03A'): string =>
    plate(60, 230) +
    transformDrawing(food.friedegg('#FFFFFF'), -70, 20, 0.56) +
    transformDrawing(food.toast('#E8B06A'), 94, 0, 0.5, 14) +
    inkLine('M-20 84C10 64 30 96 60 76', '#C8503A', 19) +
    inkedCircle(150, 60, 19, c),
};
