/*
 * Checks the size limits for branches and for a user's stories, and the removal of a branch in
 * steps. Each test opens its own store and fills it through the small helpers below, so the limits
 * are reached without generating replies.
 */
import type { Message } from '@/types/message';
import { openStore, type Store } from '../collections';
import {
  addMessages,
  getMessagesOfBranch,
  removeBranchMessagesInSteps,
  requireSpaceForMessages,
  requireSpaceForStoryCopy,
} from './records';
import type { Branch } from './types';

/**
 * The default chat id is enough for tests that add only branches. Adding messages also updates the
 * chat, so those tests pass the id of a stored chat.
 */
const addBranch = (store: Store, _id: string, _chatId = 'c') =>
  store.branches.add({ _id, _chatId, _userId: 'ada', chapters: [], arcs: [], play: {} } as unknown as Branch);
const say = (store: Store, branch: Branch, _id: string, content: string) =>
  addMessages(store, branch, [{ _id, role: 'user', choices: [{ _id, content }] } as Message]);

it('limits the length of a branch without affecting other branches', () => {
  const store = openStore(null);
  const chat = store.chats.add({ _userId: 'ada', _storylineId: 'mill', _chatHistoryId: 'long' });
  const [long, short] = [addBranch(store, 'long', chat._id), addBranch(store, 'short', chat._id)];
  say(store, short, 'hello', 'Hello.');
  const write = () => {
    for (let i = 0; i < 30; i++) {
      requireSpaceForMessages(store, long);
      // The limit is 25,165,824 bytes. Six of these messages take about 24 million, so a seventh,
      // `m6`, still gets in, and the check before the eighth throws.
      say(store, long, `m${i}`, 'x'.repeat(4_000_000));
    }
  };
  expect(write).toThrow('too long to continue');
  expect(getMessagesOfBranch(store, long, { newest: true, limit: 1 })).toMatchObject([{ _id: 'm6' }]);
  expect(() => requireSpaceForMessages(store, short)).not.toThrow();
  store.database.close();
});

it('limits the number of branches, and more strictly for guests', async () => {
  const store = openStore(null);
  // Makes each branch count as 60 MB without writing it. Guests have 256 MB, which 5 branches
  // exceed (300), and members have 2048 MB, which 35 exceed (2100).
  jest.spyOn(store.messages, 'weight').mockReturnValue(60 * 1024 * 1024);
  const pile = async (who: { _id: string; isAnonymous?: boolean }) => {
    // Continues from the branches already stored, so the second run starts with the five of the
    // first.
    for (let count = store.branches.size; count < 100; count++) {
      const isFull = await requireSpaceForStoryCopy(store, who).then(
        () => false,
        error => error.status === 413,
      );
      if (isFull) return count;
      addBranch(store, `b${count}`);
    }
    return null;
  };
  expect(await pile({ _id: 'ada', isAnonymous: true })).toBe(5);
  expect(await pile({ _id: 'ada' })).toBe(35);
  // This user has no branches, so the storage used by others must not matter.
  await requireSpaceForStoryCopy(store, { _id: 'bo' });
  store.database.close();
});

it('deletes the messages of a long branch in steps, so that other work can run in between', async () => {
  const store = openStore(null);
  const chat = store.chats.add({ _userId: 'ada', _storylineId: 'mill', _chatHistoryId: 'long' });
  const [long, other] = [addBranch(store, 'long', chat._id), addBranch(store, 'other', chat._id)];
  for (let i = 0; i < 40; i++) say(store, long, `m${i}`, 'A word.');
  say(store, other, 'hello', 'Hello.');
  // The simulated clock advances by 5 ms with each call.
  let now = Date.now();
  // With 20 ms per step, a step removes at most three messages, so 40 messages need at least 14
  // steps.
  jest.spyOn(Date, 'now').mockImplementation(() => (now += 5));
  const left: number[] = [];
  let isDone = false;
  // Notes the number of messages whenever other work gets a turn. Several different numbers prove
  // that the removal paused in between.
  const watch = () => {
    if (isDone) return;
    left.push(store.messages.size);
    setImmediate(watch);
  };
  setImmediate(watch);
  await removeBranchMessagesInSteps(store, long);
  // Stops `watch` from scheduling itself again.
  isDone = true;
  jest.restoreAllMocks();
  expect(new Set(left).size).toBeGreaterThan(5);
  expect(getMessagesOfBranch(store, other)).toMatchObject([{ _id: 'hello' }]);
  expect(getMessagesOfBranch(store, long)).toEqual([]);
  store.database.close();
});
