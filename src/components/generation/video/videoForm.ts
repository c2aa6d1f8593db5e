/*
 * Holds the settings for generating a video in one VideoForm and derives from it the available
 * choices, the price and the server request. Changes produce a new form through
 * changeVideoSetting, which first replaces settings the model does not support and then drops the
 * inputs that the resulting start and role do not use. Choosing another model and restoring stored
 * settings end in that same step, so they obey the same limits. buildVideoRequest needs a form
 * with a model; findVideoFormProblem reports a missing one before anything else.
 */
import {
  canLoop,
  DEFAULT_VIDEO_SECONDS,
  findVideoSize,
  getLimitsOfVideoModel,
  getMaxVideoSecondsWithInput,
  hasVideoPrice,
  isVideoLengthChosenByModel,
  listInputKindsOfVideoModel,
  listReferenceRolesOfVideoModel,
  listSizesOfVideoModel,
  sumVideoSeconds,
  VIDEO_LOOP_ASPECT_RATIO,
  type VideoPriceOptions,
  videoPriceInCredits,
} from '@/helpers/media/videoRules';
import {
  BYTEPLUS_DRAFT_FINAL_RESOLUTION,
  BYTEPLUS_DRAFT_RESOLUTION,
  modelSupportsDraft,
} from '@/helpers/story/videoPrices';
import type { GenerationJob } from '@/types/generation';
import type { Gallery, GenerationModel, MediaRecord, VideoKind, VideoRole, VideoStart } from '@/types/media';

export interface VideoSound {
  mediaId: string;
  title: string;
  duration: number | null;
}

export interface VideoForm {
  kind: VideoKind;
  model: GenerationModel | null;
  gallery: Gallery | null;
  start: VideoStart;
  /**
   * Decides between frames and references only when a custom video starts from images; a loop
   * needs its first frame whatever the role is.
   */
  role: VideoRole;
  /** For loops, this picture is both the first and the last. */
  firstFrame: MediaRecord | null;
  lastFrame: MediaRecord | null;
  /** Pictures and videos; the prompt refers to them by their order. */
  references: readonly MediaRecord[];
  sounds: readonly VideoSound[];
  ratio: string;
  /**
   * The user's own choice. A draft does not overwrite it, so switching the draft off brings it
   * back; read getEffectiveResolution for the value that applies.
   */
  resolution: string | null;
  isDraft: boolean;
  /**
   * In seconds. changeVideoSetting keeps it between the model's shortest length and the maximum
   * that the inputs leave.
   */
  duration: number;
  isCameraFixed: boolean;
  hasSound: boolean;
}

export const isVideo = ({ type }: MediaRecord) => type === 'video';

/**
 * For a custom video that starts from images, exactly one of hasReferenceInputs and hasFirstFrame
 * is true; with a text start both are false. removeUnusedInputs relies on this to decide which
 * media stay in the form.
 */
export const hasReferenceInputs = ({ kind, start, role }: VideoForm) =>
  kind === 'custom' && start === 'image' && role === 'reference';
export const hasFirstFrame = ({ kind, start, role }: VideoForm) =>
  kind === 'loop' || (start === 'image' && role !== 'reference');
export const hasLastFrame = ({ kind, start, role }: VideoForm) =>
  kind === 'custom' && start === 'image' && role === 'first_and_last';

export const canGenerateDraft = ({ kind, model }: VideoForm) => kind === 'custom' && modelSupportsDraft(model);

export const getEffectiveResolution = (form: VideoForm) =>
  form.isDraft && canGenerateDraft(form) ? BYTEPLUS_DRAFT_RESOLUTION : form.resolution;

export const getVideoSize = (form: VideoForm) =>
  findVideoSize(form.model, form.ratio, getEffectiveResolution(form), form.kind);

/**
 * References count only while the role uses them, so leftover videos can't change the maximum
 * length before removeUnusedInputs has run.
 */
const inputSecondsOf = (form: VideoForm) =>
  hasReferenceInputs(form) ? sumVideoSeconds(form.references.filter(isVideo)) : 0;

export const getMaxVideoSeconds = (form: VideoForm) => getMaxVideoSecondsWithInput(form.model, inputSecondsOf(form));

export const canChooseLength = (form: VideoForm) =>
  form.kind === 'custom' && !isVideoLengthChosenByModel(form.model, hasReferenceInputs(form));

/**
 * Offers multiples of five seconds within the model's limits. With a shortest length of 4 and a
 * maximum of 12, floor(12 / 5) = 2 gives 5 and 10. With a shortest length of 6 only 10 would
 * remain, and a single suggestion is no choice, so the list is empty.
 */
export function listSuggestedVideoSeconds(form: VideoForm) {
  const { shortest } = getLimitsOfVideoModel(form.model);
  const lengths = Array.from({ length: Math.floor(getMaxVideoSeconds(form) / 5) }, (_, i) => (i + 1) * 5);
  const fitting = lengths.filter(seconds => seconds >= shortest);
  return fitting.length > 1 ? fitting : [];
}

/**
 * Keeps each value the model supports and otherwise takes the first one it offers. Without a model
 * there is nothing to compare with, so the form is returned as it is. A loop has a fixed ratio;
 * for other videos an empty list of sizes leaves the ratio alone.
 */
function changeUnsupportedSettings(form: VideoForm): VideoForm {
  const { model, kind } = form;
  if (!model) return form;
  const { resolutionOptions = [], resolution = null } = model;
  const starts = listInputKindsOfVideoModel(model);
  const roles = listReferenceRolesOfVideoModel(model);
  const sizes = listSizesOfVideoModel(model);
  const next: VideoForm = {
    ...form,
    start: starts.includes(form.start) ? form.start : (starts[0] ?? form.start),
    role: roles.includes(form.role) ? form.role : (roles[0] ?? form.role),
    resolution: !resolutionOptions.length
      ? resolution
      : resolutionOptions.includes(form.resolution ?? '')
        ? form.resolution
        : resolutionOptions[0]!,
    ratio:
      kind === 'loop'
        ? VIDEO_LOOP_ASPECT_RATIO
        : sizes.length && !sizes.some(({ aspectRatio }) => aspectRatio === form.ratio)
          ? sizes[0]!.aspectRatio
          : form.ratio,
  };
  // Computed from `next` rather than `form`, because the maximum length depends on the start and
  // role that were just corrected.
  const isDraft = next.isDraft && canGenerateDraft(next);
  const { shortest } = getLimitsOfVideoModel(model);
  // The shortest length is applied last and wins if the maximum is below it. With limits of 4 and
  // 10, a duration of 15 becomes 10 and 2 becomes 4.
  return { ...next, isDraft, duration: Math.max(shortest, Math.min(next.duration, getMaxVideoSeconds(next))) };
}

/**
 * Expects a form whose start and role already suit the model. Removed media are gone from the new
 * form: switching the role back does not bring them back.
 */
function removeUnusedInputs(form: VideoForm): VideoForm {
  const isAfter = hasReferenceInputs(form);
  return {
    ...form,
    firstFrame: hasFirstFrame(form) ? form.firstFrame : null,
    lastFrame: hasLastFrame(form) ? form.lastFrame : null,
    references: isAfter ? form.references : [],
    sounds: isAfter ? form.sounds : [],
  };
}

/**
 * The order matters: a change of model can change the role, and only the final role tells which
 * inputs are still used. Run the other way round, frames or references could remain that the new
 * role ignores.
 */
export const changeVideoSetting = (form: VideoForm, choice: Partial<VideoForm>) =>
  removeUnusedInputs(changeUnsupportedSettings({ ...form, ...choice }));

/**
 * Starts with the new model's first size and longest duration instead of keeping the old ones, and
 * prefers references where the model offers them. changeVideoSetting then still shortens the
 * duration if the reference videos require it, and replaces a kept role that the model lacks.
 */
export function changeVideoModel(form: VideoForm, model: GenerationModel): VideoForm {
  const ratio = listSizesOfVideoModel(model)[0]?.aspectRatio ?? form.ratio;
  const role = listReferenceRolesOfVideoModel(model).includes('reference') ? 'reference' : form.role;
  // Keeps first and last pictures that the user has added, instead of switching to references.
  const isKept = form.kind === 'custom' && Boolean(form.firstFrame ?? form.lastFrame);
  return changeVideoSetting(form, {
    model,
    ratio,
    role: isKept ? form.role : role,
    duration: getLimitsOfVideoModel(model).longest,
  });
}

export interface VideoFormOptions {
  models: readonly GenerationModel[];
  galleries: readonly Gallery[];
}

export const isVideoModelUnsupported = (kind: VideoKind, model: GenerationModel) => kind === 'loop' && !canLoop(model);

/**
 * Prefers the default for custom videos, then the general default, then the first suitable model.
 * If none suits the kind, the first model is returned anyway, and findVideoFormProblem reports it
 * as invalid; null means that the list is empty.
 */
function firstModel(models: readonly GenerationModel[], kind: VideoKind) {
  const fitting = models.filter(model => !isVideoModelUnsupported(kind, model));
  const wanted = kind === 'custom' ? fitting.find(({ defaultForCustom }) => defaultForCustom) : undefined;
  return wanted ?? fitting.find(one => one.default) ?? fitting[0] ?? models[0] ?? null;
}

/**
 * `frame` is used only for loops. The ratio, role and duration in `blank` are provisional: with a
 * model, changeVideoModel sets them anew, so the default duration remains only when there is no
 * model.
 */
export function createInitialVideoForm(
  { models, galleries }: VideoFormOptions,
  kind: VideoKind,
  frame: MediaRecord | null = null,
): VideoForm {
  const model = firstModel(models, kind);
  const blank: VideoForm = {
    kind,
    model: null,
    gallery: galleries.find(({ isDefault }) => isDefault) ?? galleries[0] ?? null,
    start: 'image',
    role: 'reference',
    firstFrame: kind === 'loop' ? frame : null,
    lastFrame: null,
    references: [],
    sounds: [],
    ratio: VIDEO_LOOP_ASPECT_RATIO,
    resolution: null,
    isDraft: false,
    duration: DEFAULT_VIDEO_SECONDS,
    isCameraFixed: false,
    hasSound: true,
  };
  return model ? changeVideoModel(blank, model) : blank;
}

/**
 * The field names match those in `about` of buildVideoRequest, so what is stored with a job can be
 * passed to restoreVideoForm.
 */
export interface StoredVideoSettings {
  modelId?: string | null;
  galleryId?: string | null;
  inputMode?: VideoStart;
  imageRole?: VideoRole;
  firstFrameImage?: MediaRecord | null;
  lastFrameImage?: MediaRecord | null;
  referenceMedia?: readonly MediaRecord[];
  referenceAudios?: readonly VideoSound[];
  aspectRatio?: string;
  resolution?: string | null;
  draft?: boolean;
  duration?: number;
  cameraFixed?: boolean;
  generateAudio?: boolean;
}

/** A draft remains a draft, although its final version was rendered later. */
export const getRequestedVideoSettings = (job: Partial<GenerationJob>): StoredVideoSettings => ({
  ...(job as StoredVideoSettings),
  ...(Boolean(job.draftOfMediaId) && { draft: true, resolution: BYTEPLUS_DRAFT_RESOLUTION }),
});

export function restoreVideoForm(
  memory: StoredVideoSettings,
  form: VideoForm,
  { models, galleries }: VideoFormOptions,
): VideoForm {
  // Calls changeVideoSetting and not changeVideoModel, which would replace the stored ratio and
  // duration with the model's own. Missing settings keep the form's current value, but missing
  // media are cleared, so that inputs of the previous form don't mix with the restored ones.
  return changeVideoSetting(form, {
    model: models.find(({ _id }) => _id === memory.modelId) ?? form.model,
    gallery: galleries.find(({ _id }) => _id === memory.galleryId) ?? form.gallery,
    start: memory.inputMode ?? form.start,
    role: memory.imageRole ?? form.role,
    firstFrame: memory.firstFrameImage ?? null,
    lastFrame: memory.lastFrameImage ?? null,
    references: memory.referenceMedia ?? [],
    sounds: memory.referenceAudios ?? [],
    ratio: memory.aspectRatio ?? form.ratio,
    resolution: memory.resolution ?? form.resolution,
    isDraft: memory.draft === true,
    duration: memory.duration ?? form.duration,
    isCameraFixed: memory.cameraFixed ?? form.isCameraFixed,
    hasSound: memory.generateAudio ?? form.hasSound,
  });
}

const SHORTEST_PROMPT = 2;

/** Translation key of the reason why the video can't be generated, if any. */
export function findVideoFormProblem(form: VideoForm, prompt: string) {
  const { kind, model, firstFrame, references } = form;
  // The checks run from the model to the inputs and the first problem found is returned, so the
  // later ones can rely on a model with a price.
  if (!model) return 'videoGeneration.error.noModel';
  if (!hasVideoPrice(model) || isVideoModelUnsupported(kind, model)) return 'generateVideo.invalidVideoModel';
  const size = getVideoSize(form);
  if (!size?.width || !size.height) return 'generateVideo.selectValidAspectRatio';
  if (prompt.trim().length < SHORTEST_PROMPT) return 'videoGeneration.error.promptRequired';
  if (hasFirstFrame(form) && !firstFrame)
    return kind === 'loop' ? 'videoGeneration.error.loopFrameRequired' : 'videoGeneration.error.firstFrameRequired';
  // Sounds alone are not enough here: at least one picture or video is required.
  return hasReferenceInputs(form) && !references.length ? 'generateVideo.referenceImageRequired' : null;
}

/**
 * Price options for the form. The resolution can be replaced to price a variant without changing
 * the form. Without reference videos `inputSeconds` is null, not 0.
 */
function orderOf(form: VideoForm, resolution = getEffectiveResolution(form)): VideoPriceOptions {
  const videos = hasReferenceInputs(form) ? form.references.filter(isVideo) : [];
  return {
    kind: form.kind,
    isReference: hasReferenceInputs(form),
    duration: form.duration,
    ratio: form.ratio,
    resolution,
    inputSeconds: videos.length ? sumVideoSeconds(videos) : null,
  };
}

export const computeVideoCost = (form: VideoForm) => videoPriceInCredits(form.model, orderOf(form));

/**
 * Prices the same form at the draft and the final resolution, whether or not it is a draft now.
 * Both are rounded up, so 12.2 credits become 13; computeVideoCost returns the price unrounded.
 */
export const computeDraftCosts = (form: VideoForm) => {
  const costIn = (resolution: string) => Math.ceil(videoPriceInCredits(form.model, orderOf(form, resolution)));
  return { draftCost: costIn(BYTEPLUS_DRAFT_RESOLUTION), finalCost: costIn(BYTEPLUS_DRAFT_FINAL_RESOLUTION) };
};

/** Pictures in the form are always uploaded, so their URLs can be sent. */
const frameFields = (name: 'firstFrame' | 'lastFrame', frame: MediaRecord | null) =>
  frame && { [`${name}ImageUrl`]: frame.url, ...(frame._id && { [`${name}MediaId`]: frame._id }) };

/** `body` is sent to the server; `about` contains the settings that are stored with the job. */
export function buildVideoRequest(form: VideoForm, typed: string, forVideoCover = false) {
  const { kind, model, gallery, start, role, firstFrame, lastFrame, references, sounds, ratio, duration } = form;
  const prompt = typed.trim();
  const isCustom = kind === 'custom';
  const isFromImages = isCustom && start === 'image';
  // Both `body` and `about` get the resolution and draft flag that really apply, not the raw
  // wishes in the form.
  const resolution = getEffectiveResolution(form);
  const draft = form.isDraft && canGenerateDraft(form);
  // The server gets pictures and videos in separate lists, each in the order of the form; `about`
  // keeps the mixed list, so a restored form has its references in the same order.
  const pictures = references.filter(one => !isVideo(one));
  const videos = references.filter(isVideo);
  const heard = model?.supportsAudioInput ? sounds : [];
  // Fields that don't apply are left out by spreading a falsy value. Pictures without an id send
  // null, so that the lists of URLs and ids stay aligned by index. A fixed camera is sent as true
  // only for a text start, whereas `about` stores the user's choice unchanged.
  const body = {
    _videoGenModelId: model!._id,
    prompt,
    mode: kind,
    aspectRatio: ratio,
    ...(gallery && { _galleryId: gallery._id }),
    ...(model!.resolutionOptions?.length && resolution && { resolution }),
    ...(draft && { draft }),
    ...(hasFirstFrame(form) && frameFields('firstFrame', firstFrame)),
    ...(hasLastFrame(form) && frameFields('lastFrame', lastFrame)),
    ...(isCustom && {
      duration,
      cameraFixed: start === 'text' && form.isCameraFixed,
      generateAudio: form.hasSound,
    }),
    ...(isFromImages && { imageRole: role }),
    ...(hasReferenceInputs(form) && {
      ...(pictures.length && {
        referenceImageUrls: pictures.map(({ originalUrl, url }) => originalUrl || url),
        referenceImageMediaIds: pictures.map(({ _id }) => _id || null),
      }),
      ...(videos.length && { referenceVideoIds: videos.map(({ _id }) => _id) }),
      ...(heard.length && { referenceAudioIds: heard.map(({ mediaId }) => mediaId) }),
    }),
  };
  const about = {
    prompt,
    modelId: model!._id,
    galleryId: gallery?._id ?? null,
    thumbnailUrl: firstFrame?.url ?? references[0]?.thumbnailUrl ?? references[0]?.url,
    forVideoCover,
    videoMode: kind,
    aspectRatio: ratio,
    resolution,
    draft,
    firstFrameImage: firstFrame,
    ...(isCustom && {
      duration,
      cameraFixed: form.isCameraFixed,
      generateAudio: form.hasSound,
      inputMode: start,
      imageRole: role,
      lastFrameImage: lastFrame,
      referenceMedia: references,
      referenceAudios: heard,
    }),
  } satisfies StoredVideoSettings & Partial<GenerationJob>;
  return { body, about };
}
