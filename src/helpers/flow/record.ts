import { createLatestOnly } from './latestOnly';
import { createObservable } from './observable';

export type LoadRecord<Value> = (signal: AbortSignal) => Promise<Value>;

interface RecordState<Value> {
  /** Undefined until it was read once. */
  value: Value | undefined;
  isLoading: boolean;
  /** Why the last load failed; the value that was there stays. */
  error: unknown;
}

/** One thing read from the server for a page or a form. The newest load wins. */
export function createRecord<Value>() {
  const newest = createLatestOnly();
  const empty: RecordState<Value> = { value: undefined, isLoading: true, error: null };
  const state = createObservable(empty);
  const change = (changes: Partial<RecordState<Value>>) => state.set({ ...state.get(), ...changes });
  let load: LoadRecord<Value> | null = null;

  /** False when it failed; what a newer load has overtaken did not. */
  async function reload() {
    if (!load) return true;
    const turn = newest.begin();
    change({ isLoading: true, error: null });
    try {
      const value = await load(turn.signal);
      if (turn.isNewest()) change({ value, isLoading: false });
    } catch (error) {
      if (!turn.isNewest()) return true;
      change({ isLoading: false, error });
      return false;
    }
    return true;
  }

  return {
    get: state.get,
    subscribe: state.subscribe,
    /** Begins with something else. */
    start(from: LoadRecord<Value>) {
      load = from;
      state.set(empty);
      return reload();
    },
    reload,
    /** Writes what is known to be newer than any load under way. */
    setValue(value: Value) {
      newest.leave();
      change({ value, isLoading: false, error: null });
    },
    /** Nobody wants to know any more, or may know: whoever asks again gets nothing. */
    leave() {
      newest.leave();
      load = null;
    },
  };
}
