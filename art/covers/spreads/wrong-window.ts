/*
 * Paints the wide wrong-window cover: two facing houses with a line of letters sagging between
 * them. `hang` gives the sag for the pages, the string and the large middle letter, so a change
 * there moves them together.
 */
import { circle } from '../../lib/path';
import { drawSvgLine, fill, path, place, wrapInSvg } from '../../lib/svg';
import { drawHouse, letter, NIGHT, playerSilhouetteDrawing, theoDrawing } from '../prints/wrong-window';

const PAGES = 15;
const hang = (x: number) => 360 + 300 * (1 - ((x - 800) / 540) ** 2);

export const drawWideWrongWindowCover = () => {
  const pages = Array.from({ length: PAGES }, (_, i) => {
    // The sine packs pages closer at the ends, about 51 units apart against 84 in the middle.
    const x = 800 + Math.sin((i / (PAGES - 1)) * 2 - 1) * 592;
    // Tilts the page along the derivative of `hang`; changing that curve means changing this too.
    const turn = (Math.atan((-600 * (x - 800)) / 540 ** 2) * 180) / Math.PI;
    return place(letter(false), { x, y: hang(x), turn, scale: 1.16 });
  });
  // Multiplying and wrapping scatters the drops without random numbers, so each render is the
  // same.
  const rain = Array.from({ length: 46 }, (_, i) => `M${(i * 237) % 1600} ${(i * 211) % 900}l-12 46`).join('');
  return wrapInSvg(
    1600,
    900,
    fill('M0 0H1600V900H0Z', NIGHT),
    fill(circle(800, 200, 92), '#F4E9C8') + fill(circle(838, 176, 80), NIGHT),
    path(rain, { fill: 'none', stroke: '#7F8CD0', strokeWidth: 4, strokeLinecap: 'round', opacity: 0.5 }),
    place(drawHouse(theoDrawing), { x: -4, y: -230, scale: 1.06 }),
    place(drawHouse(playerSilhouetteDrawing), { x: 1604, y: -230, scale: 1.06, flip: true }),
    drawSvgLine(`M250 ${hang(250) - 30}Q800 ${hang(800) + 262} 1350 ${hang(1350) - 30}`, 5, '#AEB6E6'),
    pages.join(''),
    place(letter(true), { x: 800, y: hang(800), scale: 1.9 }),
  );
};
