import { type ReactElement, useState } from 'react';
import { globalApi } from '@/helpers/net/api';
import type { Params } from '@/helpers/net/apiTypes';
import { dateRangeParams } from '@/helpers/text/dates';
import { ActiveFilterBar } from './ActiveFilterBar';
import type { FilterSection, HistoryFilters } from './filters';
import { HistoryScreen } from './HistoryScreen';
import { SortFilterModal } from './SortFilterModal';

interface Props<Filters, Item> {
  /** Where the server has it, and the member of its answer that holds the rows. */
  path: string;
  member: string;
  defaultFilters: Filters;
  sections: readonly FilterSection[];
  /** What the chosen filters ask the server for, beside the days. */
  paramsOf: (filters: Filters) => Params;
  emptyText: string;
  renderRow: (item: Item) => ReactElement;
}

/** What happened to somebody's credit, newest first, as far as they want to see it. */
export function CreditHistory<Filters extends HistoryFilters, Item extends { _id: string }>(
  props: Props<Filters, Item>,
) {
  const { defaultFilters, sections, paramsOf, ...screen } = props;
  const [filters, setFilters] = useState(defaultFilters);
  const [isChoosing, setChoosing] = useState(false);
  return (
    <HistoryScreen<Item>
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
    </HistoryScreen>
  );
}
