/*
 * Turns engagement data into chart points, a total and the latest value, for one kind of
 * engagement or for all together, and formats the amounts. Both the summary and the formatting
 * read amounts through `amountOf`, so a missing one counts as 0 in either.
 */
import { parseAmount } from '@/helpers/text/decimal';
import { formatNumber } from '@/helpers/text/format';
import type { EngagementBreakdown, EngagementKind, EngagementTrends } from '@/types/statistics';

/**
 * `|| 0` also replaces NaN, which `??` would let through into the sums.
 */
const amountOf = (breakdown: EngagementBreakdown | undefined, kind: EngagementKind) =>
  parseAmount(breakdown?.[kind]) || 0;

export function summarizeEngagement({ trends = [], breakdown }: EngagementTrends, kind: EngagementKind | null) {
  // Uses the day's overall value when no kind is selected, or when the day has no breakdown to
  // take the kind from.
  const points = trends.map(({ value, label, breakdown: parts }) => ({
    label,
    value: kind && parts ? amountOf(parts, kind) : value,
  }));
  // The default covers points without a value. Without it one such day would turn the sum into
  // NaN.
  const sum = points.reduce((total, { value = 0 }) => total + value, 0);
  return {
    points,
    // A user who was active on several days counts once, so the days can't be added up.
    total: kind === 'users' && breakdown ? amountOf(breakdown, kind) : sum,
    last: points.at(-1)?.value ?? 0,
  };
}

/**
 * Fixes four decimals before formatting, so 1.5 is passed on as "1.5000".
 */
export const formatFourDecimals = (amount: number) => formatNumber(amount.toFixed(4));

export const formatEngagementAmount = (
  breakdown: EngagementBreakdown | undefined,
  kind: EngagementKind,
  isMoney: boolean,
) => (isMoney ? formatFourDecimals(amountOf(breakdown, kind)) : formatNumber(amountOf(breakdown, kind)));
