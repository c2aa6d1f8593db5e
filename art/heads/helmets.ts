/*
 * Draws two metal helmets as SVG markup, both coloured through steelColour and topped in the trim
 * colour. In each, the plume or crest is painted first so that the metal covers its foot. The
 * visor helmet closes over the whole face, while the crested one leaves its front open.
 */
import { steelColour } from '../clothes/plateArmour';
import { mix, shade } from '../lib/colour';
import { drawFoldLine, outlinedShape } from '../lib/outline';

const plume = (colour: string) =>
  outlinedShape(
    'M470 80C430 -60 300 -150 150 -110C60 -80 10 20 40 130C80 60 130 40 170 60C150 90 150 120 160 150C230 70 350 60 470 110Z',
    colour,
  ) + drawFoldLine('M440 60C340 -30 220 -40 110 10');

/**
 * The shaded side repeats the left edge of the shell and must change with it. The breathing slits
 * lie at y 540, 596, 652 and 708, in two dashes that leave the upright ridge between them free.
 */
export function drawVisorHelmet(colour: string, trim = '#C8242E'): string {
  const steel = steelColour(colour);
  return (
    plume(trim) +
    outlinedShape(
      'M230 350C236 150 370 56 520 58C690 60 796 170 800 350L812 560C800 700 690 830 560 850C400 850 260 760 240 640Z',
      steel,
    ) +
    `<path d="M230 350C236 150 370 56 520 58C450 110 400 220 400 400L410 830C310 800 250 720 240 640Z" fill="${shade(steel, 0.18)}"/>` +
    outlinedShape('M300 386C460 350 680 350 806 392L808 446C680 406 460 406 302 442Z', '#0C0A14') +
    outlinedShape(
      'M596 70C640 90 664 200 668 360L676 840L620 850L610 360C606 220 590 120 576 66Z',
      mix(steel, '#FFFFFF', 0.16),
    ) +
    [0, 1, 2, 3]
      .map(
        i =>
          `<path d="M430 ${540 + i * 56}h110M716 ${540 + i * 56}h64" stroke="#0C0A14" stroke-width="17" stroke-linecap="round"/>`,
      )
      .join('')
  );
}

export const drawCrestedHelmet = (colour: string, trim = '#C8302E') =>
  outlinedShape(
    'M190 250C170 60 330 -120 560 -110C740 -100 830 20 826 170C720 20 560 -10 430 30C330 70 280 160 262 300Z',
    trim,
  ) +
  drawFoldLine('M240 200C250 60 380 -60 560 -60M262 240C290 110 400 10 560 -20', 12) +
  outlinedShape(
    'M226 470C200 210 350 60 530 62C710 64 820 190 800 380C650 300 480 310 372 396C372 500 392 610 430 700C340 690 250 600 226 470Z',
    steelColour(colour),
  ) +
  drawFoldLine('M262 360C400 250 640 236 786 316');
