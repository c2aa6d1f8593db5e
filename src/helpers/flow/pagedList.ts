import { createLatestOnly } from './latestOnly';
import { createObservable } from './observable';

export interface Page<Item, Next> {
  items: readonly Item[];
  /** What the next page is asked for by: its number, a cursor. Absent on the last page. */
  next?: Next;
  total?: number;
}

/** `next` is undefined for the first page. */
export type LoadPage<Item, Next> = (next: Next | undefined, signal: AbortSignal) => Promise<Page<Item, Next>>;

export interface PagedListState<Item> {
  items: readonly Item[];
  total: number | undefined;
  /** "first": nothing to show yet. "again": the list is read anew under the items that it shows. */
  loading: 'first' | 'more' | 'again' | null;
  hasMore: boolean;
  /** Why the last load failed; the items that were there stay. */
  error: unknown;
}

/**
 * A list that is read page by page. The newest load wins and an item that is already there is not added again. A page
 * that brings nothing to see, because all of it is known or hidden, is followed by the next one at once.
 */
export function createPagedList<Item, Next = number>(
  idOf: (item: Item) => unknown,
  isSeen: (item: Item) => boolean = () => true,
) {
  const newest = createLatestOnly();
  const empty: PagedListState<Item> = { items: [], total: undefined, loading: 'first', hasMore: false, error: null };
  const state = createObservable(empty);
  const change = (changes: Partial<PagedListState<Item>>) => state.set({ ...state.get(), ...changes });
  let load: LoadPage<Item, Next> | null = null;
  let next: Next | undefined;
  /** Whoever has neared the end is not told of it once more when the list was read anew meanwhile. */
  let isWanted = false;
  let repeat = async () => true;

  /** False when it failed; what a newer load has overtaken did not. */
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
        // A page without anything on it is no reason to hurry on: it may be all that ever comes.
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
    /** Begins a different list, as after a change of filter. */
    start(from: LoadPage<Item, Next>) {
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
    /** For whoever nears the end. What failed is left to `retry`: scrolling would ask for it again and again. */
    loadMore,
    /** Asks again for what did not come, be it the list or its next page. */
    async retry() {
      if (state.get().error) await repeat();
    },
    /** Changes what is shown: an item was edited, removed or added by the user. */
    setItems(make: (shown: readonly Item[]) => readonly Item[]) {
      const { items: before, total } = state.get();
      const items = make(before);
      change({ items, total: total === undefined ? undefined : Math.max(0, total + items.length - before.length) });
    },
    /** Nobody wants to know any more, or may know: whoever asks again gets nothing. */
    leave() {
      newest.leave();
      load = null;
    },
  };
}
