import type { Point } from './body';
import { grown, solid, stroke, tube } from './limbs';

export type Grip = 'open' | 'fist' | 'point';

/** The palm, the thumb and the fingers of a hand that hangs or lies open. */
const OPEN = [
  tube([-30, 1, 14.5], [-6, 0, 19], [18, 2, 20.5], [27, 2, 17]),
  tube([-6, -12, 8.5], [12, -28, 8], [30, -35, 6]),
  tube([20, -12, 7.8], [42, -14, 7.2], [62, -8, 6]),
  tube([24, -3, 7.8], [50, -3, 7.4], [74, 4, 6]),
  tube([24, 7, 7.6], [47, 9, 7.2], [68, 15, 6]),
  tube([18, 16, 7.2], [36, 19, 6.6], [53, 24, 5.2]),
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
    grip === 'open'
      ? grown(OPEN, skin, 4) + stroke('M28 -8L56 -7M30 3L64 6M27 13L55 17', 2.6, undefined, 0.6)
      : grown(grip === 'point' ? [...FIST, tube([18, -16, 8.6], [50, -19, 7.8], [80, -18, 6.2])] : FIST, skin, 4) +
        CLOSED +
        thumb(skin);
  // The thumb is on top, wherever the hand reaches.
  const side = Math.cos((turn * Math.PI) / 180) < -0.5 ? -1 : 1;
  return `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size} ${size * side})">${drawing}</g>`;
}
