import { i18n } from '@/config/i18n';
import { createLatestOnly } from '@/helpers/flow/latestOnly';
import { createObservable } from '@/helpers/flow/observable';
import { type ApiClient, isCanceled, type Params } from '@/helpers/net/apiTypes';
import { errorText } from '@/helpers/net/errorText';
import type { DetailPageState, HeroGalleryEntry } from '@/types/detailPage';
import type { Reacted, Reactions } from '../reactions';

interface RecordPageState<T> extends DetailPageState {
  record: T | null;
  loading: boolean;
  isInitialLoading: boolean;
  searchError: string | null;
}

/** Where the server has a record. */
interface Place {
  path: string;
  params: Params;
  /** It is how somebody else's record has it. */
  isCopy?: boolean;
}

/** What one kind of page knows of its records. */
interface RecordSource<Route, T> {
  idOf: (route: Route) => string | undefined;
  /** Beside the id, what makes it another page. */
  viewOf: (route: Route) => string | undefined;
  /** A copy that the application holds already. */
  copyOf: (route: Route) => T | null | undefined;
  /** A translation key where the address leads nowhere. */
  placeOf: (route: Route, isFirst: boolean) => Place | string;
  /** What the hero shows first. */
  openingEntry: (record: T) => HeroGalleryEntry | null;
}

export interface RecordPageTools {
  globalApi: Pick<ApiClient, 'get'>;
  /** They hear what the record says of its reader. */
  reactions: Pick<Reactions, 'now' | 'learn'>;
}

type Load = 'first' | 'refresh' | 'quiet';

/** One record being looked at: what is shown of it. */
export function createRecordPage<Route extends { preview?: string }, T extends Reacted & { _id: string }>(
  { globalApi, reactions }: RecordPageTools,
  source: RecordSource<Route, T>,
) {
  const newest = createLatestOnly();
  const state = createObservable<RecordPageState<T>>(initial);
  const update = (change: Partial<RecordPageState<T>>) => state.set({ ...state.get(), ...change });
  let route = {} as Route;
  let opened: string | undefined;
  let knownReader: string | null | undefined;

  async function load(kind: Load) {
    const turn = newest.begin();
    const copy = source.copyOf(route);
    if (copy) return show(copy, true, kind);
    const place = source.placeOf(route, kind === 'first');
    if (typeof place === 'string') return fail(i18n.t(place));

    const askedAt = reactions.now();
    const isAnother = state.get().record?._id !== source.idOf(route);
    update({
      searchError: null,
      ...(kind !== 'quiet' && { loading: true }),
      ...(isAnother && { record: null, selectedImageUrl: null, isInitialLoading: true }),
    } as Partial<RecordPageState<T>>);
    try {
      const { path, params, isCopy = false } = place;
      const { data } = await globalApi.get<T>(path, { params, signal: turn.signal });
      if (!turn.isNewest()) return;
      if (!data?._id) throw new Error('No record came');
      if (!isCopy) reactions.learn(data, askedAt);
      show(data, isCopy, kind);
    } catch (error) {
      if (!turn.isNewest() || isCanceled(error)) return;
      // What nobody asked for takes nothing away.
      if (kind === 'quiet' && !isAnother) return;
      fail(errorText(error));
    }
  }

  const show = (record: T, snapshot: boolean, kind: Load) =>
    update({
      record,
      snapshot,
      loading: false,
      isInitialLoading: false,
      searchError: null,
      ...((kind === 'first' || !state.get().selectedImageUrl) && { selectedImageUrl: source.openingEntry(record) }),
    });

  const fail = (searchError: string) =>
    update({ record: null, snapshot: false, loading: false, isInitialLoading: false, searchError });

  return {
    get: state.get,
    subscribe: state.subscribe,
    update,
    /**
     * The address or the reader has changed; only another record begins anew. The reader is null when nobody is
     * signed in, and undefined before that is known: the calls themselves know it already.
     */
    open(next: Route, reader: string | null | undefined) {
      const wasKnown = knownReader !== undefined;
      knownReader = reader;
      route = next;
      // A preview is for whoever may see it.
      if (route.preview && !reader) return;
      const key = `${source.idOf(route)}|${source.viewOf(route)}`;
      const isFirst = key !== opened;
      opened = key;
      if (isFirst || wasKnown) return load(isFirst ? 'first' : 'quiet');
    },
    refresh: () => load('refresh'),
    retry: () => load('first'),
    leave() {
      newest.leave();
      opened = undefined;
    },
  };
}

const initial = {
  record: null,
  loading: true,
  isInitialLoading: true,
  searchError: null,
  snapshot: false,
  selectedImageUrl: null,
  isGalleryVisible: false,
  dropdownMenu: false,
  isTagsExpanded: false,
};
