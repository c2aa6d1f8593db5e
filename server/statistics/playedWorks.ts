/*
 * Finds the works that a played chat counts for, and calls `count` for each of them and once for
 * each of their authors. The story comes first and within the call, as does a small cast; a larger
 * cast follows in steps. Both ways use the same `take`, so the same rules and the same set of
 * counted authors apply.
 */
import type { Storyline } from '@/types/storyline';
import { ApiError } from '../../kit/errors';
import { yieldToOtherTasks } from '../../kit/yieldToOtherTasks';
import type { Branch } from '../chats/types';
import type { Store } from '../collections';
import { createStatisticsSubjectOfAuthor } from './dailyStatistics';
import type { StatisticsSubject, StatisticsWorkKind } from './types';

type Work = { _id?: string; _userId?: string };
export type PlayedChat = Pick<Branch, '_userId' | 'play'>;

export const createStatisticsSubjectOfWork = (
  kind: StatisticsWorkKind,
  { _id = '', _userId = '' }: Work,
): StatisticsSubject => ({
  kind,
  _workId: _id,
  _userId,
});

const MAX_CAST_COUNTED_IMMEDIATELY = 20;
const CAST_MEMBERS_COUNTED_AT_ONCE = 5;

/**
 * Authors who play their own work don't count. Large casts are counted after the changes of the call are saved, with
 * pauses for other work.
 */
export function forEachPlayedWork(
  store: Store,
  { _userId: reader, play }: PlayedChat,
  count: (one: StatisticsSubject) => void,
) {
  const story: Partial<Storyline> = play.storylineSnapshot ?? {};
  // Many characters can share an author, who is looked up only once.
  const known = new Map<string, boolean>();
  const isThere = (_userId: string) => {
    if (!known.has(_userId)) known.set(_userId, store.users.has(_userId));
    return known.get(_userId);
  };
  // For a story by ada with three characters by eve, `count` runs six times: for four works and
  // two authors.
  const counted = new Set<string>();
  const take = (one: StatisticsSubject) => {
    const { kind, _workId, _userId } = one;
    if (!_workId || _userId === reader || !isThere(_userId)) return;
    // Only characters must still exist in the store; a story is counted from its snapshot alone.
    if (kind === 'character' && !store.characters.has(_workId)) return;
    count(one);
    if (counted.has(_userId)) return;
    counted.add(_userId);
    count(createStatisticsSubjectOfAuthor(_userId));
  };
  const cast = (story.characterSnapshots ?? []).map(one => createStatisticsSubjectOfWork('character', one));
  take(createStatisticsSubjectOfWork('storyline', story));
  if (cast.length > MAX_CAST_COUNTED_IMMEDIATELY) store.database.afterwards(() => countInSteps(store, cast, take));
  else cast.forEach(take);
}

async function countInSteps(store: Store, cast: readonly StatisticsSubject[], take: (one: StatisticsSubject) => void) {
  try {
    for (let from = 0; from < cast.length; from += CAST_MEMBERS_COUNTED_AT_ONCE) {
      // Giving way before the first step too keeps even that one out of the current task.
      await yieldToOtherTasks();
      // Each step is a transaction of its own, so 21 people take five, the last for one person.
      store.together(() => cast.slice(from, from + CAST_MEMBERS_COUNTED_AT_ONCE).forEach(take));
    }
  } catch (error) {
    // The count stops if the user's daily limit is reached or the account was deleted.
    if (store.database.isOpen && !(error instanceof ApiError)) console.error('A cast could not be counted:', error);
  }
}
