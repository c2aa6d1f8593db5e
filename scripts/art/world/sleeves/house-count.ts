/*
 * Draws a hand with six numbered fingers and a thumb, the sixth finger in reversed colours.
 */
import { drawLettering } from '../../../../art/lib/letters';
import { box } from '../../../../art/lib/path';
import { fill, place } from '../../../../art/lib/svg';
import { poster } from './flat';

const [BLOOD, HAND, INK] = ['#B3161E', '#FFF1D6', '#2A0A10'];

/**
 * Valid for i from 0 to 5, the length of the height table. Each finger runs 90 below its origin so
 * the palm, painted afterwards, hides the end.
 */
const finger = (i: number) => {
  const digit = drawLettering(`${i + 1}`, i === 5 ? '#FFF1D6' : INK, { weight: 6.4 });
  const high = [300, 380, 420, 410, 360, 270][i]!;
  // Shifting by 0.8 of the width centres a digit scaled by 1.6.
  return place(
    fill(box(-44, -high, 88, high + 90, 44), i === 5 ? INK : HAND) +
      place(digit.drawing, { x: -digit.width * 0.8, y: -high + 30, scale: 1.6 }),
    { x: 236 + i * 104, y: 560 - Math.sin((i / 5) * Math.PI) * 30, turn: -13 + i * 5.2 },
  );
};

export const drawHouseCountSongCover = () =>
  poster(
    BLOOD,
    [0, 1, 2, 3, 4, 5].map(finger).join(''),
    fill('M180 560C190 500 810 500 820 560C840 740 760 840 700 880V1010H300V880C230 840 170 740 180 560Z', HAND),
    place(fill(box(-46, -300, 92, 330, 46), HAND), { x: 240, y: 760, turn: -58 }),
  );
