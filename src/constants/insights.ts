/*
 * Describes the metrics of creator insights and the periods they can cover. Each metric has its
 * icon, its number format and whether it can be drawn as a chart; the periods extend those of the
 * general statistics by one for all time.
 */
import type { InsightMetric } from '@/types/insights';
import type { OptionItem } from './options';
import { PERIOD_OPTIONS } from './statistics';

/**
 * The type of `key` rejects unknown metrics, but the compiler doesn't notice if a metric has no
 * row.
 */
interface MetricRow {
  key: InsightMetric;
  icon: string;
  format: 'count' | 'percent' | 'decimal' | 'money';
  chartable: boolean;
}

/**
 * The three ratios, with the formats `percent` and `decimal`, are not chartable; counts and money
 * are.
 */
export const INSIGHT_METRICS: readonly MetricRow[] = [
  { key: 'impressions', icon: 'eye', format: 'count', chartable: true },
  { key: 'feedClicks', icon: 'finger-print', format: 'count', chartable: true },
  { key: 'ctr', icon: 'trending-up', format: 'percent', chartable: false },
  { key: 'playRate', icon: 'play-circle', format: 'percent', chartable: false },
  { key: 'messagesPerChatter', icon: 'pulse', format: 'decimal', chartable: false },
  { key: 'chats', icon: 'chatbubbles', format: 'count', chartable: true },
  { key: 'messages', icon: 'chatbox-ellipses', format: 'count', chartable: true },
  { key: 'likes', icon: 'heart', format: 'count', chartable: true },
  { key: 'saves', icon: 'bookmark', format: 'count', chartable: true },
  { key: 'comments', icon: 'chatbubble', format: 'count', chartable: true },
  { key: 'earnings', icon: 'wallet', format: 'money', chartable: true },
];

/** Values are numbers of days, or "all". */
export const INSIGHT_PERIOD_OPTIONS = [
  ...PERIOD_OPTIONS,
  { value: 'all', translationKey: 'creatorInsight.periods.allTime' },
] as const satisfies OptionItem[];
/**
 * Code must single out "all" before it calculates with a period, because it is text and not a
 * number of days.
 */
export type InsightPeriod = (typeof INSIGHT_PERIOD_OPTIONS)[number]['value'];
