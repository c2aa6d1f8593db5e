import { randomUUID } from 'node:crypto';
import { ApiError, createErrorWithDialogCode } from '../../kit/errors';
import type { Store } from '../collections';
import type { User } from '../users/types';
import { hasSecondFactor, isGuestAccount } from './account';
import type { IdentityService } from './identity';
import { isCorrectPassword } from './secrets';
import type { Account, DeviceSignIn } from './types';

const RECENT_MS = 5 * 60_000;
const STEP_UP_SECONDS = 10 * 60;

export const RESUMED_SESSION_METHOD = 'session';

interface Asker {
  store: Store;
  identity: IdentityService;
  user: User;
  signIn: DeviceSignIn;
  deviceId: string | null;
}

export interface IdentityProof {
  stepUpToken?: string | null;
  currentPassword?: string;
}

export const stepUpToken = ({ grant }: IdentityService, account: Account) =>
  grant('stepUp', account, { jti: randomUUID() }, STEP_UP_SECONDS);

/**
 * The id of a valid step-up token (proof of the second factor), to recognise it if it is used twice; null if the token
 * is invalid.
 */
export async function findStepUpTokenId({ granted }: IdentityService, uid: string, token: string | null | undefined) {
  const found = token ? await granted('stepUp', token) : null;
  return found?.account._id === uid ? (found.claims.jti ?? null) : null;
}

export const isStepUpToken = async (...proof: Parameters<typeof findStepUpTokenId>) =>
  (await findStepUpTokenId(...proof)) !== null;

/** For accounts with a second factor: requires a step-up token, which proves that the user has just entered it. */
export async function requireStepUp(
  { store, identity, user }: Pick<Asker, 'store' | 'identity' | 'user'>,
  token: string | null | undefined,
) {
  if (!hasSecondFactor(store.accounts.need(user.uid)) || (await isStepUpToken(identity, user.uid, token))) return;
  throw createErrorWithDialogCode(403, 'STEP_UP_REQUIRED', 'Please confirm this with your second factor.');
}

/**
 * Requires that the owner has just confirmed their identity: by the second factor if there is one, else by the
 * password, else by a sign-in within the last minutes. Guests can't do this.
 */
export async function requireIdentityProof(asker: Asker, proof: IdentityProof) {
  const account = asker.store.accounts.need(asker.user.uid);
  if (hasSecondFactor(account)) return requireStepUp(asker, proof.stepUpToken);
  if (account.passwordHash) {
    if (!proof.currentPassword) throw reauthRequired(true);
    return requirePassword(asker, proof.currentPassword);
  }
  if (!isGuestAccount(account) && !isRecentSignIn(asker.signIn)) throw reauthRequired(false);
}

/** Continuing a session doesn't count as a sign-in. */
export const isRecentSignIn = ({ signedInAt, method }: DeviceSignIn) =>
  method !== RESUMED_SESSION_METHOD && Date.now() - Date.parse(signedInAt) <= RECENT_MS;

/**
 * The guess is counted for the caller's device, so that guesses with a stolen token don't block the owner's own
 * devices.
 */
export async function requirePassword({ store, identity, user, deviceId }: Omit<Asker, 'signIn'>, password: string) {
  const account = store.accounts.need(user.uid);
  // Accounts without a password, such as guests, are rejected before the slow comparison.
  if (!account.passwordHash) throw wrongPassword();
  const claim = { account, named: '', deviceId };
  const right = await identity.guess('password', claim, () => isCorrectPassword(password, account.passwordHash));
  if (!right) throw wrongPassword();
}

const wrongPassword = () => createErrorWithDialogCode(403, 'WRONG_PASSWORD', 'This password is incorrect.');

const reauthRequired = (hasPassword: boolean) =>
  new ApiError(403, 'Please sign in again to continue.', { data: 'REAUTH_REQUIRED', hasPassword });
