import type { Amount } from './amount';
import type { MediaRef } from './common';

/** One figure of a creator, and how it has changed. */
export interface CreatorMetric {
  total: number;
  currentMonth: number;
  /** The same days of the month before. */
  previousMonth: number;
  /** Per cent, against the month before. */
  trend: number;
  /** What this month has added. */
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
  /** A point for each day. */
  trends?: { value: number; label: string; date?: string; breakdown?: EngagementBreakdown }[];
  breakdown?: EngagementBreakdown;
}

export type ContentKind = 'storyline' | 'character' | 'voice';

/** What has come of one storyline, character or voice. A missing number is 0. */
export interface ContentStats {
  _id: string;
  contentType?: ContentKind;
  name?: string;
  title?: string;
  cover?: MediaRef | null;
  /** Of a voice. */
  imageUrl?: string;
  engagement?: { chatCount?: number; likeCount?: number; commentCount?: number; collectCount?: number };
  totalMessages?: number;
  uniqueUsers?: number;
  /** Dollars. */
  totalEarnings?: Amount;
  voiceUsageCount?: number;
  voiceDurationMs?: number;
}

export interface TopContent {
  storylines?: ContentStats[];
  characters?: ContentStats[];
  voices?: ContentStats[];
}

/** What somebody has earned, in dollars. A missing number is 0. */
export interface EarningsChart {
  chartData?: { value: number; label: string }[];
  statistics?: {
    currentPeriodTotal?: number;
    todayEarnings?: number;
    /** Of the kind that was asked for. */
    totalRevenue?: number;
    /** Of every kind. */
    overallRevenue?: number;
    availableWithdrawal?: { earningsBalance?: { $numberDecimal?: string } };
    /** Friends who still play; with the kind "referral" only. */
    activeDownline?: number;
  };
  /** Whose spending has brought most this month; with the kind "referral" only. */
  monthlyTop3Downline?: {
    userId: string;
    username?: string;
    cover?: Pick<MediaRef, 'url'> | null;
    totalEarnings: number;
  }[];
}
