import AsyncStorage from '@react-native-async-storage/async-storage';

// The system may close and reopen the application's window at any time, so the values are stored on the device.
const PREFIX = 'window_';
const ignore = () => {};

/** Small texts for this window only; they survive a reload. */
export const windowStorage = {
  get: (key: string): Promise<string | null> => AsyncStorage.getItem(PREFIX + key).catch(() => null),
  set: (key: string, value: string) => void AsyncStorage.setItem(PREFIX + key, value).catch(ignore),
  remove: (key: string) => void AsyncStorage.removeItem(PREFIX + key).catch(ignore),
};
