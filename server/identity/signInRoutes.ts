/*
 * Serves the requests by which people sign in, register, reset a password and open, resume or end
 * a session. Handlers take the store and identity from their call and finish slow work, such as
 * proving a code or hashing, before they write in a `store.together` block. Proving a code yields
 * a function, and calling that function uses the code, so a handler can still fail in between
 * without spending it. A login ends either in a login result or in a second-factor challenge.
 */
import { getLocalServerUrl } from '../../kit/address';
import { createCompleteResponseBody, defineApiArea } from '../../kit/area';
import { ApiError, badRequest } from '../../kit/errors';
import { optional, shortText } from '../../kit/shape';
import { findUserByName, normalizeUserName, requireAvailableUserName } from '../users/names';
import { addUser } from '../users/newUser';
import { hashSignInMethods } from '../users/oneTimeRewards';
import { requireUnreservedName } from '../users/reservedNames';
import { findAccountByEmail, hasSecondFactor, normalizeEmailAddress } from './account';
import { describeOtherSignInMethods, findAccountRecovery } from './accountRecovery';
import { checkPasswordGuess, rememberDevice, suggestPasswordReset } from './devices';
import { isRecentSignIn } from './identityConfirmation';
import { signSampleCredential } from './sampleProviders';
import { createSecondFactorChallenge } from './secondFactor';
import { hashPassword, hashRandomSecret, MAX_PASSWORD_LENGTH } from './secrets';
import { createCustomToken, createLoginResult, openDeviceSession } from './sessions';

const MIN_PASSWORD_LENGTH = 6;

/**
 * Both limits are inclusive: six characters pass and five throw. Registration and reset call this
 * before they look at a code, while login doesn't call it at all.
 */
export function checkNewPassword(password: string) {
  if (password.length > MAX_PASSWORD_LENGTH) {
    throw badRequest(`A password can have at most ${MAX_PASSWORD_LENGTH} characters.`);
  }
  if (password.length < MIN_PASSWORD_LENGTH) {
    throw badRequest(`A password needs at least ${MIN_PASSWORD_LENGTH} characters.`);
  }
}

export const signInRoutes = defineApiArea(({ post, delete: remove }) => {
  post(
    'auth/login',
    { access: 'public', body: { usernameOrEmail: shortText, password: shortText, deviceId: optional(shortText) } },
    async ({ body: { usernameOrEmail, password, deviceId }, ...call }) => {
      const { store, identity } = call;
      const named = findUserByName(store, usernameOrEmail);
      // The input may be an address or a name. An account found by address wins; otherwise the
      // user found by name leads to one through its uid.
      const account = findAccountByEmail(store, usernameOrEmail) ?? store.accounts.get(named?.uid);
      // Built even when no account was found, so an unknown name passes through the same guess
      // check and ends in the same 400 as a wrong password. A device id in the body takes
      // precedence over that of the call.
      const claim = { account, named: usernameOrEmail, deviceId: deviceId ?? call.deviceId };
      // The promise is handed over without awaiting it, so that a refusal by the guess check also
      // reaches `suggestPasswordReset`.
      const right = await suggestPasswordReset(checkPasswordGuess(identity.guess, { ...claim, password }));
      if (!account || !right) throw new ApiError(400, 'The username or password is incorrect.');
      // With a second factor, the right password earns only a challenge: returning here keeps
      // `createLoginResult` from running.
      if (hasSecondFactor(account)) {
        return {
          mfaRequired: true,
          ...(await createSecondFactorChallenge(identity, account, { stepUp: false, deviceId })),
        };
      }
      const user = store.users.get(account._userId)?.username ?? account.email;
      return { user, ...(await createLoginResult(call, account, { deviceId })) };
    },
  );

  // The purpose 'address' and the device id of the call must match what registration and
  // auth/sampleProof pass when they prove the code.
  post('auth/sendEmailVerification', { access: 'public', body: { email: shortText } }, ({ body, identity, deviceId }) =>
    identity.codes.send('address', body.email, deviceId),
  );

  post(
    'auth/register',
    {
      access: 'public',
      body: {
        username: shortText,
        email: shortText,
        password: shortText,
        code: shortText,
        termsVersion: optional(shortText),
        deviceId: optional(shortText),
      },
    },
    async ({ body, ...call }) => {
      const { store, identity } = call;
      const username = normalizeUserName(body.username);
      checkNewPassword(body.password);
      requireAvailableUserName(store, username);
      // The code is checked first, because hashing a password is slow.
      const useCode = await identity.codes.prove('address', { ...body, deviceId: call.deviceId });
      const passwordHash = await hashPassword(body.password);
      // Nothing in this callback awaits, so no other request can run between the checks and the
      // writes.
      const { account, user } = store.together(() => {
        // Checked again, because the name may have been taken in the meantime.
        requireAvailableUserName(store, username);
        const email = requireUnusedEmail(call, body.email);
        requireUnreservedName(store, username, hashSignInMethods(identity.safe.mark, { email, providers: [] }));
        // Comes after the checks, so that a name or address taken in the meantime doesn't cost the
        // user their code.
        useCode();
        const account = store.accounts.add({
          email,
          passwordHash,
          providers: [],
          lastSignInAt: new Date().toISOString(),
        });
        // New users get their free credit with their first call.
        const user = addUser(store, account, username, 0);
        if (body.termsVersion) store.users.change(user._id, { termsAcceptance: { version: body.termsVersion } });
        return { account, user };
      });
      return {
        user: { username: user.username },
        ...(await createLoginResult(call, account, { deviceId: body.deviceId })),
      };
    },
  );

  /** The response is the same for every address, so it doesn't reveal who has an account. */
  post('auth/forgotPassword', { access: 'public', body: { email: shortText } }, ({ body: { email }, ...call }) => {
    const page = `${getLocalServerUrl(call.request.server)}/resetPassword?email=${encodeURIComponent(email)}`;
    call.identity.codes.sendReset(email, page, call.deviceId);
    return createCompleteResponseBody({ status: 'success' });
  });

  post(
    'auth/resetPassword',
    { access: 'public', body: { email: shortText, code: shortText, password: shortText } },
    async ({ body, deviceId, ...call }) => {
      const { store, identity, mail } = call;
      checkNewPassword(body.password);
      // A recovery code is tried first, and only if there is none does the code count as a reset
      // code. Either way the result is a function that returns the account, so the steps below are
      // the same.
      const useCode =
        findAccountRecovery(call, body.email, body.code) ?? identity.codes.proveReset(body.email, body.code);
      const passwordHash = await hashPassword(body.password);
      store.together(() => {
        const account = useCode();
        store.accounts.change(account._id, { passwordHash });
        identity.signOutEverywhere(account._id);
        // The user has just proven their identity, so wrong guesses by others must not block this device.
        if (deviceId) rememberDevice(store, account, deviceId);
        // A new password leaves the other ways into the account in place, so the owner is told of
        // them. No mail goes out if there are none or the account has no address.
        const others = describeOtherSignInMethods(account);
        const content = `Your account also has these sign-in methods or second factors: ${others}. Remove anything that isn't yours in the settings.`;
        if (others && account.email) mail.send({ to: account.email, subject: 'Your password was changed', content });
      });
    },
  );

  /** Called by the simulated sign-in window of a provider: users must confirm the address that they enter. */
  post(
    'auth/sampleProof',
    { access: 'public', body: { email: shortText, code: shortText } },
    async ({ body, identity, deviceId }) => {
      // Nothing is left to check after the proof, so the code is used at once.
      const useCode = await identity.codes.prove('address', { ...body, deviceId });
      useCode();
      const email = normalizeEmailAddress(body.email);
      return { proof: signSampleCredential(identity.safe, email, email) };
    },
  );

  post('auth/verifyHuman', { access: 'public', body: { turnstileToken: shortText } }, ({ body }) => {
    if (!body.turnstileToken) throw badRequest('Please complete the security check.');
  });

  /** Creates a long-lived session after signing in with a provider. */
  post('auth/token', { body: { deviceId: shortText } }, async ({ body, ...call }) => {
    const account = call.store.accounts.need(call.user.uid);
    // A stolen token isn't enough to make a device known to the account.
    if (isRecentSignIn(call.signIn)) rememberDevice(call.store, account, body.deviceId);
    // Happens whether or not the device was remembered. Resuming the session later requires the
    // same device id.
    return { session: await openDeviceSession(call, account, body.deviceId, call.signIn) };
  });

  post(
    'auth/session/verify',
    { access: 'public', body: { sessionId: shortText, deviceId: shortText } },
    async ({ body, store, identity }) => {
      // Sessions are stored under a hash of their id, so the id from the client must be hashed
      // before the lookup.
      const session = store.sessions.get(hashRandomSecret(body.sessionId));
      const account = store.accounts.get(session?.uid);
      // A session that expires at this very millisecond is already over, and an unreadable date
      // gives NaN, which also fails the comparison.
      const good = session && session.deviceId === body.deviceId && Date.parse(session.expiresAt) > Date.now();
      if (!account || !good) throw new ApiError(401, 'Your session has expired. Please sign in again.');
      // The second factor counts as proven only if it was for the session, so resuming never
      // raises what a sign-in may do.
      const firebaseToken = await createCustomToken(identity, account, {
        secondFactorProven: session.secondFactorProven,
        session: session._id,
        resumed: true,
      });
      return createCompleteResponseBody({
        data: { firebaseToken },
        user: { username: store.users.get(account._userId)?.username },
      });
    },
  );

  /**
   * The session id alone is enough to end a session, even if the sign-in has expired. A valid sign-in ends too, with
   * everything created from it, so that copied tokens become useless.
   */
  remove('auth/session/:sessionId', { access: 'public' }, async ({ params, store, identity, request }) => {
    // Awaited before the block, whose callback is synchronous. Without a valid caller only the
    // session is removed.
    const caller = await identity.callerOfToken(request.headers.authorization ?? '');
    store.together(() => {
      store.sessions.remove(hashRandomSecret(params.sessionId));
      if (caller) identity.signOut(caller.signIn);
    });
  });
});

/**
 * Returns the normalized address, which is the one to store. Call it in the same synchronous block
 * as the write, as registration does, or another request could take the address in between.
 */
export function requireUnusedEmail({ store }: { store: Parameters<typeof findAccountByEmail>[0] }, email: string) {
  if (findAccountByEmail(store, email)) throw badRequest('This email address is already in use.');
  return normalizeEmailAddress(email);
}
