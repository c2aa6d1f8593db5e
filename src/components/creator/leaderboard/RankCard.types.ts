import type { Ref } from 'react';
import type { LeaderboardEntry, LeaderboardPeriod, LeaderboardTab } from '@/types/leaderboard';

export interface RankCardProps {
  entry: LeaderboardEntry;
  tab: LeaderboardTab;
  type: LeaderboardPeriod;
}

export interface RankCamera {
  /** Renders the card into a local file and returns its address. */
  capture: () => Promise<string>;
}

export interface RankShotProps extends RankCardProps {
  ref?: Ref<RankCamera>;
}
