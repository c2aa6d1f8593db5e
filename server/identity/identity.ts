import { randomUUID } from 'node:crypto';
import type { FastifyRequest } from 'fastify';
import type { JWTPayload } from 'jose';
import { LRUCache } from 'lru-cache';
import { ApiError } from '../../kit/errors';
import type { MailService } from '../../kit/mail';
import { createSecretEncryption } from '../../kit/secretEncryption';
import { getLanguageOfRequest } from '../../kit/translations';
import type { Store } from '../collections';
import { findOrCreateUser } from '../users/newUser';
import type { User } from '../users/types';
import { hasSecondFactor, isSampleAccount, isSampleCreatorAccount } from './account';
import { createEmailCodeService } from './codes';
import { createSignInGuessLimiter } from './guesses';
import { createPasskeyService } from './passkeys';
import type { TokenPurpose, TokenService } from './tokens';
import { createTotpSecret } from './totp';
import type { Account, DeviceSession, DeviceSignIn, LinkedProvider } from './types';

const ID_TOKEN_SECONDS = 3600;
const REFRESH_TOKEN_SECONDS = 365 * 24 * 3600;
const SIGN_INS_KEPT = 30;
const SESSIONS_KEPT = 50;
const NAMED_MS = 10 * 60_000;
const EXCHANGED_TOKENS_KEPT_MS = 10 * 60_000;

export interface AuthenticatedCaller {
  account: Account;
  signIn: DeviceSignIn;
}

interface Options {
  store: Store;
  tokens: TokenService;
  mail: MailService;
}

export function createIdentityService({ store, tokens, mail }: Options) {
  const safe = createSecretEncryption(tokens.key);
  const guess = createSignInGuessLimiter();

  const callerOfToken = async (
    token: string,
    use: 'identity' | 'refresh' = 'identity',
  ): Promise<AuthenticatedCaller | null> => {
    const claims = await tokens.read(use, token);
    const signIn = store.signIns.get(claims?.sid as string | undefined);
    const account = store.accounts.get(signIn?.uid);
    return signIn && account ? { account, signIn } : null;
  };

  const tokensFor = async ({ account, signIn }: AuthenticatedCaller) => {
    const { _id: uid, email, providers } = account;
    const claims = {
      sub: uid,
      user_id: uid,
      sid: signIn._id,
      auth_time: Math.floor(Date.parse(signIn.signedInAt) / 1000),
      ...(email && { email }),
      firebase: {
        sign_in_provider: signIn.method,
        identities: Object.fromEntries(providers.map(({ providerId, rawId }) => [providerId, [rawId]])),
      },
    };
    return {
      idToken: await tokens.sign('identity', claims, ID_TOKEN_SECONDS),
      refreshToken: await tokens.sign('refresh', { sub: uid, sid: signIn._id }, REFRESH_TOKEN_SECONDS),
      expiresIn: String(ID_TOKEN_SECONDS),
    };
  };

  const isCurrent = ({ _id, era }: Account) => store.accounts.get(_id)?.era === era;

  const requireUnchangedPassword = (account: Account) => {
    if (!isCurrent(account)) throw new ApiError(401, 'Your session has expired. Please sign in again.');
  };

  const addSignIn = (signIn: Omit<DeviceSignIn, '_id'>) =>
    store.together(() => {
      const added = store.signIns.add(signIn);
      const older = store.signIns.where({ uid: signIn.uid }, { newest: true, skip: SIGN_INS_KEPT });
      for (const { _id } of older) store.signIns.remove(_id);
      return added;
    });

  const signOutEverywhere = (uid: string, except?: { signIn: DeviceSignIn; deviceId: string | null }) => {
    for (const { _id } of store.signIns.where({ uid })) if (_id !== except?.signIn._id) store.signIns.remove(_id);
    for (const { _id, deviceId } of store.sessions.where({ uid }))
      if (!except || deviceId !== except.deviceId) store.sessions.remove(_id);
    const { _userId } = store.accounts.change(uid, ({ era = 0 }) => ({ era: era + 1, eraBegan: Date.now() }));
    // Deletes the secret URLs of partner pages, because every caller who knows such a URL can open the page.
    if (_userId) store.passes.removeWhere({ _userId });
  };

  return {
    tokens,
    safe,
    /** Runs an attempt to sign in with the limits for wrong guesses. */
    guess,
    /**
     * E-mail addresses that a provider has just confirmed for a user who wants to link them. Only that user may learn
     * which sign-in methods such an address has.
     */
    named: new LRUCache<string, true>({ max: 10_000, ttl: NAMED_MS }),
    /** The sign-in that each token was exchanged for. */
    exchanged: new LRUCache<string, string>({ max: 100_000, ttl: EXCHANGED_TOKENS_KEPT_MS }),
    /**
     * Identifies this run of the server. Tokens from earlier runs can't be exchanged, because `exchanged` is lost at a
     * restart.
     */
    run: randomUUID(),
    codes: createEmailCodeService({ store, mail, safe, guess }),
    passkeys: createPasskeyService(),
    callerOfToken,
    tokensFor,

    signIn: (
      account: Account,
      method: string,
      { secondFactorProven = false, _sessionId }: Partial<Pick<DeviceSignIn, 'secondFactorProven' | '_sessionId'>> = {},
    ): AuthenticatedCaller => {
      const signedInAt = new Date().toISOString();
      return store.together(() => {
        requireUnchangedPassword(account);
        const signIn = addSignIn({ uid: account._id, signedInAt, method, secondFactorProven, _sessionId });
        const changes = {
          lastSignInAt: signedInAt,
          // Payouts require a second factor. The sample creator gets one here, because visitors can't set one up for a
          // shared account.
          ...(isSampleCreatorAccount(account) &&
            !account.totp && { totp: { secret: safe.seal(createTotpSecret()), lastStep: 0 } }),
        };
        return { signIn, account: store.accounts.change(account._id, changes) };
      });
    },

    proveSecondFactor: ({ _id }: DeviceSignIn) => void store.signIns.change(_id, { secondFactorProven: true }),

    /**
     * Creates a separate sign-in for confirming a newly linked provider, so that a caller with a stolen token of the
     * old sign-in can't confirm it.
     */
    askToLink: (
      { _id: _signInId, uid, signedInAt, method, secondFactorProven }: DeviceSignIn,
      newLink: LinkedProvider,
    ) => addSignIn({ uid, signedInAt, method, secondFactorProven, newLink, _signInId }),

    signOutEverywhere,

    /** Ends a sign-in, its session, and everything that was created from either. */
    signOut: ({ _id, uid, _sessionId }: DeviceSignIn) => {
      const ended = new Set([_id, _sessionId]);
      const all = [...store.signIns.where({ uid }), ...store.sessions.where({ uid })] as DeviceSignIn[];
      for (let size = 0; size < ended.size; ) {
        size = ended.size;
        for (const one of all)
          if ([one._sessionId, one._signInId].some(from => from && ended.has(from))) ended.add(one._id);
      }
      for (const id of ended) {
        if (!id) continue;
        store.signIns.remove(id);
        store.sessions.remove(id);
      }
    },

    /**
     * Call it before a guest adds a sign-in method: ends all other sign-ins, because a token of the guest may have been
     * stolen.
     */
    guestJoins: (uid: string, signIn: DeviceSignIn, deviceId: string | null = null) =>
      signOutEverywhere(uid, { signIn, deviceId }),

    addSession: (account: Account, session: Omit<DeviceSession, 'uid'>) => {
      requireUnchangedPassword(account);
      store.sessions.add({ ...session, uid: account._id });
      // Limits the number of sessions, because clients can invent device ids and each sign-in reads all sessions.
      const older = store.sessions.where({ uid: account._id }, { newest: true, skip: SESSIONS_KEPT });
      for (const { _id } of older) store.sessions.remove(_id);
    },

    /** The token becomes invalid when all sign-ins are ended, because that changes `era`. */
    grant: (use: TokenPurpose, { _id, era }: Account, claims: JWTPayload, seconds: number) =>
      tokens.sign(use, { ...claims, sub: _id, era }, seconds),

    /** The result is null if the token is invalid. */
    granted: async (use: TokenPurpose, token: string) => {
      const claims = await tokens.read(use, token);
      const account = store.accounts.get(claims?.sub);
      return claims && account && account.era === claims.era ? { account, claims } : null;
    },

    /**
     * Call it after every `await` in code that changes sign-in methods, because the owner may have set a new password
     * in the meantime.
     */
    mustBeOpen: ({ _id }: DeviceSignIn) => {
      if (!store.signIns.get(_id)) throw new ApiError(401, 'Your session has expired. Please sign in again.');
    },

    isOpen: ({ _id, uid }: DeviceSignIn) => {
      const [signIn, account] = [store.signIns.get(_id), store.accounts.get(uid)];
      return Boolean(signIn && account && !needsSecondFactor({ signIn, account }));
    },

    /** The caller that the token belongs to; null without a token. Rejects the call if the token is invalid. */
    callerOf: async (request: FastifyRequest): Promise<(AuthenticatedCaller & { user: User }) | null> => {
      const { authorization } = request.headers;
      if (!authorization) return null;
      const caller = await callerOfToken(authorization);
      if (!caller) throw new ApiError(401, 'Your session has expired. Please sign in again.');
      const language = getLanguageOfRequest(request);
      // A page that is closing sends its last request without a language.
      if (request.headers['x-language-code'] && language !== (caller.account.language ?? 'en'))
        caller.account = store.accounts.change(caller.account._id, { language });
      return { ...caller, user: store.together(() => findOrCreateUser(store, caller.account, safe.mark)) };
    },
  };
}

export type IdentityService = ReturnType<typeof createIdentityService>;

export const needsSecondFactor = ({
  account,
  signIn,
}: {
  account: Account;
  signIn: Pick<DeviceSignIn, 'secondFactorProven'>;
}) => hasSecondFactor(account) && !isSampleAccount(account) && !signIn.secondFactorProven;
