import { setTimeout as sleep } from 'node:timers/promises';
import type { Engagement } from '@/types/common';
import { runAfter, runEachInSteps } from '../../kit/background';
import type { Collection } from '../../kit/collection';
import type { Row } from '../../kit/row';
import { table } from '../../kit/table';
import { roleOf, taleOf } from '../../world/tales';
import type { Store } from '../collections';
import { countPlayed, type Player, subjectOf } from './played';
import { authorOf, dayOf, tally } from './tallies';
import type { Day, Subject, Visit } from './types';

/** Adds to the works that are played in a chat, and once to each of their authors. */
const countIn = (store: Store, player: Player, news: Day) => countPlayed(store, player, one => tally(store, one, news));

/** A reader has begun a story, or gone on with it. */
export const countPlay = (store: Store, player: Player, news: { chats?: number; messages: number }, day = dayOf()) =>
  countPlayed(store, player, one => {
    const away = daysAway(store, one._workId, player._userId, day);
    tally(store, one, { ...news, ...(away !== undefined && { readers: { [away]: 1 } }) }, day);
    countOnPage(store, one, player._userId, { ...news, readers: away === 0 ? 1 : 0 });
  });

/** For how many days somebody had not played this, 0 for their first time; nothing once they have played that day. */
function daysAway(store: Store, workId: string, _userId: string, day = dayOf()) {
  const _id = visitId(workId, _userId);
  const last = store.visits.get(_id)?.day;
  if (last !== undefined && last >= day) return undefined;
  if (last === undefined) store.visits.add({ _id, _userId, day });
  else store.visits.change(_id, { day, counted: undefined });
  return last === undefined ? 0 : day - last;
}

const visitId = (workId: string, _userId: string) => `${workId}/${_userId}`;

/** As many messages as a long day has. */
export const MAX_MESSAGES = 200;

/** What of somebody's doings counts on the page of a work: one beginning a day, however often they begin. */
function countedOf(store: Store, visit: Visit, { chats = 0, messages }: { chats?: number; messages: number }) {
  const before = visit.counted ?? { chats: 0, messages: 0 };
  const counted = {
    chats: Math.min(1, before.chats + chats),
    messages: Math.min(MAX_MESSAGES, before.messages + messages),
  };
  const news = { chats: counted.chats - before.chats, messages: counted.messages - before.messages };
  if (news.chats || news.messages) store.visits.change(visit._id, { counted });
  return news;
}

/** Somebody has heard a song: once a day, whatever their players say. Who made it is no listener. */
export function countHearing(store: Store, { _id, _userId }: { _id: string; _userId?: string | null }, by: string) {
  if (_userId === by || daysAway(store, _id, by) === undefined) return;
  store.tracks.change(_id, ({ engagement }) => ({
    engagement: { ...engagement, playCount: (engagement?.playCount ?? 0) + 1 },
  }));
}

/** Of fewer nobody can say how much readers play on average. */
const ENOUGH_READERS = 10;

/** A work of so many bytes is not written anew for every word that is said in it: what has come together is added later. */
const LONG = 50_000;
const LATER_MS = 5000;
const waiting = new WeakMap<Store, Map<string, { one: Subject; news: PageNews }>>();
type PageNews = { chats: number; messages: number; readers: number };

function addToPage(store: Store, one: Subject, news: PageNews) {
  const records = one.kind === 'storyline' ? store.storylines : store.characters;
  if (records.sumOf([one._workId]) < LONG) return writePage(store, one, news);
  const all = waiting.get(store) ?? new Map<string, { one: Subject; news: PageNews }>();
  const { news: known = { chats: 0, messages: 0, readers: 0 } } = all.get(one._workId) ?? {};
  all.set(one._workId, {
    one,
    news: {
      chats: known.chats + news.chats,
      messages: known.messages + news.messages,
      readers: known.readers + news.readers,
    },
  });
  if (waiting.has(store)) return;
  waiting.set(store, all);
  runAfter(sleep(LATER_MS, undefined, { ref: false }), () => {
    waiting.delete(store);
    return runEachInSteps(
      all.values(),
      () => store.database.isOpen,
      ({ one, news }) => writePage(store, one, news),
    );
  });
}

/** The same figures on the page of the work. Those of the sample world stay as they came. */
function countOnPage(
  store: Store,
  { kind, _workId, _userId }: Subject,
  reader: string,
  { readers, ...news }: { chats?: number; messages: number; readers: number },
) {
  if (kind === 'author' || taleOf(_workId) || roleOf(_workId)) return;
  const visit = store.visits.need(visitId(_workId, reader));
  if (!(kind === 'storyline' ? store.storylines : store.characters).has(_workId)) return;
  const { chats, messages } = countedOf(store, visit, news);
  if (chats || messages || readers) addToPage(store, { kind, _workId, _userId }, { chats, messages, readers });
}

function writePage(store: Store, { kind, _workId }: Subject, { chats, messages, readers }: PageNews) {
  const records = (kind === 'storyline' ? store.storylines : store.characters) as Collection<
    Row & { engagement?: Engagement }
  >;
  if (!records.has(_workId)) return;
  records.change(_workId, ({ engagement = {} }) => {
    const chatCount = (engagement.chatCount ?? 0) + chats;
    const messageCount = (engagement.messageCount ?? 0) + messages;
    const uniqueUserCount = (engagement.uniqueUserCount ?? 0) + readers;
    const each = (count: number) => Math.round((100 * count) / uniqueUserCount) / 100;
    return {
      engagement: {
        ...engagement,
        chatCount,
        messageCount,
        uniqueUserCount,
        ...(uniqueUserCount >= ENOUGH_READERS && {
          engagementDepth: each(messageCount),
          replayabilityScore: each(chatCount),
        }),
      },
    };
  });
}

/** A reply was told in somebody's story. */
export const countReply = (store: Store, player: Player, tokens: number) =>
  countIn(store, player, { replies: 1, tokens });

/** What replies are turned into, by the ledger's words for it. */
const MADE: Readonly<Record<string, Day>> = table({
  'generate-light-novel': { images: 1 },
  'regenerate-light-novel': { images: 1 },
  'generate-manga': { images: 1 },
  'regenerate-manga-page': { images: 1 },
  'image-generation': { images: 1 },
  'media-edit': { images: 1 },
  'stream-tts': { narrations: 1 },
  'visual-novel': { novels: 1 },
});

/** Something was made in a chat. */
export function countMade(store: Store, purposeType: string, chatId: string | undefined) {
  const news = MADE[purposeType];
  const branch = news && store.branches.get(store.chats.get(chatId)?._chatHistoryId);
  if (branch) countIn(store, branch, news);
}

/** A work was read out, or a voice was heard, for so long. */
export function countVoice(store: Store, player: Player, heard: ReadonlyMap<string, number>) {
  const voices = [...heard].flatMap(([id, voiceMs]) => {
    const voice = store.voices.get(id);
    return voice && voice._userId !== player._userId ? { voice, voiceMs } : [];
  });
  for (const { voice, voiceMs } of voices) {
    const subject = subjectOf('voice', voice);
    const away = daysAway(store, subject._workId, player._userId);
    tally(store, subject, { voiceUses: 1, voiceMs, ...(away !== undefined && { readers: { [away]: 1 } }) });
  }
  const voiceMs = [...heard.values()].reduce((sum, ms) => sum + ms, 0);
  countPlayed(store, player, one => {
    if (one.kind !== 'author') tally(store, one, { voiceUses: 1, voiceMs });
  });
}

/** Something was said or done about a story or a character, or taken back from the day on which it was. */
export function countAction(
  store: Store,
  { _storylineId, _characterId }: { _storylineId?: string; _characterId?: string },
  news: Day,
  when?: string,
) {
  const work = _storylineId ? store.storylines.get(_storylineId) : store.characters.get(_characterId);
  if (!work?._userId) return;
  const subject = subjectOf(_storylineId ? 'storyline' : 'character', work);
  for (const one of [subject, authorOf(subject._userId)]) tally(store, one, news, dayOf(when));
}
