/*
 * Runs the sign-in dialog: password login with an optional second factor, registration with an
 * emailed code, and social sign-in. Form values, the bot check and the code's address are shared
 * by the views, while `mode` selects the one on screen. Login and registration pass through `run`,
 * which holds the busy flag and reports failures. A login that needs a second factor stores its
 * challenge and moves to `mfa`, whose proof then finishes the same login.
 */
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useFormFields } from '@/components/kit/form/useFormFields';
import { useMfaChallenge } from '@/components/kit/stepUp/useMfaChallenge';
import { SOCIAL_PROVIDERS, type SocialProvider, TERMS_VERSION } from '@/constants/account';
import { IS_ANDROID } from '@/constants/platform';
import { asApiError } from '@/helpers/net/apiTypes';
import { hideAuthModal } from '@/redux/appSlice';
import { store, useAppDispatch } from '@/redux/store';
import { account } from '@/services/auth/account';
import {
  EMAIL_FORM_CHECKS,
  LOGIN_FORM_CHECKS,
  REGISTER_FORM_CHECKS,
  SIGN_UP_FIELD_CHECKS,
} from '@/services/auth/accountChecks';
import { showMessage } from '@/services/dialogs';
import type { LoginResult, MfaChallenge } from '@/types/signIn';
import { useBotCheck } from './checks/useBotCheck';
import { useEmailVerification } from './useEmailVerification';
import { useSocialAuth } from './useSocialAuth';

export type AuthDialogView = 'social' | 'login' | 'register' | 'mfa';

export function useAuthDialog() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  // Read once on mount, so later store changes do not switch the view or overwrite what the user
  // has typed.
  const [{ authModalMode, authModalEmail }] = useState(() => store.getState().app);

  const [mode, setMode] = useState<AuthDialogView>(authModalMode ?? 'social');
  const [isPasswordShown, setPasswordShown] = useState(false);
  // The sign-up field checks apply in the register view only; the login view uses the same fields
  // without them.
  const form = useFormFields(
    { email: authModalEmail ?? '', password: '', username: '', confirmation: '', code: '' },
    mode === 'register' ? SIGN_UP_FIELD_CHECKS : [],
  );
  // If a link from an email has opened the registration, the email already contained a code.
  const verification = useEmailVerification(authModalMode === 'register' ? authModalEmail : null);
  const { codeSentTo } = verification;
  const [challenge, setChallenge] = useState<MfaChallenge | null>(null);
  const [isBusy, setBusy] = useState(false);
  const botCheck = useBotCheck();
  const social = useSocialSignIn();

  const close = () => dispatch(hideAuthModal());
  const showError = (error: unknown) =>
    showMessage(asApiError(error).message ?? t('common.somethingWentWrong'), 'error');

  // Shared by the direct login and the second-factor path. The dialog closes only after the
  // account service has finished, so a failure leaves it open.
  const completeLogin = async (result: LoginResult) => {
    const username = await account.completeLogin(result);
    showMessage(t('authModal.snackbar.loginSuccess', { username }));
    close();
  };

  // For a login challenge the proof is itself the login result, hence the cast.
  const secondFactor = useMfaChallenge(challenge, proof => completeLogin(proof as LoginResult));

  // One running sign-in of any kind blocks the password forms, which prevents two attempts from
  // overlapping.
  const isBlocked = isBusy || secondFactor.isBusy || social.anyLoading;

  const run = async (request: () => Promise<unknown>) => {
    setBusy(true);
    try {
      await request();
    } catch (error) {
      // A failed request resets the bot check, so a retry has to pass it again.
      botCheck.reset();
      showError(error);
    }
    setBusy(false);
  };

  return {
    mode,
    setMode,
    form,
    isPasswordShown,
    setPasswordShown,
    codeSentTo,
    isSendingCode: verification.isSending,
    botCheck,
    social,
    isBusy,
    isBlocked,
    secondFactor,
    close,

    changeEmail(email: string) {
      // Compared exactly with the address the code went to. Typing one more letter drops both the
      // sent mark and the entered code; if no code was sent, only the email changes.
      const isOther = codeSentTo !== null && email !== codeSentTo;
      if (isOther) verification.reset();
      form.set(isOther ? { email, code: '' } : { email });
    },

    logIn() {
      const { email: usernameOrEmail, password } = form.values;
      // The order matters: the bot check is consulted only once nothing is running and the fields
      // are valid.
      if (isBlocked || !form.passes(form.values, LOGIN_FORM_CHECKS) || !botCheck.passes()) return;
      return run(async () => {
        const answer = await account.login({ usernameOrEmail, password, ...botCheck.proof });
        // Returned inside `run`, so the dialog stays busy and errors are caught until the login is
        // complete.
        if (!answer.mfaRequired) return completeLogin(answer);
        setChallenge(answer);
        setMode('mfa');
      });
    },

    backToLogin() {
      // Drops the old challenge and its answer, so the next login starts without them.
      setChallenge(null);
      secondFactor.reset();
      setMode('login');
    },

    sendCode() {
      const { email } = form.values;
      if (form.passes(form.values, EMAIL_FORM_CHECKS)) return verification.sendVerificationCode(email);
    },

    register() {
      // `confirmation` is needed for the checks alone and is left out of the request.
      const { confirmation, ...typed } = form.values;
      if (isBlocked || !form.passes({ ...typed, confirmation, codeSentTo }, REGISTER_FORM_CHECKS) || !botCheck.passes())
        return;
      // The terms version is sent only if the user has agreed; otherwise the field is absent.
      const terms = store.getState().setting.agreedTerms ? { termsVersion: TERMS_VERSION } : {};
      return run(async () => {
        const username = await account.register({ ...typed, ...terms, ...botCheck.proof });
        showMessage(t('authModal.snackbar.registerSuccess', { username }));
        close();
      });
    },
  };
}

export type AuthDialogState = ReturnType<typeof useAuthDialog>;

const HOLD_MS = 500;

/**
 * On Android the tap that closes a provider's dialog may also reach this dialog, so its buttons stay disabled for a
 * moment longer.
 */
function useSocialSignIn() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const [isHeld, setHeld] = useState(false);
  const release = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Clears a pending release on unmount, so the timer does not outlive the dialog.
  useEffect(() => () => clearTimeout(release.current), []);

  const social = useSocialAuth({
    onSuccess(provider) {
      showMessage(t('authModal.snackbar.signInSuccess', { provider: SOCIAL_PROVIDERS[provider].label }));
      dispatch(hideAuthModal());
    },
    onError(provider, { message: error }) {
      showMessage(t('authModal.snackbar.signInFailed', { provider: SOCIAL_PROVIDERS[provider].label, error }), 'error');
    },
  });
  return {
    ...social,
    isHeld,
    async signInWith(provider: SocialProvider) {
      // Cancels the release of an earlier attempt, which could otherwise end the hold in the
      // middle of this one.
      clearTimeout(release.current);
      setHeld(IS_ANDROID);
      await social.handleSocialAuth(provider);
      // `handleSocialAuth` reports provider errors itself, so the hold also ends after a failed or
      // cancelled attempt, 500 ms after it settles.
      if (IS_ANDROID) release.current = setTimeout(() => setHeld(false), HOLD_MS);
    },
  };
}
