import { auth } from '@/config/firebase';
import { SOCIAL_PROVIDERS, type SocialProvider } from '@/constants/account';
import { api } from '@/helpers/net/api';
import { type ApiClient, asApiError } from '@/helpers/net/apiTypes';
import { store } from '@/redux/store';
import { reloadProfile } from '@/services/profile/profile';
import type { StepUpAuthentication } from './stepUp';

interface Tools {
  api: Pick<ApiClient, 'get' | 'post' | 'put'>;
  identity: () => {
    reload: () => Promise<unknown>;
    getIdToken: (forceRefresh?: boolean) => Promise<unknown>;
  } | null;
}

export function createLinkedAccountsService({ api, identity }: Tools) {
  async function reloadProfileWithRetry() {
    try {
      await identity()?.reload();
      await identity()?.getIdToken(true);
    } catch (error) {
      console.error('The profile could not follow its linked accounts:', asApiError(error).code);
    }
  }

  /** Asks the server, because the identity service still lists accounts that were unlinked. */
  async function isStillLinked(providerId: string) {
    try {
      await reloadProfile(api);
    } catch {
      return true;
    }
    return store.getState().auth.user?.providers?.some(linked => linked.providerId === providerId) ?? false;
  }

  return {
    /** Updates the list of linked accounts on the server, with a proof of the user's identity if required. */
    async sync(proof?: object) {
      await api.put('auth/providers', proof);
      await reloadProfileWithRetry();
    },

    async unlink(provider: SocialProvider, withStepUp: StepUpAuthentication) {
      const { id: providerId } = SOCIAL_PROVIDERS[provider];
      try {
        await withStepUp((stepUpToken, fields) => api.post('auth/unlink', { providerId, stepUpToken, ...fields }));
      } catch (error) {
        if (asApiError(error).cancelled) throw error;
        // The account may be unlinked already if only the response was lost.
        if (await isStillLinked(providerId)) throw error;
      }
      await reloadProfileWithRetry();
    },
  };
}

export const linkedAccounts = createLinkedAccountsService({ api, identity: () => auth.currentUser });
