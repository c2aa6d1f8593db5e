/*
 * Lists the sign-in providers as rows that link or unlink an account. The linked state is read
 * from the user in the Redux store, not kept here. Linking runs through useSocialAuth and ends
 * with a sync that carries an identity proof, while unlinking asks for confirmation first and
 * hands withStepUp to the service. A plain sync also runs in the background for each new user id.
 */
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { SettingRow } from '@/components/kit/form/SettingRow';
import { useStepUp } from '@/components/kit/stepUp/useStepUp';
import { SIGN_IN_PROVIDERS } from '@/config/signInProviders';
import { SOCIAL_PROVIDERS, type SocialProvider } from '@/constants/account';
import { palette } from '@/constants/palette';
import { asApiError } from '@/helpers/net/apiTypes';
import { userErrorMessage } from '@/helpers/net/errorText';
import { useAppSelector } from '@/redux/store';
import { linkedAccounts } from '@/services/auth/linkedAccounts';
import { createIdentityProofBody } from '@/services/auth/stepUp';
import { askConfirmation, showMessage } from '@/services/dialogs';
import { SignInProviderLogo } from '../SignInProviderLogo';
import { useSocialAuth } from '../useSocialAuth';

interface Props {
  /**
   * Owned by the parent: link reports changes through onLinking, and the value that comes back
   * disables all rows, not just the one pressed.
   */
  isLinking: boolean;
  onLinking: (isLinking: boolean) => void;
}

export function LinkedAccounts({ isLinking, onLinking }: Props) {
  const { t } = useTranslation();
  const userId = useAppSelector(state => state.auth.user?._id);
  const providers = useAppSelector(state => state.auth.user?.providers);
  const { withStepUp, stepUpModal } = useStepUp();
  const nameOf = (key: SocialProvider) => t(`provider.${key}`);

  const social = useSocialAuth({
    isLinking: true,
    async onSuccess(key) {
      // The success message waits for this sync. It passes a proof, unlike the background sync
      // below, which calls the same method without arguments.
      await withStepUp((...proof) => linkedAccounts.sync(createIdentityProofBody(...proof)));
      showMessage(t('profile.linkSuccess', { provider: nameOf(key) }));
    },
    onError: (key, { message }) =>
      showMessage(`${t('profile.linkError', { provider: nameOf(key) })}: ${message}`, 'error'),
  });
  const link = async (key: SocialProvider) => {
    onLinking(true);
    await social.handleSocialAuth(key);
    onLinking(false);
  };

  const unlink = async (key: SocialProvider) => {
    const provider = nameOf(key);
    const isMeant = await askConfirmation({
      message: t('profile.confirmUnlink', { provider }),
      confirmText: t('profile.unlinkAccount'),
      cancelText: t('common.cancel'),
    });
    if (!isMeant) return;
    try {
      // Receives withStepUp itself instead of a finished proof, so the service decides when to ask
      // for one.
      await linkedAccounts.unlink(key, withStepUp);
      showMessage(t('profile.unlinkSuccess', { provider }));
    } catch (error) {
      // Cancelling the step-up leaves the account linked and shows no error.
      if (asApiError(error).cancelled) return;
      showMessage(`${t('profile.unlinkError', { provider })}: ${userErrorMessage(error)}`, 'error');
    }
  };

  // A failure is swallowed because no user action started this sync; the rows go on showing what
  // the store holds.
  const sync = useEffectEvent(() => linkedAccounts.sync().catch(() => {}));
  // Runs on mount and when the id changes, but not without a user.
  useEffect(() => {
    if (userId) void sync();
  }, [userId]);

  return (
    <>
      {SIGN_IN_PROVIDERS.map((key, i) => {
        // The row key and the provider's stored id are separate values, so the id is looked up
        // before comparing. Without a user or a provider list, linked is undefined and the row
        // offers "link".
        const linked = providers?.find(({ providerId }) => providerId === SOCIAL_PROVIDERS[key].id);
        return (
          <View key={key} style={i > 0 && styles.next}>
            <SettingRow
              label={nameOf(key)}
              image={
                <View style={styles.mark}>
                  <SignInProviderLogo provider={key} size={18} color={palette.black} />
                </View>
              }
              value={social.isLoading(key) ? t('common.loading') : linked?.email}
              disabled={isLinking}
              onPress={() => (linked ? unlink(key) : link(key))}
              trailing={linked ? 'unlink' : 'link'}
            />
          </View>
        );
      })}
      {stepUpModal}
    </>
  );
}

const styles = StyleSheet.create({
  next: { borderTopWidth: 1, borderTopColor: palette.whiteAlpha[8] },
  mark: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.white,
  },
});
