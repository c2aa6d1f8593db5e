import type { DateRange } from '@/constants/ledger';

/** What a history can be narrowed to beside its days: lists of choices, each under its own key. */
export interface FilterSection {
  key: string;
  /** A translation key. */
  title: string;
  choices: readonly { key: string; title: string }[];
}

export interface HistoryFilters {
  dateRange: DateRange;
}

export const chosenOf = (filters: HistoryFilters, { key }: FilterSection) =>
  (filters as unknown as Record<string, readonly string[] | undefined>)[key] ?? [];

/** Takes one choice in or out; the newest stands last. */
export function toggled<Filters extends HistoryFilters>(
  filters: Filters,
  section: FilterSection,
  choice: string,
): Filters {
  const chosen = chosenOf(filters, section);
  const next = chosen.includes(choice) ? chosen.filter(one => one !== choice) : [...chosen, choice];
  return { ...filters, [section.key]: next };
}

/** Choices whose names stand together in the table of texts. */
export const choicesOf = (family: string, keys: readonly string[]) =>
  keys.map(key => ({ key, title: `${family}.${key}` }));
