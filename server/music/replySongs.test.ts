/*
 * Checks what a user pays when a reply is deleted while its song is being composed. The helper
 * prepares a store with one reply and a fake composer that deletes this reply during a chosen
 * take, then expects generateReplySong to fail with a 404. It returns how many previews were sent
 * and how much was spent, which the test compares for a deletion in take 1 and in take 0.
 */
import type { Message } from '@/types/message';
import type { StreamWriter } from '../../kit/stream';
import { addMessages, changeMessage } from '../chats/records';
import { getReplyContext } from '../chats/replyContext';
import type { Branch } from '../chats/types';
import { openStore } from '../collections';
import { createUserNameFields } from '../users/names';
import { generateReplySong } from './replySongs';

async function paidWhenDeletedIn(last: number) {
  const store = openStore(null);
  const user = store.users.add({ uid: 'u', ...createUserNameFields('ada'), freeBalance: 10, paidBalance: 10 });
  const chat = store.chats.add({ _userId: user._id, _storylineId: 'mill', _chatHistoryId: 'b' });
  const play = { settings: {} };
  const rows = { _id: 'b', _chatId: chat._id, _userId: user._id, chapters: [], arcs: [], play };
  const branch = store.branches.add(rows as unknown as Branch);
  addMessages(store, branch, [{ _id: 'm', role: 'assistant', choices: [{ _id: 'c', content: 'Rain.' }] } as Message]);
  let recorded: Promise<unknown> = Promise.resolve();
  const composer = {
    record: ({ take }: { take: number }) => {
      const made = recorded.then(async () => {
        if (take === last) changeMessage(store, branch, 'm', () => null);
        return { sound: new Uint8Array(), seconds: 20 };
      });
      // The next take waits until this one is done and the event loop has had a turn, so the
      // preview of take 0 can go out before take 1 deletes the reply.
      recorded = made.then(() => new Promise(setImmediate));
      return made;
    },
  };
  const call = {
    ...{ store, user, composer, request: { query: {} } },
    files: { save: async () => 'media://uploads/tracks/a.mp3' },
  } as unknown as Parameters<typeof generateReplySong>[0];
  const heard: string[] = [];
  const out = { event: (name: string) => void heard.push(name) } as unknown as StreamWriter;
  const place = getReplyContext(call, { chatId: chat._id, messageId: 'm', choiceId: 'c' });
  await expect(generateReplySong(call, place, { musicPrompt: 'Slow strings.' }, out)).rejects.toMatchObject({
    status: 404,
  });
  const { freeBalance, paidBalance, reservedFreeBalance, reservedPaidBalance } = store.users.need(user._id);
  // Nothing may stay reserved after the failure. A field that is undefined would become NaN and
  // fail here as well.
  expect([Number(reservedFreeBalance), Number(reservedPaidBalance)]).toEqual([0, 0]);
  // The user starts with 10 free and 10 paid, hence 20: with 7 and 10 left, the result would be 3.
  return {
    heard: heard.filter(name => name === 'preview').length,
    paid: 20 - Number(freeBalance) - Number(paidBalance),
  };
}

it('charges for a song whose reply was deleted only if a preview was already sent', async () => {
  // The exact price is left open here; the next line runs the case again in a new store and
  // requires more than 0.
  expect(await paidWhenDeletedIn(1)).toEqual({ heard: 1, paid: expect.any(Number) });
  expect((await paidWhenDeletedIn(1)).paid).toBeGreaterThan(0);
  expect(await paidWhenDeletedIn(0)).toEqual({ heard: 0, paid: 0 });
});
