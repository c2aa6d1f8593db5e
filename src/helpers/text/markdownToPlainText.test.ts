/*
 * Checks message previews and avatar colours together with the helpers for dates, grades, update
 * status and search parameters. Most cases call a helper directly and compare its result with a
 * fixed text. Relative times depend on the clock, so they run in a group with a frozen one, and
 * the real clock returns after each test there. Date ranges are built from local times, so their
 * expected values hold in any time zone.
 */
import { i18n } from '@/config/i18n';
import { dateRangeLabel, dateRangeParams, formatDate, momentGMT8, timeAgo } from '@/helpers/text/dates';
import { getEngagementDepth, getReplayability, getUpdateStatus } from '@/helpers/text/grades';
import { findContentFromOptionFromParam, findSortOptionFromParam } from '../flow/searchParams';
import { getAvatarColor, messagePreviewText } from './markdownToPlainText';

it('converts a message to a plain text preview of one line', () => {
  // The stage direction spans a line break and becomes a space, the picture vanishes, and the link
  // leaves its word "opens".
  const text = '# The **gate**\n<t>thinks\nhard</t>![map](a.png)<b>[opens](b)</b><br/>~slowly~ `now`';
  expect(messagePreviewText(text)).toBe('The gate opens slowly now');
  expect(messagePreviewText(undefined)).toBe('');
});

const SECOND = 1000;
const HOUR = 3600 * SECOND;
const DAY = 24 * HOUR;

describe('with a fixed current time', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date('2026-03-10T18:30:00Z') }));
  afterEach(() => jest.useRealTimers());

  // Times are rounded to the nearest unit, not cut off: 90 seconds give 2m, and 6 days 13 hours
  // give 1w. A time in the future counts as 0s. After 31 days a date replaces the age, with the
  // year if it differs from the current one.
  it.each([
    [-5 * SECOND, '0s ago'],
    [59 * SECOND, '59s ago'],
    [60 * SECOND, '1m ago'],
    [90 * SECOND, '2m ago'],
    [59.5 * 60 * SECOND, '1h ago'],
    [23 * HOUR + 40 * 60 * SECOND, '1d ago'],
    [6 * DAY + 13 * HOUR, '1w ago'],
    [31 * DAY, '4w ago'],
    [32 * DAY, 'Feb 6'],
    [350 * DAY, 'Mar 25, 2025'],
  ])('shows a time %i ms ago as %s', (age, expected) => {
    // The table holds ages instead of dates because it is built before the clock is frozen.
    expect(timeAgo(Date.now() - age)).toBe(expected);
  });

  it('returns an empty text for an invalid date', () => {
    expect([timeAgo(null), timeAgo('soon')]).toEqual(['', '']);
  });

  it('returns leaderboard dates in UTC+8', () => {
    // 18:30 UTC plus 8 hours is 02:30 on the next day.
    expect(momentGMT8().format('YYYY-MM-DD HH:mm')).toBe('2026-03-11 02:30');
  });
});

it('formats a date range, and requests whole days', () => {
  const startDate = new Date(2025, 0, 5, 13);
  const endDate = new Date(2025, 1, 1, 9);
  // Returns the key itself, so the expected label contains "transaction.toDate" in place of a
  // translation.
  const t = (key: string) => key;
  expect(dateRangeLabel({ startDate, endDate }, t)).toBe('05 Jan 2025 - 01 Feb 2025');
  expect(dateRangeLabel({ endDate }, t)).toBe('transaction.toDate 01 Feb 2025');
  expect(dateRangeLabel({}, t)).toBe('');
  expect(dateRangeParams({ startDate, endDate })).toEqual({
    startDate: new Date(2025, 0, 5).toISOString(),
    endDate: new Date(2025, 1, 1, 23, 59, 59, 999).toISOString(),
  });
});

it('grades engagement and replayability at their thresholds', () => {
  const labels = [getEngagementDepth(40), getEngagementDepth(39.9), getReplayability(2), getReplayability(0)];
  expect(labels.map(grade => grade.label.replace('stats.', ''))).toEqual([
    'engagementModerate',
    'engagementLow',
    'replayabilityGodlike',
    'replayabilityNoData',
  ]);
});

// A deleted current version gives "unknown" even though the version numbers match.
it.each([
  [{ version: 2 }, { version: 2 }, 'latest'],
  [{ version: 1 }, { version: 2 }, 'outdated'],
  [{ version: 2 }, { version: 2, deleted: true }, 'unknown'],
  [undefined, undefined, 'unknown'],
])('determines the update status of the snapshot %j against the current version %j', (snapshot, current, expected) => {
  expect(getUpdateStatus(snapshot, current).updateStatus).toBe(expected);
});

it('chooses an avatar colour by name, or by index without a name', () => {
  // The character codes of "Ann" add up to 65 + 110 + 110 = 285. With six colours, 285 % 6 = 3,
  // and the index 5 is ignored because there is a name.
  expect(getAvatarColor('Ann', 5)).toBe(getAvatarColor('', 3));
  expect(getAvatarColor('', 7)).toBe(getAvatarColor('', 1));
});

it('returns the search option for a URL parameter, or the default one', () => {
  expect(findSortOptionFromParam('calendarMessageCount')).toBe('Trending Messages');
  // "toString" exists on every plain object, so a lookup that accepted inherited keys would not
  // reach the default.
  expect(findSortOptionFromParam('toString')).toBe('Relevance');
  expect(findContentFromOptionFromParam('week')).toBe('Last Week');
  expect(findContentFromOptionFromParam(undefined)).toBe('All Time');
});

it('keeps dates left-to-right in right-to-left languages', () => {
  const direction = jest.spyOn(i18n, 'dir').mockReturnValue('rtl');
  // The invisible characters isolate the date as left-to-right text.
  expect(formatDate(new Date(2027, 0, 1), 'DD MMM YYYY')).toBe('\u206601 Jan 2027\u2069');
  direction.mockRestore();
  expect(formatDate(new Date(2027, 0, 1), 'DD MMM YYYY')).toBe('01 Jan 2027');
});
