/*
 * Checks the rules behind the statistics screens: filter changes, request parameters, engagement
 * totals and number formats. The functions are called directly with small fixed inputs, so nothing
 * is rendered or requested.
 */
import dayjs from 'dayjs';
import { formatRecentDays } from '../StatsPeriodPicker';
import {
  changeContentPeriodFilter,
  changeContentTypeFilter,
  createContentStatsParams,
  DEFAULT_CONTENT_STATS_FILTERS,
  hasCompletePeriod,
} from './contentFilters';
import { summarizeEngagement } from './engagement';
import { formatMillions, formatSignedDifference, getTrendAppearance } from './metricFormat';

test('requests a custom period in whole local days, once it has a start and an end', () => {
  const custom = changeContentPeriodFilter(DEFAULT_CONTENT_STATS_FILTERS, 'custom');
  // Months count from 0, so this is 1 March at 15:00. The odd hour shows that the start is moved
  // back to midnight.
  const from = new Date(2026, 2, 1, 15);
  expect(hasCompletePeriod({ ...custom, days: { startDate: from, endDate: null } })).toBe(false);
  const whole = { ...custom, days: { startDate: from, endDate: new Date(2026, 2, 3) } };
  expect(hasCompletePeriod(whole)).toBe(true);
  // The last day counts in full: its end is 23:59:59.999. Expected values are built from local
  // dates, so the test holds in any time zone.
  expect(createContentStatsParams(whole)).toEqual({
    type: 'storyline',
    sortBy: 'chatCount',
    sortOrder: 'desc',
    dateFrom: new Date(2026, 2, 1).toISOString(),
    dateTo: new Date(2026, 2, 3, 23, 59, 59, 999).toISOString(),
  });
  // `whole` still carries its days here, so these lines show that they don't leak into the request
  // once another period is chosen.
  expect(createContentStatsParams(changeContentPeriodFilter(whole, 'week'))).toMatchObject({ period: 7 });
  expect(createContentStatsParams(changeContentPeriodFilter(whole, 'all'))).not.toHaveProperty('dateFrom');
});

test('replaces the sort order when it does not apply to the selected content type', () => {
  // "likeCount" differs from both defaults, so a reset can be told from a value that was kept.
  const voices = changeContentTypeFilter({ ...DEFAULT_CONTENT_STATS_FILTERS, sortBy: 'likeCount' }, 'voice');
  expect(voices.sortBy).toBe('voiceUsage');
  expect(changeContentTypeFilter(voices, 'all').sortBy).toBe('chatCount');
  expect(changeContentTypeFilter({ ...DEFAULT_CONTENT_STATS_FILTERS, sortBy: 'likeCount' }, 'character').sortBy).toBe(
    'likeCount',
  );
});

test('sums up daily engagement by the selected kind without counting users twice', () => {
  // The day's value of 5 matches none of its parts, which reveals whether a sum used the overall
  // value or the breakdown. Earnings come as decimal objects, as `parseAmount` must read them.
  const day = (users: number, earnings: string) => ({
    value: 5,
    label: 'Mar 1',
    breakdown: { users, earnings: { $numberDecimal: earnings } },
  });
  const trends = { trends: [day(2, '0.5'), day(3, '1')], breakdown: { users: 4 } };
  const sums = (kind: Parameters<typeof summarizeEngagement>[1]) => {
    const { total, last } = summarizeEngagement(trends, kind);
    return [total, last];
  };
  // Pairs of total and last value. No kind: 5 + 5 = 10. Earnings: 0.5 + 1 = 1.5. Users: 4 from the
  // overall breakdown, not 2 + 3 = 5, while the last day still gives 3. Likes appear nowhere and
  // give 0.
  expect([sums(null), sums('earnings'), sums('users'), sums('likes')]).toEqual([
    [10, 5],
    [1.5, 1],
    [4, 3],
    [0, 0],
  ]);
  expect(summarizeEngagement({}, null)).toEqual({ points: [], total: 0, last: 0 });
});

test('formats trends, differences, large numbers and recent periods', () => {
  expect([12.34, -5, 0].map(trend => [getTrendAppearance(trend).text, getTrendAppearance(trend).icon])).toEqual([
    ['12.3%', 'trending-up'],
    ['5.0%', 'trending-down'],
    ['0.0%', 'remove'],
  ]);
  expect([
    formatSignedDifference(0),
    formatSignedDifference(-1234),
    formatMillions(1_048_576),
    formatMillions(0),
  ]).toEqual(['+0', '-1,234', '1.05M', '0']);
  // The end day is included: 25 February to 3 March is 7 days in 2025, and 17 December to 15
  // January is 30, across the turn of the year.
  expect([formatRecentDays(7, dayjs('2025-03-03')), formatRecentDays(30, dayjs('2025-01-15'))]).toEqual([
    '02.25 – 03.03',
    '12.17 – 01.15',
  ]);
});
