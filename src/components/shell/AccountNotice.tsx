/*
 * Reads the sign-in error from the auth slice and shows it in a banner with a button for another
 * attempt. The banner holds only its own busy state; it appears and goes with authError in the
 * store, not through any close button.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Press } from '@/components/kit/Press';
import { palette } from '@/constants/palette';
import { useAppSelector } from '@/redux/store';
import { session } from '@/services/auth/session';

/** Stands over the screens while somebody is signed in whose profile does not come. It goes by itself. */
export function AccountNotice() {
  const error = useAppSelector(({ auth }) => auth.authError);
  // Does not affect whether the banner shows, only which of the two titles it carries.
  const isFinal = useAppSelector(({ auth }) => auth.signInSettled);
  return error && <Notice reason={error.message} isFinal={isFinal} />;
}

/** `isFinal`: the server has refused it, and is asked again only by hand. */
function Notice({ reason, isFinal }: { reason: string; isFinal: boolean }) {
  const { t } = useTranslation();
  // Added to the 8 px of padding at the top, so an inset of 30 gives 38 and the text stays clear
  // of the status bar.
  const { top } = useSafeAreaInsets();
  const [isBusy, setBusy] = useState(false);
  // Busy from the press until the attempt settles, which blocks a second press meanwhile. The
  // catch is needed for the release: a rejection would otherwise skip the last line and leave the
  // button disabled.
  const tryAgain = async () => {
    setBusy(true);
    // What is still the matter stands here already.
    await session.tryAgain().catch(() => {});
    setBusy(false);
  };
  return (
    <View role="alert" style={[styles.notice, { paddingTop: 8 + top }]}>
      <View style={styles.words}>
        <Text style={styles.title}>{t(isFinal ? 'account.notLoaded' : 'account.notLoadedYet')}</Text>
        <Text style={styles.reason}>{reason}</Text>
      </View>
      <Press disabled={isBusy} accessibilityState={{ busy: isBusy }} onPress={tryAgain} style={styles.button}>
        <Text style={[styles.title, isBusy && styles.waiting]}>{t('common.tryAgain')}</Text>
      </Press>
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
  title: { color: palette.white, fontSize: 14, fontWeight: 'bold' },
  reason: { color: palette.whiteAlpha[80], fontSize: 13, lineHeight: 18 },
  button: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[60],
  },
  waiting: { opacity: 0.5 },
});
