/*
 * Paints the wide snow-line cover as one SVG string, with a train riding over a snow hill and a
 * large pair of feet in front. `ridge` is the shared ground line: it shapes the snow sheet, sets
 * the height of each carriage and, through `slope`, its tilt. `time` drives the snowfall, the jolt
 * of the train and the twitch of the feet. Layers are joined back to front, so their order decides
 * what hides what.
 */
import { brushStrokePath, circle, type Point, parseBrushPath, smooth } from '../../lib/path';
import { path, place, wrapInSvg } from '../../lib/svg';
import { coachDrawing, drawFeetWithToeTag, engineDrawing, firDrawing, NIGHT, SHADE, SNOW } from '../prints/snow-line';
import { computeSwayPosition, createKeyframes, type LoopProgress } from './motion';
import { drawSnowfall } from './snowfall';

const PEAK = 960;
/**
 * SVG y grows downwards, so 268 at `PEAK` is the highest point. The cap of 1.4 stops the fall at
 * 268 + 266 = 534.
 */
const ridge = (x: number) => 268 + 190 * Math.min(1.4, ((x - PEAK) / 860) ** 2);
/**
 * Measures the rise over 20 units around x and turns it into degrees; at x = 300 it gives about
 * -19, nose up towards the peak.
 */
const slope = (x: number) => (Math.atan2(ridge(x + 10) - ridge(x - 10), 20) * 180) / Math.PI;

const SHEET = smooth([
  ...Array.from({ length: 18 }, (_, i): Point => [i * 100 - 50, ridge(i * 100 - 50)]),
  [1700, 960, 0],
  [-60, 960, 0],
]);

/**
 * Both twitches, at .33 and .73, come just before the two jolts at .37 and .78.
 */
const twitch = createKeyframes('0 0, .3 0, .33 -17, .37 9, .41 -15, .46 0, .7 0, .73 -12, .78 0');
const jolt = createKeyframes('0 0, .34 0, .37 1, .41 0, .44 .5, .47 0, .75 0, .78 .8, .82 0');

export const drawWideSnowLineCover = (time: LoopProgress = 0) => {
  const train = Array.from({ length: 7 }, (_, i) => {
    const x = 300 + i * 196;
    // Carriages farther from the peak jolt later: at x = 300 the delay is 660 / 20000 = 0.033 of
    // the loop.
    const late = Math.abs(x - PEAK) / 20_000;
    return place(i ? coachDrawing : engineDrawing, {
      x,
      y: ridge(x) + 6 - jolt(time - late) * 26,
      turn: slope(x) - jolt(time - late) * (i % 2 ? 4 : -4),
      scale: 1.2,
    });
  });
  return wrapInSvg(
    1600,
    900,
    path('M0 0H1600V900H0Z', { fill: NIGHT }),
    path(circle(1400, 130, 66), { fill: '#F4E6B8' }),
    path(drawSnowfall(time, 40, 520), { fill: SNOW }),
    (
      [
        [60, 470, 1],
        [140, 430, 0.8],
        [1570, 400, 0.9],
      ] as const
    )
      .map(([x, y, scale]) => place(firDrawing, { x, y, scale }))
      .join(''),
    path(SHEET, { fill: SNOW }),
    [
      '760 330 4, 700 440 20, 560 560 26, 300 660 8',
      '690 320 4, 560 400 16, 400 470 18, 160 540 6',
      '960 300 4, 956 390 18, 962 470 4',
      '1160 330 4, 1220 440 20, 1340 560 26, 1560 650 8',
      '1230 320 4, 1360 400 16, 1480 460 18, 1640 510 6',
    ]
      .map(fold => path(brushStrokePath(parseBrushPath(fold)), { fill: SHADE }))
      .join(''),
    train.join(''),
    path('M-60 800C300 760 700 800 1000 790C1300 780 1500 760 1660 790V960H-60Z', { fill: '#E2ECF8' }),
    path(circle(PEAK, 842, 290, 28), { fill: SHADE }),
    (
      [
        [120, 850, 1.8],
        [290, 880, 2.1],
        [1400, 860, 1.7],
        [1530, 890, 2.2],
      ] as const
    )
      .map(([x, y, scale]) => place(firDrawing, { x, y, scale }))
      .join(''),
    place(drawFeetWithToeTag(twitch(time) + computeSwayPosition(time, 3) * 0.6), {
      x: PEAK - 410,
      y: -44,
      scale: 0.82,
    }),
  );
};
