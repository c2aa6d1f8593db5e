import { type Clock, systemClock } from '@/helpers/flow/clock';
import { isEquivalent } from '@/helpers/flow/equivalence';
import { createObservable } from '@/helpers/flow/observable';
import { mergeSettings } from './mergeSettings';

const WAIT_MS = 500;
/** A request without a response is cancelled after this time and then repeated. */
const ANSWER_LIMIT_MS = 10_000;
const RETRY_MS = 5000;
const LONGEST_RETRY_MS = 60_000;

export interface UnsavedSettings<S> {
  settings: S;
  /** Only the changed keys, each with its complete value. */
  changes: Partial<S>;
  /** The last known settings on the server, without these changes. */
  before: S;
}

interface SettingsHost<S> {
  read(): S;
  show(settings: S): void;
  send(unsaved: UnsavedSettings<S>, signal: AbortSignal): Promise<S | undefined>;
  /** Sends changes while the page is closing, without waiting for the response. */
  sendLast(unsaved: UnsavedSettings<S>): void;
  /** Whether the server has refused the change; all other errors are retried. */
  isRefusal(error: unknown): boolean;
  /** Called whenever the server refuses a change, and for the first of several other failures in a row. */
  onFailed(error: unknown, isRefused: boolean): void;
  clock?: Clock;
}

export interface SettingsChangeOptions {
  immediate?: boolean;
  /**
   * Restores the old value if the server refuses. Otherwise the new value stays, and is sent again with the next
   * change.
   */
  undo?: boolean;
}

interface Change<S> {
  changes: Partial<S>;
  undo: boolean;
  wasRefused: boolean;
  settle: (isSaved: boolean) => void;
}

/**
 * Saves changes of one group of settings: they are shown at once and sent 500 ms after the last change. Unconfirmed
 * changes are applied to all settings that arrive meanwhile. Only one request runs at a time, because a server may
 * process an aborted request after a newer one.
 */
export function createSettingsWriter<S extends object>(host: SettingsHost<S>) {
  const { clock = systemClock } = host;
  /** Unsaved changes, oldest first. */
  let unsaved: Change<S>[] = [];
  /** The last known settings on the server, while there are unsaved changes. */
  let known: S;
  let shown: S;
  let timer: unknown;
  let retryMs = RETRY_MS;
  let isDue = false;
  let running: Promise<void> | null = null;
  let alone: Promise<unknown> | null = null;
  let handedOver: readonly Change<S>[] = [];
  const isSaving = createObservable(false);

  const layOver = (settings: S, list = unsaved) =>
    list.reduce((merged, { changes }) => mergeSettings(merged, changes), settings);
  const show = () => {
    shown = layOver(known);
    host.show(shown);
  };
  const keysOf = (list: readonly Change<S>[]) =>
    [...new Set(list.flatMap(({ changes }) => Object.keys(changes)))] as (keyof S)[];
  const describe = (list: Change<S>[]): UnsavedSettings<S> => {
    const settings = layOver(known, list);
    return {
      settings,
      changes: Object.fromEntries(keysOf(list).map(key => [key, settings[key]])) as Partial<S>,
      before: known,
    };
  };
  const forget = (list: readonly Change<S>[]) => {
    unsaved = unsaved.filter(change => !list.includes(change));
  };
  const wait = (ms: number) => {
    clock.clear(timer);
    timer = clock.set(() => void save(), ms);
  };

  /** Sends all unsaved changes, and repeats that until nothing is left to send. Never rejects. */
  function save(): Promise<void> {
    clock.clear(timer);
    // Refused changes are sent again only together with new ones.
    isDue = unsaved.some(({ wasRefused }) => !wasRefused);
    if (isDue && !running) {
      isSaving.set(true);
      running = work().finally(() => {
        running = null;
        isSaving.set(false);
      });
    }
    return running ?? Promise.resolve();
  }

  async function work() {
    while (isDue) {
      if (alone) await alone;
      isDue = false;
      if (unsaved.length) await sendOnce([...unsaved]);
    }
  }

  async function sendOnce(list: Change<S>[]) {
    const call = new AbortController();
    const limit = clock.set(() => call.abort(), ANSWER_LIMIT_MS);
    try {
      const answer = await host.send(describe(list), call.signal);
      // Ends here if the changes were dropped during the request.
      if (!list.some(change => unsaved.includes(change))) return;
      known = answer ?? layOver(known, list);
      retryMs = RETRY_MS;
      forget(list);
      show();
      for (const { settle } of list) settle(true);
    } catch (error) {
      if (list.some(change => unsaved.includes(change))) await fail(list, error);
    } finally {
      clock.clear(limit);
    }
  }

  async function fail(list: Change<S>[], error: unknown) {
    if (!host.isRefusal(error)) {
      // Only the first failure is reported, not those of the retries.
      if (retryMs === RETRY_MS) host.onFailed(error, false);
      wait(retryMs);
      retryMs = Math.min(retryMs * 2, LONGEST_RETRY_MS);
      return;
    }
    // A change that was refused before must not prevent new ones from being saved.
    const fresh = list.filter(({ wasRefused }) => !wasRefused);
    if (fresh.length && fresh.length < list.length) return sendOnce(fresh);
    for (const change of list) change.wasRefused = true;
    forget(list.filter(({ undo }) => undo));
    show();
    host.onFailed(error, true);
    for (const { settle } of list) settle(false);
  }

  return {
    isSaving,

    change(changes: Partial<S>, { immediate = false, undo = false }: SettingsChangeOptions = {}): Promise<boolean> {
      if (!unsaved.length) known = host.read();
      return new Promise(settle => {
        unsaved.push({ changes, undo, settle, wasRefused: false });
        show();
        // Delayed even for 0 ms, so that changes made together are sent in one request.
        wait(immediate ? 0 : WAIT_MS);
      });
    },

    flush: save,

    flushLast() {
      if (!unsaved.length || unsaved.every(change => handedOver.includes(change))) return;
      handedOver = [...unsaved];
      host.sendLast(describe(unsaved));
    },

    /** Called when the settings were changed elsewhere; unsaved changes are applied to the new ones. */
    receive(settings: S) {
      if (!unsaved.length || isEquivalent(settings, shown)) return;
      const before = { ...known };
      known = { ...settings };
      // Values that equal the displayed ones may have been copied from there by another screen, so they don't show what
      // the server has stored.
      for (const key of keysOf(unsaved)) if (isEquivalent(settings[key], shown[key])) known[key] = before[key];
      show();
    },

    drop() {
      clock.clear(timer);
      const dropped = unsaved;
      unsaved = [];
      isDue = false;
      if (dropped.length) host.show(known);
      for (const { settle } of dropped) settle(false);
    },

    /**
     * Runs another request that changes the settings, such as a reset or a change of the branch. It waits for the
     * running save, and later saves wait for it.
     */
    async whileHeld<T>(work: () => Promise<T>): Promise<T> {
      while (running || alone) await (alone ?? running);
      const mine = work();
      alone = mine.catch(() => {});
      try {
        return await mine;
      } finally {
        alone = null;
      }
    },
  };
}

export type SettingsWriter<S extends object> = ReturnType<typeof createSettingsWriter<S>>;
