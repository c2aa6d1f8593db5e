import type { Offer } from '@/types/earn';

export interface OfferStep {
  description: string;
  /** Free credit, as it is shown. */
  reward: number;
  isOptional?: boolean;
}

/** What has to be done for an offer, in its order. Where steps have no rewards of their own, the last one brings it all. */
export function offerSteps({ goals, events = [], reward = 0 }: Offer): OfferStep[] {
  if (goals?.length) {
    return goals.map(({ description, currencyReward = 0, isOptional }) => ({
      description,
      reward: currencyReward,
      isOptional,
    }));
  }
  return events.map((description, i) => ({ description, reward: i === events.length - 1 ? reward : 0 }));
}
