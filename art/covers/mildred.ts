/*
 * Draws a storm cloud in two layers, one to go behind a figure and one in front. Both fill a
 * smoothed outline with blue and clip random dabs to the same outline. The front layer adds a cap
 * with red trimmings and a lightning bolt.
 */
import { clipToPath } from '../heads/visage/lines';
import { circle, parsePathPoints, smooth } from '../lib/path';
import { createDrawingRandom } from '../lib/random';
import { path, place } from '../lib/svg';

const [BLUE, DARK, RED] = ['#5C78A8', '#26314F', '#E0402E'];

const CLOUD = smooth(
  parsePathPoints(
    '190 640, 110 570, 130 460, 230 420, 250 310, 370 240, 490 270, 590 220, 720 260, 760 360, 870 400, 900 510, 840 610, 760 650, 640 640, 500 664, 340 640',
  ),
);
const FRINGE = smooth(
  parsePathPoints(
    '236 470, 214 400, 250 330, 350 290, 500 276, 650 290, 756 330, 790 400, 764 470, 716 480, 690 420, 640 446, 584 410, 520 448, 450 412, 390 452, 330 424, 300 480',
  ),
);

function dabs(count: number): string {
  // The fixed seed makes the cloud look the same on each drawing. The order of the random calls
  // matters too: x, y and radius are taken before the colour, and swapping them would change the
  // dabs.
  const random = createDrawingRandom(6);
  return Array.from({ length: count }, () => {
    const [x, y, r] = [random.between(140, 860), random.between(240, 650), random.between(24, 60)];
    return path(circle(x, y, r, r * 0.5), { fill: random.next() > 0.5 ? '#7C98C4' : '#4A6494', opacity: 0.4 });
  }).join('');
}

/**
 * Dabs can reach from 80 to 920 across, beyond the cloud's edge at many heights, so they and the
 * darker underside are clipped to it.
 */
export const drawCloudBehindMildred = () =>
  place(
    path(CLOUD, { fill: BLUE }) +
      clipToPath(CLOUD, dabs(46) + path('M90 520C300 610 700 610 920 500V720H90Z', { fill: '#3A5080', opacity: 0.7 })),
    { x: -118, y: -232, scale: 1.24 },
  );

/**
 * Later parts cover earlier ones: the cap lies over the fringe, and the bolt comes last.
 */
export const drawCloudInFrontOfMildred = () =>
  place(path(FRINGE, { fill: BLUE }) + clipToPath(FRINGE, dabs(60)), { x: 6, y: -112 }) +
  place(
    path('M-150 20C-140 -80 -70 -116 0 -116C70 -116 140 -80 150 20Z', { fill: DARK }) +
      path('M-6 -130h12v20h-12Z', { fill: RED }) +
      path('M120 14C190 10 240 30 252 58C190 44 140 40 90 40Z', { fill: RED }) +
      path('M-50 -106L-64 18M50 -106L64 18', { stroke: RED, strokeWidth: 9 }),
    { x: 470, y: 146, turn: -8, scale: 1.22 },
  ) +
  place(
    path('M6 -150L-40 -60H-6L-36 20L60 -82H22L56 -150Z', {
      fill: '#FFE94A',
      stroke: DARK,
      strokeWidth: 8,
      strokeLinejoin: 'round',
    }),
    { x: 822, y: 330, scale: 1.1 },
  );
