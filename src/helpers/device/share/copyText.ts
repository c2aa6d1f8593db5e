import { setStringAsync } from 'expo-clipboard';

/** Copies a text to the clipboard; resolves to false on failure. */
export const copyText = (text: string) => setStringAsync(text).catch(() => false);
