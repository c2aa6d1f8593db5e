import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useStepUp } from '@/components/kit/stepUp/useStepUp';
import { auth } from '@/config/firebase';
import { SOCIAL_PROVIDERS, type SocialProvider } from '@/constants/account';
import { onReturn } from '@/helpers/device/window/onReturn';
import { api } from '@/helpers/net/api';
import { asApiError } from '@/helpers/net/apiTypes';
import { isVerdict } from '@/helpers/net/networkError';
import { useAppSelector } from '@/redux/store';
import { say } from '@/services/ask';

const NAMES = Object.keys(SOCIAL_PROVIDERS) as SocialProvider[];

/** The profile is loaded anew with every new token. */
async function refresh() {
  await auth.currentUser?.reload();
  await auth.currentUser?.getIdToken(true);
}

/** Takes social accounts off the account, as long as a way to sign in remains. */
export function useUnlinkProviders() {
  const { t } = useTranslation();
  const providers = useAppSelector(state => state.auth.user?.providers);
  const [running, setRunning] = useState<SocialProvider | null>(null);
  const { withStepUp, stepUpModal } = useStepUp();

  return {
    stepUpModal,
    running,
    linked: NAMES.flatMap(name => {
      const entry = providers?.find(({ providerId }) => providerId === SOCIAL_PROVIDERS[name].id);
      return entry ? { name, email: entry.email } : [];
    }),

    async unlink(name: SocialProvider) {
      const methods = auth.currentUser?.providerData.length ?? 0;
      if (methods <= 1) return say(t('account.minOneSignInMethod'), 'warning');
      const { id: providerId, label: provider } = SOCIAL_PROVIDERS[name];
      setRunning(name);
      const stopWaiting = onReturn(() => setRunning(null));
      try {
        await withStepUp((stepUpToken, fields) => api.post('auth/unlink', { providerId, stepUpToken, ...fields }));
        say(t('account.providerUnlinked', { provider }));
        await refresh().catch(error => console.error('The profile could not follow the unlinking:', error));
      } catch (error) {
        const { cancelled, code, message } = asApiError(error);
        if (!cancelled) {
          // Not the whole failure: a provider's carries its tokens.
          console.error('unlink error', code, message);
          say(message || t('common.somethingWentWrong'), 'error');
          // An earlier attempt may have done it, and only its answer was lost: the list follows.
          if (isVerdict(error)) await refresh().catch(() => {});
        }
      }
      stopWaiting();
      setRunning(null);
    },
  };
}
