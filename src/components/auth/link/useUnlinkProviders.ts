/*
 * Lists the linked social providers and unlinks one on request. The list comes from the store, in
 * the order of `SOCIAL_PROVIDERS`, while the number of remaining sign-in methods is read from the
 * Firebase user.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useStepUp } from '@/components/kit/stepUp/useStepUp';
import { auth } from '@/config/firebase';
import { SOCIAL_PROVIDERS, type SocialProvider } from '@/constants/account';
import { onReturnFromSignInWindow } from '@/helpers/device/window/signInWindowReturn';
import { asApiError } from '@/helpers/net/apiTypes';
import { useAppSelector } from '@/redux/store';
import { linkedAccounts } from '@/services/auth/linkedAccounts';
import { showMessage } from '@/services/dialogs';

const NAMES = Object.keys(SOCIAL_PROVIDERS) as SocialProvider[];

/** The last sign-in method can't be unlinked. */
export function useUnlinkProviders() {
  const { t } = useTranslation();
  const providers = useAppSelector(state => state.auth.user?.providers);
  const [running, setRunning] = useState<SocialProvider | null>(null);
  const { withStepUp, stepUpModal } = useStepUp();

  return {
    stepUpModal,
    running,
    linked: NAMES.flatMap(name => {
      // A provider without an entry yields an empty array, which `flatMap` drops from the list.
      const entry = providers?.find(({ providerId }) => providerId === SOCIAL_PROVIDERS[name].id);
      return entry ? { name, email: entry.email } : [];
    }),

    async unlink(name: SocialProvider) {
      // This counts every method that Firebase knows, also a password, which has no row in the
      // list. One provider plus a password makes 2, so the unlinking goes on; a single provider
      // makes 1 and stops here, as does 0 without a user.
      const methods = auth.currentUser?.providerData.length ?? 0;
      if (methods <= 1) return showMessage(t('account.minOneSignInMethod'), 'warning');
      const { label: provider } = SOCIAL_PROVIDERS[name];
      setRunning(name);
      // Releases the buttons as soon as the user returns from a sign-in window, even if `unlink`
      // hasn't settled yet.
      const stopWaiting = onReturnFromSignInWindow(() => setRunning(null));
      try {
        await linkedAccounts.unlink(name, withStepUp);
        showMessage(t('account.providerUnlinked', { provider }));
      } catch (error) {
        const { cancelled, code, message } = asApiError(error);
        if (!cancelled) {
          // A provider's error object can contain tokens, so only its code and message are logged.
          console.error('unlink error', code, message);
          showMessage(message || t('common.somethingWentWrong'), 'error');
        }
      }
      // Without this, a later return from a window could clear the `running` of another unlinking.
      stopWaiting();
      setRunning(null);
    },
  };
}
