import { addressOf } from '../../kit/address';
import { answer, area } from '../../kit/area';
import { ApiError, badRequest } from '../../kit/errors';
import { line, optional } from '../../kit/shape';
import { marksOf } from '../users/given';
import { checkNotKept } from '../users/leftNames';
import { checkFree, readName, userByName } from '../users/names';
import { addUser } from '../users/newUser';
import { accountByEmail, emailKey, hasSecondFactor } from './account';
import { knowsPassword, rememberDevice, withWayOn } from './devices';
import { isRecent } from './proofs';
import { proofFor } from './sampleProviders';
import { challengeFor } from './secondFactor';
import { digest, hashPassword, LONGEST_PASSWORD } from './secrets';
import { customToken, loginResult, openSession } from './sessions';
import { otherWays, takingBack } from './takingBack';

const MIN_PASSWORD_LENGTH = 6;

export function checkNewPassword(password: string) {
  if (password.length > LONGEST_PASSWORD) {
    throw badRequest(`A password has at most ${LONGEST_PASSWORD} characters.`);
  }
  if (password.length < MIN_PASSWORD_LENGTH) {
    throw badRequest(`A password needs at least ${MIN_PASSWORD_LENGTH} characters.`);
  }
}

export const signIn = area(({ post, delete: remove }) => {
  post(
    'auth/login',
    { access: 'public', body: { usernameOrEmail: line, password: line, deviceId: optional(line) } },
    async ({ body: { usernameOrEmail, password, deviceId }, ...call }) => {
      const { store, identity } = call;
      const named = userByName(store, usernameOrEmail);
      const account = accountByEmail(store, usernameOrEmail) ?? store.accounts.get(named?.uid);
      const claim = { account, named: usernameOrEmail, deviceId: deviceId ?? call.deviceId };
      const right = await withWayOn(knowsPassword(identity.guess, { ...claim, password }));
      if (!account || !right) throw new ApiError(400, 'The name or the password is not right.');
      if (hasSecondFactor(account)) {
        return { mfaRequired: true, ...(await challengeFor(identity, account, { stepUp: false, deviceId })) };
      }
      const user = store.users.get(account._userId)?.username ?? account.email;
      return { user, ...(await loginResult(call, account, { deviceId })) };
    },
  );

  post('auth/sendEmailVerification', { access: 'public', body: { email: line } }, ({ body, identity, deviceId }) =>
    identity.codes.send('address', body.email, deviceId),
  );

  post(
    'auth/register',
    {
      access: 'public',
      body: {
        username: line,
        email: line,
        password: line,
        code: line,
        termsVersion: optional(line),
        deviceId: optional(line),
      },
    },
    async ({ body, ...call }) => {
      const { store, identity } = call;
      const username = readName(body.username);
      checkNewPassword(body.password);
      checkFree(store, username);
      // The code is checked first, because hashing a password is slow.
      const useCode = await identity.codes.prove('address', { ...body, deviceId: call.deviceId });
      const passwordHash = await hashPassword(body.password);
      const { account, user } = store.together(() => {
        // Checked again, because the name may have been taken in the meantime.
        checkFree(store, username);
        const email = freeAddress(call, body.email);
        checkNotKept(store, username, marksOf(identity.safe.mark, { email, providers: [] }));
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
      return { user: { username: user.username }, ...(await loginResult(call, account, { deviceId: body.deviceId })) };
    },
  );

  /** The answer is the same for every address, so it doesn't reveal who has an account. */
  post('auth/forgotPassword', { access: 'public', body: { email: line } }, ({ body: { email }, ...call }) => {
    const page = `${addressOf(call.request.server)}/resetPassword?email=${encodeURIComponent(email)}`;
    call.identity.codes.sendReset(email, page, call.deviceId);
    return answer({ status: 'success' });
  });

  post(
    'auth/resetPassword',
    { access: 'public', body: { email: line, code: line, password: line } },
    async ({ body, deviceId, ...call }) => {
      const { store, identity, mail } = call;
      checkNewPassword(body.password);
      const useCode = takingBack(call, body.email, body.code) ?? identity.codes.proveReset(body.email, body.code);
      const passwordHash = await hashPassword(body.password);
      store.together(() => {
        const account = useCode();
        store.accounts.change(account._id, { passwordHash });
        identity.signOutEverywhere(account._id);
        // The user has just proven their identity, so wrong guesses by others must not block this device.
        if (deviceId) rememberDevice(store, account, deviceId);
        const others = otherWays(account);
        const content = `Your account also knows ${others}. What isn't yours can be taken out in the settings.`;
        if (others && account.email) mail.send({ to: account.email, subject: 'Your password is new', content });
      });
    },
  );

  /** Called by the simulated sign-in window of a provider: users must confirm the address that they enter. */
  post(
    'auth/sampleProof',
    { access: 'public', body: { email: line, code: line } },
    async ({ body, identity, deviceId }) => {
      const useCode = await identity.codes.prove('address', { ...body, deviceId });
      useCode();
      const email = emailKey(body.email);
      return { proof: proofFor(identity.safe, email, email) };
    },
  );

  post('auth/verifyHuman', { access: 'public', body: { turnstileToken: line } }, ({ body }) => {
    if (!body.turnstileToken) throw badRequest('The check is not complete.');
  });

  /** Creates a long-lived session after signing in with a provider. */
  post('auth/token', { body: { deviceId: line } }, async ({ body, ...call }) => {
    const account = call.store.accounts.need(call.user.uid);
    // A stolen token isn't enough to make a device known to the account.
    if (isRecent(call.signIn)) rememberDevice(call.store, account, body.deviceId);
    return { session: await openSession(call, account, body.deviceId, call.signIn) };
  });

  post(
    'auth/session/verify',
    { access: 'public', body: { sessionId: line, deviceId: line } },
    async ({ body, store, identity }) => {
      const session = store.sessions.get(digest(body.sessionId));
      const account = store.accounts.get(session?.uid);
      const good = session && session.deviceId === body.deviceId && Date.parse(session.expiresAt) > Date.now();
      if (!account || !good) throw new ApiError(401, 'This session has ended.');
      const firebaseToken = await customToken(identity, account, {
        secondFactorProven: session.secondFactorProven,
        session: session._id,
        resumed: true,
      });
      return answer({ data: { firebaseToken }, user: { username: store.users.get(account._userId)?.username } });
    },
  );

  /**
   * The session id alone is enough to end a session, even if the sign-in has expired. A valid sign-in ends too, with
   * everything created from it, so that copied tokens become useless.
   */
  remove('auth/session/:sessionId', { access: 'public' }, async ({ params, store, identity, request }) => {
    const caller = await identity.callerOfToken(request.headers.authorization ?? '');
    store.together(() => {
      store.sessions.remove(digest(params.sessionId));
      if (caller) identity.signOut(caller.signIn);
    });
  });
});

/** The normalized address; rejects the call if it already has an account. */
export function freeAddress({ store }: { store: Parameters<typeof accountByEmail>[0] }, email: string) {
  if (accountByEmail(store, email)) throw badRequest('This e-mail is already in use.');
  return emailKey(email);
}
