/*
 * Draws a wide animated cover: a robot in a long scarf that is still being knitted at the other
 * end by small figures. Needles, stripes and swaying knitters each complete a whole number of
 * cycles per loop, so the last frame meets the first; any changed speed must stay whole. Hills,
 * houses and figures are layered so that each snow bank hides the foot of what was painted before
 * it.
 */
import {
  type BrushPath,
  box,
  brushStrokePath,
  circle,
  innerBrushPath,
  parseBrushPath,
  parsePathPoints,
  smooth,
  smoothBrushPath,
} from '../../lib/path';
import { group, path, place, wrapInSvg } from '../../lib/svg';
import { drawHouse, drawKnitter, firDrawing } from '../prints/old-iron';
import { GOLD, RED, robotDrawing, SKY, SNOW, STEEL, WOOL } from '../prints/old-iron-robot';
import { computeSwayPosition, createKeyframes, type LoopProgress } from './motion';
import { drawSnowfall } from './snowfall';

/**
 * Starts beside the needles at (458, 812) and ends at the robot's neck, so distances along it grow
 * from the needles upwards.
 */
const SCARF: BrushPath = parseBrushPath(
  '452 800 78, 580 822 82, 740 806 86, 900 820 88, 1050 800 88, 1136 716 84, 1146 600 82, 1140 490 82, 1120 392 78',
);
const STRIPE = 64;
const blink = createKeyframes('0 0, .3 0, .32 1, .35 0, .4 0, .42 1, .45 0');

/**
 * Walks along the smoothed spine and returns a point with its direction in degrees after every
 * `apart` units of length. `on`, from 0 to 1, shifts them all by that share of one gap.
 */
function marks(spine: BrushPath, apart: number, on: number) {
  const found: [x: number, y: number, turn: number][] = [];
  let next = apart * on;
  let gone = 0;
  const fine = smoothBrushPath(spine, 12);
  // `slice(1)` shifts the index by one, so `fine[i]` is the point before the current one.
  fine.slice(1).forEach(([x, y], i) => {
    const [x0, y0] = fine[i]!;
    const long = Math.hypot(x - x0, y - y0);
    // `next` and `gone` are lengths from the start of the spine, so the spacing carries over from
    // one segment to the next. With `gone` 50, `long` 30 and `next` 64, the mark falls 14 / 30 of
    // the way along, and the next one waits at 128. A segment of no length adds no mark, so the
    // division by `long` never meets 0.
    for (; next < gone + long; next += apart) {
      const part = (next - gone) / long;
      found.push([x0 + (x - x0) * part, y0 + (y - y0) * part, (Math.atan2(y - y0, x - x0) * 180) / Math.PI]);
    }
    gone += long;
  });
  return found;
}

/**
 * The stripes are cut to the scarf's outline by the clip. As `on` runs from 0 to 1 they travel one
 * gap of 64 towards the neck, where each takes the place of the one ahead, so the jump back to 0
 * doesn't show.
 */
const knitted = (on: number) =>
  path(brushStrokePath(SCARF), { fill: RED }) +
  group(
    { clip: brushStrokePath(SCARF) },
    marks(SCARF, STRIPE, on)
      .map(([x, y, turn]) => place(path('M-13 -64H13V64H-13Z', { fill: WOOL }), { x, y, turn }))
      .join(''),
    path(brushStrokePath(innerBrushPath(SCARF, 0.82, 16)), { fill: '#7A0E1E', opacity: 0.35 }),
  );

const needle = (turn: number) =>
  place(
    path('M0 40V-112', { stroke: '#8A5A2E', strokeWidth: 11, strokeLinecap: 'round' }) +
      path(circle(0, -116, 12), { fill: GOLD }),
    { x: 458, y: 812, turn },
  );

export const drawWideOldIronCover = (time: LoopProgress = 0) => {
  const click = computeSwayPosition(time, 10);
  // Each lid grows downwards from y = 238 and is clipped to the round eye; at a `blink` of 1 it is
  // 96 high and covers the circle of radius 47. At 0 the lids are left out.
  const lids = [418, 582].map(x =>
    path(box(x - 48, 238, 96, 96 * blink(time)), { fill: STEEL, clip: circle(x, 286, 47) }),
  );
  // The red collar has to come after the scarf, because it covers the scarf's upper end.
  return wrapInSvg(
    1600,
    900,
    path('M0 0H1600V900H0Z', { fill: SKY }),
    path(
      smooth(parsePathPoints('-60 560 .3, 240 470, 620 560, 1000 500, 1340 450, 1660 540 .3, 1660 960 0, -60 960 0')),
      {
        fill: '#F7C9A8',
      },
    ),
    path(drawSnowfall(time, 34), { fill: SNOW }),
    place(robotDrawing + (blink(time) ? lids.join('') : ''), { x: 700, y: -4, scale: 0.8 }),
    path(
      smooth(parsePathPoints('-60 700 .3, 220 650, 560 700, 860 674, 1240 672, 1660 644 .3, 1660 960 0, -60 960 0')),
      {
        fill: SNOW,
      },
    ),
    (
      [
        [50, 690, 0.8],
        [520, 716, 0.7],
        [1380, 712, 0.8],
        [1560, 790, 1.5],
      ] as const
    )
      .map(([x, y, scale]) => place(firDrawing, { x, y, scale }))
      .join(''),
    (
      [
        [160, 684, 0.84, '#B8503A', '#2E3A4A'],
        [290, 690, 0.74, '#E0A23A', '#5A3A2A'],
        [410, 706, 0.86, '#3E7A8A', '#8A2E2A'],
        [1456, 706, 0.84, '#C86A7A', '#2E3A4A'],
      ] as const
    )
      .map(([x, y, scale, wall, roof]) => place(drawHouse(wall, roof), { x, y, scale }))
      .join(''),
    knitted(time * 6 - Math.floor(time * 6)),
    path(brushStrokePath(parseBrushPath('936 356 48, 1020 390 92, 1100 400 98, 1180 390 92, 1264 356 48')), {
      fill: RED,
    }),
    needle(-38 - click * 7) + needle(32 + click * 7),
    (
      [
        [150, '#2E7A78', 0],
        [262, '#8A4A9A', 0.3],
        [372, '#E0A23A', 0.6],
      ] as const
    )
      .map(([x, coat, ahead]) =>
        place(drawKnitter(coat), { x, y: 850, scale: 1.6, turn: computeSwayPosition(time, 5, ahead) * 3 }),
      )
      .join(''),
    path(smooth(parsePathPoints('-60 850 .3, 260 832, 640 868, 1660 850 .3, 1660 960 0, -60 960 0')), { fill: SNOW }),
  );
};
