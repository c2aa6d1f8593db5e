import { dateRangeParams } from '@/helpers/text/dates';

export const SORTS = ['createdAt', 'name'] as const;
export const ORDERS = ['asc', 'desc'] as const;
export const PERIODS = ['all', 'today', 'week', 'month', 'year', 'custom'] as const;

/** Sort order, search text and filters for the branches of a chat. */
export interface BranchQuery {
  sortBy: (typeof SORTS)[number];
  sortOrder: (typeof ORDERS)[number];
  period: (typeof PERIODS)[number];
  /** Only the date counts, not the time. Used for a custom date range. */
  startDate: Date;
  endDate: Date;
}

export const newestBranches = (): BranchQuery => ({
  sortBy: 'createdAt',
  sortOrder: 'desc',
  period: 'all',
  startDate: new Date(),
  endDate: new Date(),
});

export const paramsOf = ({ sortBy, sortOrder, period, ...range }: BranchQuery, search: string) => ({
  sortBy,
  sortOrder,
  period,
  search: search || undefined,
  ...(period === 'custom' && dateRangeParams(range)),
});
