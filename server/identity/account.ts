import { domainToASCII, domainToUnicode } from 'node:url';
import { WHOLE_EMAIL_REGEX } from '@/constants/account';
import type { Store } from '../collections';
import { SAMPLE_CREATOR, SAMPLE_PEOPLE } from './samplePopup';
import { digest } from './secrets';
import type { Account, LinkedProvider } from './types';

const LONGEST_ADDRESS = 254;

/** An address as accounts keep it: the same for everything that leads to the same mailbox by the letters it is written in. */
export function emailKey(email: string): string {
  const address = email
    .trim()
    .slice(0, LONGEST_ADDRESS + 1)
    .normalize('NFKC')
    .toLowerCase();
  const [name = '', host, ...rest] = address.split('@');
  const known = host && !rest.length && domainToUnicode(domainToASCII(host));
  return known ? `${name}@${known}` : address;
}

export const isMailbox = (address: string) => address.length <= LONGEST_ADDRESS && WHOLE_EMAIL_REGEX.test(address);

/** There dots in a name say nothing, and what follows a plus sign is surely a note of the reader's own. */
const readsAllSpellings = (host: string | undefined) => host === 'gmail.com' || host === 'googlemail.com';

/** Where letters to an address arrive, as far as one can tell: at most hosts a plus sign begins a note. */
export function mailboxOf(address: string) {
  const [name = '', host] = address.split('@');
  const plain = name.split('+')[0] || name;
  if (readsAllSpellings(host)) return `${plain.replaceAll('.', '')}@gmail.com`;
  return host === undefined ? address : `${plain}@${host}`;
}

export const accountByEmail = (store: Store, email: string) => {
  const key = emailKey(email);
  return key ? store.accounts.one({ email: key }) : undefined;
};

const linkId = ({ providerId, rawId }: LinkedProvider) => digest(`${providerId} ${rawId}`);

export function accountByProvider(store: Store, credential: LinkedProvider): Account | undefined {
  const { providerId, rawId } = credential;
  const account = store.accounts.get(store.links.get(linkId(credential))?.uid);
  // It may have been unlinked since.
  const isLinked = account?.providers.some(linked => linked.providerId === providerId && linked.rawId === rawId);
  return isLinked && mayOpen(credential, account) ? account : undefined;
}

const isSampleAddress = (address?: string) => SAMPLE_PEOPLE.some(([, one]) => one === address);

/** An account that is everybody's: it is known by its address, and has no password. */
export const isSample = ({ email, passwordHash }: Account) => !passwordHash && isSampleAddress(email);

export const isSampleCreator = (account: Account) => isSample(account) && account.email === SAMPLE_CREATOR.email;

/** Anybody can choose a sample person, and is let into no account that somebody has for themselves. */
const mayOpen = ({ rawId }: LinkedProvider, account?: Account) =>
  !isSampleAddress(rawId) || (account !== undefined && isSample(account) && account.email === rawId);

export const addLink = (store: Store, uid: string, credential: LinkedProvider) =>
  store.links.add({ _id: linkId(credential), uid });

/** Why this cannot be linked to the account, in the words of the identity SDK. */
export function linkRefusal(store: Store, uid: string, credential: LinkedProvider) {
  const { email } = credential;
  const isAnother = (account?: Account) => account !== undefined && account._id !== uid;
  const isTaken = !mayOpen(credential, store.accounts.get(uid)) || isAnother(accountByProvider(store, credential));
  if (isTaken) return 'FEDERATED_USER_ID_ALREADY_LINKED';
  return email && isAnother(accountByEmail(store, email)) ? 'EMAIL_EXISTS' : undefined;
}

/** The account's own address stays; one without takes over the provider's. */
export const link = (store: Store, uid: string, credential: LinkedProvider) =>
  store.together(() => {
    addLink(store, uid, credential);
    return store.accounts.change(uid, ({ email, providers }) => ({
      email: email ?? credential.email,
      providers: [...providers.filter(({ providerId }) => providerId !== credential.providerId), credential],
    }));
  });

export const isGuest = ({ passwordHash, providers }: Account) => !passwordHash && providers.length === 0;

export const hasSecondFactor = ({ totp, passkeys }: Account) =>
  Boolean(totp) || (passkeys ?? []).some(({ pending }) => !pending);

/** The sign-in methods as the application names them: a password is "custom". */
export const signInMethods = ({ email, passwordHash, providers }: Account) => [
  ...(passwordHash ? [{ providerId: 'custom', email }] : []),
  ...providers.map(({ providerId, email: linked }) => ({ providerId, email: linked })),
];
