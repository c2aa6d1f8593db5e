import { useState } from 'react';
import { SOCIAL_PROVIDERS, type SocialProvider } from '@/constants/account';
import type { ApiError } from '@/helpers/apiTypes';
import { explainProviderError, isProviderCancelled } from '@/helpers/providerErrors';
import { say } from '@/services/ask';
import { account } from '@/services/auth/account';

interface Options {
  /** Adds the social account to whoever is signed in, instead of signing in with it. */
  isLinking?: boolean;
  /** `wasGuest`: linking has given a guest an account of their own. */
  onSuccess?: (provider: SocialProvider, wasGuest: boolean) => unknown;
  onError?: (provider: SocialProvider, error: ApiError) => unknown;
  onCancelled?: (provider: SocialProvider) => unknown;
}

/** Google, Apple and Facebook as ways in. Whoever changes their mind in a provider's dialog has not failed. */
export function useSocialAuth({ isLinking = false, onSuccess, onError, onCancelled }: Options = {}) {
  const [running, setRunning] = useState<readonly SocialProvider[]>([]);

  const fail = (provider: SocialProvider, error: unknown) => {
    if (isProviderCancelled(error)) return onCancelled?.(provider);
    const explained = explainProviderError(error);
    if (onError) return onError(provider, explained);
    const { message } = explained;
    say(`${isLinking ? 'Link' : 'Sign in'} with ${SOCIAL_PROVIDERS[provider].label} failed: ${message}`, 'error');
  };

  return {
    isGoogleLoading: running.includes('google'),
    isAppleLoading: running.includes('apple'),
    isFacebookLoading: running.includes('facebook'),
    anyLoading: running.length > 0,
    isLoading: (provider: SocialProvider) => running.includes(provider),

    async handleSocialAuth(provider: SocialProvider) {
      setRunning(now => [...now, provider]);
      try {
        const wasGuest = isLinking && (await account.linkWith(provider));
        if (!isLinking) await account.signInWith(provider);
        await onSuccess?.(provider, wasGuest);
      } catch (error) {
        fail(provider, error);
      }
      setRunning(now => now.filter(other => other !== provider));
    },
  };
}
