/*
 * Lets the user choose content type, sort field, direction and period for a list of content
 * statistics. The choices are made on a draft, `wanted`, which the surrounding filter sheet hands
 * to the function inside it along with its setter. The applied filters reach the parent through
 * `onApply`, so its list isn't reloaded on each tap.
 */
import { useTranslation } from 'react-i18next';
import { SingleChoiceButtons } from '@/components/kit/form/ChoiceButtons';
import { FilterSheet } from '@/components/kit/form/FilterSheet';
import { DateRangeFields } from '@/components/wallet/history/DateRangeFields';
import { CONTENT_STATS_PERIOD_OPTIONS, TOP_PERFORMING_TYPE_OPTIONS } from '@/constants/statistics';
import {
  type ContentFilters,
  changeContentPeriodFilter,
  changeContentTypeFilter,
  hasCompletePeriod,
  listContentSortOptions,
} from './contentFilters';

interface Props {
  /**
   * The filters now in force, from which the sheet starts. They aren't changed in place: each
   * choice builds a new object.
   */
  filters: ContentFilters;
  onApply: (filters: ContentFilters) => void;
  onClose: () => void;
}

/**
 * Direction, sort field and dates are independent and simply replace their own property. Type and
 * period go through helpers, because other choices hang on them: the sort options are listed for
 * the wanted type, and the date fields appear for a custom period alone. `hasCompletePeriod` is
 * passed as a function, so the sheet can test the draft itself. Setting the type with a plain
 * spread could leave a sort field that isn't among the options for it.
 */
export function SortSheet({ filters, onApply, onClose }: Props) {
  const { t } = useTranslation();
  return (
    <FilterSheet
      title={t('contentStats.sortModal.title')}
      filters={filters}
      confirmText={t('sortModal.applyFilters')}
      isComplete={hasCompletePeriod}
      onApply={onApply}
      onClose={onClose}
    >
      {(wanted, setWanted) => (
        <>
          <SingleChoiceButtons
            title={t('contentStats.sortModal.contentType')}
            options={TOP_PERFORMING_TYPE_OPTIONS.map(({ value, translationKey }) => ({
              key: value,
              title: t(translationKey),
            }))}
            value={wanted.type}
            onChange={type => setWanted(changeContentTypeFilter(wanted, type))}
          />
          <SingleChoiceButtons
            title={t('contentStats.sortModal.sortBy')}
            options={listContentSortOptions(wanted.type).map(({ value, translationKey }) => ({
              key: value,
              title: t(translationKey),
            }))}
            value={wanted.sortBy}
            onChange={sortBy => setWanted({ ...wanted, sortBy })}
          />
          <SingleChoiceButtons
            inLine
            title={t('sortModal.sortOrder')}
            options={(['desc', 'asc'] as const).map(key => ({ key, title: t(`sortModal.sortOptions.${key}`) }))}
            value={wanted.sortOrder}
            onChange={sortOrder => setWanted({ ...wanted, sortOrder })}
          />
          <SingleChoiceButtons
            title={t('sortModal.contentFrom')}
            options={CONTENT_STATS_PERIOD_OPTIONS.map(key => ({
              key,
              title: t(`sortModal.contentFromOptions.${key}`),
            }))}
            value={wanted.period}
            onChange={period => setWanted(changeContentPeriodFilter(wanted, period))}
          />
          {wanted.period === 'custom' && (
            <DateRangeFields value={wanted.days} onChange={days => setWanted({ ...wanted, days })} />
          )}
        </>
      )}
    </FilterSheet>
  );
}
