/*
 * Describes filter sections and reads or toggles the options chosen in them. A section's key names
 * the field of the filters object that holds its choices, so the same functions serve any set of
 * sections.
 */
import type { DateRange } from '@/constants/ledger';

export interface FilterSection {
  key: string;
  /** A translation key. */
  title: string;
  choices: readonly { key: string; title: string }[];
}

export interface HistoryFilters {
  dateRange: DateRange;
}

/**
 * A field that is not set reads as no choices.
 */
export const selectedFilterOptions = (filters: HistoryFilters, { key }: FilterSection) =>
  (filters as unknown as Record<string, readonly string[] | undefined>)[key] ?? [];

export function toggleFilterOption<Filters extends HistoryFilters>(
  filters: Filters,
  section: FilterSection,
  choice: string,
): Filters {
  const chosen = selectedFilterOptions(filters, section);
  // Builds a new array and leaves the old filters untouched. Toggling 'a' in ['a', 'b'] gives
  // ['b']; toggling it again gives ['b', 'a'].
  const next = chosen.includes(choice) ? chosen.filter(one => one !== choice) : [...chosen, choice];
  return { ...filters, [section.key]: next };
}

/** `family` is the prefix that the options' translation keys share. */
export const createFilterOptions = (family: string, keys: readonly string[]) =>
  keys.map(key => ({ key, title: `${family}.${key}` }));
