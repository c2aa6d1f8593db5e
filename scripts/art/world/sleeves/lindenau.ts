/*
 * Draws a clock face as a round loaf with the four o'clock wedge cut out and served on a plate.
 */
import { drawLettering } from '../../../../art/lib/letters';
import { circle } from '../../../../art/lib/path';
import { drawSvgLine, fill, place } from '../../../../art/lib/svg';
import { poster } from './flat';

const [BLUE, CREAM, CRUST, INK, PLATE] = ['#3B6FD8', '#FFF3D0', '#E8973A', '#20284A', '#FFFFFF'];
/**
 * Converts a clock hour to a point, 30 degrees per hour clockwise from twelve: hour 3 at radius
 * 370 from 440,440 gives about 810 440.
 */
const at = (x: number, y: number, hour: number, r: number) => {
  const turn = (hour * Math.PI) / 6;
  return `${x + Math.sin(turn) * r} ${y - Math.cos(turn) * r}`;
};
/**
 * Pass 1 for long when the span exceeds six hours: 4.5 to 15.5 is eleven hours, while 3.5 to 4.5
 * needs 0.
 */
const slice = (x: number, y: number, from: number, to: number, r: number, long: 0 | 1) =>
  `M${x} ${y}L${at(x, y, from, r)}A${r} ${r} 0 ${long} 1 ${at(x, y, to, r)}Z`;

/**
 * Reads the coordinates back out of the path text, so the space separator in that helper matters.
 */
const digit = (hour: number, x: number, y: number, r: number) => {
  const { drawing, width } = drawLettering(`${hour}`, INK, { weight: 6.4 });
  const [px, py] = at(x, y, hour, r).split(' ').map(Number) as [number, number];
  return place(drawing, { x: px - width * 0.85, y: py - 29, scale: 1.7 });
};

export const drawLindenauSongCover = () =>
  poster(
    BLUE,
    fill(slice(440, 440, 4.5, 15.5, 370, 1), CRUST),
    fill(slice(440, 440, 4.5, 15.5, 326, 1), CREAM),
    [1, 2, 3, 5, 6, 7, 8, 9, 10, 11, 12].map(hour => digit(hour, 440, 440, 262)).join(''),
    drawSvgLine('M440 440V250M440 440L310 380', 26, INK) + fill(circle(440, 440, 26), INK),
    fill(circle(770, 830, 210, 74), PLATE) + fill(circle(770, 822, 150, 46), '#C8D6F2'),
    place(
      fill(slice(0, 0, 3.5, 4.5, 330, 0), CRUST) + fill(slice(0, 0, 3.5, 4.5, 290, 0), CREAM) + digit(4, 0, 0, 228),
      {
        x: 640,
        y: 706,
        turn: 0,
      },
    ),
  );
