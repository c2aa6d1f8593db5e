import type { Message } from '@/types/message';
import { openStore } from '../collections';
import { addMessages, type Branch, messagesOf, requireRoom } from './records';

it('lets no branch grow until nobody can read it, and leaves the others as they are', () => {
  const store = openStore(null);
  const chat = store.chats.add({ _userId: 'ada', _storylineId: 'mill', _chatHistoryId: 'long' });
  const [long, short] = ['long', 'short'].map(_id =>
    store.branches.add({
      _id,
      _chatId: chat._id,
      _userId: 'ada',
      chapters: [],
      arcs: [],
      play: {},
    } as unknown as Branch),
  ) as [Branch, Branch];
  const say = (branch: Branch, _id: string, content: string) =>
    addMessages(store, branch, [{ _id, role: 'user', choices: [{ _id, content }] } as Message]);
  say(short, 'hello', 'Hello.');
  const write = () => {
    for (let i = 0; i < 30; i++) {
      requireRoom(store, long);
      say(long, `m${i}`, 'x'.repeat(4_000_000));
    }
  };
  expect(write).toThrow('grown too long');
  expect(messagesOf(store, long, { newest: true, limit: 1 })).toMatchObject([{ _id: 'm16' }]);
  expect(() => requireRoom(store, short)).not.toThrow();
  store.database.close();
});
