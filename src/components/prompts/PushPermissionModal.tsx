/*
 * Opens a sheet about push notifications once a user who is due for it has stayed on the profile
 * tab for a moment. A timer first reads the permission state, and only 'askable' sets
 * pushPromptVisible in the store, which in turn shows the sheet. Turning push on or putting it off
 * records an answer, while the way to the settings page just closes the sheet.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { type Href, router, usePathname } from 'expo-router';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { hidePushPrompt, showPushPrompt } from '@/redux/appSlice';
import { setPushPromptAnswered } from '@/redux/settingSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { isPushPromptDue } from '@/services/auth/oneTimeNotices';
import { showMessage } from '@/services/dialogs';
import { push } from '@/services/pushRegistration';
import { AppNoticeSheet } from './AppNoticeSheet';

const DELAY_MS = 1200;

/** Explains push notifications first, because the system asks for permission only once. */
export function PushPermissionModal() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const path = usePathname();
  const user = useAppSelector(state => state.auth.user);
  const userId = user?._id;
  const isVisible = useAppSelector(state => state.app.pushPromptVisible);
  // The path counts only towards opening. Visibility comes from the store, so a prompt that is
  // already open survives a change of tab.
  const isDue = useAppSelector(isPushPromptDue) && path === '/profile';
  const [isBusy, setBusy] = useState(false);

  useEffect(() => {
    if (!userId || !isDue) return;
    // clearTimeout cannot stop a callback that is already waiting for push.getState(). This flag
    // covers that gap, so a late result does not open the prompt after the user has left or
    // changed.
    let isCurrent = true;
    const timer = setTimeout(async () => {
      try {
        const state = await push.getState();
        if (isCurrent && state === 'askable') dispatch(showPushPrompt());
      } catch (error) {
        console.error('Error reading push permission:', error);
      }
    }, DELAY_MS);
    return () => {
      isCurrent = false;
      clearTimeout(timer);
    };
  }, [userId, isDue, dispatch]);

  useEffect(() => {
    // Signing out closes an open prompt, which would otherwise stay visible in the store without a
    // user to register.
    if (!userId) dispatch(hidePushPrompt());
  }, [userId, dispatch]);

  const close = () => dispatch(hidePushPrompt());
  const answered = () => {
    close();
    dispatch(setPushPromptAnswered(true));
  };
  const enable = async () => {
    setBusy(true);
    // The catch turns a failure into a logged message, so the lines below still run: the button is
    // released and the prompt counts as answered either way.
    await push.register(user, { prompt: true }).catch(error => console.error('Push could not be turned on:', error));
    setBusy(false);
    answered();
  };
  const putOff = () => {
    answered();
    showMessage(t('pushPrompt.laterHint'));
  };
  const seeSettings = () => {
    // Uses close and not answered, so pushPromptAnswered is left as it was.
    close();
    router.push('/notification-settings' as Href);
  };
  return (
    <AppNoticeSheet
      hideHeader
      visible={isVisible}
      onClose={putOff}
      maxWidth={360}
      icon="notifications"
      title={t('pushPrompt.title')}
      message={t('pushPrompt.message')}
    >
      <PressableElement label={t('pushPrompt.viewSettings')} onPress={seeSettings} style={styles.row}>
        <Ionicons aria-hidden name="settings-outline" size={20} color={palette.white} />
        <Text style={styles.rowText}>{t('pushPrompt.viewSettings')}</Text>
        <Ionicons aria-hidden name="chevron-forward" size={18} color={palette.whiteAlpha[60]} />
      </PressableElement>
      <PillButton label={t('pushPrompt.enable')} busy={isBusy} onPress={enable} />
      <PillButton quiet label={t('pushPrompt.notNow')} onPress={putOff} />
    </AppNoticeSheet>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: palette.whiteAlpha[6],
  },
  rowText: { ...TEXT_SIZES[15], flex: 1, color: palette.white },
});
