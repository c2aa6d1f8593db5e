import type { Store } from '../collections';
import { credit, exact, type References } from '../users/ledger';

/**
 * How much of somebody's paid credit has been paid for. Newcomers are given some, and authors earn dollars: if they
 * earned them of given credit, they could make one account after the other and spend its gift on their own stories. So
 * only what was bought brings anybody a part. A purchase raises it, without its bonus, and so do earnings that become
 * credit; spending uses it up first. Nobody can get out more than somebody has put in.
 */
export function boughtOf(store: Store, userId: string) {
  const { boughtBalance, paidBalance } = store.users.need(userId);
  if (boughtBalance !== undefined) return Number(boughtBalance);
  // Whoever bought some before this was counted may have it still.
  const bought = store.transactions.where({ _userId: userId, purposeType: 'purchase' });
  return Math.min(
    Number(paidBalance ?? 0),
    bought.reduce((sum, { amount }) => sum + amount, 0),
  );
}

/** Adds paid credit that somebody has paid for. */
export function creditBought(
  store: Store,
  userId: string,
  amount: number,
  purposeType: string,
  references?: References,
) {
  return store.together(() => {
    store.users.change(userId, { boughtBalance: exact(boughtOf(store, userId) + amount) });
    return credit(store, userId, 'paid', amount, purposeType, references);
  });
}

/** Before paid credit is spent: answers how much of it has been paid for, which counts no second time. */
export function useBought(store: Store, userId: string, paid: number) {
  const bought = boughtOf(store, userId);
  const part = Math.min(bought, paid);
  if (part > 0) store.users.change(userId, { boughtBalance: exact(bought - part) });
  return part;
}
