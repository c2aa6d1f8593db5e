import type { LlmPriceTier, PeakHours } from '@/types/llm';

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
