/*
 * Draws a wide animated cover of a pea pod floating in space, with one pea awake among sleeping
 * ones. Separate keyframes for the two eyes and the gaze give the waking pea its little story,
 * while slow sine waves move the pod, the sleepers and the stars. All of them return to their
 * starting values at the end of the loop.
 */
import { brushStrokePath, circle, parseBrushPath, parsePathPoints, smooth, sparkPath } from '../../lib/path';
import { group, path, place, wrapInSvg } from '../../lib/svg';
import {
  DEEP,
  drawPeaWithFace,
  EDGE,
  INK,
  inkLineStyle,
  POD,
  SPACE,
  sleepingPeaDrawing,
  WHITE,
} from '../prints/quiet-between';
import { computeSwayPosition, createKeyframes, type LoopProgress } from './motion';

/**
 * 1 is open and 0 shut. Both eyes close together at .46, but the left opens again by .64 and the
 * right only by .78, so the pea peeks with one eye in between.
 */
const [left, right] = [
  createKeyframes('0 1, .42 1, .46 0, .6 0, .64 1'),
  createKeyframes('0 1, .42 1, .46 0, .74 0, .78 1'),
];
/**
 * `aside` and `up` shift both pupils; negative values look left and up. The gaze returns to the
 * middle sideways while both eyes are shut, so that move isn't seen.
 */
const aside = createKeyframes('0 8, .1 8, .14 -12, .24 -12, .28 12, .38 12, .42 0, .64 0, .67 12, .74 12, .84 8');
const up = createKeyframes('0 -8, .1 -8, .14 4, .38 4, .42 0, .78 4, .86 -8');

/**
 * Below 0.15 the eye becomes a curved line, as the oval would be too flat. Above it, the pupil is
 * clipped to the same oval as the white, so it can't spill over the lid.
 */
const eye = (x: number, open: number, time: LoopProgress) =>
  open < 0.15
    ? path(`M${x - 16} -4Q${x} 12 ${x + 16} -4`, inkLineStyle)
    : path(circle(x, -8, 26, 26 * open), { fill: WHITE }) +
      group({ clip: circle(x, -8, 26, 26 * open) }, path(circle(x + aside(time), -8 + up(time), 12), { fill: INK }));

const awake = (time: LoopProgress) =>
  drawPeaWithFace(
    eye(-28, left(time), time) +
      eye(28, right(time), time) +
      path('M-12 40Q2 48 16 38', inkLineStyle) +
      path(`M-46 ${-40 - left(time) * 8}q16 -8 30 -2M16 ${-42 - right(time) * 8}q16 -8 32 -2`, inkLineStyle),
  );

/**
 * Each row is x, scale and turn. The wide gap between -178 and 224 is for the waking pea at x =
 * 24.
 */
const SLEEPERS = [
  [-474, 0.6, 26],
  [-340, 0.8, 4],
  [-178, 0.96, 18],
  [224, 0.96, -4],
  [386, 0.8, 16],
  [518, 0.58, -2],
] as const;

/**
 * The order gives depth: the dark opening, then the peas, then the front rim, which covers their
 * lower parts. Sleepers swell by 2 percent twice per loop, each 0.3 of a cycle ahead of the one
 * before, so they don't breathe in step.
 */
const pod = (time: LoopProgress) =>
  group(
    {},
    path(brushStrokePath(parseBrushPath('-600 0 26, -680 -10 20, -730 -40 18, -752 -90 14')), { fill: POD }),
    path(
      'M-610 -10C-660 -70 -640 -110 -580 -120C-590 -80 -570 -50 -540 -40ZM-610 10C-670 50 -660 100 -600 120C-600 80 -570 50 -540 40Z',
      { fill: EDGE },
    ),
    path(
      smooth(
        parsePathPoints(
          '-630 0 .3, -460 -126, -180 -176, 180 -176, 480 -126, 690 0 .3, 480 126, 180 176, -180 176, -460 126',
        ),
      ),
      { fill: POD },
    ),
    path(
      smooth(
        parsePathPoints(
          '-580 0 .3, -430 -92, -170 -130, 170 -130, 450 -92, 640 0 .3, 450 92, 170 130, -170 130, -430 92',
        ),
      ),
      { fill: DEEP },
    ),
    SLEEPERS.map(([x, scale, turn], i) =>
      place(sleepingPeaDrawing, { x, y: -6, scale: scale * (1 + 0.02 * computeSwayPosition(time, 2, i * 0.3)), turn }),
    ).join(''),
    place(awake(time), { x: 24, y: -20, turn: 9, scale: 1.22 }),
    path(
      smooth(
        parsePathPoints(
          '-630 0 .3, -460 126, -180 176, 180 176, 480 126, 690 0 .3, 470 100, 180 126, -180 128, -450 100',
        ),
      ),
      { fill: EDGE },
    ),
  );

export const drawWideQuietBetweenCover = (time: LoopProgress = 0) => {
  const stars = Array.from({ length: 54 }, (_, i) => {
    // Multiples wrapped to the picture's size scatter the stars without chance, so they stay put
    // from frame to frame: star 0 is at (90, 50), star 1 at (844.9, 590.7).
    const [x, y] = [(i * 754.9 + 90) % 1600, (i * 540.7 + 50) % 900];
    // One star in six is a spark whose size swings between 12 and 24; the others stay constant.
    return i % 6 !== 1 ? circle(x, y, 3 + (i % 3) * 2) : sparkPath(x, y, 18 + 6 * computeSwayPosition(time, 2, i / 9));
  });
  // The pod bobs by 10 and tilts between -11 and -9 degrees. The tilt runs a quarter loop ahead,
  // so it is at its middle when the pod is highest or lowest.
  return wrapInSvg(
    1600,
    900,
    path('M0 0H1600V900H0Z', { fill: SPACE }),
    path(stars.join(''), { fill: WHITE }),
    path(circle(1180, 1500, 800), { fill: '#F08A7A' }),
    path('M380 860C700 770 1240 800 1640 730V790C1240 860 760 830 380 930Z', {
      fill: '#D9606A',
      clip: circle(1180, 1500, 800),
    }),
    place(pod(time), {
      x: 790,
      y: 430 + computeSwayPosition(time) * 10,
      turn: -9 + computeSwayPosition(time, 1, 0.25) - 1,
      scale: 1.02,
    }),
  );
};
