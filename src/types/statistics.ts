import type { Amount } from './amount';
import type { MediaRef } from './common';

export interface CreatorMetric {
  total: number;
  currentMonth: number;
  /** Value for the same days of the previous month. */
  previousMonth: number;
  /** Change from the previous month in percent. */
  trend: number;
  /** How much `total` has increased in this month. */
  difference: number;
}

type Metrics<Key extends string> = Partial<Record<Key, CreatorMetric | null>>;

export interface CreatorProfileStats {
  impact?: Metrics<'chats' | 'messages' | 'users' | 'interactions'>;
  contentCounts?: Metrics<'storylines' | 'characters' | 'voices'>;
  aiGeneration?: Metrics<'imageGeneration' | 'ttsUsage' | 'visualNovels' | 'llmUsage' | 'tokens'>;
  lastUpdated?: string | null;
  dateRange?: { from?: string; to?: string } | null;
}

export type EngagementKind = 'likes' | 'comments' | 'start-chat' | 'collects' | 'messages' | 'users' | 'earnings';
export type EngagementBreakdown = Partial<Record<EngagementKind, Amount>>;

export interface EngagementTrends {
  /** Values of the diagram, one for each day. */
  trends?: { value: number; label: string; date?: string; breakdown?: EngagementBreakdown }[];
  breakdown?: EngagementBreakdown;
}

export type ContentKind = 'storyline' | 'character' | 'voice';

/** Missing numbers mean 0. */
export interface ContentStats {
  _id: string;
  contentType?: ContentKind;
  name?: string;
  title?: string;
  cover?: MediaRef | null;
  /** Image of a voice; stories and characters have `cover`. */
  imageUrl?: string;
  engagement?: { chatCount?: number; likeCount?: number; commentCount?: number; collectCount?: number };
  totalMessages?: number;
  uniqueUsers?: number;
  /** Earnings in US dollars. */
  totalEarnings?: Amount;
  voiceUsageCount?: number;
  voiceDurationMs?: number;
}

export interface TopContent {
  storylines?: ContentStats[];
  characters?: ContentStats[];
  voices?: ContentStats[];
}

/** Amounts are in US dollars; missing numbers mean 0. */
export interface EarningsChart {
  chartData?: { value: number; label: string }[];
  statistics?: {
    currentPeriodTotal?: number;
    todayEarnings?: number;
    /** Earnings of the type for which the statistics were requested. */
    totalRevenue?: number;
    /** Earnings of all types. */
    overallRevenue?: number;
    availableWithdrawal?: { earningsBalance?: { $numberDecimal?: string } };
    /** Invited users who are still active; only for the type "referral". */
    activeDownline?: number;
  };
  /** Invited users with the highest spending this month; only for the type "referral". */
  monthlyTop3Downline?: {
    userId: string;
    username?: string;
    cover?: Pick<MediaRef, 'url'> | null;
    totalEarnings: number;
  }[];
}
