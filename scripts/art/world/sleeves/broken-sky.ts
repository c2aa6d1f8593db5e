/*
 * Places a turnip under a thick radical sign, both on a cream ground.
 */
import { smooth } from '../../../../art/lib/path';
import { drawSvgLine, fill, group, place } from '../../../../art/lib/svg';
import { poster } from './flat';

const [PAPER, INK, PLUM, CREAM, LEAF] = ['#FFE9C4', '#1C1A2E', '#B0307E', '#FFFDF4', '#2E9A4E'];

/**
 * Leaves come first so the body hides their bases, and the plum crown follows the body's upper
 * outline, so reshape the two together.
 */
const turnip = group(
  {},
  fill(
    'M-10 -150C-90 -250 -170 -240 -190 -290C-110 -300 -40 -260 0 -170ZM6 -150C0 -270 -30 -310 20 -370C60 -300 50 -240 26 -150ZM14 -150C70 -240 150 -240 190 -280C170 -200 100 -170 30 -140Z',
    LEAF,
  ),
  fill(
    smooth([
      [0, -160],
      [150, -130],
      [200, 0],
      [120, 130],
      [30, 190],
      [0, 320, 0],
      [-30, 190],
      [-120, 130],
      [-200, 0],
      [-150, -130],
    ]),
    CREAM,
  ),
  fill('M-199 10C-210 -100 -120 -160 0 -160C120 -160 210 -100 199 10C120 -30 60 30 0 0C-60 30 -120 -30 -199 10Z', PLUM),
);

/**
 * The tallest leaf reaches about 600 - 370 * 0.98 = 237, clear of the bar's lower edge at 160 + 27
 * = 187.
 */
export const drawBrokenSkySongCover = () =>
  poster(
    PAPER,
    drawSvgLine('M70 560L170 500L300 850L430 160H940V240', 54, INK),
    place(turnip, { x: 690, y: 600, scale: 0.98 }),
  );
