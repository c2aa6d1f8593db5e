import type { BalanceType } from '@/constants/ledger';
import { ApiError } from '../../kit/errors';
import type { Store } from '../collections';
import { spendBoughtCredit } from '../earning/boughtCredit';
import { payCommissions } from '../earning/commissions';
import { countGeneratedMedia } from '../statistics/counting';
import { changeBalance, type LedgerReferences, roundToMillionth } from './ledger';
import type { RemoteModelJob, Reservation, User } from './types';

export interface CreditCost {
  amount: number;
  purposeType: string;
  /** `auto` uses free credit first, then paid credit. */
  from?: BalanceType | 'auto';
  /** Ids of related records, such as `_chatId`. */
  references?: LedgerReferences;
  modelName?: string;
}

const BALANCES = ['free', 'paid'] as const;

export const subtractReservedCredit = (user: User, balance: BalanceType) => {
  const [held, reserved] =
    balance === 'free' ? [user.freeBalance, user.reservedFreeBalance] : [user.paidBalance, user.reservedPaidBalance];
  return roundToMillionth(Number(held ?? 0) - Number(reserved ?? 0));
};

export function available(store: Store, userId: string, from: CreditCost['from'] = 'auto') {
  const user = store.users.need(userId);
  return from === 'auto'
    ? roundToMillionth(subtractReservedCredit(user, 'free') + subtractReservedCredit(user, 'paid'))
    : subtractReservedCredit(user, from);
}

function splitPriceBetweenBalances(
  store: Store,
  userId: string,
  { amount, from = 'auto' }: Pick<CreditCost, 'amount' | 'from'>,
): Record<BalanceType, number> {
  const left = available(store, userId, from);
  // Rejects negative prices, which would add credit, and NaN.
  if (!(amount >= 0 && amount <= left)) {
    throw new ApiError(402, 'You don’t have enough credits for this.', {
      data: { insufficientBalance: true, balanceType: from, estimated: amount, available: left },
    });
  }
  const free = subtractReservedCredit(store.users.need(userId), 'free');
  const fromFree = from === 'paid' ? 0 : roundToMillionth(Math.min(free, amount));
  return { free: fromFree, paid: roundToMillionth(amount - fromFree) };
}

/**
 * Rejects users without enough credit before any work is done, because analysing a prompt is slow and one person can
 * create many guests without credit.
 */
export const requireEnoughCredit = (store: Store, userId: string, cost: Pick<CreditCost, 'amount' | 'from'>) =>
  void splitPriceBetweenBalances(store, userId, cost);

const getUsedBalances = (shares: Record<BalanceType, number>) => BALANCES.filter(balance => shares[balance] > 0);

export const chargeUser = (store: Store, userId: string, cost: CreditCost) =>
  take(store, userId, cost, splitPriceBetweenBalances(store, userId, cost));

function take(
  store: Store,
  userId: string,
  { amount: _, from: __, ...cost }: CreditCost,
  shares: Record<BalanceType, number>,
) {
  return store.together(() => {
    const bought = spendBoughtCredit(store, userId, shares.paid);
    for (const balance of getUsedBalances(shares)) {
      changeBalance(store, userId, { ...cost, type: 'debit', balance, amount: shares[balance] });
    }
    if (bought > 0) payCommissions(store, userId, bought, cost.references);
    countGeneratedMedia(store, cost.purposeType, cost.references?._chatId);
    return getUsedBalances(shares);
  });
}

/** `held` is an existing reservation for a remote job that continues after a restart. */
export function reserveCredit(store: Store, userId: string, cost: CreditCost, held?: Reservation) {
  const { purposeType, references } = cost;
  let { amount } = cost;
  let shares = held?.shares ?? splitPriceBetweenBalances(store, userId, cost);
  const reserveAll = () => {
    reserve(store, userId, shares, 1);
    const _chatId = references?._chatId;
    return store.reservations.add({ _userId: userId, status: 'pending', purposeType, amount, shares, _chatId });
  };
  const { _id } = held ?? store.together(reserveAll);
  const pending = () => store.reservations.where({ _id, status: 'pending' })[0];
  return {
    balanceTypes: getUsedBalances(shares),

    raise: (price: number) => {
      if (price <= amount || !pending()) return;
      store.together(() => {
        reserve(store, userId, shares, -1);
        const raised = splitPriceBetweenBalances(store, userId, { ...cost, amount: price });
        reserve(store, userId, raised, 1);
        store.reservations.change(_id, { amount: price, shares: raised });
        [amount, shares] = [price, raised];
      });
    },

    /**
     * Charges the price in the same transaction as the changes of `keep`. If the real price is higher than the reserved
     * amount, the difference is charged as far as credit is available.
     */
    book: <T>(keep: (balanceTypes: BalanceType[]) => T, price = amount): T =>
      store.together(() => {
        if (!pending()) return keep([]);
        reserve(store, userId, shares, -1);
        store.reservations.remove(_id);
        return keep(
          price === amount
            ? take(store, userId, { ...cost, amount }, shares)
            : chargeUser(store, userId, { ...cost, amount: Math.min(price, available(store, userId, cost.from)) }),
        );
      }),

    /** Keeps the reservation for a remote model's job, so that it survives a restart of the server. */
    keepFor: (job: RemoteModelJob) => void (pending() && store.reservations.change(_id, { job })),

    release: () => {
      const reserved = pending();
      if (reserved) release(store, reserved);
    },
  };
}

export type CreditReservation = ReturnType<typeof reserveCredit>;

export function release(store: Store, { _id, _userId, amount, shares }: Reservation) {
  store.together(() => {
    reserve(store, _userId, shares, -1);
    // Cancelled reservations stay in the history, except those without an amount.
    if (amount) store.reservations.change(_id, { status: 'cancelled' });
    else store.reservations.remove(_id);
  });
}

/** Remote jobs continue after a restart, so their reservations stay. */
export function releaseInterruptedReservations(store: Store) {
  for (const reserved of store.reservations.where({ status: 'pending' })) if (!reserved.job) release(store, reserved);
}

function reserve(store: Store, userId: string, { free, paid }: Record<BalanceType, number>, sign: 1 | -1) {
  store.users.change(userId, ({ reservedFreeBalance = 0, reservedPaidBalance = 0 }) => ({
    reservedFreeBalance: roundToMillionth(Number(reservedFreeBalance) + sign * free),
    reservedPaidBalance: roundToMillionth(Number(reservedPaidBalance) + sign * paid),
  }));
}
