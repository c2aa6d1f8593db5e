export type OfferDevice = 'android' | 'iphone' | 'ipad' | 'windows' | 'macos';

export interface OfferGoal {
  description: string;
  /** Reward in free credits. */
  currencyReward?: number;
  isOptional?: boolean;
}

/** Task from an advertising partner that gives free credits, such as reaching a level in a game. */
export interface Offer {
  offerID: string;
  name: string;
  description: string;
  image?: string;
  devices?: OfferDevice[];
  /** Reward in free credits; missing if it varies. */
  reward?: number;
  conversionRate?: number;
  link?: string;
  disclaimer?: string;
  goals?: OfferGoal[];
  /** Steps of an offer without goals. Only the last one gives a reward. */
  events?: string[];
}

/** All amounts are in credits. */
export interface OfferProgress {
  offerID: string;
  offerName: string;
  image?: string;
  link?: string;
  earnedMana: number;
  earnedCount: number;
  /** Reward that the partner has reported, but that is not credited yet. */
  pendingMana: number;
  rejectedCount: number;
  /** From 0 to 100; null if the partner doesn't report it. */
  percentComplete: number | null;
  completedGoalDescriptions: string[];
  lastActivityAt: string;
}

export interface Survey {
  id: string;
  /** Reward in free credits. */
  mana: number;
  minutes?: number;
  top?: boolean;
  webcam?: boolean;
  ratingAvg?: number;
  ratingCount?: number;
  /** Percentage of users who complete the survey after starting it. */
  conversionRate?: number;
  href?: string;
}

export interface AdWatchStatus {
  /** Only `false` blocks the next ad; a missing value doesn't. */
  canWatchAd?: boolean;
  secondsUntilNextAd?: number;
  /** Number of ads that the user can watch in each time window. */
  limit?: number;
  remainingAds?: number;
  timeWindow?: { hours: number };
}

/** Weekly reward for visiting the assistant. */
export interface AssistantClaim {
  claimed?: boolean;
  /** Reward in free credits. */
  rewardMana?: number;
}
