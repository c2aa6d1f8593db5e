/*
 * Estimates what an adaptation costs, as one amount or as a range from low to high. Picture,
 * speech and song prices come from the shared price helpers, which turn a model's rates into
 * credits; manga and visual novels build their ranges by adding fixed amounts to those. Video is
 * worked out in dollars and converted at the very end. Where a model is missing its picture counts
 * as 0, but the fixed amounts of a range remain.
 */
import { MANA_MULTIPLIER, SCENE_PRICE_REF_COUNT } from '@/constants/money';
import { baseUnitsToCredits, roundTo } from '@/helpers/text/decimal';
import { getModelPrice, priceOfModelUse, SONG_PROMPT_PRICE } from '@/helpers/text/prices';
import type { ChatSettings } from '@/types/chatSettings';
import type { GenerationModel } from '@/types/media';
import { ADAPTATION_MODEL_SETTING_NAMES, type AdaptationModelKey, findChosenAdaptationModel } from './adaptationModels';
import {
  dimsForResolution,
  estimateByteplusCostUsd,
  estimatePerSecondCostUsd,
  isKnownVideoResolution,
  isPerSecondProvider,
} from './videoPrices';

/** Price in credits of converting a reply to other media. The settings show it and the server charges it. */

export interface PriceRange {
  low: number;
  high: number;
}

type Model = GenerationModel | undefined;

/**
 * `satisfies` catches a misspelt name but not a forgotten one: a setting that starts to affect a
 * price must be added by hand, except the model settings, which come from the adapter table.
 */
const PRICE_RELEVANT_SETTINGS: readonly string[] = [
  ...ADAPTATION_MODEL_SETTING_NAMES,
  'ttsMode',
  'mangaMaxPages',
  'mangaAutoCreateCharacter',
  'mangaAutoEditCharacter',
  'visualNovelVoice',
  'autoCreateBackground',
  'autoEditBackground',
  'autoCreateCharacter',
  'autoEditCharacter',
  'autoEditCharacterCount',
  'videoSceneDuration',
  'videoSceneResolution',
  'videoSceneAspectRatio',
] satisfies (keyof ChatSettings)[];

export const removeSettingsThatAffectPrices = (settings: ChatSettings): ChatSettings =>
  Object.fromEntries(Object.entries(settings).filter(([name]) => !PRICE_RELEVANT_SETTINGS.includes(name)));

const roundToTwoDecimals = (credits: number) => Math.round(credits * 100) / 100;

export function countBilledReferenceImages(model: Model) {
  const { enabled, maxReferenceImages = 0 } = model?.referenceImageConfig ?? {};
  // Needs both a rate for input images and references switched on. An unset maximum counts as 0.
  return model?.costPerInputImage && enabled === true ? Math.min(SCENE_PRICE_REF_COUNT, maxReferenceImages) : 0;
}

export const getScenePicturePrice = (model: Model) =>
  getModelPrice(model, { inputImageCount: countBilledReferenceImages(model) });

export const getNarrationPrice = (model: Model, mode: ChatSettings['ttsMode']) =>
  baseUnitsToCredits(priceOfModelUse(model, { kind: 'speech', mode }));

export const getReplySongPrice = (model: Model) =>
  roundTo(baseUnitsToCredits(priceOfModelUse(model, { kind: 'song' }) + SONG_PROMPT_PRICE), 2);

/**
 * Credits added to every page on top of its picture.
 */
const LAYOUT = 2;
/** The lowest price is for a search that finds no new character, the highest includes one new portrait. */
const NEW_CHARACTER_PRICE: PriceRange = { low: 1, high: 2.86 };
const OTHER_LOOK: PriceRange = { low: 1, high: 3.86 };

/** Settings may come from an author or an older version, so the value is limited. */
const upToFive = (count: number | undefined) => Math.min(5, Math.max(1, Math.round(count || 2)));

/**
 * Unset or 0 means 2 pages; 9 becomes 5 and -1 becomes 1.
 */
export const getMaxMangaPages = ({ mangaMaxPages }: ChatSettings) => upToFive(mangaMaxPages);

/** The range goes from no new characters to a new character and a new outfit on each page. */
export function getMangaPrice(model: Model, settings: ChatSettings, pages = getMaxMangaPages(settings)): PriceRange {
  // Both extras count as on when unset, unlike the visual novel's options, which cost nothing
  // until switched on.
  const extras = [
    ...((settings.mangaAutoCreateCharacter ?? true) ? [NEW_CHARACTER_PRICE] : []),
    ...((settings.mangaAutoEditCharacter ?? true) ? [OTHER_LOOK] : []),
  ];
  const page = LAYOUT + getScenePicturePrice(model);
  // Extras are added to one page before multiplying, so each page pays for them. Rounding comes
  // last, to keep its error from growing with the pages.
  const total = (bound: keyof PriceRange) =>
    roundToTwoDecimals(extras.reduce((sum, extra) => sum + extra[bound], page) * pages);
  return { low: total('low'), high: total('high') };
}

/**
 * Charged even when all options are off, so a visual novel costs 1 to 3 credits at least.
 */
const STAGING: PriceRange = { low: 1, high: 3 };
const MAX_PICTURES = 3;

export const getMaxCharacterImageEdits = ({ autoEditCharacterCount }: ChatSettings) => upToFive(autoEditCharacterCount);

/** An edited image also uses the previous one as a reference. */
export const getIllustrationPrice = (
  models: readonly GenerationModel[],
  key: AdaptationModelKey,
  settings: ChatSettings,
) =>
  getModelPrice(findChosenAdaptationModel(models, key, settings), {
    inputImageCount: key === 'otherLook' || key === 'otherPlace' ? 1 : 0,
  });

/**
 * `pictures` holds one of each enabled kind, and the range covers between one and three rounds of
 * them. `always` goes into both bounds unchanged.
 */
export function getVisualNovelPrice(
  imageModels: readonly GenerationModel[],
  settings: ChatSettings,
  narration: number,
): PriceRange {
  const price = (key: AdaptationModelKey) => getIllustrationPrice(imageModels, key, settings);
  const pictures =
    (settings.autoCreateBackground ? price('newPlace') : 0) +
    (settings.autoEditBackground ? price('otherPlace') : 0) +
    (settings.autoCreateCharacter ? price('newCharacter') : 0);
  // Edits of a look are counted at their full number even in the low price. An unset number means
  // 2, so at 4 credits each they add 8.
  const always =
    (settings.visualNovelVoice ? narration : 0) +
    (settings.autoEditCharacter ? getMaxCharacterImageEdits(settings) * price('otherLook') : 0);
  return {
    low: roundToTwoDecimals(STAGING.low + always + pictures),
    high: roundToTwoDecimals(STAGING.high + always + MAX_PICTURES * pictures),
  };
}

/**
 * Dollars added to each video's cost before conversion to credits.
 */
const SCENE_USD = 0.2;

/**
 * A length other than 30 is priced as 15 seconds. So is 30 itself if the model's `maxDuration` is
 * below 30 or unset, because a comparison with NaN is false.
 */
export const getVideoSceneSeconds = (model: Model, { videoSceneDuration }: ChatSettings) =>
  Number(videoSceneDuration) === 30 && Number(model?.maxDuration) >= 30 ? 30 : 15;

export function estimateVideoSceneMana(model: Model, settings: ChatSettings) {
  if (!model) return 0;
  // The chat's setting comes first, then the model's first option, then its own resolution.
  const asked = settings.videoSceneResolution ?? model.resolutionOptions?.[0] ?? model.resolution;
  // An unknown value must not reach the size lookup, whose result is used below without a check. A
  // request for `8k` on a 720p model is priced as 720p.
  const resolution = [asked, model.resolution].find(isKnownVideoResolution) ?? '720p';
  const durationSeconds = getVideoSceneSeconds(model, settings);
  const hasVideoInput = Boolean(model.supportsVideoInput);
  // Input video is assumed to be as long as the model accepts, or 15 seconds if it gives no limit.
  const inputVideoSeconds = hasVideoInput ? Number(model.maxInputVideoDurationSeconds) || 15 : 0;
  const clip = { durationSeconds, inputVideoSeconds, resolution };
  // Per-second providers need just the lengths and resolution; the other estimate also needs the
  // frame's size.
  const usd = isPerSecondProvider(model)
    ? estimatePerSecondCostUsd(model, clip)
    : estimateByteplusCostUsd(model, {
        ...clip,
        ...dimsForResolution(resolution, settings.videoSceneAspectRatio ?? undefined)!,
        hasVideoInput,
      });
  // `toPrecision(15)` removes binary noise first, so that a product just under a half is not
  // rounded down.
  return roundTo(Number(((usd + SCENE_USD) * MANA_MULTIPLIER).toPrecision(15)), 2);
}
