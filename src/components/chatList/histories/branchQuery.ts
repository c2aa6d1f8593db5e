/*
 * Defines what branches can be sorted and filtered by, the query to start with, and its
 * translation into request parameters.
 */
import { dateRangeParams } from '@/helpers/text/dates';

export const BRANCH_SORT_FIELDS = ['createdAt', 'name'] as const;
export const BRANCH_SORT_DIRECTIONS = ['asc', 'desc'] as const;
export const BRANCH_DATE_PERIODS = ['all', 'today', 'week', 'month', 'year', 'custom'] as const;

export interface BranchQuery {
  sortBy: (typeof BRANCH_SORT_FIELDS)[number];
  sortOrder: (typeof BRANCH_SORT_DIRECTIONS)[number];
  period: (typeof BRANCH_DATE_PERIODS)[number];
  /** First day of a custom date range; the time of day is ignored. */
  startDate: Date;
  endDate: Date;
}

/**
 * A function, so that both dates are taken when a query is created and not when the module loads.
 */
export const createDefaultBranchQuery = (): BranchQuery => ({
  sortBy: 'createdAt',
  sortOrder: 'desc',
  period: 'all',
  startDate: new Date(),
  endDate: new Date(),
});

/**
 * Dates are sent for a custom period alone; otherwise the spread of `false` adds nothing. An empty
 * search becomes undefined, which `JSON.stringify` leaves out of the list key.
 */
export const createBranchRequestParams = ({ sortBy, sortOrder, period, ...range }: BranchQuery, search: string) => ({
  sortBy,
  sortOrder,
  period,
  search: search || undefined,
  ...(period === 'custom' && dateRangeParams(range)),
});
