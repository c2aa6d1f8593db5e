import { randomUUID } from 'node:crypto';
import { ApiError, gate } from '../../kit/errors';
import type { Store } from '../collections';
import type { User } from '../users/types';
import { hasSecondFactor, isGuest } from './account';
import type { Identity } from './identity';
import { isPassword } from './secrets';
import type { Account, SignIn } from './types';

const RECENT_MS = 5 * 60_000;
const STEP_UP_SECONDS = 10 * 60;

/** The method of a sign-in that a device's lasting session began. */
export const RESUMED = 'session';

interface Asker {
  store: Store;
  identity: Identity;
  user: User;
  signIn: SignIn;
  deviceId: string | null;
}

export interface Proof {
  stepUpToken?: string | null;
  currentPassword?: string;
}

export const stepUpToken = ({ grant }: Identity, account: Account) =>
  grant('stepUp', account, { jti: randomUUID() }, STEP_UP_SECONDS);

/** What a fresh proof is known by, for whatever it lets through only once; null when it is none. */
export async function proofIn({ granted }: Identity, uid: string, token: string | null | undefined) {
  const found = token ? await granted('stepUp', token) : null;
  return found?.account._id === uid ? (found.claims.jti ?? null) : null;
}

export const isStepUpToken = async (...proof: Parameters<typeof proofIn>) => (await proofIn(...proof)) !== null;

/** Lets an operation through at once for an account without a second factor, else with a fresh proof by it. */
export async function requireStepUp(
  { store, identity, user }: Pick<Asker, 'store' | 'identity' | 'user'>,
  token: string | null | undefined,
) {
  if (!hasSecondFactor(store.accounts.need(user.uid)) || (await isStepUpToken(identity, user.uid, token))) return;
  throw gate(403, 'STEP_UP_REQUIRED', 'Please confirm this with your second factor.');
}

/**
 * Lets an operation on the account through only for its owner, proven just now: by the second factor where there is
 * one, else by the password, else by a sign-in of the last minutes. Guests have nothing to show.
 */
export async function requireProof(asker: Asker, proof: Proof) {
  const account = asker.store.accounts.need(asker.user.uid);
  if (hasSecondFactor(account)) return requireStepUp(asker, proof.stepUpToken);
  if (account.passwordHash) {
    if (!proof.currentPassword) throw reauthRequired(true);
    return requirePassword(asker, proof.currentPassword);
  }
  if (!isGuest(account) && !isRecent(asker.signIn)) throw reauthRequired(false);
}

/** Whether somebody has shown just now who they are: a device that came back by its session has not. */
export const isRecent = ({ signedInAt, method }: SignIn) =>
  method !== RESUMED && Date.now() - Date.parse(signedInAt) <= RECENT_MS;

/** Whoever guesses with a stolen token keeps the owner's own devices from nothing. */
export async function requirePassword({ store, identity, user, deviceId }: Omit<Asker, 'signIn'>, password: string) {
  const account = store.accounts.need(user.uid);
  // Guests have none: nobody waits while theirs is compared.
  if (!account.passwordHash) throw wrongPassword();
  const claim = { account, named: '', deviceId };
  const right = await identity.guess('password', claim, () => isPassword(password, account.passwordHash));
  if (!right) throw wrongPassword();
}

const wrongPassword = () => gate(403, 'WRONG_PASSWORD', 'This password is not right.');

const reauthRequired = (hasPassword: boolean) =>
  new ApiError(403, 'Please sign in again to go on.', { data: 'REAUTH_REQUIRED', hasPassword });
