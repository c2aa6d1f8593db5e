import type { UsageRecord } from '@/types/message';
import type { Call } from '../kit/area';
import { newId } from '../kit/collection';
import { notFound } from '../kit/errors';
import { charge, giveBack } from '../users/balance';
import { changeChoice, choiceOf, openChat } from './records';

/** What everything that replies are turned into has in common: a place to write to, and a price. */

export type Ids = { chatId: string; messageId: string; choiceId: string };
export type Caller = Pick<Call, 'store' | 'files' | 'pace'> & { user: { _id: string } };
export type Place = ReturnType<typeof placeOf>;

/** The reply that is turned into something, the way to write into it, and what that costs. */
export function placeOf(call: Caller, { chatId, messageId, choiceId }: Ids) {
  const { store, user } = call;
  const { branch } = openChat(call, chatId);
  const { choice } = choiceOf(store, branch, messageId, choiceId);
  const paid: string[] = [];
  return {
    branch,
    choice,

    /** Answers the reply as it is then. */
    change: (make: Parameters<typeof changeChoice>[4]) => {
      const changed = changeChoice(store, branch, messageId, choiceId, make);
      if (!changed) throw notFound('This reply');
      return changed;
    },

    /** Takes the price of something that is about to be made, or refuses. */
    pay: (amount: number, purposeType: string, madeBy: Partial<UsageRecord> = {}): UsageRecord => {
      const _id = newId();
      const references = { _chatId: branch._chatId, _usageId: _id };
      const balanceTypes = charge(store, user._id, { amount, purposeType, references });
      paid.push(_id);
      const isPaid = balanceTypes.includes('paid');
      return { _id, type: purposeType, baseCost: amount, totalCost: amount, balanceTypes, paid: isPaid, ...madeBy };
    },

    /** Does the work; when it fails, what was paid for it is given back. */
    make: async <T>(work: () => Promise<T>): Promise<T> => {
      try {
        return await work();
      } catch (error) {
        for (const id of paid) giveBack(store, id);
        throw error;
      }
    },
  };
}
