/*
 * Tests who may begin a chat from a storyline, and when beginning again opens another playthrough.
 * Each test opens its own store, so no rows carry over.
 */
import type { Storyline } from '@/types/storyline';
import { openStore } from '../collections';
import { named } from '../users/newUser';
import { beginChat, startPlay } from './beginning';

it.each([
  ['public', 'somebody', true],
  ['private', 'somebody', false],
  ['private', 'player', true],
  ['hidden', 'somebody', false],
] as const)('plays a %s storyline of %s: %s', (visibility, _userId, isPlayed) => {
  const store = openStore(null);
  const user = store.users.add({ _id: 'player', uid: 'u', ...named('Player'), isAnonymous: false });
  const { _id } = store.storylines.add({ title: 'A tale', visibility, _userId } as Storyline);
  // Kept as a function so that toThrow can make the call itself and catch the error.
  const begin = () => beginChat(store, user, _id);
  if (isPlayed) expect(begin().chat._userId).toBe('player');
  else expect(begin).toThrow(/could not be found/);
});

it('begins no second playthrough while the first one waits to be begun', () => {
  const store = openStore(null);
  const user = store.users.add({ _id: 'player', uid: 'u', ...named('Player'), isAnonymous: false });
  const { _id } = store.storylines.add({ title: 'A tale', visibility: 'public', _userId: 'somebody' } as Storyline);
  const begin = () => beginChat(store, user, _id);
  begin();
  const { chat, existing } = begin();
  const branches = store.branches.where({ _chatId: chat._id });
  // The second call returned the waiting branch's chat without adding a branch, and didn't report
  // it as existing.
  expect([branches.length, existing]).toEqual([1, false]);
  // Once the only branch has been started, beginning again reports an existing chat and adds a
  // second branch to it.
  startPlay(store, branches[0]!, user, { personaName: 'Mira' });
  expect(begin().existing).toBe(true);
  expect(store.branches.where({ _chatId: chat._id })).toHaveLength(2);
});
