import type { Storyline } from '@/types/storyline';
import { ApiError } from '../../kit/errors';
import { yieldToOthers } from '../../kit/yieldToOthers';
import type { Branch } from '../chats/types';
import type { Store } from '../collections';
import { authorOf } from './tallies';
import type { Subject, WorkKind } from './types';

type Work = { _id?: string; _userId?: string };
export type Player = Pick<Branch, '_userId' | 'play'>;

export const subjectOf = (kind: WorkKind, { _id = '', _userId = '' }: Work): Subject => ({
  kind,
  _workId: _id,
  _userId,
});

/** As large as the cast of most stories: it is counted with the call, and waits for no larger one. */
const SMALL = 20;
/** So many people of a larger one are counted without a pause. */
const STEP = 5;

/**
 * Counts something for the story that is played in a chat, for its cast, and once for each of their authors. Who plays their
 * own work is no reader of it. A cast can be hundreds of people, each with several records: it follows when the changes of
 * the call are kept, and others have their turn in between.
 */
export function countPlayed(store: Store, { _userId: reader, play }: Player, count: (one: Subject) => void) {
  const story: Partial<Storyline> = play.storylineSnapshot ?? {};
  const known = new Map<string, boolean>();
  const isThere = (_userId: string) => {
    if (!known.has(_userId)) known.set(_userId, store.users.has(_userId));
    return known.get(_userId);
  };
  const counted = new Set<string>();
  const take = (one: Subject) => {
    const { kind, _workId, _userId } = one;
    if (!_workId || _userId === reader || !isThere(_userId)) return;
    if (kind === 'character' && !store.characters.has(_workId)) return;
    count(one);
    if (counted.has(_userId)) return;
    counted.add(_userId);
    count(authorOf(_userId));
  };
  const cast = (story.characterSnapshots ?? []).map(one => subjectOf('character', one));
  take(subjectOf('storyline', story));
  if (cast.length > SMALL) store.database.afterwards(() => countInSteps(store, cast, take));
  else cast.forEach(take);
}

async function countInSteps(store: Store, cast: readonly Subject[], take: (one: Subject) => void) {
  try {
    for (let from = 0; from < cast.length; from += STEP) {
      await yieldToOthers();
      store.together(() => cast.slice(from, from + STEP).forEach(take));
    }
  } catch (error) {
    // Whoever has used up their day, or has left meanwhile, is counted no further.
    if (store.database.isOpen && !(error instanceof ApiError)) console.error('A cast could not be counted:', error);
  }
}
