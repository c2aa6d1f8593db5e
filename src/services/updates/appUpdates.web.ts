/** There is nothing to download, because browsers load the newest version with every page load. */
export const appUpdates = {
  isEnabled: false,
  isAvailable: async () => false,
  fetch: async () => {},
  /** Reloads the page at `path`, because the URL may have changed since. */
  restart: async (path = window.location.pathname) => {
    if (path === window.location.pathname) window.location.reload();
    else window.location.assign(path);
  },
};
