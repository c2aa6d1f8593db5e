/*
 * Answers the calls for making films: which models there are, ordering a film, keeping an uploaded
 * sound, and what an earlier film was made from. An order goes through modelFor, inputsOf and
 * orderOf, which each throw on what can't be done, and then to begin, which writes the record and
 * hands over the shooting. What the film was made from is kept with it as a snapshot. That
 * snapshot is what filmWish turns into the wish for shootFilm, and what the input call reads back
 * later, so both depend on its fields.
 */
import {
  billedSeconds,
  canLoop,
  FILM_PROMPT_LIMIT,
  type FilmOrder,
  filmPrice,
  isPriced,
  LOOP_RATIO,
  limitsOf,
  longestWith,
  rolesOf,
  secondsOf,
  sizeFor,
  startsOf,
} from '@/helpers/media/filmRules';
import {
  BYTEPLUS_DRAFT_RESOLUTION,
  BYTEPLUS_DRAFT_VALID_DAYS,
  isNamedResolution,
  modelSupportsDraft,
} from '@/helpers/story/videoPrices';
import type { FilmAnswers } from '@/types/answers/films';
import type { GenerationModel, MediaRecord, VideoInputEntry, VideoInputSnapshot } from '@/types/media';
import { toBaseUnits } from '../chats/paying';
import { area, type Call } from '../kit/area';
import { badRequest, notFound } from '../kit/errors';
import { owned } from '../kit/lists';
import { flag, line, list, maybe, number, oneOf, upTo } from '../kit/shape';
import { pathOfRef } from '../media/addresses';
import { makeLater, requireDecent } from '../media/making';
import { notPictures } from '../media/pictures';
import { videoModels } from '../world';
import { type FilmWish, shootFilm } from './camera';
import { verdictFor } from './judging';

/**
 * In milliseconds, as Date.now() counts: 24 × 60 × 60 × 1000.
 */
const DAY = 86_400_000;
/**
 * Goes for each list in the body by itself. What the chosen model takes is a separate check, in
 * inputsOf.
 */
const MOST_INPUTS = 20;

/**
 * The ids in referenceImageMediaIds belong to referenceImageUrls by position, so its entries may
 * be missing one by one: a picture without a record leaves a gap and doesn't move the others.
 */
const wish = {
  _videoGenModelId: line,
  prompt: upTo(FILM_PROMPT_LIMIT),
  mode: oneOf('custom', 'loop'),
  aspectRatio: line,
  _galleryId: maybe(line),
  resolution: maybe(line),
  draft: maybe(flag),
  duration: maybe(number),
  cameraFixed: maybe(flag),
  generateAudio: maybe(flag),
  imageRole: maybe(oneOf('first_frame', 'first_and_last', 'reference')),
  firstFrameImageUrl: maybe(line),
  firstFrameMediaId: maybe(line),
  lastFrameImageUrl: maybe(line),
  lastFrameMediaId: maybe(line),
  referenceImageUrls: maybe(list(line, MOST_INPUTS)),
  referenceImageMediaIds: maybe(list(maybe(line), MOST_INPUTS)),
  referenceVideoIds: maybe(list(line, MOST_INPUTS)),
  referenceAudioIds: maybe(list(line, MOST_INPUTS)),
};
/**
 * Taken from what the checkers return, so a field added to wish has its type here at once.
 */
type Body = { [Name in keyof typeof wish]: ReturnType<(typeof wish)[Name]> };
type Caller = Pick<Call, 'store' | 'files' | 'user'>;

/** Films from a description, and from pictures that they begin and end with, or that they are made after. */
export const films = area<FilmAnswers>(({ get, post }) => {
  get('video-generation/models', () => ({ models: videoModels }));

  /** Whatever can't be made is refused here, before anything is taken for it. */
  post('video-generation/generate', { body: wish }, async ({ body, ...call }) => {
    requireDecent(body.prompt, 'Films');
    // The order of these three matters: inputs are checked against the limits of the model, and
    // the length of the film against the seconds of the films it is made after.
    const model = modelFor(body);
    const inputs = await inputsOf(call, body, model);
    const order = orderOf(body, model, inputs);
    // Without a picture to begin with, all of it has to be drawn.
    const isDrawn = order.kind === 'custom' && !body.imageRole;
    // Asked only once the model, the inputs and the order have passed, so a refused order doesn't
    // wait for a verdict. What comes back ends up in the description of the film, not in its
    // prompt.
    const leftOut = isDrawn ? await verdictFor(call, body.prompt) : [];
    return { mediaId: begin(call, body, model, inputs, order, leftOut) };
  });

  /** Keeps a sound that somebody has uploaded for their films. */
  post('video-generation/reference-audio', { body: { tempPath: line } }, async ({ body: { tempPath }, ...call }) => {
    const { store, user, files, speech } = call;
    const url = await files.claimOne(user, tempPath);
    const heard = await speech.listen({ file: files.locate(tempPath)!.file });
    if ('problem' in heard) throw badRequest('This file cannot be heard here. Please send the sound as MP3 or WAV.');
    // Looking and adding are done together, so a sound this user already has under the same url
    // gives back its record instead of a second one. The duration is then the stored one, not what
    // was just heard.
    const { _id: mediaId, duration } = store.together(() => {
      const known = store.media.one({ _userId: user._id, url });
      return known ?? store.media.add({ _userId: user._id, type: 'speech', url, duration: heard.seconds });
    });
    return { mediaId, duration: Number(duration) };
  });

  get('media/:mediaId/video-generation-input', ({ params, store, user }) => {
    const film = owned(store.media.need(params.mediaId), user);
    const { inputSnapshot: input, prompt, _videoGenModelId } = film.videoGenUsageSnapshot ?? {};
    // A film without a snapshot and one with a snapshot of another version get the same answer,
    // since the empty object above has no version either.
    if (input?.version !== 1) throw notFound('What this film was made from');
    // An entry without a mediaId has no record to look up and counts as there. One with a mediaId
    // needs its record, and that record needs a url.
    const isThere = ({ mediaId }: VideoInputEntry) => !mediaId || Boolean(store.media.get(mediaId)?.url);
    const left = (entries: VideoInputEntry[] = []) => entries.filter(isThere);
    // Of three pictures with one record deleted, left gives two and gone gives 1, so the lists
    // hold what can be used again and missing says how much was lost.
    const gone = (entries: VideoInputEntry[] = []) => entries.length - left(entries).length;
    const { firstFrame, lastFrame, referenceImages, referenceVideos, referenceAudios } = input;
    const frame = (entry?: VideoInputEntry) => (entry && isThere(entry) ? entry : undefined);
    // A model that is no longer in the list is no error here: the answer says available: false and
    // still gives the inputs.
    const model = videoModels.find(({ _id }) => _id === _videoGenModelId);
    // Missing flags fall to different sides: the camera is fixed and the film a draft only where
    // true is stored, while sound is on unless false is stored.
    return {
      version: 1,
      prompt: prompt ?? film.imagePrompt ?? '',
      inputMode: input.inputMode ?? 'image',
      imageRole: input.imageRole,
      aspectRatio: input.aspectRatio ?? film.aspectRatio,
      resolution: input.resolution,
      duration: input.duration,
      cameraFixed: input.cameraFixed === true,
      generateAudio: input.generateAudio !== false,
      draft: film.isDraft === true,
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
 * Names the stored settings that the model doesn't take now. Without a model the list is empty, as
 * available already tells that.
 */
function issuesOf({ resolution, imageRole }: VideoInputSnapshot, model?: GenerationModel) {
  if (!model) return [];
  // A film without a stored resolution, or a model that lists none, raises no issue.
  const isKnown = !resolution || !model.resolutionOptions || model.resolutionOptions.includes(resolution);
  return [
    ...(isKnown ? [] : ['resolution']),
    ...(imageRole && !rolesOf(model).includes(imageRole) ? ['imageRole'] : []),
  ];
}

/**
 * Checks what can be told from the body and the model alone, and returns the model for the steps
 * after it. A model without a price is answered like an unknown one.
 */
function modelFor({ _videoGenModelId, mode, prompt, imageRole, resolution, aspectRatio, draft }: Body) {
  const model = videoModels.find(({ _id }) => _id === _videoGenModelId);
  if (!model || !isPriced(model)) throw notFound('This model');
  if (prompt.trim().length < 2) throw badRequest('What should the film show?');
  if (mode === 'loop' && !canLoop(model)) throw badRequest(`${model.name} makes no loops.`);
  // Loops were settled by canLoop above. For the others any imageRole counts as starting from an
  // image, 'reference' too, and the role itself is checked next.
  const isAble = mode === 'loop' || startsOf(model).includes(imageRole ? 'image' : 'text');
  if (!isAble || (mode === 'custom' && imageRole && !rolesOf(model).includes(imageRole)))
    throw badRequest(`${model.name} makes no films from this.`);
  // A model without resolutionOptions refuses whatever resolution is named; leaving it out passes.
  if (resolution && !model.resolutionOptions?.includes(resolution))
    throw badRequest(`${model.name} does not film in ${resolution}.`);
  if (draft && !modelSupportsDraft(model)) throw badRequest(`${model.name} makes no drafts.`);
  const ratio = mode === 'loop' ? LOOP_RATIO : aspectRatio;
  // Finding no size and finding one with another ratio are both refused, so nobody gets a shape
  // they didn't ask for. For a loop the ratio in the body isn't looked at.
  if (sizeFor(model, ratio, resolution, mode)?.aspectRatio !== ratio)
    throw badRequest(`${model.name} does not film in ${ratio}.`);
  return model;
}

/**
 * The names are those of the snapshot, because begin spreads this into it. The lists are there
 * even when empty; the frames may be missing.
 */
interface Inputs {
  firstFrame?: VideoInputEntry;
  lastFrame?: VideoInputEntry;
  referenceImages: VideoInputEntry[];
  referenceVideos: VideoInputEntry[];
  referenceAudios: VideoInputEntry[];
}

/** What a film is made from, each of it looked at: it has to be there, and to be what it is sent as. */
async function inputsOf(call: Caller, body: Body, model: GenerationModel): Promise<Inputs> {
  const { store, user, files } = call;
  const { mode, imageRole } = body;
  const isReference = mode === 'custom' && imageRole === 'reference';
  // An id without a record is dropped and the url stands alone. With a record, it has to pass
  // owned before its id is kept.
  const picture = (url: string, id?: string): VideoInputEntry => {
    const known = id ? store.media.get(id) : undefined;
    return { url, ...(known && owned(known, user) && { mediaId: known._id }) };
  };
  const frame = (url?: string, id?: string) => (url ? picture(url, id) : undefined);
  // A loop begins with a picture whatever its imageRole; a custom film does so for each role but
  // 'reference'.
  const begins = mode === 'loop' || (imageRole && !isReference);
  const firstFrame = begins ? frame(body.firstFrameImageUrl, body.firstFrameMediaId) : undefined;
  const lastFrame = imageRole === 'first_and_last' ? frame(body.lastFrameImageUrl, body.lastFrameMediaId) : undefined;
  if (begins && !firstFrame) throw badRequest('Which picture should the film begin with?');

  // References sent along with another role are ignored, not refused.
  const urls = isReference ? (body.referenceImageUrls ?? []) : [];
  const referenceImages = urls.map((url, i) => picture(url, body.referenceImageMediaIds?.[i]));
  const referenceVideos = (isReference ? (body.referenceVideoIds ?? []) : []).map(id => filmOf(call, id));
  const referenceAudios = (isReference ? (body.referenceAudioIds ?? []) : []).map(id => soundOf(call, id));
  const { references, films, filmSeconds, sounds } = limitsOf(model);
  // Films count twice, among all references and against their own limit. With limits of 4 and 2,
  // three pictures and two films make 5 and are refused, though two films alone would pass.
  const count = referenceImages.length + referenceVideos.length;
  // Sounds don't count here: a film can't be made after them alone.
  if (isReference && !count) throw badRequest('What should the film be made after?');
  if (count > references || referenceVideos.length > films)
    throw badRequest(`${model.name} takes ${references} references at most, and ${films} of them films.`);
  // A model without filmSeconds has no limit on the sum.
  if (filmSeconds && secondsOf(referenceVideos) > filmSeconds)
    throw badRequest(`${model.name} takes films of ${filmSeconds} seconds at most, all together.`);
  if (referenceAudios.length > sounds) throw badRequest(`${model.name} takes ${sounds} sounds at most.`);

  // Frames that weren't sent drop out here, so a missing path below means a picture that can't be
  // found.
  const pictures = [firstFrame, lastFrame, ...referenceImages].flatMap(entry => entry?.url ?? []);
  const paths = await Promise.all(pictures.map(async url => (await files.sourceOf(url)) && pathOfRef(url)));
  // Has to come before the next check, which takes the paths as strings.
  if (paths.some(path => !path)) throw badRequest('One of these pictures is not there any more.');
  if ((await notPictures(files, paths as string[])).length) throw badRequest('One of these files is no picture.');
  return { firstFrame, lastFrame, referenceImages, referenceVideos, referenceAudios };
}

function filmOf({ store, user }: Caller, id: string): VideoInputEntry {
  const { _id, type, url, streaming, thumbnailUrl, duration } = owned(store.media.need(id), user);
  if (type !== 'video' || !url || streaming) throw badRequest('Only a finished film can be used here.');
  // Zero, missing and unreadable lengths all stop here, because the seconds of these films are
  // added up for the limits and for the order.
  if (!Number(duration)) throw badRequest('The length of this film is not known, so no other can be made after it.');
  return { mediaId: _id, url, thumbnailUrl, duration: Number(duration) };
}

function soundOf({ store, user }: Caller, id: string): VideoInputEntry {
  const { _id, type, url, streaming, duration } = owned(store.media.need(id), user);
  if ((type !== 'music' && type !== 'speech') || !url || streaming)
    throw badRequest('Only a finished sound can be used here.');
  // Unlike a film, a sound may have an unknown length; the field is then left out.
  return { mediaId: _id, url, ...(Number(duration) && { duration: Number(duration) }) };
}

function orderOf({ mode, imageRole, duration, ...body }: Body, model: GenerationModel, inputs: Inputs): FilmOrder {
  const isReference = mode === 'custom' && imageRole === 'reference';
  // Null means that no films were given; it becomes 0 only for working out the longest length.
  const inputSeconds = inputs.referenceVideos.length ? secondsOf(inputs.referenceVideos) : null;
  const { shortest } = limitsOf(model);
  const longest = longestWith(model, inputSeconds ?? 0);
  const seconds = duration ?? shortest;
  // Asked as "not within the range", so that a duration that is no number is refused too. Without
  // a duration the shortest is taken, and loops skip the check.
  if (mode === 'custom' && !(seconds >= shortest && seconds <= longest))
    throw badRequest(`This film can last from ${shortest} to ${longest} seconds.`);
  // Rounding comes after the check: with limits of 4 and 10, 4.6 passes and becomes 5. A draft has
  // its own resolution, whatever the body names.
  return {
    kind: mode,
    isReference,
    duration: Math.round(seconds),
    ratio: mode === 'loop' ? LOOP_RATIO : body.aspectRatio,
    resolution: body.draft ? BYTEPLUS_DRAFT_RESOLUTION : (body.resolution ?? model.resolution),
    inputSeconds,
  };
}

/**
 * Isn't async: it gives back the id of the record, while the shooting is left to the callback
 * given to makeLater.
 */
function begin(
  call: Omit<Call, 'params' | 'body'>,
  body: Body,
  model: GenerationModel,
  inputs: Inputs,
  order: FilmOrder,
  leftOut: readonly string[],
) {
  const prompt = body.prompt.trim();
  const { store, user } = call;
  const gallery = body._galleryId ? owned(store.galleries.need(body._galleryId), user) : null;
  if (gallery && gallery.mediaType !== 'video') throw badRequest('This folder is for something else.');
  const isLoop = order.kind === 'loop';
  // These seconds, not order.duration, go into the record and the snapshot, and from there into
  // the wish for the camera.
  const duration = billedSeconds(model, order);
  const draftExpiresAt = new Date(Date.now() + BYTEPLUS_DRAFT_VALID_DAYS * DAY).toISOString();
  // Holds the settled values, not the raw body: the ratio and resolution of the order, and no
  // sound for a loop. A field changed here has to be changed in filmWish and in the input call as
  // well.
  const inputSnapshot: VideoInputSnapshot = {
    version: 1,
    mode: order.kind,
    inputMode: isLoop || body.imageRole ? 'image' : 'text',
    imageRole: body.imageRole,
    aspectRatio: order.ratio,
    resolution: order.resolution ?? undefined,
    duration,
    cameraFixed: body.cameraFixed === true,
    generateAudio: !isLoop && body.generateAudio !== false,
    ...inputs,
  };
  const media = makeLater(
    call,
    {
      kind: 'film',
      model,
      amount: toBaseUnits(filmPrice(model, order)),
      purposeType: 'video-generation',
      record: {
        _galleryId: gallery?._id ?? null,
        description: leftOut.length ? `${prompt}\n\nNot in the film: ${leftOut.join(', ')}` : prompt,
        imagePrompt: prompt,
        aspectRatio: order.ratio,
        duration,
        ...(isLoop && { isLoop }),
        ...(body.draft && { isDraft: true, draftExpiresAt }),
      },
      source: { prompt, inputSnapshot, ...(body.draft && { draftStage: 'draft' }) },
    },
    async ({ media }) => {
      await call.pace.wait(1500);
      // The wish comes from the snapshot, so what is shot and what is remembered can't differ.
      return shootFilm(call, filmWish(media, prompt, inputSnapshot));
    },
  );
  return media._id;
}

/** The film that its record remembers: a draft is rendered large from the same. */
export function filmWish({ _id: take }: Pick<MediaRecord, '_id'>, prompt: string, input: VideoInputSnapshot): FilmWish {
  const { mode, aspectRatio, resolution = '', duration, cameraFixed, generateAudio, firstFrame, lastFrame } = input;
  // A film used as a reference is passed on only as its thumbnail, after the pictures, and is left
  // out if it has none. A resolution that isn't a named one becomes 720p, and a missing duration 5
  // seconds.
  return {
    prompt,
    ratio: aspectRatio,
    resolution: isNamedResolution(resolution) ? resolution : '720p',
    seconds: duration ?? 5,
    firstFrame: firstFrame?.url,
    lastFrame: lastFrame?.url,
    references: [
      ...(input.referenceImages ?? []).flatMap(({ url }) => url ?? []),
      ...(input.referenceVideos ?? []).flatMap(({ thumbnailUrl }) => thumbnailUrl ?? []),
    ],
    sounds: (input.referenceAudios ?? []).flatMap(({ url }) => url ?? []),
    isLoop: mode === 'loop',
    isCameraFixed: cameraFixed,
    hasSound: generateAudio,
    take,
  };
}
