import type { Store } from '../collections';
import { mailboxOf } from '../identity/account';
import type { Account } from '../identity/types';
import type { Had } from './types';

/** Makes a mark of a text that nobody can read or guess without the key. */
export type Mark = (text: string) => string;

const waysIn = ({ email, providers }: Pick<Account, 'email' | 'providers'>) => [
  ...[email, ...providers.map(linked => linked.email)].flatMap(known => (known ? [`mailbox ${mailboxOf(known)}`] : [])),
  ...providers.map(({ providerId, rawId }) => `provider ${providerId} ${rawId}`),
];

/** Whom somebody is known by who comes back. */
export const marksOf = (mark: Mark, account: Pick<Account, 'email' | 'providers'>) => waysIn(account).map(mark);

/** What somebody has had, by any way into their account; nothing of those who are new. */
export function givenTo(store: Store, mark: Mark, account: Account): Had | undefined {
  const all = marksOf(mark, account).flatMap(_id => store.given.get(_id) ?? []);
  if (!all.length) return undefined;
  const tasks = new Map(all.flatMap(one => one.tasks ?? []).map(task => [`${task.kind} ${task.about}`, task]));
  return { sisterUnits: Math.max(...all.map(one => one.sisterUnits)), tasks: [...tasks.values()] };
}

/** Adds to what somebody is known to have had; without news, that they have been here. */
export function noteGiven(store: Store, mark: Mark, account: Account, news: Partial<Had> = {}) {
  const had = { sisterUnits: 0, ...givenTo(store, mark, account), ...news };
  for (const _id of marksOf(mark, account)) store.given.add({ ...had, _id });
}
