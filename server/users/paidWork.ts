import type { UsageRecord } from '@/types/message';
import { newId } from '../../kit/collection';
import type { Store } from '../collections';
import { type Cost, type Hold, hold } from './balance';
import { exact } from './ledger';
import type { Reservation } from './types';

export interface Price extends Cost {
  /** Who makes it, for those who look at its price. */
  madeBy?: Partial<UsageRecord>;
  /** Was held before the server was restarted. */
  held?: Reservation;
}

export interface Payment {
  /** What the thing itself remembers of its price. */
  usage: UsageRecord;
  /** Keeps what was made and takes its price: both, or neither. */
  book: Hold['book'];
  keepFor: Hold['keepFor'];
  /** Notes that so much of it can be heard or seen before it is finished, of 1 in all. */
  handOut: (part?: number) => void;
  /** The person has thrown away what it was made for: it costs as much as was handed out. */
  throwAway: () => void;
}

/**
 * Makes something that has a price. It is held while the work goes on, taken with `book` (at the latest when the work
 * is done), and free again when the work fails or the server ends. Refuses at once when there is not enough credit.
 */
export function paidWork<T>(
  { store, user }: { store: Store; user: { _id: string } },
  { madeBy, held: reservation, ...cost }: Price,
  work: (payment: Payment) => Promise<T>,
): Promise<T> {
  const { amount, purposeType, references } = cost;
  const _id = newId();
  const order = { modelName: nameOf(madeBy), ...cost, references: { ...references, _usageId: _id } };
  const { balanceTypes, book, keepFor, release } = hold(store, user._id, order, reservation);
  const paid = balanceTypes.includes('paid');
  const usage = { _id, type: purposeType, baseCost: amount, totalCost: amount, balanceTypes, paid, ...madeBy };
  let out = 0;
  const handOut = (part = 1) => {
    out = Math.max(out, part);
  };
  const throwAway = () => {
    if (out) book(() => {}, exact(amount * out));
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
