/*
 * Drives the password reset page: it fills in the email from the route, validates the form, sends
 * the reset and returns to the start page. `submit` handles the request, while `signIn` leaves for
 * the login dialog instead.
 */
import { router } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useFormFields } from '@/components/kit/form/useFormFields';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { asApiError } from '@/helpers/net/apiTypes';
import { showAuthModal } from '@/redux/appSlice';
import { useAppDispatch } from '@/redux/store';
import { account } from '@/services/auth/account';
import { RESET_PASSWORD_FORM_CHECKS } from '@/services/auth/accountChecks';
import { showMessage } from '@/services/dialogs';

/**
 * Serves both as the initial values and to clear the form after success, so the typed password
 * does not stay in it.
 */
const EMPTY = { email: '', code: '', password: '', confirmation: '' };

export function useResetPassword() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { email = '' } = useRouteParams<{ email?: string }>();
  const form = useFormFields({ ...EMPTY, email }, RESET_PASSWORD_FORM_CHECKS);
  const [isBusy, setBusy] = useState(false);
  return {
    form,
    isBusy,

    async submit() {
      // A second press during a request is ignored, and invalid fields stop the submit before
      // anything is sent.
      if (isBusy || !form.passes(form.values, RESET_PASSWORD_FORM_CHECKS)) return;
      const { email, code, password } = form.values;
      setBusy(true);
      try {
        // The email is lowercased for the request only; the form keeps what was typed.
        await account.resetPassword({ email: email.toLowerCase(), code, password });
        showMessage(t('resetPassword.success'));
        form.set(EMPTY);
        router.push('/');
      } catch (error) {
        // The form is not cleared on failure, so the user can correct the code and try again.
        showMessage(asApiError(error).message || t('common.somethingWentWrong'), 'error');
      }
      setBusy(false);
    },

    signIn() {
      dispatch(showAuthModal({ mode: 'login' }));
      router.push('/');
    },
  };
}
