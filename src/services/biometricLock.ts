import AsyncStorage from '@react-native-async-storage/async-storage';
import { AppState } from 'react-native';
import { authenticateBiometric } from '@/helpers/identity/biometrics';
import type { BiometricPrefs, BiometricScope } from '@/types/biometrics';

export { authenticateBiometric, getBiometricCapability } from '@/helpers/identity/biometrics';

const KEY = 'biometric_lock_prefs_v1';
const OFF: BiometricPrefs = { app: false, chats: false };

/** Which parts of the application ask for the device's biometric check. The lock belongs to the device. */
export async function getBiometricLock(): Promise<BiometricPrefs> {
  try {
    return { ...OFF, ...JSON.parse((await AsyncStorage.getItem(KEY)) ?? '{}') };
  } catch {
    return OFF;
  }
}

const listeners = new Set<(prefs: BiometricPrefs) => void>();

/** Stores the whole record: a scope that is not named is off. */
export async function setBiometricLock(changed: Partial<BiometricPrefs>) {
  const prefs = { ...OFF, ...changed };
  await AsyncStorage.setItem(KEY, JSON.stringify(prefs));
  for (const listener of [...listeners]) {
    try {
      listener(prefs);
    } catch (error) {
      console.error('A listener to the biometric lock failed:', error);
    }
  }
  return prefs;
}

export function onBiometricPrefsChange(listener: (prefs: BiometricPrefs) => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** Shared by every lock of the run, and never stored: an unlocking lasts until the application is left. */
const unlocked = { ...OFF };

export const isUnlocked = (scope: BiometricScope) => unlocked[scope];

export function markUnlocked(scope: BiometricScope) {
  unlocked[scope] = true;
}

let last = AppState.currentState;
AppState.addEventListener('change', state => {
  if (last === 'active' && (state === 'inactive' || state === 'background')) Object.assign(unlocked, OFF);
  last = state;
});

/**
 * Turns one lock on or off for whoever the device knows: a lock that anybody could take off would protect nothing. Answers
 * the locks as they are now.
 */
export async function changeBiometricLock(scope: BiometricScope, isOn: boolean, prompt: string) {
  const prefs = await getBiometricLock();
  if (!(await authenticateBiometric(prompt)).success) return prefs;
  // What was just turned on must not close over them at once.
  if (isOn) markUnlocked(scope);
  return setBiometricLock({ ...prefs, [scope]: isOn });
}
