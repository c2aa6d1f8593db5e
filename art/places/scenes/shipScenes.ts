/*
 * Paints the view forward from a ship's deck: sky, then sea, then the bow as one lit SVG drawing.
 * The drawing uses units of a thousandth of the picture width, while the canvas calls use whole
 * widths.
 */
import { darkenColour, INK_COLOUR, lightenColour, repeatDrawing } from '../../creatures/kinds/drawingKit';
import { mix } from '../../lib/colour';
import { paintWater } from '../scenery';
import { type PlacePaintingContext, paintSceneSky } from './sceneSky';
import { paintDrawingLitFromPoint } from './walls';

const WOOD = '#A8703E';

export const shipScenes = {
  shipbow(view: PlacePaintingContext) {
    const { c, h, p, seed } = view;
    paintSceneSky(view, 0.54);
    paintWater(c, h * 0.54, mix(p.middle, '#0C4A6A', 0.5), { ripple: 1.7, seed });
    const y = (part: number) => h * 1000 * part;
    const [tip, low] = [y(0.66), y(1) + 10];
    // Curve from the bow to one edge of the picture, mirrored by way. The lift grows by 1.3 and
    // 1.7 towards the viewer, so the rail rises in perspective.
    const side = (way: number, up: number) =>
      `M500 ${tip - up}C${500 + way * 190} ${tip + y(0.02) - up} ${500 + way * 400} ${y(0.76) - up * 1.3} ${500 + way * 540} ${y(0.88) - up * 1.7}`;
    const planks = repeatDrawing(11, i => {
      const x = (i - 5) * 34;
      return `<path d="M${500 + x} ${tip}L${500 + x * 5} ${low}" stroke="${darkenColour(WOOD, 0.35)}" stroke-width="4"/>`;
    });
    // The right edge is the mirror of side(-1, 0) written out backwards, so a change to that curve
    // must be repeated here.
    const deck = `${side(-1, 0)}V${low}H1040V${y(0.88)}C900 ${y(0.76)} 690 ${tip + y(0.02)} 500 ${tip}Z`;
    // Feet drop along a power curve, and posts grow taller and thicker towards the viewer. The
    // dark stroke is 6 units wider than the wooden one above it and remains as an outline.
    const posts = [-1, 1]
      .flatMap(way =>
        [0.2, 0.42, 0.64, 0.86].map(t => {
          const [x, foot] = [500 + way * 520 * t, tip + y(0.2) * t ** 1.7];
          return `<path d="M${x} ${foot + 8}V${foot - y(0.085) * (1 + t * 0.6)}" stroke="${INK_COLOUR}" stroke-width="${20 + t * 10}"/><path d="M${x} ${foot + 8}V${foot - y(0.085) * (1 + t * 0.6)}" stroke="${darkenColour(WOOD, 0.2)}" stroke-width="${14 + t * 10}"/>`;
        }),
      )
      .join('');
    const rails = [-1, 1]
      .map(
        way =>
          `<path d="${side(way, y(0.09))}" fill="none" stroke="${INK_COLOUR}" stroke-width="34"/><path d="${side(way, y(0.09))}" fill="none" stroke="${lightenColour(WOOD, 0.12)}" stroke-width="26"/>`,
      )
      .join('');
    const stem = `M470 ${tip + 20}C462 ${y(0.56)} 466 ${y(0.5)} 482 ${y(0.44)}C440 ${y(0.4)} 452 ${y(0.345)} 504 ${y(0.345)}C562 ${y(0.345)} 574 ${y(0.41)} 530 ${y(0.425)}C538 ${y(0.5)} 540 ${y(0.57)} 530 ${tip + 20}Z`;
    paintDrawingLitFromPoint(
      c,
      `<clipPath id="deck"><path d="${deck}"/></clipPath><path d="${deck}" fill="${WOOD}"/><g clip-path="url(#deck)">${planks}</g>` +
        `<path d="${stem}" fill="${darkenColour(WOOD, 0.12)}" stroke="${INK_COLOUR}" stroke-width="5"/>${posts}${rails}`,
      p,
      { x: 0.5, y: h * 0.4 },
      0.55,
    );
  },
};
