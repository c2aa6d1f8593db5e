import { createSearchList, type SearchResultPage, type SearchSetting } from './searchList';
import { DEFAULT_QUERY } from './searchQuery';

beforeEach(() => jest.spyOn(console, 'error').mockImplementation());

const page = (ids: string, hasNextPage = true): SearchResultPage => ({
  data: ids.split('').map(_id => ({ _id })),
  hasNextPage,
  totalCount: 9,
});

function setUp(changes: Partial<SearchSetting> = {}) {
  const answers: { resolve: (page: SearchResultPage) => void; reject: (error: unknown) => void }[] = [];
  const load = jest.fn<Promise<SearchResultPage>, Parameters<SearchSetting['load']>>(
    () => new Promise((resolve, reject) => answers.push({ resolve, reject })),
  );
  const setting = { initialQuery: DEFAULT_QUERY, route: {}, readAudience: () => 'male', load, ...changes };
  const list = createSearchList(() => setting);
  const ids = () =>
    list
      .get()
      .searchData.map(({ _id }) => _id)
      .join('');
  return { list, answers, load, setting, ids };
}

it('adds pages in order, without what is there already, under one seed', async () => {
  const { list, answers, load, ids } = setUp();
  const first = list.loadSearch();
  expect(list.get().searchLoading).toBe(true);
  answers[0]!.resolve(page('abc'));
  await first;
  const second = list.loadMoreSearch();
  void list.loadMoreSearch();
  answers[1]!.resolve(page('cde', false));
  await second;
  await list.loadMoreSearch();
  expect(ids()).toBe('abcde');
  expect(load.mock.calls.map(([params]) => params.page)).toEqual([1, 2]);
  expect(load.mock.calls[1]![0].randomSeed).toBe(load.mock.calls[0]![0].randomSeed);
  expect(list.get()).toMatchObject({ searchLoading: false, searchLoadingMore: false });
});

it('shows the answer to the newest question, whichever comes last', async () => {
  const { list, answers, ids } = setUp();
  const old = list.reloadSearch({ nsfw: true });
  const newest = list.reloadSearch({ nsfw: false });
  answers[1]!.resolve(page('new'));
  await newest;
  answers[0]!.resolve(page('old'));
  await old;
  expect(ids()).toBe('new');
  expect(list.get()).toMatchObject({ searchQuery: { nsfw: false }, searchLoading: false, searchRefreshing: false });
});

it('keeps what it shows after a failure, and asks no further until begun anew', async () => {
  const { list, answers, load, ids } = setUp();
  const first = list.loadSearch();
  answers[0]!.resolve(page('abc'));
  await first;
  const second = list.loadMoreSearch();
  answers[1]!.reject({ message: 'Out of order' });
  await second;
  await list.loadMoreSearch();
  expect(load).toHaveBeenCalledTimes(2);
  expect(ids()).toBe('abc');
  expect(list.get().errorResult).toEqual({ message: 'Out of order' });
  void list.reloadSearch();
  expect(list.get()).toMatchObject({ errorResult: null, searchData: [], searchRefreshing: true });
  expect(load.mock.calls[2]![0].page).toBe(1);
});

it("lists nobody's own content after signing out, and drops what was on its way", async () => {
  const { list, answers, load, setting, ids } = setUp({ userId: '7' } as Partial<SearchSetting>);
  const mine = list.loadSearch(null, 'own');
  expect(load.mock.calls[0]![0]).toMatchObject({ _userId: '7', targetAudience: undefined });
  Object.assign(setting, { userId: undefined });
  await list.reloadSearch();
  answers[0]!.resolve(page('abc'));
  await mine;
  expect(load).toHaveBeenCalledTimes(1);
  expect(ids()).toBe('');
  expect(list.get()).toMatchObject({ searchResult: { totalCount: 0 }, searchLoading: false, searchRefreshing: false });
});

it('writes the query into the route once, not again when it comes back as text', async () => {
  const writeRoute = jest.fn();
  const { list, setting } = setUp({ writeRoute });
  void list.loadSearch({ tags: ['a'], dmV2: true });
  expect(writeRoute).toHaveBeenCalledTimes(1);
  const written = writeRoute.mock.calls[0][0];
  setting.route = { ...written, dmV2: 'true' };
  void list.loadSearch();
  expect(writeRoute).toHaveBeenCalledTimes(1);
});
