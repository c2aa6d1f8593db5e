import type { Engagement } from '@/types/common';
import { table } from '../../kit/table';

interface Ranked {
  _id: string;
  createdAt?: string;
  publishedAt?: string;
  engagement?: Engagement;
  featured?: boolean;
  category?: string;
}

const DAY = 86_400_000;

const FNV = { begin: 0x811c9dc5, by: 0x01000193 };

function hashOf(text: string) {
  let hash = FNV.begin;
  for (let i = 0; i < text.length; i++) hash = Math.imul(hash ^ text.charCodeAt(i), FNV.by);
  return hash;
}

function createStableRandomNumbers(purpose: string) {
  const salt = hashOf(purpose);
  return ({ _id }: Ranked) => {
    let hash = hashOf(_id) ^ salt;
    // Mixes the bits, so that similar ids get very different numbers.
    hash = Math.imul(hash ^ (hash >>> 16), 0x85ebca6b);
    hash = Math.imul(hash ^ (hash >>> 13), 0xc2b2ae35);
    return ((hash ^ (hash >>> 16)) >>> 0) / 2 ** 32;
  };
}

interface Asked {
  period?: string;
  category?: string;
  seed: string;
}
/** The first call prepares the order for a query; the second one runs for each of thousands of records. */
type Score = (asked: Asked) => (record: Ranked) => number;

const count =
  (name: keyof Engagement): Score =>
  () =>
  ({ engagement }) =>
    engagement?.[name] ?? 0;

const momentOf = (record: Ranked, name: 'createdAt' | 'publishedAt') =>
  Date.parse(record[name] ?? record.createdAt ?? '') || 0;

const time =
  (name: 'createdAt' | 'publishedAt'): Score =>
  () =>
  record =>
    momentOf(record, name);

const today = () => Math.floor(Date.now() / DAY);

const HOME_PAGE_SORT_ORDERS = ['chatCount', 'messageCount', 'likeCount'] as const;

/** Assigns each story to one list for today; otherwise the same few stories would be first in all lists. */
function leads(period: string) {
  const [isFeatured, lead] = ['featured', 'lead'].map(what =>
    createStableRandomNumbers(`${what}/${period}/${today()}`),
  );
  return (record: Ranked) =>
    record.featured && isFeatured!(record) < 0.5
      ? 'featured'
      : HOME_PAGE_SORT_ORDERS[Math.floor(lead!(record) * HOME_PAGE_SORT_ORDERS.length)];
}

const WEIGHT_IN_OTHER_LISTS = 0.04;

/**
 * Estimates the likes or chats of a period. Only totals are stored, so it takes a part of them that changes every day.
 */
const lately =
  (name: keyof Engagement): Score =>
  ({ period = 'today' }) => {
    const total = ({ engagement }: Ranked) => engagement?.[name] ?? 0;
    if (period === 'all') return total;
    const share = createStableRandomNumbers(`${name}/${period}/${today()}`);
    const leadOf = leads(period);
    const isLed = HOME_PAGE_SORT_ORDERS.some(lead => lead === name);
    return record =>
      total(record) * share(record) ** 2 * (isLed && leadOf(record) !== name ? WEIGHT_IN_OTHER_LISTS : 1);
  };

const random: Score = ({ seed }) => createStableRandomNumbers(seed);

const trending: Score = asked => {
  const chats = lately('chatCount')(asked);
  return record => {
    const days = (Date.now() - momentOf(record, 'publishedAt')) / DAY;
    const isOwn = asked.category !== undefined && record.category === asked.category;
    return ((chats(record) + 10) / (days + 3) ** 0.5) * (isOwn ? 1e6 : 1);
  };
};

const promoted: Score = ({ period = 'today' }) => {
  const leadOf = leads(period);
  const share = createStableRandomNumbers(`featured/${today()}`);
  return record => Number(leadOf(record) === 'featured') + share(record);
};

const SCORES: Record<string, Score> = table({
  discovery: asked => {
    const share = random(asked);
    return record => share(record) ** (1 / Math.log10(10 + (record.engagement?.chatCount ?? 0)));
  },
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
  hiddenGem:
    () =>
    ({ engagement: { likeCount = 0, chatCount = 0 } = {} }) =>
      likeCount / (1 + chatCount) - chatCount / 1e6,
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

/** Whether a list mixes authors, so that an author with a hundred works doesn't fill it. */
export const isSortTypeMixingAuthors = (sortType = '') =>
  !(sortType in SCORES) ||
  ['discovery', 'trending', 'promoted', 'random', 'createdAt', 'publishedAt'].includes(sortType);

/** An unknown order falls back to "trending". */
export function sortWorks<T extends Ranked>(
  records: T[],
  { sortType = '', sortOrder, period, category, randomSeed }: Order,
): T[] {
  const score = (SCORES[sortType] ?? trending)({ period, category, seed: randomSeed ?? String(Math.random()) });
  const sign = sortOrder === 'asc' ? -1 : 1;
  return records
    .map(record => ({ record, value: score(record) }))
    .sort((a, b) => sign * (b.value - a.value))
    .map(({ record }) => record);
}

const COMMON_WORDS = /^(?:an?|the|and|or|of|in|on|at|to|with|for|by|about|is|are|i|my|some|any|story|stories)$/;

/** Common words stay if the search has no others, because a title may consist of them. */
export function removeCommonWords(words: readonly string[]) {
  const telling = words.filter(word => !COMMON_WORDS.test(word));
  return telling.length ? telling : words;
}

export function getSearchRelevance(words: readonly string[], { names, texts }: { names: string; texts: string }) {
  const named = words.filter(word => names.includes(word)).length;
  return words.filter(word => names.includes(word) || texts.includes(word)).length + named / 100;
}
