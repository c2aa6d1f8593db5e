/*
 * Checks how the chosen filters become request parameters and how a change of type or period
 * clears the fields that depend on it. A fixed current time goes into the conversion, so the
 * results do not depend on the day of the run. Expected dates are calculated with dayjs in local
 * time, so they hold in every time zone.
 */
import dayjs from 'dayjs';
import {
  changeEarningsEntryType,
  changeEarningsPeriod,
  createEarningsHistoryParams,
  DEFAULT_EARNINGS_FILTERS,
  type EarningsHistoryFilters,
} from './earningsHistoryFilters';

/**
 * An afternoon in the middle of a month, so that rounding down to the day and to the month gives
 * different results, neither equal to the time itself.
 */
const NOW = dayjs('2026-05-13T15:30:00').toDate();
/**
 * Leaves out the two parameters that are sent with every request, and those that are undefined, so
 * that each case lists only what its change adds.
 */
const asked = (changes: Partial<EarningsHistoryFilters>) => {
  const { sort, balanceTypes, ...rest } = createEarningsHistoryParams({ ...DEFAULT_EARNINGS_FILTERS, ...changes }, NOW);
  return Object.fromEntries(Object.entries(rest).filter(([, value]) => value !== undefined));
};
const start = (day: string) => dayjs(day).startOf('day').toISOString();

test('sends the selected filters, with periods in whole local days', () => {
  expect(createEarningsHistoryParams(DEFAULT_EARNINGS_FILTERS, NOW)).toMatchObject({
    sort: 'desc',
    balanceTypes: ['earnings'],
  });
  expect(asked({})).toEqual({});
  expect(asked({ type: 'tip-receive' })).toEqual({ purposeTypes: ['tip-receive'] });
  // The type "status" without a chosen status adds no parameter.
  expect(asked({ type: 'status' })).toEqual({});
  expect(asked({ type: 'status', status: 'pending' })).toEqual({ payoutStatus: 'pending' });
  expect(asked({ period: 'today' })).toEqual({ startDate: start('2026-05-13') });
  expect(asked({ period: 'month' })).toEqual({ startDate: start('2026-05-01') });
  const [startDate, endDate] = ['2026-02-03', '2026-02-04'].map(day => dayjs(day).toDate()) as [Date, Date];
  expect(asked({ period: 'custom', dateRange: { startDate, endDate } })).toEqual({
    startDate: start('2026-02-03'),
    endDate: dayjs('2026-02-04').endOf('day').toISOString(),
  });
});

test('resets the status and the dates when the selected type or period does not use them', () => {
  const dateRange = { startDate: NOW, endDate: NOW };
  const chosen: EarningsHistoryFilters = {
    ...DEFAULT_EARNINGS_FILTERS,
    type: 'status',
    status: 'pending',
    period: 'custom',
    dateRange,
  };
  expect(changeEarningsEntryType(chosen, 'transfer')).toMatchObject({ type: 'transfer', status: '' });
  expect(changeEarningsPeriod(chosen, 'week').dateRange).toEqual({ startDate: null, endDate: null });
  // Compares by identity: the range must be the same object, not an equal copy.
  expect(changeEarningsPeriod(chosen, 'custom').dateRange).toBe(dateRange);
});
