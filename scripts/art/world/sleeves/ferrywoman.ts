/*
 * Builds a night crossing: a crescent boat, a lantern on a post, a cloaked figure with an oar,
 * then water and stars.
 */
import { circle } from '../../../../art/lib/path';
import { drawSvgLine, fill, place } from '../../../../art/lib/svg';
import { poster } from './flat';

const [NIGHT, MOON, SEA, LIT] = ['#0E5A66', '#FFF0C2', '#083A48', '#FF8A3D'];

/**
 * The wave fill must follow the boat and oar to submerge them. Figure, oar and water share the SEA
 * colour, so they merge where they touch. In the wave path each T mirrors the previous control
 * point, giving alternating crests and troughs from a single Q.
 */
export const drawFerrywomanSongCover = () =>
  poster(
    NIGHT,
    place(
      fill(
        'M-340 -120C-330 120 -160 230 0 230C160 230 330 120 340 -120C270 40 140 90 0 90C-140 90 -270 40 -340 -120Z',
        MOON,
      ),
      {
        x: 500,
        y: 560,
        turn: -4,
      },
    ),
    drawSvgLine('M742 520V250H650', 17, MOON),
    drawSvgLine('M650 250V290', 9, MOON),
    fill(circle(650, 336, 48, 56), LIT) + fill(circle(650, 336, 20, 28), MOON),
    fill('M430 650C420 520 440 440 490 430C540 440 560 520 556 650Z', SEA) + fill(circle(490, 400, 50), SEA),
    drawSvgLine('M540 520L270 860', 19, SEA),
    fill('M0 740Q83 690 166 740T333 740T500 740T666 740T833 740T1000 740V1000H0Z', SEA),
    drawSvgLine('M300 850H420M560 850H760M430 920H610', 19, MOON),
    fill(
      circle(190, 190, 9) + circle(330, 110, 7) + circle(850, 130, 9) + circle(470, 220, 6) + circle(120, 380, 7),
      MOON,
    ),
  );
