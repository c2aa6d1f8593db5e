/*
 * Renders the login view of the authentication dialog: name or email with password, a link for a
 * forgotten password, small provider buttons and a link to registration. It holds no state of its
 * own; values, flags and actions come from useAuthDialog through the props. Submitting calls the
 * dialog's logIn, and moving to registration changes the dialog's mode, whereas the
 * forgotten-password link goes through the store because that is a separate dialog.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Form } from '@/components/kit/form/Form';
import { FormField } from '@/components/kit/form/FormField';
import { PasswordField } from '@/components/kit/form/PasswordField';
import { SubmitButton } from '@/components/kit/SubmitButton';
import { TextLink } from '@/components/kit/TextLink';
import { showForgotPasswordModal } from '@/redux/appSlice';
import { useAppDispatch } from '@/redux/store';
import { ProviderButtons } from './ProviderButtons';
import type { AuthDialogState } from './useAuthDialog';

/**
 * Spoken names for the small provider buttons, which show a logo without text. A new provider
 * needs an entry here.
 */
const A11Y_KEYS = { google: 'a11y.signInGoogle', apple: 'a11y.signInApple', facebook: 'a11y.signInFacebook' };

/** The typed email address; undefined if the user has typed a user name, because a code can only be sent by email. */
const addressIn = (typed: string) => (typed.includes('@') ? typed.trim() : undefined);

/**
 * In the email field, onChangeText must stay after the spread of form.field('email'), or the
 * field's own handler would replace dialog.changeEmail. Exactly one field asks for the focus: the
 * name field while the email is empty, otherwise the password field. isBlocked locks the inputs
 * and buttons, while isBusy marks the submit button as working. The forgotten-password link passes
 * on the result of addressIn: ' a@b ' becomes 'a@b', but 'ann' becomes undefined.
 */
export function LoginForm({ form, social, botCheck, isBlocked, isBusy, ...dialog }: AuthDialogState) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  return (
    <>
      <Form onSubmit={dialog.logIn} style={styles.form}>
        <FormField
          {...form.field('email')}
          onChangeText={dialog.changeEmail}
          kind="username"
          label={t('authModal.login.placeholderUserEmail')}
          editable={!isBlocked}
          autoFocus={!form.values.email}
        />
        <PasswordField
          {...form.field('password')}
          kind="password"
          label={t('authModal.login.placeholderPassword')}
          shown={dialog.isPasswordShown}
          onShownChange={dialog.setPasswordShown}
          editable={!isBlocked}
          autoFocus={Boolean(form.values.email)}
        />
        <View style={styles.forgotten}>
          <TextLink
            label={t('authModal.forgotPassword')}
            disabled={isBlocked}
            onPress={() => dispatch(showForgotPasswordModal(addressIn(form.values.email)))}
          />
        </View>
        {botCheck.element}
        <SubmitButton label={t('authModal.login.loginButton')} busy={isBusy} disabled={isBlocked} />
      </Form>
      <ProviderButtons
        small
        above={t('authModal.orSignInWith')}
        label={provider => t(A11Y_KEYS[provider])}
        onPress={social.signInWith}
        isLoading={social.isLoading}
        isDisabled={() => isBlocked}
      />
      <TextLink
        question={t('authModal.footer.dontHaveAccount')}
        label={t('authModal.footer.registerNow')}
        onPress={() => dialog.setMode('register')}
      />
    </>
  );
}

const styles = StyleSheet.create({
  form: { gap: 12 },
  forgotten: { alignItems: 'flex-end', marginTop: -8, marginBottom: -4 },
});
