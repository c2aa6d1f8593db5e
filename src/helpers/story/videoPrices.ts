/*
 * Estimates in US dollars what generating a video costs. A model is charged either per second or
 * per million tokens, and the tokens follow from frame size, frame rate and length. In both cases
 * a rate for the chosen resolution goes before the model's general rate, and the markup is
 * multiplied in at the end. The frame size can be worked out here from a resolution and an aspect
 * ratio. Nothing keeps state, and a missing rate or length gives 0 instead of an error.
 */
import { table } from '@/constants/table';
import type { GenerationModel, VideoRate } from '@/types/media';

/**
 * Area of a frame, which stays about the same whatever the aspect ratio.
 */
const PIXELS_BY_RESOLUTION: Readonly<Record<string, number>> = table({
  '480p': 431_000,
  '720p': 929_000,
  '768p': 1_049_000,
  '1080p': 2_084_000,
  '2k': 3_686_000,
});
const RESOLUTION_SHORT_EDGE: Readonly<Record<string, number>> = table({
  '480p': 480,
  '720p': 720,
  '768p': 768,
  '1080p': 1080,
  '2k': 1440,
});
/** Providers that charge per second; all others charge per token. */
export const PER_SECOND_PROVIDERS: readonly string[] = ['tokenhub', 'minimax', 'infron'];
/** Reference videos are charged for at least this fraction of the generated length. */
const BYTEPLUS_MIN_INPUT_VIDEO_RATIO = 2 / 3;
/** Drafts are generated at a low resolution and can be repeated at a higher one for some days. */
export const BYTEPLUS_DRAFT_RESOLUTION = '480p';
export const BYTEPLUS_DRAFT_FINAL_RESOLUTION = '1080p';
export const BYTEPLUS_DRAFT_VALID_DAYS = 7;

type VideoModel = Partial<GenerationModel>;

const toEven = (value: number) => Math.round(value / 2) * 2;
/**
 * Looks at own keys only, so that a name such as "toString" doesn't pass as a resolution.
 */
export const isKnownVideoResolution = (name?: string | null): name is string =>
  Boolean(name) && Object.hasOwn(PIXELS_BY_RESOLUTION, name!);

/** More extreme values would give a frame without area, and so a price of 0. */
const MAX_ASPECT_RATIO = 8;

/** Null for an unknown resolution. The width is computed from the rounded height. */
export function dimsForResolution(resolution: string, aspect = '16:9') {
  if (!isKnownVideoResolution(resolution)) return null;
  const parts = aspect.split(':').slice(0, 2).map(Number);
  // "auto" gives NaN and "16" gives infinity. Neither passes the range check below, so both end up
  // as 16:9.
  const shape = (parts[0] ?? 0) / (parts[1] ?? 0);
  const [w, h] = shape >= 1 / MAX_ASPECT_RATIO && shape <= MAX_ASPECT_RATIO ? (parts as [number, number]) : [16, 9];
  // Solves width * height = area for the height. For 720p at 16:9 that is the root of 522,562.5,
  // rounded to 722, and the width becomes 1284.
  const height = toEven(Math.sqrt((PIXELS_BY_RESOLUTION[resolution]! * h) / w));
  return { width: toEven((height * w) / h), height };
}

/** The shorter side matches the resolution's name: 720 for "720p". */
export function displayPresetForResolution<Size extends { width: number; height: number }>(
  size: Size,
  resolution: string,
): Size {
  const edge = Object.hasOwn(RESOLUTION_SHORT_EDGE, resolution) && RESOLUTION_SHORT_EDGE[resolution];
  const shorter = size && Math.min(size.width, size.height);
  // An unknown resolution or a size without area returns the same object. Otherwise both sides are
  // scaled alike: 1284 x 722 at 720p becomes 1280 x 720.
  if (!edge || !shorter || shorter === edge) return size;
  return { ...size, width: toEven((size.width * edge) / shorter), height: toEven((size.height * edge) / shorter) };
}

export const isPerSecondProvider = ({ apiProvider = '' }: VideoModel) => PER_SECOND_PROVIDERS.includes(apiProvider);

const rateAt = ({ pricingByResolution = {} }: VideoModel, resolution?: string): VideoRate =>
  (resolution && Object.hasOwn(pricingByResolution, resolution) && pricingByResolution[resolution]) || {};
const markupOf = ({ markupPercent = 0 }: VideoModel) => 1 + markupPercent / 100;

/**
 * A rate of 0 for the resolution counts as a price and doesn't fall through to the model's rate.
 */
export const resolvePerSecondRate = (model: VideoModel, resolution?: string) =>
  rateAt(model, resolution).costPerSecond ?? model.costPerSecond ?? 0;

interface Clip {
  durationSeconds: number;
  inputVideoSeconds?: number;
  resolution?: string;
}

export function estimatePerSecondCostUsd(
  model: VideoModel,
  { durationSeconds, inputVideoSeconds = 0, resolution }: Clip,
) {
  if (!durationSeconds) return 0;
  // Only this provider's input seconds are added: 5 generated and 4 given seconds are billed as 9.
  const billed = durationSeconds + (model.apiProvider === 'tokenhub' ? inputVideoSeconds : 0);
  return resolvePerSecondRate(model, resolution) * billed * markupOf(model);
}

/** Price per million tokens in US dollars. */
export function resolveByteplusRate(
  model: VideoModel,
  { hasVideoInput = false, resolution }: { hasVideoInput?: boolean; resolution?: string } = {},
) {
  const own = rateAt(model, resolution);
  // The order matters: the resolution's plain rate goes before the model's general rate for video
  // input.
  const rates = hasVideoInput
    ? [own.costPerMillionTokensWithVideoInput, own.costPerMillionTokens, model.costPerMillionTokensWithVideoInput]
    : [own.costPerMillionTokens];
  return [...rates, model.costPerMillionTokens].find(rate => rate != null) ?? 0;
}

export function byteplusBillableInputSeconds(durationSeconds: number, inputSeconds: number) {
  const [made, given] = [Number(durationSeconds) || 0, Number(inputSeconds) || 0];
  // For 10 generated seconds the minimum is 7, so 3 given seconds count as 7, and 8 stay 8.
  return given > 0 ? Math.max(given, Math.ceil(made * BYTEPLUS_MIN_INPUT_VIDEO_RATIO)) : 0;
}

export function estimateByteplusCostUsd(
  model: VideoModel,
  {
    width,
    height,
    durationSeconds,
    inputVideoSeconds = 0,
    hasVideoInput = false,
    resolution,
  }: Clip & { width: number; height: number; hasVideoInput?: boolean },
) {
  if (!width || !height || !durationSeconds) return 0;
  // A reference video of unknown length is passed on as 1 second, because 0 would skip the
  // minimum.
  const input = hasVideoInput
    ? Math.max(inputVideoSeconds, byteplusBillableInputSeconds(durationSeconds, inputVideoSeconds || 1))
    : inputVideoSeconds;
  // 1280 x 720 at 24 frames for 5 seconds gives 108,000 tokens.
  const tokens = (width * height * (model.framerate || 24) * (durationSeconds + input)) / 1024;
  return (tokens / 1_000_000) * resolveByteplusRate(model, { hasVideoInput, resolution }) * markupOf(model);
}

/**
 * Both the draft's resolution and the final one must be on offer, since a draft is of use only if
 * it can be repeated.
 */
export const modelSupportsDraft = (model?: VideoModel | null) =>
  model?.apiProvider === 'byteplus' &&
  model.supportsDraft === true &&
  Array.isArray(model.resolutionOptions) &&
  [BYTEPLUS_DRAFT_RESOLUTION, BYTEPLUS_DRAFT_FINAL_RESOLUTION].every(name => model.resolutionOptions!.includes(name));
