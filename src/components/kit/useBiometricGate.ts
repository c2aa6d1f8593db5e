import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { createLatestOnly } from '@/helpers/flow/latestOnly';
import {
  authenticateBiometric,
  getBiometricCapability,
  getBiometricLock,
  isUnlocked,
  markUnlocked,
  onBiometricPrefsChange,
} from '@/services/biometricLock';
import type { BiometricScope } from '@/types/biometrics';

/** Whether a part of the application is locked now, and the way to open it. Looks again at every return to the front. */
export function useBiometricGate(scope: BiometricScope, promptMessage: string) {
  const [locked, setLocked] = useState(false);
  const [isKnown, setKnown] = useState(false);
  const [label, setLabel] = useState('Biometrics');

  useEffect(() => {
    const looks = createLatestOnly();
    const look = async () => {
      const { isNewest } = looks.begin();
      const [prefs, { supported, enrolled, label }] = await Promise.all([getBiometricLock(), getBiometricCapability()]);
      if (!isNewest()) return;
      setLabel(label);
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
    /** False until the device has been asked: what may be locked waits for it. */
    isKnown,
    label,
    /** Answers whether it is open now. */
    async unlock() {
      if (!(await authenticateBiometric(promptMessage)).success) return false;
      markUnlocked(scope);
      // Whoever may open the application may open its chats.
      if (scope === 'app') markUnlocked('chats');
      setLocked(false);
      return true;
    },
  };
}
