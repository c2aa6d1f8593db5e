/*
 * Holds the state of the page that imports items from the sister edition, with one paged list per
 * kind. `open` reads the status first and loads the chosen list only if the user is eligible;
 * `bring` and `bringAll` go through `submit`, which marks items at once and starts polling.
 * Polling rereads the status, and a changed number of pending imports marks the lists as outdated,
 * so that the shown one is reloaded. `isFresh` and `requests` keep slow responses from passing for
 * current ones.
 */
import { i18n } from '@/config/i18n';
import { TRANSLATION_OPTIONS_WITH_EDITION_NAMES } from '@/config/sisterEditionTexts';
import { type Clock, systemClock } from '@/helpers/flow/clock';
import { createObservable } from '@/helpers/flow/observable';
import { createPagedList, type LoadListPage } from '@/helpers/flow/pagedList';
import { startPolling } from '@/helpers/flow/polling';
import { api } from '@/helpers/net/api';
import type { ApiClient } from '@/helpers/net/apiTypes';
import { userErrorMessage } from '@/helpers/net/errorText';
import { isNoResponseError } from '@/helpers/net/networkError';
import { isNothingToImportError } from '@/helpers/net/nothingToImport';
import { canImport, isOnItsWay, type SisterImport, type SisterItem, type SisterKind } from '@/types/sisterImport';
import { askConfirmation, showMessage } from './dialogs';

/**
 * The lists are created from this array and `close` walks through it; a kind left out here would
 * have no list, which the type cast below would hide.
 */
export const SISTER_EDITION_IMPORT_KINDS: readonly SisterKind[] = [
  'stories',
  'characters',
  'chats',
  'follows',
  'likes',
  'saves',
];

const POLL_MS = 3000;

interface State {
  /**
   * Null until the first read has ended, whether it succeeded or not.
   */
  status: SisterImport | null;
  isLoading: boolean;
  kind: SisterKind;
  /** Ids of items whose import was requested and not confirmed yet. */
  asked: readonly string[];
  /**
   * Set after the confirmation and until the request has ended; meanwhile `bringAll` does nothing.
   */
  isAskingForAll: boolean;
}

const t = (key: string, values = {}) => i18n.t(key, { ...TRANSLATION_OPTIONS_WITH_EDITION_NAMES, ...values });

export function createSisterEditionImport(server: Pick<ApiClient, 'get' | 'post'> = api, clock: Clock = systemClock) {
  const first: State = { status: null, isLoading: true, kind: 'stories', asked: [], isAskingForAll: false };
  const state = createObservable(first);
  const change = (changes: Partial<State>) => state.set({ ...state.get(), ...changes });
  const lists = Object.fromEntries(
    SISTER_EDITION_IMPORT_KINDS.map(kind => [kind, createPagedList<SisterItem, string>(({ id }) => id)]),
  ) as Record<SisterKind, ReturnType<typeof createPagedList<SisterItem, string>>>;
  /**
   * Lists that have been loaded. The value is false if something was imported since, so that the list must be loaded
   * again.
   */
  const isFresh = new Map<SisterKind, boolean>();
  /** Number of import requests; a status that was requested before the last one is outdated. */
  let requests = 0;
  // Not null while polling runs, which keeps a second loop from starting.
  let stopWatching: (() => void) | null = null;

  async function readStatus() {
    // Compared again after the response: if an import request ended in between, the number of
    // pending imports may be too old and is dropped.
    const before = requests;
    try {
      const { data } = await server.get<SisterImport | undefined>('sister-import');
      if (requests !== before) return;
      const known = state.get().status;
      change({ status: data ?? { available: true }, isLoading: false });
      // An import has started or ended, for example 2 pending known and 1 reported, so each loaded
      // list may show old statuses. The first read has nothing to compare with.
      if (known && (data?.pending ?? 0) !== (known.pending ?? 0))
        for (const kind of isFresh.keys()) isFresh.set(kind, false);
    } catch {
      // If the status can't be loaded, the last one is kept, because an import may still be running.
      const status = state.get().status ?? { available: true, reason: 'SISTER_UNAVAILABLE' };
      change({ status, isLoading: false });
    }
  }

  const createListLoader =
    (kind: SisterKind): LoadListPage<SisterItem, string> =>
    async (next, signal) => {
      // Without a cursor the list is loaded from the start, and as many items are fetched as it
      // had before, so a refresh doesn't shorten it. With 3 items and pages of 2 that takes two
      // requests. A first load or a further page takes one.
      const wanted = next === undefined ? lists[kind].get().items.length : 0;
      const items: SisterItem[] = [];
      let cursor = next;
      do {
        const params = { kind, cursor };
        const { data } = await server.get<{ items?: SisterItem[]; nextCursor?: string | null } | undefined>(
          'sister-import/items',
          { params, signal },
        );
        items.push(...(data?.items ?? []));
        // Null and a missing cursor both become undefined, the one value that ends the loop and
        // means that there are no more pages.
        cursor = data?.nextCursor ?? undefined;
      } while (cursor !== undefined && items.length < wanted);
      return { items, next: cursor };
    };

  async function readList(kind: SisterKind) {
    // Having no entry differs from false: a list without one is started with its loader, while an
    // outdated one is refreshed.
    const isFirst = !isFresh.has(kind);
    // Set before the wait, not after it, so that a change noticed during loading can set it back
    // to false and isn't overwritten.
    isFresh.set(kind, true);
    if (!(await (isFirst ? lists[kind].start(createListLoader(kind)) : lists[kind].refresh())))
      isFresh.set(kind, false);
    pollRunningImports();
  }

  const isAtWork = () => {
    const { status, kind } = state.get();
    // Either sign is enough: the status may count jobs for items that are not loaded, and a loaded
    // item may be on its way while the status shows none.
    return Boolean(status?.pending) || lists[kind].get().items.some(isOnItsWay);
  };

  function pollRunningImports() {
    if (stopWatching || !isAtWork()) return;
    stopWatching = startPolling(
      async isWanted => {
        // The status comes first, because reading it is what marks the list as outdated for the
        // check below.
        await readStatus();
        const { kind } = state.get();
        // Compares with false, so a list that was never loaded isn't loaded by polling.
        if (isWanted() && isFresh.get(kind) === false) await readList(kind);
        // Polling was stopped during the requests. `stopWatching` is left alone, since it may
        // already belong to a newer loop.
        if (!isWanted()) return true;
        if (isAtWork()) return false;
        // Cleared before the loop ends; otherwise the next import would find it set and never be
        // polled.
        stopWatching = null;
        return true;
      },
      POLL_MS,
      clock,
    );
  }

  // `wish` is what the server is asked for, `ids` are the loaded items to mark. They differ when
  // everything is imported, as the server then also takes items not loaded here.
  async function submit(kind: SisterKind, wish: { ids: string[] } | { all: true }, ids: string[]) {
    change({ asked: [...state.get().asked, ...ids] });
    try {
      const { data } = await server.post<{ status?: string } | undefined>('sister-import/items', { kind, ...wish });
      const status = data?.status === 'running' ? 'running' : 'queued';
      lists[kind].setItems(items => items.map(item => (ids.includes(item.id) ? { ...item, status } : item)));
      const known = state.get().status;
      // Counts the new job before the server reports it. If it is finished by the next read, the
      // lower number still differs from this one and the list is reloaded.
      if (known) change({ status: { ...known, pending: (known.pending ?? 0) + 1 } });
      // The running request for this list may not include the new import.
      if (lists[kind].get().loading) isFresh.set(kind, false);
    } catch (error) {
      // After these errors the list itself tells what happened, so it is read again before
      // deciding whether to show a message.
      if (isNoResponseError(error) || isNothingToImportError(error)) await readList(kind);
      // Whether an item is being imported. A failed request may still have reached the server, and another window may
      // have requested the import.
      const isComing = (item: SisterItem) => ids.includes(item.id) && (item.status === 'imported' || isOnItsWay(item));
      if (!lists[kind].get().items.some(isComing)) showMessage(userErrorMessage(error), 'error');
    } finally {
      // Raised after failures too, because the server may have accepted the request, and a status
      // read begun earlier wouldn't show it.
      requests++;
      change({ asked: state.get().asked.filter(id => !ids.includes(id)) });
      pollRunningImports();
    }
  }

  const open = async () => {
    change({ isLoading: true });
    await readStatus();
    const { status, kind } = state.get();
    if (status?.eligible) await readList(kind);
  };

  return {
    get: state.get,
    subscribe: state.subscribe,
    lists,
    open,
    close() {
      stopWatching?.();
      // Allows polling to start again when the page is opened later.
      stopWatching = null;
      for (const kind of SISTER_EDITION_IMPORT_KINDS) lists[kind].leave();
    },
    /** Reloads everything, because another window may have imported something. */
    async lookAgain() {
      if (!state.get().status?.eligible) return;
      // Also marks lists that are not shown; they are reloaded when `show` switches to them, only
      // the current one right away.
      for (const kind of isFresh.keys()) isFresh.set(kind, false);
      await readStatus();
      await readList(state.get().kind);
    },
    async retry() {
      const { status, kind } = state.get();
      // Three cases: without eligibility everything starts again with the status; a list with
      // items repeats its own failed step; an empty list with an error is read anew.
      if (!status?.eligible) await open();
      else if (lists[kind].get().items.length) await lists[kind].retry();
      else if (lists[kind].get().error) await readList(kind);
    },
    show(kind: SisterKind) {
      change({ kind });
      // True both for a list never loaded and for an outdated one. The loading isn't awaited, so
      // the kind changes at once.
      if (!isFresh.get(kind)) void readList(kind);
    },
    async bring(kind: SisterKind, { id, title = t('sisterImport.untitled'), castCount: count = 0 }: SisterItem) {
      const question = {
        message:
          count > 0 ? t('sisterImport.storyConfirmCast', { title, count }) : t('sisterImport.storyConfirm', { title }),
        confirmText: t('sisterImport.buttons.import'),
        cancelText: t('sisterImport.buttons.cancel'),
      };
      // Only stories ask first; for other kinds the request is sent directly and the question goes
      // unused.
      if (kind !== 'stories' || (await askConfirmation(question))) await submit(kind, { ids: [id] }, [id]);
    },
    /** Includes items on pages that have not been loaded. */
    async bringAll(kind: 'follows' | 'likes' | 'saves') {
      // Only loaded items that can be imported count. They supply the number in the question and
      // the items to mark; if there are none, nothing is asked or sent.
      const ids = lists[kind]
        .get()
        .items.filter(canImport)
        .map(({ id }) => id);
      if (!ids.length || state.get().isAskingForAll) return;
      const question = {
        message: t(`sisterImport.all.${kind}Confirm`, { count: ids.length }),
        confirmText: t(kind === 'follows' ? 'sisterImport.buttons.followAll' : 'sisterImport.buttons.importAll'),
        cancelText: t('sisterImport.buttons.cancel'),
      };
      if (!(await askConfirmation(question))) return;
      change({ isAskingForAll: true });
      await submit(kind, { all: true }, ids);
      change({ isAskingForAll: false });
      // Reads the real statuses, since `submit` gave the same one to each loaded item.
      await readList(kind);
    },
  };
}
