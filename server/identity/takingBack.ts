import { addressOf } from '../../kit/address';
import type { Call } from '../../kit/area';
import { badRequest } from '../../kit/errors';
import { RateLimiter } from '../../kit/rateLimiter';
import type { Store } from '../collections';
import { accountByEmail, emailKey } from './account';
import type { Identity } from './identity';
import { withoutFactor } from './secondFactor';
import { letterCode } from './secrets';
import type { Account } from './types';

/** So long whoever reads the letter can take back what it tells of. */
const OPEN_FOR_MS = 14 * 24 * 3600_000;

const letters = new RateLimiter(10, 24 * 3600_000);

interface Services {
  store: Store;
  identity: Identity;
}

const ofProvider = ({ providerId, rawId }: Account['providers'][number]) => `${providerId} ${rawId}`;
const waysOf = ({ providers, passkeys = [], totp }: Account) => [
  ...providers.map(ofProvider),
  ...passkeys.map(({ credentialId }) => credentialId),
  ...(totp ? [totp.secret] : []),
];

const markOf = ({ identity }: Services, code: string) => identity.safe.mark(`taking back ${code}`);

/**
 * Tells the owner of an account by letter what is about to be changed in how it is opened. Somebody else may know the
 * password, and what they add would outlive it: whoever reads the letter can take it back, also when the account has moved to
 * another address since.
 */
export function tellOwner(call: Services & Pick<Call, 'mail' | 'request' | 'signIn'>, news: string) {
  const { store, identity, mail, request, signIn } = call;
  identity.mustBeOpen(signIn);
  const { uid } = signIn;
  const account = store.accounts.need(uid);
  const { email } = account;
  if (!email) return;
  store.together(() => {
    const until = Date.now() + OPEN_FOR_MS;
    const last = store.formerWays.one({ uid });
    const known = last && last.until > Date.now() ? last : undefined;
    const code = known ? identity.safe.open(known.code) : letterCode();
    if (known) store.formerWays.change(known._id, { until });
    else {
      store.formerWays.removeWhere({ uid });
      const before = { uid, email, ways: waysOf(account), code: identity.safe.seal(code), until };
      store.formerWays.add({ _id: markOf(call, code), ...before });
    }
    // All letters have the same code: whoever changes something again and again fills no mailbox.
    if (!letters.take(uid)) return;
    store.database.afterwards(() => {
      for (const to of new Set([known?.email ?? email, email])) {
        const page = `${addressOf(request.server)}/resetPassword?email=${encodeURIComponent(known?.email ?? email)}`;
        mail.send({ to, subject: news, content: `${code} at ${page} takes it back, should it not have been you` });
      }
    });
  });
}

/** Where a code is one of those letters': the function that takes everything back, and answers the account. */
export function takingBack(services: Services, email: string, typed: string): (() => Account) | undefined {
  const { store } = services;
  const id = markOf(services, typed.trim().toUpperCase());
  const find = () => {
    const found = store.formerWays.get(id);
    return found && found.until > Date.now() && found.email === emailKey(email) ? found : undefined;
  };
  if (!find()) return;
  return () => {
    const former = find();
    if (!former) throw badRequest('This code is wrong or has run out. Please ask for a new one.');
    const { uid, ways } = former;
    const namesake = accountByEmail(store, former.email);
    if (namesake && namesake._id !== uid) throw badRequest('Another account has this e-mail by now.');
    store.formerWays.remove(id);
    withoutFactor(services, uid, ({ providers, passkeys = [], totp }) => ({
      email: former.email,
      providers: providers.filter(one => ways.includes(ofProvider(one))),
      passkeys: passkeys.filter(({ credentialId }) => ways.includes(credentialId)),
      totp: totp && ways.includes(totp.secret) ? totp : undefined,
    }));
    return store.accounts.need(uid);
  };
}

/** What opens an account beside its password, in words for its owner. */
export const otherWays = ({ providers, passkeys = [], totp }: Account) =>
  [
    ...providers.map(({ providerId, email }) => (email ? `${providerId} (${email})` : providerId)),
    ...passkeys.filter(({ pending }) => !pending).map(({ name }) => `the passkey “${name}”`),
    ...(totp ? ['an authenticator'] : []),
  ].join(', ');
