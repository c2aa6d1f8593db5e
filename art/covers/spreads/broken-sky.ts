/*
 * Composes a still ink landscape from the drawings of the print cover, layered from the paper
 * ground to the cranes.
 */
import { parsePathPoints } from '../../lib/path';
import { gradientFillBetween, path, place, radialGradientFill, stop, wrapInSvg } from '../../lib/svg';
import { cranesDrawing, drawCrackInSky, drawInkWash, drawPeak, mountainDrawing, PAPER } from '../prints/broken-sky-ink';

/**
 * The two washes have the paper's colour and come after the peaks and the mountain, so they cover
 * what lies beneath them like mist. Their outer points are 60 to 80 beyond the sides, which keeps
 * those ends out of view.
 */
export const drawWideBrokenSkyCover = () =>
  wrapInSvg(
    1600,
    900,
    path('M0 0H1600V900H0Z', { fill: radialGradientFill([PAPER, '#EFE4CC', '#D8C6A2'], 800, 400, 1200) }),
    path('M0 0H1600V420H0Z', {
      fill: gradientFillBetween([stop(0, '#8FB0B8', 0.55), stop(1, '#8FB0B8', 0)], 0, 0, 0, 420),
    }),
    drawPeak(180, 640, 520, 300, 4),
    drawPeak(520, 780, 460, 260, 2),
    drawPeak(1330, 700, 560, 420, 9),
    place(drawCrackInSky(), { x: 590, y: -90 }),
    place(mountainDrawing, { x: 570, y: -92, scale: 0.76 }),
    drawInkWash(parsePathPoints('-60 760, 300 690, 640 740, 600 830, 200 850, -60 880'), PAPER, 0.92, 20),
    drawInkWash(parsePathPoints('1060 780, 1300 700, 1680 740, 1680 860, 1280 870'), PAPER, 0.92, 20),
    place(cranesDrawing, { x: 260, y: 40, scale: 1.2 }),
  );
