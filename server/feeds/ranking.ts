import { createHash } from 'node:crypto';
import type { Engagement } from '@/types/common';
import { table } from '../kit/table';

/** What storylines and characters have in common where they are put in order. */
interface Ranked {
  _id: string;
  createdAt?: string;
  publishedAt?: string;
  engagement?: Engagement;
}

const DAY = 86_400_000;

const shareOf = (text: string) => createHash('sha1').update(text).digest().readUInt32BE(0) / 2 ** 32;

type Score = (record: Ranked, query: { period?: string; seed: string }) => number;

const count =
  (name: keyof Engagement): Score =>
  ({ engagement }) =>
    engagement?.[name] ?? 0;

const time =
  (name: 'createdAt' | 'publishedAt'): Score =>
  record =>
    Date.parse(record[name] ?? record.createdAt ?? '') || 0;

/**
 * What happened within a span of time. Only totals are kept, so a part of them falls to each span, another one every
 * day: what is liked today is not what was liked this month.
 */
const lately =
  (name: keyof Engagement): Score =>
  (record, query) => {
    const { period = 'today' } = query;
    const share = shareOf(`${record._id}/${name}/${period}/${Math.floor(Date.now() / DAY)}`);
    return count(name)(record, query) * (period === 'all' ? 1 : share ** 2);
  };

const random: Score = ({ _id }, { seed }) => shareOf(`${seed}/${_id}`);

/** New and busy stories first. */
const trending: Score = (record, query) => {
  const days = (Date.now() - time('publishedAt')(record, query)) / DAY;
  return (lately('messageCount')(record, query) + 200) / (days + 3) ** 0.5;
};

const SCORES: Record<string, Score> = table({
  discovery: (record, query) => random(record, query) ** (1 / Math.log10(10 + count('chatCount')(record, query))),
  trending,
  popularity: lately('uniqueUserCount'),
  engagementDepth: count('engagementDepth'),
  replayabilityScore: count('replayabilityScore'),
  random,
  createdAt: time('createdAt'),
  publishedAt: time('publishedAt'),
  mostLike: lately('likeCount'),
  mostCollect: lately('collectCount'),
  mostComment: lately('commentCount'),
  mostChat: lately('chatCount'),
  mostMessage: lately('messageCount'),
  /** Loved by the few who found them. */
  hiddenGem: (record, query) =>
    count('likeCount')(record, query) / (1 + count('chatCount')(record, query)) -
    count('chatCount')(record, query) / 1e6,
  viewCount: lately('feedViewCount'),
  calendarMostLike: lately('likeCount'),
  calendarMostCollect: lately('collectCount'),
  calendarMostComment: lately('commentCount'),
  calendarMostChat: lately('chatCount'),
  calendarMostMessage: lately('messageCount'),
});

interface Order {
  sortType?: string;
  sortOrder?: 'asc' | 'desc';
  period?: string;
  randomSeed?: string;
}

/** Highest first, unless asked otherwise. An order that nobody knows is that of the trends. */
export function ranked<T extends Ranked>(records: T[], { sortType = '', sortOrder, period, randomSeed }: Order): T[] {
  const score = SCORES[sortType] ?? trending;
  const query = { period, seed: randomSeed ?? String(Math.random()) };
  const sign = sortOrder === 'asc' ? -1 : 1;
  return records
    .map(record => ({ record, value: score(record, query) }))
    .sort((a, b) => sign * (b.value - a.value))
    .map(({ record }) => record);
}

/** How well a record answers what somebody typed: 0 is not at all. Every word has to be found somewhere. */
export function relevance(words: readonly string[], names: string, texts = '') {
  const scores = words.map(word => (names.includes(word) ? 10 : texts.includes(word) ? 1 : 0));
  return scores.includes(0) ? 0 : scores.reduce<number>((sum, score) => sum + score, 0);
}
