/*
 * Draws a head as seen from behind, with whatever is worn on it. A machine gets a head of its own
 * and skips the rest; everyone else gets a nape from `drawNape` and then the worn things painted
 * over it. The shapes have fixed coordinates, so they only fit a head of the usual place and size.
 */
import type { Face } from '../heads/face';
import { drawNape } from '../heads/visage/nape';
import { outlinedShape, thickOutlineAttributes } from '../lib/outline';

const strand = (d: string) =>
  `<path d="${d}" fill="none" stroke="#0A0613" stroke-opacity="0.4" stroke-width="8" stroke-linecap="round"/>`;

function builtHead({ skin, hairColour, trim = '#5AF0FF' }: Face): string {
  // Built first but painted after the neck and the side pieces, so that it covers their inner
  // ends.
  const box = outlinedShape(
    'M330 150H680C760 150 792 200 792 280V610C792 700 750 736 670 736H350C280 736 246 700 246 620V280C246 200 270 150 330 150Z',
    skin,
  );
  return (
    outlinedShape('M400 700V920H590V700Z', hairColour) +
    outlinedShape('M496 150V56H526V150Z', hairColour) +
    `<circle cx="511" cy="40" r="30" fill="${trim}" ${thickOutlineAttributes}/>` +
    outlinedShape('M214 380H262V540H214ZM776 380H824V540H776Z', hairColour) +
    box +
    outlinedShape('M370 300H668V600H370Z', hairColour) +
    strand('M410 370H628M410 450H628M410 530H628')
  );
}

export function drawHeadFromBehind(face: Face, neckEndY = 940): string {
  // A machine shows nothing from `wear`, and its neck ends at 920 whatever `neckEndY` says.
  if (face.machine) return builtHead(face);
  const worn = face.wear ?? [];
  // Cap and pointed hat share one place, and the cap wins if both are worn.
  const hat = worn.includes('cap')
    ? outlinedShape('M214 400C210 190 320 100 490 100C660 100 770 190 766 400C620 350 360 350 214 400Z', face.colour)
    : worn.includes('pointedHat')
      ? outlinedShape(
          'M60 330C240 210 740 210 920 330C760 300 620 290 490 290C360 290 220 300 60 330ZM250 250C340 130 420 -20 500 -170C600 -60 680 120 740 250C600 210 390 210 250 250Z',
          face.colour,
        )
      : '';
  const horns = worn.includes('horns')
    ? outlinedShape('M300 210C200 160 160 40 214 -90C240 30 310 100 400 150Z', face.trim ?? '#3B2A3F') +
      outlinedShape('M680 210C780 160 820 40 766 -90C740 30 670 100 580 150Z', face.trim ?? '#3B2A3F')
    : '';
  const crown = worn.includes('crown')
    ? outlinedShape(
        'M268 300L236 100L350 200L420 60L490 190L560 60L630 200L744 100L712 300C580 350 400 350 268 300Z',
        face.trim ?? '#F2C765',
      )
    : '';
  // The band is stroked twice: 54 wide in dark, then 32 wide in colour, which leaves a dark rim of
  // 11 on either side.
  const phones = worn.includes('headphones')
    ? `<path d="M214 470C190 40 790 40 766 470" fill="none" stroke="#0A0613" stroke-width="54"/><path d="M214 470C190 40 790 40 766 470" fill="none" stroke="${face.trim ?? '#E8E2F5'}" stroke-width="32"/>` +
      outlinedShape(
        'M190 400C130 420 130 580 190 610L246 600L246 410ZM790 400C850 420 850 580 790 610L734 600L734 410Z',
        face.trim ?? '#E8E2F5',
      )
    : '';
  // Later parts cover earlier ones, so a hat hides the base of horns or a crown, and headphones
  // lie over the hat.
  return drawNape(face, neckEndY) + horns + crown + hat + phones;
}
