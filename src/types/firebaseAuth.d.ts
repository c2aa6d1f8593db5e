import type { Persistence } from 'firebase/auth';

interface KeyValueStore {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
}

// The package's types describe only its browser version; this function exists only in the React Native version.
declare module 'firebase/auth' {
  export function getReactNativePersistence(storage: KeyValueStore): Persistence;
}
