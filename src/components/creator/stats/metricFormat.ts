/*
 * Formats creator metrics for display: trends with icon and colour, signed differences and token
 * counts in millions. The functions are pure, and `EMPTY_METRIC` supplies zeros where a metric is
 * absent.
 */
import { palette } from '@/constants/palette';
import { formatNumber } from '@/helpers/text/format';
import type { CreatorMetric } from '@/types/statistics';

const TOKENS_PER_MILLION = 1_000_000;

export const EMPTY_METRIC: CreatorMetric = { total: 0, currentMonth: 0, previousMonth: 0, trend: 0, difference: 0 };

/** The trend's number has no sign: icon and colour show the direction. */
export function getTrendAppearance(trend: number) {
  // The direction is taken from the unrounded trend: 0.04 reads "0.0%" yet still gets the upward
  // icon.
  const text = `${Math.abs(trend).toFixed(1)}%`;
  if (trend > 0) return { text, icon: 'trending-up', color: palette.green[650] } as const;
  if (trend < 0) return { text, icon: 'trending-down', color: palette.red[425] } as const;
  return { text, icon: 'remove', color: palette.blueGray[400] } as const;
}

/**
 * Only the plus is added here, also for 0; a negative number brings its own minus.
 */
export const formatSignedDifference = (difference: number) =>
  `${difference >= 0 ? '+' : ''}${formatNumber(difference)}`;

/**
 * Zero and below give a plain "0" without the unit.
 */
export const formatMillions = (tokens: number) => (tokens > 0 ? `${(tokens / TOKENS_PER_MILLION).toFixed(2)}M` : '0');
