/*
 * Defines the filters of the earnings history, their choices and their translation into request
 * parameters. The option lists are also the source of the filter types, so a new option widens the
 * type by itself. The change functions return new objects and clear the status or the dates when
 * the new choice does not use them. The conversion checks type and period once more, so leftover
 * values in such fields do not reach the request.
 */
import dayjs from 'dayjs';
import type { DateRange } from '@/constants/ledger';
import type { SORT_MODAL_PERIOD_OPTIONS } from '@/constants/statistics';
import type { QueryParams } from '@/helpers/net/apiTypes';
import { dateRangeParams } from '@/helpers/text/dates';
import type { PayoutStatus } from '@/types/payout';

/** The type "status" selects payouts, which are filtered by their status. */
export const EARNINGS_ENTRY_TYPES = [
  { value: '', translationKey: 'sortModal.allTypes' },
  { value: 'storyline-commission', translationKey: 'withdrawalHistory.filter.storyline' },
  { value: 'referral-commission', translationKey: 'withdrawalHistory.filter.referral' },
  { value: 'partner-commission', translationKey: 'withdrawalHistory.filter.partner' },
  { value: 'tip-receive', translationKey: 'tips.tipsReceived' },
  { value: 'transfer', translationKey: 'withdrawalHistory.filter.transfer' },
  { value: 'add-balance', translationKey: 'withdrawalHistory.filter.addBalance' },
  { value: 'deduct-balance', translationKey: 'withdrawalHistory.filter.deductBalance' },
  { value: 'status', translationKey: 'withdrawalHistory.filter.status' },
] as const;

/**
 * "as const" keeps the literal values from which the filter type is derived, while "satisfies"
 * makes the compiler reject a value that is no payout status.
 */
export const PAYOUT_STATUSES = [
  { value: '', translationKey: 'sortModal.allStatuses' },
  { value: 'pending', translationKey: 'withdrawal.status.pending' },
  { value: 'approved', translationKey: 'withdrawal.status.approved' },
  { value: 'rejected', translationKey: 'withdrawal.status.rejected' },
] as const satisfies readonly { value: PayoutStatus | ''; translationKey: string }[];

export type EarningsPeriod = (typeof SORT_MODAL_PERIOD_OPTIONS)[number];

export interface EarningsHistoryFilters {
  /** Empty for all types. */
  type: (typeof EARNINGS_ENTRY_TYPES)[number]['value'];
  /** Status of payouts, if the type is "status"; empty for all. */
  status: (typeof PAYOUT_STATUSES)[number]['value'];
  sortOrder: 'desc' | 'asc';
  period: EarningsPeriod;
  /** Used with the period "custom"; either end may be missing. */
  dateRange: DateRange;
}

/**
 * Both ends open, so time sets no limit. The object is shared by the defaults and by each reset,
 * so it must not be changed in place.
 */
const ALWAYS: DateRange = { startDate: null, endDate: null };

export const DEFAULT_EARNINGS_FILTERS: EarningsHistoryFilters = {
  type: '',
  status: '',
  sortOrder: 'desc',
  period: 'all',
  dateRange: ALWAYS,
};

function computeDateRange({ period, dateRange }: EarningsHistoryFilters, now: Date): DateRange {
  if (period === 'custom') return dateRange;
  if (period === 'all') return ALWAYS;
  // dayjs has no unit "today". The other periods go to startOf under their own names, so a new
  // period must be a dayjs unit or get its own case above.
  const unit = period === 'today' ? 'day' : period;
  // The end stays open. For "month" in the middle of a month, the range starts at local midnight
  // on the first.
  return { startDate: dayjs(now).startOf(unit).toDate(), endDate: null };
}

/**
 * The default time is read anew at each call. As the periods are rounded down to a whole day or
 * more, calls on the same day still give the same start date.
 */
export function createEarningsHistoryParams(filters: EarningsHistoryFilters, now = new Date()): QueryParams {
  // The type "status" is not sent as a purpose type; it only allows the payout status to be sent.
  // If the type or status is not chosen, the spread adds no key.
  const { type, status, sortOrder } = filters;
  return {
    sort: sortOrder,
    balanceTypes: ['earnings'],
    ...dateRangeParams(computeDateRange(filters, now)),
    ...(type === 'status' ? status && { payoutStatus: status } : type && { purposeTypes: [type] }),
  };
}

/**
 * Keeps the chosen status only when the new type is "status".
 */
export const changeEarningsEntryType = (
  filters: EarningsHistoryFilters,
  type: EarningsHistoryFilters['type'],
): EarningsHistoryFilters => ({
  ...filters,
  type,
  status: type === 'status' ? filters.status : '',
});

/**
 * Choosing "custom" again keeps the dates already picked; another period clears them.
 */
export const changeEarningsPeriod = (
  filters: EarningsHistoryFilters,
  period: EarningsPeriod,
): EarningsHistoryFilters => ({
  ...filters,
  period,
  dateRange: period === 'custom' ? filters.dateRange : ALWAYS,
});
