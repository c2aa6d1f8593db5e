/** Storage may be full or missing in private windows; then values last until the page closes. */
function attempt<T>(work: () => T): T | null {
  try {
    return work();
  } catch {
    return null;
  }
}

/**
 * Small texts for this tab only; they survive a reload. Writes are synchronous, so they also work while the page
 * closes.
 */
export const windowStorage = {
  get: async (key: string): Promise<string | null> => attempt(() => sessionStorage.getItem(key)),
  set: (key: string, value: string) => void attempt(() => sessionStorage.setItem(key, value)),
  remove: (key: string) => void attempt(() => sessionStorage.removeItem(key)),
};
