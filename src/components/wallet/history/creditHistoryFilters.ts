import type { DateRange } from '@/constants/ledger';

/** A group of options for filtering a history. */
export interface FilterSection {
  key: string;
  /** A translation key. */
  title: string;
  choices: readonly { key: string; title: string }[];
}

export interface HistoryFilters {
  dateRange: DateRange;
}

export const selectedFilterOptions = (filters: HistoryFilters, { key }: FilterSection) =>
  (filters as unknown as Record<string, readonly string[] | undefined>)[key] ?? [];

/** Adds or removes an option; new ones are added at the end. */
export function toggleFilterOption<Filters extends HistoryFilters>(
  filters: Filters,
  section: FilterSection,
  choice: string,
): Filters {
  const chosen = selectedFilterOptions(filters, section);
  const next = chosen.includes(choice) ? chosen.filter(one => one !== choice) : [...chosen, choice];
  return { ...filters, [section.key]: next };
}

/** Options whose translation keys have the same prefix. */
export const createFilterOptions = (family: string, keys: readonly string[]) =>
  keys.map(key => ({ key, title: `${family}.${key}` }));
