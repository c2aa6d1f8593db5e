import type { PublicUser } from './common';

/** A language model that tells stories, runs the game master or writes summaries. */
export interface LlmModel {
  _id: string;
  model?: string;
  /** Shared by the records that serve one model through different providers. */
  modelGroup?: string;
  modelProvider?: string;
  apiProvider?: string;
  name?: string;
  iconUrl?: string;
  description?: string;
  dmDescription?: string;
  summarizationDescription?: string;
  order?: number;
  new?: boolean;
  preferred?: boolean;
  deleted?: boolean;
  /** Costs the player nothing. */
  free?: boolean;
  /** Paid with the paid credit only. */
  premium?: boolean;
  prices?: LlmPriceTier[];
  peakHoursUtc?: PeakHours[];
  markupPercent?: number;
  markupDiscountPercent?: number;
  discountPercent?: number;
  contextLimit?: number;
  health?: LlmHealth;
  reviewStats?: Pick<LlmReviewStats, 'averageRating' | 'totalRatings'>;
  functionCall?: boolean;
  reasoningModel?: boolean;
  reasoningOptions?: {
    toggleable?: boolean;
    effortAdjustable?: boolean;
    maxTokenAdjustable?: boolean;
    efforts?: string[];
  };
  dmReady?: boolean;
  dmDefault?: boolean;
  chapterReady?: boolean;
  arcReady?: boolean;
  chapterDefault?: boolean;
  arcDefault?: boolean;
  defaultForFunctions?: boolean;
  extraOptions?: { provider?: { order?: string[]; only?: string[] } };
}

/** Prices of a million tokens in base units of credit, for one span of context sizes. */
export interface LlmPriceTier {
  contextFrom?: number;
  contextTo?: number;
  inputCostPerMToken?: number;
  outputCostPerMToken?: number;
  cacheReadCostPerMToken?: number | null;
  cacheWriteCostPerMToken?: number | null;
  markupPercent?: number;
  /** The members that cost otherwise while the model's peak hours last. */
  peak?: Omit<LlmPriceTier, 'peak' | 'contextFrom' | 'contextTo'>;
}

/** Whole hours of the day in UTC, `to` excluded; a span may pass midnight. */
export interface PeakHours {
  from: number;
  to: number;
}

export interface LlmHealth {
  status: 'healthy' | 'degraded' | 'down' | 'no_data';
  successPercent?: number;
  cachePercent?: number | null;
  avgTtftMs?: number;
  avgLatencyMs?: number;
  totalCalls?: number;
}

/** One user's review of one model group. */
export interface LlmReview {
  _id: string;
  _userId: string;
  user?: PublicUser;
  authorStats?: { messageCount?: number };
  rating: number;
  comment?: string;
  createdAt: string;
  upVoteCount?: number;
  downVoteCount?: number;
  userVote?: 'up-vote' | 'down-vote' | null;
  score?: number;
  pendingReview?: boolean;
  hidden?: boolean;
  translations?: Record<string, { content: string }>;
  detectedLang?: string;
}

export interface LlmReviewStats {
  averageRating: number;
  totalRatings: number;
  distribution?: Record<string, number>;
}

/** What the picker hands back to a creator: a model to advise, or null for none. */
export interface PickedModel {
  model: LlmModel | null;
}
