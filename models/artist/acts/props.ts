/*
 * Holds the table that maps a prop's name to the drawings and measures needed when a person
 * performs an action with it. Drawings are strings of markup from the drawing kit, with the floor
 * at y 0 and upwards negative. They are joined with `+` in painting order, so a later piece covers
 * an earlier one. An entry can split its drawing into `behind` and `before` layers, and its
 * `hands` are plain points that have to match the shapes next to them. Where a function uses `k`,
 * it either scales the prop or picks one of two sizes, with 1 as the limit.
 */
import {
  flatShape,
  INK_COLOUR,
  inkedBox,
  inkedCircle,
  inkedShape,
  inkedTube,
  inkLine,
  markNamedPart,
  repeatDrawing,
  transformDrawing,
} from '../../../art/creatures/kinds/drawingKit';
import { captivityProps } from './captivityProps';
import { workProps } from './chores';
import { climbingProps } from './climbingProps';
import { doorAndFurnitureProps } from './doors';
import { type ActionProp, tools } from './tools';
import { windowProps } from './windows';

const WOOD = '#B47C48';
/**
 * The legs start 30 below the top and the board is 36 deep, so painting the board last hides the
 * joint. For 150, 640 and 345, the board covers y -345 to -309 and the legs run from -315 down to
 * 0.
 */
const table = (from: number, to: number, high: number) =>
  inkedShape(`M${from + 26} ${-high + 30}h30l-8 ${high - 30}h-18Z`, '#8A5A34') +
  inkedShape(`M${to - 56} ${-high + 30}h30l-4 ${high - 30}h-18Z`, '#8A5A34') +
  inkedBox(from, -high, to - from, 36, WOOD);
/** People sit behind the table, so its front reaches down to the floor. */
export const drawTableWithCloth = (wide: number, high: number) => {
  // Everything is laid out around x 0. For a width of 800, the three panels are 200 wide and start
  // at -340, -100 and 140, which leaves equal margins. A width of 200 or less would leave them no
  // room.
  const half = wide / 2;
  // The cloth hangs over the upper 38% of the height. For a height of 400 the hem is at -248, and
  // the panels below it reach from -214 to -36.
  const hem = -high * 0.62;
  // Nine folds are spread evenly from -0.88 to 0.88 of the half width. They end 12 above the hem,
  // so they stay on the cloth.
  const folds = repeatDrawing(9, i =>
    inkLine(`M${-half * 0.88 + i * half * 0.22} ${-high + 30}V${hem - 12}`, '#F6EEE2', 12),
  );
  // The pale top cloth has to come last because it covers the upper edge of the red one.
  return (
    inkedBox(20 - half, -high, wide - 40, high, '#8A5A34') +
    repeatDrawing(3, i =>
      inkedBox(60 - half + (i * (wide - 80)) / 3, hem + 34, (wide - 200) / 3, -hem - 70, '#A06C40'),
    ) +
    inkedShape(`M${10 - half} ${-high}H${half - 10}L${half} ${hem}H${-half}Z`, '#C8584E') +
    folds +
    inkedShape(`M${10 - half} ${-high - 24}H${half - 10}L${half} ${16 - high}H${-half}Z`, '#F6EEE2')
  );
};
/**
 * The back leans towards negative x, so the sitter faces right. Scaling happens around the origin,
 * which keeps the feet on the floor for any `k`.
 */
const chair = (k: number) =>
  transformDrawing(
    inkedTube('M-96 0V-222M84 0V-222', '#7A4A2A', 14) +
      inkedBox(-116, -236, 222, 30, '#9A6238') +
      inkedTube('M-108 -230L-132 -520', '#7A4A2A', 14) +
      inkedShape('M-150 -540h34l10 130h-34Z', '#9A6238'),
    0,
    0,
    k,
  );

/**
 * Point on which somebody sits astride a wall or sill. It is one of two fixed points, not a
 * multiple of `k`, and the wall and the casement take their height from its y, so the seat and the
 * drawing can't drift apart.
 */
const astride = (k: number) => (k < 1 ? ([-30, -226] as const) : ([-52, -452] as const));

/**
 * Later entries win over earlier ones with the same name. That is why `block`, `glassware` and
 * `teacup` have to follow the spreads: each keeps its work drawing but takes what is held from a
 * tool.
 */
export const actionProps = {
  ...tools,
  ...workProps,
  ...doorAndFurnitureProps,
  ...climbingProps,
  ...captivityProps,
  ...windowProps,
  block: { ...workProps.block, held: tools.axe.held, other: tools.axe.other },
  glassware: { ...workProps.glassware, held: tools.decanter.held },
  teacup: { ...workProps.teacup, held: tools.teapot.held },
  lowwall: {
    hands: [
      [-170, -486],
      [150, -470],
    ],
    hides: astride,
    behind: k => {
      const top = -astride(k)[1];
      // The bricks form three rows of five, with the middle row shifted by 40. For a height of 452
      // the rows start at about -389, -253 and -118. The slab is painted last because on the wall
      // of height 226 it overlaps the first row.
      return (
        inkedBox(-470, -top, 940, top + 6, '#B8886A', 4) +
        repeatDrawing(15, i =>
          inkedBox(
            -450 + (i % 5) * 184 + (Math.floor(i / 5) % 2) * 40,
            -top * (0.86 - Math.floor(i / 5) * 0.3),
            150,
            top * 0.2,
            '#A87456',
            8,
          ),
        ) +
        inkedBox(-500, -top, 1000, 46, '#D8C0A4')
      );
    },
    reach: 500,
  },
  chair: { behind: chair },
  table: { behind: k => chair(k), before: k => table(150, 640, 345 * k), reach: 640 },
  bench: {
    // The slats are joined into one string because adding the array itself would put a comma
    // between the two pieces of markup.
    behind: k =>
      transformDrawing(
        inkedTube('M-250 0V-500M330 0V-500', '#5A6070', 15) +
          [-470, -390].map(y => inkedBox(-290, y, 660, 56, '#C8864A')).join('') +
          inkedBox(-300, -236, 680, 40, '#D8965A'),
        0,
        0,
        k,
      ),
  },
  counter: { before: k => table(150, 700, 430 * k), reach: 700 },
  board: {
    hands: [
      [226, -500],
      [280, -566],
    ],
    // The board lies on the table and sinks 4 into it: for `k` 1 it covers y -450 to -426, and the
    // table top is at -430. Its thickness and its x don't scale, so it still starts at the x of
    // the first hand.
    before: k => table(150, 700, 430 * k) + inkedBox(226, -430 * k - 20, 440, 24, '#E0B880'),
    held: inkedShape('M40 -30H250C246 6 200 30 150 32H40Z', '#D4DCE8') + inkedShape('M-50 -32H44V6H-50Z', '#6A4028'),
    reach: 700,
  },
  easel: {
    behind: k =>
      transformDrawing(
        inkedTube('M330 0L440 -860M640 0L530 -860M485 -40V-860', '#9A6238', 14) +
          inkedBox(330, -800, 310, 380, '#D4ECF8') +
          flatShape('M334 -560C420 -620 500 -540 636 -590V-424H334Z', '#A8D08A') +
          inkedBox(316, -420, 338, 26, '#9A6238'),
        0,
        0,
        k,
      ),
    held: inkLine('M-30 34L44 -52', '#8A5A34', 13) + inkLine('M44 -52L62 -74', '#3A7AE0', 20),
    reach: 660,
    // In thousands of drawing units: the legs reach up to 860, just below 900. Change it together
    // with the drawing.
    high: k => 0.9 * k,
  },
  rope: {
    // The rope has only two sizes, so any `k` below 1 gives the same one, whose top is at about
    // -864 instead of -1290.
    behind: k =>
      transformDrawing(
        inkLine('M-220 -600C-420 -960 -300 -1270 0 -1290C300 -1270 420 -960 220 -600', '#F2842E', 13),
        0,
        0,
        k < 1 ? 0.67 : 1,
      ),
    high: k => 1.24 * k,
  },
  phone: {
    // The phone is drawn around its own centre and then moved into place. Its x follows `k`, but
    // its y is either -876 or about -456.
    before: k =>
      transformDrawing(
        inkedBox(-30, -66, 60, 132, '#1E2230') + flatShape('M-20 -52H20V40H-20Z', '#7AD0F0'),
        -112 * k,
        -876 * (k < 1 ? 0.52 : 1),
        k * 0.84,
        -14,
      ),
  },
  bow: {
    hands: [
      [72, -735],
      [440, -735],
    ],
    // The same curve is painted twice, 22 wide in a dark colour and 11 wide in brown, which leaves
    // an outline. The string and the arrow meet at x 70, beside the first hand, and the curve
    // bulges to about x 442, where the second hand grips it. Change the hands along with these
    // paths.
    before: k =>
      transformDrawing(
        inkLine('M330 -1010C480 -880 480 -590 330 -460', '#0A0613', 22) +
          inkLine('M330 -1010C480 -880 480 -590 330 -460', '#A8703E', 11) +
          inkLine('M330 -1010L70 -735L330 -460', '#FFFFFF', 4) +
          inkLine('M70 -735H520', '#5A3A22', 9) +
          inkedShape('M510 -757L570 -735L510 -713Z', '#D8E0EA'),
        k < 1 ? -132 : 0,
        k < 1 ? 88 : 0,
        k,
      ),
    reach: 570,
  },
  knitting: {
    behind: k => chair(k),
    held:
      inkedShape('M-90 -20H60L70 110H-80Z', '#D8506A') +
      inkLine('M-70 20H56M-72 50H60M-74 80H64', '#FFFFFF', 6) +
      inkLine('M-110 -70L30 0M80 -80L-40 4', '#E8E2D0', 10),
  },
  gamepad: {
    behind: k => chair(k),
    held:
      inkedShape(
        'M-80 -30C-40 -46 40 -46 80 -30C110 40 90 66 60 50L40 20H-40L-60 50C-90 66 -110 40 -80 -30Z',
        '#2E3448',
      ) +
      inkedCircle(44, -8, 9, '#E0402E') +
      inkedCircle(-44, -8, 9, '#F2C23A'),
  },
  pram: {
    hands: [
      [284, -540],
      [300, -520],
    ],
    // The handle starts at (280, -540), right at the hands. The wheels are painted last so that
    // they cover the lower ends of the struts.
    before: k =>
      transformDrawing(
        inkedTube('M280 -540L360 -470L420 -250', '#3A4256', 14) +
          inkedShape('M380 -420H690C690 -260 620 -190 530 -190C440 -190 384 -270 380 -420Z', '#4A8AC8') +
          inkedShape('M530 -420C530 -560 640 -590 690 -420Z', '#2E6AA8') +
          inkedTube('M440 -200L420 -80M620 -200L650 -80', '#3A4256', 12) +
          [430, 650].map(x => inkedCircle(x, -64, 60, '#2A2E3A') + inkedCircle(x, -64, 24, '#D8DEE8')).join(''),
        0,
        0,
        k < 1 ? 0.62 : 1,
      ),
    reach: 720,
  },
  blanket: {
    behind: () =>
      markNamedPart(
        'cloth',
        inkedShape('M-520 6L-400 -70H420L540 6L420 44H-400Z', '#E0503A') +
          inkLine('M-330 -62L-420 36M-120 -68L-160 42M90 -68L90 42M290 -64L360 36M-470 -24H480', '#FFF2E0', 10),
      ),
  },
  piano: {
    hands: [
      [222, -412],
      [276, -412],
    ],
    behind: k => chair(k),
    // The keys span x 196 to 342 with their upper edge at -404, so both hands, at y -412, rest
    // just above them. The piano is in the layer before the player and the chair in the one
    // behind.
    before: k =>
      transformDrawing(
        inkedShape(
          'M200 -390H340V-700C340 -730 540 -730 540 -700V0H470V-60H360V0H320V-330H210C190 -340 190 -380 200 -390Z',
          '#2A2430',
        ) +
          inkedShape('M196 -404H342V-374H196Z', '#FBF8F0') +
          inkLine('M220 -400V-378M244 -400V-378M268 -400V-378M292 -400V-378M316 -400V-378', INK_COLOUR, 7) +
          inkedShape('M318 -610L350 -520H330L300 -600Z', '#FFFDF6') +
          inkLine('M380 -640V-120M500 -640V-120', '#5A5068', 8),
        0,
        0,
        k,
      ),
    reach: 540,
  },
  puddle: {
    // The darker shape is about 30 wider on each side, so it remains visible as a rim around the
    // lighter one.
    behind: () =>
      flatShape(
        'M-350 34C-350 -4 -200 -22 -20 -20C190 -24 350 0 350 36C350 66 200 80 10 78C-190 80 -350 66 -350 34Z',
        '#5A8AB0',
      ) +
      flatShape(
        'M-320 32C-320 2 -180 -12 -10 -12C180 -16 320 6 320 36C320 58 180 68 0 66C-180 68 -320 56 -320 32Z',
        '#9AD0F0',
      ) +
      inkLine('M-210 26C-100 6 100 4 220 24M-90 48C-20 42 60 42 120 48', '#FFFFFF', 7),
    before: () =>
      repeatDrawing(12, i => {
        const x = -300 + i * 54;
        // The remainder scatters the heights between 50 and 179 without random numbers, so the
        // picture is the same each time. The first four drops are at 50, 103, 156 and 79.
        const high = 50 + ((i * 53) % 130);
        return `<path d="M${x} ${-high}c15 24 18 36 0 44c-18 -8 -15 -20 0 -44Z" fill="#D8F0FF" stroke="#5A8AB0" stroke-width="4"/>`;
      }),
    reach: 330,
  },
  cliff: {
    hands: [
      [-70, -1010],
      [110, -900],
    ],
    // The light and the dark face reuse corner points of the grey outline, six on the left and
    // five on the right. If a corner moves, it has to move in both paths.
    behind: k =>
      transformDrawing(
        inkedShape(
          'M-420 40L-380 -260L-430 -560L-330 -860L-350 -1180L-190 -1420L-40 -1500L150 -1560L330 -1440L400 -1120L470 -800L440 -420L520 40Z',
          '#8A8FA4',
        ) +
          flatShape(
            'M-420 40L-380 -260L-430 -560L-330 -860L-350 -1180L-190 -1420L-170 -1160L-230 -880L-190 -560L-250 -300L-230 40Z',
            '#A8AEC0',
          ) +
          flatShape('M330 -1440L400 -1120L470 -800L440 -420L520 40H330L290 -420L330 -820L250 -1180Z', '#6E7488') +
          inkLine(
            'M-40 -1480L-80 -1240L20 -1120M150 -1300L190 -1080L140 -960M-120 -420L-60 -260L-130 -80M170 -500L230 -300',
            '#5A6078',
            9,
          ) +
          inkedShape('M-130 -1330C-110 -1356 -50 -1354 -20 -1328L-40 -1306H-116Z', '#C0C6D6') +
          inkedShape('M60 -1216C80 -1244 140 -1242 166 -1214L146 -1192H76Z', '#C0C6D6') +
          inkedShape('M-130 -440C-110 -466 -40 -464 -12 -438L-30 -416H-112Z', '#C0C6D6') +
          inkedShape('M10 -314C30 -338 110 -336 136 -312L116 -290H30Z', '#C0C6D6'),
        0,
        0,
        k < 1 ? 0.72 : 1,
      ),
    reach: 520,
    // The peak is at 1560, which gives 1.56. The smaller cliff is scaled by 0.72 and reaches about
    // 1123, just below 1.14.
    high: k => (k < 1 ? 1.14 : 1.56),
  },
  ripples: {
    // Each ring is wider, lower and fainter than the one before: the horizontal radii are 190, 300
    // and 410, and the opacities 0.9, 0.65 and 0.4.
    before: () =>
      repeatDrawing(
        3,
        i =>
          `<ellipse cx="0" cy="${6 + i * 9}" rx="${190 + i * 110}" ry="${20 + i * 15}" fill="none" stroke="#FFFFFF" stroke-opacity="${0.9 - i * 0.25}" stroke-width="9"/>`,
      ),
    reach: 300,
  },
  casement: {
    hands: [
      [-170, -486],
      [214, -760],
    ],
    hides: astride,
    behind: k => {
      const [left, right] = k < 1 ? [-300, 138] : [-440, 196];
      // The sill is at the height of the seat, so the person sits on it. For `k` 1 the opening
      // reaches from -1230 to -452.
      const [top, sill] = [k < 1 ? -800 : -1230, astride(k)[1]];
      const [wide, out] = [right - left, k < 1 ? 96 : 150];
      // `x` is the left edge of the shutter. Its seven slats divide the height of the opening, so
      // they fit both sizes.
      const shutter = (x: number) =>
        inkedBox(x, top - 20, out, sill - top + 30, '#7A4A34') +
        repeatDrawing(7, i => inkLine(`M${x + 20} ${top + 40 + (i * (sill - top)) / 7}H${x + out - 20}`, '#4A2A20', 9));
      // The left shutter is moved by its own width as well, since it is placed by its left edge.
      // Each shutter ends 2 away from the frame, which is 34 wide. The sill comes last to cover
      // the lower edge of the frame, which reaches 6 below the opening.
      return (
        shutter(left - 36 - out) +
        shutter(right + 36) +
        inkedBox(left - 34, top - 34, wide + 68, sill - top + 40, '#E8DCC8') +
        inkedBox(left, top, wide, sill - top, '#2A2438') +
        flatShape(`M${left} ${top}H${right}L${left} ${sill - 80}Z`, '#F2C06A44') +
        inkedBox(left - 70, sill, wide + 140, 44, '#F4ECDC')
      );
    },
    reach: 400,
    high: k => (k < 1 ? 0.86 : 1.3),
  },
  whirl: {
    // Each ring is turned around its own centre, alternately by 12 and -10 degrees; turning it
    // around the origin would move it sideways. The sparks get their places from remainders and a
    // fixed angle step, so they look scattered but are the same in every drawing.
    behind: () =>
      repeatDrawing(
        4,
        i =>
          `<ellipse cx="0" cy="${-260 - i * 190}" rx="${330 - i * 26}" ry="${70 - i * 5}" fill="none" stroke="${i % 2 ? '#B08AFF' : '#8AF0D0'}" stroke-width="${20 - i * 2}" stroke-opacity="0.75" transform="rotate(${i % 2 ? 12 : -10} 0 ${-260 - i * 190})"/>`,
      ) +
      repeatDrawing(22, i =>
        inkedCircle(
          Math.cos(i * 2.4) * (160 + ((i * 53) % 210)),
          -80 - ((i * 97) % 980),
          7 + (i % 4) * 4,
          i % 2 ? '#F4ECFF' : '#B8FFE4',
          false,
        ),
      ),
    reach: 340,
  },
  casket: {
    behind: () =>
      inkedShape('M-560 -110L-600 -330H500L560 -220L500 -110Z', '#5A3424') +
      inkedShape('M-560 -330L-610 -640H470L540 -520L500 -330Z', '#6A4030') +
      inkedShape('M-520 -350L-566 -600H440L500 -508L468 -350Z', '#8A1F34') +
      inkLine('M-40 -590V-370M-300 -590V-370M220 -590V-370', '#6A1226', 8),
    // The dark cover reaches down to -260 and the front of the casket starts at -300, so the front
    // has to be painted after it to hide its lower edge.
    before: () =>
      inkedShape('M-210 -330C-60 -420 300 -400 470 -330V-260H-210Z', '#2A2436') +
      inkedShape('M-590 -300H520L570 -200L500 0H-560Z', '#5A3424') +
      inkedShape('M-540 -250H480L516 -190L464 -50H-516Z', '#6A4030') +
      inkedShape('M-40 -226h36v44h40v34h-40v84h-36v-84h-40v-34h40Z', '#D9B45A'),
    reach: 580,
  },
  bed: {
    behind: () =>
      inkedShape('M-560 0V-430C-560 -460 -500 -460 -500 -430V0Z', '#8A5A34') +
      inkedBox(-520, -210, 1010, 130, '#A8703E') +
      inkedShape('M470 0V-290C470 -310 520 -310 520 -290V0Z', '#8A5A34') +
      inkedBox(-496, -276, 970, 90, '#F4F0E8', 30) +
      inkedShape('M-480 -290C-490 -380 -270 -390 -250 -300C-250 -260 -470 -250 -480 -290Z', '#FFFFFF'),
    // The blanket starts at about x -240 and leaves the pillow free. The white strip repeats the
    // left edge of the blue shape, so both paths need the same change.
    before: () =>
      inkedShape(
        'M-210 -400C-60 -450 300 -420 430 -330C490 -290 484 -200 480 -130H-230C-250 -230 -250 -340 -210 -400Z',
        '#5A7AC8',
      ) +
      inkedShape(
        'M-210 -400C-180 -420 -140 -426 -110 -424C-150 -340 -150 -220 -130 -130H-230C-250 -230 -250 -340 -210 -400Z',
        '#FFFFFF',
      ) +
      inkLine('M60 -400C40 -300 50 -200 60 -140M250 -390C240 -300 250 -200 260 -140', '#3A5AA0', 7),
    reach: 540,
  },
} satisfies Record<string, ActionProp>;
/**
 * `satisfies` checks the entries but keeps their exact names, so this is a union of the real keys.
 * A type annotation on the table would widen it to any string.
 */
export type ActionPropName = keyof typeof actionProps;
