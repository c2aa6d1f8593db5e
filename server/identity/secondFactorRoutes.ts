/*
 * Defines the routes for setting up, using and removing second factors. To use one, the client
 * gets a challenge token and answers it with a code, or fetches passkey options and sends the
 * signed response. Setup takes at least two calls, with a secret or challenge waiting in memory
 * between them, and the account gets a usable factor only at the end. The routes check access and
 * proofs, then leave the account's rules to the functions in `secondFactor`.
 */
import type { AuthenticationResponseJSON, RegistrationResponseJSON } from '@simplewebauthn/server';
import { LRUCache } from 'lru-cache';
import { type Call, defineApiArea } from '../../kit/area';
import { badRequest } from '../../kit/errors';
import { flag, optional, shortText, uncheckedObject } from '../../kit/shape';
import { requireUnsharedAccount } from '../users/requireAccount';
import { hasSecondFactor, isSampleAccount } from './account';
import { warnOwnerOfSignInMethodChange } from './accountRecovery';
import { suggestPasswordReset } from './devices';
import { isStepUpToken, requireIdentityProof, requireStepUp } from './identityConfirmation';
import {
  completeSecondFactorChallenge,
  confirmPasskey,
  createSecondFactorChallenge,
  explainRejectedCode,
  findPasskey,
  listConfirmedPasskeys,
  readSecondFactorChallenge,
  redeemSecondFactorCode,
  removePasskey,
  removeSecondFactor,
  replaceRecoveryCodes,
  savePasskey,
} from './secondFactor';
import { hashRandomSecret } from './secrets';
import { computeTotpCode, createTotpSecret, createTotpUrl, findMatchingTotpStep, getTotpTimeStep } from './totp';
import type { Passkey } from './types';

/**
 * How long a new authenticator secret waits for its first code: ten minutes, in milliseconds as
 * the cache expects.
 */
const SETUP_MS = 10 * 60_000;

/**
 * Both fields are optional in the body because the account determines which one is needed; the
 * proof checks inside the routes decide that.
 */
const proof = { stepUpToken: optional(shortText), currentPassword: optional(shortText) };
const credential = { credentialId: shortText };
/**
 * The shape check doesn't look inside the response. The passkey service limits its length, and
 * SimpleWebAuthn checks its content.
 */
const assertion = { response: uncheckedObject<AuthenticationResponseJSON>() };

export const secondFactorRoutes = defineApiArea(({ get, post, delete: remove }) => {
  // Secrets are kept by user ID and outside the account, so an abandoned setup changes nothing
  // there. Starting again replaces the secret, and codes from the earlier one no longer fit.
  const unconfirmedTotpSecrets = new LRUCache<string, string>({ max: 10_000, ttl: SETUP_MS });

  // `enrolled` refers to the authenticator app alone, so it is false for an account that has only
  // passkeys. Pending passkeys are listed too, with their flag.
  get('auth/mfa/status', ({ user, store }) => {
    const { totp, passkeys = [], recoveryCodeHashes = [] } = store.accounts.need(user.uid);
    return {
      enrolled: Boolean(totp),
      remainingRecoveryCodes: recoveryCodeHashes.length,
      passkeys: passkeys.map(({ credentialId, name, pending }) => ({ credentialId, name, pending })),
    };
  });

  // Prevents the same code from being sent again when several step-ups start within one time step.
  let lastPrintedCode = '';

  post('auth/mfa/step-up', { access: 'unproven' }, ({ user, store, identity, mail }) => {
    const account = store.accounts.need(user.uid);
    const { totp, email = '' } = account;
    if (totp && isSampleAccount(account)) {
      // Each code can be used only once, so the next one is printed if the current one was used. Later ones would not
      // be accepted yet.
      const step = Math.max(getTotpTimeStep(), Math.min(totp.lastStep, getTotpTimeStep()) + 1);
      // If the current time step is 100, a `lastStep` of 98 gives max(100, 99) = 100, the current
      // code. A `lastStep` of 100 gives 101, the next code, and 101 gives 101 as well, because the
      // inner minimum stops at 100.
      const content = computeTotpCode(identity.safe.open(totp.secret), step);
      if (content !== lastPrintedCode) mail.send({ to: email, subject: 'Your authenticator code', content });
      lastPrintedCode = content;
    }
    return hasSecondFactor(account)
      ? createSecondFactorChallenge(identity, account, { stepUp: true })
      : { enrollmentRequired: true };
  });

  post(
    'auth/mfa/verify',
    { access: 'public', body: { mfaToken: shortText, code: shortText } },
    async ({ body, ...call }) => {
      const challenge = await readSecondFactorChallenge(call, body.mfaToken);
      const uid = challenge.account._id;
      // The device named in the challenge takes precedence over the one that sends this request.
      const claim = { account: challenge.account, named: uid, deviceId: challenge.deviceId ?? call.deviceId };
      // The code is redeemed inside the callback and not beforehand, so that `guess` controls the
      // attempt.
      const guess = call.identity.guess('second factor', claim, () => redeemSecondFactorCode(call, uid, body.code));
      const proven = await suggestPasswordReset(guess, 'secondFactor');
      // A correct authenticator code gives an empty object, which is truthy; only the null of a
      // wrong code gets here.
      if (!proven) throw explainRejectedCode(call, uid, body.code);
      // After a recovery code, the response also says how many are left.
      return { ...(await completeSecondFactorChallenge(call, challenge)), ...proven };
    },
  );

  // The hash of the challenge token names the ceremony, so the response must come back with the
  // same token. Pending passkeys aren't offered.
  post('auth/mfa/passkey/options', { access: 'public', body: { mfaToken: shortText } }, async ({ body, ...call }) => {
    const { account } = await readSecondFactorChallenge(call, body.mfaToken);
    return call.identity.passkeys.requestOptions(
      call.request,
      hashRandomSecret(body.mfaToken),
      listConfirmedPasskeys(account),
    );
  });

  post(
    'auth/mfa/passkey/verify',
    { access: 'public', body: { mfaToken: shortText, ...assertion } },
    async ({ body, ...call }) => {
      const challenge = await readSecondFactorChallenge(call, body.mfaToken);
      const known = listConfirmedPasskeys(challenge.account);
      const used = await call.identity.passkeys.prove(
        call.request,
        hashRandomSecret(body.mfaToken),
        known,
        body.response,
      );
      // Saves the new counter, so that the next use is compared with this one.
      savePasskey(call, challenge.account._id, used);
      return completeSecondFactorChallenge(call, challenge);
    },
  );

  // Marks the existing sign-in as proven, using a token from a completed step-up. No new session
  // is created.
  post('auth/mfa/session', { access: 'unproven', body: { stepUpToken: shortText } }, async ({ body, ...call }) => {
    const { identity, user, signIn } = call;
    if (!(await isStepUpToken(identity, user.uid, body.stepUpToken)))
      throw badRequest('Please confirm your identity again.');
    identity.proveSecondFactor(signIn);
  });

  post('auth/mfa/totp/setup', { body: proof }, async ({ body, ...call }) => {
    requireUnsharedAccount(call);
    await requireIdentityProof(call, body);
    const secret = createTotpSecret();
    unconfirmedTotpSecrets.set(call.user.uid, secret);
    const { email } = call.store.accounts.need(call.user.uid);
    // The label in the authenticator app is the e-mail address, or the username for an account
    // without one.
    return { secret, otpauthUri: createTotpUrl(secret, email ?? call.user.username) };
  });

  post('auth/mfa/totp/activate', { body: { ...proof, code: shortText } }, async ({ body, ...call }) => {
    // Setup and activation are separate requests, so the proof is checked in both.
    await requireIdentityProof(call, body);
    const { identity, store, signIn } = call;
    const { uid } = call.user;
    const secret = unconfirmedTotpSecrets.get(uid);
    if (!secret) throw badRequest('This took too long. Please start again.');
    // A wrong code leaves the secret in the cache, and the user can try again until it expires. It
    // is deleted only after a match.
    if (findMatchingTotpStep(secret, body.code, 0) === null) throw badRequest('This code is incorrect.');
    unconfirmedTotpSecrets.delete(uid);
    return store.together(() => {
      warnOwnerOfSignInMethodChange(call, 'Your account has a new authenticator app');
      store.accounts.change(uid, { totp: { secret: identity.safe.seal(secret), lastStep: 0 } });
      // The owner has just entered a code from the app, so this sign-in counts as proven.
      store.signIns.change(signIn._id, { secondFactorProven: true });
      // Always creates a new set, unlike `confirmPasskey`: codes that came with an earlier passkey
      // stop working.
      return { recoveryCodes: replaceRecoveryCodes(call, uid) };
    });
  });

  post('auth/mfa/totp/disable', { body: proof }, async ({ body, ...call }) => {
    requireUnsharedAccount(call);
    await requireStepUp(call, body.stepUpToken);
    // If a confirmed passkey remains, `removeSecondFactor` keeps the recovery codes.
    removeSecondFactor(call, call.user.uid, () => ({ totp: undefined }));
    return {};
  });

  post('auth/mfa/passkey/register/options', { body: proof }, async ({ body, ...call }) => {
    requireUnsharedAccount(call);
    await requireIdentityProof(call, body);
    return call.identity.passkeys.creationOptions(
      call.request,
      call.store.accounts.need(call.user.uid),
      call.user.username,
    );
  });

  post(
    'auth/mfa/passkey/register/verify',
    {
      body: {
        ...proof,
        response: uncheckedObject<RegistrationResponseJSON>(),
        name: shortText,
        confirm: optional(flag),
      },
    },
    async ({ body, ...call }) => {
      await requireIdentityProof(call, body);
      const { uid } = call.user;
      // Longer names are cut to 80 characters, not rejected.
      const passkey = await call.identity.passkeys.create(call.request, uid, body.response, body.name.slice(0, 80));
      // Without `confirm` the passkey is active at once. With it, the passkey is saved as pending,
      // and the client has to use it once through the two confirm routes below.
      if (!body.confirm) return activatePasskey(call, passkey);
      savePasskey(call, uid, passkey);
      return { confirmationRequired: true, credentialId: passkey.credentialId };
    },
  );

  // Offers just the one passkey that is to be confirmed. The ceremony name contains the user ID,
  // so a later request for another passkey replaces this challenge.
  post('auth/mfa/passkey/register/confirm/options', { body: credential }, ({ body, ...call }) => {
    const { uid } = call.user;
    return call.identity.passkeys.requestOptions(call.request, `confirm ${uid}`, [
      findPasskey(call, uid, body.credentialId),
    ]);
  });

  post(
    'auth/mfa/passkey/register/confirm/verify',
    { body: { ...credential, ...assertion } },
    async ({ body, ...call }) => {
      const { uid } = call.user;
      // The list has a single entry, so a response from another passkey of the same user is
      // refused.
      const waiting = [findPasskey(call, uid, body.credentialId)];
      const used = await call.identity.passkeys.prove(call.request, `confirm ${uid}`, waiting, body.response);
      // `used` carries the new counter but is still pending; activating it clears the flag and
      // saves both.
      return activatePasskey(call, used);
    },
  );

  post('auth/mfa/passkey/register/confirm/abandon', { body: credential }, ({ body, ...call }) => {
    const { uid } = call.user;
    // This route asks for no proof, so it may only remove passkeys that are still pending. A
    // confirmed one is left as it is, without an error.
    if (findPasskey(call, uid, body.credentialId).pending) removePasskey(call, uid, body.credentialId);
  });

  remove('auth/mfa/passkey/:credentialId', { body: proof }, async ({ params, body, request, ...call }) => {
    // The token may also come in a header, since not every client sends a body with DELETE. The
    // body takes precedence, and the type check excludes a header given as a list.
    const header = request.headers['x-step-up-token'];
    await requireStepUp(call, body.stepUpToken ?? (typeof header === 'string' ? header : undefined));
    removePasskey(call, call.user.uid, params.credentialId);
  });
});

/**
 * Both ways of registering end here: the owner is warned, the current sign-in counts as proven,
 * and the passkey is saved as confirmed. The result contains recovery codes if the account had
 * none. `confirmPasskey` calls `together` again inside this one, so the store has to allow
 * nesting.
 */
const activatePasskey = (
  call: Pick<Call, 'store' | 'identity' | 'mail' | 'request' | 'user' | 'signIn'>,
  passkey: Passkey,
) =>
  call.store.together(() => {
    warnOwnerOfSignInMethodChange(call, 'Your account has a new passkey');
    call.store.signIns.change(call.signIn._id, { secondFactorProven: true });
    return confirmPasskey(call, call.user.uid, passkey);
  });
