import type { Row } from '../../kit/row';

/** A card that somebody has redeemed; it is known by its code. */
export interface GiftCard extends Row {
  _winnerId: string;
}

/** Opens the partners' pages for somebody who is not signed in there. */
export interface PartnerPass extends Row {
  _userId: string;
  secret: string;
}

export type TaskKind = 'offer' | 'survey' | 'ad' | 'assistant';

export interface TaskStep {
  /** "pending": done, and the partner has yet to say so. */
  state: 'pending' | 'paid' | 'rejected';
  /** Credits, as they are shown. */
  reward: number;
}

/** Something that somebody has begun for credit. Each of its steps is paid once. */
export interface Task extends Row {
  _userId: string;
  kind: TaskKind;
  /** Which offer, survey or week it is. */
  about: string;
  name: string;
  /** By their places: "01" is no other step than 1. */
  steps: Readonly<Record<number, TaskStep | undefined>>;
  /** A step of the task is pending. */
  isPending?: boolean;
}

/** A day on which somebody came for the reward. */
export interface CheckIn extends Row {
  _userId: string;
  day: number;
  /** How many days in a row it was. */
  streak: number;
}

/** A task as it is remembered of somebody who has left: only what was paid. */
export type DoneTask = Pick<Task, 'kind' | 'about' | 'name' | 'steps'>;
