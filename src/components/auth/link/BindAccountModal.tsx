/*
 * Shows the dialog in which a guest adds a way to sign in: a social provider, or an email address
 * with a code and a password. One call of `useRegisterGuestAccount` supplies the state and the
 * actions, which are passed down whole, so both views and the link below them share the same mode
 * and the same lock. The sheet's confirm button and the submit of the email form run the same
 * `bind`.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Form } from '@/components/kit/form/Form';
import { FormField } from '@/components/kit/form/FormField';
import { PasswordField } from '@/components/kit/form/PasswordField';
import { Spinner } from '@/components/kit/Spinner';
import { TextLink } from '@/components/kit/TextLink';
import { LAYER_Z_INDEXES } from '@/constants/layers';
import { palette } from '@/constants/palette';
import { hideBindAccountModal } from '@/redux/appSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { AuthSheet } from '../AuthSheet';
import { EmailButton } from '../EmailButton';
import { ProviderButtons } from '../ProviderButtons';
import { CodeField } from '../twoFactor/CodeField';
import { useRegisterGuestAccount } from './useRegisterGuestAccount';

interface Props {
  visible: boolean;
  /**
   * Called not only when the user closes the dialog, but also after a successful binding and
   * before the change to the sign-in dialog.
   */
  onClose: () => void;
}

/**
 * Ties the dialog to the flag in the store, so that code anywhere in the app can open it by an
 * action. `BindAccountModal` itself leaves its visibility to the parent.
 */
export function GlobalBindAccountModal() {
  const dispatch = useAppDispatch();
  const isVisible = useAppSelector(state => state.app.bindAccountModalVisible);
  return <BindAccountModal visible={isVisible} onClose={() => dispatch(hideBindAccountModal())} />;
}

/** Turns a guest into a registered user. */
export function BindAccountModal({ visible, onClose }: Props) {
  const { t } = useTranslation();
  // The hook lives outside the sheet, so the mode and the typed values outlast a closed dialog for
  // as long as this component stays mounted.
  const binding = useRegisterGuestAccount(onClose);
  // `isBusy` covers only the email binding and picks the spinner. `isBlocked` also covers the
  // sending of a code and a social sign-in, so it is the one that locks the controls.
  const { mode, isBusy, isBlocked } = binding;
  const isEmail = mode === 'email';
  return (
    <>
      <AuthSheet
        visible={visible}
        title={t('bindAccount.title')}
        subtitle={t(isEmail ? 'bindAccount.descriptionEmail' : 'bindAccount.descriptionSocial')}
        // This dialog appears above the assistant, and below the dialog that offers to sign in instead.
        zIndex={LAYER_Z_INDEXES.balance}
        onClose={onClose}
        showConfirmButton={isEmail}
        confirmButtonText={t('bindAccount.bindButton')}
        confirmButtonIcon={
          isBusy ? <Spinner /> : <Ionicons aria-hidden name="checkmark" size={20} color={palette.white} />
        }
        isConfirmDisabled={isBlocked}
        onConfirm={binding.bind}
      >
        {isEmail ? <EmailBinding {...binding} /> : <SocialBinding {...binding} />}
        <TextLink
          question={t('bindAccount.alreadyHaveAccount')}
          label={t('bindAccount.signInInstead')}
          disabled={isBlocked}
          onPress={binding.signInInstead}
        />
      </AuthSheet>
      {binding.stepUpModal}
    </>
  );
}

/**
 * Derived from the hook, so a change to its result is type-checked in both views without a second
 * declaration.
 */
type Binding = ReturnType<typeof useRegisterGuestAccount>;

/**
 * The last part of each translation key: `google` leads to `bindAccount.linkGoogle`. `as const`
 * keeps the literal strings, so the composed key has an exact type.
 */
const LINK_KEYS = { google: 'linkGoogle', apple: 'linkApple', facebook: 'linkFacebook' } as const;

/**
 * `isBlocked` locks all provider buttons, whichever action is running, while `isLoading` tells the
 * buttons apart and marks the one in progress.
 */
function SocialBinding({ social, isBlocked, setMode }: Binding) {
  const { t } = useTranslation();
  return (
    <>
      <ProviderButtons
        label={provider => t(`bindAccount.${LINK_KEYS[provider]}`)}
        onPress={social.handleSocialAuth}
        isLoading={social.isLoading}
        isDisabled={() => isBlocked}
        below={t('bindAccount.orBindWith')}
      />
      <EmailButton label={t('bindAccountModal.withEmail')} disabled={isBlocked} onPress={() => setMode('email')} />
    </>
  );
}

function EmailBinding({ form, verification, isBlocked, ...binding }: Binding) {
  const { t } = useTranslation();
  // These two choose the label of the send button: 'send' at first, 'sending' during the request,
  // and 'resend' once a code has gone to an address. `isSending` is tested first, so a repeated
  // request shows 'sending' again.
  const { isSending, codeSentTo } = verification;
  return (
    <Form onSubmit={binding.bind} style={styles.form}>
      <FormField
        {...form.field('email')}
        kind="email"
        autoComplete="username"
        label={t('bindAccount.emailPlaceholder')}
        editable={!isBlocked}
        autoFocus
      />
      <CodeField
        {...form.field('code')}
        label={t('bindAccount.codePlaceholder')}
        editable={!isBlocked}
        sendLabel={t(`bindAccount.${isSending ? 'sending' : codeSentTo ? 'resend' : 'send'}`)}
        canSend={!isBlocked && form.values.email !== ''}
        onSend={binding.sendCode}
      />
      <PasswordField {...form.field('password')} label={t('bindAccount.passwordPlaceholder')} editable={!isBlocked} />
      <PasswordField
        {...form.field('confirmation')}
        label={t('bindAccount.confirmPasswordPlaceholder')}
        editable={!isBlocked}
      />
      <TextLink label={t('bindAccount.backToSocial')} disabled={isBlocked} onPress={() => binding.setMode('social')} />
    </Form>
  );
}

const styles = StyleSheet.create({
  form: { gap: 12 },
});
