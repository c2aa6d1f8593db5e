import { type Clock, systemClock } from '@/helpers/flow/clock';
import type { ApiClient } from '@/helpers/net/apiTypes';

const ATTEMPTS = 5;
const INTERVAL_MS = 2000;

export type AgeMethod = 'selfie' | 'document';

/** The server's side of the age check: a provider looks at the person, and the server learns of it a little later. */
export const createAgeVerification = (api: Pick<ApiClient, 'get' | 'post'>, clock: Clock = systemClock) => ({
  /** The address of the provider's page, or that there is nothing left to prove. */
  async begin(method: AgeMethod) {
    const { data } = await api.post<{ alreadyVerified?: boolean; url?: string } | null>('age-verification/session', {
      method,
    });
    return { isVerified: data?.alreadyVerified === true, page: data?.url };
  },

  /** Asks for a while whether the provider has confirmed the age. */
  async isVerified() {
    for (let attempt = 0; attempt < ATTEMPTS; attempt++) {
      const answer = await api.get<{ verified?: boolean } | null>('age-verification/status').catch(() => null);
      if (answer?.data?.verified) return true;
      await new Promise<void>(resolve => void clock.set(resolve, INTERVAL_MS));
    }
    return false;
  },
});
