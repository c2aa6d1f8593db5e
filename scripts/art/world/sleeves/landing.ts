/*
 * Forms a heart from two mirrored stepped halves, with a steaming cup on each side.
 */
import { drawSvgLine, fill, group, place } from '../../../../art/lib/svg';
import { poster } from './flat';

const [WALL, YOURS, MINE, INK] = ['#FFE9CF', '#E23B3B', '#B3203A', '#3A1220'];

const cup = group(
  {},
  drawSvgLine('M30 -60C68 -66 68 -18 28 -22', 12, WALL),
  fill('M-42 -84H36V-22Q36 0 14 0H-20Q-42 0 -42 -22Z', WALL),
);
const steam = drawSvgLine('M0 0C-22 -24 22 -44 0 -70', 11, WALL);

/**
 * The straight edge lies on x 500, so flipping about 1000 makes both halves meet there.
 */
const side = 'M500 408A204 204 0 0 1 908 408H908V520H806V640H704V760H602V880H500Z';

/**
 * Cups sit at y 629, the top of the 22-wide line centred on 640. The outer shift keeps the middle
 * fixed: 500 * 1.09 - 45 = 500.
 */
export const drawLandingSongCover = () =>
  poster(
    WALL,
    place(
      group(
        {},
        place(fill(side, YOURS), { x: 1000, flip: true }),
        fill(side, MINE),
        drawSvgLine('M92 520H194V640H296V760H398V880H602V760H704V640H806V520H908', 22, INK),
        place(cup, { x: 252, y: 629 }),
        place(cup, { x: 748, y: 629, flip: true }),
        place(steam, { x: 250, y: 526 }),
        place(steam, { x: 750, y: 526, flip: true }),
      ),
      { x: -45, y: -92, scale: 1.09 },
    ),
  );
