/*
 * Draws a smiling ringed planet that wears a cap, among four sparks.
 */
import { circle, sparkPath } from '../../../../art/lib/path';
import { drawSvgLine, fill } from '../../../../art/lib/svg';
import { poster } from './flat';

const [SPACE, PLANET, SHADE, RING, CAP, WHITE] = ['#26186A', '#FF9E7A', '#E0705E', '#FFE2A8', '#3CC8C0', '#FFFFFF'];

/**
 * The ring comes in two strokes of equal width and colour, one before the planet and one after it,
 * so that it passes behind and then in front. Both start at 160, 690, and must keep sharing that
 * point for the ring to look unbroken.
 */
export const drawQuietBetweenSongCover = () =>
  poster(
    SPACE,
    fill(sparkPath(130, 180, 34) + sparkPath(880, 760, 40) + sparkPath(220, 860, 26) + sparkPath(720, 110, 24), WHITE),
    drawSvgLine('M160 690C60 640 180 560 330 520', 40, RING),
    fill(circle(500, 580, 290), PLANET),
    fill('M660 338A290 290 0 0 1 420 858A330 330 0 0 0 660 338Z', SHADE),
    drawSvgLine('M160 690C300 760 760 640 880 500C930 440 850 420 760 430', 40, RING),
    drawSvgLine('M340 560Q390 606 440 560M540 560Q590 606 640 560', 22, SPACE),
    fill(
      'M250 410C300 250 460 130 640 130C780 130 860 220 850 370C790 300 740 290 700 330C740 360 750 390 752 424C600 330 400 330 250 410Z',
      CAP,
    ),
    drawSvgLine('M250 420C400 340 600 340 750 430', 66, WHITE),
    fill(circle(850, 400, 56), WHITE),
  );
