/*
 * Draws three props as SVG markup: a quill, a pen topped with a feather, and a magnifying glass
 * with an eye behind its lens. Paths are joined in paint order, so later strings cover earlier
 * ones.
 */
import { circle } from '../../../art/lib/path';
import { group, path, place } from '../../../art/lib/svg';
import { openLumariEyeDrawing } from './features';
import { lumariColours } from './tones';

const VANE =
  'M2 4C-22 -16 -36 -54 -29 -92L-12 -80L-27 -104C-22 -130 -8 -152 16 -168C36 -138 41 -100 34 -70L15 -62L31 -56C26 -30 16 -10 2 4Z';
const VANE_SHADE = 'M2 4C-22 -16 -36 -54 -29 -92L-12 -80L-27 -104C-22 -130 -8 -152 16 -168C3 -110 -2 -56 2 4Z';

const feather = () => path(VANE, { fill: lumariColours.cream }) + path(VANE_SHADE, { fill: lumariColours.creamShade });

export const drawQuill = () =>
  path(
    'M-2 -60C-34 -84 -44 -128 -36 -166L-18 -156L-34 -180C-28 -220 -8 -252 24 -276C40 -236 44 -186 34 -146L14 -138L31 -128C26 -100 16 -78 2 -60Z',
    { fill: lumariColours.cream },
  ) +
  path('M-2 -60C-34 -84 -44 -128 -36 -166L-18 -156L-34 -180C-28 -220 -8 -252 24 -276C2 -200 -2 -130 0 -60Z', {
    fill: lumariColours.creamShade,
  }) +
  path('M-5 -34C-6 -120 0 -200 24 -276C8 -196 5 -120 5 -34Z', { fill: lumariColours.gold }) +
  path('M-8 -38H8L7 -22L0 4L-7 -22Z', { fill: lumariColours.amber });

/**
 * The feather's base lies at y = 4 in its own units, so it lands at 4 × 1.1 - 64 = -59.6 and
 * covers the top of the gold stem, which reaches up to -70.
 */
export const drawFeatherPen = () =>
  path('M-4 -20H4L3 -70H-2Z', { fill: lumariColours.gold }) + place(feather(), { y: -64, scale: 1.1 });

/**
 * The handle comes first so that the rim, with its radius of 60, hides the end at y = 50. Clipping
 * to 47 keeps the enlarged eye off the gold ring.
 */
export const drawMagnifyingGlass = (x: number, y: number) =>
  place(
    path('M-8 50H8L10 124C10 132 -10 132 -10 124Z', { fill: lumariColours.gownShade, transform: 'rotate(-26)' }) +
      path(circle(0, 0, 60), { fill: lumariColours.gownShade }) +
      path(circle(0, 0, 53), { fill: lumariColours.gold }) +
      path(circle(0, 0, 47), { fill: '#E6F1FF' }) +
      group(
        { clip: circle(0, 0, 47) },
        path('M-50 10L10 -50H34L-50 34Z', { fill: '#FFFFFF' }),
        place(openLumariEyeDrawing, { y: 2, scale: 1.9, flip: true }),
      ),
    { x, y },
  );
