import type { Store } from '../collections';
import { type Account, mailboxOf } from '../identity/account';
import type { Row } from '../kit/collection';

/**
 * A way in by which somebody had an account, known by a keyed mark: what everybody is given once isn't given again to
 * whoever leaves and comes back. It says nothing of who they were.
 */
export interface Farewell extends Row {
  /** Units brought here from the sister edition. */
  sisterUnits: number;
}

/** Makes a mark of a text that nobody can read or guess without the key. */
export type Mark = (text: string) => string;

const waysIn = ({ email, providers }: Account) => [
  ...[email, ...providers.map(linked => linked.email)].flatMap(known => (known ? [`mailbox ${mailboxOf(known)}`] : [])),
  ...providers.map(({ providerId, rawId }) => `provider ${providerId} ${rawId}`),
];

export function sayFarewell(store: Store, mark: Mark, account: Account, sisterUnits: number) {
  for (const way of waysIn(account)) store.farewells.add({ _id: mark(way), sisterUnits });
}

/** What somebody who is back has had already; nothing of those who are new. */
export function hadBefore(store: Store, mark: Mark, account: Account): Pick<Farewell, 'sisterUnits'> | undefined {
  const all = waysIn(account).flatMap(way => store.farewells.get(mark(way)) ?? []);
  return all.sort((a, b) => b.sisterUnits - a.sisterUnits)[0];
}
