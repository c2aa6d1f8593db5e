import { domainToASCII, domainToUnicode } from 'node:url';
import { EMAIL_ADDRESS_REGEX } from '@/constants/account';
import type { Store } from '../collections';
import { SAMPLE_ACCOUNTS, SAMPLE_CREATOR } from './samplePopup';
import { hashRandomSecret } from './secrets';
import type { Account, LinkedProvider } from './types';

const LONGEST_ADDRESS = 254;

export function normalizeEmailAddress(email: string): string {
  const address = email
    .trim()
    .slice(0, LONGEST_ADDRESS + 1)
    .normalize('NFKC')
    .toLowerCase();
  const [name = '', host, ...rest] = address.split('@');
  const known = host && !rest.length && domainToUnicode(domainToASCII(host));
  return known ? `${name}@${known}` : address;
}

export const isValidEmailAddress = (address: string) =>
  address.length <= LONGEST_ADDRESS && EMAIL_ADDRESS_REGEX.test(address);

/** Gmail ignores dots in the name and everything after a plus sign. */
const readsAllSpellings = (host: string | undefined) => host === 'gmail.com' || host === 'googlemail.com';

/** Use the result only for rate limits: it assumes that the provider ignores what follows a plus sign. */
export function getMailboxForRateLimit(address: string) {
  const [name = '', host] = address.split('@');
  const plain = name.split('+')[0] || name;
  if (readsAllSpellings(host)) return `${plain.replaceAll('.', '')}@gmail.com`;
  return host === undefined ? address : `${plain}@${host}`;
}

export const findAccountByEmail = (store: Store, email: string) => {
  const key = normalizeEmailAddress(email);
  return key ? store.accounts.one({ email: key }) : undefined;
};

const linkId = ({ providerId, rawId }: LinkedProvider) => hashRandomSecret(`${providerId} ${rawId}`);

export function findAccountByProvider(store: Store, credential: LinkedProvider): Account | undefined {
  const { providerId, rawId } = credential;
  const account = store.accounts.get(store.links.get(linkId(credential))?.uid);
  // The provider may have been unlinked since.
  const isLinked = account?.providers.some(linked => linked.providerId === providerId && linked.rawId === rawId);
  return isLinked && mayOpen(credential, account) ? account : undefined;
}

const isSampleAddress = (address?: string) => SAMPLE_ACCOUNTS.some(([, one]) => one === address);

/** A sample account, which every visitor can use: it has a known address and no password. */
export const isSampleAccount = ({ email, passwordHash }: Account) => !passwordHash && isSampleAddress(email);

export const isSampleCreatorAccount = (account: Account) =>
  isSampleAccount(account) && account.email === SAMPLE_CREATOR.email;

/** A sample account of a provider opens only this server's sample account, because every visitor can use it. */
const mayOpen = ({ rawId }: LinkedProvider, account?: Account) =>
  !isSampleAddress(rawId) || (account !== undefined && isSampleAccount(account) && account.email === rawId);

export const linkProviderToAccount = (store: Store, uid: string, credential: LinkedProvider) =>
  store.links.add({ _id: linkId(credential), uid });

/** The result is an error code of the identity SDK, or undefined if the provider can be linked. */
export function findProviderLinkError(store: Store, uid: string, credential: LinkedProvider) {
  const { email } = credential;
  const isAnother = (account?: Account) => account !== undefined && account._id !== uid;
  const isTaken = !mayOpen(credential, store.accounts.get(uid)) || isAnother(findAccountByProvider(store, credential));
  if (isTaken) return 'FEDERATED_USER_ID_ALREADY_LINKED';
  return email && isAnother(findAccountByEmail(store, email)) ? 'EMAIL_EXISTS' : undefined;
}

export const link = (store: Store, uid: string, credential: LinkedProvider) =>
  store.together(() => {
    linkProviderToAccount(store, uid, credential);
    return store.accounts.change(uid, ({ email, providers }) => ({
      email: email ?? credential.email,
      providers: [...providers.filter(({ providerId }) => providerId !== credential.providerId), credential],
    }));
  });

export const isGuestAccount = ({ passwordHash, providers }: Account) => !passwordHash && providers.length === 0;

export const hasSecondFactor = ({ totp, passkeys }: Account) =>
  Boolean(totp) || (passkeys ?? []).some(({ pending }) => !pending);

/** The sign-in methods in the application's format: a password is called "custom". */
export const listSignInMethods = ({ email, passwordHash, providers }: Account) => [
  ...(passwordHash ? [{ providerId: 'custom', email }] : []),
  ...providers.map(({ providerId, email: linked }) => ({ providerId, email: linked })),
];
