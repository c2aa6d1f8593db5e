/*
 * Draws a 1000 by 1000 poster of slanted rain strokes behind a tilted red figure tied with a gold
 * bow. Later strings paint over earlier ones, so argument order is layer order.
 */
import { circle } from '../../../../art/lib/path';
import { drawSvgLine, fill, group, place } from '../../../../art/lib/svg';
import { poster } from './flat';

const [RAIN, RED, DEEP, GOLD, INK] = ['#BFE6EE', '#EF3E4A', '#B81F34', '#FFC83A', '#1E2A44'];

/**
 * Centred on 0,0 so it lands at the figure's origin; the knot comes last to hide where loops and
 * tails meet.
 */
const bow =
  fill('M0 0C-60 -130 -230 -130 -220 0C-230 130 -60 110 0 0ZM0 0C60 -130 230 -130 220 0C230 130 60 110 0 0Z', GOLD) +
  fill('M-14 20L-90 220L-40 196L-10 240L20 30ZM14 20L90 220L40 196L10 240L-20 30Z', '#E89A1E') +
  fill(circle(0, 0, 46), '#FFE08A');

/**
 * DEEP reuses the right edge of the RED outline, so change both paths together.
 */
export const drawAmayadoriSongCover = () =>
  poster(
    RAIN,
    [
      [130, 120],
      [300, 60],
      [860, 130],
      [760, 300],
      [110, 480],
      [880, 620],
      [180, 800],
      [700, 880],
    ]
      .map(([x, y]) => drawSvgLine(`M${x} ${y}l-30 90`, 15, '#7ABBD0'))
      .join(''),
    place(
      group(
        {},
        drawSvgLine('M0 -420V-360', 18, INK),
        drawSvgLine('M0 250V370C0 450 110 450 110 370', 34, INK),
        fill('M0 -380C80 -260 118 40 66 270H-66C-118 40 -80 -260 0 -380Z', RED),
        fill('M0 -380C80 -260 118 40 66 270H10C50 40 40 -200 0 -380Z', DEEP),
        bow,
      ),
      { x: 490, y: 490, turn: 24, scale: 1.02 },
    ),
  );
