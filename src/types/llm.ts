import type { PublicUser } from './common';

export interface LlmModel {
  _id: string;
  model?: string;
  /** Shared by all records of the same model at different providers. */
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
  free?: boolean;
  /** True if the model can be paid only with paid credit. */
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

/** Prices per million tokens for a range of context sizes, in base units (1 is 100 credits). */
export interface LlmPriceTier {
  contextFrom?: number;
  contextTo?: number;
  inputCostPerMToken?: number;
  outputCostPerMToken?: number;
  cacheReadCostPerMToken?: number | null;
  cacheWriteCostPerMToken?: number | null;
  markupPercent?: number;
  /** Prices during the model's peak hours, if they differ. */
  peak?: Omit<LlmPriceTier, 'peak' | 'contextFrom' | 'contextTo'>;
}

/** Range of hours in UTC; the hour `to` is no longer included. The range may pass midnight. */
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

/** Model that a creator recommends for a story; null for none. */
export interface PickedModel {
  model: LlmModel | null;
}
