/*
 * Builds the facial features from short strings of brush points and a few filled shapes. The eye,
 * brow and mouth drawings are made once, when the module loads, and `features` picks from them by
 * name, then moves and scales them onto the face. It returns the brows apart from the rest,
 * because the head draws them on top of the hair while the other features stay beneath it. The
 * keys of the three tables are also the names that a mood may use.
 */
import { circle, parseBrushPath, smoothBrushPath, sparkPath } from '../../../art/lib/path';
import { group, path, place } from '../../../art/lib/svg';
import { lumariColours } from './tones';

/**
 * Draws a line of changing thickness from a string of "x y width" points. SVG strokes have one
 * width, so the smoothed line is cut into short pieces with a width each.
 */
const drawBrushStroke = (spine: string, stroke: string = lumariColours.ink) => {
  const spots = smoothBrushPath(parseBrushPath(spine), 8);
  const dabs = spots.slice(1).map(([x, y, width], i) => {
    // `slice(1)` shifts the index by one, so `spots[i]` is the point before the current one.
    const [fromX, fromY, before] = spots[i]!;
    // Averaging softens the steps in thickness: between points of width 6 and 8 the piece is 7
    // wide.
    return path(`M${fromX} ${fromY}L${x} ${y}`, { strokeWidth: (before + width) / 2 });
  });
  // Round caps fill the gaps where two pieces meet at an angle.
  return group({ fill: 'none', stroke, strokeLinecap: 'round' }, ...dabs);
};

/**
 * The second stroke starts near the outer end of the first and thins from 8 to 1.5, which makes
 * the flick at the corner.
 */
const LASHES =
  drawBrushStroke('-11 -14 7, -6 -19 8, 2 -21 8, 11 -18 6, 17 -9 2') +
  drawBrushStroke('-10 -14 8, -18 -15 5, -26 -22 1.5');
const EYE = circle(0, 0, 14, 20);
/**
 * The amber ellipse reaches down to y 32 but the eye ends at y 20, so the clip is what gives it
 * its lower edge. The highlight is added after the clipped group.
 */
const iris =
  group(
    { clip: EYE },
    path(EYE, { fill: lumariColours.ink }),
    path(circle(0, 18, 13, 14), { fill: lumariColours.amber }),
    path(circle(0, 4, 7, 9), { fill: lumariColours.ink }),
  ) + path(circle(5, -7, 4.8, 5.6), { fill: '#FFFFFF' });
/**
 * The half-width is fixed at 19; a larger `ry` opens the eye further, as in `wide` with 25.
 */
const white = (ry: number) => path(circle(0, 0, 19, ry), { fill: '#FFFFFF' });

/** Each eye is drawn around its centre; the outer corner is on the left. */
const eyes = {
  open: iris + LASHES,
  aside: group({ clip: circle(0, 0, 19, 19) }, white(19), place(iris, { x: 9, y: 2 })) + LASHES,
  wide:
    white(25) +
    path(circle(1, 1, 8, 10), { fill: lumariColours.ink }) +
    path(circle(4, -3, 3), { fill: '#FFFFFF' }) +
    drawBrushStroke('-22 -12 2, -12 -25 6, 0 -28 7, 12 -25 6, 21 -13 2'),
  half: group({ clip: 'M-24 -2H24V24H-24Z' }, iris) + drawBrushStroke('-24 -4 1, -16 -3 6, 0 -5 8, 17 -2 3'),
  narrow: group({ clip: 'M-24 -14L24 4V24H-24Z' }, iris) + drawBrushStroke('-24 -16 2, -12 -11 8, 4 -5 8, 19 2 3'),
  glad: drawBrushStroke('-20 9 2, -12 -5 7, 0 -10 8, 12 -5 7, 19 8 2'),
  calm: drawBrushStroke('-25 4 1, -17 0 5, -9 7 7, 2 9 8, 12 5 6, 18 -3 2'),
  tight: drawBrushStroke('-16 -13 3, -2 -6 7, 12 2 7') + drawBrushStroke('12 2 7, -2 8 7, -16 13 3'),
  stars:
    path(circle(0, 0, 15, 21), { fill: lumariColours.ink }) +
    path(sparkPath(0, 1, 18, 0.3, 0.72), { fill: '#FFFFFF' }) +
    LASHES,
};
export const openLumariEyeDrawing = eyes.open;

/** Each eyebrow is drawn around the centre of its eye; the inner end is on the right. */
const brows = {
  soft: '-20 -32 2, -8 -40 6, 4 -41 7, 17 -35 4',
  high: '-20 -42 2, -8 -52 6, 4 -53 7, 17 -46 4',
  worried: '-22 -28 2, -10 -34 6, 2 -41 7, 13 -51 4',
  cross: '-22 -42 2, -8 -40 7, 6 -32 9, 18 -22 5',
  level: '-21 -32 2, -8 -34 7, 6 -33 7, 18 -31 4',
};

/**
 * The mouth outline is also the clip, so tongue and teeth may be drawn too large: in `grin` the
 * tongue reaches y 29 while the mouth ends at 18.
 */
const filled = (d: string, tongue: string, teeth = '') =>
  path(d, { fill: lumariColours.mouth }) +
  group({ clip: d }, path(tongue, { fill: lumariColours.tongue }), teeth && path(teeth, { fill: '#FFFFFF' }));
const lips = (spine: string) => drawBrushStroke(spine, lumariColours.lips);
/**
 * Drawn around the origin; `features` moves the chosen one to 13 71 and enlarges it by 1.12.
 */
const mouths = {
  smile: lips('-19 -6 2, -10 3 5, 0 6 6, 10 3 5, 19 -8 2'),
  grin: filled(
    'M-22 -8C-8 -4 8 -4 21 -9C21 10 10 18 -1 18C-12 18 -22 8 -22 -8Z',
    circle(0, 20, 13, 9),
    'M-22 -10H22V0C8 3 -8 3 -22 0Z',
  ),
  laugh: filled(
    'M-25 -14C-8 -9 8 -9 24 -15C26 9 13 21 -1 21C-15 21 -26 8 -25 -14Z',
    circle(0, 23, 15, 12),
    'M-26 -16H26V-6C8 -2 -8 -2 -26 -6Z',
  ),
  smirk: lips('-14 3 2, -4 5 5, 8 2 5, 19 -9 3'),
  crooked: lips('-16 7 3, -7 1 6, 3 3 6, 17 -1 3'),
  frown: lips('-16 9 2, -8 0 5, 0 -2 6, 8 0 5, 16 9 2'),
  oh: filled(circle(0, 4, 10, 13), circle(0, 16, 9, 7)),
  small: path(circle(0, 2, 5.5, 6.5), { fill: lumariColours.mouth }),
  scream: filled('M-19 18C-23 -4 -10 -12 0 -12C10 -12 23 -4 19 18C8 13 -8 13 -19 18Z', circle(0, 20, 12, 9)),
  wobble: lips('-23 8 2, -15 -3 6, -7 3 6, 1 8 6, 9 2 6, 16 -3 6, 23 7 2'),
  bleh:
    filled('M-24 12C-20 -8 -10 -12 0 -12C10 -12 20 -8 24 12C10 6 -10 6 -24 12Z', '') +
    path('M-11 -1C-12 30 12 30 11 -1Z', { fill: lumariColours.tongue }) +
    path('M-1.5 2H1.5V14H-1.5Z', { fill: lumariColours.lips }),
};

export type LumariFaceFeatures = {
  eyes: keyof typeof eyes;
  brows: keyof typeof brows;
  /** The eyebrow on the far side of the face, if it differs from the near one. */
  farBrow?: keyof typeof brows;
  mouth: keyof typeof mouths;
  /**
   * Factor for the size of the cheeks, 1 by default. At 1.6 the near cheek has radii 28.8 and
   * 20.8; a value close to 0 makes the cheeks vanish.
   */
  blush?: number;
  /**
   * Changes the colour of the cheeks, not their size.
   */
  isSick?: boolean;
  isWeeping?: boolean;
};

/**
 * Unlike the eyes, tears are given in face coordinates and are not placed, so they must be moved
 * by hand if `near` or `far` in `features` changes.
 */
const TEARS = '-34 42 5, -36 58 13, -37 76 15, -36 88 9';
const FAR_TEARS = '50 40 5, 53 56 12, 53 72 13, 51 83 8';

export function features({
  eyes: eye,
  brows: brow,
  farBrow = brow,
  mouth,
  blush = 1,
  isSick,
  isWeeping,
}: LumariFaceFeatures) {
  // Eyes and brows share these two placements, so moving an eye takes its brow along. The far side
  // is flipped, which puts its outer corner on the right, and is slightly smaller.
  const near = { x: -27, y: 24, scale: 1.14 };
  const far = { x: 48, y: 22, scale: 1.06, flip: true };
  const face = group(
    {},
    path(circle(-50, 58, 18 * blush, 13 * blush) + circle(74, 55, 16 * blush, 13 * blush), {
      fill: isSick ? lumariColours.sick : lumariColours.blush,
    }),
    place(eyes[eye], near),
    place(eyes[eye], far),
    isWeeping && drawBrushStroke(TEARS, lumariColours.water) + drawBrushStroke(FAR_TEARS, lumariColours.water),
    drawBrushStroke('11 50 2, 15 54 4, 21 53 4, 23 48 2', '#E28A7E'),
    place(mouths[mouth], { x: 13, y: 71, scale: 1.12 }),
  );
  return { face, brows: place(drawBrushStroke(brows[brow]), near) + place(drawBrushStroke(brows[farBrow]), far) };
}
