/*
 * Draws a toaster with a face, two slices of toast and an outstretched arm. The slices are passed
 * before the steel body, so the body hides their lower ends and they seem to stick out of it.
 */
import { box } from '../../../../art/lib/path';
import { drawSvgLine, fill, place } from '../../../../art/lib/svg';
import { poster } from './flat';

const [TEAL, STEEL, SHADE, INK, TOAST, CRUST, SKIN] = [
  '#16A3A0',
  '#F2F6F6',
  '#C2D4D8',
  '#1E2E3A',
  '#FFD28A',
  '#C87A2E',
  '#FFB38A',
];

/**
 * Centred on its own origin, so that each placement's x and y give the middle of the slice and it
 * tilts about that point.
 */
const toast = fill(box(-120, -150, 240, 300, 60), CRUST) + fill(box(-92, -122, 184, 260, 44), TOAST);

export const drawPlumThirdSongCover = () =>
  poster(
    TEAL,
    place(toast, { x: 390, y: 330, turn: -5 }),
    place(toast, { x: 630, y: 370, turn: 4 }),
    fill(box(150, 400, 700, 440, 120), STEEL) + fill(box(150, 700, 700, 140, 70), SHADE),
    fill(box(230, 836, 110, 40, 16) + box(660, 836, 110, 40, 16), INK),
    fill(box(850, 500, 60, 34, 14) + box(880, 480, 50, 76, 20), INK),
    drawSvgLine('M320 580Q370 630 420 580M560 580Q610 630 660 580M450 690Q490 716 530 690', 22, INK),
    place(fill(box(-120, -38, 240, 76, 38), SKIN) + fill(box(-38, -38, 76, 76), '#FF9A6A'), {
      x: 740,
      y: 460,
      turn: 32,
    }),
  );
