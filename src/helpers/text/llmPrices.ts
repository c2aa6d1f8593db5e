import { PERCENT_TO_DECIMAL } from '@/constants/money';
import type { LlmModel, LlmPriceTier, PeakHours } from '@/types/llm';
import { baseUnitsToCredits, roundTo } from './decimal';

/** Current prices for a range of context lengths; some models cost more at peak hours. */
export function resolvePeakTier(
  tier: LlmPriceTier | null | undefined,
  peakHoursUtc?: readonly PeakHours[] | null,
  now = new Date(),
): LlmPriceTier | undefined {
  if (!tier) return undefined;
  const { peak, ...usual } = tier;
  const hour = now.getUTCHours();
  const isPeak = peakHoursUtc?.some(({ from, to }) =>
    from <= to ? hour >= from && hour < to : hour >= from || hour < to,
  );
  return isPeak ? { ...usual, ...peak } : usual;
}

export const findPriceTier = ({ prices, peakHoursUtc }: LlmModel, tokens: number) =>
  resolvePeakTier(
    prices?.find(({ contextFrom = 0, contextTo }) => tokens >= contextFrom && tokens <= (contextTo || Infinity)) ??
      prices?.[0],
    peakHoursUtc,
  );

/** In whole percent; 0 or less if there is no discount. */
export function discountPercentOfModel({
  markupPercent = 0,
  markupDiscountPercent = 0,
  discountPercent = 0,
}: LlmModel) {
  if (!markupDiscountPercent && !discountPercent) return 0;
  const price = (100 + markupPercent) * (1 - discountPercent / PERCENT_TO_DECIMAL);
  // `toPrecision` removes floating-point errors, which could change how a half is rounded.
  const ratio = Number((price / (100 + markupPercent + markupDiscountPercent)).toPrecision(12));
  return Math.round(Number(((1 - ratio) * 100).toPrecision(12)));
}

/** In credits. `list` is the price without discounts. */
export function pricesPerMillionTokens(llm: LlmModel, tier: LlmPriceTier) {
  const { discountPercent = 0, markupDiscountPercent = 0 } = llm;
  const hasDiscount = !llm.free && (discountPercent > 0 || markupDiscountPercent > 0);
  const markup = tier.markupPercent || llm.markupPercent || 0;
  const paid = (100 + markup) * (llm.free ? 1 : 1 - discountPercent / PERCENT_TO_DECIMAL);
  const list = hasDiscount ? 100 + markup + markupDiscountPercent : paid;
  const priced = (cost: number | null | undefined, percent: number) =>
    roundTo(baseUnitsToCredits(((cost ?? 0) * percent) / PERCENT_TO_DECIMAL), 2);
  const { inputCostPerMToken: input, outputCostPerMToken: output, cacheReadCostPerMToken: read } = tier;
  // If a model has a cache price for reading but none for writing, writing costs as much as normal input.
  const write = tier.cacheWriteCostPerMToken ?? (read == null ? null : input);
  return {
    hasDiscount,
    input: { value: priced(input, paid), list: priced(input, list) },
    output: { value: priced(output, paid), list: priced(output, list) },
    cacheRead: read == null ? null : priced(read, paid),
    cacheWrite: write == null ? null : priced(write, paid),
  };
}
