import type { Store } from '../collections';
import { credit, type LedgerReferences, roundToMillionth } from '../users/ledger';

/**
 * How much of a user's paid credit was bought with money. New accounts get some paid credit for free, and authors earn
 * dollars when credit is spent on their stories. If free credit counted, users could create accounts and earn from
 * their own stories. Purchases (without the bonus) and earnings converted into credit raise this value; spending uses
 * bought credit first.
 */
export function getBoughtCredit(store: Store, userId: string) {
  const { boughtBalance, paidBalance } = store.users.need(userId);
  if (boughtBalance !== undefined) return Number(boughtBalance);
  // Users from older versions have no stored value yet, so it is computed from their purchases.
  const bought = store.transactions.where({ _userId: userId, purposeType: 'purchase' });
  return Math.min(
    Number(paidBalance ?? 0),
    bought.reduce((sum, { amount }) => sum + amount, 0),
  );
}

export function addBoughtCredit(
  store: Store,
  userId: string,
  amount: number,
  purposeType: string,
  references?: LedgerReferences,
) {
  return store.together(() => {
    store.users.change(userId, { boughtBalance: roundToMillionth(getBoughtCredit(store, userId) + amount) });
    return credit(store, userId, 'paid', amount, purposeType, references);
  });
}

/** Call it before paid credit is spent: returns how much of the amount was bought, and subtracts that. */
export function spendBoughtCredit(store: Store, userId: string, paid: number) {
  const bought = getBoughtCredit(store, userId);
  const part = Math.min(bought, paid);
  if (part > 0) store.users.change(userId, { boughtBalance: roundToMillionth(bought - part) });
  return part;
}
