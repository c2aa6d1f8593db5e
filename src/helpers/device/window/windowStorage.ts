import AsyncStorage from '@react-native-async-storage/async-storage';

// The values are stored on the device, because the system may close the application at any time.
const PREFIX = 'window_';
const ignore = () => {};

/**
 * Small texts for this window that survive a reload. They are stored on the device, because the system may close and
 * reopen the application at any time.
 */
export const windowStorage = {
  get: (key: string): Promise<string | null> => AsyncStorage.getItem(PREFIX + key).catch(() => null),
  set: (key: string, value: string) => void AsyncStorage.setItem(PREFIX + key, value).catch(ignore),
  remove: (key: string) => void AsyncStorage.removeItem(PREFIX + key).catch(ignore),
};
