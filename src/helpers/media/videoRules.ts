/*
 * Answers which inputs, frame roles, sizes, lengths and reference counts a video model accepts,
 * and what a video costs in credits. Functions that take a nullable model fall back to defaults
 * when there is none. For a price, `videoPriceInCredits` first fixes the billed length, then
 * charges per second or, for byteplus models, by an estimate that includes the frame size. Both
 * ways end in `credits`, which converts dollars and rounds.
 */
import { MANA_MULTIPLIER } from '@/constants/money';
import {
  dimsForResolution,
  displayPresetForResolution,
  estimateByteplusCostUsd,
  isPerSecondProvider,
  resolveByteplusRate,
  resolvePerSecondRate,
} from '@/helpers/story/videoPrices';
import { roundTo } from '@/helpers/text/decimal';
import type { GenerationModel, SizePreset, VideoKind, VideoRole, VideoStart } from '@/types/media';

export const VIDEO_REFERENCE_ROLES: readonly VideoRole[] = ['first_frame', 'first_and_last', 'reference'];

export const VIDEO_LOOP_ASPECT_RATIO = '3:4';
/** Length of looping videos. It is also assumed for prices if the model chooses the length itself. */
export const DEFAULT_VIDEO_SECONDS = 5;
export const MAX_VIDEO_PROMPT_CHARACTERS = 10_000;

type Model = GenerationModel;
type FrameType = NonNullable<Model['supportedFrameTypes']>[number];

/**
 * A role is offered only if the model supports all frame types listed for it here.
 */
const NEEDS: Record<VideoRole, readonly FrameType[]> = {
  first_frame: ['first_frame'],
  first_and_last: ['first_frame', 'last_frame'],
  reference: ['reference_image'],
};

/**
 * A per-second model needs a base rate or a rate for at least one resolution; a rate of 0 counts
 * as no price. Other models need to be byteplus with a token price.
 */
export const hasVideoPrice = (model: Model) =>
  isPerSecondProvider(model)
    ? Boolean(model.costPerSecond) ||
      Object.values(model.pricingByResolution ?? {}).some(({ costPerSecond }) => costPerSecond)
    : model.apiProvider === 'byteplus' && Boolean(model.costPerMillionTokens);

/**
 * A missing `supportedFrameTypes` rules looping out, because the empty default lacks both frames,
 * while a missing `supportsLoop` doesn't.
 */
export const canLoop = ({ supportsLoop, supportedFrameTypes: known = [] }: Model) =>
  supportsLoop !== false && NEEDS.first_and_last.every(type => known.includes(type));

/**
 * Only an explicit `false` removes a kind, so a null model or an unset flag offers both.
 */
export const listInputKindsOfVideoModel = (model: Model | null): VideoStart[] => [
  ...(model?.supportsTextToVideo === false ? [] : (['text'] as const)),
  ...(model?.supportsImageToVideo === false ? [] : (['image'] as const)),
];

/**
 * Unlike in `canLoop`, a missing list of frame types means no restriction here, and all roles are
 * returned.
 */
export const listReferenceRolesOfVideoModel = (model: Model | null): VideoRole[] => {
  const known = model?.supportedFrameTypes;
  return VIDEO_REFERENCE_ROLES.filter(role => !known || NEEDS[role].every(type => known.includes(type)));
};

/**
 * Values of the model win, even 0, because `??` replaces only null and undefined. A null model
 * gets the lower defaults, and no reference videos or sounds.
 */
export function getLimitsOfVideoModel(model: Model | null) {
  const isLong = Boolean(model && isPerSecondProvider(model));
  return {
    shortest: model?.minDuration ?? (isLong ? 4 : 2),
    longest: model?.maxDuration ?? (isLong ? 15 : 12),
    /** Maximum number of reference images and videos together. */
    references: model?.maxReferenceImages ?? (isLong ? 9 : 4),
    films: model?.supportsVideoInput ? (model.maxReferenceVideos ?? 3) : 0,
    filmSeconds: model?.maxInputVideoDurationSeconds ?? null,
    sounds: model?.supportsAudioInput ? (model.maxReferenceAudios ?? 3) : 0,
    soundSeconds: model?.maxInputAudioDurationSeconds ?? 15,
  };
}

/** Maximum length of a video with this many seconds of reference videos, because some models limit the sum of both. */
export function getMaxVideoSecondsWithInput(model: Model | null, inputSeconds: number) {
  const { shortest, longest } = getLimitsOfVideoModel(model);
  const cap = Number(model?.maxTotalDurationSeconds) || 0;
  // With limits of 4 to 15 seconds and a cap of 15, 10 seconds of input leave 5, and 13 leave 4,
  // because the result never drops below `shortest`. Without a cap or input, `longest` applies.
  return cap && inputSeconds > 0 ? Math.max(shortest, Math.min(longest, cap - inputSeconds)) : longest;
}

/**
 * Each length is rounded down before adding, so 4.9 and '3.7' give 7; null and text that isn't a
 * number count as 0.
 */
export const sumVideoSeconds = (videos: readonly { duration?: number | string | null }[]) =>
  videos.reduce((sum, { duration }) => sum + Math.floor(Number(duration) || 0), 0);

/**
 * `toSorted` returns a copy, so the presets inside the model keep their order. Presets without
 * `order` sort as 0.
 */
const inOrder = ({ sizeConfig }: Model) =>
  (sizeConfig?.presets ?? []).toSorted((a, b) => (a.order ?? 0) - (b.order ?? 0));

export const listSizesOfVideoModel = (model: Model | null) => (model ? inOrder(model) : []);

/** If the model doesn't support the ratio, its first size is used; looping videos are always portrait. */
export function findVideoSize(
  model: Model | null,
  ratio: string,
  resolution?: string | null,
  kind: VideoKind = 'custom',
) {
  const sizes = listSizesOfVideoModel(model);
  // A loop gets no substitute for a missing ratio, so the result is then null.
  const preset = sizes.find(({ aspectRatio }) => aspectRatio === ratio) ?? (kind === 'loop' ? undefined : sizes[0]);
  return preset && model?.resolutionOptions?.length && resolution
    ? displayPresetForResolution<SizePreset>(preset, resolution)
    : (preset ?? null);
}

export interface VideoPriceOptions {
  kind: VideoKind;
  /** True if images and videos are used as references, not as the first frame. */
  isReference: boolean;
  duration: number;
  ratio: string;
  resolution?: string | null;
  /** Length of the reference videos; null without any. */
  inputSeconds: number | null;
}

export const isVideoLengthChosenByModel = (model: Model | null, isReference: boolean) =>
  isReference && model?.apiProvider === 'byteplus' && !model.supportsReferenceDuration;

/**
 * An order of 10 seconds is billed as 5 if it is a loop or if the model chooses the length.
 */
export const billedVideoSeconds = (model: Model, { kind, isReference, duration }: VideoPriceOptions) =>
  kind === 'loop' || isVideoLengthChosenByModel(model, isReference) ? DEFAULT_VIDEO_SECONDS : duration;

const markupOf = ({ markupPercent = 0 }: Model) => 1 + markupPercent / 100;
/**
 * Cutting to 15 digits removes binary noise before rounding, such as 0.30000000000000004 for 0.1 *
 * 3, which could otherwise tip a value that lies on a rounding boundary.
 */
const credits = (dollars: number) => roundTo(Number((dollars * MANA_MULTIPLIER).toPrecision(15)), 2);

/** Price in credits. The button shows it and the server charges it. */
export function videoPriceInCredits(model: Model | null, order: VideoPriceOptions) {
  // A result of 0 also stands for a missing model or an unknown price, so it doesn't prove that
  // the video is free.
  if (!model || !hasVideoPrice(model)) return 0;
  const { ratio, resolution, inputSeconds } = order;
  const durationSeconds = billedVideoSeconds(model, order);
  if (isPerSecondProvider(model)) {
    const rate = resolvePerSecondRate(model, resolution ?? undefined);
    // Reference seconds are charged like generated ones: 10 seconds of input and a 5-second video
    // are billed as 15.
    return credits(rate * ((inputSeconds ?? 0) + durationSeconds) * markupOf(model));
  }
  // The chosen resolution decides the frame size if the model offers resolutions; otherwise the
  // preset for the ratio does, and 0 by 0 remains if there are no presets.
  const drawn = model.resolutionOptions?.length && resolution ? dimsForResolution(resolution, ratio) : null;
  const { width, height } = drawn ?? findVideoSize(model, ratio, resolution) ?? { width: 0, height: 0 };
  // `hasVideoInput` tests for null rather than for a length, so reference videos with a sum of 0
  // seconds still count as video input.
  return credits(
    estimateByteplusCostUsd(model, {
      width,
      height,
      durationSeconds,
      inputVideoSeconds: inputSeconds ?? 0,
      hasVideoInput: inputSeconds !== null,
      resolution: resolution ?? undefined,
    }),
  );
}

/** Price per second, or per million tokens, depending on how the model is charged. */
export function getVideoUnitPrice(model: Model) {
  const usual = model.resolution ?? model.resolutionOptions?.[0];
  const rate = isPerSecondProvider(model) ? resolvePerSecondRate(model, usual) : resolveByteplusRate(model);
  return credits(rate * markupOf(model));
}
