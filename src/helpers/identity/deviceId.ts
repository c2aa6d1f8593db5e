/*
 * Finds the ID of this device: the stored one, else the Android ID, else a random UUID, stored for
 * later runs.
 */
import * as Crypto from 'expo-crypto';
import { readAndroidId } from '../device/device';
import { putSecureItem, readSecureItem } from './secureItems';

export function safeRandomUUID() {
  try {
    return Crypto.randomUUID().toLowerCase();
  } catch {
    const bytes = Crypto.getRandomBytes(16);
    // Marks the bytes as a version 4 UUID: 0xff becomes 0x4f here and 0xbf in byte 8.
    bytes[6] = (bytes[6]! & 0x0f) | 0x40;
    bytes[8] = (bytes[8]! & 0x3f) | 0x80;
    const digits = Array.from(bytes, byte => byte.toString(16).padStart(2, '0')).join('');
    return digits.replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');
  }
}

async function findDeviceId() {
  try {
    const stored = await readSecureItem('device_id');
    if (stored) return stored;
    const id = readAndroidId() || safeRandomUUID();
    await putSecureItem('device_id', id);
    return id;
  } catch {
    const id = safeRandomUUID();
    await putSecureItem('device_id', id).catch(error => console.warn('Failed to cache fallback device ID:', error));
    return id;
  }
}

let search: Promise<string> | undefined;

/** Simultaneous calls get the same ID. */
export function getDeviceId() {
  search ??= findDeviceId().finally(() => {
    // Only a running search is shared. Later calls read the store again, so an ID that could not
    // be stored may change.
    search = undefined;
  });
  return search;
}
