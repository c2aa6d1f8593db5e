import type { Row } from '../../kit/row';

/** What is counted of a day with one number. */
export const METRICS = [
  'chats',
  'messages',
  'likes',
  'comments',
  'saves',
  /** Dollars: its author's part of what was spent in it, and of the gifts that it was given. */
  'earnings',
  /** Dollars that came with friends; only an author's own rows have them. */
  'referrals',
  'replies',
  'tokens',
  'images',
  'narrations',
  'novels',
  /** Of a voice, and of what was read out with one: how often, and for how many milliseconds. */
  'voiceUses',
  'voiceMs',
] as const;

/** The last day on which somebody played or heard a work, or anything of its author's. */
export interface Visit extends Row {
  /** The reader. */
  _userId: string;
  day: number;
  /** What they have added on that day to the figures of the work's page. */
  counted?: { chats: number; messages: number };
}

export type Metric = (typeof METRICS)[number];

export type Parts = Readonly<Record<string, number>>;

/** What happened on one day. */
export type Day = Readonly<Partial<Record<Metric, number>>> & {
  /** People who played, by the days since they were last here; 0 for those who had never been. */
  readonly readers?: Parts;
  /** By the place where it was shown, and from where it was opened. */
  readonly impressions?: Parts;
  readonly clicks?: Parts;
};

export type WorkKind = 'storyline' | 'character' | 'voice';

export interface Subject {
  /** Whose work it is. */
  _userId: string;
  /** A work, or its author for all of their works together: somebody who plays two of them is one reader there. */
  _workId: string;
  kind: WorkKind | 'author';
}

/** What came of one work, counted as it happened: what is deleted later takes nothing away. */
export interface Tally extends Row, Subject {
  days: Readonly<Record<number, Day>>;
}
