/*
 * Supplies the biometric lock preferences and device capability, and reads both again whenever the
 * preferences change.
 */
import { useEffect, useState } from 'react';
import { getBiometricCapability, getBiometricLock, onBiometricPrefsChange } from '@/services/biometricLock';

export function useBiometricLockSettings() {
  const [summary, setSummary] = useState({ app: false, chats: false, label: 'Biometrics', supported: false });
  useEffect(() => {
    // Reading is asynchronous, so an answer that arrives after unmounting must be dropped.
    let isHere = true;
    const look = async () => {
      const [prefs, { label, supported }] = await Promise.all([getBiometricLock(), getBiometricCapability()]);
      if (isHere) setSummary({ ...prefs, label, supported });
    };
    void look();
    const stop = onBiometricPrefsChange(look);
    return () => {
      isHere = false;
      stop();
    };
  }, []);
  return summary;
}
