/*
 * Computes a storyline's statistics for a period of complete days: totals, a series for a chart
 * and a split by source. Stored records are first counted into `life`, one entry for each day
 * since publication, and into `known`, which also includes today. If the record carries an
 * impression count, whatever its totals have beyond `known` is spread over the days by weight.
 * Only then is the period cut out and summed up, so totals and series come from the same numbers.
 */
import type { Engagement } from '@/types/common';
import type { StorylineInsights } from '@/types/insights';
import type { Storyline } from '@/types/storyline';
import type { Store } from '../collections';
import type { Row } from '../kit/collection';
import { shareOf } from '../world/records/chance';
import { dateOf, dayOf, SOURCES } from './exposures';
import { dollarsOf } from './gifters';

const COUNTED = {
  impressions: 'impressionCount',
  feedClicks: 'feedViewCount',
  chats: 'chatCount',
  messages: 'messageCount',
  likes: 'likeCount',
  saves: 'collectCount',
  comments: 'commentCount',
} as const satisfies Record<string, keyof Engagement>;
type Counted = keyof typeof COUNTED;
/**
 * Earnings have no field in `Engagement`, so they come from gifts alone and are never estimated.
 */
type Counts = Record<Counted | 'earnings', number>;

/**
 * Copy it before counting, because the counters are changed in place.
 */
const NOTHING: Counts = {
  impressions: 0,
  feedClicks: 0,
  chats: 0,
  messages: 0,
  likes: 0,
  saves: 0,
  comments: 0,
  earnings: 0,
};
const METRICS = Object.keys(NOTHING) as (keyof Counts)[];

/** What a writer gets of a gift. */
const SHARE = 0.7;
/** More points than this say nothing more. */
const MOST_POINTS = 30;

/** How a storyline has done on so many complete days, or ever since it came out. */
export function insightsOf(
  store: Store,
  storyline: Storyline & Row,
  period: number | 'all',
  language: string,
): StorylineInsights {
  const { _id, publishedAt, createdAt, engagement = {} } = storyline;
  const today = dayOf();
  // At least yesterday, so that `life` has one day even for a story published today. With today as
  // day 100 and publication on day 97, `life` covers days 97, 98 and 99.
  const born = Math.min(today - 1, dayOf(publishedAt ?? createdAt));
  const life = Array.from({ length: today - born }, () => ({ ...NOTHING }));
  /** With what happened today, of which nothing is told yet. */
  const known = { ...NOTHING };
  const count = (metric: keyof Counts, day: number, amount = 1) => {
    known[metric] += amount;
    // What happened before a story came out belongs to its first day.
    const on = life[Math.max(0, day - born)];
    // Today's index lies just past the end of `life`, so today's events reach `known` only.
    if (on) on[metric] += amount;
  };

  const about = { _storylineId: _id };
  const exposures = store.exposures.where(about);
  for (const { day, impressions, clicks } of exposures) {
    count('impressions', day, impressions);
    count('feedClicks', day, clicks);
  }
  const chats = store.chats.where(about);
  for (const { createdAt } of chats) count('chats', dayOf(createdAt));
  for (const { _id: _chatId } of chats) {
    for (const day of messageDays(store, _chatId)) count('messages', day);
  }
  for (const { type, createdAt } of store.activities.where(about)) {
    count(type === 'likes' ? 'likes' : 'saves', dayOf(createdAt));
  }
  for (const { createdAt } of store.comments.where(about)) count('comments', dayOf(createdAt));
  for (const gift of store.gifts.where(about)) count('earnings', dayOf(gift.createdAt), SHARE * dollarsOf(gift));

  // The sample world has readers of whom nothing is left but their number. Only its records say how often they were seen.
  const hasUnknown = engagement.impressionCount !== undefined;
  // The weight of the first day is multiplied by 5, that of day 12 by about 2.5 and that of much
  // later days by nearly 1, so the estimate is densest soon after publication.
  const days = life.map((_, day) => (0.4 + shareOf(`${_id}/${day}`)) * (1 + 4 * Math.exp(-day / 12)));
  const unknown = { ...NOTHING };
  // An index into `life`, not a day number: 30 days of life and a period of 7 give 23. A period
  // longer than the life starts at 0.
  const from = period === 'all' ? 0 : Math.max(0, life.length - period);
  for (const [metric, field] of Object.entries(COUNTED) as [Counted, keyof Engagement][]) {
    // Subtracting `known` avoids counting stored records twice. If they exceed the total, `spread`
    // treats the negative rest as 0.
    spread(hasUnknown ? (engagement[field] ?? 0) - known[metric] : 0, days).forEach((amount, day) => {
      life[day]![metric] += amount;
      // Gathers the estimates of the chosen period only, because they are later divided among the
      // sources of that same period.
      if (day >= from) unknown[metric] += amount;
    });
  }

  const shown = life.slice(from);
  const totals = sumOf(shown);
  // Scales the unique users by the period's part of all chats: 50 users, 200 chats and 40 of them
  // in the period give 10. If this is 0, the distinct users of the stored chats are used instead.
  const chatters = (totals.chats * (engagement.uniqueUserCount ?? 0)) / (engagement.chatCount || 1);
  const bySource = Object.fromEntries(SOURCES.map(source => [source, { impressions: 0, clicks: 0 }]));
  for (const { source, day, ...seen } of exposures) {
    // These are day numbers, so `from` has to be shifted by `born`.
    if (day < born + from || day >= today) continue;
    bySource[source]!.impressions += seen.impressions;
    bySource[source]!.clicks += seen.clicks;
  }
  // The third power lets a few sources dominate: 0.9 becomes 0.729, while 0.3 becomes 0.027.
  const shares = SOURCES.map(source => shareOf(`${_id}/${source}`) ** 3);
  // Based on the impression weights, so that clicks roughly follow impressions while click rates
  // still differ between sources.
  const opened = shares.map((share, i) => share * (0.5 + shareOf(`${_id}/${i}/opened`)));
  const [impressions, clicks] = [spread(unknown.impressions, shares), spread(unknown.feedClicks, opened)];
  SOURCES.forEach((source, i) => {
    bySource[source]!.impressions += impressions[i]!;
    bySource[source]!.clicks += clicks[i]!;
  });

  return {
    totals: {
      ...totals,
      ctr: ratio(totals.feedClicks, totals.impressions),
      playRate: ratio(totals.chats, totals.feedClicks),
      messagesPerChatter: ratio(totals.messages, chatters || new Set(chats.map(({ _userId }) => _userId)).size),
    },
    series: seriesOf(shown, born + from, language),
    bySource: Object.fromEntries(
      Object.entries(bySource)
        .filter(([, seen]) => seen.impressions + seen.clicks > 0)
        .map(([source, seen]) => [source, { ...seen, ctr: ratio(seen.clicks, seen.impressions) }]),
    ),
  };
}

/** On which days the messages of a chat were written; its branches share some. */
function messageDays(store: Store, _chatId: string) {
  const messages = store.branches
    .where({ _chatId })
    .flatMap(({ _id }) => store.messages.where({ _branchId: _id }).map(({ message }) => message));
  // Keyed by message id, so a message that several branches contain is counted once.
  return new Map(messages.map(({ _id, createdAt }) => [_id, dayOf(createdAt)])).values();
}

/**
 * Undefined instead of NaN or Infinity when there is nothing to divide by.
 */
const ratio = (part: number, whole: number) => (whole > 0 ? part / whole : undefined);

const sumOf = (days: readonly Counts[]) =>
  Object.fromEntries(METRICS.map(metric => [metric, days.reduce((sum, day) => sum + day[metric], 0)])) as Counts;

/** A whole number in whole parts, as large as their weights. */
function spread(total: number, weights: readonly number[]) {
  const all = weights.reduce((sum, weight) => sum + weight, 0);
  let [passed, given] = [0, 0];
  // Rounds the running total rather than each part, so the parts add up exactly. A total of 10
  // with weights 1, 1, 1 gives 3, 4, 3. The weights must not add up to 0, which would make the
  // parts NaN.
  return weights.map(weight => {
    passed += weight;
    const part = Math.round((Math.max(0, total) * passed) / all) - given;
    given += part;
    return part;
  });
}

/** Days in sections of equal length, each named after its first day. */
function seriesOf(days: readonly Counts[], first: number, language: string) {
  // 45 days give sections of 2 days and thus 23 points, the last one covering a single day.
  const length = Math.ceil(days.length / MOST_POINTS);
  const name = new Intl.DateTimeFormat(language, { day: 'numeric', month: 'short', timeZone: 'UTC' });
  return Array.from({ length: Math.ceil(days.length / length) }, (_, i) => ({
    label: name.format(dateOf(first + i * length)),
    ...sumOf(days.slice(i * length, (i + 1) * length)),
  }));
}
