import type { Call } from '../../kit/area';
import { runAsServer } from '../../kit/background';
import { ApiError, notFound } from '../../kit/errors';
import { requireShelf } from '../media/holdings';
import { type Payment, type Price, paidWork } from '../users/paidWork';
import { giveUp } from './interrupted';
import { changeChoice, choiceOf, openChat, requireRoomFor } from './records';
import { toldBefore } from './toldBefore';

/** What everything that replies are turned into has in common: a place to write to, and a price. */

const FAILED = 'This could not be made. Nothing was taken for it.';

export type Ids = { chatId: string; messageId: string; choiceId: string };
export type Caller = Pick<Call, 'store' | 'files' | 'pace' | 'speech' | 'artist' | 'inker' | 'reading' | 'request'> & {
  user: { _id: string };
};
export type ReplyContext = ReturnType<typeof placeOf>;

/** Comics, films and songs of one reply that are being made at once. */
const MAX_AT_ONCE = 5;

/** Where something new is made of a reply, as long as there is room for it. */
export function placeForNew(call: Caller, ids: Ids): ReplyContext {
  const place = placeOf(call, ids);
  const { videoScenes = [], mangaScenes = [], musicScenes = [] } = place.choice;
  const open = [...videoScenes, ...mangaScenes, ...musicScenes].filter(({ status }) => status === 'generating');
  if (open.length >= MAX_AT_ONCE)
    throw new ApiError(409, 'Much is being made of this reply already. Wait for some of it.');
  // Each step of what is made reads and writes all of it.
  requireRoomFor(place.message);
  requireShelf(call.store, call.user._id);
  return place;
}

/** The reply that is turned into something, the way to write into it, and to pay for that. */
export function placeOf(call: Caller, { chatId, messageId, choiceId }: Ids) {
  const { store } = call;
  const { branch } = openChat(call, chatId);
  const { message, choice } = choiceOf(store, branch, messageId, choiceId);
  return {
    branch,
    message,
    choice,
    toldBefore: () => toldBefore(store, branch, messageId),

    /** Answers the reply as it is then. */
    change: (make: Parameters<typeof changeChoice>[4]) => {
      const changed = changeChoice(store, branch, messageId, choiceId, make);
      if (!changed) throw notFound('This reply');
      return changed;
    },

    /** Makes something for its price. When that fails, nobody goes on waiting for it. */
    paid: <T>(price: Price, work: (payment: Payment) => Promise<T>) =>
      paidWork(call, { ...price, references: { _chatId: branch._chatId } }, async payment => {
        try {
          return await work(payment);
        } catch (error) {
          const left = runAsServer(() =>
            changeChoice(store, branch, messageId, choiceId, made => giveUp(made, FAILED, payment.usage._id)),
          );
          if (!left) payment.throwAway();
          throw error;
        }
      }),
  };
}
