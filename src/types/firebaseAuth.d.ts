import type { Persistence } from 'firebase/auth';

interface KeyValueStore {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}

// The package describes its browser build alone; the one for phones has this operation too.
declare module 'firebase/auth' {
  export function getReactNativePersistence(storage: KeyValueStore): Persistence;
}
