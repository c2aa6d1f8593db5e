import { useTranslation } from 'react-i18next';
import { ManyChoices } from '@/components/kit/form/Choices';
import { FilterSheet } from '@/components/kit/form/FilterSheet';
import { DateRangeFields } from './DateRangeFields';
import { chosenOf, type FilterSection, type HistoryFilters, toggled } from './filters';

interface Props<Filters> {
  filters: Filters;
  defaultFilters: Filters;
  sections: readonly FilterSection[];
  onApply: (filters: Filters) => void;
  onClose: () => void;
}

/** Filters a history; takes effect when applied. */
export function SortFilterModal<Filters extends HistoryFilters>({
  filters,
  defaultFilters,
  sections,
  onApply,
  onClose,
}: Props<Filters>) {
  const { t } = useTranslation();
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
            <ManyChoices
              key={section.key}
              title={t(section.title)}
              options={section.choices.map(({ key, title }) => ({ key, title: t(title) }))}
              values={chosenOf(wanted, section)}
              onToggle={choice => setWanted(toggled(wanted, section, choice))}
            />
          ))}
        </>
      )}
    </FilterSheet>
  );
}
