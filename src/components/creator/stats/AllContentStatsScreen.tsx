/*
 * Shows the creator's content statistics as ranked rows, loaded a page at a time within the shared
 * list screen. The applied filters feed both the list's key and its request, so applying others in
 * the sorting sheet asks for a different list. The sign-in text is handed to the list screen, and
 * no request is enabled until a user id is known.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { EmptyListMessage } from '@/components/kit/EmptyListMessage';
import { ListScreen } from '@/components/kit/lists/ListScreen';
import { usePagedList } from '@/components/kit/lists/usePagedList';
import { Spinner } from '@/components/kit/Spinner';
import { PAGE_SIZE_MD } from '@/constants/lists';
import { globalApi } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import type { ContentStats } from '@/types/statistics';
import { ContentStatsRow } from './ContentStatsRow';
import { type ContentFilters, createContentStatsParams, DEFAULT_CONTENT_STATS_FILTERS } from './contentFilters';
import { SortSheet } from './SortSheet';

export function AllContentStatsScreen() {
  const { t } = useTranslation();
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const [filters, setFilters] = useState<ContentFilters>(DEFAULT_CONTENT_STATS_FILTERS);
  // The sheet is mounted just while this is true, so each opening starts from the applied filters,
  // without leftovers from an abandoned choice.
  const [isSorting, setSorting] = useState(false);
  const list = usePagedList<ContentStats>({
    key: `${userId} ${JSON.stringify(filters)}`,
    enabled: userId !== undefined,
    // `next` is the offset for the following page, and undefined marks the end: 20 items at offset
    // 40 give 60 if the server reports more.
    async load(offset = 0, signal) {
      const params = { ...createContentStatsParams(filters), limit: PAGE_SIZE_MD, offset };
      const { items = [], hasMore = false } =
        (await globalApi.get('creator-stats/all-content', { params, signal })).data ?? {};
      return { items, next: hasMore ? offset + items.length : undefined };
    },
  });
  // A row takes its kind from the item, then from the filter, and under "all" falls back to a
  // storyline. Ranks run on across pages, so index 20 is rank 21.
  return (
    <ListScreen
      list={list}
      title={t('stats.content.allContentStats')}
      signInText={t('creation.loginToView')}
      filterLabel={t('contentStats.openFilters')}
      onFilter={() => setSorting(true)}
      renderRow={(item, index) => (
        <ContentStatsRow
          item={item}
          kind={item.contentType ?? (filters.type === 'all' ? 'storyline' : filters.type)}
          rank={index + 1}
        />
      )}
      waiting={<Spinner alone size="large" />}
      empty={<EmptyListMessage icon={['ion', 'document-outline']} text={t('topPerforming.noContent')} />}
    >
      {isSorting && <SortSheet filters={filters} onApply={setFilters} onClose={() => setSorting(false)} />}
    </ListScreen>
  );
}
