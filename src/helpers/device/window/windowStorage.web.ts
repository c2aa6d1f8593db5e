/** Without storage (a private window may have none, or a full one) the texts live as long as the page. */
function attempt<T>(work: () => T): T | null {
  try {
    return work();
  } catch {
    return null;
  }
}

/** Small texts that belong to this tab alone and outlive its reload. Written at once, also on the way out. */
export const windowStorage = {
  get: async (key: string): Promise<string | null> => attempt(() => sessionStorage.getItem(key)),
  set: (key: string, value: string) => void attempt(() => sessionStorage.setItem(key, value)),
  remove: (key: string) => void attempt(() => sessionStorage.removeItem(key)),
};
