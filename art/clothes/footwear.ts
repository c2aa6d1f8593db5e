/*
 * Draws shoes and the shafts of tall boots in the footwear's own colour, the shaft fitted between
 * knee and ankle.
 */
import { drawFoot, drawPartsWithSharedOutline, fillAndOutlinePath, pointBetween } from '../bodies/limbs';
import type { Point } from '../bodies/pose';
import type { Face } from '../heads/face';
import type { Footwear } from './wear';

const HEEL =
  'M-26 -46C-12 -54 2 -36 18 -22C36 -10 60 -10 68 -3C70 2 66 3 62 3H30C10 0 -6 -18 -18 -24L-21 3H-30L-30 -24C-32 -34 -30 -42 -26 -46Z';

/**
 * A plain shoe borrows the slipper's form, and kinds not named here fall back to the boot.
 */
export const drawShoe = ({ kind, colour }: Footwear): string =>
  kind === 'heel'
    ? fillAndOutlinePath(HEEL, colour)
    : drawFoot(kind === 'trainer' || kind === 'slipper' ? kind : kind === 'shoe' ? 'slipper' : 'boot', colour);

export function drawBootShaft({ footwear }: Face, knee: Point, ankle: Point, thick: number): string {
  if (!footwear || !/^(?:boot|wellington)$/.test(footwear.kind)) return '';
  // The smaller share starts a wellington's shaft nearer the knee than a boot's.
  const [x, y] = pointBetween(knee, ankle, footwear.kind === 'wellington' ? 0.16 : 0.46);
  // Slightly wider than the leg at the top, narrower at the ankle.
  const [r, low] = [thick * 1.12, thick * 0.92];
  return drawPartsWithSharedOutline(
    [`M${x - r} ${y}H${x + r}L${ankle[0] + low} ${ankle[1] + 8}H${ankle[0] - low}Z`],
    footwear.colour,
  );
}
