import AsyncStorage from '@react-native-async-storage/async-storage';
import { AppState } from 'react-native';
import { authenticateBiometric } from '@/helpers/identity/biometrics';
import type { BiometricPrefs, BiometricScope } from '@/types/biometrics';

export { authenticateBiometric, getBiometricCapability } from '@/helpers/identity/biometrics';

const KEY = 'biometric_lock_prefs_v1';
const OFF: BiometricPrefs = { app: false, chats: false };

/** The setting belongs to the device, not to the account. */
export async function getBiometricLock(): Promise<BiometricPrefs> {
  try {
    return { ...OFF, ...JSON.parse((await AsyncStorage.getItem(KEY)) ?? '{}') };
  } catch {
    return OFF;
  }
}

const listeners = new Set<(prefs: BiometricPrefs) => void>();

/** Parts of the application that are not named are no longer locked. */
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

const unlockedScopes = { ...OFF };

export const isUnlocked = (scope: BiometricScope) => unlockedScopes[scope];

export function markUnlocked(scope: BiometricScope) {
  unlockedScopes[scope] = true;
}

let last = AppState.currentState;
AppState.addEventListener('change', state => {
  if (last === 'active' && (state === 'inactive' || state === 'background')) Object.assign(unlockedScopes, OFF);
  last = state;
});

/** Requires a biometric check, so that another person can't remove the lock. */
export async function changeBiometricLock(scope: BiometricScope, isOn: boolean, prompt: string) {
  const prefs = await getBiometricLock();
  if (!(await authenticateBiometric(prompt)).success) return prefs;
  // Turning on a lock must not lock the current screen at once.
  if (isOn) markUnlocked(scope);
  return setBiometricLock({ ...prefs, [scope]: isOn });
}
