/*
 * Keeps unsaved texts as JSON in AsyncStorage. Failed reads and unparsable entries come back as
 * null or an empty list, whereas a failed write or removal rejects to the caller.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

export interface StoredUnsavedText {
  at: number;
}

export const unsavedTextStore = {
  async get<Words extends StoredUnsavedText>(key: string): Promise<Words | null> {
    try {
      return JSON.parse((await AsyncStorage.getItem(key)) ?? 'null');
    } catch {
      return null;
    }
  },
  set: (key: string, json: string) => AsyncStorage.setItem(key, json),
  remove: (key: string) => AsyncStorage.removeItem(key),
  keys: (): Promise<readonly string[]> => AsyncStorage.getAllKeys().catch(() => []),
};
