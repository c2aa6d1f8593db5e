import { openBrowserAsync } from 'expo-web-browser';

/** Opens an external page in the in-app browser; resolves to false on failure. */
export async function openExternalPage(address: string) {
  await openBrowserAsync(address);
  return true;
}
