import type { Row } from '../../kit/row';

/** A redeemed gift card; the record's id is its code. */
export interface GiftCard extends Row {
  _winnerId: string;
}

/** Gives access to the partner pages without signing in. */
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

/** A task that a user has started to earn credit. Each of its steps is paid once. */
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

/** A day on which the user got the daily reward. */
export interface StoredDailyCheckIn extends Row {
  _userId: string;
  day: number;
  streak: number;
}

/** The paid part of a task, which is remembered after the account was deleted. */
export type PaidRewardTask = Pick<RewardTask, 'kind' | 'about' | 'name' | 'steps'>;
