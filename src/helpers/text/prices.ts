import { MANA_MULTIPLIER, PERCENT_TO_DECIMAL, TOKENS_PER_MILLION } from '@/constants/money';
import type { LlmModel } from '@/types/llm';
import type { GenerationModel, QualityOption } from '@/types/media';
import { countBytes } from './bytes';
import { baseUnitsToCredits, roundTo } from './decimal';
import { findPriceTier } from './llmPrices';

export type PricedModelUse =
  /** Use of a language model, with the numbers of tokens that it reads and writes. */
  | { kind: 'text'; input: number; output: number }
  | { kind: 'picture'; inputImageCount?: number; quality?: string | null }
  | { kind: 'song' }
  | { kind: 'speech'; mode?: keyof typeof ASSUMED_SPEECH_SECONDS | null }
  /** Voice design: `samples` voices read the same text, and the user chooses one. */
  | { kind: 'voice'; text: string; samples: number };

/** In addition to the price of the song, in base units (1 is 100 credits). */
export const SONG_PROMPT_PRICE = 0.025;

const ASSUMED_SPEECH_SECONDS = { narration: 100, cinematic: 90, audiobook: 180 } as const;
const SPEECH_MBYTES = 0.0012;
const BYTES_PER_MILLION = 1_000_000;
/** In base units (1 is 100 credits). */
const SPEAKER_DETECTION_PRICE = 0.005;

/**
 * Price in base units (1 is 100 credits). Buttons show it and the server charges it, so it is rounded to the digits
 * shown: 0.01 credits for media and 0.0001 for text.
 */
export function priceOfModelUse(model: LlmModel | GenerationModel | null | undefined, use: PricedModelUse): number {
  if (!model) return 0;
  if (use.kind === 'text') return priceOfGeneratedText(model as LlmModel, use).totalCost;
  const priced = model as GenerationModel;
  const markup = 1 + (priced.markupPercent ?? 0) / PERCENT_TO_DECIMAL;
  switch (use.kind) {
    case 'picture':
      return rounded(pictureCost(priced, use) * markup, 2);
    case 'song':
      return rounded(priced.costWithMarkup || (priced.costPerTrack ?? 0) * markup, 2);
    case 'voice': {
      const bytes = countBytes(use.text) * use.samples;
      return rounded(((priced.outputCostPerMByte ?? 0) * markup * bytes) / BYTES_PER_MILLION, 2);
    }
    case 'speech': {
      const { mode } = use;
      if (priced.apiProvider !== 'byteplus')
        return rounded((priced.outputCostPerMByte ?? 0) * markup * SPEECH_MBYTES, 2);
      const seconds = ASSUMED_SPEECH_SECONDS[mode ?? 'narration'] ?? ASSUMED_SPEECH_SECONDS.narration;
      const staging = mode && mode !== 'narration' ? SPEAKER_DETECTION_PRICE : 0;
      return rounded(seconds * (priced.outputCostPerSecond ?? 0) * markup + staging, 2);
    }
  }
}

/** `decimals` counts the decimals of the price in credits. */
const rounded = (baseUnits: number, decimals: number) =>
  Number((roundTo(baseUnitsToCredits(baseUnits), decimals) / MANA_MULTIPLIER).toPrecision(15));

export function priceOfGeneratedText(llm: LlmModel | undefined, { input, output }: { input: number; output: number }) {
  const tier = llm && findPriceTier(llm, input);
  if (!llm || !tier || llm.free) return { inputCost: 0, outputCost: 0, markupCost: 0, totalCost: 0 };
  const markup = 1 + (tier.markupPercent || llm.markupPercent || 0) / PERCENT_TO_DECIMAL;
  const discount = 1 - (llm.discountPercent ?? 0) / PERCENT_TO_DECIMAL;
  const inputCost = (input * (tier.inputCostPerMToken ?? 0)) / TOKENS_PER_MILLION;
  const outputCost = (output * (tier.outputCostPerMToken ?? 0)) / TOKENS_PER_MILLION;
  const totalCost = rounded((inputCost + outputCost) * markup * discount, 4);
  return { inputCost, outputCost, markupCost: totalCost - inputCost - outputCost, totalCost };
}

export function getModelQualityOption(
  model: GenerationModel | null | undefined,
  quality?: string | null,
): QualityOption | null {
  const { enabled, options = [], default: fallback } = model?.qualityConfig ?? {};
  if (!enabled) return null;
  const key = quality || fallback || model?.quality;
  return options.find(option => option.key === key) ?? options[0] ?? null;
}

function pictureCost(
  model: GenerationModel,
  { inputImageCount = 0, quality }: Omit<PricedModelUse & { kind: 'picture' }, 'kind'>,
) {
  const option = getModelQualityOption(model, quality);
  const perInput = option?.costPerInputImage ?? model.costPerInputImage ?? 0;
  return ((option ?? model).costPerImage ?? 0) + perInput * Math.max(0, inputImageCount);
}

/** Price of one image in credits. */
export const getModelPrice = (
  model: GenerationModel | null | undefined,
  options: { inputImageCount?: number; quality?: string | null } = {},
) => baseUnitsToCredits(priceOfModelUse(model, { kind: 'picture', ...options }));
