/*
 * Covers the app with a lock screen while the 'app' gate of useBiometricGate is locked. Each
 * change to locked hides the keyboard and asks for the biometric proof once; after a cancelled
 * prompt the user tries again with the button. The gate owns the lock state, and a successful
 * unlock makes the overlay disappear because `locked` turns false.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { BackHandler, Keyboard, StyleSheet, Text, View } from 'react-native';
import { ModalFocusTrap } from '@/components/kit/modal/ModalFocusTrap';
import { useAndroidHardwareBack } from '@/components/kit/modal/useAndroidHardwareBack';
import { PillButton } from '@/components/kit/PillButton';
import { useBiometricGate } from '@/components/kit/useBiometricGate';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';

export function BiometricLockOverlay() {
  const { t } = useTranslation();
  const { locked, unlock, label: method } = useBiometricGate('app', t('biometricLock.unlockPrompt'));

  // A ref and not state: a second call sees the new value at once, and changing it does not render
  // again.
  const isPrompting = useRef(false);
  // As an effect event it calls the current `unlock` without being a dependency of the effect
  // below.
  const prompt = useEffectEvent(async () => {
    if (isPrompting.current) return;
    isPrompting.current = true;
    await unlock();
    isPrompting.current = false;
  });
  // Depends on `locked` alone. A cancelled prompt leaves it true, so the effect does not run again
  // and the user is not caught in a loop of prompts.
  useEffect(() => {
    if (!locked) return;
    Keyboard.dismiss();
    void prompt();
  }, [locked]);
  // While the application is locked, the back button must not navigate the screens below, so it exits.
  useAndroidHardwareBack(locked, () => BackHandler.exitApp());

  // Must stay below the hooks, which have to run in the same order whether or not the app is
  // locked.
  if (!locked) return null;
  return (
    <ModalFocusTrap label={t('biometricLock.lockedTitle')} style={StyleSheet.absoluteFill}>
      {/* Blocks touches on the screens below. */}
      <View style={styles.lock}>
        <Ionicons aria-hidden name="lock-closed" size={56} color={palette.blue[100]} />
        <Text accessibilityRole="header" style={styles.title}>
          {t('biometricLock.lockedTitle')}
        </Text>
        <Text style={styles.text}>{t('biometricLock.lockedBody', { method })}</Text>
        <PillButton label={t('biometricLock.unlock', { method })} onPress={unlock} style={styles.button} />
      </View>
    </ModalFocusTrap>
  );
}

const styles = StyleSheet.create({
  lock: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 24,
    backgroundColor: palette.navy[950],
  },
  title: { ...TEXT_SIZES[24], color: palette.white, fontFamily: 'Poppins-Bold' },
  text: { ...TEXT_SIZES[16], maxWidth: 320, color: palette.blueGray[200], textAlign: 'center' },
  button: { marginTop: 12, minWidth: 240 },
});
