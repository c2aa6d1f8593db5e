/*
 * Holds the rules for second factors: challenges, one-time codes, recovery codes and the passkeys
 * in an account. A challenge travels as a token between requests; once the caller has checked a
 * code or passkey, completing the challenge gives either a login or a step-up token. Lasting state
 * is in the account records. Recovery codes come with a second factor and are deleted with the
 * last one.
 */
import { badRequest, createErrorWithDialogCode, notFound } from '../../kit/errors';
import type { Store } from '../collections';
import { hasSecondFactor } from './account';
import type { IdentityService } from './identity';
import { stepUpToken } from './identityConfirmation';
import { createRecoveryCode, normalizeRecoveryCode } from './secrets';
import { createLoginResult } from './sessions';
import { findMatchingTotpStep } from './totp';
import type { Account, Passkey } from './types';

const CHALLENGE_SECONDS = 10 * 60;
const RECOVERY_CODES = 10;

interface Services {
  store: Store;
  identity: IdentityService;
}

interface Challenge {
  account: Account;
  /** True to confirm an operation, false to sign in. */
  stepUp: boolean;
  deviceId?: string;
}

/**
 * A passkey without the `pending` field counts as confirmed. Pending ones can't be used as a
 * second factor yet.
 */
export const listConfirmedPasskeys = ({ passkeys = [] }: Account) => passkeys.filter(({ pending }) => !pending);

/**
 * The purpose becomes part of the token's claims, where `readSecondFactorChallenge` finds it
 * again. `methods` tells the client what to offer: an account with an authenticator app and one
 * pending passkey gets only `totp`.
 */
export async function createSecondFactorChallenge(
  { grant }: IdentityService,
  account: Account,
  purpose: Omit<Challenge, 'account'>,
) {
  return {
    mfaToken: await grant('challenge', account, { ...purpose }, CHALLENGE_SECONDS),
    methods: [...(account.totp ? ['totp'] : []), ...(listConfirmedPasskeys(account).length ? ['passkey'] : [])],
  };
}

/**
 * Reading doesn't use the token up: the passkey routes read the same one for the options and again
 * for the answer.
 */
export async function readSecondFactorChallenge({ identity }: Services, mfaToken: string): Promise<Challenge> {
  const found = await identity.granted('challenge', mfaToken);
  if (!found) throw createErrorWithDialogCode(400, 'CHALLENGE_ENDED', 'This took too long. Please start again.');
  const { account, claims } = found;
  // Only a claim of exactly `true` means step-up; anything else is treated as a sign-in.
  return { account, stepUp: claims.stepUp === true, deviceId: claims.deviceId as string | undefined };
}

/**
 * Call this only after the factor has been checked, because nothing here verifies it.
 */
export async function completeSecondFactorChallenge(
  services: Services & { deviceId: string | null },
  { account, stepUp, deviceId }: Challenge,
) {
  if (stepUp) return { stepUpToken: await stepUpToken(services.identity, account) };
  const user = services.store.users.get(account._userId)?.username;
  return { user, ...(await createLoginResult(services, account, { deviceId, secondFactorProven: true })) };
}

/** Each code works only once; the result is null for a wrong code. */
export function redeemSecondFactorCode({ store, identity }: Services, uid: string, typed: string) {
  // Spaces don't matter: `123 456` is read as `123456`.
  const code = typed.replace(/\s/g, '');
  const { totp, recoveryCodeHashes = [] } = store.accounts.need(uid);
  const step = totp && findMatchingTotpStep(identity.safe.open(totp.secret), code, totp.lastStep);
  // Saving the matched step is what makes the code work only once, since the next search starts
  // from `lastStep`.
  if (totp && step) {
    store.accounts.change(uid, { totp: { ...totp, lastStep: step } });
    return {};
  }
  // Only marks of recovery codes are stored, so the typed one is marked too and compared. With ten
  // codes, a match leaves nine and returns 9; an unchanged length means that nothing matched,
  // which also covers an empty list.
  const mark = identity.safe.mark(normalizeRecoveryCode(code));
  const left = recoveryCodeHashes.filter(hash => hash !== mark);
  if (left.length === recoveryCodeHashes.length) return null;
  store.accounts.change(uid, { recoveryCodeHashes: left });
  return { remainingRecoveryCodes: left.length };
}

/**
 * Call this after `redeemSecondFactorCode` has refused the code. It searches again with 0 as the
 * last step, so a code that was refused only because of its earlier use is now found.
 */
export function explainRejectedCode({ store, identity }: Services, uid: string, typed: string) {
  const { totp } = store.accounts.need(uid);
  const wasRight = totp && findMatchingTotpStep(identity.safe.open(totp.secret), typed.replace(/\s/g, ''), 0) !== null;
  return badRequest(
    wasRight
      ? 'This code has already been used. Please wait until your app shows the next one.'
      : 'This code is incorrect.',
  );
}

/**
 * Returns the plain codes but stores only their marks, so they can't be shown again later. Earlier
 * codes stop working. `createRecoveryCode` must return codes in normalized form, because they are
 * marked as they are here but normalized when redeemed.
 */
export function replaceRecoveryCodes({ store, identity }: Services, uid: string) {
  const recoveryCodes = Array.from({ length: RECOVERY_CODES }, createRecoveryCode);
  store.accounts.change(uid, { recoveryCodeHashes: recoveryCodes.map(identity.safe.mark) });
  return recoveryCodes;
}

export function findPasskey({ store }: Services, uid: string, credentialId: string): Passkey {
  const found = store.accounts.need(uid).passkeys?.find(passkey => passkey.credentialId === credentialId);
  if (!found) throw notFound('This passkey');
  return found;
}

/**
 * Adds a passkey or replaces the one with the same ID, so it also serves to save a new counter.
 * The saved passkey moves to the end of the list.
 */
export const savePasskey = ({ store }: Services, uid: string, passkey: Passkey) =>
  store.accounts.change(uid, ({ passkeys = [] }) => ({
    passkeys: [...passkeys.filter(({ credentialId }) => credentialId !== passkey.credentialId), passkey],
  }));

/**
 * Creates recovery codes only if the account has none left; otherwise the existing ones stay valid
 * and the result is empty.
 */
export function confirmPasskey(services: Services, uid: string, passkey: Passkey) {
  return services.store.together(() => {
    const { recoveryCodeHashes } = savePasskey(services, uid, { ...passkey, pending: false });
    return recoveryCodeHashes?.length ? {} : { recoveryCodes: replaceRecoveryCodes(services, uid) };
  });
}

export const removePasskey = (services: Services, uid: string, credentialId: string) =>
  removeSecondFactor(services, uid, ({ passkeys = [] }) => ({
    passkeys: passkeys.filter(passkey => passkey.credentialId !== credentialId),
  }));

/**
 * Tries the changes on a copy of the account first. If a second factor remains, the recovery codes
 * stay; if not, they are deleted with it. Removing the app from an account that also has a
 * confirmed passkey therefore keeps them.
 */
export function removeSecondFactor({ store }: Services, uid: string, change: (account: Account) => Partial<Account>) {
  store.accounts.change(uid, account => {
    const changes = change(account);
    return hasSecondFactor({ ...account, ...changes }) ? changes : { ...changes, recoveryCodeHashes: undefined };
  });
}
