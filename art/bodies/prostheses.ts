/*
 * Draws a peg leg and a hook hand as SVG strings, layering outlined shapes so that later ones
 * cover the joins of earlier ones.
 */
import { fillAndOutlinePath, pointBetween, strokePath, tubePath } from './limbs';
import type { Point } from './pose';

const WOOD = '#9A6A3E';

export function drawPegLeg(knee: Point, end: Point, girth: number): string {
  // The dark cuff ends where the peg begins, a fifth of the way down, and is drawn after it to
  // hide the join.
  const [top, foot] = [pointBetween(knee, end, 0.04), pointBetween(knee, end, 1)];
  return (
    fillAndOutlinePath(
      tubePath(
        [...pointBetween(knee, end, 0.2), 17 * girth],
        [...pointBetween(knee, end, 0.5), 13 * girth],
        [...foot, 10 * girth],
      ),
      WOOD,
    ) +
    fillAndOutlinePath(tubePath([...top, 33 * girth], [...pointBetween(knee, end, 0.2), 25 * girth]), '#6A4428') +
    strokePath(
      `M${top[0] - 30 * girth} ${top[1] + 6}q${30 * girth} 12 ${60 * girth} 0M${foot[0] - 9 * girth} ${foot[1] - 16}h${18 * girth}`,
      6,
      '#D8B45A',
    )
  );
}

/**
 * The hook starts at x -16, under the cuff that spans -36 to -10.
 */
export const drawHookHand = ([x, y]: Point, turn: number) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(1.25)">${fillAndOutlinePath(tubePath([-16, 0, 8], [18, 2, 8], [46, -6, 9], [52, -32, 8], [32, -46, 6], [16, -34, 3]), '#8E98AC')}${fillAndOutlinePath('M-36 -21H-10V21H-36Z', '#5A4A3A')}</g>`;
