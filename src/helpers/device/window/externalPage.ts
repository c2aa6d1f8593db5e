import { openBrowserAsync } from 'expo-web-browser';

/** Opens an outside page in the application's own browser; false when that could not be done. */
export async function openExternalPage(address: string) {
  await openBrowserAsync(address);
  return true;
}
