/*
 * Holds the rules of the picture form as plain functions that return a new form and leave the old
 * one as it was. A form starts from the offered lists or is restored from a job, and a finished
 * picture is first turned into such job settings. Before a request is built, the form has to pass
 * the check for problems, because the builder takes a model for granted. What the builder stores
 * with the job is what restoring reads, so the two must change together.
 */
import { getModelPrice, getModelQualityOption } from '@/helpers/text/prices';
import type texts from '@/locales/en.json';
import type { GenerationJob, PictureSize } from '@/types/generation';
import type { CompositionType, Gallery, GenerationModel, MediaRecord } from '@/types/media';

export const MAX_PICTURE_PROMPT_CHARACTERS = 3000;

export interface PictureForm {
  model: GenerationModel | null;
  gallery: Gallery | null;
  size: PictureSize | null;
  /**
   * Typed text, used only while `size` is the custom one. For a preset the numbers come from
   * `size`.
   */
  width: string;
  height: string;
  quality: string | null;
  composition: CompositionType;
  references: MediaRecord[];
  cutsOut: boolean;
  remover: GenerationModel | null;
}

/**
 * The order matters: the first model and the first remover are the defaults.
 */
export interface PictureFormOptions {
  models: GenerationModel[];
  galleries: Gallery[];
  removers: GenerationModel[];
}

/**
 * Only keys that both groups of texts have, so these problems can be worded for an edit as well as
 * for a new picture. `Problem` adds two keys that are not held to this.
 */
type Refusal = keyof typeof texts.imageEdit.error & keyof typeof texts.imageGeneration.error;
type Problem = [key: Refusal | 'noReferenceImages' | 'tooManyReferenceImages', values?: Record<string, unknown>];

/**
 * Euclid's algorithm: 1024 and 576 lead through 448, 128 and 64 to a remainder of 0, so the factor
 * is 64 and the ratio 16:9.
 */
const commonFactor = (a: number, b: number): number => (b ? commonFactor(b, a % b) : a);
export const formatAspectRatio = (width: number, height: number) => {
  // Two zeros have the factor 0, as for a picture without known dimensions. Dividing by 1 then
  // gives 0:0 and not NaN.
  const by = commonFactor(width, height) || 1;
  return `${width / by}:${height / by}`;
};

const customSize = (width: number, height: number): PictureSize => ({
  key: 'custom',
  label: `Custom (${width}×${height})`,
  width,
  height,
  aspectRatio: formatAspectRatio(width, height),
  orientation: width === height ? 'square' : width > height ? 'landscape' : 'portrait',
});

export const isCustomPictureSize = (size: PictureSize | null) => size?.key === 'custom';

/**
 * Selects a size that the model offers. An edit looks for the ratio of its first picture, then for
 * 3:4, then takes the first preset; a new picture starts with the first preset.
 */
function startingSize(model: GenerationModel | null, isEdit: boolean, first: MediaRecord | undefined) {
  const { presets = [], customDimensions: custom } = model?.sizeConfig ?? {};
  // A picture without a ratio must not match a preset that has none either.
  const like = (ratio: string | undefined) => presets.find(({ aspectRatio }) => ratio && aspectRatio === ratio);
  const size = isEdit ? (like(first?.aspectRatio) ?? like('3:4') ?? presets[0]) : presets[0];
  // Presets win over free dimensions. A model with neither gets no size, and the request then
  // leaves it out.
  if (size || !custom?.enabled) return size ?? null;
  // The smallest width with the greatest height gives an upright picture, 512×1024 if the model
  // sets no limits. A limit of 0 counts as not set.
  if (!isEdit) return customSize(custom.minWidth || 512, custom.maxHeight || 1024);
  return customSize(first?.width || custom.minWidth || 512, first?.height || custom.minHeight || 512);
}

/**
 * A missing maximum, or one of 0, counts as one picture.
 */
export const getMaxReferencePictures = (model: GenerationModel | null) =>
  model?.referenceImageConfig?.maxReferenceImages || 1;

/**
 * Size and quality depend on the model, so they are selected again. The references stay even if
 * the new model takes fewer; `findPictureFormProblem` reports that.
 */
export const changePictureModel = (form: PictureForm, model: GenerationModel | null, isEdit: boolean): PictureForm => ({
  ...form,
  model,
  size: startingSize(model, isEdit, form.references[0]),
  quality: getModelQualityOption(model)?.key ?? null,
});

/**
 * Selects a new size only when the first picture has changed, since that is the one the size
 * follows. A custom size stays if the model has no presets; with presets it gives way to a
 * matching one.
 */
export function changeReferencePictures(form: PictureForm, references: MediaRecord[]): PictureForm {
  const isKept = isCustomPictureSize(form.size) && !form.model?.sizeConfig?.presets?.length;
  const isSame = references[0]?._id === form.references[0]?._id;
  return { ...form, references, size: isKept || isSame ? form.size : startingSize(form.model, true, references[0]) };
}

export const findDefaultGallery = (galleries: Gallery[]) => galleries.find(({ isDefault }) => isDefault) ?? null;

export const createEmptyPictureForm = (composition: CompositionType = 'foreground'): PictureForm => ({
  model: null,
  gallery: null,
  size: null,
  width: '',
  height: '',
  quality: null,
  composition,
  references: [],
  cutsOut: false,
  remover: null,
});

export const createInitialPictureForm = (
  lists: PictureFormOptions,
  isEdit: boolean,
  composition?: CompositionType,
): PictureForm =>
  changePictureModel(
    {
      ...createEmptyPictureForm(composition),
      gallery: findDefaultGallery(lists.galleries),
      remover: lists.removers[0] ?? null,
    },
    lists.models[0] ?? null,
    isEdit,
  );

/**
 * Gives undefined for an id that is missing or no longer in the list, so callers can fall back
 * with `??`.
 */
const byId = <Row extends { _id: string }>(rows: Row[], id: unknown) => rows.find(({ _id }) => _id === id);

export function restorePictureForm(
  job: Partial<GenerationJob>,
  form: PictureForm,
  lists: PictureFormOptions,
  isEdit: boolean,
): PictureForm {
  const { modelId, galleryId, dimensions, quality, compositionType, references } = job;
  const model = byId(lists.models, modelId);
  // Changing the model resets size and quality, so this comes first and the job's own values are
  // laid over it below. If the model is gone, the one in `form` stays.
  const fresh = changePictureModel({ ...form, references: references ?? form.references }, model ?? form.model, isEdit);
  const isTyped = isCustomPictureSize(dimensions ?? null);
  // A gallery of null was a choice of none and is kept. One that is not recorded or no longer
  // exists falls back to the form's gallery. The `!` holds because `isTyped` is true only when
  // there are dimensions.
  return {
    ...fresh,
    gallery: galleryId === null ? null : (byId(lists.galleries, galleryId) ?? form.gallery),
    size: dimensions ?? fresh.size,
    width: isTyped ? `${dimensions!.width}` : '',
    height: isTyped ? `${dimensions!.height}` : '',
    quality: quality ?? fresh.quality,
    composition: compositionType ?? form.composition,
    cutsOut: job.autoRemoveBackground ?? false,
    remover: byId(lists.removers, job.removeBackgroundModelId) ?? form.remover,
  };
}

export function getPictureSettingsFromMedia(item: MediaRecord, references: MediaRecord[], models: GenerationModel[]) {
  const { _imageGenModelId: modelId, quality } = item.imageGenUsageSnapshot ?? {};
  const { width = 0, height = 0, imagePrompt: prompt, compositionType, _galleryId, gallery } = item;
  // If the model is gone, both are undefined and the dimensions become null, which leaves the size
  // to `restorePictureForm`.
  const { presets, customDimensions } = byId(models, modelId)?.sizeConfig ?? {};
  const preset = presets?.find(one => one.width === width && one.height === height);
  // A gallery of null turns into undefined here, because null would tell `restorePictureForm` that
  // no gallery was wanted.
  return {
    prompt,
    modelId,
    quality,
    compositionType,
    references,
    galleryId: gallery?._id ?? _galleryId ?? undefined,
    dimensions: preset ?? (customDimensions?.enabled ? customSize(width, height) : null),
  };
}

/**
 * Returns the first problem only. The model is checked before the references and the size because
 * both limits come from it. A preset's dimensions are not checked.
 */
export function findPictureFormProblem(form: PictureForm, prompt: string, isEdit: boolean): Problem | null {
  const { model, references, size } = form;
  if (isEdit && !references.length) return ['noReferenceImages'];
  if (!prompt.trim()) return ['emptyPrompt'];
  if (!model) return ['noModel'];
  const max = getMaxReferencePictures(model);
  if (references.length > max) return ['tooManyReferenceImages', { current: references.length, max }];
  return isCustomPictureSize(size) ? sizeProblem(form) : null;
}

function sizeProblem({ model, ...form }: PictureForm): Problem | null {
  const width = Number.parseInt(form.width, 10);
  const height = Number.parseInt(form.height, 10);
  const { minWidth, maxWidth, minHeight, maxHeight, multiplier } = model?.sizeConfig?.customDimensions ?? {};
  // Has to come first: comparisons with NaN are false, so an empty field would pass all the limits
  // below.
  if (Number.isNaN(width) || Number.isNaN(height)) return ['invalidDimensions'];
  if (width <= 0 || height <= 0) return ['dimensionsMustBePositive'];
  // A limit that is missing or 0 is not applied, here and in the checks that follow.
  if (minWidth && width < minWidth) return ['widthTooSmall', { min: minWidth }];
  if (maxWidth && width > maxWidth) return ['widthTooLarge', { max: maxWidth }];
  if (minHeight && height < minHeight) return ['heightTooSmall', { min: minHeight }];
  if (maxHeight && height > maxHeight) return ['heightTooLarge', { max: maxHeight }];
  // Any remainder is refused: with a multiplier of 64, a width of 1000 leaves 40, while 1024
  // leaves 0.
  if (multiplier && width % multiplier) return ['widthNotDivisible', { multiplier }];
  if (multiplier && height % multiplier) return ['heightNotDivisible', { multiplier }];
  return null;
}

/** The price is in credits. */
export const computePictureCost = ({ model, quality, references }: PictureForm, isEdit: boolean, key = quality) =>
  getModelPrice(model, { quality: key, inputImageCount: isEdit ? Math.max(1, references.length) : 0 });

/** `body` is sent to the server; `about` contains the settings that are stored with the job. */
export function buildPictureRequest(form: PictureForm, typed: string, isEdit: boolean) {
  // Call this only when `findPictureFormProblem` has returned null, since `model!` fails without a
  // model.
  const { model, gallery, quality, composition, references, cutsOut, remover } = form;
  const prompt = typed.trim();
  // A custom size is built anew from the typed numbers, so its label and ratio fit them.
  const size = isCustomPictureSize(form.size) ? customSize(Number(form.width), Number(form.height)) : form.size;
  // What is not set is left out of `body` but stored as null in `about`, so restoring can tell no
  // gallery from one that was never recorded. The remover is stored only when the background is to
  // be cut out.
  return {
    body: {
      ...(isEdit && { _referenceMediaIds: references.map(({ _id }) => _id) }),
      _imageGenModelId: model!._id,
      ...(gallery && { _galleryId: gallery._id }),
      prompt,
      ...(size && { aspectRatio: size.aspectRatio, width: size.width, height: size.height }),
      ...(quality && { quality }),
      compositionType: composition,
    },
    about: {
      prompt,
      modelId: model!._id,
      galleryId: gallery?._id ?? null,
      dimensions: size,
      quality,
      compositionType: composition,
      references,
      autoRemoveBackground: cutsOut,
      removeBackgroundModelId: cutsOut ? (remover?._id ?? null) : null,
    },
  };
}
