import { roundTo } from '@/helpers/text/decimal';

/** Decimal digits are used, because binary rounding would turn 0.29 into 0.28. */
export function truncateToCents(dollars: number) {
  const nearest = roundTo(dollars, 2);
  return Math.max(0, nearest > dollars ? roundTo(nearest - 0.01, 2) : nearest);
}
