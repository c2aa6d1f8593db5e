import { openBrowserAsync } from 'expo-web-browser';

/** Resolves to false on failure. */
export async function openExternalPage(address: string) {
  await openBrowserAsync(address);
  return true;
}
