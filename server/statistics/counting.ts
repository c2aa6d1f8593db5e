/*
 * Turns plays, replies, generated media, voice use and reader actions into daily statistics, and
 * keeps the running totals in the `engagement` of works. `store.visits` remembers the last day on
 * which a user played a work and how much of that day has been counted. `daysAway` reads and
 * updates that record in one step, so it must run once for each event and before the public totals
 * are changed. Totals of large works wait in memory for a few seconds and are then written
 * together.
 */
import { setTimeout as sleep } from 'node:timers/promises';
import type { Engagement } from '@/types/common';
import { runAfterPromise, runEachWithPauses } from '../../kit/background';
import type { Collection } from '../../kit/collection';
import type { Row } from '../../kit/row';
import { table } from '../../kit/table';
import { findSampleCharacter, findSampleStory } from '../../world/sampleStories';
import type { Store } from '../collections';
import { addToDailyStatistics, createStatisticsSubjectOfAuthor, toDayNumber } from './dailyStatistics';
import { createStatisticsSubjectOfWork, forEachPlayedWork, type PlayedChat } from './playedWorks';
import type { DayCounts, LastPlayedDay, StatisticsSubject } from './types';

const addCountsToPlayedWorks = (store: Store, player: PlayedChat, counts: DayCounts) =>
  forEachPlayedWork(store, player, one => addToDailyStatistics(store, one, counts));

/**
 * The daily statistics receive the full numbers; the totals on the work's page receive only what
 * the daily limits in `countedOf` let through.
 */
export const countPlayedMessages = (
  store: Store,
  player: PlayedChat,
  news: { chats?: number; messages: number },
  day = toDayNumber(),
) =>
  forEachPlayedWork(store, player, one => {
    // Must come first, because it creates the visit that `addToPublicCounts` requires.
    const away = daysAway(store, one._workId, player._userId, day);
    // Readers are grouped by days since their last visit: a first visit adds `{ 0: 1 }`, a return
    // after three days `{ 3: 1 }`, and a second play on the same day adds no reader.
    addToDailyStatistics(store, one, { ...news, ...(away !== undefined && { readers: { [away]: 1 } }) }, day);
    // Only a first visit raises the reader total, so returning users aren't counted again.
    addToPublicCounts(store, one, player._userId, { ...news, readers: away === 0 ? 1 : 0 });
  });

/** The result is 0 for the first time, and undefined if the user has already played the work today. */
function daysAway(store: Store, workId: string, _userId: string, day = toDayNumber()) {
  const _id = visitId(workId, _userId);
  const last = store.visits.get(_id)?.day;
  // Also covers a day before the last recorded one, so the visit never moves backwards.
  if (last !== undefined && last >= day) return undefined;
  // On a later day the change also clears `counted`, which starts the daily limits afresh.
  if (last === undefined) store.visits.add({ _id, _userId, day });
  else store.visits.change(_id, { day, counted: undefined });
  // Last played on day 100 and now on day 103 gives 3.
  return last === undefined ? 0 : day - last;
}

const visitId = (workId: string, _userId: string) => `${workId}/${_userId}`;

/**
 * For each user and work, and only for the totals on the work's page.
 */
export const MAX_COUNTED_MESSAGES_PER_DAY = 200;

/** On the page of a work, only one new chat a day counts for each user. */
function countedOf(store: Store, visit: LastPlayedDay, { chats = 0, messages }: { chats?: number; messages: number }) {
  const before = visit.counted ?? { chats: 0, messages: 0 };
  // With 195 messages counted and 10 new ones, this gives 200, so `news` holds 5. The next call
  // adds none until the day changes.
  const counted = {
    chats: Math.min(1, before.chats + chats),
    messages: Math.min(MAX_COUNTED_MESSAGES_PER_DAY, before.messages + messages),
  };
  const news = { chats: counted.chats - before.chats, messages: counted.messages - before.messages };
  if (news.chats || news.messages) store.visits.change(visit._id, { counted });
  return news;
}

/** Each listener counts once a day. The author's own plays don't count. */
export function countSongPlay(store: Store, { _id, _userId }: { _id: string; _userId?: string | null }, by: string) {
  // The author is tested first, so their own play doesn't even record a visit.
  if (_userId === by || daysAway(store, _id, by) === undefined) return;
  store.tracks.change(_id, ({ engagement }) => ({
    engagement: { ...engagement, playCount: (engagement?.playCount ?? 0) + 1 },
  }));
}

const MIN_READERS_FOR_AVERAGE = 10;

/** Works larger than this, in bytes, are not saved after every message: their counts are collected and added later. */
const LONG = 50_000;
const LATER_MS = 5000;
/**
 * An entry for a store means that its timer is already running.
 */
const waiting = new WeakMap<Store, Map<string, { one: StatisticsSubject; news: PageNews }>>();
type PageNews = { chats: number; messages: number; readers: number };

function addToPage(store: Store, one: StatisticsSubject, news: PageNews) {
  const records = one.kind === 'storyline' ? store.storylines : store.characters;
  // Small works are written at once; only large ones go through the waiting map.
  if (records.sumOf([one._workId]) < LONG) return writePage(store, one, news);
  const all = waiting.get(store) ?? new Map<string, { one: StatisticsSubject; news: PageNews }>();
  const { news: known = { chats: 0, messages: 0, readers: 0 } } = all.get(one._workId) ?? {};
  // Counts of the same work are merged, so it is written once however many messages arrived
  // meanwhile.
  all.set(one._workId, {
    one,
    news: {
      chats: known.chats + news.chats,
      messages: known.messages + news.messages,
      readers: known.readers + news.readers,
    },
  });
  // The map is already registered and its timer will write this entry too. Without the return,
  // each message would start another timer.
  if (waiting.has(store)) return;
  waiting.set(store, all);
  // `ref: false` means the timer alone doesn't keep the process running.
  runAfterPromise(sleep(LATER_MS, undefined, { ref: false }), () => {
    // Removed before the writing starts, so counts that arrive during the pauses open a new map
    // with its own timer instead of joining one that is being emptied.
    waiting.delete(store);
    return runEachWithPauses(
      all.values(),
      () => store.database.isOpen,
      ({ one, news }) => writePage(store, one, news),
    );
  });
}

function addToPublicCounts(
  store: Store,
  { kind, _workId, _userId }: StatisticsSubject,
  reader: string,
  { readers, ...news }: { chats?: number; messages: number; readers: number },
) {
  if (kind === 'author' || findSampleStory(_workId) || findSampleCharacter(_workId)) return;
  // Relies on `daysAway` having run for the same work and reader.
  const visit = store.visits.need(visitId(_workId, reader));
  if (!(kind === 'storyline' ? store.storylines : store.characters).has(_workId)) return;
  const { chats, messages } = countedOf(store, visit, news);
  // Once the limits are reached and the reader is known, nothing is left to add and the work isn't
  // written.
  if (chats || messages || readers) addToPage(store, { kind, _workId, _userId }, { chats, messages, readers });
}

function writePage(store: Store, { kind, _workId }: StatisticsSubject, { chats, messages, readers }: PageNews) {
  const records = (kind === 'storyline' ? store.storylines : store.characters) as Collection<
    Row & { engagement?: Engagement }
  >;
  // Tested again here because the work may have been deleted while its counts were waiting.
  if (!records.has(_workId)) return;
  records.change(_workId, ({ engagement = {} }) => {
    const chatCount = (engagement.chatCount ?? 0) + chats;
    const messageCount = (engagement.messageCount ?? 0) + messages;
    const uniqueUserCount = (engagement.uniqueUserCount ?? 0) + readers;
    // Rounds to two decimals: 25 messages from 12 readers give 2.08. It is called only from
    // `MIN_READERS_FOR_AVERAGE` readers on, so it never divides by zero.
    const each = (count: number) => Math.round((100 * count) / uniqueUserCount) / 100;
    return {
      engagement: {
        ...engagement,
        chatCount,
        messageCount,
        uniqueUserCount,
        ...(uniqueUserCount >= MIN_READERS_FOR_AVERAGE && {
          engagementDepth: each(messageCount),
          replayabilityScore: each(chatCount),
        }),
      },
    };
  });
}

export const countReplyTokens = (store: Store, player: PlayedChat, tokens: number) =>
  addCountsToPlayedWorks(store, player, { replies: 1, tokens });

/**
 * A purpose that isn't listed here adds no media counts.
 */
const COUNTS_BY_LEDGER_PURPOSE: Readonly<Record<string, DayCounts>> = table({
  'generate-light-novel': { images: 1 },
  'regenerate-light-novel': { images: 1 },
  'generate-manga': { images: 1 },
  'regenerate-manga-page': { images: 1 },
  'image-generation': { images: 1 },
  'media-edit': { images: 1 },
  'stream-tts': { narrations: 1 },
  'visual-novel': { novels: 1 },
});

export function countGeneratedMedia(store: Store, purposeType: string, chatId: string | undefined) {
  const news = COUNTS_BY_LEDGER_PURPOSE[purposeType];
  // Goes from the chat to its branch, which names the works played. If no branch is found, nothing
  // is counted.
  const branch = news && store.branches.get(store.chats.get(chatId)?._chatHistoryId);
  if (branch) addCountsToPlayedWorks(store, branch, news);
}

/**
 * `heard` maps voice ids to milliseconds. Each voice gets its own time, and the works played get
 * the sum.
 */
export function countVoiceUse(store: Store, player: PlayedChat, heard: ReadonlyMap<string, number>) {
  // Leaves out voices that no longer exist and the player's own, so using one's own voice doesn't
  // raise its statistics.
  const voices = [...heard].flatMap(([id, voiceMs]) => {
    const voice = store.voices.get(id);
    return voice && voice._userId !== player._userId ? { voice, voiceMs } : [];
  });
  for (const { voice, voiceMs } of voices) {
    const subject = createStatisticsSubjectOfWork('voice', voice);
    const away = daysAway(store, subject._workId, player._userId);
    addToDailyStatistics(store, subject, {
      voiceUses: 1,
      voiceMs,
      ...(away !== undefined && { readers: { [away]: 1 } }),
    });
  }
  // Sums everything heard, including the voices left out above. Voices with 2,000 and 3,000 ms add
  // one use and 5,000 ms to a played work.
  const voiceMs = [...heard.values()].reduce((sum, ms) => sum + ms, 0);
  forEachPlayedWork(store, player, one => {
    if (one.kind !== 'author') addToDailyStatistics(store, one, { voiceUses: 1, voiceMs });
  });
}

/** An undone action is subtracted from the day on which it happened. */
export function countReaderAction(
  store: Store,
  { _storylineId, _characterId }: { _storylineId?: string; _characterId?: string },
  counts: DayCounts,
  when?: string,
) {
  // If both ids are given, the storyline is used.
  const work = _storylineId ? store.storylines.get(_storylineId) : store.characters.get(_characterId);
  if (!work?._userId) return;
  const subject = createStatisticsSubjectOfWork(_storylineId ? 'storyline' : 'character', work);
  // The work and its author receive the same counts on the day of `when`, or today if it is
  // absent.
  for (const one of [subject, createStatisticsSubjectOfAuthor(subject._userId)])
    addToDailyStatistics(store, one, counts, toDayNumber(when));
}
