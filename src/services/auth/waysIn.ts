import { NEW_USER_THRESHOLD_SECONDS, type SocialProvider } from '@/constants/account';
import { type ApiClient, asApiError } from '@/helpers/net/apiTypes';
import { isRefusedByServer } from '@/helpers/net/networkError';
import { retryIfNoResponse } from '@/helpers/net/retries';
import type { AuthSession, LoginResult, MfaChallenge } from '@/types/signIn';
import { proofAlone, type StepUp } from './stepUp';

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
    /** Whether the server issues lasting sessions to devices of this kind. */
    keepsSession: boolean;
    getId: () => Promise<string>;
    saveSession: (sessionId: string, jwt: string, expiresAt: string) => Promise<unknown>;
  };
  report: { login: (method: string) => unknown; signUp: (method: string) => unknown };
}

interface Challenged {
  /** The token of the check that a person is there, where the deployment has one. */
  turnstileToken?: string;
}
export type Login = Challenged & { usernameOrEmail: string; password: string };
export type Registration = Challenged & {
  username: string;
  email: string;
  password: string;
  code: string;
  termsVersion?: string;
};

export interface FirstPassword {
  password: string;
  email?: string;
  code?: string;
  /** From the second factor, where the account has one. */
  stepUpToken?: string | null;
}

/**
 * The ways into an account. None of them loads the profile: the identity service tells of every sign-in, and the
 * profile follows. Each rejects with what the server, the identity service or the provider said.
 */
export function createWaysIn({ api, identity, device, report }: Options) {
  const ownId = async () => (device.keepsSession ? { deviceId: (await device.getId()) || undefined } : {});

  const keepSession = async (session: AuthSession | undefined) => {
    if (device.keepsSession && session) await device.saveSession(session.sessionId, session.jwt, session.expiresAt);
  };

  /** A session that cannot be kept is no failure: somebody is signed in without it. */
  const enter = async ({ token, session }: LoginResult, way: string) => {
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

  const login = async ({ usernameOrEmail, ...rest }: Login) => {
    const body = { usernameOrEmail: usernameOrEmail.toLowerCase(), ...rest, ...(await ownId()) };
    return (await api.post<LoginResult & MfaChallenge>('auth/login', body)).data;
  };

  /** Addresses whose new password got no answer: the password may hold all the same, and opens the account then. */
  const unsure = new Set<string>();
  const setPassword = async (path: string, email: string, body: { password: string }): Promise<LoginResult> => {
    try {
      return (await api.post<LoginResult>(path, body)).data;
    } catch (error) {
      if (!isRefusedByServer(error)) unsure.add(email);
      else if (unsure.has(email)) {
        const found = await login({ usernameOrEmail: email, password: body.password }).catch(() => null);
        if (found) return found;
      }
      throw error;
    }
  };

  return {
    /** Answers the second factor's challenge where the account has one; nobody is signed in then. */
    login,

    /** Answers the name to greet. */
    async completeLogin(result: LoginResult) {
      await enter(result, 'login');
      report.login('email');
      return nameOf(result);
    },

    sendCode: (email: string) => api.post('auth/sendEmailVerification', { email }),

    async register({ email, ...rest }: Registration) {
      const body = { ...rest, email: email.toLowerCase(), ...(await ownId()) };
      const data = await setPassword('auth/register', body.email, body);
      await enter(data, 'registration');
      report.signUp('email');
      return nameOf(data);
    },

    async signInWith(provider: SocialProvider) {
      const user = await identity.openProvider(provider, 'signIn');
      if (isNew(user)) report.signUp(provider);
      else report.login(provider);
      await startSession();
    },

    /** Answers whether it was a guest who has an account of their own from now on. */
    async linkWith(provider: SocialProvider) {
      const wasGuest = identity.currentUser()?.isAnonymous ?? false;
      // The provider was linked before, and something after that failed: what is left to do can be tried again.
      await identity.openProvider(provider, 'link').catch(error => {
        if (asApiError(error).code !== 'auth/provider-already-linked') throw error;
      });
      await startSession();
      return wasGuest;
    },

    /** Makes a new link hold, with the proof that the server asks for, and lets the profile follow. */
    async completeLink(provider: SocialProvider, wasGuest: boolean, withStepUp: StepUp) {
      await withStepUp((...proof) => retryIfNoResponse(() => api.put('auth/providers', proofAlone(...proof))));
      await identity.currentUser()?.reload();
      await identity.currentUser()?.getIdToken(true);
      if (wasGuest) report.signUp(provider);
    },

    resetPassword: (proof: { email: string; code: string; password: string }) =>
      setPassword('auth/resetPassword', proof.email, proof),

    /** Adds a password to the account with this address; one without any gets the address that a code has proven. */
    async linkEmail(address: string, { stepUpToken, ...proof }: FirstPassword) {
      const user = identity.currentUser();
      const wasGuest = user?.isAnonymous ?? false;
      await user?.getIdToken(true);
      const data = await setPassword('auth/linkEmail', address, {
        ...proof,
        ...(stepUpToken && { stepUpToken }),
        ...(await ownId()),
      });
      if (wasGuest) report.signUp('email');
      // Whoever has a second factor stays signed in as they are.
      if (data.token) {
        await enter(data, 'linking').catch(error => {
          throw new NotSignedIn(asApiError(error).message);
        });
      } else await user?.getIdToken(true);
    },
  };
}

/** The server has taken the password, but somebody has to sign in with it themselves. */
export class NotSignedIn extends Error {
  name = 'NotSignedIn';
}

export type WaysIn = ReturnType<typeof createWaysIn>;

const nameOf = ({ user }: LoginResult) => (typeof user === 'object' ? user?.username : user) ?? '';

/** The identity service does not say whether a social sign-in has made the account. */
function isNew({ metadata: { creationTime, lastSignInTime } }: IdentityUser) {
  if (!creationTime || !lastSignInTime) return false;
  const apart = Math.abs(Date.parse(lastSignInTime) - Date.parse(creationTime));
  return apart < NEW_USER_THRESHOLD_SECONDS * 1000;
}
