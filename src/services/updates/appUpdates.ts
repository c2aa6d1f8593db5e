import { checkForUpdateAsync, fetchUpdateAsync, isEnabled, reloadAsync } from 'expo-updates';

/** The service that replaces the application's script without a new installation. */
export const appUpdates = {
  isEnabled,
  isAvailable: async () => (await checkForUpdateAsync()).isAvailable,
  fetch: fetchUpdateAsync,
  /** Only a browser comes back to the page it was on. */
  restart: (_path?: string) => reloadAsync(),
};
