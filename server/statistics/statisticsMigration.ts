/*
 * Builds the daily statistics from records that existed before them. Old view and click rows go
 * first, then played messages, reader activities, comments and earnings, each booked under the day
 * or time of the record instead of the present. Nothing here remembers which messages, comments or
 * earnings have been counted, so the caller has to see that it runs once.
 */
import type { Store } from '../collections';
import { sampleCommentRecords } from '../seed/comments';
import { sampleEarningRecords } from '../seed/earnings';
import { countPlayedMessages, countReaderAction } from './counting';
import { addToDailyStatistics, createStatisticsSubjectOfAuthor, toDayNumber } from './dailyStatistics';

interface Played {
  branchId: string;
  day: number;
  chats: number;
  messages: number;
}

/** Branches contain copies of earlier messages, which count only once. */
function playedDays(store: Store): Played[] {
  // Shared by all branches, so a copied message counts for the branch that comes first in the
  // iteration.
  const seen = new Set<string>();
  const played: Played[] = [];
  for (const { _id: branchId } of store.branches.each()) {
    const days = new Map<number, Played>();
    store.messages.where({ _branchId: branchId }).forEach(({ message }, place) => {
      if (seen.has(message._id)) return;
      seen.add(message._id);
      const day = toDayNumber(message.createdAt);
      const { chats, messages } = days.get(day) ?? { chats: 0, messages: 0 };
      // A chat is counted on the day of the branch's first message. If that one is a copy, the
      // branch adds no chat: two copied messages and one new one give chats 0, messages 1.
      days.set(day, { branchId, day, chats: chats + Number(place === 0), messages: messages + 1 });
    });
    played.push(...days.values());
  }
  // Sorted across all branches, so that a reader's days are counted from the oldest on.
  return played.sort((a, b) => a.day - b.day);
}

/** Older servers stored views and clicks in a separate table. */
function countExposures(store: Store) {
  // Without this, the SELECT would fail on a database that never had the table.
  store.database.define('CREATE TABLE IF NOT EXISTS exposures (record TEXT)');
  for (const [record] of store.database.all('SELECT record FROM exposures')) {
    const { _storylineId, source, day, impressions, clicks } = JSON.parse(String(record));
    const _userId = store.storylines.get(_storylineId)?._userId;
    // Counts need an owner; those of a storyline that no longer exists are dropped with the table.
    if (!_userId) continue;
    const news = { impressions: { [source]: impressions }, clicks: { [source]: clicks } };
    addToDailyStatistics(store, { _userId, _workId: _storylineId, kind: 'storyline' }, news, day);
  }
  store.database.define('DROP TABLE exposures');
}

/** Migration: older servers had no statistics, so they are computed from the existing records. */
export function createStatisticsFromRecords(store: Store) {
  countExposures(store);
  for (const { branchId, day, ...news } of playedDays(store)) {
    countPlayedMessages(store, store.branches.need(branchId), news, day);
  }
  for (const { type, createdAt, ...about } of store.activities.each()) {
    countReaderAction(store, about, { [type === 'likes' ? 'likes' : 'saves']: 1 }, createdAt);
  }
  const known = new Set([...sampleCommentRecords, ...sampleEarningRecords].map(({ _id }) => _id));
  for (const { _id, createdAt, ...about } of store.comments.each()) {
    if (!known.has(_id)) countReaderAction(store, about, { comments: 1 }, createdAt);
  }
  for (const { _id, kind, amount, createdAt, ...about } of store.earningDays.each()) {
    if (known.has(_id) || kind === 'messages') continue;
    // Referral income belongs to no single work, so it goes to the author's own subject.
    if (kind === 'referral')
      addToDailyStatistics(
        store,
        createStatisticsSubjectOfAuthor(about._userId),
        { referrals: amount },
        toDayNumber(createdAt),
      );
    else countReaderAction(store, about, { earnings: amount }, createdAt);
  }
}
