/*
 * Stores a snapshot of an account's address and sign-in methods for a limited time, and mails a
 * code that brings the account back to it. warnOwnerOfSignInMethodChange has to run before the
 * change, since it records what the account holds at that moment. findAccountRecovery looks the
 * snapshot up by the typed code, and the function it returns removes the methods that the snapshot
 * doesn't list. Both work on the formerWays collection.
 */
import { getLocalServerUrl } from '../../kit/address';
import type { Call } from '../../kit/area';
import { badRequest } from '../../kit/errors';
import { RateLimiter } from '../../kit/rateLimiter';
import type { Store } from '../collections';
import { findAccountByEmail, normalizeEmailAddress } from './account';
import type { IdentityService } from './identity';
import { removeSecondFactor } from './secondFactor';
import { createLetterCode } from './secrets';
import type { Account } from './types';

const RECOVERY_CODE_LIFETIME_MS = 14 * 24 * 3600_000;

const letters = new RateLimiter(10, 24 * 3600_000);

interface Services {
  store: Store;
  identity: IdentityService;
}

/**
 * Snapshot and recovery must build the same string here, or a provider that was linked before the
 * change would be removed.
 */
const ofProvider = ({ providerId, rawId }: Account['providers'][number]) => `${providerId} ${rawId}`;
const waysOf = ({ providers, passkeys = [], totp }: Account) => [
  ...providers.map(ofProvider),
  ...passkeys.map(({ credentialId }) => credentialId),
  ...(totp ? [totp.secret] : []),
];

/**
 * The mark serves as the record's id, so a typed code finds its record without opening any sealed
 * copy.
 */
const markOf = ({ identity }: Services, code: string) => identity.safe.mark(`taking back ${code}`);

/**
 * Notifies the owner by e-mail before a sign-in method is added. An attacker who knows the password could add one that
 * survives a password change; the code in the e-mail undoes this, even if the account's address was changed since.
 */
export function warnOwnerOfSignInMethodChange(
  call: Services & Pick<Call, 'mail' | 'request' | 'signIn'>,
  news: string,
) {
  const { store, identity, mail, request, signIn } = call;
  identity.mustBeOpen(signIn);
  const { uid } = signIn;
  const account = store.accounts.need(uid);
  const { email } = account;
  if (!email) return;
  store.together(() => {
    const until = Date.now() + RECOVERY_CODE_LIFETIME_MS;
    const last = store.formerWays.one({ uid });
    const known = last && last.until > Date.now() ? last : undefined;
    const code = known ? identity.safe.open(known.code) : createLetterCode();
    // Only the deadline moves: address and ways stay those from before the first change. A second
    // method added on day 3 is therefore undone too, and the code then lasts until day 17.
    if (known) store.formerWays.change(known._id, { until });
    else {
      store.formerWays.removeWhere({ uid });
      const before = { uid, email, ways: waysOf(account), code: identity.safe.seal(code), until };
      store.formerWays.add({ _id: markOf(call, code), ...before });
    }
    // All warnings within a few days contain the same code, so a few e-mails are enough.
    if (!letters.take(uid)) return;
    store.database.afterwards(() => {
      // After a move, both the old and the current address get the letter; if they are equal, the
      // Set leaves one.
      for (const to of new Set([known?.email ?? email, email])) {
        const page = `${getLocalServerUrl(request.server)}/resetPassword?email=${encodeURIComponent(known?.email ?? email)}`;
        mail.send({ to, subject: news, content: `${code} at ${page} undoes this if it wasn't you` });
      }
    });
  });
}

/** Returns a function that undoes the changes, or undefined if the code is wrong. */
export function findAccountRecovery(services: Services, email: string, typed: string): (() => Account) | undefined {
  const { store } = services;
  const id = markOf(services, typed.trim().toUpperCase());
  const find = () => {
    const found = store.formerWays.get(id);
    return found && found.until > Date.now() && found.email === normalizeEmailAddress(email) ? found : undefined;
  };
  if (!find()) return;
  return () => {
    // Looked up again, because the code may have been used or have expired since the first check.
    const former = find();
    if (!former) throw badRequest('This code is wrong or has expired. Please request a new one.');
    const { uid, ways } = former;
    const namesake = findAccountByEmail(store, former.email);
    if (namesake && namesake._id !== uid) throw badRequest('Another account uses this email address now.');
    store.formerWays.remove(id);
    // The current methods are filtered, so those that were removed since the snapshot don't come
    // back.
    removeSecondFactor(services, uid, ({ providers, passkeys = [], totp }) => ({
      email: former.email,
      providers: providers.filter(one => ways.includes(ofProvider(one))),
      passkeys: passkeys.filter(({ credentialId }) => ways.includes(credentialId)),
      totp: totp && ways.includes(totp.secret) ? totp : undefined,
    }));
    return store.accounts.need(uid);
  };
}

export const describeOtherSignInMethods = ({ providers, passkeys = [], totp }: Account) =>
  [
    ...providers.map(({ providerId, email }) => (email ? `${providerId} (${email})` : providerId)),
    ...passkeys.filter(({ pending }) => !pending).map(({ name }) => `the passkey “${name}”`),
    ...(totp ? ['an authenticator'] : []),
  ].join(', ');
