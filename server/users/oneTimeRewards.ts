/*
 * Remembers which one-time rewards a person has received, so that deleting the account and
 * returning doesn't earn them again. Each way to sign in becomes a text, is hashed with `mark`,
 * and serves as the id of a row in `store.given`. Saving writes the same data under each of these
 * ids, so a single matching method is enough to find it later.
 */
import type { Store } from '../collections';
import { getMailboxForRateLimit } from '../identity/account';
import type { Account } from '../identity/types';
import type { OneTimeRewards } from './types';

export type KeyedHashFunction = (text: string) => string;

const waysIn = ({ email, providers }: Pick<Account, 'email' | 'providers'>) => [
  ...[email, ...providers.map(linked => linked.email)].flatMap(known =>
    known ? [`mailbox ${getMailboxForRateLimit(known)}`] : [],
  ),
  ...providers.map(({ providerId, rawId }) => `provider ${providerId} ${rawId}`),
];

/** These hashes recognise a user who returns after deleting the account. */
export const hashSignInMethods = (mark: KeyedHashFunction, account: Pick<Account, 'email' | 'providers'>) =>
  waysIn(account).map(mark);

/** Returns undefined for new users. */
export function findReceivedRewards(
  store: Store,
  mark: KeyedHashFunction,
  account: Account,
): OneTimeRewards | undefined {
  const all = hashSignInMethods(mark, account).flatMap(_id => store.given.get(_id) ?? []);
  if (!all.length) return undefined;
  // The same task can come from several rows, so kind and subject form the key and only one copy
  // remains.
  const tasks = new Map(all.flatMap(one => one.tasks ?? []).map(task => [`${task.kind} ${task.about}`, task]));
  // The rows are copies of one record, so the highest number counts, not the sum: two rows with 3
  // units each give 3.
  return { sisterUnits: Math.max(...all.map(one => one.sisterUnits)), tasks: [...tasks.values()] };
}

/** Without `changes`, the function only saves that the user had an account. */
export function saveReceivedRewards(
  store: Store,
  mark: KeyedHashFunction,
  account: Account,
  changes: Partial<OneTimeRewards> = {},
) {
  const had = { sisterUnits: 0, ...findReceivedRewards(store, mark, account), ...changes };
  for (const _id of hashSignInMethods(mark, account)) store.given.add({ ...had, _id });
}
