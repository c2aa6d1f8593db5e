/*
 * Draws leather straps: a pair of braces mirrored about the neck, or one band crossing from the
 * shoulder to a bag.
 */
import { strokePath } from '../bodies/limbs';
import type { PersonMeasurements } from '../bodies/personMeasurements';

const LEATHER = '#7A4E2E';
/**
 * The first stroke is 7 wider, so 3.5 of it shows on each side as an outline.
 */
const strap = (d: string, wide: number) => strokePath(d, wide + 7) + strokePath(d, wide, LEATHER);

export const drawTrouserBraces = ({ neck: [x, y], k, girth }: PersonMeasurements) =>
  [-1, 1]
    .map(side =>
      strap(
        `M${x + side * 62 * girth} ${y + 30 * k}Q${x + side * 54 * girth} ${y + 96 * k} ${x + side * 78 * girth} ${y + 158 * k}`,
        14 * k,
      ),
    )
    .join('');

export function drawBagAtHip({ neck: [x, y], hip, waist, k, girth }: PersonMeasurements, bag: string): string {
  // The strap ends exactly where the bag's own origin is placed, so both must use this point.
  const [bx, by] = [hip[0] - waist - 26 * k, hip[1] - 26 * k];
  return (
    strap(`M${x + 58 * girth} ${y + 26 * k}Q${x - 6 * k} ${y + 130 * k} ${bx} ${by}`, 11 * k) +
    `<g transform="translate(${bx} ${by}) scale(${k})">${bag}</g>`
  );
}
