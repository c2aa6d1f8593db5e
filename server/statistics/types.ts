import type { Row } from '../../kit/row';

export const DAILY_METRICS = [
  'chats',
  'messages',
  'likes',
  'comments',
  'saves',
  /** In dollars: the author's share of spent credit and of gifts. */
  'earnings',
  /** In dollars, from invited users. Only rows of authors have this value. */
  'referrals',
  'replies',
  'tokens',
  'images',
  'narrations',
  'novels',
  /** For voices: number of uses. `voiceMs` is the speaking time in milliseconds. */
  'voiceUses',
  'voiceMs',
] as const;

export interface LastPlayedDay extends Row {
  _userId: string;
  day: number;
  /** What this user has added on that day to the counts on the work's page. */
  counted?: { chats: number; messages: number };
}

export type DailyMetric = (typeof DAILY_METRICS)[number];

export type CountsByKey = Readonly<Record<string, number>>;

export type DayCounts = Readonly<Partial<Record<DailyMetric, number>>> & {
  /** Number of readers by days since their last visit; 0 for new readers. */
  readonly readers?: CountsByKey;
  /** Number of times that the work was shown, by the place in the application. */
  readonly impressions?: CountsByKey;
  readonly clicks?: CountsByKey;
};

export type StatisticsWorkKind = 'storyline' | 'character' | 'voice';

export interface StatisticsSubject {
  _userId: string;
  /** Id of a work, or of an author for all works together, where a reader of two works counts once. */
  _workId: string;
  kind: StatisticsWorkKind | 'author';
}

/** Statistics of a work, counted when events happen, so that later deletions don't change them. */
export interface DailyStatistics extends Row, StatisticsSubject {
  days: Readonly<Record<number, DayCounts>>;
}
