import type { Offer } from '@/types/earn';

export interface RewardOfferStep {
  description: string;
  /** Reward in free credits. */
  reward: number;
  isOptional?: boolean;
}

/** If the steps have no rewards of their own, the last one gets the whole reward. */
export function listRewardOfferSteps({ goals, events = [], reward = 0 }: Offer): RewardOfferStep[] {
  if (goals?.length) {
    return goals.map(({ description, currencyReward = 0, isOptional }) => ({
      description,
      reward: currencyReward,
      isOptional,
    }));
  }
  return events.map((description, i) => ({ description, reward: i === events.length - 1 ? reward : 0 }));
}
