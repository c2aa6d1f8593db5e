/*
 * Draws a rose with thorns that wears a spotted bow tie on its stem. The stem starts behind the
 * flower, and the tie comes after both to cover the stem.
 */
import { circle } from '../../../../art/lib/path';
import { drawSvgLine, fill } from '../../../../art/lib/svg';
import { poster } from './flat';

const [CREAM, ROSE, DEEP, STEM, INK] = ['#F6F0D4', '#F2476A', '#B81E46', '#1E8A52', '#18202E'];

/**
 * The two dark petals reuse the outer curves of the rose shape, so an edit to one needs the same
 * edit in the other. The tie and its spots mirror around x = 500, such as 360 and 640.
 */
export const drawThornAmbassadorSongCover = () =>
  poster(
    CREAM,
    drawSvgLine('M500 520V1010', 44, STEM),
    fill('M480 700L380 650L480 770ZM520 800L624 750L520 870ZM480 890L384 850L480 950Z', STEM),
    fill(
      'M500 560C290 560 230 400 270 230C330 250 360 240 400 190C440 130 560 130 600 190C640 240 670 250 730 230C770 400 710 560 500 560Z',
      ROSE,
    ),
    fill(
      'M270 230C300 400 400 470 500 560C290 560 230 400 270 230ZM730 230C700 400 600 470 500 560C710 560 770 400 730 230Z',
      DEEP,
    ),
    drawSvgLine('M430 250C470 200 560 210 570 270C576 330 480 350 470 300C466 276 500 262 516 284', 20, DEEP),
    fill('M500 640L310 540V740ZM500 640L690 540V740Z', INK) + fill(circle(500, 640, 46), INK),
    fill(
      circle(360, 640, 13) +
        circle(410, 610, 13) +
        circle(410, 670, 13) +
        circle(640, 640, 13) +
        circle(590, 610, 13) +
        circle(590, 670, 13),
      CREAM,
    ),
  );
