/*
 * Checks loading, paging, refreshing and route handling of the search list without a server. The
 * mocked `load` returns promises that each test settles by hand, so responses can arrive in any
 * order. Most tests therefore start a request, settle its entry in `answers`, and only then await
 * the promise; awaiting first would never finish. The list reads its settings through a function,
 * so a test can change the shared object midway to imitate signing out or a new route.
 */
import { createSearchList, type SearchListOptions, type SearchResultPage } from './searchList';
import { DEFAULT_QUERY } from './searchQuery';

// Failed requests are logged, so the expected failure below would otherwise clutter the test
// output.
beforeEach(() => jest.spyOn(console, 'error').mockImplementation());

/**
 * Each letter becomes the id of one item, so 'abc' is a page of three. `totalCount` is a fixed
 * number and doesn't follow the items.
 */
const page = (ids: string, hasNextPage = true): SearchResultPage => ({
  data: ids.split('').map(_id => ({ _id })),
  hasNextPage,
  totalCount: 9,
});

function setUp(changes: Partial<SearchListOptions> = {}) {
  // Filled in request order: answers[1] settles the second call of `load`.
  const answers: { resolve: (page: SearchResultPage) => void; reject: (error: unknown) => void }[] = [];
  const load = jest.fn<Promise<SearchResultPage>, Parameters<SearchListOptions['load']>>(
    () => new Promise((resolve, reject) => answers.push({ resolve, reject })),
  );
  const setting = {
    initialQuery: DEFAULT_QUERY,
    route: {},
    readAudience: () => 'male',
    isLeftOut: () => false,
    load,
    ...changes,
  };
  // Returns the same object each time, which is why later changes to `setting` reach the list.
  const list = createSearchList(() => setting);
  const ids = () =>
    list
      .get()
      .searchData.map(({ _id }) => _id)
      .join('');
  return { list, answers, load, setting, ids };
}

it('appends each page once and without duplicates, using the same random seed', async () => {
  const { list, answers, load, ids } = setUp();
  const first = list.loadSearch();
  expect(list.get().searchLoading).toBe(true);
  answers[0]!.resolve(page('abc'));
  await first;
  const second = list.loadMoreSearch();
  // This call comes while page 2 is still loading and must not send another request. The later one
  // must not either, since page 2 reported that no page follows.
  void list.loadMoreSearch();
  answers[1]!.resolve(page('cde', false));
  await second;
  await list.loadMoreSearch();
  // Both pages contain 'c', which is kept once.
  expect(ids()).toBe('abcde');
  expect(load.mock.calls.map(([params]) => params.page)).toEqual([1, 2]);
  expect(load.mock.calls[1]![0].randomSeed).toBe(load.mock.calls[0]![0].randomSeed);
  expect(list.get()).toMatchObject({ searchLoading: false, searchLoadingMore: false });
});

it('shows the results of the newest search even if an older response arrives later', async () => {
  const { list, answers, ids } = setUp();
  const old = list.reloadSearch({ nsfw: true });
  const newest = list.reloadSearch({ nsfw: false });
  answers[1]!.resolve(page('new'));
  await newest;
  // The older request is answered last, and its items must not replace the newer ones.
  answers[0]!.resolve(page('old'));
  await old;
  expect(ids()).toBe('new');
  expect(list.get()).toMatchObject({ searchQuery: { nsfw: false }, searchLoading: false, searchRefreshing: false });
});

it('keeps the loaded results when a later page fails, and retries that page on request', async () => {
  const { list, answers, load, ids } = setUp();
  const first = list.loadSearch();
  answers[0]!.resolve(page('abc'));
  await first;
  const second = list.loadMoreSearch();
  answers[1]!.reject({ message: 'Out of order' });
  await second;
  // After a failure, scrolling on must not repeat the request; only `retrySearch` asks for page 2
  // again.
  await list.loadMoreSearch();
  expect(load).toHaveBeenCalledTimes(2);
  expect([ids(), list.get().errorResult]).toEqual(['abc', { message: 'Out of order' }]);
  const again = list.retrySearch();
  answers[2]!.resolve(page('d'));
  await again;
  expect([load.mock.calls[2]![0].page, ids(), list.get().errorResult]).toEqual([2, 'abcd', null]);
});

it('keeps the results during a refresh, and clears them for a new search term', async () => {
  const { list, answers, ids } = setUp();
  const first = list.loadSearch({ pageSize: 6 });
  answers[0]!.resolve(page('abc'));
  await first;
  // A different page size alone still counts as the same query, so the items stay until the
  // response arrives. The new search term below makes it a different query, which starts empty.
  void list.reloadSearch({ pageSize: 9 });
  expect([ids(), list.get().searchRefreshing]).toEqual(['abc', true]);
  void list.reloadSearch({ searchTerm: 'lantern' });
  expect(ids()).toBe('');
});

// No response arrives in this test, so the second call must build on the query last requested, not
// on the one last answered.
it('combines filters that are selected before the first response arrives', () => {
  const { list, load } = setUp();
  void list.reloadSearch({ tags: ['a'] });
  void list.reloadSearch({ category: 'mecha' });
  expect(load.mock.calls[1]![0]).toMatchObject({ tags: ['a'], category: 'mecha' });
  expect(list.get().searchQuery).toMatchObject({ tags: ['a'], category: 'mecha' });
});

it("clears the user's own content after signing out, and ignores late answers", async () => {
  const { list, answers, load, setting, ids } = setUp({ userId: '7' } as Partial<SearchListOptions>);
  const mine = list.loadSearch(null, 'own');
  expect(load.mock.calls[0]![0]).toMatchObject({ _userId: '7', targetAudience: undefined });
  Object.assign(setting, { userId: undefined });
  // Without a mode the list stays with the user's own content. As there is no user any more, it
  // answers with an empty page itself and doesn't call `load`.
  await list.reloadSearch();
  answers[0]!.resolve(page('abc'));
  await mine;
  expect(load).toHaveBeenCalledTimes(1);
  expect(ids()).toBe('');
  expect(list.get()).toMatchObject({ searchResult: { totalCount: 0 }, searchLoading: false, searchRefreshing: false });
});

it('filters by audience, except for stories of a selected character', () => {
  const { list, load } = setUp();
  void list.loadSearch();
  void list.reloadSearch({ _characterIds: ['a'] });
  expect(load.mock.calls.map(([{ targetAudience }]) => targetAudience)).toEqual(['male', undefined]);
});

it('writes each query into the route, and recognises its own queries when the route changes', () => {
  const writeRoute = jest.fn();
  const { list, setting } = setUp({ writeRoute });
  void list.loadSearch({ tags: ['a'], dmV2: true });
  void list.reloadSearch({ tags: ['a', 'b'] });
  void list.reloadSearch({ tags: ['b'] });
  // Flags come back from a URL as text, so 'true' must be recognised as the written `true`.
  const [one, two, three] = writeRoute.mock.calls.map(([query]) => ({ ...query, dmV2: 'true' }));
  setting.route = three;
  // The route already holds this query, so it is not written a fourth time.
  void list.reloadSearch();
  expect(writeRoute).toHaveBeenCalledTimes(3);
  // The order matters: recognising `two` also discards the older `one`, as the router may skip it,
  // so `one` is then treated as a foreign change. `three` is newer and remains known.
  expect([two, one, three, { type: 'character' }].map(route => list.hasWritten(route))).toEqual([
    true,
    false,
    true,
    false,
  ]);
});
