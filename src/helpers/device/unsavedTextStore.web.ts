import AsyncStorage from '@react-native-async-storage/async-storage';
import { openBrowserDatabase } from './browserDatabase';

export interface StoredUnsavedText {
  at: number;
}

/**
 * Entry in the database. A deleted text leaves an entry with the time of its deletion, because localStorage may still
 * contain an older version.
 */
interface Copy extends StoredUnsavedText {
  json: string | null;
}

const copies = openBrowserDatabase('unsavedWords', 'words');
const REACHED_DISK_MS = 10 * 60_000;

const read = <Words extends StoredUnsavedText>(json: string | null | undefined): Words | null => {
  try {
    return JSON.parse(json ?? 'null');
  } catch {
    return null;
  }
};

const keepCopy = (key: string, json: string | null) =>
  copies('readwrite', store => store.put({ at: Date.now(), json } satisfies Copy, key)).then(
    () => true,
    () => false,
  );

/**
 * Writes to both localStorage and IndexedDB, and reads the newer copy. Browsers write localStorage to disk minutes
 * later, so a crash loses it; IndexedDB can't finish a write while the page closes.
 */
export const unsavedTextStore = {
  async get<Words extends StoredUnsavedText>(key: string): Promise<Words | null> {
    const copying = copies<Copy | undefined>('readonly', store => store.get(key)).catch(() => undefined);
    const [words, copy] = [read<Words>(await AsyncStorage.getItem(key).catch(() => null)), await copying];
    return copy && copy.at >= (words?.at ?? 0) ? read<Words>(copy.json) : words;
  },
  async set(key: string, json: string) {
    const copying = keepCopy(key, json);
    try {
      await AsyncStorage.setItem(key, json);
    } catch (error) {
      // The database can hold more than localStorage, so a full localStorage is an error only if both writes fail.
      if (!(await copying)) throw error;
    }
    await copying;
  },
  async remove(key: string) {
    await AsyncStorage.removeItem(key);
    await keepCopy(key, null);
    setTimeout(async () => {
      const copy = await copies<Copy | undefined>('readonly', store => store.get(key)).catch(() => undefined);
      if (copy?.json === null) copies('readwrite', store => store.delete(key)).catch(() => {});
    }, REACHED_DISK_MS);
  },
  async keys(): Promise<readonly string[]> {
    const copied = copies('readonly', store => store.getAllKeys()).catch(() => []);
    const kept = await AsyncStorage.getAllKeys().catch(() => []);
    return [...new Set([...kept, ...(await copied).map(String)])];
  },
};
