/*
 * Draws a vase with five flowers of one kind as an SVG string. Each entry of vases prepares one
 * flower around the origin, and full repeats it at the five PLACES. Stems and leaves are painted
 * first and the pot last, so it hides where they meet.
 */
import { inkedShape, inkLine, lightenColour, repeatDrawing, transformDrawing } from './drawingKit';
import { flowers } from './plants';

const POT = 'M-46 0H46C30 40 96 60 90 110C84 150 50 160 0 160C-50 160 -84 150 -90 110C-96 60 -30 40 -46 0Z';
const GLAZE = '#3A7AB8';

const rose = (c: string) =>
  inkedShape('M-62 -10C-70 40 -40 66 0 68C40 66 70 40 62 -12C44 -44 -44 -44 -62 -10Z', c) +
  inkedShape('M-44 -16C-46 -52 -12 -64 8 -56C40 -62 56 -36 46 -10C36 24 -36 24 -44 -16Z', c) +
  inkLine('M-28 -14C-28 -38 6 -44 18 -28C28 -10 4 6 -8 -6M-54 14C-26 46 26 46 54 12', '#5A0F22', 6);

const PLACES = [
  [-84, -104, -24],
  [84, -104, 24],
  [-40, -176, -10],
  [46, -180, 12],
  [0, -112, 0],
] as const;

/**
 * Stems start at y = 40, inside the pot, and bend towards their flower: for the first place the
 * control point is at x = -84 * 0.3 = -25.2.
 */
const full = (flower: string) =>
  repeatDrawing(5, i => inkLine(`M0 40Q${PLACES[i]![0] * 0.3} -30 ${PLACES[i]![0]} ${PLACES[i]![1]}`, '#2E7A42', 10)) +
  repeatDrawing(4, i =>
    transformDrawing(
      inkedShape('M0 0C30 -40 90 -50 124 -20C90 20 40 26 0 0Z', '#3E9448'),
      0,
      -20,
      0.9,
      [200, 236, -20, -56][i],
    ),
  ) +
  PLACES.map(([x, y, turn]) => transformDrawing(flower, x, y, 1, turn)).join('') +
  inkedShape(POT, GLAZE) +
  inkLine('M-76 96C-40 116 40 116 76 96', lightenColour(GLAZE, 0.6), 9);

export const vases = {
  rosevase: (c = '#D8344E') => full(rose(c)),
  tulipvase: (c?: string) => full(transformDrawing(flowers.tulip(c), 0, 40, 0.62)),
  sunflowervase: (c?: string) => full(transformDrawing(flowers.sunflower(c), 0, 34, 0.56)),
};
