import type { Store } from '../collections';
import { mailboxOf } from '../identity/account';
import type { Account } from '../identity/types';
import type { Had } from './types';

/** Creates a keyed hash of a text. */
export type Mark = (text: string) => string;

const waysIn = ({ email, providers }: Pick<Account, 'email' | 'providers'>) => [
  ...[email, ...providers.map(linked => linked.email)].flatMap(known => (known ? [`mailbox ${mailboxOf(known)}`] : [])),
  ...providers.map(({ providerId, rawId }) => `provider ${providerId} ${rawId}`),
];

/** Hashes of the account's addresses and providers, which recognise a user who returns after deleting the account. */
export const marksOf = (mark: Mark, account: Pick<Account, 'email' | 'providers'>) => waysIn(account).map(mark);

/**
 * The one-time rewards that this user has already received, with any of their sign-in methods; undefined for new users.
 */
export function givenTo(store: Store, mark: Mark, account: Account): Had | undefined {
  const all = marksOf(mark, account).flatMap(_id => store.given.get(_id) ?? []);
  if (!all.length) return undefined;
  const tasks = new Map(all.flatMap(one => one.tasks ?? []).map(task => [`${task.kind} ${task.about}`, task]));
  return { sisterUnits: Math.max(...all.map(one => one.sisterUnits)), tasks: [...tasks.values()] };
}

/** Saves rewards that the user has received. Without `news`, it only saves that the user had an account. */
export function noteGiven(store: Store, mark: Mark, account: Account, news: Partial<Had> = {}) {
  const had = { sisterUnits: 0, ...givenTo(store, mark, account), ...news };
  for (const _id of marksOf(mark, account)) store.given.add({ ...had, _id });
}
