/*
 * Lists the account's settings as rows and opens a dialog for the row that was pressed. One
 * `dialog` state decides which modal is visible, and a deep link can preset it to the email
 * dialog. Row texts and the dialogs they lead to depend on whether the user is a guest and has a
 * password. While a sign-in provider is being linked, `isOff` blocks the rows that open dialogs.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { ChangeEmailModal } from '@/components/auth/settings/ChangeEmailModal';
import { DeleteAccountSection } from '@/components/auth/settings/DeleteAccountSection';
import { LinkedAccounts } from '@/components/auth/settings/LinkedAccounts';
import { SetChangePasswordModal } from '@/components/auth/settings/SetChangePasswordModal';
import { SetPasswordModal } from '@/components/auth/settings/SetPasswordModal';
import { SettingGroup, SettingRow } from '@/components/kit/form/SettingRow';
import { Spinner } from '@/components/kit/Spinner';
import { SIGN_IN_PROVIDERS } from '@/config/signInProviders';
import { ACCOUNT_ACTIONS, PROVIDER_IDS } from '@/constants/account';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { useAppSelector } from '@/redux/store';
import { AiTrainingSwitch } from './AiTrainingSwitch';
import { BioModal } from './BioModal';
import { BiometricLockModal } from './BiometricLockModal';
import { BioRow } from './BioRow';
import { LinkedPartnerAccountRow } from './LinkedPartnerAccountRow';
import { TwoFactorRow } from './TwoFactorRow';
import { UsernameModal } from './UsernameModal';
import { useBiometricLockSettings } from './useBiometricLockSettings';

interface Props {
  /** Action requested by the URL that opened the page, one of `ACCOUNT_ACTIONS`. */
  action?: string;
  /**
   * Prefills the email dialog, and is used only while `action` asks for an email change.
   */
  deepLinkEmail?: string;
  showTitle?: boolean;
}

/**
 * A single value, so two dialogs can't be open at once; null means none. `setPassword` and
 * `setPasswordForEmail` show the same modal but differ in what follows success.
 */
type Dialog = 'username' | 'biometrics' | 'setPassword' | 'setPasswordForEmail' | 'password' | 'bio' | 'email' | null;

export function AccountSettingsContent({ action, deepLinkEmail, showTitle = false }: Props) {
  const { t } = useTranslation();
  const { user, signInSettled } = useAppSelector(state => state.auth);
  const wantsNewEmail = action === ACCOUNT_ACTIONS.CHANGE_EMAIL;
  // Opens the email dialog on the very first render when the link asked for it; later changes of
  // `action` are caught below.
  const [dialog, setDialog] = useState<Dialog>(wantsNewEmail ? 'email' : null);
  // The action last responded to. Without it, closing the email dialog would be undone by the next
  // render, since `action` still has the same value.
  const [seenAction, setSeenAction] = useState(action);
  // Setting state during render makes React render again before it shows anything, and updating
  // `seenAction` first keeps this from looping. A change to some other action leaves the current
  // dialog as it is.
  if (seenAction !== action) {
    setSeenAction(action);
    if (wantsNewEmail) setDialog('email');
  }
  const close = () => setDialog(null);
  const biometrics = useBiometricLockSettings();
  // True while `LinkedAccounts` reports a link in progress through `onLinking`.
  const [isOff, setOff] = useState(false);

  const isGuest = Boolean(user?.isAnonymous);
  // Can be true only when there is a user, which is what the `user!` passed to the partner row
  // relies on.
  const isPartner = Boolean(user?.claimedFrom || user?.linkedFrom);
  // The custom provider entry stands for a password; an account with just other providers counts
  // as having none.
  const hasPassword = Boolean(user?.providers?.some(({ providerId }) => providerId === PROVIDER_IDS.CUSTOM));
  // The text follows the same split as the row's press handler. Guests and accounts without a
  // password see an invitation, even if `user.email` is filled, and are sent to the password
  // dialog first. With a password, the address is shown, or a fallback text if it is empty.
  const email = isGuest
    ? t('profile.clickSetPasswordToAddEmail')
    : hasPassword
      ? user?.email || t('profile.initialEmail')
      : t('profile.setEmail');
  // Locks that are off yield false and are filtered out. With both on the row reads as two names
  // joined by a comma; with neither, the joined text is empty and the row falls back to the "off"
  // label.
  const locks = [
    biometrics.app && t('biometricLock.valueApp'),
    biometrics.chats && t('biometricLock.valueChats'),
  ].filter(Boolean);
  // Waits only while sign-in is undecided. If it settles without a user, the rows are rendered
  // with their fallback texts, so a parent that wants a sign-in prompt has to show it itself, as
  // `AccountSettings` does.
  if (!user && !signInSettled) return <Spinner alone style={styles.loading} />;
  return (
    <>
      <ScrollView contentContainerStyle={styles.column}>
        {showTitle && (
          <Text accessibilityRole="header" style={styles.title}>
            {t('profile.accountSettings')}
          </Text>
        )}
        <SettingGroup title={t('profile.general')}>
          <SettingRow
            label={t('profile.userName')}
            value={user?.username || t('profile.initialUserName')}
            disabled={isOff}
            onPress={() => setDialog('username')}
          />
          <SettingRow
            label={t('profile.email')}
            value={email}
            disabled={isOff}
            onPress={() => setDialog(isGuest || !hasPassword ? 'setPasswordForEmail' : 'email')}
          />
          <SettingRow
            label={t('profile.password')}
            value={t(hasPassword ? 'profile.changePassword' : 'profile.setPassword')}
            disabled={isOff}
            onPress={() => setDialog(hasPassword ? 'password' : 'setPassword')}
          />
          <TwoFactorRow disabled={isOff} />
          {biometrics.supported && (
            <SettingRow
              label={t('biometricLock.title', { method: biometrics.label })}
              value={locks.join(', ') || t('twoFactor.off')}
              disabled={isOff}
              onPress={() => setDialog('biometrics')}
            />
          )}
        </SettingGroup>
        <SettingGroup title={t('profile.profileContent')}>
          <BioRow bio={user?.bio} disabled={isOff} onPress={() => setDialog('bio')} />
        </SettingGroup>
        {(isPartner || SIGN_IN_PROVIDERS.length > 0) && (
          <SettingGroup title={t('profile.linkAccounts')}>
            {isPartner && <LinkedPartnerAccountRow user={user!} />}
            <LinkedAccounts isLinking={isOff} onLinking={setOff} />
          </SettingGroup>
        )}
        <SettingGroup title={t('profile.privacySection')}>
          <AiTrainingSwitch />
        </SettingGroup>
        <DeleteAccountSection />
      </ScrollView>

      <UsernameModal visible={dialog === 'username'} onClose={close} />
      <BioModal visible={dialog === 'bio'} onClose={close} />
      <BiometricLockModal visible={dialog === 'biometrics'} method={biometrics.label} onClose={close} />
      <SetChangePasswordModal visible={dialog === 'password'} onClose={close} />
      <SetPasswordModal
        visible={dialog === 'setPassword' || dialog === 'setPasswordForEmail'}
        fromEmail={dialog === 'setPasswordForEmail'}
        onClose={close}
        // An account needs a password before its email address can be changed. Guests enter both in the same dialog, so
        // the email dialog doesn't follow.
        onSuccess={wasGuest => setDialog(dialog === 'setPasswordForEmail' && !wasGuest ? 'email' : null)}
      />
      <ChangeEmailModal
        visible={dialog === 'email'}
        initialEmail={wantsNewEmail ? deepLinkEmail : undefined}
        onClose={close}
      />
    </>
  );
}

const styles = StyleSheet.create({
  loading: { height: 240 },
  column: { alignSelf: 'center', width: '100%', maxWidth: 640, gap: 22, padding: 16, paddingBottom: 40 },
  title: { ...TEXT_SIZES[22], color: palette.white, fontFamily: 'Poppins-Bold' },
});
