/*
 * Turns a cheap video draft into a final video at a fixed higher resolution. Both routes rely on
 * the same quote: one returns it, the other refuses with its reason or starts the paid rendering
 * in the background and answers with the new record's id. The draft then stores that id, and later
 * quotes read the state of the final video through it.
 */
import {
  dimsForResolution,
  estimateByteplusCostUsd,
  BYTEPLUS_DRAFT_FINAL_RESOLUTION as FINAL,
  modelSupportsDraft,
} from '@/helpers/story/videoPrices';
import type { MediaRecord } from '@/types/media';
import { type Call, createCompleteResponseBody, defineApiArea } from '../../kit/area';
import { ApiError } from '../../kit/errors';
import { requireOwner } from '../../kit/lists';
import { shortText } from '../../kit/shape';
import type { Store } from '../collections';
import { createPaidMediaInBackground } from '../media/paidMedia';
import { videoModels } from '../seed';
import { createVideoModelRequest, generateVideoFiles } from './making';

/**
 * Used when a draft's duration is missing, zero or not a number, for the price as well as for the
 * rendering.
 */
const SECONDS = 5;

export const videoDraftRoutes = defineApiArea(({ get, post }) => {
  get('video-generation/draft/:mediaId/finalize-quote', ({ params, ...call }) =>
    createCompleteResponseBody({ quote: quoteFor(call, params.mediaId) }),
  );

  post('video-generation/draft/finalize', { once: 'moment', body: { _mediaId: shortText } }, ({ body, ...call }) => {
    // The quote is worked out afresh here, so a draft that expired or was finalized since the
    // client last asked is still refused.
    const { blocked } = quoteFor(call, body._mediaId);
    if (blocked) throw new ApiError(409, 'This draft cannot be rendered at 1080p right now.', { data: { blocked } });
    return { mediaId: renderFinal(call, call.store.media.need(body._mediaId)) };
  });
});

const secondsOf = ({ duration }: MediaRecord) => Number(duration) || SECONDS;

/**
 * A draft without a snapshot, with an unknown model or with a model that can't make drafts gives
 * undefined, which the quote reports as draftModelUnavailable.
 */
const modelOf = ({ videoGenUsageSnapshot: { _videoGenModelId } = {} }: MediaRecord) => {
  const model = videoModels.find(({ _id }) => _id === _videoGenModelId);
  return modelSupportsDraft(model) ? model : undefined;
};

function quoteFor({ store, user }: Pick<Call, 'store' | 'user'>, id: string) {
  const found = store.media.get(id);
  const draft = found && requireOwner(found, user);
  const blocked = objectionTo(store, draft);
  if (blocked || !draft) return { canFinalize: false, blocked, estimatedCost: 0 };
  return { canFinalize: true, estimatedCost: priceFor(draft) };
}

/**
 * Returns the first reason against finalizing, or undefined. The order matters: a final video that
 * is still streaming must be reported as in progress before the check that treats its id as
 * finalized. If the id is set but its record is gone, the draft counts as finalized.
 */
function objectionTo(store: Store, draft?: MediaRecord) {
  if (!draft?.isDraft) return 'draftNotFound';
  if (draft.streaming || !draft.url) return 'draftNotReady';
  const final = store.media.get(draft._finalMediaId);
  if (final?.streaming) return 'draftFinalInProgress';
  // A failed attempt wasn't charged and can be repeated.
  if (draft._finalMediaId && !final?.failed) return 'draftAlreadyFinalized';
  if (draft.draftExpiresAt && Date.parse(draft.draftExpiresAt) <= Date.now()) return 'draftExpired';
  return modelOf(draft) ? undefined : 'draftModelUnavailable';
}

/**
 * Rounds up to whole cents, so 0.231 becomes 0.24. Call it only for a draft without an objection,
 * since the model must exist.
 */
function priceFor(draft: MediaRecord) {
  const size = dimsForResolution(FINAL, draft.aspectRatio)!;
  const clip = { ...size, durationSeconds: secondsOf(draft), resolution: FINAL };
  return Math.ceil(estimateByteplusCostUsd(modelOf(draft)!, clip) * 100) / 100;
}

function renderFinal(call: Omit<Call, 'params' | 'body'>, draft: MediaRecord) {
  const { _id, description, imagePrompt, aspectRatio, duration, _galleryId, videoGenUsageSnapshot } = draft;
  const { inputSnapshot } = videoGenUsageSnapshot ?? {};
  const order = {
    kind: 'film',
    model: modelOf(draft),
    amount: priceFor(draft),
    purposeType: 'video-generation',
    record: { description, imagePrompt, aspectRatio, duration, _galleryId },
    source: {
      ...videoGenUsageSnapshot,
      ...(inputSnapshot && { inputSnapshot: { ...inputSnapshot, resolution: FINAL } }),
      draftStage: 'final',
    },
  } as const;
  // The record comes back at once, while the callback renders later. The amount in the order is
  // the one that the quote showed.
  const final = createPaidMediaInBackground(call, order, async () => {
    await call.pace.wait(1500);
    // The draft's own settings replace the first two defaults, but the aspect ratio and the final
    // resolution come last and win over the snapshot.
    const input = { version: 1, generateAudio: false, ...inputSnapshot, aspectRatio, resolution: FINAL };
    const prompt = imagePrompt || description || 'a quiet place';
    const request = await createVideoModelRequest(call, _id, prompt, { ...input, duration: secondsOf(draft) });
    return generateVideoFiles(call, { ...request, isDraftFinal: true });
  });
  // There is no await between the quote in the route and this link, so the next request already
  // sees the final video and can't start another.
  call.store.media.change(_id, { _finalMediaId: final._id });
  return final._id;
}
