import { createHash } from 'node:crypto';
import type { Engagement } from '@/types/common';
import { table } from '../kit/table';

/** What storylines and characters have in common where they are put in order. */
interface Ranked {
  _id: string;
  createdAt?: string;
  publishedAt?: string;
  engagement?: Engagement;
  featured?: boolean;
  category?: string;
}

const DAY = 86_400_000;

const shareOf = (text: string) => createHash('sha1').update(text).digest().readUInt32BE(0) / 2 ** 32;

type Score = (record: Ranked, query: { period?: string; category?: string; seed: string }) => number;

const count =
  (name: keyof Engagement): Score =>
  ({ engagement }) =>
    engagement?.[name] ?? 0;

const time =
  (name: 'createdAt' | 'publishedAt'): Score =>
  record =>
    Date.parse(record[name] ?? record.createdAt ?? '') || 0;

const today = () => Math.floor(Date.now() / DAY);

/** What home has a list of. */
const LEADS = ['chatCount', 'messageCount', 'likeCount'] as const;

/** What a story leads in today: one thing, or the same few would stand first in every list. */
function leadOf({ _id, featured }: Ranked, period: string) {
  const drawn = (what: string) => shareOf(`${_id}/${what}/${period}/${today()}`);
  return featured && drawn('featured') < 0.5 ? 'featured' : LEADS[Math.floor(drawn('lead') * LEADS.length)];
}

/** How little is left of a story's day for what it does not lead in. */
const REST = 0.04;

/**
 * What happened within a span of time. Only totals are kept, so a part of them falls to each span, another one every
 * day: what is liked today is not what was liked this month.
 */
const lately =
  (name: keyof Engagement): Score =>
  (record, query) => {
    const { period = 'today' } = query;
    if (period === 'all') return count(name)(record, query);
    const share = shareOf(`${record._id}/${name}/${period}/${today()}`);
    const isLed = LEADS.some(lead => lead === name) && leadOf(record, period) !== name;
    return count(name)(record, query) * share ** 2 * (isLed ? REST : 1);
  };

const random: Score = ({ _id }, { seed }) => shareOf(`${seed}/${_id}`);

/** New and busy stories first; of a category, those that belong to it before all else. */
const trending: Score = (record, query) => {
  const days = (Date.now() - time('publishedAt')(record, query)) / DAY;
  const isOwn = query.category !== undefined && record.category === query.category;
  return ((lately('chatCount')(record, query) + 10) / (days + 3) ** 0.5) * (isOwn ? 1e6 : 1);
};

/** What the house puts forward, another part of it first every day. */
const promoted: Score = (record, { period = 'today' }) =>
  Number(leadOf(record, period) === 'featured') + shareOf(`${record._id}/featured/${today()}`);

const SCORES: Record<string, Score> = table({
  discovery: (record, query) => random(record, query) ** (1 / Math.log10(10 + count('chatCount')(record, query))),
  trending,
  promoted,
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
  category?: string;
  randomSeed?: string;
}

/** Whether others have no part in where something stands: whoever makes a hundred things would stand there a hundred times. */
export const isForAll = (sortType = '') =>
  !(sortType in SCORES) ||
  ['discovery', 'trending', 'promoted', 'random', 'createdAt', 'publishedAt'].includes(sortType);

/** Highest first, unless asked otherwise. An order that nobody knows is that of the trends. */
export function ranked<T extends Ranked>(
  records: T[],
  { sortType = '', sortOrder, period, category, randomSeed }: Order,
): T[] {
  const score = SCORES[sortType] ?? trending;
  const query = { period, category, seed: randomSeed ?? String(Math.random()) };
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
