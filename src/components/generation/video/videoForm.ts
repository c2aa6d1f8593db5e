import {
  canLoop,
  decidesLength,
  isPriced,
  LOOP_RATIO,
  limitsOf,
  longestWith,
  rolesOf,
  secondsOf,
  sizeFor,
  sizesOf,
  startsOf,
  USUAL_SECONDS,
  type VideoOrder,
  videoPrice,
} from '@/helpers/media/videoRules';
import {
  BYTEPLUS_DRAFT_FINAL_RESOLUTION,
  BYTEPLUS_DRAFT_RESOLUTION,
  modelSupportsDraft,
} from '@/helpers/story/videoPrices';
import type { GenerationJob } from '@/types/generation';
import type { Gallery, GenerationModel, MediaRecord, VideoKind, VideoRole, VideoStart } from '@/types/media';

/** A sound that a film is made with. */
export interface VideoSound {
  mediaId: string;
  title: string;
  duration: number | null;
}

/** What a film is asked for with, beside its prompt. */
export interface VideoForm {
  kind: VideoKind;
  model: GenerationModel | null;
  gallery: Gallery | null;
  start: VideoStart;
  role: VideoRole;
  /** Of a loop, the one picture that it begins and ends with. */
  firstFrame: MediaRecord | null;
  lastFrame: MediaRecord | null;
  /** Pictures and films, in their order: the prompt names them by it. */
  references: readonly MediaRecord[];
  sounds: readonly VideoSound[];
  ratio: string;
  resolution: string | null;
  isDraft: boolean;
  duration: number;
  isCameraFixed: boolean;
  hasSound: boolean;
}

export const isVideo = ({ type }: MediaRecord) => type === 'video';

export const isReference = ({ kind, start, role }: VideoForm) =>
  kind === 'custom' && start === 'image' && role === 'reference';
export const hasFirstFrame = ({ kind, start, role }: VideoForm) =>
  kind === 'loop' || (start === 'image' && role !== 'reference');
export const hasLastFrame = ({ kind, start, role }: VideoForm) =>
  kind === 'custom' && start === 'image' && role === 'first_and_last';

export const canDraft = ({ kind, model }: VideoForm) => kind === 'custom' && modelSupportsDraft(model);

/** What it is rendered in: a draft is always small. */
export const resolutionOf = (form: VideoForm) =>
  form.isDraft && canDraft(form) ? BYTEPLUS_DRAFT_RESOLUTION : form.resolution;

export const videoSizeOf = (form: VideoForm) => sizeFor(form.model, form.ratio, resolutionOf(form), form.kind);

const inputSecondsOf = (form: VideoForm) => (isReference(form) ? secondsOf(form.references.filter(isVideo)) : 0);

export const longestOf = (form: VideoForm) => longestWith(form.model, inputSecondsOf(form));

/** Whether people choose the length. */
export const hasLength = (form: VideoForm) => form.kind === 'custom' && !decidesLength(form.model, isReference(form));

/** Round lengths to choose at once, where there is more than one. */
export function quickLengths(form: VideoForm) {
  const { shortest } = limitsOf(form.model);
  const lengths = Array.from({ length: Math.floor(longestOf(form) / 5) }, (_, i) => (i + 1) * 5);
  const fitting = lengths.filter(seconds => seconds >= shortest);
  return fitting.length > 1 ? fitting : [];
}

/** Holds a form to what its model can do. Whatever fits stays as it was. */
function fitted(form: VideoForm): VideoForm {
  const { model, kind } = form;
  if (!model) return form;
  const { resolutionOptions = [], resolution = null } = model;
  const starts = startsOf(model);
  const roles = rolesOf(model);
  const sizes = sizesOf(model);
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
        ? LOOP_RATIO
        : sizes.length && !sizes.some(({ aspectRatio }) => aspectRatio === form.ratio)
          ? sizes[0]!.aspectRatio
          : form.ratio,
  };
  const isDraft = next.isDraft && canDraft(next);
  const { shortest } = limitsOf(model);
  return { ...next, isDraft, duration: Math.max(shortest, Math.min(next.duration, longestOf(next))) };
}

/** Drops what the new choice does not use. */
function cleared(form: VideoForm): VideoForm {
  const isAfter = isReference(form);
  return {
    ...form,
    firstFrame: hasFirstFrame(form) ? form.firstFrame : null,
    lastFrame: hasLastFrame(form) ? form.lastFrame : null,
    references: isAfter ? form.references : [],
    sounds: isAfter ? form.sounds : [],
  };
}

/** Changes what somebody has chosen; everything that depends on it follows. */
export const withChoice = (form: VideoForm, choice: Partial<VideoForm>) => cleared(fitted({ ...form, ...choice }));

/** Chooses a model: it begins with its longest film, its first shape, and with references where it takes them. */
export function withVideoModel(form: VideoForm, model: GenerationModel): VideoForm {
  const ratio = sizesOf(model)[0]?.aspectRatio ?? form.ratio;
  const role = rolesOf(model).includes('reference') ? 'reference' : form.role;
  // Frames that somebody has added are not thrown away for references that nobody has asked for.
  const isKept = form.kind === 'custom' && Boolean(form.firstFrame ?? form.lastFrame);
  return withChoice(form, { model, ratio, role: isKept ? form.role : role, duration: limitsOf(model).longest });
}

export interface VideoLists {
  models: readonly GenerationModel[];
  galleries: readonly Gallery[];
}

/** The models in which a kind of film can be made; the others are shown, out of reach. */
export const isOutOfReach = (kind: VideoKind, model: GenerationModel) => kind === 'loop' && !canLoop(model);

function firstModel(models: readonly GenerationModel[], kind: VideoKind) {
  const fitting = models.filter(model => !isOutOfReach(kind, model));
  const wanted = kind === 'custom' ? fitting.find(({ defaultForCustom }) => defaultForCustom) : undefined;
  return wanted ?? fitting.find(one => one.default) ?? fitting[0] ?? models[0] ?? null;
}

export function firstVideo(
  { models, galleries }: VideoLists,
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
    ratio: LOOP_RATIO,
    resolution: null,
    isDraft: false,
    duration: USUAL_SECONDS,
    isCameraFixed: false,
    hasSound: true,
  };
  return model ? withVideoModel(blank, model) : blank;
}

/** What a film was asked for with, as its job and its record remember it. */
export interface VideoMemory {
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

/** What somebody asked for: a draft that was rendered large since began as a small one, at a fifth of the price. */
export const wishOf = (job: Partial<GenerationJob>): VideoMemory => ({
  ...(job as VideoMemory),
  ...(Boolean(job.draftOfMediaId) && { draft: true, resolution: BYTEPLUS_DRAFT_RESOLUTION }),
});

/** Puts everything back at once. Only what its model does not allow any more becomes something else. */
export function videoFormOf(memory: VideoMemory, form: VideoForm, { models, galleries }: VideoLists): VideoForm {
  return withChoice(form, {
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

/** What keeps a film from being made, if anything does: the key of its text. */
export function videoProblem(form: VideoForm, prompt: string) {
  const { kind, model, firstFrame, references } = form;
  if (!model) return 'videoGeneration.error.noModel';
  if (!isPriced(model) || isOutOfReach(kind, model)) return 'generateVideo.invalidVideoModel';
  const size = videoSizeOf(form);
  if (!size?.width || !size.height) return 'generateVideo.selectValidAspectRatio';
  if (prompt.trim().length < SHORTEST_PROMPT) return 'videoGeneration.error.promptRequired';
  if (hasFirstFrame(form) && !firstFrame)
    return kind === 'loop' ? 'videoGeneration.error.loopFrameRequired' : 'videoGeneration.error.firstFrameRequired';
  return isReference(form) && !references.length ? 'generateVideo.referenceImageRequired' : null;
}

function orderOf(form: VideoForm, resolution = resolutionOf(form)): VideoOrder {
  const videos = isReference(form) ? form.references.filter(isVideo) : [];
  return {
    kind: form.kind,
    isReference: isReference(form),
    duration: form.duration,
    ratio: form.ratio,
    resolution,
    inputSeconds: videos.length ? secondsOf(videos) : null,
  };
}

/** In credits as they are shown. */
export const videoCost = (form: VideoForm) => videoPrice(form.model, orderOf(form));

/** A small draft, and the same film large. */
export const draftCosts = (form: VideoForm) => {
  const costIn = (resolution: string) => Math.ceil(videoPrice(form.model, orderOf(form, resolution)));
  return { draftCost: costIn(BYTEPLUS_DRAFT_RESOLUTION), finalCost: costIn(BYTEPLUS_DRAFT_FINAL_RESOLUTION) };
};

/** Frames are on the server before they are in a form, so their addresses can be sent as they are. */
const frameFields = (name: 'firstFrame' | 'lastFrame', frame: MediaRecord | null) =>
  frame && { [`${name}ImageUrl`]: frame.url, ...(frame._id && { [`${name}MediaId`]: frame._id }) };

/** The request for a film, and what its job remembers of the form. */
export function videoRequest(form: VideoForm, typed: string, forVideoCover = false) {
  const { kind, model, gallery, start, role, firstFrame, lastFrame, references, sounds, ratio, duration } = form;
  const prompt = typed.trim();
  const isCustom = kind === 'custom';
  const isFromImages = isCustom && start === 'image';
  const resolution = resolutionOf(form);
  const draft = form.isDraft && canDraft(form);
  const pictures = references.filter(one => !isVideo(one));
  const videos = references.filter(isVideo);
  const heard = model?.supportsAudioInput ? sounds : [];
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
    ...(isReference(form) && {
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
  } satisfies VideoMemory & Partial<GenerationJob>;
  return { body, about };
}
