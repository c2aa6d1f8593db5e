/*
 * Holds the rules for filtering content statistics: the defaults, what else changes when a type or
 * period is picked, and the translation into request parameters. The change functions return new
 * filter objects and leave their input untouched. Check `hasCompletePeriod` before building
 * parameters, since a custom period can lack a start or an end.
 */
import type { DateRange } from '@/constants/ledger';
import {
  type CONTENT_STATS_PERIOD_OPTIONS,
  TOP_PERFORMING_SORT_BY_OPTIONS,
  type TOP_PERFORMING_TYPE_OPTIONS,
  TOP_PERFORMING_VOICE_SORT_BY_OPTIONS,
} from '@/constants/statistics';
import { dateRangeParams } from '@/helpers/text/dates';

type ContentType = (typeof TOP_PERFORMING_TYPE_OPTIONS)[number]['value'];

export interface ContentFilters {
  type: ContentType;
  /**
   * The type allows any criterion with any content type; `changeContentTypeFilter` is what keeps
   * the two matched.
   */
  sortBy: (typeof TOP_PERFORMING_SORT_BY_OPTIONS | typeof TOP_PERFORMING_VOICE_SORT_BY_OPTIONS)[number]['value'];
  sortOrder: 'desc' | 'asc';
  period: (typeof CONTENT_STATS_PERIOD_OPTIONS)[number];
  /** Used only with the period "custom". */
  days: DateRange;
}

const NO_DAYS: DateRange = { startDate: null, endDate: null };

export const DEFAULT_CONTENT_STATS_FILTERS: ContentFilters = {
  type: 'storyline',
  sortBy: 'chatCount',
  sortOrder: 'desc',
  period: 'all',
  days: NO_DAYS,
};

export const listContentSortOptions = (type: ContentType) =>
  type === 'voice' ? TOP_PERFORMING_VOICE_SORT_BY_OPTIONS : TOP_PERFORMING_SORT_BY_OPTIONS;

/** Voices have other sort criteria, so changing the type may reset the sorting. */
export function changeContentTypeFilter(filters: ContentFilters, type: ContentType): ContentFilters {
  const wasVoice = filters.type === 'voice';
  const isVoice = type === 'voice';
  // Sorting is reset only on crossing between voice and the other types. From storyline to
  // character "likeCount" stays; from storyline to voice it becomes "voiceUsage". Spreading
  // `false` adds nothing.
  return { ...filters, type, ...(wasVoice !== isVoice && { sortBy: isVoice ? 'voiceUsage' : 'chatCount' }) };
}

/**
 * Leaving "custom" clears the chosen days, so picking it again later starts with an empty range.
 */
export const changeContentPeriodFilter = (
  filters: ContentFilters,
  period: ContentFilters['period'],
): ContentFilters => ({
  ...filters,
  period,
  days: period === 'custom' ? filters.days : NO_DAYS,
});

export const hasCompletePeriod = ({ period, days }: ContentFilters) =>
  period !== 'custom' || Boolean(days.startDate && days.endDate);

/**
 * Length in days of each named period. A new period option needs an entry here, or its own case
 * below like "custom" and "all".
 */
const DAYS = { week: 7, month: 30, '90days': 90 } as const;

export function createContentStatsParams({ type, sortBy, sortOrder, period, days }: ContentFilters) {
  const { startDate: dateFrom, endDate: dateTo } = dateRangeParams(days);
  // Three forms: "custom" sends both dates, "all" sends no limit, and a named period sends its
  // days, so "week" gives `{ period: 7 }`.
  const span = period === 'custom' ? { dateFrom, dateTo } : period === 'all' ? {} : { period: DAYS[period] };
  return { type, sortBy, sortOrder, ...span };
}
