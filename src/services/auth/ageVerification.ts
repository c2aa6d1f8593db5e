import { type Clock, systemClock } from '@/helpers/flow/clock';
import type { ApiClient } from '@/helpers/net/apiTypes';

const ATTEMPTS = 5;
const INTERVAL_MS = 2000;

export type AgeVerificationMethod = 'selfie' | 'document';

/** The provider's result reaches our server with a delay. */
export const createAgeVerification = (api: Pick<ApiClient, 'get' | 'post'>, clock: Clock = systemClock) => ({
  async begin(method: AgeVerificationMethod) {
    const { data } = await api.post<{ alreadyVerified?: boolean; url?: string } | null>('age-verification/session', {
      method,
    });
    return { isVerified: data?.alreadyVerified === true, page: data?.url };
  },

  /** Polls the server until the provider has confirmed the age, or a time limit is reached. */
  async isVerified() {
    for (let attempt = 0; attempt < ATTEMPTS; attempt++) {
      const answer = await api.get<{ verified?: boolean } | null>('age-verification/status').catch(() => null);
      if (answer?.data?.verified) return true;
      await new Promise<void>(resolve => void clock.set(resolve, INTERVAL_MS));
    }
    return false;
  },
});
