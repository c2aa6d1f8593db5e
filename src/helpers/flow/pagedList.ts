import { createNewest } from './newest';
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

/** A list that is read page by page. The newest load wins and an item that is already there is not added again. */
export function createPagedList<Item, Next = number>(idOf: (item: Item) => unknown) {
  const newest = createNewest();
  const empty: PagedListState<Item> = { items: [], total: undefined, loading: 'first', hasMore: false, error: null };
  const state = createObservable(empty);
  const change = (changes: Partial<PagedListState<Item>>) => state.set({ ...state.get(), ...changes });
  let load: LoadPage<Item, Next> | null = null;
  let next: Next | undefined;

  async function read(from: Next | undefined, loading: PagedListState<Item>['loading']) {
    if (!load) return;
    const turn = newest.begin();
    change({ loading, error: null });
    try {
      const page = await load(from, turn.signal);
      if (!turn.isNewest()) return;
      const shown = from === undefined ? [] : state.get().items;
      const known = new Set(shown.map(idOf));
      const added = page.items.filter(item => !known.has(idOf(item)) && known.add(idOf(item)));
      next = page.next;
      const total = page.total ?? (from === undefined ? undefined : state.get().total);
      change({ items: [...shown, ...added], total, loading: null, hasMore: next !== undefined });
    } catch (error) {
      if (turn.isNewest()) change({ loading: null, error });
    }
  }

  return {
    get: state.get,
    subscribe: state.subscribe,
    /** Begins a different list, as after a change of filter. */
    start(from: LoadPage<Item, Next>) {
      load = from;
      next = undefined;
      state.set(empty);
      return read(undefined, 'first');
    },
    refresh: () => read(undefined, state.get().items.length ? 'again' : 'first'),
    async loadMore() {
      if (!state.get().loading && next !== undefined) await read(next, 'more');
    },
    /** Changes what is shown: an item was edited, removed or added by the user. */
    setItems(items: (shown: readonly Item[]) => readonly Item[]) {
      change({ items: items(state.get().items) });
    },
    leave: newest.leave,
  };
}
