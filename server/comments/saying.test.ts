/*
 * Checks that `letOthersSpeak` lets only a few comments through from users who have played
 * nothing, and that two messages of their own in a branch are enough to be let through again.
 */
import { stored } from '../chats/records';
import type { Branch } from '../chats/types';
import { openStore } from '../collections';
import { named } from '../users/names';
import type { User } from '../users/types';
import { letOthersSpeak } from './saying';

it('has newcomers who have played nothing say little below a story, and whoever has played as much as ever', () => {
  const store = openStore(null);
  const join = (name: string) => store.users.add({ uid: name, ...named(name), isAnonymous: false } as User);
  const says = (user: User, _parentCommentId?: string) => {
    try {
      letOthersSpeak(store, { _storylineId: 'a story', _characterId: undefined, _parentCommentId }, user, 'a café');
      return true;
    } catch {
      return false;
    }
  };
  const newcomers = Array.from({ length: 20 }, (_, n) => join(`new${n}`));
  // Each of the 20 newcomers tries three times, spread over seven parent comments. A thrown error
  // counts as a refusal, and at most 20 of the 60 attempts may pass.
  const said = Array.from({ length: 60 }, (_, n) => says(newcomers[n % 20]!, `comment ${n % 7}`));
  expect(said.filter(Boolean).length).toBeLessThanOrEqual(20);
  const one = newcomers[0]!;
  expect(says(one)).toBe(false);
  const branch = store.branches.add({ _userId: one._id, _chatId: 'chat' } as Branch);
  for (const _id of ['1', '2']) store.messages.add(stored(branch, { _id, role: 'user', choices: [] }));
  expect(says(one)).toBe(true);
});
