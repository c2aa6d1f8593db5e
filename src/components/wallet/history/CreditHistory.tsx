/*
 * Joins a paged history list with its filters. The filters live here: the chips above the list and
 * the filter dialog both replace them, and each change yields new query parameters for the screen
 * that loads the rows.
 */
import { type ReactElement, useState } from 'react';
import { globalApi } from '@/helpers/net/api';
import type { QueryParams } from '@/helpers/net/apiTypes';
import { dateRangeParams } from '@/helpers/text/dates';
import { ActiveFilterBar } from './ActiveFilterBar';
import type { FilterSection, HistoryFilters } from './creditHistoryFilters';
import { PaymentHistoryScreen } from './PaymentHistoryScreen';
import { SortFilterModal } from './SortFilterModal';

interface Props<Filters, Item> {
  /** Path in the API. */
  path: string;
  /** Field of the response that contains the rows. */
  member: string;
  /**
   * Start value of the filters, also handed to the dialog. Changing this prop after mounting
   * doesn't alter the filters in use.
   */
  defaultFilters: Filters;
  sections: readonly FilterSection[];
  /** Query parameters for the filters, without the dates. */
  paramsOf: (filters: Filters) => QueryParams;
  emptyText: string;
  renderRow: (item: Item) => ReactElement;
}

export function CreditHistory<Filters extends HistoryFilters, Item extends { _id: string }>(
  props: Props<Filters, Item>,
) {
  // The rest, such as path, member and renderRow, passes to the screen untouched. In the query,
  // the result of paramsOf is spread after the dates and would win over a date parameter of the
  // same name.
  const { defaultFilters, sections, paramsOf, ...screen } = props;
  const [filters, setFilters] = useState(defaultFilters);
  // The dialog is mounted only while this is true, so it is built anew from the current filters at
  // each opening.
  const [isChoosing, setChoosing] = useState(false);
  return (
    <PaymentHistoryScreen<Item>
      {...screen}
      client={globalApi}
      params={{ ...dateRangeParams(filters.dateRange), ...paramsOf(filters) }}
      header={<ActiveFilterBar filters={filters} sections={sections} onChange={setFilters} />}
      onFilter={() => setChoosing(true)}
    >
      {isChoosing && (
        <SortFilterModal
          filters={filters}
          defaultFilters={defaultFilters}
          sections={sections}
          onApply={setFilters}
          onClose={() => setChoosing(false)}
        />
      )}
    </PaymentHistoryScreen>
  );
}
