import { along, solid, stroke, tube } from './limbs';
import type { Point } from './pose';

const WOOD = '#9A6A3E';

export function peg(knee: Point, end: Point, girth: number): string {
  const [top, foot] = [along(knee, end, 0.04), along(knee, end, 1)];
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

export const hookAt = ([x, y]: Point, turn: number) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(1.25)">${solid(tube([-16, 0, 8], [18, 2, 8], [46, -6, 9], [52, -32, 8], [32, -46, 6], [16, -34, 3]), '#8E98AC')}${solid('M-36 -21H-10V21H-36Z', '#5A4A3A')}</g>`;
