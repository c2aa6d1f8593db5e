/*
 * Settles replies and media whose generation has ended without a result.
 * `finishInterruptedReplies` repairs the stored records, while `removeUnfinishedMedia` and
 * `failUnfinishedMedia` only return changed copies and leave writing to their caller. Text that
 * was still streaming is closed by `markAsInterrupted`; media is either left out or marked as
 * failed.
 */
import type { MangaPage, MessageChoice, UsageRecord } from '@/types/message';
import { runEachAsServer } from '../../kit/background';
import type { Store } from '../collections';
import { createFailedMediaFields } from '../media/records';
import { releaseInterruptedReservations } from '../users/balance';
import { isGenerating, isReplyUnfinished, toStoredMessage } from './records';

const ENDED = 'The server was stopped before this was finished.';

/**
 * Cleans up work that was interrupted when the server stopped: unfinished replies keep their text, and unfinished
 * scenes and songs are marked as failed and refunded.
 */
export function finishInterruptedReplies(store: Store) {
  // Has to come before the query below, which takes every reservation that is still pending as a
  // sign of work in progress.
  releaseInterruptedReservations(store);
  // Pending reservations belong to jobs that a remote model is still working on.
  const goingOn = new Set(store.reservations.where({ status: 'pending' }).map(({ job }) => job?.mediaId));
  runEachAsServer(store.media.ids({ streaming: true }), id => {
    if (!goingOn.has(id)) store.media.change(id, createFailedMediaFields(`${ENDED} You were not charged.`));
  });
  runEachAsServer(store.messages.ids({ isUnfinished: true }), id => {
    const { _branchId, message } = store.messages.need(id);
    // A reply that was streaming without any text yet is dropped. One that had got as far as "The
    // door" stays with that text and is marked as interrupted.
    const choices = message.choices
      .filter(({ streaming, content }) => !streaming || content)
      .map(choice =>
        isReplyUnfinished(choice)
          ? { ...choice, ...markAsInterrupted(choice), ...failUnfinishedMedia(choice, ENDED) }
          : choice,
      );
    store.messages.change(id, toStoredMessage({ _id: _branchId }, { ...message, choices }));
  });
}

/** Leaves out media that is still being generated, because only the original message gets it. */
export const removeUnfinishedMedia = (choices: readonly MessageChoice[]): MessageChoice[] =>
  choices
    .filter(({ streaming, content }) => !streaming || content)
    .map(choice =>
      isReplyUnfinished(choice)
        ? {
            ...choice,
            ...markAsInterrupted(choice),
            mangaScenes: choice.mangaScenes?.filter(scene => !isGenerating(scene)),
            videoScenes: choice.videoScenes?.filter(scene => !isGenerating(scene)),
            musicScenes: choice.musicScenes?.filter(scene => !isGenerating(scene)),
            visualNovels: choice.visualNovels?.filter(({ streaming }) => !streaming),
            mediaSnapshots: choice.mediaSnapshots?.filter(({ streaming }) => !streaming),
          }
        : choice,
    );

/**
 * Tool calls still in the state `calling` are removed, as their results will not arrive; the
 * others stay. A reply that was not streaming gets no changes, so its finish reason survives.
 */
const markAsInterrupted = ({ streaming, toolCalls }: MessageChoice): Partial<MessageChoice> =>
  streaming
    ? {
        streaming: false,
        finishReason: 'interrupted',
        ...(toolCalls && { toolCalls: toolCalls.filter(({ status }) => status !== 'calling') }),
      }
    : {};

/** Without `usageId`, all unfinished media of the reply is marked as failed. */
export function failUnfinishedMedia(choice: MessageChoice, error: string, usageId = ''): Partial<MessageChoice> {
  // The usage id can sit at different depths of a scene, so the whole scene is searched as JSON
  // text.
  const isLost = (scene: { status?: string }) => isGenerating(scene) && JSON.stringify(scene).includes(usageId);
  // Streaming pieces of the failed job are removed instead of marked; finished pieces and those of
  // other jobs stay.
  const isKept = (piece: { streaming?: boolean }) => !(piece.streaming && JSON.stringify(piece).includes(usageId));
  const failed = <Piece extends { status?: string }>(piece: Piece) =>
    piece.status === 'completed' || piece.status === 'pending' ? piece : { ...piece, status: 'failed' as const, error };
  // The failed job was refunded, so its price is removed.
  const taken = (usages: UsageRecord[] = []) => usages.filter(({ _id }) => _id !== (usageId || usages.at(-1)?._id));
  return {
    mangaScenes: choice.mangaScenes?.map(scene => {
      if (!isLost(scene)) return scene;
      // From the usages a, b and c, the id b leaves a and c. Without an id the last one is
      // dropped, leaving a and b.
      const imageGenUsages = taken(scene.imageGenUsages);
      const isTaken = (page: MangaPage) => imageGenUsages.some(({ _id }) => _id === page._imageGenUsageId);
      // A page keeps its price only if its usage is still in the list. The price goes even from a
      // completed page, whose status and picture stay.
      const pages = scene.pages?.map(page => failed(isTaken(page) ? page : withoutPrice(page)));
      return { ...scene, status: 'failed', imageGenUsages, pages };
    }),
    videoScenes: choice.videoScenes?.map(scene =>
      isLost(scene)
        ? { ...scene, status: 'failed', videoGenUsages: taken(scene.videoGenUsages), beats: scene.beats?.map(failed) }
        : scene,
    ),
    musicScenes: choice.musicScenes?.map(scene =>
      isLost(scene) ? { ...scene, status: 'failed', errorMessage: error } : scene,
    ),
    visualNovels: choice.visualNovels?.filter(isKept),
    mediaSnapshots: choice.mediaSnapshots?.filter(isKept),
  };
}

/**
 * Builds new objects, so the page passed in keeps its price. A page without a snapshot does not
 * gain an empty one.
 */
const withoutPrice = ({ mediaSnapshot, ...page }: MangaPage): MangaPage => ({
  ...page,
  ...(mediaSnapshot && { mediaSnapshot: { ...mediaSnapshot, imageGenUsageSnapshot: undefined } }),
});
