import { setStringAsync } from 'expo-clipboard';

/** Puts a text into the clipboard; answers whether it lies there now. */
export const copyText = (text: string) => setStringAsync(text).catch(() => false);
