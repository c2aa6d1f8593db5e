import { auth } from '@/config/firebase';
import { SOCIAL_PROVIDERS, type SocialProvider } from '@/constants/account';
import { api } from '@/helpers/net/api';
import { type ApiClient, asApiError } from '@/helpers/net/apiTypes';
import type { createStepUp } from './stepUp';

interface Tools {
  api: Pick<ApiClient, 'post' | 'put'>;
  identity: () => {
    reload: () => Promise<unknown>;
    getIdToken: (forceRefresh?: boolean) => Promise<unknown>;
    providerData: readonly { providerId: string }[];
  } | null;
}

/** The social accounts that open this one. The profile is read anew with every new token, and shows them. */
export function createLinkedAccounts({ api, identity }: Tools) {
  /** A profile that cannot follow now comes later by itself. */
  async function follow() {
    try {
      await identity()?.reload();
      await identity()?.getIdToken(true);
      return true;
    } catch (error) {
      console.error('The profile could not follow its linked accounts:', asApiError(error).code);
      return false;
    }
  }

  return {
    async sync() {
      await api.put('auth/providers');
      await follow();
    },

    /** Takes a social account off, with the proof that the server asks for. */
    async unlink(provider: SocialProvider, withStepUp: ReturnType<typeof createStepUp>) {
      const { id: providerId } = SOCIAL_PROVIDERS[provider];
      try {
        await withStepUp((stepUpToken, fields) => api.post('auth/unlink', { providerId, stepUpToken, ...fields }));
      } catch (error) {
        if (asApiError(error).cancelled) throw error;
        // The server may have done it, now or at an earlier attempt, and only the answer was lost.
        const isKnown = await follow();
        const isLinked = identity()?.providerData.some(linked => linked.providerId === providerId) ?? true;
        if (!isKnown || isLinked) throw error;
        return;
      }
      await follow();
    },
  };
}

export const linkedAccounts = createLinkedAccounts({ api, identity: () => auth.currentUser });
