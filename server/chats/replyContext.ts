/*
 * Finds the reply that a media call is about and bundles what the call needs to work on it.
 * `getReplyContext` checks the chat first and then the reply, and returns both with functions
 * bound to these ids. New media goes through `getReplyContextForNewMedia`, which adds limits
 * before any work starts. Paid work runs inside `paid`, which cleans up the reply if the work
 * fails.
 */
import type { Call } from '../../kit/area';
import { runAsServer } from '../../kit/background';
import { ApiError, notFound } from '../../kit/errors';
import { requireAvailableStorage } from '../media/storageUsage';
import { type PaidOperationPayment, type PaidOperationPrice, runPaidOperation } from '../users/paidWork';
import { listEarlierStoryTexts } from './earlierStory';
import { failUnfinishedMedia } from './interruptedReplies';
import { changeReplyChoice, requireReplyChoice, requireSpaceInMessage, requireUnchangedChat } from './records';

const FAILED = 'This could not be created. You were not charged.';

export type ReplyIds = { chatId: string; messageId: string; choiceId: string };
export type ReplyMediaCallContext = Pick<
  Call,
  'store' | 'files' | 'pace' | 'speech' | 'artist' | 'inker' | 'reading' | 'request'
> & {
  user: { _id: string };
};
export type ReplyContext = ReturnType<typeof getReplyContext>;

const MAX_MEDIA_JOBS_PER_REPLY = 5;

/**
 * Like `getReplyContext`, for new media: rejects the call if too much is being generated for the reply, or if its
 * message has reached the maximum size.
 */
export function getReplyContextForNewMedia(call: ReplyMediaCallContext, ids: ReplyIds): ReplyContext {
  const place = getReplyContext(call, ids);
  const { videoScenes = [], mangaScenes = [], musicScenes = [] } = place.choice;
  // Videos, manga and music share one limit: with two videos and three music scenes still
  // generating, the next request gets a 409. Finished and failed entries don't count.
  const open = [...videoScenes, ...mangaScenes, ...musicScenes].filter(({ status }) => status === 'generating');
  if (open.length >= MAX_MEDIA_JOBS_PER_REPLY)
    throw new ApiError(
      409,
      'Too much is being created for this reply at once. Please wait until something is finished.',
    );
  // Each step of the generation reads and writes the whole message, so its size is limited.
  requireSpaceInMessage(place.message);
  requireAvailableStorage(call.store, call.user._id);
  return place;
}

export function getReplyContext(call: ReplyMediaCallContext, { chatId, messageId, choiceId }: ReplyIds) {
  const { store } = call;
  const { branch } = requireUnchangedChat(call, chatId);
  const { message, choice } = requireReplyChoice(store, branch, messageId, choiceId);
  return {
    branch,
    message,
    choice,
    // A function, so that the earlier texts are only collected for callers that need them.
    toldBefore: () => listEarlierStoryTexts(store, branch, messageId),

    // The reply can be deleted while media is being made, so a change that finds nothing is
    // reported as not found.
    change: (make: Parameters<typeof changeReplyChoice>[4]) => {
      const changed = changeReplyChoice(store, branch, messageId, choiceId, make);
      if (!changed) throw notFound('This reply');
      return changed;
    },

    /** Runs paid work; if it fails, the unfinished media is marked as failed. */
    paid: <T>(price: PaidOperationPrice, work: (payment: PaidOperationPayment) => Promise<T>) =>
      runPaidOperation(call, { ...price, references: { _chatId: branch._chatId } }, async payment => {
        try {
          return await work(payment);
        } catch (error) {
          // The usage id is passed along to tell this job's media from that of other jobs on the
          // same reply.
          const left = runAsServer(() =>
            changeReplyChoice(store, branch, messageId, choiceId, made =>
              failUnfinishedMedia(made, FAILED, payment.usage._id),
            ),
          );
          // Nothing was changed, so there is no reply left that could show the failure.
          if (!left) payment.throwAway();
          // Thrown again so that `runPaidOperation` also learns of the failure.
          throw error;
        }
      }),
  };
}
