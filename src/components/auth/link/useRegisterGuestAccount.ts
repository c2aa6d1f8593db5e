/*
 * Turns a guest account into a registered one, by linking a social provider or an email address.
 * Both ways end with a message and `onClose`. If the provider account or the address is already
 * taken, the user is offered to sign in with it instead. `withStepUp` may ask for a further
 * confirmation, so the caller has to render `stepUpModal`.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useFormFields } from '@/components/kit/form/useFormFields';
import { useStepUp } from '@/components/kit/stepUp/useStepUp';
import { SOCIAL_PROVIDERS } from '@/constants/account';
import { isSocialAccountAlreadyLinked } from '@/helpers/identity/providerErrors';
import { asApiError } from '@/helpers/net/apiTypes';
import { userErrorMessage } from '@/helpers/net/errorText';
import { showAuthModal } from '@/redux/appSlice';
import { useAppDispatch } from '@/redux/store';
import { account } from '@/services/auth/account';
import { BIND_ACCOUNT_FORM_CHECKS, EMAIL_CODE_FORM_CHECKS } from '@/services/auth/accountChecks';
import { confirmLeavingGuestAccount } from '@/services/auth/leaveGuestAccount';
import { handleSignInRequiredError } from '@/services/auth/linkProviders';
import { showMessage } from '@/services/dialogs';
import { useEmailVerification } from '../useEmailVerification';
import { useSocialAuth } from '../useSocialAuth';

const EMPTY = { email: '', code: '', password: '', confirmation: '' };

export function useRegisterGuestAccount(onClose: () => void) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [mode, setMode] = useState<'social' | 'email'>('social');
  const form = useFormFields(EMPTY, BIND_ACCOUNT_FORM_CHECKS);
  const [isBusy, setBusy] = useState(false);
  const verification = useEmailVerification();
  const { withStepUp, stepUpModal } = useStepUp();

  // The user must first agree to leave the guest account; a refusal leaves the dialog open. A
  // known address is passed on to the sign-in dialog, which otherwise opens with its defaults.
  const offerSignIn = async (message?: string, email?: string) => {
    if (!(await confirmLeavingGuestAccount(message))) return;
    onClose();
    dispatch(showAuthModal(email ? { mode: 'login', email } : {}));
  };

  const social = useSocialAuth({
    isLinking: true,
    async onSuccess(key, wasGuest) {
      const provider = SOCIAL_PROVIDERS[key].label;
      try {
        // The provider's sign-in has succeeded by now, but this step can still fail. In that case
        // the dialog stays open, without a message if the user cancelled it.
        await account.completeLink(key, wasGuest, withStepUp);
      } catch (error) {
        if (asApiError(error).cancelled) return;
        console.error('Error updating providers:', error);
        return showMessage(t('bindAccountModal.bindingFailed', { message: userErrorMessage(error) }), 'error');
      }
      showMessage(t('bindAccount.linkSuccess', { provider }));
      onClose();
    },
    onError(key, error) {
      const provider = SOCIAL_PROVIDERS[key].label;
      if (isSocialAccountAlreadyLinked(error)) return offerSignIn(t('bindAccount.accountExists', { provider }));
      showMessage(t('bindAccount.linkFailed', { provider, error: error.message }), 'error');
    },
  });

  const isBlocked = isBusy || verification.isSending || social.anyLoading;
  return {
    mode,
    setMode,
    form,
    social,
    verification,
    stepUpModal,
    isBusy,
    isBlocked,
    signInInstead: () => offerSignIn(),

    sendCode() {
      const { email } = form.values;
      // The code and the passwords may still be empty at this point, so a separate set of checks
      // is used instead of the one for the whole form.
      if (form.passes(form.values, EMAIL_CODE_FORM_CHECKS)) return verification.sendVerificationCode(email);
    },

    async bind() {
      // The form's own submit also calls this, so a disabled confirm button alone wouldn't keep a
      // second request from starting.
      if (isBlocked || !form.passes(form.values, BIND_ACCOUNT_FORM_CHECKS)) return;
      const { email, code, password } = form.values;
      setBusy(true);
      try {
        await withStepUp(stepUpToken => account.linkEmail(email, { email, code, password, stepUpToken }));
        showMessage(t('bindAccount.success'));
        // The hook can outlive the closed dialog, and the passwords would otherwise still be in
        // the form when it opens again.
        form.set(EMPTY);
        onClose();
      } catch (error) {
        const { message, cancelled } = asApiError(error);
        // The order matters: an error that requires a new sign-in closes the dialog, and only then
        // is the text examined. For example, 'Email already in use' matches and leads to the
        // sign-in offer. Of the remaining errors, a cancelled one stays silent.
        if (handleSignInRequiredError(error, email, showMessage)) onClose();
        else if (/already (used|in use)/i.test(message ?? ''))
          void offerSignIn(t('bindAccount.emailAccountExists'), email);
        else if (!cancelled) showMessage(message || t('common.somethingWentWrong'), 'error');
      }
      // Reached after success and failure alike. The sign-in offer isn't awaited, so the controls
      // are released while its question is still open.
      setBusy(false);
    },
  };
}
