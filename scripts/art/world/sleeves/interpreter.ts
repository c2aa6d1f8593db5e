/*
 * Shows a dark speech bubble in which a tangled white line comes out as a straight red one.
 */
import { box } from '../../../../art/lib/path';
import { drawSvgLine, fill } from '../../../../art/lib/svg';
import { poster } from './flat';

const [MINT, INK, WHITE, RED] = ['#5FE0B0', '#14202A', '#F6FFF8', '#FF4A3D'];

/**
 * The red line continues at y 430 from where the tangle ends, and runs to x 1010 so its end falls
 * off the canvas.
 */
export const drawInterpreterSongCover = () =>
  poster(
    MINT,
    fill(`${box(90, 150, 820, 560, 120)}M250 690L190 900L450 700Z`, INK),
    drawSvgLine(
      'M90 430H230C330 430 330 250 450 260C590 270 560 520 430 540C300 560 330 330 480 340C640 350 690 560 560 590C440 610 440 420 560 330C660 250 790 320 740 440C710 510 640 430 700 430H760',
      30,
      WHITE,
    ),
    drawSvgLine('M760 430H1010', 30, RED),
  );
