import type { BalanceType } from '@/constants/ledger';
import { ApiError } from '../../kit/errors';
import type { Store } from '../collections';
import { useBought } from '../earning/bought';
import { shareOut } from '../earning/commissions';
import { countMade } from '../statistics/counting';
import { exact, move, type References } from './ledger';
import type { RemoteJob, Reservation, User } from './types';

export interface Cost {
  amount: number;
  purposeType: string;
  /** `auto` takes the free credit first and the rest from the paid one. */
  from?: BalanceType | 'auto';
  /** Ids of what it was spent on, such as `_chatId`. */
  references?: References;
  /** The model that does the work. */
  modelName?: string;
}

const BALANCES = ['free', 'paid'] as const;

/** What is left of a balance beside what running work has reserved. */
export const spendable = (user: User, balance: BalanceType) => {
  const [held, reserved] =
    balance === 'free' ? [user.freeBalance, user.reservedFreeBalance] : [user.paidBalance, user.reservedPaidBalance];
  return exact(Number(held ?? 0) - Number(reserved ?? 0));
};

/** What can be spent from a balance, or from both. */
export function available(store: Store, userId: string, from: Cost['from'] = 'auto') {
  const user = store.users.need(userId);
  return from === 'auto' ? exact(spendable(user, 'free') + spendable(user, 'paid')) : spendable(user, from);
}

/** How much each balance gives for something, or the refusal with what is missing. */
function sharesOf(
  store: Store,
  userId: string,
  { amount, from = 'auto' }: Pick<Cost, 'amount' | 'from'>,
): Record<BalanceType, number> {
  const left = available(store, userId, from);
  // A price below nothing would be credit. Written so that an amount that is no number is refused too.
  if (!(amount >= 0 && amount <= left)) {
    throw new ApiError(402, 'There is not enough credit for this.', {
      data: { insufficientBalance: true, balanceType: from, estimated: amount, available: left },
    });
  }
  const free = spendable(store.users.need(userId), 'free');
  const fromFree = from === 'paid' ? 0 : exact(Math.min(free, amount));
  return { free: fromFree, paid: exact(amount - fromFree) };
}

/**
 * Refuses what somebody can't pay before any work is done for it: to read a wish takes a while, and anybody can be a thousand
 * guests without credit.
 */
export const requireBalance = (store: Store, userId: string, cost: Pick<Cost, 'amount' | 'from'>) =>
  void sharesOf(store, userId, cost);

/** The balances that give something. */
const givers = (shares: Record<BalanceType, number>) => BALANCES.filter(balance => shares[balance] > 0);

/** Takes credit for something, or refuses with what is missing. Answers the balances it came from. */
export const charge = (store: Store, userId: string, cost: Cost) =>
  take(store, userId, cost, sharesOf(store, userId, cost));

function take(
  store: Store,
  userId: string,
  { amount: _, from: __, ...cost }: Cost,
  shares: Record<BalanceType, number>,
) {
  return store.together(() => {
    const bought = useBought(store, userId, shares.paid);
    for (const balance of givers(shares)) {
      move(store, userId, { ...cost, type: 'debit', balance, amount: shares[balance] });
    }
    if (bought > 0) shareOut(store, userId, bought, cost.references);
    countMade(store, cost.purposeType, cost.references?._chatId);
    return givers(shares);
  });
}

/**
 * Holds the price of something that is about to be made, or refuses with what is missing. What a remote model went on
 * with after the server's end is `held` already.
 */
export function hold(store: Store, userId: string, cost: Cost, held?: Reservation) {
  const { purposeType, references } = cost;
  let { amount } = cost;
  let shares = held?.shares ?? sharesOf(store, userId, cost);
  const reserveAll = () => {
    reserve(store, userId, shares, 1);
    const _chatId = references?._chatId;
    return store.reservations.add({ _userId: userId, status: 'pending', purposeType, amount, shares, _chatId });
  };
  const { _id } = held ?? store.together(reserveAll);
  const pending = () => store.reservations.where({ _id, status: 'pending' })[0];
  return {
    balanceTypes: givers(shares),

    /** It will cost more than was thought: holds that, or refuses with what is missing. */
    raise: (price: number) => {
      if (price <= amount || !pending()) return;
      store.together(() => {
        reserve(store, userId, shares, -1);
        const raised = sharesOf(store, userId, { ...cost, amount: price });
        reserve(store, userId, raised, 1);
        store.reservations.change(_id, { amount: price, shares: raised });
        [amount, shares] = [price, raised];
      });
    },

    /**
     * Takes the price, together with what `keep` changes: the thing is there and paid, or neither. Where it has cost
     * something else than was held, that is taken as far as there is credit.
     */
    book: <T>(keep: (balanceTypes: BalanceType[]) => T, price = amount): T =>
      store.together(() => {
        if (!pending()) return keep([]);
        reserve(store, userId, shares, -1);
        store.reservations.remove(_id);
        return keep(
          price === amount
            ? take(store, userId, { ...cost, amount }, shares)
            : charge(store, userId, { ...cost, amount: Math.min(price, available(store, userId, cost.from)) }),
        );
      }),

    /** Holds it beyond the server's end. */
    keepFor: (job: RemoteJob) => void (pending() && store.reservations.change(_id, { job })),

    /** Gives it back, unless it was taken already. */
    release: () => {
      const reserved = pending();
      if (reserved) release(store, reserved);
    },
  };
}

export type Hold = ReturnType<typeof hold>;

export function release(store: Store, { _id, _userId, amount, shares }: Reservation) {
  store.together(() => {
    reserve(store, _userId, shares, -1);
    // The history tells what was given back, not that nothing was.
    if (amount) store.reservations.change(_id, { status: 'cancelled' });
    else store.reservations.remove(_id);
  });
}

/** What was being made when the server ended has come to nothing, unless a remote model goes on with it. */
export function releaseHolds(store: Store) {
  for (const reserved of store.reservations.where({ status: 'pending' })) if (!reserved.job) release(store, reserved);
}

function reserve(store: Store, userId: string, { free, paid }: Record<BalanceType, number>, sign: 1 | -1) {
  store.users.change(userId, ({ reservedFreeBalance = 0, reservedPaidBalance = 0 }) => ({
    reservedFreeBalance: exact(Number(reservedFreeBalance) + sign * free),
    reservedPaidBalance: exact(Number(reservedPaidBalance) + sign * paid),
  }));
}
