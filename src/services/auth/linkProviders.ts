/*
 * Adds sign-in methods to the current account and tells the user how it went. Social providers
 * report their outcome through the `social` callbacks, while a password goes through linkEmail,
 * which takes the address from the Redux store and sends the request with step-up authentication.
 * The observable `isLinkingEmail` blocks a second submission and lets the interface follow the
 * progress. When a user or an address is missing, the `require` methods open the matching dialog
 * and return false.
 */
import { i18n } from '@/config/i18n';
import { PROVIDER_LABELS, type SocialProvider } from '@/constants/account';
import { createObservable } from '@/helpers/flow/observable';
import { type ApiClient, type ApiError, asApiError } from '@/helpers/net/apiTypes';
import { showAuthModal, showBindAccountModal } from '@/redux/appSlice';
import { store } from '@/redux/store';
import type { showMessage } from '@/services/dialogs';
import { type SignInMethods, SignInRequiredError } from './signInMethods';
import type { StepUpAuthentication } from './stepUp';

/**
 * Translation keys; the `failed` texts are given the error's own message as `message`.
 */
const TEXTS: Record<SocialProvider, { linked: string; cancelled: string; failed: string }> = {
  google: {
    linked: 'account.linkGoogleSuccess',
    cancelled: 'account.linkGoogleCanceled',
    failed: 'account.linkGoogleFailed',
  },
  apple: {
    linked: 'account.linkAppleSuccess',
    cancelled: 'account.linkAppleCanceled',
    failed: 'account.linkAppleFailed',
  },
  facebook: {
    linked: 'account.facebookSignInSuccess',
    cancelled: 'account.facebookSignInCanceled',
    failed: 'account.facebookSignInFailed',
  },
};

interface Tools {
  api: Pick<ApiClient, 'get'>;
  account: Pick<SignInMethods, 'completeLink' | 'linkEmail'>;
  say: typeof showMessage;
  withStepUp: StepUpAuthentication;
}

export function createSignInMethodLinker({ api, account, say, withStepUp }: Tools) {
  const isLinkingEmail = createObservable(false);

  async function showHowOwnerSignsIn({ customData }: ApiError) {
    const { email } = (customData ?? {}) as { email?: string };
    if (!email) {
      const text = 'This account may have signed in with another provider. Please use that provider to sign in.';
      return say(text, 'warning');
    }
    try {
      const { data } = await api.get<{ providers: string[] }>(`auth/providers/${encodeURIComponent(email)}`);
      // An id without a label is shown as it is, and the Set removes duplicates: 'custom',
      // 'google.com', 'custom' becomes 'Email/Password, Google'.
      const labels = new Set(data.providers.map(id => PROVIDER_LABELS[id] ?? id));
      say(i18n.t('account.accountAlreadySignedIn', { providers: [...labels].join(', ') }), 'warning');
    } catch {
      say('Error fetching provider details. Please try again later.', 'error');
    }
  }

  return {
    subscribe: isLinkingEmail.subscribe,
    isLinkingEmail: isLinkingEmail.get,

    social: {
      async onSuccess(provider: SocialProvider, wasGuest: boolean) {
        // Awaited first, so no success message appears if completing the link fails; the rejection
        // goes to the caller.
        await account.completeLink(provider, wasGuest, withStepUp);
        say(i18n.t(TEXTS[provider].linked));
      },
      onCancelled: (provider: SocialProvider) => say(i18n.t(TEXTS[provider].cancelled), 'warning'),
      onError(provider: SocialProvider, error: ApiError) {
        // Firebase uses this code when the email address already belongs to an account with other
        // sign-in methods.
        if (error.code === 'auth/account-exists-with-different-credential') return showHowOwnerSignsIn(error);
        say(i18n.t(TEXTS[provider].failed, { message: error.message }), 'error');
      },
    },

    requireUser() {
      const { user } = store.getState().auth;
      if (!user) store.dispatch(showAuthModal());
      return Boolean(user);
    },

    /** A password needs an e-mail address. Without one, a dialog asks for the address and verifies it. */
    requireAddress() {
      const { user } = store.getState().auth;
      if (!user?.email) store.dispatch(user ? showBindAccountModal() : showAuthModal());
      return Boolean(user?.email);
    },

    /** Adds the account's first password; resolves to whether that worked. */
    async linkEmail(password: string) {
      const email = store.getState().auth.user?.email;
      // A second submission returns false without a message. The flag is set before the first
      // await, so two quick submissions can't both get past this line.
      if (!email || isLinkingEmail.get()) return false;
      isLinkingEmail.set(true);
      try {
        await withStepUp(stepUpToken => account.linkEmail(email, { password, stepUpToken }));
        say(i18n.t('account.emailPasswordLinked'));
        return true;
      } catch (error) {
        // Comes before the general error handling, because the password is already saved in this
        // case and the result has to be true.
        if (handleSignInRequiredError(error, email, say)) return true;
        // The user ended the step-up themselves, so no error is shown.
        if (asApiError(error).cancelled) return false;
        say(asApiError(error).message || i18n.t('common.somethingWentWrong'), 'error');
        return false;
      } finally {
        // Also runs after the returns above, so a failed attempt can be repeated.
        isLinkingEmail.set(false);
      }
    },
  };
}

/** Returns whether `error` means that this device failed to sign in again after a password change. */
export function handleSignInRequiredError(error: unknown, email: string, tell: typeof showMessage) {
  // False leaves any other error to the caller, with nothing shown yet.
  if (!(error instanceof SignInRequiredError)) return false;
  tell(i18n.t('profile.passwordSetSignIn'), 'warning');
  store.dispatch(showAuthModal({ mode: 'login', email }));
  return true;
}
