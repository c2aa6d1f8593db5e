/*
 * Draws a velvet shoe with a knife for its heel, in front of a golden disc. The blade is one steel
 * triangle with a darker one over its right half, and both share the point at 786, 900.
 */
import { box, circle } from '../../../../art/lib/path';
import { drawSvgLine, fill } from '../../../../art/lib/svg';
import { poster } from './flat';

const [WINE, VELVET, DARK, STEEL, GOLD] = ['#2A0A2E', '#E8245E', '#8E0E3A', '#E8F0F6', '#FFC84A'];

export const drawVelvetKnivesSongCover = () =>
  poster(
    WINE,
    fill(circle(270, 270, 140), GOLD),
    fill('M300 660C470 640 590 470 690 320C740 250 830 260 826 330L790 420C640 480 520 720 330 700Z', DARK),
    fill(
      'M826 310C850 390 840 470 800 540C660 560 560 800 350 850C250 874 130 872 96 850C70 800 150 740 300 660C340 700 420 690 490 630C600 530 650 420 760 360C800 340 820 330 826 310Z',
      VELVET,
    ),
    drawSvgLine('M110 866C220 884 320 870 400 840', 19, GOLD),
    fill(box(716, 536, 136, 32, 12), GOLD),
    fill('M752 568H818L786 900Z', STEEL) + fill('M786 568H818L786 900Z', '#A8BCCC'),
  );
