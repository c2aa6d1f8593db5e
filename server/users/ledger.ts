/*
 * Changes users' balances and keeps the ledger entries that explain them. Both ways of writing
 * update the user first and then copy the resulting balances into the entry, so an entry shows
 * what was left after it. Ordinary moves add a new entry each time, while daily earnings are
 * gathered in one entry under an id that the caller chooses.
 */
import type { TransactionType } from '@/constants/ledger';
import type { Store } from '../collections';
import type { LedgerBalance } from './types';

export type LedgerReferences = Record<`_${string}`, string | undefined>;

/** Rounds to a millionth, because sums of decimal fractions become inexact. */
export const roundToMillionth = (amount: number) => Math.round(amount * 1e6) / 1e6;

export const credit = (
  store: Store,
  userId: string,
  balance: LedgerBalance,
  amount: number,
  purposeType: string,
  references?: LedgerReferences,
) => changeBalance(store, userId, { type: 'credit', balance, amount, purposeType, references });

/**
 * The amount is given without a sign: type decides whether it is added or taken away.
 */
interface Move {
  amount: number;
  purposeType: string;
  references?: LedgerReferences;
  modelName?: string;
  type: TransactionType;
  balance: LedgerBalance;
}

export function changeBalance(
  store: Store,
  userId: string,
  { type, balance, amount, purposeType, references, modelName }: Move,
) {
  // The balance name picks the user's field, so 'free' changes freeBalance.
  const field = `${balance}Balance` as const;
  const change = type === 'credit' ? amount : -amount;
  return store.together(() => {
    // A balance that was never set counts as 0. Rounding after each change keeps 0.1 + 0.2 at 0.3.
    const user = store.users.change(userId, known => ({
      [field]: roundToMillionth(Number(known[field] ?? 0) + change),
    }));
    // References are spread first, so they can't replace the fields below, such as _userId.
    return store.transactions.add({
      ...references,
      _userId: userId,
      type,
      balanceType: balance,
      amount: roundToMillionth(amount),
      purposeType,
      modelName,
      freeBalanceAfter: Number(user.freeBalance ?? 0),
      paidBalanceAfter: Number(user.paidBalance ?? 0),
      earningsBalanceAfter: Number(user.earningsBalance ?? 0),
    });
  });
}

/** All earnings of a day and kind share one ledger entry. */
export function addDailyEarnings(
  store: Store,
  userId: string,
  _id: string,
  amount: number,
  purposeType: string,
  day: string,
) {
  // The id must stand for one user, day and kind, because a row found under it is added to without
  // comparing these.
  const row = store.transactions.get(_id);
  const user = store.users.change(userId, known => ({
    earningsBalance: roundToMillionth(Number(known.earningsBalance ?? 0) + amount),
  }));
  const earningsBalanceAfter = Number(user.earningsBalance);
  // After 0.1 and then 0.2, the entry has the amount 0.3 and the latest earnings balance. Its
  // other fields stay as the first earning of the day wrote them.
  if (row)
    return store.transactions.change(_id, { amount: roundToMillionth(row.amount + amount), earningsBalanceAfter });
  return store.transactions.add({
    _id,
    _day: day,
    _userId: userId,
    type: 'credit',
    balanceType: 'earnings',
    amount: roundToMillionth(amount),
    purposeType,
    freeBalanceAfter: Number(user.freeBalance ?? 0),
    paidBalanceAfter: Number(user.paidBalance ?? 0),
    earningsBalanceAfter,
  });
}
