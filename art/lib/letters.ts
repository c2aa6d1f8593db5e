/*
 * Draws a line of text as SVG strokes from its own table of letter shapes, so no font is needed.
 * `drawLettering` walks through the text, places each shape at a running x position and returns
 * the drawing with its width. The table has capitals, digits and some signs but no small letters,
 * so check each character with `hasLetterShape` before drawing.
 */
import { sparkPath } from './path';
import { group, path } from './svg';

/**
 * Each `line` is the middle of a pen stroke, not a filled outline. Capitals run from y 0 at the
 * top to 34 at the baseline; the tail of Q and the comma go below it. `width` is the space the
 * letter takes before the gap, and is 0.1 for shapes that are one upright stroke. Full stops are
 * strokes 0.6 long that become round dots through the round line caps. `dot` is the centre of a
 * star, which A has in place of a crossbar.
 */
const letters: { [letter: string]: { width: number; line: string; dot?: [number, number] } } = {
  A: { width: 27, line: 'M0 34C4 21 8 10 13.5 0C19 10 23 21 27 34', dot: [13.5, 24.4] },
  B: {
    width: 20,
    line: 'M0 0V34H10.5C16.5 34 20 30.4 20 25.4S16.5 16.8 10.5 16.8H0M0 0H9.5C15 0 18 3.4 18 8.4S15 16.8 9.5 16.8',
  },
  C: { width: 25, line: 'M25 5.5C22.2 2 18.4 0 14.2 0C6 0 0 7.2 0 17S6 34 14.2 34C18.4 34 22.2 32 25 28.5' },
  D: { width: 24, line: 'M0 0V34H8.5C18 34 24 27 24 17S18 0 8.5 0Z' },
  E: { width: 19, line: 'M19 0H6.5Q0 0 0 6.5V27.5Q0 34 6.5 34H19M0 16.6H15.5' },
  F: { width: 18, line: 'M18 0H6.5Q0 0 0 6.5V34M0 16.6H14.5' },
  G: { width: 26, line: 'M25 5.5C22.2 2 18.4 0 14.2 0C6 0 0 7.2 0 17S6 34 14.2 34C21 34 26 29.5 26 22V18.5H15.5' },
  H: { width: 22, line: 'M0 0V34M22 0V34M0 16.6H22' },
  I: { width: 0.1, line: 'M0 0V34' },
  J: { width: 17, line: 'M17 0V23C17 30 13.4 34 8 34C4 34 1.4 32 0 29' },
  K: { width: 21, line: 'M0 0V34M20 0C17.4 9.4 10.4 15.6 0 17.2C10.4 17.8 18 24 21 34' },
  L: { width: 17, line: 'M0 0V27.5Q0 34 6.5 34H17' },
  M: { width: 30, line: 'M0 34C1 22 2.5 11 5 0C8.5 10 11.5 17 15 25C18.5 17 21.5 10 25 0C27.5 11 29 22 30 34' },
  N: { width: 23, line: 'M0 34V0C9 10 15 22 23 34V0' },
  O: { width: 28, line: 'M14 0C22 0 28 7.2 28 17S22 34 14 34S0 26.8 0 17S6 0 14 0Z' },
  P: { width: 20, line: 'M0 34V0H10.5C16.5 0 20 3.8 20 9.3S16.5 18.6 10.5 18.6H0' },
  Q: { width: 28, line: 'M14 0C22 0 28 7.2 28 17S22 34 14 34S0 26.8 0 17S6 0 14 0ZM18 26L28 36' },
  R: { width: 21, line: 'M0 34V0H10.6C16.4 0 20 3.6 20 8.8S16.4 17.6 10.6 17.6H0M10.6 17.6C15.4 20.6 18.8 26.4 21 34' },
  S: {
    width: 20,
    line: 'M19 4.4C16.6 1.4 13.4 0 9.8 0C4.6 0 .8 3.2 .8 8C.8 19.4 20 13.4 20 25.6C20 30.8 15.8 34 10.2 34C5.8 34 2.2 32.2 0 28.8',
  },
  T: { width: 24, line: 'M0 0H24M12 0V34' },
  U: { width: 22, line: 'M0 0V22C0 29.5 4.5 34 11 34S22 29.5 22 22V0' },
  V: { width: 27, line: 'M0 0C4 13 8 24 13.5 34C19 24 23 13 27 0' },
  W: { width: 36, line: 'M0 0C2.5 12 5.5 23 9.5 34C13 25 15.5 17 18 8C20.5 17 23 25 26.5 34C30.5 23 33.5 12 36 0' },
  X: { width: 23, line: 'M0 0L23 34M23 0L0 34' },
  Y: { width: 24, line: 'M0 0C3 8 7 14 12 18C17 14 21 8 24 0M12 18V34' },
  Z: { width: 22, line: 'M1 0H21L0 34H22' },
  0: { width: 22, line: 'M11 0C18 0 22 7 22 17S18 34 11 34S0 27 0 17S4 0 11 0Z' },
  1: { width: 9, line: 'M0 7.5L9 0V34' },
  2: { width: 20, line: 'M1 9C1 3.6 5 0 10.2 0C15.6 0 19 3.6 19 8.6C19 17 6 24 0 34H20' },
  3: {
    width: 20,
    line: 'M1.5 5C3.5 1.8 6.6 0 10 0C15 0 18.4 3.4 18.4 8.2C18.4 13 14.8 16 9 16C15.6 16 20 19.6 20 25C20 30.4 15.6 34 10 34C5.4 34 2 32 0 28.4',
  },
  4: { width: 21, line: 'M15 34V0L0 24.5H21' },
  5: {
    width: 20,
    line: 'M18 0H3.5L2 14.6C4.4 13 7 12.2 9.8 12.2C15.8 12.2 20 16.6 20 22.8C20 29.4 15.6 34 9.6 34C5.2 34 1.8 32 0 28.6',
  },
  6: {
    width: 20.4,
    line: 'M16.5 0C8 5 0 13 0 23C0 29.6 4.4 34 10.2 34S20.4 29.6 20.4 23.4S16 13 10.4 13C5.6 13 1.6 16.4 .2 21',
  },
  7: { width: 20, line: 'M0 0H20L7 34' },
  8: {
    width: 20,
    line: 'M10 16C5 16 1.6 12.8 1.6 8S5 0 10 0S18.4 3.2 18.4 8S15 16 10 16C4.4 16 0 19.8 0 25S4.4 34 10 34S20 30.2 20 25S15.6 16 10 16Z',
  },
  9: {
    width: 20.4,
    line: 'M3.9 34C12.4 29 20.4 21 20.4 11C20.4 4.4 16 0 10.2 0S0 4.4 0 10.6S4.4 21 10 21C14.8 21 18.8 17.6 20.2 13',
  },
  '+': { width: 16, line: 'M0 17H16M8 9V25' },
  '&': {
    width: 25,
    line: 'M25 34L6 10C2 4 6 0 10.4 0C15 0 18 4 15 8.6C12 13 0 16 0 25C0 31 5 34 10 34C17 34 22 28 23 20',
  },
  '!': { width: 0.1, line: 'M0 0V22M0 33.4V34' },
  '?': { width: 17, line: 'M0 7C2 2.4 5 0 9 0C14 0 17 3.4 17 8C17 14 9 15 9 23M9 33.4V34' },
  '.': { width: 0.1, line: 'M0 33.4V34' },
  ',': { width: 3, line: 'M3 32L0 39' },
  "'": { width: 0.1, line: 'M0 0V7' },
  '’': { width: 0.1, line: 'M0 0V7' },
  '-': { width: 12, line: 'M0 18H12' },
  '=': { width: 16, line: 'M0 12H16M0 23H16' },
  ':': { width: 0.1, line: 'M0 11V11.6M0 33.4V34' },
  ' ': { width: 8, line: '' },
};

/**
 * Looks at the table's own keys, so a name that every object inherits doesn't count as a letter.
 */
export const hasLetterShape = (letter: string) => Object.hasOwn(letters, letter);

/**
 * Returns how much to pull the next letter in, for pairs whose slanted or open sides would leave a
 * hole. After A, a V moves 4 units closer, so it starts at 27 + 9.6 - 4 = 32.6. Equal letters such
 * as TT keep the full gap. For the last letter `next` is empty and nothing is taken off.
 */
const closer = (letter: string, next = '') =>
  (/[KR]/.test(letter) && next === 'A' ? 1.5 : 0) +
  (/[AVTYFP]/.test(letter) && /[AVTY]/.test(next) && letter !== next ? 4 : 0);

/**
 * `weight` is the stroke width and `gap` the space between letters, both in the units of the
 * table. `paint` colours the strokes and the stars alike. With `hasStars` off, A is drawn without
 * anything in its middle.
 */
export function drawLettering(text: string, paint: string, { weight = 5.6, gap = 9.6, hasStars = true } = {}) {
  let x = 0;
  const pieces = [...text].map((letter, i) => {
    // A character that isn't in the table makes this line throw.
    const { width, line, dot } = letters[letter]!;
    // A space has an empty `line`, so it draws no path but still moves x on.
    const piece = group(
      { transform: `translate(${x.toFixed(1)} 0)` },
      line &&
        path(line, {
          fill: 'none',
          stroke: paint,
          strokeWidth: weight,
          strokeLinecap: 'round',
          strokeLinejoin: 'round',
        }),
      hasStars && dot && path(sparkPath(dot[0], dot[1], 6.2, 0.3), { fill: paint }),
    );
    // x keeps its full precision; rounding happens just in the transform, so errors don't add up
    // over a long text.
    x += width + gap - closer(letter, text[i + 1]);
    return piece;
  });
  // Takes off the gap after the last letter. For "TO", x ends at 24 + 9.6 + 28 + 9.6 = 71.2 and
  // the width is 61.6. Half the stroke weight still sticks out on each side, so leave room for it.
  return { drawing: pieces.join(''), width: x - gap };
}
