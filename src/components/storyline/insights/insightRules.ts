import { INSIGHT_METRICS } from '@/constants/insights';
import { formatAmount, formatNumber } from '@/helpers/text/format';
import type { InsightMetric, StorylineInsights } from '@/types/insights';

const MISSING = '—';

export const formatShare = (share: number | null | undefined, digits: number) =>
  typeof share === 'number' ? `${(share * 100).toFixed(digits)}%` : MISSING;

export function formatMetricValue(key: string, value?: number | null) {
  switch (INSIGHT_METRICS.find(metric => metric.key === key)?.format) {
    case 'percent':
      return formatShare(value, 2);
    case 'money':
      return formatAmount(value ?? 0, 2);
    case 'decimal':
      return typeof value === 'number' ? value.toFixed(1) : MISSING;
    default:
      return formatNumber(value ?? 0);
  }
}

/** Between two points at least, so that a finger meets one of them. */
const NARROWEST = 44;

/** What the chart draws, and how wide: a long series is wider than the screen. */
export function chartOf(series: StorylineInsights['series'] = [], metric: InsightMetric, available: number) {
  const data = series.map(point => ({ value: Number(point[metric]) || 0, label: point.label }));
  const gaps = data.length - 1;
  const spacing = Math.max(NARROWEST, gaps > 0 ? (available - 60) / gaps : available - 60);
  return {
    data,
    spacing,
    width: gaps > 0 ? Math.round(spacing * gaps + 70) : available,
    hasValues: data.some(({ value }) => value > 0),
  };
}

/** The places where a story was shown, the most seen first. */
export const sourcesOf = ({ bySource = {} }: StorylineInsights) =>
  Object.entries(bySource)
    .map(([key, seen]) => ({ key, ...seen }))
    .sort((a, b) => (b.impressions ?? 0) - (a.impressions ?? 0));
