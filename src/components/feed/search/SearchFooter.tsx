/*
 * Feeds the search state into the shared list footer.
 */
import { ListFooter } from '@/components/kit/lists/ListFooter';
import { useSearch } from './SearchProvider';

export function SearchFooter() {
  const { searchData, searchResult, searchLoading, searchLoadingMore, errorResult, retrySearch } = useSearch();
  // A reload shows the footer's loading state if cards are present and another page is known; an
  // empty list does not.
  const isReading = searchLoadingMore || (searchLoading && searchData.length > 0 && searchResult?.hasNextPage);
  return (
    <ListFooter
      list={{
        items: searchData,
        loading: isReading ? 'more' : null,
        error: errorResult,
        retry: retrySearch,
      }}
    />
  );
}
