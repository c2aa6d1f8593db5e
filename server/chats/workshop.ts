import type { Call } from '../../kit/area';
import { runAsServer } from '../../kit/background';
import { ApiError, notFound } from '../../kit/errors';
import { requireShelf } from '../media/holdings';
import { type Payment, type Price, paidWork } from '../users/paidWork';
import { giveUp } from './interrupted';
import { changeChoice, choiceOf, openChat, requireRoomFor } from './records';
import { toldBefore } from './toldBefore';

/** Shared steps for all media made from replies: finding and changing the reply, and payment. */

const FAILED = 'This could not be made. Nothing was taken for it.';

export type Ids = { chatId: string; messageId: string; choiceId: string };
export type Caller = Pick<Call, 'store' | 'files' | 'pace' | 'speech' | 'artist' | 'inker' | 'reading' | 'request'> & {
  user: { _id: string };
};
export type ReplyContext = ReturnType<typeof placeOf>;

/** Maximum number of comics, videos and songs that are generated for one reply at the same time. */
const MAX_AT_ONCE = 5;

/** Like `placeOf`, for new media: rejects the call if the message has reached its maximum size. */
export function placeForNew(call: Caller, ids: Ids): ReplyContext {
  const place = placeOf(call, ids);
  const { videoScenes = [], mangaScenes = [], musicScenes = [] } = place.choice;
  const open = [...videoScenes, ...mangaScenes, ...musicScenes].filter(({ status }) => status === 'generating');
  if (open.length >= MAX_AT_ONCE)
    throw new ApiError(409, 'Much is being made of this reply already. Wait for some of it.');
  // Each step of the work reads and writes the whole message.
  requireRoomFor(place.message);
  requireShelf(call.store, call.user._id);
  return place;
}

/** The reply to turn into media, with functions to change it and to charge the user. */
export function placeOf(call: Caller, { chatId, messageId, choiceId }: Ids) {
  const { store } = call;
  const { branch } = openChat(call, chatId);
  const { message, choice } = choiceOf(store, branch, messageId, choiceId);
  return {
    branch,
    message,
    choice,
    toldBefore: () => toldBefore(store, branch, messageId),

    change: (make: Parameters<typeof changeChoice>[4]) => {
      const changed = changeChoice(store, branch, messageId, choiceId, make);
      if (!changed) throw notFound('This reply');
      return changed;
    },

    /** Runs paid work; if it fails, the unfinished media is marked as failed. */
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
