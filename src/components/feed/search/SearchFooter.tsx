import { ListFooter } from '@/components/kit/lists/ListFooter';
import { useSearch } from './SearchProvider';

/** Below the results of a search: more are on their way, or did not come. */
export function SearchFooter() {
  const { searchData, searchResult, searchLoading, searchLoadingMore, errorResult, retrySearch } = useSearch();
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
