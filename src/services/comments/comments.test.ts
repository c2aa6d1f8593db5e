/*
 * Tests the comment store against a fake client whose requests stay open until the test answers or
 * fails them, so responses can arrive in any order. setUp builds the store and a queue of
 * requests, `take` removes the oldest one, and `opened` starts with a loaded first page. Comments
 * appear before the server confirms them, so many tests check the state both before and after the
 * answer. The Redux store is shared by the whole file and supplies the current user and the error
 * message.
 */
import { REPLIES_PAGE_SIZE } from '@/constants/comments';
import { setCurrentUser } from '@/redux/authSlice';
import { store } from '@/redux/store';
import type { UserComment } from '@/types/comment';
import { createCommentThreadStore } from './comments';
import { publishCommentUpdate } from './commentUpdates';

// The stores get their clients as options, so the real network module is replaced by an empty one.
jest.mock('@/helpers/net/api', () => ({}));

const about = { _storylineId: 's' };
const words = { content: 'Hello', spoiler: false, gif: null };
const list = (prefix: string, count: number, more: Partial<UserComment> = {}): UserComment[] =>
  Array.from({ length: count }, (_, i) => ({ _id: `${prefix}${i}`, createdAt: '', content: `${prefix}${i}`, ...more }));

function setUp(options: { focusId?: string; isPage?: boolean } = {}) {
  const asked: { path: string; sent: unknown; answer: (data: unknown) => Promise<void>; fail: () => Promise<void> }[] =
    [];
  // Lets 20 rounds of promise callbacks run, enough for the store to work through a response or
  // send its next request. No timers are involved.
  const settle = async () => {
    for (let i = 0; i < 20; i++) await Promise.resolve();
  };
  // Serves as every HTTP method. `sent` is therefore the request body for post and put, but the
  // options with `params` for get.
  const call = (path: string, sent?: unknown) =>
    new Promise((resolve, reject) => {
      asked.push({
        path,
        sent,
        answer(data) {
          resolve({ data });
          return settle();
        },
        fail() {
          reject({ message: 'Not today' });
          return settle();
        },
      });
    });
  const client = { get: call, post: call, put: call, delete: call } as never;
  const comments = createCommentThreadStore({
    api: client,
    globalApi: client,
    about: options.isPage ? undefined : about,
    ...options,
  });
  // Returns undefined if no request is waiting, despite the type; that is why tests settle first
  // after actions that don't send their request at once.
  const take = () => asked.shift()!;
  // Covers top-level comments only, in the order shown; replies are checked through the state.
  const shown = () => comments.get().list.map(id => comments.get().byId[id]!.content);
  return { comments, asked, take, settle, shown };
}

const told = () => store.getState().app.snackbar?.message;

// Signs the user in again before each test, because one test signs out and continues as a guest.
beforeEach(() => {
  store.dispatch(setCurrentUser({ _id: 'me', uid: 'u', username: 'ada' }));
});

async function opened(data: UserComment[], totalCount = data.length) {
  const it = setUp();
  void it.comments.refresh();
  await it.take().answer({ data, totalCount });
  return it;
}

test('comments are shown in the last selected order, even if an earlier response arrives later', async () => {
  const { comments, take, shown } = setUp();
  void comments.sortBy('new');
  void comments.sortBy('old');
  const [first, second] = [take(), take()];
  // The later request is answered first. The response for "new" then arrives too late and must not
  // replace the list.
  await second.answer({ data: list('old', 2), totalCount: 2 });
  await first.answer({ data: list('new', 2), totalCount: 2 });
  expect(shown()).toEqual(['old0', 'old1']);
});

test('loading more skips a page of comments that are already shown, and loads the next one', async () => {
  const { comments, take, shown } = await opened(list('a', 10), 21);
  void comments.loadMore();
  // The server repeats the ten comments already shown, as can happen when new ones move the pages.
  // The store then requests another page without a second call of loadMore.
  await take().answer({ data: list('a', 10), totalCount: 21 });
  await take().answer({ data: list('b', 1), totalCount: 21 });
  expect(shown()).toHaveLength(11);
});

test('a rejected comment is removed from the list and the count, and an error is shown', async () => {
  const { comments, take, shown, settle } = await opened(list('a', 2));
  const sent = comments.submit(words);
  await settle();
  // The comment is already at the top of the list while its request is still open.
  expect(shown()).toEqual(['Hello', 'a0', 'a1']);
  await take().fail();
  expect([await sent, shown(), comments.get().total, told()]).toEqual([false, ['a0', 'a1'], 2, 'Not today']);
});

test('a new comment appears exactly once, whether the list refresh finishes early or fails', async () => {
  const { comments, take, shown, settle, asked } = await opened(list('a', 2));
  const sent = comments.submit(words);
  await settle();
  const post = take();
  void comments.refresh();
  const kept = { _id: 'kept', createdAt: '', content: 'Hello' };
  // The refreshed list contains the saved comment before the answer to the post arrives, so the
  // temporary one and the saved one must become a single entry.
  await take().answer({ data: [kept, ...list('a', 2)], totalCount: 3 });
  await post.answer(kept);
  expect(await sent).toBe(true);
  expect(shown().filter(content => content === 'Hello')).toHaveLength(1);
  // One more request is waiting at this point; its failure must not remove the comment.
  expect(asked).toHaveLength(1);
  await take().fail();
  expect(shown()).toContain('Hello');
});

test('signed-out users can’t comment, and guests can only reply', async () => {
  const { comments, asked } = setUp();
  store.dispatch(setCurrentUser(null));
  expect(await comments.submit(words)).toBe(false);
  expect(await comments.reply('a0', words)).toBe(false);
  store.dispatch(setCurrentUser({ _id: 'g', uid: 'g', username: 'Guest1', isAnonymous: true }));
  expect(await comments.submit(words)).toBe(false);
  // None of the three refused attempts has reached the server.
  expect(asked).toEqual([]);
  void comments.reply('a0', words);
  for (let i = 0; i < 20; i++) await Promise.resolve();
  expect(asked).toHaveLength(1);
});

test('a failed vote is undone, and the thread keeps its replies', async () => {
  const { comments, take, settle } = setUp({ focusId: 'a0' });
  void comments.focus('a0');
  const [comment] = list('a', 1, { upVoteCount: 4 });
  await take().answer({ comment, parentContext: [], replies: list('r', 3) });
  void comments.vote('a0', 'up-vote');
  // A second click while the first vote is still open; the count rises by one, from 4 to 5, and
  // not by two.
  void comments.vote('a0', 'up-vote');
  await settle();
  expect(comments.get().byId.a0!.upVoteCount).toBe(5);
  await take().fail();
  expect(comments.get().byId.a0).toMatchObject({ upVoteCount: 4, userVote: [] });
  // After the failure the store asks for the thread again. This answer has no replies, and the
  // next refresh fails, yet the three replies must remain.
  await take().answer({ comment: { ...comment, upVoteCount: 9 } });
  expect(comments.get().byId.a0!.upVoteCount).toBe(9);
  void comments.refresh();
  await take().fail();
  expect(comments.get().replies.a0).toHaveLength(3);
});

test('loading more replies continues after the preview, without duplicates or gaps', async () => {
  const all = list('r', 12);
  const { comments, take, settle } = await opened([
    { ...list('a', 1)[0]!, replyCount: 12, replies: all.slice(0, REPLIES_PAGE_SIZE) },
  ]);
  void comments.reply('a0', words);
  await settle();
  await take().answer({ _id: 'mine', createdAt: '', content: 'Hello' });
  // The user's own reply raises the total and the reply count from 12 to 13, but the next page to
  // load is still 1.
  expect(comments.get()).toMatchObject({ paging: { a0: { page: 1, total: 13 } }, byId: { a0: { replyCount: 13 } } });
  void comments.loadReplies('a0');
  // Comes while the first request is running, and must not load the same page twice.
  void comments.loadReplies('a0');
  const next = take();
  expect(next.sent).toMatchObject({ params: { page: 1 } });
  // The new reply moved the server's pages by one, so this page begins with r4, which the preview
  // already showed. It may appear only once in the result.
  await next.answer({ data: all.slice(4, 9), totalCount: 13 });
  void comments.loadReplies('a0');
  await take().answer({ data: all.slice(9), totalCount: 13 });
  expect(comments.get().replies.a0).toEqual(['mine', ...all.map(({ _id }) => _id)]);
  expect(comments.get().paging.a0!.hasMore).toBe(false);
});

test('the full comment list can be shown if the linked thread can’t be loaded', async () => {
  const { comments, take } = setUp({ focusId: 'x' });
  const shown = comments.focus('x');
  await take().fail();
  // A failed focus resolves to false instead of rejecting, so the caller can offer the full list.
  expect(await shown).toBe(false);
  void comments.showList();
  await take().answer({ data: list('a', 1), totalCount: 1 });
  expect(comments.get()).toMatchObject({ isSingle: false, highlighted: null, list: ['a0'] });
});

test('a reply deleted on a thread’s own page is also marked as deleted in the list below it', async () => {
  // Two stores in one tab: a list, which is open during the deletion, and the page of a single
  // thread. Only the page's client gets the delete request.
  const below = await opened([{ ...list('a', 1)[0]!, replyCount: 1, replies: list('r', 1) }], 2);
  const close = below.comments.open();
  const page = setUp({ isPage: true });
  void page.comments.focus('a0');
  await page.take().answer({ comment: { ...list('a', 1)[0]!, replyCount: 1 }, replies: list('r', 1) });
  void page.comments.remove('r0');
  await page.settle();
  // On a page without a subject the deletion is reported as keeping its place even though
  // `contentReplaced` is false. The list therefore marks the reply as deleted instead of dropping
  // it, and lowers its total from 2 to 1.
  await page.take().answer({ data: { totalDeletedCount: 1, contentReplaced: false } });
  expect(below.comments.get().byId.r0).toMatchObject({ contentDeleted: true });
  expect(below.comments.get().total).toBe(1);
  close();
});

test('a comment being replied to stays in the list after its deletion and a refresh', async () => {
  const answered = { ...list('r', 1)[0]!, _parentCommentId: 'a1' };
  const { comments, take } = await opened(
    [list('a', 1)[0]!, { ...list('b', 1)[0]!, _id: 'a1', replies: [answered] }],
    3,
  );
  // Holds the reply for as long as someone is answering it; the returned function releases it.
  const letGo = comments.hold('r0');
  const close = comments.open();
  // The function given as teller is no registered listener, so the store receives the update as if
  // another one had made the change.
  publishCommentUpdate({ type: 'deleted', id: 'r0', count: 1, keepsPlace: false }, () => {});
  expect(comments.get()).toMatchObject({ replies: { a1: ['r0'] }, byId: { r0: { contentDeleted: true } } });
  void comments.refresh();
  // The server no longer returns a1 or its reply. Both stay because r0 is held, and r0 could not
  // be shown without its parent.
  await take().answer({ data: list('a', 1), totalCount: 1 });
  expect(comments.get()).toMatchObject({ list: ['a1', 'a0'], replies: { a1: ['r0'] } });
  // Releasing alone isn't checked here; the comments are gone after the next refresh.
  letGo();
  void comments.refresh();
  await take().answer({ data: list('a', 1), totalCount: 1 });
  expect(comments.get()).toMatchObject({ list: ['a0'], replies: {} });
  close();
});
