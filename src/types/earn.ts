/** Where an offer can be taken. */
export type OfferDevice = 'android' | 'iphone' | 'ipad' | 'windows' | 'macos';

/** A step of an offer, and what it brings. */
export interface OfferGoal {
  description: string;
  /** Free credit, as it is shown. */
  currencyReward?: number;
  /** A bonus: the offer is complete without it. */
  isOptional?: boolean;
}

/** Something to do at a partner's, for free credit: reach a level of a game, try an application. */
export interface Offer {
  offerID: string;
  name: string;
  description: string;
  image?: string;
  devices?: OfferDevice[];
  /** Free credit, as it is shown; none where it varies. */
  reward?: number;
  /** Of those who begin it, how many complete it. */
  conversionRate?: number;
  /** Where it begins. */
  link?: string;
  /** The partner's fine print. */
  disclaimer?: string;
  goals?: OfferGoal[];
  /** The steps of an offer that has no goals: only the last brings anything. */
  events?: string[];
}

/** How far somebody has come with an offer. All credit is told as it is shown. */
export interface OfferProgress {
  offerID: string;
  offerName: string;
  image?: string;
  link?: string;
  earnedMana: number;
  earnedCount: number;
  /** Reported by the partner, and not here yet. */
  pendingMana: number;
  rejectedCount: number;
  /** From 0 to 100, where the partner says so. */
  percentComplete: number | null;
  completedGoalDescriptions: string[];
  lastActivityAt: string;
}

/** Questions that a partner pays for. */
export interface Survey {
  id: string;
  /** Free credit, as it is shown. */
  mana: number;
  minutes?: number;
  top?: boolean;
  webcam?: boolean;
  ratingAvg?: number;
  ratingCount?: number;
  /** Of a hundred who begin it, how many complete it. */
  conversionRate?: number;
  /** Where it begins. */
  href?: string;
}

/** How many more ads somebody can watch for credit. */
export interface AdWatchStatus {
  /** Only `false` keeps anybody from the next one. */
  canWatchAd?: boolean;
  secondsUntilNextAd?: number;
  /** How many there are in the time window, and how many are left of them. */
  limit?: number;
  remainingAds?: number;
  timeWindow?: { hours: number };
}

/** What the assistant gives every week to whoever comes to see her. */
export interface AssistantClaim {
  claimed?: boolean;
  /** Free credit, as it is shown. */
  rewardMana?: number;
}
