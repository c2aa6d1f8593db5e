/*
 * Takes one hook through a paged list's life: disabled, loading two pages, changing the key and
 * unmounting.
 */
import { act, renderHook } from '@testing-library/react-native';
import { usePagedList } from './usePagedList';

/**
 * Each request adds its signal, so the length also counts the requests.
 */
const signals: AbortSignal[] = [];

const useStories = ({ sort, enabled }: { sort: string; enabled: boolean }) =>
  usePagedList({
    key: sort,
    enabled,
    load: async (page = 1, signal) => {
      signals.push(signal);
      // Page 1 names page 2 as next and page 2 names none, which is why `hasMore` ends as false.
      return { items: [{ _id: `${sort}${page}` }], next: page < 2 ? page + 1 : undefined };
    },
  });

it('reloads for a new key, waits while disabled, and aborts its request on unmount', async () => {
  const initialProps = { sort: 'new', enabled: false };
  const { result, rerender, unmount } = renderHook(useStories, { initialProps });
  const ids = () => result.current.items.map(({ _id }) => _id).join();
  expect([ids(), result.current.loading, signals.length]).toEqual(['', 'first', 0]);

  await act(async () => rerender({ sort: 'new', enabled: true }));
  await act(() => result.current.loadMore());
  expect([ids(), result.current.hasMore]).toEqual(['new1,new2', false]);

  await act(async () => rerender({ sort: 'top', enabled: true }));
  expect(ids()).toBe('top1');

  // The last signal belongs to the finished "top1" request, and leaving still aborts it.
  unmount();
  expect(signals.at(-1)!.aborted).toBe(true);
});
