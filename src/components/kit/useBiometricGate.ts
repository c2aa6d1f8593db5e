/*
 * Tells a screen whether the part named by scope is locked behind biometrics, and offers the
 * prompt that unlocks it. The state is read on mount, after a change of the preferences and
 * whenever the application becomes active again. A successful unlock is recorded in the service,
 * where later looks find it.
 */
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { createLatestLoadTracker } from '@/helpers/flow/latestLoad';
import {
  authenticateBiometric,
  getBiometricCapability,
  getBiometricLock,
  isUnlocked,
  markUnlocked,
  onBiometricPrefsChange,
} from '@/services/biometricLock';
import type { BiometricScope } from '@/types/biometrics';

export function useBiometricGate(scope: BiometricScope, promptMessage: string) {
  const [locked, setLocked] = useState(false);
  const [isKnown, setKnown] = useState(false);
  const [label, setLabel] = useState('Biometrics');

  useEffect(() => {
    const looks = createLatestLoadTracker();
    const look = async () => {
      const { isNewest } = looks.begin();
      const [prefs, { supported, enrolled, label }] = await Promise.all([getBiometricLock(), getBiometricCapability()]);
      // Looks can overlap, as when the preferences change while the application returns, so an
      // older answer must not overwrite a newer one.
      if (!isNewest()) return;
      setLabel(label);
      // A scope that is switched on still stays open when the device has no enrolled biometrics,
      // since no prompt could then succeed.
      setLocked(prefs[scope] && supported && enrolled && !isUnlocked(scope));
      setKnown(true);
    };
    void look();
    const stopPrefs = onBiometricPrefsChange(look);
    const appState = AppState.addEventListener('change', state => {
      if (state === 'active') void look();
    });
    return () => {
      looks.leave();
      stopPrefs();
      appState.remove();
    };
  }, [scope]);

  return {
    locked,
    /** False until the device's state is known. Locked content must not be shown before that. */
    isKnown,
    label,
    /** Resolves with whether the part is now unlocked. */
    async unlock() {
      if (!(await authenticateBiometric(promptMessage)).success) return false;
      markUnlocked(scope);
      // Unlocking the application also unlocks the chats.
      if (scope === 'app') markUnlocked('chats');
      setLocked(false);
      return true;
    },
  };
}
