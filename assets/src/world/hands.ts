import { shade } from '../lib/colour';
import type { Point } from './body';
import { grown, solid, stroke, tube } from './limbs';

export type Grip = 'open' | 'rest' | 'fist' | 'point';

/** The palm, the thumb and the fingers of a hand that hangs or lies open. */
const OPEN = [
  tube([-30, 1, 14], [-6, 0, 19], [18, 2, 22], [27, 2, 19]),
  tube([-6, -12, 10], [12, -30, 9.4], [31, -40, 7.2]),
  tube([20, -13, 9], [43, -18, 8.6], [64, -17, 7]),
  tube([24, -3, 9], [51, -4, 8.6], [76, 1, 7]),
  tube([24, 8, 8.8], [49, 11, 8.2], [70, 18, 6.6]),
  tube([18, 17, 8.2], [38, 24, 7.4], [54, 33, 5.8]),
];
/** The same hand when it does nothing: the fingers lie together, and bend a little. */
const REST = [
  tube([-30, 1, 13], [-8, 0, 18], [14, 1, 22], [26, 3, 20]),
  tube([20, -13, 9.4], [44, -13, 9], [62, -7, 7.4]),
  tube([22, -3, 9.4], [50, -1, 9], [69, 6, 7.4]),
  tube([20, 8, 9.2], [45, 11, 8.6], [61, 19, 7]),
  tube([14, 17, 8.4], [35, 23, 7.6], [47, 31, 6]),
  tube([-10, -12, 10], [8, -26, 9.4], [28, -32, 8], [39, -29, 6.4]),
];
/** Knuckles in a row; what is held runs through them. */
const KNUCKLES = [-17, -6, 6, 17];
const FIST = [
  tube([-30, 1, 14.5], [-8, 0, 20], [12, 0, 24]),
  ...KNUCKLES.map((y, i) => tube([10, y, 8.6], [33 - Math.abs(i - 1.2) * 2.4, y, 8.4])),
];
const CLOSED = 'M16 -11.5H38M16 0H40M16 11.5H37';
const thumb = (skin: string) => solid(tube([-4, -17, 8.4], [12, -25, 8.4], [27, -17, 7.4]), skin, 3.6);

/** A hand that goes on where the arm ends, its fingers towards +x. */
export function hand([x, y]: Point, turn: number, skin: string, size: number, grip: Grip) {
  const line = (d: string) => stroke(d, 3.4, shade(skin, 0.42));
  const drawing =
    grip === 'rest'
      ? grown(REST, skin, 4) + line('M28 -8L60 -2M28 3L58 12M22 13L47 24')
      : grip === 'open'
        ? grown(OPEN, skin, 4) + line('M28 -8L52 -10M30 3L58 5M27 13L50 20')
        : grown(grip === 'point' ? [...FIST, tube([18, -16, 8.6], [50, -19, 7.8], [80, -18, 6.2])] : FIST, skin, 4) +
          line(CLOSED) +
          thumb(skin);
  // The thumb is on top, wherever the hand reaches.
  const side = Math.cos((turn * Math.PI) / 180) < -0.5 ? -1 : 1;
  return `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size} ${size * side})">${drawing}</g>`;
}
