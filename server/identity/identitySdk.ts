/*
 * Answers the identity SDK's HTTP calls from the application's own store. A request to an
 * `accounts:` route is reduced to its known fields and handed to the entry of `roads` with that
 * name. That entry checks the caller's token or credential, changes the store where needed, and
 * mostly ends in `signedIn`, which issues new tokens. The separate token route exchanges a refresh
 * token for new tokens. Whatever fails on the way is thrown, and one error handler turns it into
 * the reply that the SDK understands.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { MAX_ANONYMOUS_BODY_BYTES as bodyLimit } from '../../kit/area';
import { ApiError } from '../../kit/errors';
import { parseFormBody } from '../../kit/form';
import { flag, list, optional, readInputFields, shortText, textUpTo } from '../../kit/shape';
import { table } from '../../kit/table';
import type { Store } from '../collections';
import {
  findAccountByEmail,
  findAccountByProvider,
  findProviderLinkError,
  hasSecondFactor,
  isGuestAccount,
  link,
  normalizeEmailAddress,
} from './account';
import { checkPasswordGuess } from './devices';
import { type AuthenticatedCaller, type IdentityService, needsSecondFactor } from './identity';
import { isRecentSignIn } from './identityConfirmation';
import { saveGuestActivity } from './inactiveGuests';
import { readSampleCredential } from './sampleProviders';
import { exchangeCustomToken } from './sessions';
import type { Account, LinkedProvider } from './types';

/** An error with a message that the identity SDK converts into its own error codes. */
class Refusal extends Error {}

const words = optional(textUpTo(bodyLimit));
/**
 * One shape serves all roads, so every field is optional and each road must cope with missing
 * ones: `String(undefined)` becomes the text 'undefined', which is then looked up like any other
 * input.
 */
const shape = {
  email: words,
  password: words,
  idToken: words,
  token: words,
  refresh_token: words,
  postBody: words,
  requestUri: words,
  autoCreate: optional(flag),
  deleteProvider: optional(list(shortText)),
};
type Sent = { [K in keyof typeof shape]?: ReturnType<(typeof shape)[K]> };

/** Returns the request body and frees its memory, because clients that guess passwords may wait for half a minute. */
function sentIn(request: FastifyRequest): Sent {
  const sent = readInputFields(shape, (request.body ?? {}) as Record<string, unknown>);
  // A second call for the same request would find no fields, so read the body once and pass the
  // result on.
  request.body = undefined;
  return sent;
}

interface Services {
  store: Store;
  identity: IdentityService;
}

/**
 * Replaces the online service that the identity SDK calls. Accounts with an e-mail address are created and changed only
 * through the application's own calls, which check the address first, so the SDK's calls for that are disabled.
 */
export function serveIdentitySdkCalls(app: FastifyInstance, services: Services) {
  const { identity, store } = services;

  app.register(async routes => {
    // Fastify doesn't parse form bodies by itself and would reject them with status 415. The
    // parser is added to `routes`, not `app`, so it applies only inside this plugin.
    routes.addContentTypeParser(
      'application/x-www-form-urlencoded',
      { parseAs: 'string' },
      async (_: unknown, body: string) => Object.fromEntries(parseFormBody(body)),
    );
    routes.setErrorHandler((error, _request, reply) => {
      const message = error instanceof Refusal ? error.message : messageOf(error);
      return reply.code(400).send({ error: { code: 400, message, errors: [{ message, reason: 'invalid' }] } });
    });

    for (const [name, answer] of Object.entries(roads)) {
      // The double colon is Fastify's way to write a literal colon; a single one would begin a
      // path parameter. The entry `signUp` is thus reached at `accounts:signUp`.
      routes.post(`/identitytoolkit.googleapis.com/v1/accounts::${name}`, { bodyLimit }, async request =>
        answer(sentIn(request), services),
      );
    }

    routes.post('/securetoken.googleapis.com/v1/token', { bodyLimit }, async request => {
      const { refresh_token: token = '' } = sentIn(request);
      const caller = await identity.callerOfToken(token, 'refresh');
      if (!caller) throw new Refusal('TOKEN_EXPIRED');
      // ID tokens last an hour, so a client in use keeps coming back here. That makes this a good
      // place to note that a guest is still active.
      saveGuestActivity(store, caller.account, caller.signIn);
      const { idToken, refreshToken, expiresIn } = await identity.tokensFor(caller);
      const uid = caller.account._id;
      return {
        id_token: idToken,
        access_token: idToken,
        refresh_token: refreshToken,
        expires_in: expiresIn,
        token_type: 'Bearer',
        user_id: uid,
        project_id: 'veskara-local',
      };
    });
  });
}

function messageOf(error: unknown) {
  if (error instanceof ApiError && error.status === 429) return `TOO_MANY_ATTEMPTS_TRY_LATER : ${error.message}`;
  // Invalid requests aren't logged, because any caller could fill the log with them.
  const { statusCode = 500, status = statusCode } = error as { statusCode?: number; status?: number };
  // An error without any status counts as 500 and is logged. A body over the limit has status code
  // 413 and isn't.
  if (status >= 500) console.error('The identity service failed:', error);
  return 'INTERNAL_ERROR';
}

const roads: Record<string, (sent: Sent, services: Services) => Promise<object>> = table({
  signUp: async (sent, { store, identity }) => {
    // Only guests may begin here. The SDK sends these fields to create an account with a password
    // or to add one to a guest.
    if (sent.email || sent.password || sent.idToken) throw new Refusal('OPERATION_NOT_ALLOWED');
    const caller = store.together(() => identity.signIn(newAccount(store), 'anonymous'));
    return signedIn(identity, caller);
  },

  signInWithCustomToken: async ({ token }, services) => {
    const caller = await exchangeCustomToken(services, String(token));
    if (!caller) throw new Refusal('INVALID_CUSTOM_TOKEN');
    return signedIn(services.identity, caller);
  },

  signInWithPassword: async ({ email, password }, { store, identity }) => {
    const account = findAccountByEmail(store, String(email));
    const right = await checkPasswordGuess(identity.guess, {
      account,
      named: String(email),
      password: String(password),
    });
    // An unknown address and a wrong password get the same answer, and the guess is checked before
    // this line in both cases. Returning early for an unknown address would reveal which addresses
    // have accounts.
    if (!account || !right) throw new Refusal('INVALID_LOGIN_CREDENTIALS');
    // The password check is awaited, so all sign-ins may have been ended meanwhile.
    // `identity.signIn` compares the `era` of the account read before the check with the stored
    // one and throws if they differ.
    return { email: account.email, ...(await signedIn(identity, identity.signIn(account, 'password'))) };
  },

  signInWithIdp: async ({ postBody, requestUri, idToken, autoCreate }, services) => {
    const { store, identity } = services;
    /** The credential is in the body, or in the URL to which the sign-in window redirected. */
    const shown = readSampleCredential(String(postBody || requestUri).replace(/^[^?]*\?/, ''), identity.safe);
    if (!shown) throw new Refusal('INVALID_IDP_RESPONSE : Only sample accounts can be used on this server.');
    // A credential without a time counts as infinitely new, so the comparison with `eraBegan`
    // below never refuses it. Taking `shownAt` out here also keeps it from being stored with the
    // linked provider.
    const { shownAt = Number.POSITIVE_INFINITY, ...credential } = shown;
    const described = describe(credential);
    const caller = idToken ? await callerOf(idToken, services) : undefined;
    // Noted before the link is checked, so the address counts as confirmed for this user even if
    // linking is then refused.
    if (caller && credential.email)
      identity.named.set(`${caller.account._id} ${normalizeEmailAddress(credential.email)}`, true);
    const owner = findAccountByProvider(store, credential);

    if (caller) {
      const { _id: uid } = caller.account;
      const errorMessage = findProviderLinkError(store, uid, credential);
      // Returned instead of thrown: the reply succeeds and still describes the credential, but
      // carries no tokens.
      if (errorMessage) return { ...described, errorMessage };
      // A provider that is already linked, or a guest without a second factor, needs no further
      // confirmation. For a user with a password who adds a new provider, `isFree` is false: the
      // account stays as it is, and the new sign-in carries the credential until it is confirmed.
      const isFree = owner || (isGuestAccount(caller.account) && !hasSecondFactor(caller.account));
      // Must come before `link`, whose result then includes the raised `era`. The guest's current
      // sign-in is spared, so the tokens returned below keep working.
      if (isFree && isGuestAccount(caller.account)) identity.guestJoins(uid, caller.signIn);
      const linked = isFree
        ? { ...caller, account: link(store, uid, credential) }
        : { ...caller, signIn: identity.askToLink(caller.signIn, credential) };
      return { ...described, ...(await signedIn(identity, linked)) };
    }

    // After all sign-ins of an account were ended, older tokens of its providers are no longer accepted.
    if (owner && shownAt < (owner.eraBegan ?? 0)) throw new Refusal('INVALID_IDP_RESPONSE : Please sign in again.');
    if (owner) return { ...described, ...(await signedIn(identity, identity.signIn(owner, credential.providerId))) };
    /**
     * Users who confirm their identity again must not get a new account. With this error, the SDK reports a wrong
     * account and keeps the user signed in.
     */
    if (autoCreate === false) throw new Refusal('EMAIL_NOT_FOUND');
    const namesake = credential.email && findAccountByEmail(store, credential.email);
    // The address belongs to an account that this provider isn't linked to. No tokens are issued,
    // so the provider alone doesn't open that account.
    if (namesake) return { ...described, needConfirmation: true };
    const begun = store.together(() =>
      identity.signIn(link(store, newAccount(store)._id, credential), credential.providerId),
    );
    return { ...described, isNewUser: true, ...(await signedIn(identity, begun)) };
  },

  lookup: async ({ idToken }, services) => {
    // The SDK loads the account right after a sign-in, before the user can have entered a second
    // factor, so unproven sign-ins are let through here.
    const { account } = await callerOf(idToken, services, { evenUnproven: true });
    return { users: [accountInfo(account)] };
  },

  update: async ({ idToken, deleteProvider, ...rest }, services) => {
    if (!Array.isArray(deleteProvider) || rest.email || rest.password) throw new Refusal('OPERATION_NOT_ALLOWED');
    const { store, identity } = services;
    const caller = await callerOf(idToken, services);
    // Accounts with a password or a second factor must confirm this change with it, which only the application's own
    // call supports.
    const hasMore = caller.account.passwordHash || hasSecondFactor(caller.account);
    // A sign-in from six minutes ago is too old, since the limit is five. Continuing a session
    // doesn't count as recent at all.
    if (hasMore || !isRecentSignIn(caller.signIn)) throw new Refusal('CREDENTIAL_TOO_OLD_LOGIN_AGAIN');
    const providers = caller.account.providers.filter(({ providerId }) => !deleteProvider.includes(providerId));
    // Removing one of two providers works; removing the last one would leave no way to sign in.
    if (!providers.length && !caller.account.passwordHash) throw new Refusal('OPERATION_NOT_ALLOWED');
    // Other sign-ins may have used the removed provider.
    identity.signOutEverywhere(caller.account._id, { signIn: caller.signIn, deviceId: null });
    // Don't put an `await` between `callerOf` and this line: the new list replaces the stored one,
    // so a provider linked in the meantime would be lost.
    const account = store.accounts.change(caller.account._id, { providers });
    return { ...accountInfo(account), ...(await signedIn(identity, { ...caller, account })) };
  },
});

async function callerOf(
  idToken: string | undefined,
  { identity }: Services,
  { evenUnproven = false } = {},
): Promise<AuthenticatedCaller> {
  const caller = await identity.callerOfToken(String(idToken));
  if (!caller) throw new Refusal('INVALID_ID_TOKEN');
  // Unless a road opts out, a sign-in that still lacks its second factor is refused although its
  // token is valid.
  if (!evenUnproven && needsSecondFactor(caller)) throw new Refusal('CREDENTIAL_TOO_OLD_LOGIN_AGAIN');
  return caller;
}

/**
 * The time is provisional, because `identity.signIn` sets it again.
 */
const newAccount = (store: Store) => store.accounts.add({ providers: [], lastSignInAt: new Date().toISOString() });

const signedIn = async (identity: IdentityService, caller: AuthenticatedCaller) => ({
  localId: caller.account._id,
  ...(await identity.tokensFor(caller)),
});

const describe = ({ providerId, rawId, email, displayName }: LinkedProvider) => ({
  providerId,
  rawId,
  federatedId: rawId,
  email,
  emailVerified: Boolean(email),
  displayName,
  rawUserInfo: JSON.stringify({ id: rawId, email, name: displayName }),
});

function accountInfo({ _id, email, passwordHash, providers, createdAt, lastSignInAt }: Account) {
  // The SDK expects times as text in milliseconds: one minute after the epoch becomes '60000'.
  const milliseconds = (time: string) => String(Date.parse(time));
  return {
    localId: _id,
    email,
    emailVerified: Boolean(email),
    displayName: providers[0]?.displayName,
    /** The SDK only checks whether a value exists; without one, it treats the account as a guest's. */
    passwordHash: passwordHash && 'set',
    providerUserInfo: [
      ...(passwordHash ? [{ providerId: 'password', rawId: email, federatedId: email, email }] : []),
      ...providers.map(describe),
    ],
    createdAt: milliseconds(createdAt!),
    lastLoginAt: milliseconds(lastSignInAt),
  };
}
