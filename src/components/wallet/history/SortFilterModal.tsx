/*
 * Lets the user edit a history's date range and choice lists inside a FilterSheet. The sheet hands
 * its render function the filters being edited and a setter; each control builds a new filters
 * object from them, and `onApply` goes to the sheet rather than to the controls.
 */
import { useTranslation } from 'react-i18next';
import { MultipleChoiceButtons } from '@/components/kit/form/ChoiceButtons';
import { FilterSheet } from '@/components/kit/form/FilterSheet';
import {
  type FilterSection,
  type HistoryFilters,
  selectedFilterOptions,
  toggleFilterOption,
} from './creditHistoryFilters';
import { DateRangeFields } from './DateRangeFields';

interface Props<Filters> {
  filters: Filters;
  /**
   * Passed to the sheet as its `cleared` value.
   */
  defaultFilters: Filters;
  sections: readonly FilterSection[];
  onApply: (filters: Filters) => void;
  onClose: () => void;
}

export function SortFilterModal<Filters extends HistoryFilters>({
  filters,
  defaultFilters,
  sections,
  onApply,
  onClose,
}: Props<Filters>) {
  const { t } = useTranslation();
  // Section and option titles arrive as translation keys and are translated here. Option keys stay
  // untranslated, because those are what the filters store.
  return (
    <FilterSheet
      title={t('transaction.filter.title')}
      filters={filters}
      cleared={defaultFilters}
      onApply={onApply}
      onClose={onClose}
    >
      {(wanted, setWanted) => (
        <>
          <DateRangeFields value={wanted.dateRange} onChange={dateRange => setWanted({ ...wanted, dateRange })} />
          {sections.map(section => (
            <MultipleChoiceButtons
              key={section.key}
              title={t(section.title)}
              options={section.choices.map(({ key, title }) => ({ key, title: t(title) }))}
              values={selectedFilterOptions(wanted, section)}
              onToggle={choice => setWanted(toggleFilterOption(wanted, section, choice))}
            />
          ))}
        </>
      )}
    </FilterSheet>
  );
}
