import type { Ref } from 'react';
import type { LeaderboardEntry, LeaderboardPeriod, LeaderboardTab } from '@/types/leaderboard';

export interface RankCardProps {
  entry: LeaderboardEntry;
  tab: LeaderboardTab;
  type: LeaderboardPeriod;
}

export interface RankCamera {
  /** Draws the card into a file of this device and answers where that lies. */
  capture: () => Promise<string>;
}

export interface RankShotProps extends RankCardProps {
  ref?: Ref<RankCamera>;
}
