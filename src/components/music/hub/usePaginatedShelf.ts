import { usePagedList } from '@/components/kit/lists/usePagedList';

const PAGE_SIZE = 12;

interface Options<Item> {
  /** Identifies the response that contained the first page. A new key resets the list. */
  key: string;
  first: readonly Item[];
  load: (params: { page: number; pageSize: number }, signal: AbortSignal) => Promise<readonly Item[] | undefined>;
  idOf: (item: Item) => string;
}

/** Paged list whose first page was loaded together with other sections. */
export function usePaginatedShelf<Item>({ key, first, load, idOf }: Options<Item>) {
  const { items, loading, error, loadMore, retry } = usePagedList<Item>({
    key,
    idOf,
    async load(page = 1, signal) {
      const found = page === 1 ? first : ((await load({ page, pageSize: PAGE_SIZE }, signal)) ?? []);
      return { items: found, next: found.length >= PAGE_SIZE ? page + 1 : undefined };
    },
  });
  return { items, loadMore, loadingMore: loading === 'more', retry: error ? () => void retry() : undefined };
}
