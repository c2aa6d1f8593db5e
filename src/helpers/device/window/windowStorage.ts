import AsyncStorage from '@react-native-async-storage/async-storage';

// A phone shows the application in one window, which the system may end at any time and open again.
const PREFIX = 'window_';
const ignore = () => {};

/** Small texts that belong to this window alone and outlive its reload. */
export const windowStorage = {
  get: (key: string): Promise<string | null> => AsyncStorage.getItem(PREFIX + key).catch(() => null),
  set: (key: string, value: string) => void AsyncStorage.setItem(PREFIX + key, value).catch(ignore),
  remove: (key: string) => void AsyncStorage.removeItem(PREFIX + key).catch(ignore),
};
