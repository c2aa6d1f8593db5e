import AsyncStorage from '@react-native-async-storage/async-storage';

/** What the device keeps of unsaved work, each piece with the time at which it was written. */
export interface Kept {
  at: number;
}

export const unsavedTextStore = {
  /** Words that cannot be read are none. */
  async get<Words extends Kept>(key: string): Promise<Words | null> {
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
