/*
 * Holds the formatting and sorting rules for insight figures, free of any component so that they
 * can be tested alone.
 */
import { INSIGHT_METRICS } from '@/constants/insights';
import { formatAmount, formatNumber } from '@/helpers/text/format';
import type { StorylineInsights } from '@/types/insights';

const MISSING = '—';

/**
 * The share is a fraction, so 0.0312 with two digits gives 3.12%. A real 0 gives 0.00% and not the
 * dash.
 */
export const formatPercentage = (share: number | null | undefined, digits: number) =>
  typeof share === 'number' ? `${(share * 100).toFixed(digits)}%` : MISSING;

export function formatMetricValue(key: string, value?: number | null) {
  // An unknown key finds no format and falls through to the plain number.
  switch (INSIGHT_METRICS.find(metric => metric.key === key)?.format) {
    case 'percent':
      return formatPercentage(value, 2);
    case 'money':
      return formatAmount(value ?? 0, 2);
    case 'decimal':
      return typeof value === 'number' ? value.toFixed(1) : MISSING;
    default:
      return formatNumber(value ?? 0);
  }
}

/**
 * The mapping creates a new array, so sorting leaves the input untouched. The sort is stable,
 * which keeps equal sources in their given order.
 */
export const listViewSources = ({ bySource = {} }: StorylineInsights) =>
  Object.entries(bySource)
    .map(([key, seen]) => ({ key, ...seen }))
    .sort((a, b) => (b.impressions ?? 0) - (a.impressions ?? 0));
