/*
 * Draws a hood in two parts: a dark lining to go behind the head, and the cloth before it with an
 * opening that follows the turn of the face.
 */
import { mix, shade } from '../lib/colour';
import { drawFoldLine, outlinedShape } from '../lib/outline';
import type { Face } from './face';
import { findFaceLook } from './visage/findFaceLook';

export const drawHoodLining = ({ colour }: Face) =>
  `<path d="M500 70C290 70 180 250 180 500C190 700 210 820 260 890H740C800 820 826 700 828 500C830 250 720 70 500 70Z" fill="${mix(colour, '#0D0818', 0.82)}"/>`;

export function drawHood(face: Face): string {
  const { colour } = face;
  // A turn of 30 is the pose the numbers were drawn for and gives no shift; 40 gives 17 to the
  // right. Only the opening moves, while the outer edge stays.
  const dx = Math.round((findFaceLook(face).turn - 30) * 1.7);
  const at = (x: number, y: number) => `${x + dx} ${y}`;
  // The opening runs the opposite way round from the outer edge, which keeps it a hole when both
  // are filled as one path. The same string is stroked again as the rim, so the two stay together.
  const opening = `C${at(716, 850)} ${at(790, 720)} ${at(796, 540)}C${at(800, 340)} ${at(724, 194)} ${at(560, 190)}C${at(400, 190)} ${at(304, 350)} ${at(310, 560)}C${at(318, 740)} ${at(410, 852)} ${at(570, 858)}`;
  return (
    outlinedShape(
      `M470 1000C330 1000 220 950 158 884C170 800 146 680 146 520C140 230 270 30 470 26C700 16 856 220 850 510C850 660 800 800 800 884C720 960 600 1000 470 1000L${at(570, 858)}${opening}Z`,
      colour,
    ) +
    `<path d="M${at(570, 858)}${opening}" fill="none" stroke="${shade(colour, 0.3)}" stroke-width="24"/>` +
    drawFoldLine(`M250 250C200 380 196 560 214 720M330 130C420 70 560 60 640 110M230 890C330 950 600 960 726 890`, 10)
  );
}
