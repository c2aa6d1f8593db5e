/*
 * Draws a beach umbrella with a sugar cube in dark glasses on one side of its pole and the dashed
 * outline of an equal cube on the other. Both cubes use the same corner coordinates, height and
 * scale, so the second reads as the empty place of the first.
 */
import { circle } from '../../../../art/lib/path';
import { drawSvgLine, fill, group, path, place } from '../../../../art/lib/svg';
import { poster } from './flat';

const [SEA, SAND, RED, WHITE, INK] = ['#12A9A4', '#FFD474', '#EF4632', '#FFFBF0', '#17384A'];

const FACES = 'M-110 -170H70V10H-110ZM-110 -170L-56 -224H124L70 -170M124 -224V-44L70 10';

/**
 * The whole silhouette is filled in grey first. The white front then covers its square, leaving
 * the top and right side grey.
 */
const sugar = group(
  {},
  fill('M-110 -170L-56 -224H124V-44L70 10H-110Z', '#D9E6E4'),
  fill('M-110 -170H70V10H-110Z', WHITE),
  fill(`${circle(-62, -98, 36, 32)}${circle(22, -98, 36, 32)}M-110 -116H70V-102H-110Z`, INK),
  drawSvgLine('M-52 -34Q-20 -10 12 -34', 12, INK),
);
const noSugar = path(FACES, {
  fill: 'none',
  stroke: INK,
  strokeWidth: 13,
  strokeLinejoin: 'round',
  strokeDasharray: '30 20',
});

export const drawShadeSongCover = () =>
  poster(
    SEA,
    fill('M0 720H1000V1000H0Z', SAND),
    drawSvgLine('M500 130V900', 26, INK),
    fill('M80 520A420 400 0 0 1 920 520Z', WHITE),
    fill(
      'M80 520A420 400 0 0 1 500 120C340 200 260 360 248 520ZM416 520C416 360 440 200 500 120C560 200 584 360 584 520Z',
      RED,
    ),
    fill('M500 120A420 400 0 0 1 920 520H752C740 360 660 200 500 120Z', RED),
    place(sugar, { x: 296, y: 866, scale: 1.15 }),
    place(noSugar, { x: 710, y: 866, scale: 1.15 }),
  );
