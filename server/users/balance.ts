import type { BalanceType, TransactionType } from '@/constants/ledger';
import type { Store } from '../collections';
import type { Row } from '../kit/collection';
import { ApiError } from '../kit/errors';
import type { User } from './user';

/** One row of somebody's ledger, in base units. */
export interface LedgerRow extends Row {
  _userId: string;
  type: TransactionType;
  balanceType: BalanceType;
  amount: number;
  /** What moved the credit, in the ledger's words, such as "chat-llm". */
  purposeType: string;
  freeBalanceAfter: number;
  paidBalanceAfter: number;
  [reference: `_${string}`]: string | undefined;
}

interface Cost {
  amount: number;
  purposeType: string;
  /** `auto` takes the free credit first and the rest from the paid one. */
  from?: BalanceType | 'auto';
  /** Ids of what it was spent on, such as `_chatId`. */
  references?: Record<`_${string}`, string | undefined>;
}

/** Sums of decimal fractions drift; the ledger counts in steps of a millionth. */
const exact = (amount: number) => Math.round(amount * 1e6) / 1e6;

/** What is left of a balance beside what running work has reserved. */
export const spendable = (user: User, balance: BalanceType) => {
  const [held, reserved] =
    balance === 'free' ? [user.freeBalance, user.reservedFreeBalance] : [user.paidBalance, user.reservedPaidBalance];
  return exact(Number(held ?? 0) - Number(reserved ?? 0));
};

/** Takes credit for something, or refuses with what is missing. Answers the balances it came from. */
export function charge(store: Store, userId: string, { amount, purposeType, from = 'auto', references }: Cost) {
  const user = store.users.need(userId);
  const free = spendable(user, 'free');
  const paid = spendable(user, 'paid');
  const available = exact({ free, paid, auto: free + paid }[from]);
  // Written so that an amount that is no number is refused too.
  if (!(amount <= available)) {
    throw new ApiError(402, 'There is not enough credit for this.', {
      data: { insufficientBalance: true, balanceType: from, estimated: amount, available },
    });
  }
  const fromFree = from === 'paid' ? 0 : exact(Math.min(free, amount));
  const shares = { free: fromFree, paid: exact(amount - fromFree) };
  const spent = (['free', 'paid'] as const).filter(balance => shares[balance] > 0);
  for (const balance of spent) {
    move(store, userId, { type: 'debit', balance, amount: shares[balance], purposeType, references });
  }
  return spent;
}

/** Gives back, to the balances it came from, what was charged for something that has come to nothing. */
export function giveBack(store: Store, usageId: string) {
  const rows = store.transactions.where({ _usageId: usageId });
  if (rows.some(({ type }) => type === 'credit')) return;
  for (const { _userId, balanceType: balance, amount, purposeType, _chatId } of rows) {
    // Whoever has left takes their account with them.
    if (!store.users.get(_userId)) continue;
    move(store, _userId, { type: 'credit', balance, amount, purposeType, references: { _chatId, _usageId: usageId } });
  }
}

/** Adds credit, such as a reward or a purchase. */
export const credit = (store: Store, userId: string, balance: BalanceType, amount: number, purposeType: string) =>
  move(store, userId, { type: 'credit', balance, amount, purposeType });

interface Move {
  type: TransactionType;
  balance: BalanceType;
  amount: number;
  purposeType: string;
  references?: Cost['references'];
}

function move(store: Store, userId: string, { type, balance, amount, purposeType, references }: Move) {
  const field = `${balance}Balance` as const;
  const change = type === 'credit' ? amount : -amount;
  const user = store.users.change(userId, known => ({ [field]: exact(Number(known[field] ?? 0) + change) }));
  return store.transactions.add({
    ...references,
    _userId: userId,
    type,
    balanceType: balance,
    amount,
    purposeType,
    freeBalanceAfter: Number(user.freeBalance),
    paidBalanceAfter: Number(user.paidBalance),
  });
}
