import { i18n } from '@/config/i18n';
import { createLatestLoadTracker } from '@/helpers/flow/latestLoad';
import { createObservable } from '@/helpers/flow/observable';
import { type ApiClient, isCanceledError, type QueryParams } from '@/helpers/net/apiTypes';
import { userErrorMessage } from '@/helpers/net/errorText';
import type { DetailPageState, HeroGalleryEntry } from '@/types/detailPage';
import type { ReactionStore, RecordWithReactions } from '../reactions';

interface RecordPageState<T> extends DetailPageState {
  record: T | null;
  loading: boolean;
  isInitialLoading: boolean;
  searchError: string | null;
}

interface Place {
  path: string;
  params: QueryParams;
  isCopy?: boolean;
}

interface RecordSource<Route, T> {
  idOf: (route: Route) => string | undefined;
  /** URL parameters besides the id. If they change, the page loads another version of the record. */
  viewOf: (route: Route) => string | undefined;
  /** Returns the record if it is a copy that is already in memory, such as the open chat's. */
  copyOf: (route: Route) => T | null | undefined;
  /** Where to load the record. If the URL is invalid, this returns the translation key of an error message. */
  placeOf: (route: Route, isFirst: boolean) => Place | string;
  openingEntry: (record: T) => HeroGalleryEntry | null;
}

export interface RecordPageDependencies {
  globalApi: Pick<ApiClient, 'get'>;
  reactions: Pick<ReactionStore, 'now' | 'learn'>;
}

type Load = 'first' | 'refresh' | 'quiet';

export function createRecordPageController<
  Route extends { preview?: string },
  T extends RecordWithReactions & { _id: string },
>({ globalApi, reactions }: RecordPageDependencies, source: RecordSource<Route, T>) {
  const newest = createLatestLoadTracker();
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
      if (!turn.isNewest() || isCanceledError(error)) return;
      // A background reload that fails must not remove what is shown.
      if (kind === 'quiet' && !isAnother) return;
      fail(userErrorMessage(error));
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
     * Called when the URL or the user changes; data is reset only for another record. `reader` is null when the user is
     * signed out, and undefined while that is unknown: the load doesn't have to wait for it.
     */
    open(next: Route, reader: string | null | undefined) {
      const wasKnown = knownReader !== undefined;
      knownReader = reader;
      route = next;
      // Previews are only for users with access, so the user must be known first.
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
