/*
 * Sets a red ice skate over a thick white curve on a blue ground dotted with snow. The skate is
 * built around its own origin, then moved, tilted and shrunk as one piece.
 */
import { box, circle } from '../../../../art/lib/path';
import { drawSvgLine, fill, group, place } from '../../../../art/lib/svg';
import { poster } from './flat';

const [ICE, WHITE, RED, INK] = ['#2E7BE8', '#F4FBFF', '#F2384A', '#132C66'];

/**
 * White laces and cuff must follow the red boot, or it would cover them.
 */
const skate = group(
  {},
  fill('M-110 -330H60L70 -150C130 -130 200 -110 220 -40L216 0H-120Z', RED),
  fill(box(-124, -356, 200, 50, 25), WHITE),
  drawSvgLine('M40 -250H90M44 -200H96M60 -150H112', 17, WHITE),
  fill(box(-124, -10, 346, 30, 12), INK) + fill(box(-80, 10, 30, 60, 4) + box(130, 10, 30, 60, 4), INK),
  drawSvgLine('M-130 84H200C240 84 256 60 256 40', 24, WHITE),
);

/**
 * The skate goes last because it overlaps the curve's right side.
 */
export const drawBorrowedWintersSongCover = () =>
  poster(
    ICE,
    drawSvgLine(
      'M210 300C260 170 520 160 530 330C536 450 420 480 350 480C440 480 570 520 560 680C550 860 260 870 190 730',
      54,
      WHITE,
    ),
    fill(
      circle(820, 170, 12) + circle(700, 110, 9) + circle(900, 860, 12) + circle(760, 920, 9) + circle(90, 140, 10),
      WHITE,
    ),
    place(skate, { x: 640, y: 400, turn: 14, scale: 0.96 }),
  );
