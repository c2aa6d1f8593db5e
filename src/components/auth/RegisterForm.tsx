/*
 * Renders the registration view of the authentication dialog: an email address, the code sent to
 * it, a user name and a password typed twice. The user first has a code sent through the dialog's
 * sendCode, then fills in the rest and submits to the dialog's register. Both actions, the typed
 * values and the flags belong to useAuthDialog, so this component just maps them to fields.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { Form } from '@/components/kit/form/Form';
import { FormField } from '@/components/kit/form/FormField';
import { PasswordField } from '@/components/kit/form/PasswordField';
import { SubmitButton } from '@/components/kit/SubmitButton';
import { TextLink } from '@/components/kit/TextLink';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { CodeField } from './twoFactor/CodeField';
import type { AuthDialogState } from './useAuthDialog';

/**
 * The email field is also locked while a code is being sent, so the address cannot change under
 * the running request. The code field has codeSentTo as its key: when that goes from empty to
 * 'a@b', React mounts a new field, whose autoFocus is now true, and this moves the focus. A resend
 * to the same address keeps the key and the field. The typed code lives in `form`, outside the
 * field, so remounting does not by itself lose it.
 */
export function RegisterForm({
  form,
  botCheck,
  codeSentTo,
  isSendingCode,
  isBlocked,
  isBusy,
  ...dialog
}: AuthDialogState) {
  const { t } = useTranslation();
  // Sending is tested first, so a resend in progress also reads as 'sending'. With codeSentTo
  // 'a@b' and nothing under way the result is 'resend', looked up as authModal.register.resend.
  const sendLabel = isSendingCode ? 'sending' : codeSentTo ? 'resend' : 'sendCodeButton';
  return (
    <>
      <Form onSubmit={dialog.register} style={styles.form}>
        <FormField
          {...form.field('email')}
          onChangeText={dialog.changeEmail}
          kind="email"
          label={t('authModal.register.placeholderEmail')}
          editable={!isBlocked && !isSendingCode}
          autoFocus={!form.values.email}
        />
        {codeSentTo && (
          <Text role="status" style={styles.sent}>
            {t('authModal.register.codeSentTo', { email: codeSentTo })} ✓
          </Text>
        )}
        {/* A changed address needs a new code. Once the code is sent, its field comes next. */}
        <CodeField
          {...form.field('code')}
          key={codeSentTo}
          label={t('authModal.register.placeholderCode')}
          editable={!isBlocked}
          autoFocus={Boolean(codeSentTo)}
          sendLabel={t(`authModal.register.${sendLabel}`)}
          canSend={!isSendingCode && form.values.email !== ''}
          onSend={dialog.sendCode}
        />
        <FormField
          {...form.field('username')}
          kind="username"
          label={t('authModal.register.placeholderUsername')}
          editable={!isBlocked}
        />
        <PasswordField
          {...form.field('password')}
          label={t('authModal.register.placeholderPassword')}
          shown={dialog.isPasswordShown}
          onShownChange={dialog.setPasswordShown}
          editable={!isBlocked}
        />
        <PasswordField
          {...form.field('confirmation')}
          label={t('authModal.register.placeholderConfirmPassword')}
          editable={!isBlocked}
        />
        {botCheck.element}
        <SubmitButton label={t('authModal.register.registerButton')} busy={isBusy} disabled={isBlocked} />
      </Form>
      <TextLink
        question={t('authModal.footer.alreadyHaveAccount')}
        label={t('authModal.footer.loginNow')}
        onPress={() => dialog.setMode('login')}
      />
    </>
  );
}

const styles = StyleSheet.create({
  form: { gap: 12 },
  sent: { ...TEXT_SIZES[14], marginLeft: 16, color: palette.green[300] },
});
