import AsyncStorage from '@react-native-async-storage/async-storage';

/** Unsaved text in device storage, each entry with the time of its last change. */
export interface StoredUnsavedText {
  at: number;
}

export const unsavedTextStore = {
  /** Entries that can't be parsed count as missing. */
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
