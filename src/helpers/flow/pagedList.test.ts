/*
 * Drives the paged list with a loader operated by hand, so each test decides when and in what
 * order responses arrive. `setUp` records the requests in `asked`; a test answers or refuses one
 * by its index, waits with `settle` and compares the short text from `seen`. The number of
 * requests matters too, because a call that the list ignores must leave no new entry in `asked`.
 */
import { createPagedList, type ListPage, type LoadListPage } from './pagedList';

type Item = { _id: string };
type Answer = ListPage<Item, number>;

/**
 * Each character becomes one item, so 'ab' gives the items a and b. Without `next` it is the last
 * page.
 */
const page = (ids: string, next?: number): Answer => ({ items: [...ids].map(_id => ({ _id })), next });

function setUp(isSeen?: (item: Item) => boolean) {
  const list = createPagedList<Item>(item => item._id, isSeen);
  const asked: {
    from?: number;
    signal: AbortSignal;
    answer: (page: Answer) => void;
    refuse: (error: Error) => void;
  }[] = [];
  // The entry is pushed synchronously, so `asked[0]` can be used right after `start`.
  const load: LoadListPage<Item, number> = (from, signal) =>
    new Promise((answer, refuse) => void asked.push({ from, signal, answer, refuse }));
  const seen = () => {
    const { items, loading, hasMore } = list.get();
    return `${items.map(item => item._id).join('')} ${loading} ${hasMore}`;
  };
  // A timer fires only after the pending promise callbacks, so the list has processed the answer
  // by then.
  const settle = () => new Promise(resolve => setTimeout(resolve));
  return { list, load, asked, seen, settle };
}

it('loads each page once and lists each item once', async () => {
  const { list, load, asked, seen, settle } = setUp();
  void list.start(load);
  void list.loadMore();
  expect(seen()).toBe(' first false');
  asked[0]!.answer(page('ab', 2));
  await settle();
  void list.loadMore();
  // `loading` is already "more", so this call requests nothing.
  void list.loadMore();
  expect([seen(), asked.map(one => one.from)]).toEqual(['ab more true', [undefined, 2]]);
  // b is already listed and c comes twice, so only a single c is added.
  asked[1]!.answer(page('bcc'));
  await settle();
  await list.loadMore();
  expect([seen(), asked.length]).toEqual(['abc null false', 2]);
});

it('ignores late responses after a restart, a refresh or leaving the list', async () => {
  const { list, load, asked, seen, settle } = setUp();
  void list.start(load);
  void list.start(load);
  asked[1]!.answer(page('new', 2));
  asked[0]!.answer(page('old'));
  await settle();
  expect([seen(), asked[0]!.signal.aborted]).toEqual(['new null true', true]);

  // The refresh overtakes request 2 but remembers that a next page was wanted, so request 4 starts
  // as soon as 'xy' has arrived.
  void list.loadMore();
  void list.refresh();
  asked[3]!.answer(page('xy', 2));
  asked[2]!.answer(page('late'));
  await settle();
  expect(seen()).toBe('xy more true');

  void list.refresh();
  // Leaving doesn't change the state, which is why `loading` still reads "again" below.
  list.leave();
  asked[5]!.answer(page('gone'));
  await settle();
  expect(seen()).toBe('xy again true');
});

it('loads the next page after a refresh if the user had reached the end', async () => {
  const { list, load, asked, seen, settle } = setUp();
  void list.start(load);
  asked[0]!.answer(page('ab', 2));
  await settle();
  void list.refresh();
  // During a reload this only notes the wish; the request for page 2 follows once 'cd' is in.
  void list.loadMore();
  asked[1]!.answer(page('cd', 2));
  await settle();
  expect(seen()).toBe('cd more true');
  void list.refresh();
  asked[3]!.answer(page('ef', 2));
  await settle();
  expect(seen()).toBe('ef more true');
  asked[4]!.answer(page('gh', 3));
  await settle();
  expect([seen(), asked.map(one => one.from)]).toEqual(['efgh null true', [undefined, undefined, 2, undefined, 2]]);
});

it('keeps its items when a page fails to load, and requests the same page on retry', async () => {
  const { list, load, asked, seen, settle } = setUp();
  void list.start(load);
  asked[0]!.answer(page('ab', 2));
  await settle();
  void list.loadMore();
  asked[1]!.refuse(new Error('offline'));
  await settle();
  expect([seen(), list.get().error]).toEqual(['ab null true', new Error('offline')]);
  // The stored error blocks this call, so the count stays at 2 until `retry` repeats the request
  // for page 2.
  void list.loadMore();
  expect(asked).toHaveLength(2);
  void list.retry();
  asked[2]!.answer(page('c'));
  await settle();
  expect([asked[2]!.from, seen(), list.get().error]).toEqual([2, 'abc null false', null]);
});

it('lowers the total when an item is removed', async () => {
  const { list, load, asked, settle } = setUp();
  void list.start(load);
  asked[0]!.answer({ ...page('ab', 2), total: 12 });
  await settle();
  // Two items become one, so the total goes from 12 to 12 + 1 - 2 = 11.
  list.setItems(items => items.slice(1));
  expect(list.get()).toMatchObject({ total: 11, items: [{ _id: 'b' }] });
});

it('loads further pages while they add no visible items, but stops at an empty page', async () => {
  const { list, load, asked, seen, settle } = setUp(({ _id }) => _id !== 'x' && _id !== 'y');
  void list.start(load);
  for (const [i, answer] of [page('x', 2), page('xy', 3), page('yab', 4)].entries()) {
    expect(seen()).toBe(' first false');
    asked[i]!.answer(answer);
    await settle();
  }
  expect([seen(), asked.map(one => one.from)]).toEqual(['xyab null true', [undefined, 2, 3]]);

  // 'ba' brings nothing new, so page 5 is requested at once. That page is empty, which ends the
  // loop, but its `next` keeps `hasMore` true.
  void list.loadMore();
  asked[3]!.answer(page('ba', 5));
  await settle();
  asked[4]!.answer(page('', 6));
  await settle();
  expect([seen(), asked.length]).toEqual(['xyab null true', 5]);
});
