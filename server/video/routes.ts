/*
 * Takes orders for videos and gives back the settings of existing ones. An order is checked
 * against its model and its inputs, then turned into price options, from which the amount, the
 * snapshot of the inputs and the media record are derived. These have to come from the same
 * options, or the user would pay for something other than what is made. The snapshot is stored
 * with the job, and the settings of a video are later read from such a snapshot.
 */
import {
  billedVideoSeconds,
  canLoop,
  findVideoSize,
  getLimitsOfVideoModel,
  getMaxVideoSecondsWithInput,
  hasVideoPrice,
  listInputKindsOfVideoModel,
  listReferenceRolesOfVideoModel,
  sumVideoSeconds,
  VIDEO_LOOP_ASPECT_RATIO,
  type VideoPriceOptions,
  videoPriceInCredits,
} from '@/helpers/media/videoRules';
import { BYTEPLUS_DRAFT_RESOLUTION, BYTEPLUS_DRAFT_VALID_DAYS, modelSupportsDraft } from '@/helpers/story/videoPrices';
import type { VideoAnswers } from '@/types/answers/videos';
import type { GenerationModel, VideoInputEntry, VideoInputSnapshot } from '@/types/media';
import { type Call, defineApiArea } from '../../kit/area';
import { badRequest, notFound } from '../../kit/errors';
import { requireOwner } from '../../kit/lists';
import { shortText } from '../../kit/shape';
import type { VideoModel } from '../../models/video/videoModel';
import { convertCreditsToBaseUnits, createGenerationPrice } from '../chats/paying';
import { createPaidMediaInBackground, requireAllowedPrompt } from '../media/paidMedia';
import { videoModels } from '../seed';
import { requireEnoughCredit } from '../users/balance';
import { type CheckedVideoInputs, checkVideoInputs, type VideoRequestBody, videoRequestShape } from './inputs';
import { createVideoModelRequest, generateVideoFiles } from './making';

const DAY = 86_400_000;
export const videoRoutes = defineApiArea<VideoAnswers>(({ get, post }) => {
  // Without drafts on this server, copies of the models are returned with the flag turned off. The
  // shared list stays unchanged, and modelFor applies the same condition to orders.
  get('video-generation/models', ({ video }) => ({
    models: video.hasDrafts ? videoModels : videoModels.map(model => ({ ...model, supportsDraft: false })),
  }));

  /** Invalid requests are rejected here, before anything is charged. */
  post('video-generation/generate', { once: 'moment', body: videoRequestShape }, async ({ body, ...call }) => {
    requireAllowedPrompt(body.prompt, 'Videos');
    const model = modelFor(body, call.video);
    const inputs = await checkVideoInputs(call, body, model);
    // The inputs have to be checked first, because the length of the reference videos affects both
    // the longest allowed duration and the price.
    const order = orderOf(body, model, inputs);
    requireEnoughCredit(call.store, call.user._id, createGenerationPrice(model, amountOf(model, order)));
    // From here on the snapshot carries the billed seconds, which can differ from the requested
    // duration.
    const input = snapshotOf(body, inputs, order, billedVideoSeconds(model, order));
    // The model examines the request before any media exists, so a prompt it refuses costs
    // nothing. The request is built again in begin, this time with the id of the media. What the
    // model returns here is saved in the record as missing.
    const missing = await call.video.check(await createVideoModelRequest(call, '', body.prompt.trim(), input));
    return { mediaId: begin(call, body, model, input, order, missing) };
  });

  post(
    'video-generation/reference-audio',
    { body: { tempPath: shortText } },
    async ({ body: { tempPath }, ...call }) => {
      const { store, user, files, speech } = call;
      const url = await files.claimOne(user, tempPath);
      const heard = await speech.listen({ file: files.locate(tempPath)!.file });
      if ('problem' in heard) throw badRequest('This audio file can’t be read. Please use MP3 or WAV.');
      // If the user already has a record with this URL, it is returned as it is, so sending the
      // same file again doesn't add a second one.
      const { _id: mediaId, duration } = store.together(() => {
        const known = store.media.one({ _userId: user._id, url });
        return known ?? store.media.add({ _userId: user._id, type: 'speech', url, duration: heard.seconds });
      });
      return { mediaId, duration: Number(duration) };
    },
  );

  get('media/:mediaId/video-generation-input', ({ params, store, user }) => {
    const video = requireOwner(store.media.need(params.mediaId), user);
    const { inputSnapshot: input, prompt, _videoGenModelId } = video.videoGenUsageSnapshot ?? {};
    // The code below reads the fields of version 1, so a video without a snapshot, or with one of
    // another version, is answered as not found.
    if (input?.version !== 1) throw notFound('The settings of this video');
    // An entry without a media id can't be looked up and counts as present. One with an id needs a
    // record that still has a URL.
    const isThere = ({ mediaId }: VideoInputEntry) => !mediaId || Boolean(store.media.get(mediaId)?.url);
    const left = (entries: VideoInputEntry[] = []) => entries.filter(isThere);
    // Counts the entries that left drops: of three reference images with one deleted, two are
    // returned and one is reported as missing.
    const gone = (entries: VideoInputEntry[] = []) => entries.length - left(entries).length;
    const { firstFrame, lastFrame, referenceImages, referenceVideos, referenceAudios } = input;
    const frame = (entry?: VideoInputEntry) => (entry && isThere(entry) ? entry : undefined);
    const model = videoModels.find(({ _id }) => _id === _videoGenModelId);
    // Older or partial snapshots get defaults: the camera counts as fixed only if that was stored,
    // while sound counts as wanted unless it was turned off.
    return {
      version: 1,
      prompt: prompt ?? video.imagePrompt ?? '',
      inputMode: input.inputMode ?? 'image',
      imageRole: input.imageRole,
      aspectRatio: input.aspectRatio ?? video.aspectRatio,
      resolution: input.resolution,
      duration: input.duration,
      cameraFixed: input.cameraFixed === true,
      generateAudio: input.generateAudio !== false,
      draft: video.isDraft === true,
      model: { _id: _videoGenModelId, available: Boolean(model), issues: issuesOf(input, model) },
      firstFrame: frame(firstFrame),
      lastFrame: frame(lastFrame),
      referenceImages: left(referenceImages),
      referenceVideos: left(referenceVideos),
      referenceAudios: left(referenceAudios),
      missing: {
        firstFrame: Boolean(firstFrame && !isThere(firstFrame)),
        lastFrame: Boolean(lastFrame && !isThere(lastFrame)),
        referenceImages: gone(referenceImages),
        referenceVideos: gone(referenceVideos),
        referenceAudios: gone(referenceAudios),
      },
    };
  });
});

/**
 * Names the settings that the model no longer accepts. A model that is gone gives no issues, since
 * the answer already marks it as unavailable, and a setting that was never stored can't be an
 * issue.
 */
function issuesOf({ resolution, imageRole }: VideoInputSnapshot, model?: GenerationModel) {
  if (!model) return [];
  const isKnown = !resolution || !model.resolutionOptions || model.resolutionOptions.includes(resolution);
  return [
    ...(isKnown ? [] : ['resolution']),
    ...(imageRole && !listReferenceRolesOfVideoModel(model).includes(imageRole) ? ['imageRole'] : []),
  ];
}

/**
 * Returns the model only if it can carry out the request. The checks that need no files are
 * gathered here, so they run before checkVideoInputs.
 */
function modelFor(
  { _videoGenModelId, mode, prompt, imageRole, resolution, aspectRatio, draft }: VideoRequestBody,
  { hasDrafts }: VideoModel,
) {
  const model = videoModels.find(({ _id }) => _id === _videoGenModelId);
  // A model without a price is treated like an unknown one, because no amount could be worked out
  // for it.
  if (!model || !hasVideoPrice(model)) throw notFound('This model');
  if (prompt.trim().length < 2) throw badRequest('Please describe the video.');
  if (mode === 'loop' && !canLoop(model)) throw badRequest(`${model.name} can’t create loops.`);
  // Loops have passed their own check in the line above. For other videos the image role decides:
  // with a role the model must accept images, without one it must accept text alone.
  const isAble = mode === 'loop' || listInputKindsOfVideoModel(model).includes(imageRole ? 'image' : 'text');
  if (!isAble || (mode === 'custom' && imageRole && !listReferenceRolesOfVideoModel(model).includes(imageRole)))
    throw badRequest(`${model.name} can’t create videos from this input.`);
  if (resolution && !model.resolutionOptions?.includes(resolution))
    throw badRequest(`${model.name} doesn’t support ${resolution}.`);
  if (draft && !(hasDrafts && modelSupportsDraft(model))) throw badRequest(`${model.name} doesn’t support drafts.`);
  const ratio = mode === 'loop' ? VIDEO_LOOP_ASPECT_RATIO : aspectRatio;
  // Comparing the ratio of the size that was found rejects two cases at once: no size at all, and
  // a size of another shape. For a loop the requested ratio is ignored in favour of the fixed one.
  if (findVideoSize(model, ratio, resolution, mode)?.aspectRatio !== ratio)
    throw badRequest(`${model.name} doesn’t support ${ratio}.`);
  return model;
}

function orderOf(
  { mode, imageRole, duration, ...body }: VideoRequestBody,
  model: GenerationModel,
  inputs: CheckedVideoInputs,
): VideoPriceOptions {
  const isReference = mode === 'custom' && imageRole === 'reference';
  // Null means that there are no reference videos, and the price options keep that apart from a
  // length. Only the limit below counts it as 0 seconds.
  const inputSeconds = inputs.referenceVideos.length ? sumVideoSeconds(inputs.referenceVideos) : null;
  const { shortest } = getLimitsOfVideoModel(model);
  const longest = getMaxVideoSecondsWithInput(model, inputSeconds ?? 0);
  const seconds = duration ?? shortest;
  // Written as a negated range, the condition also rejects NaN, which would pass two separate
  // comparisons. Loops skip it, as their length isn't chosen by the user.
  if (mode === 'custom' && !(seconds >= shortest && seconds <= longest))
    throw badRequest(`This video can last from ${shortest} to ${longest} seconds.`);
  // Rounding comes after the range check, so 4.6 seconds are ordered as 5. A draft gets the draft
  // resolution even if the request names another one, and a missing resolution falls back on the
  // model's own.
  return {
    kind: mode,
    isReference,
    duration: Math.round(seconds),
    ratio: mode === 'loop' ? VIDEO_LOOP_ASPECT_RATIO : body.aspectRatio,
    resolution: body.draft ? BYTEPLUS_DRAFT_RESOLUTION : (body.resolution ?? model.resolution),
    inputSeconds,
  };
}

/**
 * Both the credit check and the charge use this function, so the amount that was checked is the
 * amount that is taken.
 */
const amountOf = (model: GenerationModel, order: VideoPriceOptions) =>
  convertCreditsToBaseUnits(videoPriceInCredits(model, order));

/**
 * Sound is on unless the request turns it off, but a loop never has any. A custom video without an
 * image role is stored as made from text.
 */
const snapshotOf = (
  body: VideoRequestBody,
  inputs: CheckedVideoInputs,
  order: VideoPriceOptions,
  duration: number,
): VideoInputSnapshot => ({
  version: 1,
  mode: order.kind,
  inputMode: order.kind === 'loop' || body.imageRole ? 'image' : 'text',
  imageRole: body.imageRole,
  aspectRatio: order.ratio,
  resolution: order.resolution ?? undefined,
  duration,
  cameraFixed: body.cameraFixed === true,
  generateAudio: order.kind !== 'loop' && body.generateAudio !== false,
  ...inputs,
});

function begin(
  call: Omit<Call, 'params' | 'body'>,
  body: VideoRequestBody,
  model: GenerationModel,
  inputSnapshot: VideoInputSnapshot,
  order: VideoPriceOptions,
  missing: readonly string[],
) {
  const prompt = body.prompt.trim();
  const { store, user } = call;
  // The folder is checked before the paid media is created, so a wrong folder ends the request
  // without a charge.
  const gallery = body._galleryId ? requireOwner(store.galleries.need(body._galleryId), user) : null;
  if (gallery && gallery.mediaType !== 'video') throw badRequest('This folder is for another type of file.');
  const draftExpiresAt = new Date(Date.now() + BYTEPLUS_DRAFT_VALID_DAYS * DAY).toISOString();
  // Returns the media at once, while the callback does the work later. The prompt and the snapshot
  // in source are what resumeInterruptedVideoJobs needs to start the job again: if either were
  // left out, it would release the reservation. The optional fields are spread in, so an ordinary
  // video has no isDraft, isLoop or missing field.
  const media = createPaidMediaInBackground(
    call,
    {
      kind: 'film',
      model,
      amount: amountOf(model, order),
      purposeType: 'video-generation',
      record: {
        _galleryId: gallery?._id ?? null,
        description: prompt,
        imagePrompt: prompt,
        aspectRatio: order.ratio,
        duration: inputSnapshot.duration,
        ...(missing.length && { missing: [...missing] }),
        ...(order.kind === 'loop' && { isLoop: true }),
        ...(body.draft && { isDraft: true, draftExpiresAt }),
      },
      source: { prompt, inputSnapshot, ...(body.draft && { draftStage: 'draft' }) },
    },
    async ({ media, keepJob }) => {
      await call.pace.wait(1500);
      return generateVideoFiles(call, await createVideoModelRequest(call, media._id, prompt, inputSnapshot), keepJob);
    },
  );
  return media._id;
}
