import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useFields } from '@/components/kit/form/useFields';
import { PROVIDER_IDS, PROVIDER_LABELS, SOCIAL_PROVIDERS, type SocialProvider } from '@/constants/account';
import { api } from '@/helpers/net/api';
import { type ApiError, asApiError } from '@/helpers/net/apiTypes';
import { showAuthModal, showBindAccountModal } from '@/redux/appSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { say } from '@/services/ask';
import { account } from '@/services/auth/account';
import { LINK_PASSWORD_CHECKS } from '@/services/auth/accountChecks';
import { useSocialAuth } from '../useSocialAuth';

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

const EMPTY = { password: '', confirmation: '' };

/** Adds ways to sign in. What is linked is read from the profile, which follows every change. */
export function useLinkProviders() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const user = useAppSelector(state => state.auth.user);
  const form = useFields(EMPTY, LINK_PASSWORD_CHECKS);
  const [isLinkingEmail, setLinkingEmail] = useState(false);

  const social = useSocialAuth({
    isLinking: true,
    async onSuccess(provider, wasGuest) {
      await account.completeLink(provider, wasGuest);
      say(t(TEXTS[provider].linked));
    },
    onCancelled: provider => say(t(TEXTS[provider].cancelled), 'warning'),
    onError(provider, error) {
      if (error.code === 'auth/account-exists-with-different-credential') return tellOwner(error);
      say(t(TEXTS[provider].failed, { message: error.message }), 'error');
    },
  });

  /** The social account belongs to somebody: says how they sign in. */
  const tellOwner = async ({ customData }: ApiError) => {
    const { email } = (customData ?? {}) as { email?: string };
    if (!email) {
      const text = 'This account may have signed in with another provider. Please use that provider to sign in.';
      return say(text, 'warning');
    }
    try {
      const { data } = await api.get<{ providers: string[] }>(`auth/providers/${encodeURIComponent(email)}`);
      const labels = new Set(data.providers.map(id => PROVIDER_LABELS[id] ?? id));
      say(t('account.accountAlreadySignedIn', { providers: [...labels].join(', ') }), 'warning');
    } catch {
      say('Error fetching provider details. Please try again later.', 'error');
    }
  };

  const linked = (id: string) => user?.providers?.find(({ providerId }) => providerId === id);
  return {
    form,
    social,
    email: user?.email ?? '',
    isLinkingEmail,
    hasPassword: Boolean(linked(PROVIDER_IDS.CUSTOM)),
    linkedAs: (provider: SocialProvider) => linked(SOCIAL_PROVIDERS[provider].id),

    link: (provider: SocialProvider) => (user ? social.handleSocialAuth(provider) : dispatch(showAuthModal())),

    async linkEmail() {
      // Without an address there is nothing a password could belong to: the binding dialog asks for one, and proves it.
      if (!user?.email) return dispatch(user ? showBindAccountModal() : showAuthModal());
      if (isLinkingEmail || !form.passes(form.values, LINK_PASSWORD_CHECKS)) return;
      setLinkingEmail(true);
      try {
        await account.linkEmail(user.email, { password: form.values.password });
        say(t('account.emailPasswordLinked'));
        form.set(EMPTY);
      } catch (error) {
        say(asApiError(error).message || t('common.somethingWentWrong'), 'error');
      }
      setLinkingEmail(false);
    },
  };
}
