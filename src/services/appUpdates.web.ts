/** A browser gets the newest version with every load of the page. */
export const appUpdates = {
  isEnabled: false,
  isAvailable: async () => false,
  fetch: async () => {},
  restart: async () => window.location.reload(),
};
