import { type ApiClient, asApiError } from '@/helpers/net/apiTypes';
import type { LoginResult, MfaChallenge } from '@/types/signIn';

export interface MfaResult extends Partial<LoginResult> {
  stepUpToken?: string;
  remainingRecoveryCodes?: number;
}

interface Situation {
  passkeysWork: boolean;
  wantsRecovery: boolean;
  /** Recovery codes work for signing in, but not for changing the second factor itself. */
  offersRecovery?: boolean;
}

export const isKnownMfaMethod = (method: string) => method === 'totp' || method === 'passkey';

export function availableMfaMethods({ methods = [] }: MfaChallenge, situation: Situation) {
  const { passkeysWork, wantsRecovery, offersRecovery = true } = situation;
  const hasApp = methods.includes('totp');
  const passkey = methods.includes('passkey') && passkeysWork;
  /** True if the account's passkey is on another device, so that only recovery codes are left. */
  const passkeyElsewhere = methods.includes('passkey') && !passkeysWork && !hasApp;
  const recovery = offersRecovery && (passkeyElsewhere || (wantsRecovery && !hasApp));
  return {
    passkey,
    passkeyElsewhere,
    /** True when the code field accepts only recovery codes; with an authenticator app it accepts both kinds. */
    recovery,
    code: hasApp || recovery,
    mayAskForRecovery: offersRecovery && passkey && !hasApp && !wantsRecovery,
  };
}

interface Options {
  api: Pick<ApiClient, 'post'>;
  startPasskeyAuthentication: (options: object) => Promise<object>;
}

export const isMfaChallengeOver = (error: unknown) => asApiError(error).data === 'CHALLENGE_ENDED';

export const createMfaClient = ({ api, startPasskeyAuthentication }: Options) => ({
  async proveCode(mfaToken: string, code: string) {
    return (await api.post<MfaResult>('auth/mfa/verify', { mfaToken, code: code.trim() })).data;
  },

  async provePasskey(mfaToken: string) {
    const { data: options } = await api.post<object>('auth/mfa/passkey/options', { mfaToken });
    const response = await startPasskeyAuthentication(options);
    return (await api.post<MfaResult>('auth/mfa/passkey/verify', { mfaToken, response })).data;
  },
});
