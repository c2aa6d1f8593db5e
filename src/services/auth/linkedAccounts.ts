import { auth } from '@/config/firebase';
import { SOCIAL_PROVIDERS, type SocialProvider } from '@/constants/account';
import { api } from '@/helpers/net/api';
import { type ApiClient, asApiError } from '@/helpers/net/apiTypes';
import { store } from '@/redux/store';
import { readProfile } from '@/services/profile/profile';
import type { StepUp } from './stepUp';

interface Tools {
  api: Pick<ApiClient, 'get' | 'post' | 'put'>;
  identity: () => {
    reload: () => Promise<unknown>;
    getIdToken: (forceRefresh?: boolean) => Promise<unknown>;
  } | null;
}

/** The social accounts that open this one. The profile is read anew with every new token, and shows them. */
export function createLinkedAccounts({ api, identity }: Tools) {
  /** A profile that cannot follow now comes later by itself. */
  async function follow() {
    try {
      await identity()?.reload();
      await identity()?.getIdToken(true);
    } catch (error) {
      console.error('The profile could not follow its linked accounts:', asApiError(error).code);
    }
  }

  /** Asks the server: the identity service's own list keeps accounts that were taken off. */
  async function isStillLinked(providerId: string) {
    try {
      await readProfile(api);
    } catch {
      return true;
    }
    return store.getState().auth.user?.providers?.some(linked => linked.providerId === providerId) ?? false;
  }

  return {
    /** Also makes a new link hold, with the proof that the server asks for. */
    async sync(proof?: object) {
      await api.put('auth/providers', proof);
      await follow();
    },

    /** Takes a social account off, with the proof that the server asks for. */
    async unlink(provider: SocialProvider, withStepUp: StepUp) {
      const { id: providerId } = SOCIAL_PROVIDERS[provider];
      try {
        await withStepUp((stepUpToken, fields) => api.post('auth/unlink', { providerId, stepUpToken, ...fields }));
      } catch (error) {
        if (asApiError(error).cancelled) throw error;
        // The server may have done it, now or at an earlier attempt, and only the answer was lost.
        if (await isStillLinked(providerId)) throw error;
      }
      await follow();
    },
  };
}

export const linkedAccounts = createLinkedAccounts({ api, identity: () => auth.currentUser });
