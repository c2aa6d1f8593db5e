import type { UsageRecord } from '@/types/message';
import { newId } from '../../kit/collection';
import type { Store } from '../collections';
import { type CreditCost, type CreditReservation, reserveCredit } from './balance';
import { roundToMillionth } from './ledger';
import type { Reservation } from './types';

export interface PaidOperationPrice extends CreditCost {
  /** The model, shown in the list of payments. */
  madeBy?: Partial<UsageRecord>;
  /** A reservation from before a restart of the server. */
  held?: Reservation;
}

export interface PaidOperationPayment {
  usage: UsageRecord;
  /** Saves the result and charges the price in one transaction. */
  book: CreditReservation['book'];
  keepFor: CreditReservation['keepFor'];
  /** Tells which part of the result the user can already see or hear, from 0 to 1. */
  handOut: (part?: number) => void;
  /** The user has discarded the result: only the part that was already available is charged. */
  throwAway: () => void;
}

/**
 * Runs work that has a price. The price is reserved at the start, charged by `book` or at the end, and returned if the
 * work fails or the server stops. Rejects the call if there isn't enough credit.
 */
export function runPaidOperation<T>(
  { store, user }: { store: Store; user: { _id: string } },
  { madeBy, held: reservation, ...cost }: PaidOperationPrice,
  work: (payment: PaidOperationPayment) => Promise<T>,
): Promise<T> {
  const { amount, purposeType, references } = cost;
  const _id = newId();
  const order = { modelName: nameOf(madeBy), ...cost, references: { ...references, _usageId: _id } };
  const { balanceTypes, book, keepFor, release } = reserveCredit(store, user._id, order, reservation);
  const paid = balanceTypes.includes('paid');
  const usage = { _id, type: purposeType, baseCost: amount, totalCost: amount, balanceTypes, paid, ...madeBy };
  let out = 0;
  const handOut = (part = 1) => {
    out = Math.max(out, part);
  };
  const throwAway = () => {
    if (out) book(() => {}, roundToMillionth(amount * out));
  };
  const run = async () => {
    try {
      const made = await work({ usage, book, keepFor, handOut, throwAway });
      book(() => {});
      return made;
    } catch (error) {
      release();
      throw error;
    }
  };
  return run();
}

const nameOf = ({ llmSnapshot, imageGenModelSnapshot, videoGenModelSnapshot, model }: Partial<UsageRecord> = {}) =>
  (llmSnapshot ?? imageGenModelSnapshot ?? videoGenModelSnapshot)?.name ?? model;
