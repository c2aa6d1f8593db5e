/*
 * Draws a tram climbing a giant key whose teeth are houses. Everything is laid out level, with the
 * top of the key's shaft at y = 0, and the whole group is then tilted so that it rises to the
 * right.
 */
import { box, circle } from '../../../../art/lib/path';
import { drawSvgLine, fill, group, place } from '../../../../art/lib/svg';
import { poster } from './flat';

const [NIGHT, KEY, CAR, GLASS] = ['#1F2272', '#FFD34D', '#FF5A6E', '#FFF4D8'];

/**
 * The wheels reach y = 2, so the car stands on the shaft when placed at y = 0.
 */
const car = group(
  {},
  drawSvgLine('M0 -150L-40 -186L0 -222L40 -186Z', 11, GLASS),
  fill(box(-150, -150, 300, 126, 26), CAR),
  fill([-124, -58, 8, 74].map(x => box(x, -126, 50, 50, 6)).join(''), GLASS),
  fill(circle(-84, -22, 24) + circle(84, -22, 24), GLASS),
);

export const drawTramSongCover = () =>
  poster(
    NIGHT,
    place(
      group(
        {},
        fill(circle(-300, 40, 184), KEY),
        fill(circle(-362, 20, 92), NIGHT),
        fill('M-150 0H470V80H-150Z', KEY),
        fill('M210 10V-130L275 -200L340 -130V-60H366V-190L418 -246L470 -190V10Z', KEY),
        fill(box(254, -110, 42, 52) + box(398, -166, 40, 48) + box(398, -84, 40, 48), NIGHT),
        place(car, { x: 26, y: 0, scale: 0.98 }),
      ),
      { x: 490, y: 530, turn: -27, scale: 1.08 },
    ),
  );
