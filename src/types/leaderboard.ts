import type { LeaderboardTab } from '@/constants/statistics';
import type { MediaRef, ReceivedGift } from './common';

export type { LeaderboardTab };
export type LeaderboardPeriod = 'daily' | 'monthly';

export interface LeaderboardEntry {
  /** Place on the leaderboard, starting at 1. */
  rank: number;
  user?: { _id?: string; username?: string; cover?: MediaRef | null };
  /** Only on leaderboards of stories; `user` is then the story's creator. */
  storyline?: { _id?: string; title?: string; cover?: MediaRef | null };
  nsfw?: boolean;
  /** Amount in US dollars. */
  amount?: number | string;
  messageCount?: number;
  /** Bonus for the first purchase, in base units of 100 paid credits. */
  firstPurchaseBonus?: number;
  gifts?: (ReceivedGift & { displayOrder?: number })[];
}

export interface Leaderboard {
  rankings?: LeaderboardEntry[];
  lastUpdatedAt?: string;
}
