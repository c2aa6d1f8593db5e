/*
 * Signs in with a social provider or links one to the current account, and tracks which providers
 * are busy. Each call adds its own entry to `running`, from which the loading flags derive, and
 * removes it when it ends. Success, failure and cancellation go to the caller's callbacks, with a
 * default message for failures.
 */
import { useState } from 'react';
import { SOCIAL_PROVIDERS, type SocialProvider } from '@/constants/account';
import { onReturnFromSignInWindow } from '@/helpers/device/window/signInWindowReturn';
import { isProviderDialogCancelled } from '@/helpers/identity/providerErrors';
import { type ApiError, asApiError } from '@/helpers/net/apiTypes';
import { userErrorMessage } from '@/helpers/net/errorText';
import { account } from '@/services/auth/account';
import { showMessage } from '@/services/dialogs';

interface Options {
  /** Links the social account to the signed-in user instead of signing in with it. */
  isLinking?: boolean;
  /** Called after success. `wasGuest` tells whether linking the account has turned a guest into a registered user. */
  onSuccess?: (provider: SocialProvider, wasGuest: boolean) => unknown;
  /**
   * Replaces the default error message; the error's `message` is already the text meant for the
   * user.
   */
  onError?: (provider: SocialProvider, error: ApiError) => unknown;
  onCancelled?: (provider: SocialProvider) => unknown;
}

/** Closing a provider's dialog does not count as an error. */
export function useSocialAuth({ isLinking = false, onSuccess, onError, onCancelled }: Options = {}) {
  const [running, setRunning] = useState<readonly { provider: SocialProvider }[]>([]);

  const fail = (provider: SocialProvider, error: unknown) => {
    // Checked first, so a cancelled dialog shows no message even without an `onCancelled`
    // callback.
    if (isProviderDialogCancelled(error)) return onCancelled?.(provider);
    const message = userErrorMessage(error);
    if (onError) return onError(provider, { ...asApiError(error), message });
    showMessage(
      `${isLinking ? 'Link' : 'Sign in'} with ${SOCIAL_PROVIDERS[provider].label} failed: ${message}`,
      'error',
    );
  };

  const isLoading = (provider: SocialProvider) => running.some(run => run.provider === provider);
  return {
    isLoading,
    isGoogleLoading: isLoading('google'),
    isAppleLoading: isLoading('apple'),
    isFacebookLoading: isLoading('facebook'),
    anyLoading: running.length > 0,

    async handleSocialAuth(provider: SocialProvider) {
      const run = { provider };
      // Compares by object identity, so ending one run leaves another run of the same provider in
      // place. A second call finds nothing to remove, so it may run both on return from the window
      // and at the end.
      const end = () => setRunning(runs => runs.filter(other => other !== run));
      setRunning(runs => [...runs, run]);
      const stopWaiting = onReturnFromSignInWindow(end);
      try {
        // Stays false for a plain sign-in; only `linkWith` can make it true.
        const wasGuest = isLinking && (await account.linkWith(provider));
        if (!isLinking) await account.signInWith(provider);
        // Awaited inside the `try`, so loading lasts until the callback is done and its errors are
        // reported like those of the provider.
        await onSuccess?.(provider, wasGuest);
      } catch (error) {
        fail(provider, error);
      }
      stopWaiting();
      end();
    },
  };
}
