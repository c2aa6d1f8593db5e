/*
 * Quotes and renders the full-size version of a draft film. Both calls go through `quoteFor`, so a
 * draft is judged by the same rules when its price is shown and when it is rendered. Rendering
 * goes on after the answer: the caller gets the id of a record marked as streaming, which is later
 * completed or marked as broken. The draft points to that record through `_finalMediaId`, and its
 * state decides whether another attempt may begin.
 */
import {
  dimsForResolution,
  estimateByteplusCostUsd,
  BYTEPLUS_DRAFT_FINAL_RESOLUTION as FINAL,
  modelSupportsDraft,
} from '@/helpers/story/videoPrices';
import type { MediaRecord } from '@/types/media';
import { payerOf } from '../chats/paying';
import type { Store } from '../collections';
import { shootClip } from '../comics/clips';
import { answer, area, type Call } from '../kit/area';
import { ApiError } from '../kit/errors';
import { owned } from '../kit/lists';
import { line } from '../kit/shape';
import { brokenMedia } from '../media/records';
import { type Price, paidWork } from '../users/paidWork';
import { videoModels } from '../world';

const SECONDS = 5;
const DRAWN = 'This film could not be made. Nothing was taken for it.';

/** Small drafts of films, and the same shot once more in full size. */
export const videoDrafts = area(({ get, post }) => {
  get('video-generation/draft/:mediaId/finalize-quote', ({ params, ...call }) =>
    answer({ quote: quoteFor(call, params.mediaId) }),
  );

  post('video-generation/draft/finalize', { body: { _mediaId: line } }, ({ body, ...call }) => {
    // Judged again here, since the draft may have expired or been finalized since the quote was
    // read. A missing draft is blocked too, so `need` below finds its record.
    const { blocked } = quoteFor(call, body._mediaId);
    if (blocked) throw new ApiError(409, 'This draft cannot be rendered at 1080p right now.', { data: { blocked } });
    return { mediaId: renderFinal(call, call.store.media.need(body._mediaId)) };
  });
});

/**
 * A duration that is missing, zero or not a number becomes 5 seconds: "8" gives 8, "auto" gives 5.
 */
const secondsOf = ({ duration }: MediaRecord) => Number(duration) || SECONDS;

/**
 * Gives undefined both for a model that is no longer in the catalogue and for one that cannot make
 * drafts.
 */
const modelOf = ({ videoGenUsageSnapshot: { _videoGenModelId } = {} }: MediaRecord) => {
  const model = videoModels.find(({ _id }) => _id === _videoGenModelId);
  return modelSupportsDraft(model) ? model : undefined;
};

function quoteFor({ store, user }: Pick<Call, 'store' | 'user'>, id: string) {
  const found = store.media.get(id);
  const draft = found && owned(found, user);
  const blocked = objectionTo(store, draft);
  if (blocked || !draft) return { canFinalize: false, blocked, estimatedCost: 0 };
  return { canFinalize: true, estimatedCost: priceFor(draft).amount };
}

/**
 * The first reason that applies is the one reported, so the order matters: a draft that has
 * expired while its final is still being made is reported as in progress.
 */
function objectionTo(store: Store, draft?: MediaRecord) {
  if (!draft?.isDraft) return 'draftNotFound';
  if (draft.streaming || !draft.url) return 'draftNotReady';
  // If the final's record has been removed, the draft still holds its id and there is no `failed`
  // to read, so it counts as already finalized.
  const final = store.media.get(draft._finalMediaId);
  if (final?.streaming) return 'draftFinalInProgress';
  // One that has failed cost nothing, and may be tried again.
  if (draft._finalMediaId && !final?.failed) return 'draftAlreadyFinalized';
  // A draft without an expiry date does not expire, and one that expires at this very moment
  // already has.
  if (draft.draftExpiresAt && Date.parse(draft.draftExpiresAt) <= Date.now()) return 'draftExpired';
  return modelOf(draft) ? undefined : 'draftModelUnavailable';
}

/**
 * Call it only for a draft that `objectionTo` has let through: the model is taken for granted
 * here.
 */
function priceFor(draft: MediaRecord): Price {
  const model = modelOf(draft)!;
  const size = dimsForResolution(FINAL, draft.aspectRatio)!;
  const clip = { ...size, durationSeconds: secondsOf(draft), resolution: FINAL };
  // Rounded up to the next hundredth: an estimate of 0.4321 becomes 43.21, then 44, and is charged
  // as 0.44.
  return {
    amount: Math.ceil(estimateByteplusCostUsd(model, clip) * 100) / 100,
    from: payerOf(model),
    purposeType: 'video-generation',
    madeBy: { provider: 'hearth' },
  };
}

/** Begins it, and answers which film to wait for. */
function renderFinal({ store, user, ...call }: Omit<Call, 'params' | 'body'>, draft: MediaRecord) {
  const { _id, description, imagePrompt, aspectRatio, duration, _galleryId, videoGenUsageSnapshot } = draft;
  let finalId = '';
  const work = paidWork({ store, user }, priceFor(draft), async ({ usage, book }) => {
    const kept = { description, imagePrompt, aspectRatio, duration, _galleryId };
    // Nothing may be awaited before this: `renderFinal` returns `finalId` without waiting for the
    // work, so the record must exist by the time `paidWork` hands back its promise.
    finalId = store.media.add({
      ...kept,
      _userId: user._id,
      type: 'video',
      generated: true,
      streaming: true,
      status: 'generating',
    })._id;
    // Linked before the long wait, so that a second request meanwhile is refused as in progress.
    // After a failed attempt this replaces the old id.
    store.media.change(_id, { _finalMediaId: finalId });
    await call.pace.wait(1500);
    const film = await shootClip(call, {
      prompt: imagePrompt || description || 'a quiet place',
      ratio: aspectRatio,
      resolution: FINAL,
      seconds: secondsOf(draft),
      firstFrame: videoGenUsageSnapshot?.inputSnapshot?.firstFrame?.url,
      take: _id,
    });
    // Comes last, so a shot that fails never gets here. The fields after `film` and after the
    // draft's snapshot override what those bring along.
    book(() =>
      store.media.change(finalId, {
        ...film,
        streaming: false,
        status: 'completed',
        _videoGenUsageId: usage._id,
        videoGenUsageSnapshot: {
          ...videoGenUsageSnapshot,
          draftStage: 'final',
          totalCost: usage.totalCost,
          paid: usage.paid,
        },
      }),
    );
  });
  // The caller has its answer by now, so a failure can only be shown on the record. The check for
  // streaming leaves a film alone that was already completed.
  work.catch(error => {
    if (store.media.get(finalId)?.streaming) store.media.change(finalId, brokenMedia(DRAWN));
    console.error(error);
  });
  return finalId;
}
