import { createLatestLoadTracker } from './latestLoad';
import { createObservable } from './observable';

export type LoadRecord<Value> = (signal: AbortSignal) => Promise<Value>;

interface RecordState<Value> {
  value: Value | undefined;
  isLoading: boolean;
  error: unknown;
}

/** Only the newest request counts. */
export function createRecordLoader<Value>() {
  const newest = createLatestLoadTracker();
  const empty: RecordState<Value> = { value: undefined, isLoading: true, error: null };
  const state = createObservable(empty);
  const change = (changes: Partial<RecordState<Value>>) => state.set({ ...state.get(), ...changes });
  let load: LoadRecord<Value> | null = null;

  /** Resolves to false on failure; an outdated request doesn't count as failed. */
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
    start(from: LoadRecord<Value>) {
      load = from;
      state.set(empty);
      return reload();
    },
    reload,
    /** Sets a value that is newer than the response of any running request. */
    setValue(value: Value) {
      newest.leave();
      change({ value, isLoading: false, error: null });
    },
    /** Call when the page is closed or the user signs out: later responses are ignored. */
    leave() {
      newest.leave();
      load = null;
    },
  };
}
