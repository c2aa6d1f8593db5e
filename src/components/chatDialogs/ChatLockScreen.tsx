/*
 * Covers its parent with a lock notice and asks for the device's check as soon as it appears. The
 * button repeats the request after a refusal or a failure, and the link leads back to the chats.
 * The outcome of `unlock` isn't read here, so whoever renders this screen has to remove it once
 * the check succeeds.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { gradients, palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { goBack } from '@/services/goBack';

interface Props {
  /**
   * May reject as well as resolve to false; both leave the screen as it is.
   */
  unlock: () => Promise<boolean>;
  /** The device's name for its check, such as "Fingerprint". */
  label: string;
}

export function ChatLockScreen({ unlock, label }: Props) {
  const { t } = useTranslation();
  // A ref rather than state, because it must hold at once and needs no new render.
  const isAsking = useRef(false);
  useEffect(() => {
    // The effect runs again whenever `unlock` is a new function, so without this check a parent's
    // render could start a second request while the first is still open.
    if (isAsking.current) return;
    isAsking.current = true;
    const settle = () => {
      isAsking.current = false;
    };
    // Passing `settle` for both outcomes frees the flag after a failure too and leaves no
    // unhandled rejection.
    unlock().then(settle, settle);
  }, [unlock]);

  return (
    <View style={styles.screen}>
      <Ionicons name="lock-closed" size={56} color={palette.pink[250]} />
      <Text accessibilityRole="header" style={styles.title}>
        {t('biometricLock.lockedTitle')}
      </Text>
      <Text style={styles.text}>{t('biometricLock.chatLockedBody', { method: label })}</Text>
      <PillButton
        fill={gradients.salmonToBlue}
        label={t('biometricLock.unlock', { method: label })}
        labelStyle={styles.unlockText}
        onPress={() => void unlock().catch(() => {})}
        style={styles.unlock}
      />
      <PressableElement accessibilityRole="link" onPress={() => goBack('/chats')} style={styles.back}>
        <Text style={styles.backText}>{t('biometricLock.back')}</Text>
      </PressableElement>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 14,
    padding: 32,
    backgroundColor: palette.navy[900],
  },
  title: { ...TEXT_SIZES[24], color: palette.white, fontFamily: 'Poppins-Medium' },
  text: { ...TEXT_SIZES[15], maxWidth: 340, color: palette.whiteAlpha[80], textAlign: 'center' },
  unlock: { minWidth: 220, marginTop: 12 },
  unlockText: { color: palette.navy[950] },
  back: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
  backText: { ...TEXT_SIZES[15], color: palette.whiteAlpha[80], textDecorationLine: 'underline' },
});
