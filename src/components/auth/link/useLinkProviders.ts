/*
 * Holds the state and the actions for linking further sign-in methods to the current account. What
 * is already linked is read from the user in the store. One linker object does the email linking
 * and also supplies the options for the social flow.
 */
import { useState, useSyncExternalStore } from 'react';
import { useFormFields } from '@/components/kit/form/useFormFields';
import { useStepUp } from '@/components/kit/stepUp/useStepUp';
import { PROVIDER_IDS, SOCIAL_PROVIDERS, type SocialProvider } from '@/constants/account';
import { api } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import { account } from '@/services/auth/account';
import { LINK_PASSWORD_FORM_CHECKS } from '@/services/auth/accountChecks';
import { createSignInMethodLinker } from '@/services/auth/linkProviders';
import { showMessage } from '@/services/dialogs';
import { useSocialAuth } from '../useSocialAuth';

const EMPTY = { password: '', confirmation: '' };

export function useLinkProviders() {
  const user = useAppSelector(state => state.auth.user);
  const form = useFormFields(EMPTY, LINK_PASSWORD_FORM_CHECKS);
  const { withStepUp, stepUpModal } = useStepUp();
  // The initialiser creates the linker once per mount, so its running state and its subscribers
  // survive later renders. It keeps the `withStepUp` of the first render.
  const [links] = useState(() => createSignInMethodLinker({ api, account, say: showMessage, withStepUp }));
  const social = useSocialAuth({ isLinking: true, ...links.social });
  const linked = (id: string) => user?.providers?.find(({ providerId }) => providerId === id);
  return {
    form,
    stepUpModal,
    social,
    email: user?.email ?? '',
    isLinkingEmail: useSyncExternalStore(links.subscribe, links.isLinkingEmail, links.isLinkingEmail),
    hasPassword: Boolean(linked(PROVIDER_IDS.CUSTOM)),
    linkedAs: (provider: SocialProvider) => linked(SOCIAL_PROVIDERS[provider].id),
    link: (provider: SocialProvider) => links.requireUser() && void social.handleSocialAuth(provider),
    async linkEmail() {
      // The address is checked first: without one, the password fields aren't on the screen, so
      // their errors would have no place to appear.
      if (!links.requireAddress() || !form.passes(form.values, LINK_PASSWORD_FORM_CHECKS)) return;
      // The passwords are cleared only after a success, so the user needn't type them again after
      // a failure.
      if (await links.linkEmail(form.values.password)) form.set(EMPTY);
    },
  };
}
