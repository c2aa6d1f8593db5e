/*
 * Draws a framed portrait as one string of shapes and offers it by name in a table. Everything is
 * measured from the middle of the frame's lower edge, heights are negative, and later shapes cover
 * earlier ones. The string is put together once, when the module loads.
 */
import { table } from '../../../../kit/table';
import { disc, fill, line, rect } from '../../kit';
import type { Piece } from './own';

/** Pictures on walls, of people who have been dead for a while. */

const frame = (wide: number, high: number) =>
  rect(-wide / 2, -high, wide, high, '#B8893E', 3) +
  rect(-wide / 2 + 4, -high + 4, wide - 8, high - 8, '#8A6228', 2) +
  rect(-wide / 2 + 9, -high + 9, wide - 18, high - 18, '#2E3A34');

/** Where her eye is, by parts of the picture's height, for whatever runs out of it. */
export const EYE = { x: 0.075, y: 0.655 } as const;

/**
 * Her dress ends at -9, where the dark panel inside the frame ends too. EYE doesn't follow from
 * these numbers: times 118 it gives about 8.9 and 77, beside the eye on the right, so whoever
 * moves that eye changes both.
 */
const lady =
  frame(92, 118) +
  disc(0, -62, 44, '#4A5A4C', 48, { opacity: 0.5 }) +
  fill('M-36 -9C-34 -34 -18 -42 0 -42C18 -42 34 -34 36 -9Z', '#6A2438') +
  fill('M-13 -42C-8 -30 8 -30 13 -42L6 -50H-6Z', '#EBC8A8') +
  fill('M-20 -74C-24 -104 24 -104 20 -74C26 -58 20 -48 16 -50H-16C-20 -48 -26 -58 -20 -74Z', '#3A241C') +
  disc(0, -72, 14, '#F2D4B4', 18) +
  fill('M-15 -78C-10 -94 10 -94 15 -78C6 -86 -6 -86 -15 -78Z', '#3A241C') +
  disc(-5.5, -75, 2.5, '#FFFFFF', 1.9) +
  disc(7, -75, 2.5, '#FFFFFF', 1.9) +
  disc(-5, -75, 1.5, '#3A5648') +
  disc(7.5, -75, 1.5, '#3A5648') +
  line('M-8.500 -79.500Q-5 -81 -2.500 -79.500M4 -79.500Q7 -81 10 -79.500', '#3A241C', 1) +
  line('M1 -73L2.500 -68L0 -67.500', '#C89A7C', 0.9) +
  fill('M-3.500 -62.500Q0 -64.500 4 -62.500Q0 -60 -3.500 -62.500Z', '#B04A4E') +
  line('M-9 -44Q0 -36 9 -44', '#E8DCC8', 1.6) +
  disc(0, -38, 1.8, '#D8B04A');

/**
 * The size repeats what frame was given; the two have to change together.
 */
export const portraits: Readonly<Record<string, Piece>> = table({
  portrait: { wide: 92, high: 118, tall: 0.8, drawing: lady },
});
