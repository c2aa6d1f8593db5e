import { createLatestLoadTracker } from './latestLoad';
import { createObservable } from './observable';

export interface ListPage<Item, Next> {
  items: readonly Item[];
  /** Page number or cursor of the next page; undefined on the last page. */
  next?: Next;
  total?: number;
}

/** `next` is undefined for the first page. */
export type LoadListPage<Item, Next> = (next: Next | undefined, signal: AbortSignal) => Promise<ListPage<Item, Next>>;

export interface PagedListState<Item> {
  items: readonly Item[];
  total: number | undefined;
  /**
   * "first" while the list is still empty, "more" for the next page, "again" while the list reloads and the old items
   * stay visible.
   */
  loading: 'first' | 'more' | 'again' | null;
  hasMore: boolean;
  error: unknown;
}

/** Only the newest request counts, and duplicate items are skipped. */
export function createPagedList<Item, Next = number>(
  idOf: (item: Item) => unknown,
  isSeen: (item: Item) => boolean = () => true,
) {
  const newest = createLatestLoadTracker();
  const empty: PagedListState<Item> = { items: [], total: undefined, loading: 'first', hasMore: false, error: null };
  const state = createObservable(empty);
  const change = (changes: Partial<PagedListState<Item>>) => state.set({ ...state.get(), ...changes });
  let load: LoadListPage<Item, Next> | null = null;
  let next: Next | undefined;
  /**
   * True if the user reached the end of the list during a reload: the next page then loads without another scroll
   * event.
   */
  let isWanted = false;
  let repeat = async () => true;

  /** Resolves to false on failure; an outdated request doesn't count as failed. */
  async function read(from: Next | undefined, loading: PagedListState<Item>['loading']) {
    if (!load) return true;
    const turn = newest.begin();
    repeat = () => read(from, loading);
    change({ loading, error: null });
    try {
      const came: Item[] = [];
      for (let at = from; ; ) {
        const page = await load(at, turn.signal);
        if (!turn.isNewest()) return true;
        at = page.next;
        came.push(...page.items);
        const before = from === undefined ? [] : state.get().items;
        const added = newIn(came, before);
        // If a page has no new visible items, the next one loads at once. An empty page may be the end of the list, so
        // loading stops there.
        if (at !== undefined && page.items.length && !added.some(isSeen)) continue;
        next = at;
        const total = page.total ?? (from === undefined ? undefined : state.get().total);
        change({ items: [...before, ...added], total, loading: null, hasMore: at !== undefined });
        if (isWanted) void loadMore();
        return true;
      }
    } catch (error) {
      if (!turn.isNewest()) return true;
      change({ loading: null, error });
      return false;
    }
  }

  async function loadMore() {
    const { loading, error } = state.get();
    isWanted = loading === 'again';
    if (!loading && !error && next !== undefined) await read(next, 'more');
  }

  function newIn(items: readonly Item[], before: readonly Item[]) {
    const known = new Set(before.map(idOf));
    return items.filter(item => !known.has(idOf(item)) && known.add(idOf(item)));
  }

  return {
    get: state.get,
    subscribe: state.subscribe,
    /** Loads a different list, for example after a filter has changed. */
    start(from: LoadListPage<Item, Next>) {
      load = from;
      next = undefined;
      isWanted = false;
      state.set(empty);
      return read(undefined, 'first');
    },
    refresh() {
      isWanted ||= state.get().loading === 'more';
      return read(undefined, state.get().items.length ? 'again' : 'first');
    },
    /**
     * Call near the end of the list. After an error, only `retry` loads again, so that scrolling doesn't repeat failed
     * requests.
     */
    loadMore,
    async retry() {
      if (state.get().error) await repeat();
    },
    setItems(make: (shown: readonly Item[]) => readonly Item[]) {
      const { items: before, total } = state.get();
      const items = make(before);
      change({ items, total: total === undefined ? undefined : Math.max(0, total + items.length - before.length) });
    },
    /** Call when the list is closed or the user signs out: later responses are ignored. */
    leave() {
      newest.leave();
      load = null;
    },
  };
}
