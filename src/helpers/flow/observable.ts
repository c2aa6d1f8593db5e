/**
 * Holds one value and calls the listeners on each `set`, even if the value is unchanged.
 */
export function createObservable<T>(value: T) {
  const listeners = new Set<() => void>();
  return {
    get: () => value,
    set(next: T) {
      value = next;
      // Loops over a copy, so a listener added during the round waits for the next `set`.
      for (const listener of [...listeners]) listener();
    },
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => {
        listeners.delete(listener);
      };
    },
  };
}

export type Observable<T> = ReturnType<typeof createObservable<T>>;
