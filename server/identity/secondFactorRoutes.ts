import type { AuthenticationResponseJSON, RegistrationResponseJSON } from '@simplewebauthn/server';
import { LRUCache } from 'lru-cache';
import { area, type Call } from '../../kit/area';
import { badRequest } from '../../kit/errors';
import { flag, line, optional, record } from '../../kit/shape';
import { requireOwnAccount } from '../users/requireAccount';
import { hasSecondFactor, isSample } from './account';
import { withWayOn } from './devices';
import { isStepUpToken, requireProof, requireStepUp } from './proofs';
import {
  challengeFor,
  confirmedPasskeys,
  confirmPasskey,
  findPasskey,
  keepPasskey,
  newRecoveryCodes,
  passed,
  proveCode,
  readChallenge,
  refusalOfCode,
  removePasskey,
  withoutFactor,
} from './secondFactor';
import { digest } from './secrets';
import { tellOwner } from './takingBack';
import { matchTotp, newTotpSecret, totpAddress, totpCode, totpStep } from './totp';
import type { Passkey } from './types';

const SETUP_MS = 10 * 60_000;

const proof = { stepUpToken: optional(line), currentPassword: optional(line) };
const credential = { credentialId: line };
const assertion = { response: record<AuthenticationResponseJSON>() };

export const secondFactor = area(({ get, post, delete: remove }) => {
  /** Authenticator secrets that were shown but not yet confirmed with a code. */
  const setups = new LRUCache<string, string>({ max: 10_000, ttl: SETUP_MS });

  get('auth/mfa/status', ({ user, store }) => {
    const { totp, passkeys = [], recoveryCodeHashes = [] } = store.accounts.need(user.uid);
    return {
      enrolled: Boolean(totp),
      remainingRecoveryCodes: recoveryCodeHashes.length,
      passkeys: passkeys.map(({ credentialId, name, pending }) => ({ credentialId, name, pending })),
    };
  });

  /** The last code printed for the sample creator, so that the same one isn't printed again. */
  let printed = '';

  post('auth/mfa/step-up', { access: 'unproven' }, ({ user, store, identity, mail }) => {
    const account = store.accounts.need(user.uid);
    const { totp, email = '' } = account;
    if (totp && isSample(account)) {
      // Each code can be used only once, so the next one is printed if the current one was used. Later ones would not
      // be accepted yet.
      const step = Math.max(totpStep(), Math.min(totp.lastStep, totpStep()) + 1);
      const content = totpCode(identity.safe.open(totp.secret), step);
      if (content !== printed) mail.send({ to: email, subject: 'The code of your authenticator', content });
      printed = content;
    }
    return hasSecondFactor(account) ? challengeFor(identity, account, { stepUp: true }) : { enrollmentRequired: true };
  });

  post('auth/mfa/verify', { access: 'public', body: { mfaToken: line, code: line } }, async ({ body, ...call }) => {
    const challenge = await readChallenge(call, body.mfaToken);
    const uid = challenge.account._id;
    const claim = { account: challenge.account, named: uid, deviceId: challenge.deviceId ?? call.deviceId };
    const guess = call.identity.guess('second factor', claim, () => proveCode(call, uid, body.code));
    const proven = await withWayOn(guess, 'secondFactor');
    if (!proven) throw refusalOfCode(call, uid, body.code);
    return { ...(await passed(call, challenge)), ...proven };
  });

  post('auth/mfa/passkey/options', { access: 'public', body: { mfaToken: line } }, async ({ body, ...call }) => {
    const { account } = await readChallenge(call, body.mfaToken);
    return call.identity.passkeys.requestOptions(call.request, digest(body.mfaToken), confirmedPasskeys(account));
  });

  post(
    'auth/mfa/passkey/verify',
    { access: 'public', body: { mfaToken: line, ...assertion } },
    async ({ body, ...call }) => {
      const challenge = await readChallenge(call, body.mfaToken);
      const known = confirmedPasskeys(challenge.account);
      const used = await call.identity.passkeys.prove(call.request, digest(body.mfaToken), known, body.response);
      keepPasskey(call, challenge.account._id, used);
      return passed(call, challenge);
    },
  );

  post('auth/mfa/session', { access: 'unproven', body: { stepUpToken: line } }, async ({ body, ...call }) => {
    const { identity, user, signIn } = call;
    if (!(await isStepUpToken(identity, user.uid, body.stepUpToken))) throw badRequest('Please confirm once more.');
    identity.proveSecondFactor(signIn);
  });

  post('auth/mfa/totp/setup', { body: proof }, async ({ body, ...call }) => {
    requireOwnAccount(call);
    await requireProof(call, body);
    const secret = newTotpSecret();
    setups.set(call.user.uid, secret);
    const { email } = call.store.accounts.need(call.user.uid);
    return { secret, otpauthUri: totpAddress(secret, email ?? call.user.username) };
  });

  post('auth/mfa/totp/activate', { body: { ...proof, code: line } }, async ({ body, ...call }) => {
    await requireProof(call, body);
    const { identity, store, signIn } = call;
    const { uid } = call.user;
    const secret = setups.get(uid);
    if (!secret) throw badRequest('This took too long. Please begin again.');
    if (matchTotp(secret, body.code, 0) === null) throw badRequest('This code is not right.');
    setups.delete(uid);
    return store.together(() => {
      tellOwner(call, 'Your account asks for an authenticator');
      store.accounts.change(uid, { totp: { secret: identity.safe.seal(secret), lastStep: 0 } });
      store.signIns.change(signIn._id, { secondFactorProven: true });
      return { recoveryCodes: newRecoveryCodes(call, uid) };
    });
  });

  post('auth/mfa/totp/disable', { body: proof }, async ({ body, ...call }) => {
    requireOwnAccount(call);
    await requireStepUp(call, body.stepUpToken);
    withoutFactor(call, call.user.uid, () => ({ totp: undefined }));
    return {};
  });

  post('auth/mfa/passkey/register/options', { body: proof }, async ({ body, ...call }) => {
    requireOwnAccount(call);
    await requireProof(call, body);
    return call.identity.passkeys.creationOptions(
      call.request,
      call.store.accounts.need(call.user.uid),
      call.user.username,
    );
  });

  post(
    'auth/mfa/passkey/register/verify',
    { body: { ...proof, response: record<RegistrationResponseJSON>(), name: line, confirm: optional(flag) } },
    async ({ body, ...call }) => {
      await requireProof(call, body);
      const { uid } = call.user;
      const passkey = await call.identity.passkeys.create(call.request, uid, body.response, body.name.slice(0, 80));
      if (!body.confirm) return accept(call, passkey);
      keepPasskey(call, uid, passkey);
      return { confirmationRequired: true, credentialId: passkey.credentialId };
    },
  );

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
      const waiting = [findPasskey(call, uid, body.credentialId)];
      const used = await call.identity.passkeys.prove(call.request, `confirm ${uid}`, waiting, body.response);
      return accept(call, used);
    },
  );

  post('auth/mfa/passkey/register/confirm/abandon', { body: credential }, ({ body, ...call }) => {
    const { uid } = call.user;
    if (findPasskey(call, uid, body.credentialId).pending) removePasskey(call, uid, body.credentialId);
  });

  remove('auth/mfa/passkey/:credentialId', { body: proof }, async ({ params, body, request, ...call }) => {
    const header = request.headers['x-step-up-token'];
    await requireStepUp(call, body.stepUpToken ?? (typeof header === 'string' ? header : undefined));
    removePasskey(call, call.user.uid, params.credentialId);
  });
});

/** Activates the passkey, which also counts as the second factor of this sign-in. */
const accept = (call: Pick<Call, 'store' | 'identity' | 'mail' | 'request' | 'user' | 'signIn'>, passkey: Passkey) =>
  call.store.together(() => {
    tellOwner(call, 'Your account has a new passkey');
    call.store.signIns.change(call.signIn._id, { secondFactorProven: true });
    return confirmPasskey(call, call.user.uid, passkey);
  });
