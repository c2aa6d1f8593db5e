import { PERCENT_TO_DECIMAL } from '@/constants/money';
import type { LlmModel, LlmPriceTier, PeakHours } from '@/types/llm';
import { roundTo, toCredits } from './decimal';

/** The prices of a tier that are in force now: some models cost more while many people use them. */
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

/** The tier that prices so many tokens of context, with what it costs now; else the first. */
export const tierFor = ({ prices, peakHoursUtc }: LlmModel, tokens: number) =>
  resolvePeakTier(
    prices?.find(({ contextFrom = 0, contextTo }) => tokens >= contextFrom && tokens <= (contextTo || Infinity)) ??
      prices?.[0],
    peakHoursUtc,
  );

/** How much less a model costs than by its list price, in whole percent; not above 0 where it does not. */
export function discountPercentOf({ markupPercent = 0, markupDiscountPercent = 0, discountPercent = 0 }: LlmModel) {
  if (!markupDiscountPercent && !discountPercent) return 0;
  const price = (100 + markupPercent) * (1 - discountPercent / PERCENT_TO_DECIMAL);
  // The last digits of a quotient are noise, which would tip a half.
  const ratio = Number((price / (100 + markupPercent + markupDiscountPercent)).toPrecision(12));
  return Math.round(Number(((1 - ratio) * 100).toPrecision(12)));
}

/** What a million tokens of a tier cost in credits, as cards show it; `list` is the price without discounts. */
export function millionPrices(llm: LlmModel, tier: LlmPriceTier) {
  const { discountPercent = 0, markupDiscountPercent = 0 } = llm;
  const hasDiscount = !llm.free && (discountPercent > 0 || markupDiscountPercent > 0);
  const markup = tier.markupPercent || llm.markupPercent || 0;
  const paid = (100 + markup) * (llm.free ? 1 : 1 - discountPercent / PERCENT_TO_DECIMAL);
  const list = hasDiscount ? 100 + markup + markupDiscountPercent : paid;
  const priced = (cost: number | null | undefined, percent: number) =>
    roundTo(toCredits(((cost ?? 0) * percent) / PERCENT_TO_DECIMAL), 2);
  const { inputCostPerMToken: input, outputCostPerMToken: output, cacheReadCostPerMToken: read } = tier;
  // What reads from a cache fills it at the price of reading anew.
  const write = tier.cacheWriteCostPerMToken ?? (read == null ? null : input);
  return {
    hasDiscount,
    input: { value: priced(input, paid), list: priced(input, list) },
    output: { value: priced(output, paid), list: priced(output, list) },
    cacheRead: read == null ? null : priced(read, paid),
    cacheWrite: write == null ? null : priced(write, paid),
  };
}
