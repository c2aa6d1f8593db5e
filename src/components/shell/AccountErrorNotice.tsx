/*
 * Shows a banner when the account cannot be used: either the session has ended elsewhere, or the
 * profile failed to load. The auth slice decides which of the two appears, and both share one
 * layout that takes its buttons as children. The first offers signing in or leaving, the second a
 * new attempt.
 */
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from '@/components/kit/IconButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { signedInOnDeviceFlag } from '@/helpers/identity/deviceHasAccount';
import { showAuthModal } from '@/redux/appSlice';
import { setCurrentUser } from '@/redux/authSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { session } from '@/services/auth/session';

export function AccountErrorNotice() {
  const error = useAppSelector(({ auth }) => auth.authError);
  const isFinal = useAppSelector(({ auth }) => auth.signInSettled);
  const isEndedElsewhere = useAppSelector(({ auth }) => auth.isEndedElsewhere);
  // Checked before the error, so when both are set the user is offered a login and not a retry.
  if (isEndedElsewhere) return <Ended />;
  // Without an error this returns the empty value itself, and nothing is drawn.
  return error && <NotLoaded reason={error.message} isFinal={isFinal} />;
}

function Ended() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const leave = async () => {
    // The device flag is forgotten before the user is cleared, and the await keeps that order:
    // code that reacts to the missing user finds the flag already gone. If forgetting fails, the
    // user is not cleared.
    await signedInOnDeviceFlag.forget();
    dispatch(setCurrentUser(null));
  };
  return (
    <Notice title={t('account.endedElsewhere')} reason={t('account.isWaiting')}>
      <PressableElement onPress={() => dispatch(showAuthModal())} style={styles.button}>
        <Text style={styles.title}>{t('common.login')}</Text>
      </PressableElement>
      <IconButton icon="close" label={t('common.close')} onPress={leave} />
    </Notice>
  );
}

/** `isFinal`: the server has refused the request, so it is repeated only when the user asks for it. */
function NotLoaded({ reason, isFinal }: { reason: string; isFinal: boolean }) {
  const { t } = useTranslation();
  const [isBusy, setBusy] = useState(false);
  // The button is disabled during the attempt, so presses do not start a second one. Swallowing
  // the rejection lets the last line run and release the button after a failure as well.
  const tryAgain = async () => {
    setBusy(true);
    // The banner already shows the error.
    await session.tryAgain().catch(() => {});
    setBusy(false);
  };
  return (
    <Notice title={t(isFinal ? 'account.notLoaded' : 'account.notLoadedYet')} reason={reason}>
      <PressableElement
        disabled={isBusy}
        accessibilityState={{ busy: isBusy }}
        onPress={tryAgain}
        style={styles.button}
      >
        <Text style={[styles.title, isBusy && styles.waiting]}>{t('common.tryAgain')}</Text>
      </PressableElement>
    </Notice>
  );
}

function Notice({ title, reason, children }: { title: string; reason: string; children: ReactNode }) {
  // The inset is added to the usual 8 px, which keeps the text below a notch or status bar: an
  // inset of 40 gives 48, none gives 8.
  const { top } = useSafeAreaInsets();
  return (
    <View role="alert" style={[styles.notice, { paddingTop: 8 + top }]}>
      <View style={styles.words}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.reason}>{reason}</Text>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    paddingHorizontal: 16,
    paddingBottom: 8,
    borderBottomWidth: 2,
    borderBottomColor: palette.orange[500],
    backgroundColor: palette.navy[750],
  },
  words: { flexShrink: 1 },
  title: { ...TEXT_SIZES[14], color: palette.white, fontWeight: 'bold' },
  reason: { ...TEXT_SIZES[13], color: palette.whiteAlpha[80] },
  button: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 99,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[60],
  },
  waiting: { opacity: 0.5 },
});
