import type { Ref } from 'react';
import type { LeaderboardEntry, LeaderboardPeriod, LeaderboardTab } from '@/types/leaderboard';

export interface RankCardProps {
  entry: LeaderboardEntry;
  tab: LeaderboardTab;
  type: LeaderboardPeriod;
}

export interface RankCardCapture {
  /** Renders the card into a local file and returns its URL. */
  capture: () => Promise<string>;
}

export interface CapturableRankCardProps extends RankCardProps {
  ref?: Ref<RankCardCapture>;
}
