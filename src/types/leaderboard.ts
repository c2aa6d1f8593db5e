import type { LeaderboardTab } from '@/constants/statistics';
import type { MediaRef, ReceivedGift } from './common';

export type { LeaderboardTab };
export type LeaderboardPeriod = 'daily' | 'monthly';

/** One place on a board of creators or stories. */
export interface LeaderboardEntry {
  /** From 1, as the server gives it. */
  rank: number;
  user?: { _id?: string; username?: string; cover?: MediaRef | null };
  /** On the boards of stories; the user is its creator then. */
  storyline?: { _id?: string; title?: string; cover?: MediaRef | null };
  nsfw?: boolean;
  /** Dollars. */
  amount?: number | string;
  messageCount?: number;
  /** In base units of paid credit. */
  firstPurchaseBonus?: number;
  gifts?: (ReceivedGift & { displayOrder?: number })[];
}

export interface Leaderboard {
  rankings?: LeaderboardEntry[];
  lastUpdatedAt?: string;
}
