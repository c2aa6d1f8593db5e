/*
 * Draws a brass diving helmet wearing pink headphones, with bubbles beside it.
 */
import { box, circle } from '../../../../art/lib/path';
import { drawSvgLine, fill } from '../../../../art/lib/svg';
import { poster } from './flat';

const [DEEP, BRASS, SHADE, GLASS, PINK, WHITE] = ['#08556E', '#FFC04A', '#D8902A', '#0A2E44', '#FF4F7A', '#FFFFFF'];

/**
 * The ear cushions follow the headband so that they cover its ends at y = 480. The cable starts at
 * 660, exactly where the right cushion ends, and runs off the right edge. Moving a cushion means
 * moving both.
 */
export const drawTideglassSongCover = () =>
  poster(
    DEEP,
    fill(circle(800, 130, 34) + circle(870, 230, 20) + circle(770, 250, 14), '#4AB8D0'),
    fill('M500 190C720 190 800 340 800 500V740H200V500C200 340 280 190 500 190Z', BRASS),
    fill(box(150, 730, 700, 120, 40), SHADE) +
      [240, 370, 500, 630, 760].map(x => fill(circle(x, 790, 22), BRASS)).join(''),
    fill(circle(500, 500, 210), SHADE) + fill(circle(500, 500, 170), GLASS),
    drawSvgLine('M390 470C400 410 440 380 490 374', 24, WHITE),
    drawSvgLine('M190 480C170 40 830 40 810 480', 52, PINK),
    fill(box(110, 400, 130, 260, 60) + box(760, 400, 130, 260, 60), PINK),
    drawSvgLine('M826 660V890C826 960 930 950 1010 950', 17, PINK),
  );
