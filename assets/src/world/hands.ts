import type { Point } from './body';
import { grown, solid, stroke, tube } from './limbs';

export type Grip = 'open' | 'rest' | 'fist' | 'point';

/** The palm, the thumb and the fingers of a hand that hangs or lies open. */
const OPEN = [
  tube([-30, 1, 14.5], [-6, 0, 19], [18, 2, 20.5], [27, 2, 17]),
  tube([-6, -12, 8.5], [12, -28, 8], [30, -35, 6]),
  tube([20, -12, 7.8], [42, -14, 7.2], [62, -8, 6]),
  tube([24, -3, 7.8], [50, -3, 7.4], [74, 4, 6]),
  tube([24, 7, 7.6], [47, 9, 7.2], [68, 15, 6]),
  tube([18, 16, 7.2], [36, 19, 6.6], [53, 24, 5.2]),
];
/** The same hand when it does nothing: the fingers lie together, and bend a little. */
const REST = [
  tube([-30, 1, 13.5], [-8, 0, 17.5], [14, 1, 19.5], [24, 3, 17]),
  tube([16, -9, 8.2], [38, -10, 8], [56, -3, 6.4]),
  tube([18, -1, 8], [44, 0, 7.8], [62, 9, 6.2]),
  tube([16, 8, 7.6], [40, 11, 7.2], [55, 20, 5.8]),
  tube([12, 15, 7], [31, 20, 6.4], [42, 28, 5]),
  tube([-10, -11, 8.6], [8, -22, 8], [28, -24, 6.6], [38, -20, 5.4]),
];
/** Knuckles in a row; what is held runs through them. */
const KNUCKLES = [-17, -6, 6, 17];
const FIST = [
  tube([-30, 1, 14.5], [-8, 0, 20], [12, 0, 24]),
  ...KNUCKLES.map((y, i) => tube([10, y, 8.6], [33 - Math.abs(i - 1.2) * 2.4, y, 8.4])),
];
const CLOSED = stroke('M16 -11.5H38M16 0H40M16 11.5H37', 3, undefined, 0.75);
const thumb = (skin: string) => solid(tube([-4, -17, 8.4], [12, -25, 8.4], [27, -17, 7.4]), skin, 3.6);

/** A hand that goes on where the arm ends, its fingers towards +x. */
export function hand([x, y]: Point, turn: number, skin: string, size: number, grip: Grip) {
  const drawing =
    grip === 'rest'
      ? grown(REST, skin, 4) + stroke('M24 -5L52 1M25 5L54 14M22 14L46 24', 2.4, undefined, 0.5)
      : grip === 'open'
        ? grown(OPEN, skin, 4) + stroke('M28 -8L56 -7M30 3L64 6M27 13L55 17', 2.6, undefined, 0.6)
        : grown(grip === 'point' ? [...FIST, tube([18, -16, 8.6], [50, -19, 7.8], [80, -18, 6.2])] : FIST, skin, 4) +
          CLOSED +
          thumb(skin);
  // The thumb is on top, wherever the hand reaches.
  const side = Math.cos((turn * Math.PI) / 180) < -0.5 ? -1 : 1;
  return `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size} ${size * side})">${drawing}</g>`;
}
