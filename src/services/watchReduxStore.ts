import { type RootState, store } from '@/redux/store';

/**
 * Calls `run` with the selected values, at once and whenever one of them changes. Returns the function to stop this.
 */
export function watchReduxStore<T extends unknown[] | []>(
  select: (state: RootState) => T,
  run: (...values: NoInfer<T>) => unknown,
): () => void {
  let last: T | null = null;
  const look = () => {
    const now = select(store.getState());
    if (last && now.every((value, i) => Object.is(value, last?.[i]))) return;
    last = now;
    run(...now);
  };
  look();
  return store.subscribe(look);
}
