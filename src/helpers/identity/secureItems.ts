import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';

type SecureKey = 'device_id' | 'session_jwt' | 'session_id' | 'session_expires';

/** The device ID is not a credential, so it may be stored unencrypted on devices without a secure store. */
const PLAIN_KEY: SecureKey = 'device_id';

const plainName = (key: SecureKey) => `secure_${key}`;

/** On devices without a secure store, credentials stay in memory and are never written unencrypted. */
const memory = new Map<SecureKey, string>();

let usable: Promise<boolean> | undefined;

async function probe() {
  try {
    await SecureStore.setItemAsync('__test__', 'test');
    await SecureStore.deleteItemAsync('__test__');
    return true;
  } catch {
    return false;
  }
}

/**
 * Whether the device can store values encrypted. Checked once per run, so that values are read from where they were
 * written.
 */
function hasSecureStore() {
  usable ??= probe();
  return usable;
}

function decode(text: string | null) {
  try {
    return text ? atob(text) : null;
  } catch {
    return null;
  }
}

export async function putSecureItem(key: SecureKey, value: string) {
  if (await hasSecureStore()) return SecureStore.setItemAsync(key, value);
  if (key === PLAIN_KEY) return AsyncStorage.setItem(plainName(key), btoa(value));
  memory.set(key, value);
  await AsyncStorage.removeItem(plainName(key));
}

export async function readSecureItem(key: SecureKey) {
  if (await hasSecureStore()) return SecureStore.getItemAsync(key);
  return memory.get(key) ?? decode(await AsyncStorage.getItem(plainName(key)));
}

export async function deleteSecureItem(key: SecureKey) {
  if (await hasSecureStore()) return SecureStore.deleteItemAsync(key);
  memory.delete(key);
  await AsyncStorage.removeItem(plainName(key));
}
