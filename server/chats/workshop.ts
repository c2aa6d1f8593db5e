import type { UsageRecord } from '@/types/message';
import type { Call } from '../kit/area';
import { newId } from '../kit/collection';
import { charge } from '../users/balance';
import { type Branch, changeChoice, choiceOf, openChat } from './records';

/** What everything that replies are turned into has in common: a place to write to, and a price. */

export type Ids = { chatId: string; messageId: string; choiceId: string };
export type Caller = Pick<Call, 'store' | 'files' | 'pace'> & { user: { _id: string } };
export type Place = ReturnType<typeof placeOf>;

/** The reply that is turned into something, and the way to write into it. */
export function placeOf(call: Caller, { chatId, messageId, choiceId }: Ids) {
  const { branch } = openChat(call, chatId);
  const { choice } = choiceOf(branch, messageId, choiceId);
  /** Answers the reply as it is then. */
  const change = (make: Parameters<typeof changeChoice>[4]) =>
    choiceOf(changeChoice(call.store, branch._id, messageId, choiceId, make), messageId, choiceId).choice;
  return { branch, choice, change };
}

/** Takes the price of something that is about to be made, or refuses. */
export function pay(
  { store, user }: Caller,
  { _chatId }: Branch,
  amount: number,
  purposeType: string,
  madeBy: Partial<UsageRecord> = {},
): UsageRecord {
  const balanceTypes = charge(store, user._id, { amount, purposeType, references: { _chatId } });
  const paid = balanceTypes.includes('paid');
  return { _id: newId(), type: purposeType, baseCost: amount, totalCost: amount, balanceTypes, paid, ...madeBy };
}
