/*
 * Sets the print cover's house above a row of four numbered hopscotch squares; the squares are
 * drawn once, when the module loads.
 */
import { drawLettering } from '../../lib/letters';
import { path, place, wrapInSvg } from '../../lib/svg';
import { BONE, houseDrawing, OCHRE, RED } from '../prints/house-count';

const hopscotch = ['1', '2', '3', '4'].map((number, i) => {
  // Squares are 130 wide and 142 apart, which leaves gaps of 12. The fourth number is red.
  const x = 330 + i * 142;
  return (
    path(`M${x + 16} 780H${x + 146}L${x + 130} 868H${x}Z`, {
      fill: 'none',
      stroke: BONE,
      strokeWidth: 7,
      strokeLinejoin: 'round',
    }) + place(drawLettering(number, i === 3 ? RED : BONE, { weight: 7 }).drawing, { x: x + 56, y: 796, scale: 1.5 })
  );
});

export const drawWideHouseCountCover = () =>
  wrapInSvg(
    1600,
    900,
    path('M0 0H1600V900H0Z', { fill: OCHRE }),
    path('M0 752H1600V900H0Z', { fill: '#6B2A3A' }),
    place(houseDrawing, { x: 660, y: -6, scale: 0.67 }),
    hopscotch.join(''),
  );
