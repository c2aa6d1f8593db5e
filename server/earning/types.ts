import type { Row } from '../../kit/row';

/**
 * A user's earnings or messages of one day, by reason. Leaderboards and statistics add up these rows, so they don't
 * need to read messages, and deleted chats change nothing.
 */
export interface EarningsOfDay extends Row {
  _userId: string;
  kind: EarningKind;
  /** The date in the time zone UTC+8, which is used for all earnings. */
  day: string;
  month: string;
  _storylineId?: string;
  _characterId?: string;
  /** The user who spent the credit. */
  _friendId?: string;
  /** In dollars; for messages, their number. */
  amount: number;
  /** Paid credit for the first purchase of an invited user. */
  bonus?: number;
  gifts?: Readonly<Record<string, number>>;
}

export type EarningKind = 'storyline' | 'referral' | 'donation' | 'messages';
