import { roundTo } from '@/helpers/text/decimal';

/** Without the parts of a cent, on the digits as people read them: 0.29 stays 0.29. */
export function wholeCents(dollars: number) {
  const nearest = roundTo(dollars, 2);
  return Math.max(0, nearest > dollars ? roundTo(nearest - 0.01, 2) : nearest);
}
