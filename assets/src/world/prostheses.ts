/*
 * Draws a peg leg and a hook as strings of SVG. The peg is measured out between two given points;
 * the hook is drawn at 0, 0, then turned and moved into place.
 */
import type { Point } from './body';
import { along, solid, stroke, tube } from './limbs';

const WOOD = '#9A6A3E';

/** A wooden leg from below the knee to the ground. */
export function peg(knee: Point, end: Point, girth: number): string {
  const [top, foot] = [along(knee, end, 0.04), along(knee, end, 1)];
  // The cup is painted after the wood and ends at 0.2 of the way, where the wood begins, so the
  // two meet without a gap.
  return (
    solid(
      tube([...along(knee, end, 0.2), 17 * girth], [...along(knee, end, 0.5), 13 * girth], [...foot, 10 * girth]),
      WOOD,
    ) +
    solid(tube([...top, 33 * girth], [...along(knee, end, 0.2), 25 * girth]), '#6A4428') +
    stroke(
      `M${top[0] - 30 * girth} ${top[1] + 6}q${30 * girth} 12 ${60 * girth} 0M${foot[0] - 9 * girth} ${foot[1] - 16}h${18 * girth}`,
      6,
      '#D8B45A',
    )
  );
}

/** A hook where others have a hand. */
export const hookAt = ([x, y]: Point, turn: number) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})">${stroke('M-22 0H22C58 2 62 -46 30 -46C16 -46 10 -36 12 -26', 19)}${stroke('M-22 0H22C58 2 62 -46 30 -46C16 -46 10 -36 12 -26', 10, '#C2CAD8')}${solid('M-34 -21H-12V21H-34Z', '#5A4A3A')}</g>`;
