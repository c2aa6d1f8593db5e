interface Made<T> {
  value: T;
  /** It took so long that the next who asks gets the same. */
  isMuch: boolean;
}

/** Whoever asks for the same at the same time shares the work, and what was a lot of it is kept for a while. */
export function createSharing<T>(keptMs = 60_000) {
  const all = new WeakMap<object, Map<string, Promise<T>>>();
  return (of: object, key: string, make: () => Promise<Made<T>>): Promise<T> => {
    const kept = all.get(of) ?? new Map<string, Promise<T>>();
    all.set(of, kept);
    const known = kept.get(key);
    if (known) return known;
    const forget = () => void kept.delete(key);
    const made = make().then(({ value, isMuch }) => {
      if (isMuch) setTimeout(forget, keptMs).unref();
      else forget();
      return value;
    });
    made.catch(forget);
    kept.set(key, made);
    return made;
  };
}
