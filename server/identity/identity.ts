import { randomUUID } from 'node:crypto';
import type { FastifyRequest } from 'fastify';
import type { JWTPayload } from 'jose';
import { LRUCache } from 'lru-cache';
import { ApiError } from '../../kit/errors';
import type { Mail } from '../../kit/mail';
import { createSafe } from '../../kit/safe';
import { readerLanguage } from '../../kit/texts';
import type { Store } from '../collections';
import { userOfAccount } from '../users/newUser';
import type { User } from '../users/types';
import { hasSecondFactor, isSample, isSampleCreator } from './account';
import { createCodes } from './codes';
import { createGuesses } from './guesses';
import { createPasskeys } from './passkeys';
import type { Tokens, TokenUse } from './tokens';
import { newTotpSecret } from './totp';
import type { Account, DeviceSession, LinkedProvider, SignIn } from './types';

const ID_TOKEN_SECONDS = 3600;
const REFRESH_TOKEN_SECONDS = 365 * 24 * 3600;
const SIGN_INS_KEPT = 30;
const SESSIONS_KEPT = 50;
const NAMED_MS = 10 * 60_000;
/** As long as what is exchanged for a sign-in holds, and longer. */
const EXCHANGED_MS = 10 * 60_000;

export interface Caller {
  account: Account;
  signIn: SignIn;
}

/** What an identity token says of an account. */
export interface Claims {
  sub: string;
  email?: string;
  firebase: { identities?: Record<string, string[]> };
}

interface Options {
  store: Store;
  tokens: Tokens;
  mail: Mail;
}

/** Signs accounts in, and knows from the token of a call who sends it. */
export function createIdentity({ store, tokens, mail }: Options) {
  const safe = createSafe(tokens.key);
  const guess = createGuesses();

  const callerOfToken = async (token: string, use: 'identity' | 'refresh' = 'identity'): Promise<Caller | null> => {
    const claims = await tokens.read(use, token);
    const signIn = store.signIns.get(claims?.sid as string | undefined);
    const account = store.accounts.get(signIn?.uid);
    return signIn && account ? { account, signIn } : null;
  };

  const tokensFor = async ({ account, signIn }: Caller) => {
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

  /** A password may have been changed while it was compared. */
  const checkCurrent = (account: Account) => {
    if (!isCurrent(account)) throw new ApiError(401, 'Your sign-in has run out.');
  };

  const addSignIn = (signIn: Omit<SignIn, '_id'>) =>
    store.together(() => {
      const added = store.signIns.add(signIn);
      const older = store.signIns.where({ uid: signIn.uid }, { newest: true, skip: SIGN_INS_KEPT });
      for (const { _id } of older) store.signIns.remove(_id);
      return added;
    });

  /** Ends every sign-in of an account, but for that of the device given, and whatever could still become one. */
  const signOutEverywhere = (uid: string, except?: { signIn: SignIn; deviceId: string | null }) => {
    for (const { _id } of store.signIns.where({ uid })) if (_id !== except?.signIn._id) store.signIns.remove(_id);
    for (const { _id, deviceId } of store.sessions.where({ uid }))
      if (!except || deviceId !== except.deviceId) store.sessions.remove(_id);
    const { _userId } = store.accounts.change(uid, ({ era = 0 }) => ({ era: era + 1, eraBegan: Date.now() }));
    // The partners' pages open to whoever has their address.
    if (_userId) store.passes.removeWhere({ _userId });
  };

  return {
    tokens,
    safe,
    /** Runs a guess at what opens an account. */
    guess,
    /** Addresses that a provider has just named to whoever wanted to link them: they alone are told who has an account. */
    named: new LRUCache<string, true>({ max: 10_000, ttl: NAMED_MS }),
    /** The sign-ins that tokens were exchanged for. */
    exchanged: new LRUCache<string, string>({ max: 100_000, ttl: EXCHANGED_MS }),
    /** That is known until the server ends: tokens of an earlier run are exchanged for nothing. */
    run: randomUUID(),
    codes: createCodes({ store, mail, safe, guess }),
    passkeys: createPasskeys(),
    callerOfToken,
    tokensFor,

    /** Begins a sign-in. With `secondFactorProven` false an account that has a second factor still owes it. */
    signIn: (
      account: Account,
      method: string,
      { secondFactorProven = false, _sessionId }: Partial<Pick<SignIn, 'secondFactorProven' | '_sessionId'>> = {},
    ): Caller => {
      const signedInAt = new Date().toISOString();
      return store.together(() => {
        checkCurrent(account);
        const signIn = addSignIn({ uid: account._id, signedInAt, method, secondFactorProven, _sessionId });
        const changes = {
          lastSignInAt: signedInAt,
          // Creators are paid with a second factor only, and nobody can set one up for an account that is everybody's.
          ...(isSampleCreator(account) &&
            !account.totp && { totp: { secret: safe.seal(newTotpSecret()), lastStep: 0 } }),
        };
        return { signIn, account: store.accounts.change(account._id, changes) };
      });
    },

    /** Completes a sign-in that still owed its second factor. */
    proveSecondFactor: ({ _id }: SignIn) => void store.signIns.change(_id, { secondFactorProven: true }),

    /**
     * Goes on with a sign-in that asks for a new link. It is one of its own: whoever else holds a token of the old one
     * has no part in what the owner confirms.
     */
    askToLink: ({ _id: _signInId, uid, signedInAt, method, secondFactorProven }: SignIn, newLink: LinkedProvider) =>
      addSignIn({ uid, signedInAt, method, secondFactorProven, newLink, _signInId }),

    signOutEverywhere,

    /** Ends a sign-in with the session that it came from, and with whatever either has begun. */
    signOut: ({ _id, uid, _sessionId }: SignIn) => {
      const ended = new Set([_id, _sessionId]);
      const all = [...store.signIns.where({ uid }), ...store.sessions.where({ uid })] as SignIn[];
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
     * Comes before a guest gets a way in. From then on the account is worth something, and nobody else who holds a token
     * of the guest's has a part in it.
     */
    guestJoins: (uid: string, signIn: SignIn, deviceId: string | null = null) =>
      signOutEverywhere(uid, { signIn, deviceId }),

    /** A lasting session, unless its account has been closed to it meanwhile. */
    addSession: (account: Account, session: Omit<DeviceSession, 'uid'>) => {
      checkCurrent(account);
      store.sessions.add({ ...session, uid: account._id });
      // Whoever signs in looks through them, and devices can be invented.
      const older = store.sessions.where({ uid: account._id }, { newest: true, skip: SESSIONS_KEPT });
      for (const { _id } of older) store.sessions.remove(_id);
    },

    /** A token that stands for an account for a while, until all its sign-ins are ended. */
    grant: (use: TokenUse, { _id, era }: Account, claims: JWTPayload, seconds: number) =>
      tokens.sign(use, { ...claims, sub: _id, era }, seconds),

    /** The account that such a token stands for, and what else it says. */
    granted: async (use: TokenUse, token: string) => {
      const claims = await tokens.read(use, token);
      const account = store.accounts.get(claims?.sub);
      return claims && account && account.era === claims.era ? { account, claims } : null;
    },

    /** Ask it after every pause in what changes how an account is opened: its owner may have set a new password meanwhile. */
    mustBeOpen: ({ _id }: SignIn) => {
      if (!store.signIns.get(_id)) throw new ApiError(401, 'Your sign-in has run out.');
    },

    /** Whether a sign-in still holds that a long connection began with, and owes nothing that was asked for since. */
    isOpen: ({ _id, uid }: SignIn) => {
      const [signIn, account] = [store.signIns.get(_id), store.accounts.get(uid)];
      return Boolean(signIn && account && !owesSecondFactor({ signIn, account }));
    },

    /** Whoever the call's token names; null without a token. A token that is not good any more refuses the call. */
    callerOf: async (request: FastifyRequest): Promise<(Caller & { user: User }) | null> => {
      const { authorization } = request.headers;
      if (!authorization) return null;
      const caller = await callerOfToken(authorization);
      if (!caller) throw new ApiError(401, 'Your sign-in has run out.');
      const language = readerLanguage(request);
      if (language !== (caller.account.language ?? 'en'))
        caller.account = store.accounts.change(caller.account._id, { language });
      return { ...caller, user: store.together(() => userOfAccount(store, caller.account, safe.mark)) };
    },
  };
}

export type Identity = ReturnType<typeof createIdentity>;

/** Everybody may sign in to a sample account. */
export const owesSecondFactor = ({
  account,
  signIn,
}: {
  account: Account;
  signIn: Pick<SignIn, 'secondFactorProven'>;
}) => hasSecondFactor(account) && !isSample(account) && !signIn.secondFactorProven;
