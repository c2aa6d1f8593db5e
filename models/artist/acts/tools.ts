/*
 * Builds the hand-held props for actions as drawing strings: almost all parts are joined once,
 * when the module loads, and only `before` runs later, with `k`. Later pieces in a joined string
 * paint over earlier ones, so their order is part of each picture. Held drawings are measured from
 * the grip at 0, 0, while `before` drawings are measured from the feet, so a coordinate cannot
 * move from one to the other unchanged. In both, y grows downwards.
 */
import {
  flatShape,
  INK_COLOUR,
  inkedBox,
  inkedCircle,
  inkedShape,
  inkedTube,
  inkLine,
  repeatDrawing,
  transformDrawing,
} from '../../../art/creatures/kinds/drawingKit';
import { magicBoltDrawings } from '../magicBolts';

/**
 * Thing that belongs to an action. It is drawn around the person's feet, in thousandths of a grown person's height; `k`
 * is smaller for children.
 */
export interface ActionProp {
  /**
   * A function because the size depends on `k`, which is known only when the person is drawn. What
   * it returns ends up behind the person, so anything that must cover the body belongs in
   * `before`.
   */
  behind?: (k: number) => string;
  /**
   * Painted over the person, so it can cover the legs or, as `homesill` does, everything below a
   * window. It gets the same `k` as `behind`; a prop with both must scale both alike, or the two
   * layers drift apart for children.
   */
  before?: (k: number) => string;
  /** Drawing in the near hand, with its grip at 0, 0. */
  held?: string;
  /** Position of the second hand, relative to the near one. */
  other?: readonly [number, number];
  /**
   * The far hand comes first, so a near hand alone still has to sit in the second place. Both
   * places have the same type, which means that swapping them compiles without an error.
   */
  hands?: readonly [far?: readonly [number, number], near?: readonly [number, number]];
  /**
   * Set on the spyglass, the fieldglass and the razor, whose drawings only make sense with the
   * grip raised to the head. The other tools leave it out.
   */
  isAtFace?: boolean;
  /** Part of the person that the thing covers: everything left of the first value and below the second. */
  hides?: (k: number) => readonly [number, number];
  /**
   * Sideways extent in the same thousandths as the drawings. Ground drawings start at the feet, so
   * `ski` ends at x 328 and has 330, and the shovel's heap ends at 560 and has 560. Held drawings
   * start at the hand, so their value has to exceed their own furthest x: the rod is drawn to 416
   * and has 620. Widening a drawing means raising this too.
   */
  reach?: number;
  /** Height of the thing; 1 is the height of the person. */
  high?: (k: number) => number;
}

/**
 * Many parts draw one path twice, first wide and dark, then narrower in colour: the rod's 19 under
 * 9 leaves an outline of 5 on each side, and swapping the calls would hide the colour. Scattered
 * dots use remainders instead of random numbers, so the picture is the same on each load. In
 * `spraycan`, i = 5 gives x = 60 + 185 % 150 = 95, y = -90 + 265 % 110 - 15 = -60 and radius 9 + 5
 * = 14. `satisfies` checks each entry but keeps the exact keys in the type.
 */
export const tools = {
  rod: {
    other: [-66, 48],
    held:
      inkLine('M-70 50L330 -330', '#0A0613', 19) +
      inkLine('M-70 50L330 -330', '#B87A42', 9) +
      inkLine('M330 -330C348 -160 348 60 344 250', '#FFFFFF', 4) +
      inkedCircle(344, 256, 15, '#E0402E') +
      inkLine('M300 272C320 264 368 264 390 272M274 286C310 300 380 300 416 286', '#FFFFFF', 5),
    reach: 620,
  },
  shovel: {
    other: [-72, -130],
    held:
      inkedTube('M-96 -190L70 250', '#A8703E', 13) +
      inkedShape('M44 226L112 198C150 270 160 330 142 400C96 384 50 320 44 226Z', '#B8C2D0'),
    // The heap rests on the ground line, with both ends at y 0, so it must be placed from the
    // feet; inside `held` it would move with the hand. It ignores `k`, so it has the same size
    // beside a child.
    before: () => inkedShape('M250 0C280 -70 340 -84 390 -60C450 -90 530 -40 560 0Z', '#7A5234'),
    reach: 560,
  },
  broom: {
    other: [-64, -170],
    held: inkedTube('M-110 -280L110 330', '#B87A42', 13) + inkedShape('M84 300L150 274L212 410L96 424Z', '#E8C25A'),
    reach: 460,
  },
  selfie: {
    held: transformDrawing(inkedBox(-32, -70, 64, 140, '#1E2230') + inkedCircle(0, -44, 9, '#7AD0F0'), 14, -50, 1, 10),
    reach: 340,
  },
  camera: {
    held: transformDrawing(
      inkedBox(-74, -50, 148, 96, '#2A2E3A') +
        inkedBox(-30, -72, 60, 26, '#2A2E3A') +
        inkedCircle(14, -2, 36, '#8AC0E0') +
        inkedCircle(14, -2, 18, '#1A2030'),
      -6,
      -26,
    ),
  },
  can: {
    held:
      transformDrawing(
        inkedShape('M-70 -30H70L80 90H-80Z', '#C8402E') +
          inkedTube('M70 50L170 -40', '#C8402E', 14) +
          inkLine('M-60 -30C-50 -100 50 -100 60 -30', '#0A0613', 12),
        20,
        20,
      ) +
      repeatDrawing(4, i =>
        inkLine(`M${206 + i * 18} ${-14 + i * 6}q26 ${70 + i * 8} 24 ${180 + i * 12}`, '#9AD8FF', 6),
      ),
    reach: 520,
  },
  spraycan: {
    held:
      inkedBox(-30, -60, 60, 120, '#D8DCE8') +
      inkedBox(-30, -30, 60, 44, '#E0408A') +
      inkedBox(-16, -82, 32, 24, '#E0408A') +
      repeatDrawing(14, i =>
        inkedCircle(
          60 + ((i * 37) % 150),
          -90 + ((i * 53) % 110) - i * 3,
          9 + (i % 4) * 5,
          i % 3 ? '#E0408A' : '#FF8AC0',
          false,
        ),
      ),
    reach: 520,
  },
  flame: { held: magicBoltDrawings.fire, reach: 900 },
  magic: {
    held:
      inkLine('M-30 40L70 -90', '#5A3A22', 15) +
      repeatDrawing(9, i => {
        // An angle in radians and a distance from the glow, both fixed by `i`. The remainder keeps
        // the distance between 60 and 149: i = 1 gives 107, i = 2 gives 60 + 94 % 90 = 64.
        const [turn, far] = [i * 0.7, 60 + ((i * 47) % 90)];
        // 110, -130 is also the centre of the glowing circle added below, so the two must move
        // together. The sparks' points reach 22 and the nearest spark is 60 away, which leaves at
        // least 38 and keeps them outside the circle's radius of 26.
        const [x, y] = [110 + Math.cos(turn) * far, -130 + Math.sin(turn) * far];
        // A four-pointed star of eight corners: the points lie 22 from the centre along the axes
        // and the inner corners at 7, 7. For i = 0 the centre is 170, -130, so the points are at
        // 170, -152, then 192, -130, then 170, -108 and 148, -130.
        return flatShape(
          `M${x} ${y - 22}L${x + 7} ${y - 7}L${x + 22} ${y}L${x + 7} ${y + 7}L${x} ${y + 22}L${x - 7} ${y + 7}L${x - 22} ${y}L${x - 7} ${y - 7}Z`,
          i % 2 ? '#FFF0A0' : '#9AF0FF',
        );
      }) +
      inkedCircle(110, -130, 26, '#FFFBE0', false),
    reach: 420,
  },
  fiddle: {
    held:
      transformDrawing(
        inkedShape(
          'M-190 -44C-150 -84 -110 -60 -90 -40C-70 -56 -30 -60 -14 -24V24C-30 60 -70 56 -90 40C-110 60 -150 84 -190 44C-212 20 -212 -20 -190 -44Z',
          '#B8602E',
        ) +
          inkedShape('M-40 -11H110C130 -14 130 14 110 11H-40Z', '#3A2018') +
          inkLine('M-160 0H104', '#FFF2DC', 4) +
          inkLine('M-120 -26q-16 -10 -24 4M-120 26q-16 10 -24 -4', '#3A2018', 6),
        -10,
        -6,
        1,
        -8,
      ) +
      inkLine('M-240 190L-70 -190', '#0A0613', 15) +
      inkLine('M-240 190L-70 -190', '#E8D2A8', 7),
    reach: 390,
  },
  comb: {
    held:
      inkedBox(-66, -38, 132, 26, '#E8A04A') +
      inkLine('M-54 -12V16M-34 -12V16M-14 -12V16M6 -12V16M26 -12V16M46 -12V16', '#E8A04A', 9),
  },
  hose: {
    other: [-62, 12],
    held:
      inkLine('M-60 8L90 -26', INK_COLOUR, 40) +
      inkLine('M-60 8L90 -26', '#C8402E', 26) +
      inkLine('M-60 10C-200 60 -210 300 -330 540', INK_COLOUR, 34) +
      inkLine('M-60 10C-200 60 -210 300 -330 540', '#D8B45A', 21) +
      repeatDrawing(4, i =>
        inkLine(
          `M100 ${-34 + i * 6}Q${300 + i * 14} ${-190 + i * 26} ${520 - i * 20} ${20 + i * 26}`,
          i % 2 ? '#FFFFFF' : '#8AD0F8',
          15,
        ),
      ),
    reach: 720,
  },
  spyglass: {
    other: [-94, 14],
    isAtFace: true,
    held:
      inkedTube('M-124 8L-40 4', '#8A5A34', 21) +
      inkedTube('M-40 4L60 -2', '#D9B45A', 28) +
      inkedTube('M60 -2L140 -8', '#8A5A34', 36),
    reach: 400,
  },
  fieldglass: {
    other: [-70, 12],
    isAtFace: true,
    held:
      inkedTube('M-110 -14L-10 -18M-110 22L-10 18', '#2A2E3A', 34) +
      inkedTube('M-10 -18L26 -20M-10 18L26 16', '#5A6478', 42),
  },
  razor: {
    other: [0, 0],
    isAtFace: true,
    held:
      transformDrawing(
        inkedShape(
          'M-122 -34C-112 -58 -70 -60 -56 -34C-30 -20 -30 26 -58 44C-84 62 -124 54 -132 26C-150 10 -146 -22 -122 -34Z',
          '#FFFFFF',
        ),
        -34,
        -64,
        0.86,
      ) +
      inkLine('M16 8L-52 -46', '#0A0613', 20) +
      inkLine('M16 8L-52 -46', '#8A4A2E', 11) +
      inkedShape('M-46 -76L-68 -82L-80 -28L-58 -22Z', '#DDE4EE'),
  },
  decanter: {
    held:
      inkLine('M150 34C160 70 160 110 158 150', '#B01830', 12) +
      inkedShape(
        'M-120 -76C-90 -100 10 -50 50 -24L150 10L142 40L40 14C0 6 -110 -20 -130 -40C-136 -54 -132 -66 -120 -76Z',
        '#3E7A4A',
      ) +
      inkedShape('M-70 -78L10 -44L-6 -2L-88 -32Z', '#F4ECDC'),
    reach: 690,
  },
  teapot: {
    held:
      inkLine('M168 -8C178 40 174 90 172 140', '#B8703A', 11) +
      transformDrawing(
        inkLine('M-30 -30C-70 -40 -70 50 -20 50', '#0A0613', 24) +
          inkLine('M-30 -30C-70 -40 -70 50 -20 50', '#F4F0FA', 12) +
          inkedShape('M70 20C110 10 100 -40 140 -50L150 -36C130 -10 130 40 70 56Z', '#F4F0FA') +
          inkedShape('M-34 -44H74C100 0 90 66 60 74H-20C-50 66 -60 0 -34 -44Z', '#F4F0FA') +
          inkedShape('M-24 -46C-10 -74 50 -74 64 -46Z', '#8AB8E8') +
          inkLine('M-36 14H82', '#8AB8E8', 12),
        40,
        0,
        0.94,
        20,
      ),
    reach: 690,
  },
  chalk: { held: inkLine('M-10 14L26 -40', '#FFFFFF', 14) },
  bubblewand: { held: inkLine('M0 50L0 -60', '#3A8AD0', 12) + inkLine('M0 -60A30 30 0 1 1 1 -60', '#3A8AD0', 10) },
  ladle: {
    held: inkLine('M-30 -60L110 190', INK_COLOUR, 24) + inkLine('M-30 -60L110 190', '#C8A070', 12),
  },
  axe: {
    other: [-44, 20],
    held:
      inkLine('M-70 46L110 -160', INK_COLOUR, 28) +
      inkLine('M-70 46L110 -160', '#A8703E', 15) +
      inkedShape('M74 -160L132 -214C176 -196 204 -156 206 -112L150 -116L112 -122Z', '#B8C6D4'),
  },
  ski: {
    // One long runner beneath both feet, from x -220 to 328, with its front end curving up to y
    // -34. It goes 26 below the ground line, so the feet stay on top of it. `k` is ignored, so a
    // child gets the full length.
    before: () => inkedShape('M-220 4H240C290 4 310 -16 316 -34L328 -26C322 10 290 26 240 26H-220Z', '#D8342E'),
    held: inkLine('M-10 -40L-110 530', '#3A4256', 10),
    reach: 330,
  },
} satisfies Record<string, ActionProp>;
