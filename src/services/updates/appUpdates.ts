import { checkForUpdateAsync, fetchUpdateAsync, isEnabled, reloadAsync } from 'expo-updates';

export const appUpdates = {
  isEnabled,
  isAvailable: async () => (await checkForUpdateAsync()).isAvailable,
  fetch: fetchUpdateAsync,
  /** Restarts the application at its home page; only browsers can return to the current page. */
  restart: (_path?: string) => reloadAsync(),
};
