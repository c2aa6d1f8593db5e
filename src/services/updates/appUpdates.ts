import { checkForUpdateAsync, fetchUpdateAsync, isEnabled, reloadAsync } from 'expo-updates';

/** Downloads new versions of the JavaScript bundle without a new installation. */
export const appUpdates = {
  isEnabled,
  isAvailable: async () => (await checkForUpdateAsync()).isAvailable,
  fetch: fetchUpdateAsync,
  /** Only browsers can return to the current page after a restart. */
  restart: (_path?: string) => reloadAsync(),
};
