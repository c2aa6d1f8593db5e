import { type Clock, systemClock } from '@/helpers/flow/clock';
import { isEquivalent } from '@/helpers/flow/equivalence';
import { createObservable } from '@/helpers/flow/observable';
import { mergeSettings } from './mergeSettings';

const WAIT_MS = 500;
/** A server that has not answered by then is asked again. */
const ANSWER_LIMIT_MS = 10_000;
const RETRY_MS = 5000;
const LONGEST_RETRY_MS = 60_000;

export interface Unsaved<S> {
  /** The settings whole, as they show. */
  settings: S;
  /** Only the keys that changed, each with its whole value. */
  changes: Partial<S>;
  /** What the server had, as far as is known, before these changes. */
  before: S;
}

interface SettingsHost<S> {
  /** The settings as everybody sees them. */
  read(): S;
  show(settings: S): void;
  /** Resolves with the settings that the server has now, if it says. */
  send(unsaved: Unsaved<S>, signal: AbortSignal): Promise<S | undefined>;
  /** Sends on the way out: the page may be gone before the answer. */
  sendLast(unsaved: Unsaved<S>): void;
  /** Whether the server has answered, and refused. Whatever else fails is tried again. */
  isRefusal(error: unknown): boolean;
  /** Told once, until something is saved again. */
  onFailed(error: unknown, isRefused: boolean): void;
  clock?: Clock;
}

export interface ChangeOptions {
  /** Goes to the server now, and takes along what waits. */
  immediate?: boolean;
  /** Shows the old value again when the server refuses. Without it what was chosen stays, and goes with the next save. */
  undo?: boolean;
}

interface Change<S> {
  changes: Partial<S>;
  undo: boolean;
  wasRefused: boolean;
  settle: (isSaved: boolean) => void;
}

/**
 * Brings changes of one set of settings to the server: shown at once, sent 500 ms after the last one. What the server has
 * not confirmed is kept as changes and laid over whatever it, or anybody else, says meanwhile. One request is on its way
 * at a time, because a server may still carry out an aborted one, after the newer.
 */
export function createSettingsWriter<S extends object>(host: SettingsHost<S>) {
  const { clock = systemClock } = host;
  /** Oldest first. */
  let unsaved: Change<S>[] = [];
  /** What the server has, as far as is known, while anything is unsaved. */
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
  const describe = (list: Change<S>[]): Unsaved<S> => {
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

  /** Sends everything unsaved, and again until nothing is due. Never rejects. */
  function save(): Promise<void> {
    clock.clear(timer);
    // What was refused goes along with the next change, not by itself.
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
      // Whatever was dropped meanwhile is nobody's any more.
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
      // Said once: the next tries are quiet.
      if (retryMs === RETRY_MS) host.onFailed(error, false);
      wait(retryMs);
      retryMs = Math.min(retryMs * 2, LONGEST_RETRY_MS);
      return;
    }
    // What was refused before must not keep what is new from being saved.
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

    /** Shows a change at once and saves it soon. Resolves, once the server has answered, with whether it has taken it. */
    change(changes: Partial<S>, { immediate = false, undo = false }: ChangeOptions = {}): Promise<boolean> {
      if (!unsaved.length) known = host.read();
      return new Promise(settle => {
        unsaved.push({ changes, undo, settle, wasRefused: false });
        show();
        // Changes made in one go travel together.
        wait(immediate ? 0 : WAIT_MS);
      });
    },

    /** Sends what waits. Resolves when nothing is on its way any more, saved or not. */
    flush: save,

    /** The page is going, perhaps for good: hands over what no answer has confirmed. */
    flushLast() {
      if (!unsaved.length || unsaved.every(change => handedOver.includes(change))) return;
      handedOver = [...unsaved];
      host.sendLast(describe(unsaved));
    },

    /** Somebody else has written the settings: a reload, another screen. What is unsaved here lies over it. */
    receive(settings: S) {
      if (!unsaved.length || isEquivalent(settings, shown)) return;
      const before = { ...known };
      known = { ...settings };
      // Written from what shows here, it holds changes that the server has not confirmed yet.
      for (const key of keysOf(unsaved)) if (isEquivalent(settings[key], shown[key])) known[key] = before[key];
      show();
    },

    /** Gives up what is unsaved, and shows what the server has. */
    drop() {
      clock.clear(timer);
      const dropped = unsaved;
      unsaved = [];
      isDue = false;
      if (dropped.length) host.show(known);
      for (const { settle } of dropped) settle(false);
    },

    /**
     * For what changes the settings in another way, such as a reset or another branch: waits for the save that is on its
     * way, and holds later ones until the work is done.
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
