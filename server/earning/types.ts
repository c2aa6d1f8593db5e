import type { Row } from '../../kit/row';

/**
 * What came in for somebody, or what they did, on one day and for one reason. Boards and statistics add these up, so
 * that nothing has to be read that people have said, and a deleted chat takes nothing away.
 */
export interface EarningDay extends Row {
  _userId: string;
  kind: EarningKind;
  /** On the calendar by which creators are paid. */
  day: string;
  month: string;
  _storylineId?: string;
  _characterId?: string;
  /** Whose spending it was. */
  _friendId?: string;
  /** In dollars; of messages, their number. */
  amount: number;
  /** Paid credit for a friend's first purchase. */
  bonus?: number;
  /** How many gifts of each kind. */
  gifts?: Readonly<Record<string, number>>;
}

export type EarningKind = 'storyline' | 'referral' | 'donation' | 'messages';
