import type { Row } from '../../kit/row';

/** The record's id is the code of the gift card. */
export interface GiftCard extends Row {
  _winnerId: string;
}

export interface PartnerPageAccess extends Row {
  _userId: string;
  secret: string;
}

export type RewardTaskKind = 'offer' | 'survey' | 'ad' | 'assistant';

export interface RewardTaskStep {
  /** "pending": the user has completed it, but the partner hasn't confirmed it. */
  state: 'pending' | 'paid' | 'rejected';
  /** In credits as the user sees them. */
  reward: number;
}

export interface RewardTask extends Row {
  _userId: string;
  kind: RewardTaskKind;
  /** Id of the offer, survey or week. */
  about: string;
  name: string;
  /**
   * The steps by their position in the task. The keys are numbers, so that "01" can't stand for another step than 1.
   */
  steps: Readonly<Record<number, RewardTaskStep | undefined>>;
  isPending?: boolean;
}

export interface StoredDailyCheckIn extends Row {
  _userId: string;
  day: number;
  streak: number;
}

/** The paid part of a task, which is remembered after the account was deleted. */
export type PaidRewardTask = Pick<RewardTask, 'kind' | 'about' | 'name' | 'steps'>;
