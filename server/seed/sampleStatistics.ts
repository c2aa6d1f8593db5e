/*
 * Invents a daily history for works and authors that agrees with the totals shown elsewhere.
 * Totals of stories and characters are split over the days since publication, then dated comments
 * and earnings are added on top. Voices are derived from the finished character histories, and
 * authors from those of stories and characters, so the constants must stay in this order. A
 * history is a map from day number to counts that is changed in place while it is built.
 */
import type { Engagement } from '@/types/common';
import { groupBy } from '../../kit/groupBy';
import { creators } from '../../world/creators';
import { stories } from '../../world/stories';
import { EXPOSURE_SOURCES } from '../feeds/exposures';
import { addDayCounts, createStatisticsSubjectOfAuthor, toDayNumber } from '../statistics/dailyStatistics';
import type { DailyStatistics, DayCounts, StatisticsSubject } from '../statistics/types';
import { sampleCastByStory } from './characters';
import { sampleCommentRecords } from './comments';
import { sampleEarningRecords } from './earnings';
import { userId } from './people';
import { getPseudoRandomOfName } from './sampleValues';
import { storylines } from './storylines';
import { sampleVoiceRecords } from './voices';

const today = toDayNumber();

/**
 * Gaps in days after which a reader may come back; they also serve as weights for the split below.
 */
const DAYS_UNTIL_REPLAY = [1, 3, 9];

type Past = Map<number, DayCounts>;
const add = (past: Past, day: number, counts: DayCounts) => past.set(day, addDayCounts(past.get(day), counts));

/**
 * Splits a total into whole numbers that add up to the rounded total. It rounds the running sum
 * and not each part: 10 over three equal weights gives 3, then 7 - 3 = 4, then 10 - 7 = 3. Without
 * weights the result is empty.
 */
function splitInProportion(total: number, weights: readonly number[]) {
  const all = weights.reduce((sum, weight) => sum + weight, 0);
  let [passed, given] = [0, 0];
  return weights.map(weight => {
    passed += weight;
    const part = Math.round((total * passed) / all) - given;
    given += part;
    return part;
  });
}

/**
 * Sources with a count of 0 are left out of the object.
 */
const bySource = (total: number, shares: readonly number[]) =>
  Object.fromEntries(
    splitInProportion(total, shares).flatMap((count, i) => (count ? [[EXPOSURE_SOURCES[i]!, count]] : [])),
  );

function distributeOverDays(slug: string, age: number, engagement: Engagement): Past {
  const {
    chatCount = 0,
    messageCount = 0,
    likeCount = 0,
    collectCount = 0,
    impressionCount,
    feedViewCount,
  } = engagement;
  // Without a known number of readers, 80 percent of the chats is assumed: 100 chats give 80
  // readers.
  const { uniqueUserCount = Math.round(chatCount * 0.8) } = engagement;
  // A work less than half a day old still gets one day, so the weights are never empty.
  const days = Math.max(1, Math.round(age));
  // Index 0 is the oldest day, so activity peaks at publication and fades: the factor is 5 at
  // first and about 2.5 after 12 days. The hash varies each day between 0.4 and 1.4 times that.
  const weights = Array.from(
    { length: days },
    (_, day) => (0.4 + getPseudoRandomOfName(`${slug}/${days - day}`)) * (1 + 4 * Math.exp(-day / 12)),
  );
  const each = (total: number) => splitInProportion(total, weights);
  const [chats, messages, readers, likes, saves] = [
    chatCount,
    messageCount,
    uniqueUserCount,
    likeCount,
    collectCount,
  ].map(each) as [number[], number[], number[], number[], number[]];
  const [impressions, clicks] = [each(impressionCount ?? 0), each(feedViewCount ?? 0)];
  // Cubing makes a few sources dominate: 0.9 stays at 0.73 while 0.5 falls to 0.125.
  const shown = EXPOSURE_SOURCES.map(source => getPseudoRandomOfName(`${slug}/${source}`) ** 3);
  // Clicks follow the impressions per source, scaled by 0.5 to 1.5, so that sources differ in how
  // often they lead to a click.
  const opened = shown.map((share, i) => share * (0.5 + getPseudoRandomOfName(`${slug}/${i}/opened`)));

  const past: Past = new Map();
  for (let i = 0; i < days; i++) {
    // Drops gaps that reach back before the first day, when nobody could have read the work yet.
    // The first day therefore has no returning readers.
    const again = DAYS_UNTIL_REPLAY.filter(away => away <= i);
    // Takes 70 percent of the chats beyond one per reader. With 50 chats and 24 readers that is
    // 18.2, split by 1, 3 and 9 into 1, 5 and 12.
    const returning = splitInProportion((chats[i]! - readers[i]!) * 0.7, again);
    // Reads the parts from the end, so the shortest gap gets the most readers: 12 after one day, 5
    // after three, 1 after nine. The lower bound covers days on which rounding gives more readers
    // than chats.
    const back = again.map((away, j) => [away, Math.max(0, returning.at(-1 - j)!)]);
    // The last filled day is the one before today. Key 0 holds the readers of that day's own
    // share, and the other keys are days since an earlier visit. Works without impressions also go
    // without the figures derived here from chats and messages.
    past.set(today - days + i, {
      chats: chats[i],
      messages: messages[i],
      likes: likes[i],
      saves: saves[i],
      readers: Object.fromEntries([[0, readers[i]], ...back]),
      ...(impressionCount && {
        impressions: bySource(impressions[i]!, shown),
        clicks: bySource(clicks[i]!, opened),
        replies: Math.round(messages[i]! / 2),
        tokens: messages[i]! * 900,
        images: Math.round(chats[i]! * 0.4),
        narrations: Math.round(chats[i]! * 0.25),
        novels: Math.round(chats[i]! * 0.03),
      }),
    });
  }
  return past;
}

interface Work extends StatisticsSubject {
  past: Past;
}

const commented = groupBy(sampleCommentRecords, one => one._storylineId ?? one._characterId);
const earned = groupBy(sampleEarningRecords, one => one._storylineId);

/**
 * Adds to the given map and returns that same map, so it must not be shared between works.
 */
function addCommentsAndEarnings(subject: StatisticsSubject, past: Past): Work {
  for (const { createdAt } of commented.get(subject._workId) ?? []) add(past, toDayNumber(createdAt), { comments: 1 });
  for (const { createdAt = '', amount } of earned.get(subject._workId) ?? []) {
    add(past, toDayNumber(createdAt), { earnings: amount });
  }
  return { ...subject, past };
}

const ofStories = stories.map(({ slug, by, age }, i): Work => {
  // Pairing by index works because the storylines are made from the same list in the same order.
  const { _id, engagement = {} } = storylines[i]!;
  return addCommentsAndEarnings(
    { _userId: userId(by), _workId: _id, kind: 'storyline' },
    distributeOverDays(slug, age, engagement),
  );
});

const ofCast = stories.flatMap(({ slug, by, age }) =>
  sampleCastByStory.get(slug)!.map(({ _id, engagement = {} }) => {
    const subject = { _userId: userId(by), _workId: _id, kind: 'character' } as const;
    return addCommentsAndEarnings(subject, distributeOverDays(slug, age, engagement));
  }),
);

/** A voice is counted when the characters who speak with it are played. */
const ofVoices = sampleVoiceRecords.map(({ _id, _userId = '' }): Work => {
  const past: Past = new Map();
  const speakers = [...sampleCastByStory.values()]
    .flat()
    .filter(({ voices = [] }) => voices.some(voice => voice._id === _id));
  for (const { _id: characterId } of speakers) {
    for (const [day, { chats = 0 }] of ofCast.find(one => one._workId === characterId)!.past) {
      // For 100 chats this gives 30 voice uses, 12 readers on the day and 3 who return after one.
      // Characters who share a voice add up on the same day.
      const voiceUses = Math.round(chats * 0.3);
      const readers = { 0: Math.round(voiceUses * 0.4), 1: Math.round(voiceUses * 0.1) };
      add(past, day, { voiceUses, voiceMs: voiceUses * 21_400, readers });
    }
  }
  return { _userId, _workId: _id, kind: 'voice', past };
});

/** Readers who played several works of an author count once. */
const ofAuthors = creators.map(({ name }): Work => {
  const _userId = userId(name);
  const past: Past = new Map();
  for (const one of [...ofStories, ...ofCast].filter(one => one._userId === _userId)) {
    for (const [day, counts] of one.past) {
      const { likes = 0, saves = 0, comments = 0, readers = {} } = counts;
      // Takes off a fifth for the overlap between works: 10 readers of a story count as 8 for its
      // author.
      const people = Object.fromEntries(Object.entries(readers).map(([away, n]) => [away, Math.round(n * 0.8)]));
      // Users play a character by playing its story, so those readers are already counted.
      const { impressions: _, clicks: __, ...all } = counts;
      add(past, day, one.kind === 'storyline' ? { ...all, readers: people } : { likes, saves, comments });
    }
  }
  // Referral income is matched by user and not by work, so it is added here directly.
  for (const { kind, createdAt = '', amount, ...one } of sampleEarningRecords) {
    if (kind === 'referral' && one._userId === _userId) add(past, toDayNumber(createdAt), { referrals: amount });
  }
  return { ...createStatisticsSubjectOfAuthor(_userId), past };
});

/**
 * Only here do the maps become plain objects, with day numbers as keys.
 */
export const sampleStatisticsRecords: DailyStatistics[] = [...ofStories, ...ofCast, ...ofVoices, ...ofAuthors].map(
  ({ past, ...subject }) => ({ _id: `past/${subject._workId}`, ...subject, days: Object.fromEntries(past) }),
);
