/*
 * Draws a hooded figure with a spark where the face would be, as a 600 by 800 portrait with stars
 * and dust and as a plain 600 by 600 square. The cloak and the hood's opening are built at module
 * load by mirroring right-hand points across x = 300. Both pictures share the figure at fixed
 * coordinates, so the square cuts it off at the bottom.
 */
import { brandColours, colourWithOpacity, mix, tintColour } from '../../art/lib/colour';
import { box, brushStrokePath, mirrorPoints, parsePathPoints, smooth, sparkPath } from '../../art/lib/path';
import { drawFloatingDust, drawStars } from '../../art/lib/scene';
import { gradientFillBetween, group, linearGradientFill, path, radialGradientFill, wrapInSvg } from '../../art/lib/svg';

const half = parsePathPoints('300 118, 372 142, 424 222, 436 318, 418 396, 474 436, 556 506, 604 640, 616 830 0');
/**
 * The first point lies on the axis, so it is left out of the mirrored half to avoid doubling it.
 */
const cloak = smooth([...half, ...mirrorPoints(half.slice(1), 300)]);
const opening = parsePathPoints('300 196, 352 222, 378 292, 368 362, 334 420, 300 446 .6');
/**
 * Here both ends lie on the axis, so the last point is dropped as well.
 */
const hollow = smooth([...opening, ...mirrorPoints(opening.slice(1, -1), 300)]);

const fold = (spine: [number, number, number][], colour: string, opacity: number) =>
  path(brushStrokePath(spine), { fill: colour, opacity, blur: 5 });

/**
 * The dark opening is painted after the folds because it has to cover those that run behind it.
 * Clipping to the cloak keeps the blurred folds inside the outline and leaves the inner half of
 * the 9-unit edge stroke.
 */
function drawHoodedFigure(): string {
  return group(
    {},
    path(cloak, { fill: gradientFillBetween(['#6A43C4', '#3A2088', '#1C1046'], 200, 120, 420, 800) }),
    group(
      { clip: cloak },
      fold(
        [
          [402, 200, 10],
          [420, 330, 60],
          [372, 470, 70],
          [420, 800, 130],
        ],
        '#150B36',
        0.75,
      ),
      fold(
        [
          [186, 230, 4],
          [178, 330, 40],
          [236, 470, 44],
          [206, 800, 90],
        ],
        '#150B36',
        0.5,
      ),
      fold(
        [
          [300, 470, 10],
          [286, 600, 46],
          [300, 820, 70],
        ],
        '#120930',
        0.7,
      ),
      fold(
        [
          [232, 170, 6],
          [184, 280, 30],
          [190, 380, 18],
        ],
        '#A983F5',
        0.6,
      ),
      fold(
        [
          [150, 470, 4],
          [80, 560, 36],
          [40, 760, 30],
        ],
        '#A983F5',
        0.45,
      ),
      path(cloak, {
        fill: 'none',
        stroke: gradientFillBetween(
          [tintColour(brandColours.lilac, 0.5), brandColours.iris, brandColours.magenta, brandColours.rose],
          120,
          200,
          560,
          420,
        ),
        strokeWidth: 9,
        blur: 3,
      }),
    ),
    path(hollow, {
      fill: gradientFillBetween(['#0A0520', '#1A0D42'], 300, 196, 300, 446),
      stroke: mix('#A983F5', '#3A2088', 0.35),
      strokeWidth: 7,
    }),
    path(hollow, {
      fill: radialGradientFill([colourWithOpacity('#C26BF5', 0.75), colourWithOpacity('#C26BF5', 0)], 300, 322, 92),
    }),
    path(sparkPath(300, 318, 46, 0.18, 0.68), { fill: '#FFFFFF', halo: brandColours.rose, haloSize: 9 }),
  );
}

/**
 * The glow stays centred at 300, 280 whatever the height, so it sits behind the hood in both
 * formats.
 */
const ground = (width: number, height: number) =>
  path(box(0, 0, width, height), { fill: linearGradientFill(['#43249A', '#26155F', '#150B36'], 80) }) +
  path(box(0, 0, width, height), {
    fill: radialGradientFill([colourWithOpacity('#B46BF5', 0.8), colourWithOpacity('#B46BF5', 0)], 300, 280, 380),
  });

export const drawHoodedFigurePortrait = () =>
  wrapInSvg(
    600,
    800,
    ground(600, 800),
    drawStars({ width: 600, height: 800 }, { seed: 14, count: 50 }),
    drawHoodedFigure(),
    drawFloatingDust({ width: 600, height: 800 }, { seed: 4, count: 16 }),
  );

export const drawHoodedFigureSquare = () =>
  wrapInSvg(600, 600, ground(600, 600), group({ transform: 'translate(0 10)' }, drawHoodedFigure()));
