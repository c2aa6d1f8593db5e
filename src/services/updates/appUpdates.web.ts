/** A browser gets the newest version with every load of the page. */
export const appUpdates = {
  isEnabled: false,
  isAvailable: async () => false,
  fetch: async () => {},
  /** Loads the page anew, at `path` when the address has moved on since. */
  restart: async (path = window.location.pathname) => {
    if (path === window.location.pathname) window.location.reload();
    else window.location.assign(path);
  },
};
