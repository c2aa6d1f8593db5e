/*
 * Asks for an email address, requests a password reset for it and, on success, goes on to the
 * /resetPassword page with the address as a route parameter. The outer component mounts the dialog
 * while its store flag is set, so the field, the busy flag and the bot check start afresh at each
 * opening. The address comes in from the store and is handed back to the login view if the user
 * turns round, so it need not be typed twice.
 */
import { router } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Form } from '@/components/kit/form/Form';
import { FormField } from '@/components/kit/form/FormField';
import { SubmitButton } from '@/components/kit/SubmitButton';
import { TextLink } from '@/components/kit/TextLink';
import { api } from '@/helpers/net/api';
import { asApiError } from '@/helpers/net/apiTypes';
import { hideForgotPasswordModal, showAuthModal } from '@/redux/appSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { showMessage } from '@/services/dialogs';
import { AuthSheet } from './AuthSheet';
import { useBotCheck } from './checks/useBotCheck';

export function ForgotPasswordModal() {
  const isVisible = useAppSelector(state => state.app.forgotPasswordModalVisible);
  return isVisible && <ForgotPasswordDialog />;
}

function ForgotPasswordDialog() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // The stored address is just the initial value: later changes in the store do not overwrite what
  // the user types. A missing address becomes an empty field.
  const [email, setEmail] = useState(useAppSelector(state => state.app.authModalEmail) ?? '');
  const [isBusy, setBusy] = useState(false);
  const botCheck = useBotCheck();

  const send = async () => {
    // The order matters: a second submit during a running request stops at isBusy, and the bot
    // check is not asked again.
    if (isBusy || !botCheck.passes()) return;
    setBusy(true);
    try {
      const answer = await api.post<unknown, { status?: string }>('auth/forgotPassword', { email, ...botCheck.proof });
      if (answer.status === 'success') {
        showMessage(t('forgotPasswordModal.emailSendSuccess', { email }));
        // Closing first takes the dialog away before the page changes. The address is still at
        // hand for the route, because this call holds it in its closure.
        dispatch(hideForgotPasswordModal());
        router.push({ pathname: '/resetPassword', params: { email } });
      }
    } catch (error) {
      // The dialog stays open with the typed address after a failure, so the bot check is reset
      // for the next attempt.
      botCheck.reset();
      showMessage(asApiError(error).message || t('common.somethingWentWrong'), 'error');
    }
    // Reached after success and failure alike, because the catch block does not throw again.
    setBusy(false);
  };

  return (
    <AuthSheet
      visible
      title={t('forgotPasswordModal.title')}
      subtitle={t('forgotPasswordModal.description')}
      onClose={() => dispatch(hideForgotPasswordModal())}
    >
      <Form onSubmit={send} style={styles.form}>
        <FormField
          autoFocus
          kind="email"
          label={t('forgotPasswordModal.email')}
          value={email}
          onChangeText={setEmail}
          editable={!isBusy}
        />
        {botCheck.element}
        <SubmitButton label={t('forgotPasswordModal.sendEmail')} busy={isBusy} />
      </Form>
      <TextLink
        question={t('forgotPasswordModal.rememberPassword', 'Remember your password?')}
        label={t('forgotPasswordModal.signInWithEmail', 'Sign in with email')}
        onPress={() => dispatch(showAuthModal({ mode: 'login', email }))}
      />
    </AuthSheet>
  );
}

const styles = StyleSheet.create({
  form: { gap: 12 },
});
