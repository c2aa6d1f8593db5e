import AsyncStorage from '@react-native-async-storage/async-storage';
import { pageDatabase } from './pageDatabase';

/** What the device keeps of unsaved work, each piece with the time at which it was written. */
export interface Kept {
  at: number;
}

/** Words in the database; those that were removed leave their time, for the storage may still have them. */
interface Copy extends Kept {
  json: string | null;
}

const copies = pageDatabase('unsavedWords', 'words');
const REACHED_DISK_MS = 10 * 60_000;

const read = <Words extends Kept>(json: string | null | undefined): Words | null => {
  try {
    return JSON.parse(json ?? 'null');
  } catch {
    return null;
  }
};

/** Answers whether it is there. */
const keepCopy = (key: string, json: string | null) =>
  copies('readwrite', store => store.put({ at: Date.now(), json } satisfies Copy, key)).then(
    () => true,
    () => false,
  );

/**
 * The browser writes its storage to the disk up to minutes later, and forgets the rest when it is killed. A database has
 * the words at once, but not those of a page that is closing. So they stand in both, and the newer ones count.
 */
export const unsavedTextStore = {
  async get<Words extends Kept>(key: string): Promise<Words | null> {
    const copying = copies<Copy | undefined>('readonly', store => store.get(key)).catch(() => undefined);
    const [words, copy] = [read<Words>(await AsyncStorage.getItem(key).catch(() => null)), await copying];
    return copy && copy.at >= (words?.at ?? 0) ? read<Words>(copy.json) : words;
  },
  async set(key: string, json: string) {
    const copying = keepCopy(key, json);
    try {
      await AsyncStorage.setItem(key, json);
    } catch (error) {
      // A database has more room.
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
