import type { Engagement } from '@/types/common';
import { table } from '../../kit/table';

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

const FNV = { begin: 0x811c9dc5, by: 0x01000193 };

function hashOf(text: string) {
  let hash = FNV.begin;
  for (let i = 0; i < text.length; i++) hash = Math.imul(hash ^ text.charCodeAt(i), FNV.by);
  return hash;
}

/** Gives each of many a number between 0 and 1 of its own, which is another one for every purpose. */
function shares(purpose: string) {
  const salt = hashOf(purpose);
  return ({ _id }: Ranked) => {
    let hash = hashOf(_id) ^ salt;
    // Scatters what differs in one letter only.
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
/** What a list goes by: worked out once for what is asked, and then for each of thousands. */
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

/** What home has a list of. */
const LEADS = ['chatCount', 'messageCount', 'likeCount'] as const;

/** What each story leads in today: one thing, or the same few would stand first in every list. */
function leads(period: string) {
  const [isFeatured, lead] = ['featured', 'lead'].map(what => shares(`${what}/${period}/${today()}`));
  return (record: Ranked) =>
    record.featured && isFeatured!(record) < 0.5 ? 'featured' : LEADS[Math.floor(lead!(record) * LEADS.length)];
}

/** How little is left of a story's day for what it does not lead in. */
const REST = 0.04;

/**
 * What happened within a span of time. Only totals are kept, so a part of them falls to each span, another one every
 * day: what is liked today is not what was liked this month.
 */
const lately =
  (name: keyof Engagement): Score =>
  ({ period = 'today' }) => {
    const total = ({ engagement }: Ranked) => engagement?.[name] ?? 0;
    if (period === 'all') return total;
    const share = shares(`${name}/${period}/${today()}`);
    const leadOf = leads(period);
    const isLed = LEADS.some(lead => lead === name);
    return record => total(record) * share(record) ** 2 * (isLed && leadOf(record) !== name ? REST : 1);
  };

const random: Score = ({ seed }) => shares(seed);

/** New and busy stories first; of a category, those that belong to it before all else. */
const trending: Score = asked => {
  const chats = lately('chatCount')(asked);
  return record => {
    const days = (Date.now() - momentOf(record, 'publishedAt')) / DAY;
    const isOwn = asked.category !== undefined && record.category === asked.category;
    return ((chats(record) + 10) / (days + 3) ** 0.5) * (isOwn ? 1e6 : 1);
  };
};

/** What the house puts forward, another part of it first every day. */
const promoted: Score = ({ period = 'today' }) => {
  const leadOf = leads(period);
  const share = shares(`featured/${today()}`);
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
  /** Loved by the few who found them. */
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

/** Whether others have no part in where something stands: whoever makes a hundred things would stand there a hundred times. */
export const isForAll = (sortType = '') =>
  !(sortType in SCORES) ||
  ['discovery', 'trending', 'promoted', 'random', 'createdAt', 'publishedAt'].includes(sortType);

/** Highest first, unless asked otherwise. An order that nobody knows is that of the trends. */
export function ranked<T extends Ranked>(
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

/** In any text, and therefore no reason to show one. */
const FAINT = /^(?:an?|the|and|or|of|in|on|at|to|with|for|by|about|is|are|i|my|some|any|story|stories)$/;

/** The words that a search goes by; a title may be made of faint ones alone. */
export function tellingWords(words: readonly string[]) {
  const telling = words.filter(word => !FAINT.test(word));
  return telling.length ? telling : words;
}

/** How many of the words a record has; with as many, more of them in its names count more. */
export function relevance(words: readonly string[], { names, texts }: { names: string; texts: string }) {
  const named = words.filter(word => names.includes(word)).length;
  return words.filter(word => names.includes(word) || texts.includes(word)).length + named / 100;
}
