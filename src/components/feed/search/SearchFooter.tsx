import { ListFooter } from '@/components/kit/lists/ListFooter';
import { useSearch } from './SearchProvider';

/** Below the results of a search: more are on their way, or did not come. */
export function SearchFooter() {
  const { searchData, searchLoadingMore, errorResult, retrySearch } = useSearch();
  return (
    <ListFooter
      list={{
        items: searchData,
        loading: searchLoadingMore ? 'more' : null,
        error: errorResult,
        retry: retrySearch,
      }}
    />
  );
}
