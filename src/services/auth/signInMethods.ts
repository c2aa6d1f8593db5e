import { NEW_USER_THRESHOLD_SECONDS, type SocialProvider } from '@/constants/account';
import { type ApiClient, asApiError } from '@/helpers/net/apiTypes';
import { isRefusedByServer } from '@/helpers/net/networkError';
import { retryIfNoResponse } from '@/helpers/net/retries';
import type { AuthSession, LoginResult, MfaChallenge } from '@/types/signIn';
import { createIdentityProofBody, type StepUpAuthentication } from './stepUp';

interface IdentityUser {
  isAnonymous: boolean;
  metadata: { creationTime?: string; lastSignInTime?: string };
  getIdToken: (forceRefresh?: boolean) => Promise<string>;
  reload: () => Promise<void>;
}

interface Options {
  api: Pick<ApiClient, 'post' | 'put'>;
  identity: {
    currentUser: () => IdentityUser | null;
    signInWithToken: (token: string) => Promise<unknown>;
    openProvider: (provider: SocialProvider, use: 'signIn' | 'link') => Promise<IdentityUser>;
  };
  device: {
    /** Whether the server issues long-lived sessions to this type of device. */
    keepsSession: boolean;
    getId: () => Promise<string>;
    saveSession: (sessionId: string, jwt: string, expiresAt: string) => Promise<unknown>;
  };
  report: { login: (method: string) => unknown; signUp: (method: string) => unknown };
}

interface Challenged {
  /** The captcha token, if this deployment uses a captcha. */
  turnstileToken?: string;
}
export type LoginRequest = Challenged & { usernameOrEmail: string; password: string };
export type RegistrationRequest = Challenged & {
  username: string;
  email: string;
  password: string;
  code: string;
  termsVersion?: string;
};

export interface FirstPasswordRequest {
  password: string;
  email?: string;
  code?: string;
  /** Proof of a passed second factor, if the account has one. */
  stepUpToken?: string | null;
}

/** None of these methods loads the profile: that happens when the identity service reports the sign-in. */
export function createSignInMethods({ api, identity, device, report }: Options) {
  const ownId = async () => (device.keepsSession ? { deviceId: (await device.getId()) || undefined } : {});

  const keepSession = async (session: AuthSession | undefined) => {
    if (device.keepsSession && session) await device.saveSession(session.sessionId, session.jwt, session.expiresAt);
  };

  /** If the session can't be stored, the user stays signed in until the application is closed. */
  const storeSessionAndSignIn = async ({ token, session }: LoginResult, way: string) => {
    await keepSession(session).catch(error => console.error(`Failed to save session after ${way}:`, error));
    await identity.signInWithToken(token);
  };

  const startSession = async () => {
    if (!device.keepsSession) return;
    try {
      const { data } = await api.post<{ session?: AuthSession } | null>('auth/token', await ownId());
      await keepSession(data?.session);
    } catch (error) {
      console.error('Failed to create session after social login:', error);
    }
  };

  const login = async ({ usernameOrEmail, ...rest }: LoginRequest) => {
    const body = { usernameOrEmail: usernameOrEmail.toLowerCase(), ...rest, ...(await ownId()) };
    return (await api.post<LoginResult & MfaChallenge>('auth/login', body)).data;
  };

  /** The account may exist although the sign-up got no response, and its password may be valid. */
  const addressesWithLostResponse = new Set<string>();
  const setPassword = async (path: string, email: string, body: { password: string }): Promise<LoginResult> => {
    try {
      return (await api.post<LoginResult>(path, body)).data;
    } catch (error) {
      if (!isRefusedByServer(error)) addressesWithLostResponse.add(email);
      else if (addressesWithLostResponse.has(email)) {
        const found = await login({ usernameOrEmail: email, password: body.password }).catch(() => null);
        if (found) return found;
      }
      throw error;
    }
  };

  return {
    /** For accounts with a second factor, this returns the challenge without signing in. */
    login,

    async completeLogin(result: LoginResult) {
      await storeSessionAndSignIn(result, 'login');
      report.login('email');
      return nameOf(result);
    },

    sendCode: (email: string) => api.post('auth/sendEmailVerification', { email }),

    async register({ email, ...rest }: RegistrationRequest) {
      const body = { ...rest, email: email.toLowerCase(), ...(await ownId()) };
      const data = await setPassword('auth/register', body.email, body);
      await storeSessionAndSignIn(data, 'registration');
      report.signUp('email');
      return nameOf(data);
    },

    async signInWith(provider: SocialProvider) {
      const user = await identity.openProvider(provider, 'signIn');
      if (isNew(user)) report.signUp(provider);
      else report.login(provider);
      await startSession();
    },

    /** Resolves to whether a guest account became a full account. */
    async linkWith(provider: SocialProvider) {
      const wasGuest = identity.currentUser()?.isAnonymous ?? false;
      // The provider may be linked already if a later step failed; the remaining steps can be retried.
      await identity.openProvider(provider, 'link').catch(error => {
        if (asApiError(error).code !== 'auth/provider-already-linked') throw error;
      });
      await startSession();
      return wasGuest;
    },

    async completeLink(provider: SocialProvider, wasGuest: boolean, withStepUp: StepUpAuthentication) {
      await withStepUp((...proof) =>
        retryIfNoResponse(() => api.put('auth/providers', createIdentityProofBody(...proof))),
      );
      await identity.currentUser()?.reload();
      await identity.currentUser()?.getIdToken(true);
      if (wasGuest) report.signUp(provider);
    },

    resetPassword: (proof: { email: string; code: string; password: string }) =>
      setPassword('auth/resetPassword', proof.email, proof),

    /** Adds a password to the account. An account without an e-mail address gets the verified one. */
    async linkEmail(address: string, { stepUpToken, ...proof }: FirstPasswordRequest) {
      const user = identity.currentUser();
      const wasGuest = user?.isAnonymous ?? false;
      await user?.getIdToken(true);
      const data = await setPassword('auth/linkEmail', address, {
        ...proof,
        ...(stepUpToken && { stepUpToken }),
        ...(await ownId()),
      });
      if (wasGuest) report.signUp('email');
      // Accounts with a second factor get no token and keep their current session.
      if (data.token) {
        await storeSessionAndSignIn(data, 'linking').catch(error => {
          throw new SignInRequiredError(asApiError(error).message);
        });
      } else await user?.getIdToken(true);
    },
  };
}

/** The server has accepted the new password, but the user has to sign in with it. */
export class SignInRequiredError extends Error {
  name = 'NotSignedIn';
}

export type SignInMethods = ReturnType<typeof createSignInMethods>;

const nameOf = ({ user }: LoginResult) => (typeof user === 'object' ? user?.username : user) ?? '';

/** The identity service doesn't tell whether a social sign-in created the account, so the times are compared. */
function isNew({ metadata: { creationTime, lastSignInTime } }: IdentityUser) {
  if (!creationTime || !lastSignInTime) return false;
  const apart = Math.abs(Date.parse(lastSignInTime) - Date.parse(creationTime));
  return apart < NEW_USER_THRESHOLD_SECONDS * 1000;
}
