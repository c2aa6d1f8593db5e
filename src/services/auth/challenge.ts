import { type ApiClient, asApiError } from '@/helpers/net/apiTypes';
import type { LoginResult, MfaChallenge } from '@/types/signIn';

/** The answer to a proven second factor: a sign-in, or a token for one protected operation. */
export interface Proof extends Partial<LoginResult> {
  stepUpToken?: string;
  /** After a recovery code: how many are left. */
  remainingRecoveryCodes?: number;
}

interface Situation {
  passkeysWork: boolean;
  /** Somebody has asked to type a recovery code instead of using their passkey. */
  wantsRecovery: boolean;
  /** Recovery codes bring people in again; what changes the second factor itself has no field for them. */
  offersRecovery?: boolean;
}

export const isKnownMethod = (method: string) => method === 'totp' || method === 'passkey';

/** What a device can offer to answer a challenge with. */
export function waysToAnswer({ methods = [] }: MfaChallenge, situation: Situation) {
  const { passkeysWork, wantsRecovery, offersRecovery = true } = situation;
  const hasApp = methods.includes('totp');
  const passkey = methods.includes('passkey') && passkeysWork;
  /** The account's passkey lives on another device, and there is nothing else but recovery codes. */
  const passkeyElsewhere = methods.includes('passkey') && !passkeysWork && !hasApp;
  const recovery = offersRecovery && (passkeyElsewhere || (wantsRecovery && !hasApp));
  return {
    passkey,
    passkeyElsewhere,
    /** The code field takes recovery codes alone; the one for an app's codes takes both. */
    recovery,
    code: hasApp || recovery,
    mayAskForRecovery: offersRecovery && passkey && !hasApp && !wantsRecovery,
  };
}

interface Options {
  api: Pick<ApiClient, 'post'>;
  startPasskeyAuthentication: (options: object) => Promise<object>;
}

/** Whether a challenge holds no longer: it is too old, or what it was for has been ended from elsewhere. */
export const isChallengeOver = (error: unknown) => asApiError(error).data === 'CHALLENGE_ENDED';

export const createProofs = ({ api, startPasskeyAuthentication }: Options) => ({
  async proveCode(mfaToken: string, code: string) {
    return (await api.post<Proof>('auth/mfa/verify', { mfaToken, code: code.trim() })).data;
  },

  async provePasskey(mfaToken: string) {
    const { data: options } = await api.post<object>('auth/mfa/passkey/options', { mfaToken });
    const response = await startPasskeyAuthentication(options);
    return (await api.post<Proof>('auth/mfa/passkey/verify', { mfaToken, response })).data;
  },
});
