/*
 * Shows a pressable card while push permission can still be asked for or is blocked, and renders
 * nothing in any other state. The permission is read when the app becomes active and again after
 * each attempt to turn push on, so the card goes away by itself once the state has changed. That
 * state also decides what a press does: it registers the user with a prompt, or opens the system
 * settings.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Linking, StyleSheet, Text, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { StyledText } from '@/components/kit/StyledText';
import { useIsAppActive } from '@/components/kit/useIsAppActive';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { setPushPromptAnswered } from '@/redux/settingSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { type PushPermission, push } from '@/services/pushRegistration';

export function PushDisabledWarning() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const user = useAppSelector(({ auth }) => auth.user);
  const isActive = useIsAppActive();
  // Null covers both "not read yet" and "could not be read", and the card stays hidden in both
  // cases.
  const [state, setState] = useState<PushPermission | null>(null);
  const [isBusy, setBusy] = useState(false);

  // The second handler takes a failed read, so callers can ignore or await this promise without a
  // catch of their own.
  const look = () => push.getState().then(setState, () => setState(null));
  // The user may have changed the permission in the system settings.
  useEffect(() => {
    if (isActive) void look();
  }, [isActive]);
  // This return has to stay below the hooks, because React needs the same hooks to run on every
  // render.
  if (state !== 'askable' && state !== 'blocked') return null;

  const isBlocked = state === 'blocked';
  const turnOn = async () => {
    // Nothing is registered or marked busy here. A change made in the settings is noticed when the
    // app becomes active again.
    if (isBlocked) return void Linking.openSettings();
    setBusy(true);
    try {
      await push.register(user, { prompt: true });
      // Reached only if registration resolves; after a failure the prompt doesn't count as
      // answered.
      dispatch(setPushPromptAnswered(true));
    } catch (error) {
      console.error('Push could not be turned on:', error);
    }
    setBusy(false);
    // Runs after success and failure alike, since the catch block doesn't rethrow.
    await look();
  };
  return (
    <PressableElement disabled={isBusy} onPress={turnOn} style={styles.card}>
      <Ionicons aria-hidden name="notifications-off" size={24} color={palette.white} />
      <View style={styles.words}>
        <StyledText size="label">{t('pushPrompt.offTitle')}</StyledText>
        <Text style={styles.hint}>{t(isBlocked ? 'pushPrompt.offHintBlocked' : 'pushPrompt.offHint')}</Text>
      </View>
      {isBusy ? (
        <Spinner />
      ) : (
        <Text style={styles.action}>{t(isBlocked ? 'pushPrompt.openDeviceSettings' : 'pushPrompt.turnOn')}</Text>
      )}
    </PressableElement>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: 16,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.blueAlpha[40],
    backgroundColor: palette.blueAlpha[15],
  },
  words: { flex: 1, gap: 2 },
  hint: { ...TEXT_SIZES[14], color: palette.blueGray[200] },
  action: { ...TEXT_SIZES[14], color: palette.blue[100], fontFamily: 'Roboto-Medium' },
});
