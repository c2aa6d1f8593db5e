/*
 * Tests imports through the routes of a test server, from the first request to the works in the
 * store. Each test signs in its own user, and importsOf wraps the calls of a member. Imports
 * finish in the background, so the tests wait with done before they look at the results. Holding
 * the server's delays keeps a job unfinished for as long as its status is being checked.
 */
import type { SisterItem, SisterKind } from '@/types/sisterImport';
import { openTestServer, type TestUser } from '../testing';

const server = openTestServer();

const hold = (held: boolean) => server.call('/control/speed', { body: { full: true, held } });

function importsOf({ token }: TestUser) {
  const request = async (path: string, body?: object) => (await server.call(path, { token, body })).body;
  // Sends no cursor and so reads the first page only.
  const items = async (kind: SisterKind): Promise<SisterItem[]> =>
    (await request(`sister-import/items?kind=${kind}`)).data.items;
  return {
    request,
    items,
    bring: (kind: SisterKind, wish: { ids?: string[]; all?: true }) =>
      request('sister-import/items', { kind, ...wish }),
    pending: async () => (await request('sister-import')).data.pending,
    statusOf: async (kind: SisterKind, id: string) => (await items(kind)).find(item => item.id === id)?.status,
    async done() {
      // Pending covers queued and running jobs. The pause gives the event loop a turn between two
      // requests.
      while ((await request('sister-import')).data.pending) await new Promise(setImmediate);
    },
  };
}

it('imports a story only once, even if it is requested repeatedly', async () => {
  const { request, bring, done, items, pending, statusOf } = importsOf(await server.member('ines'));
  const [story] = await items('stories');
  const ids = [story!.id];
  // While held, the first job cannot finish, so the repeated request finds the story on its way
  // and the characters have to queue.
  await hold(true);
  expect((await bring('stories', { ids })).data).toEqual({ status: 'running' });
  expect((await bring('stories', { ids })).data).toEqual({ status: 'running' });
  expect((await bring('characters', { all: true })).data).toEqual({ status: 'queued' });
  // Three requests but two jobs: the repeated one has added none.
  expect([await pending(), await statusOf('stories', story!.id)]).toEqual([2, 'running']);
  await hold(false);
  await done();

  expect((await bring('stories', { ids })).data).toEqual({ code: 'NOTHING_TO_IMPORT' });
  const { _id } = (await request('auth/profile')).data;
  const own = (await request(`search?_userId=${_id}&type=storyline`)).data.data;
  // A single result shows that no second copy was made. The list called this story public, yet the
  // copy is private.
  expect(own).toMatchObject([{ title: story!.title, visibility: 'private' }]);
  expect((await items('characters')).map(({ status }) => status)).toEqual(['imported', 'imported', 'imported']);
});

it('imports a chat only after its story, and doesn’t change the chat that is already open', async () => {
  const { request, bring, done, items, statusOf } = importsOf(await server.member('otto'));
  const [chat] = await items('chats');
  expect(chat!.status).toBe('needsStory');
  // “needsStory” is an obstacle, so the request finds nothing to start.
  expect((await bring('chats', { ids: [chat!.id] })).data).toEqual({ code: 'NOTHING_TO_IMPORT' });
  await bring('stories', { all: true });
  await done();

  const { _id } = (await request('auth/profile')).data;
  const storyline = (await request(`search?_userId=${_id}&type=storyline`)).data.data.find(
    ({ title }: { title: string }) => title === chat!.title,
  );
  const begun = (await request('chats', { _storylineId: storyline._id })).data;
  await request(`chats/${begun._id}/start`, { personaName: 'Otto' });
  await bring('chats', { ids: [chat!.id] });
  await done();
  expect(await statusOf('chats', chat!.id)).toBe('imported');
  const open = (await request(`chats/${begun._id}`)).data;
  // The open chat still shows its own branch, with the opening as its one message.
  expect([open._chatHistoryId, open.messageCount]).toEqual([begun._chatHistoryId, 1]);
  const branches = (await request(`chats/${begun._id}/histories`)).data;
  // Four sample turns and the opening make 5, so the imported branch stands beside the open one.
  expect(JSON.stringify(branches)).toContain('"messageCount":5');
});

it('imports follows only for users who exist here, and creates no duplicates', async () => {
  const { request, bring, done, items } = importsOf(await server.member('rosa'));
  const people = await items('follows');
  // Follows the first writer beforehand, so that the import meets a follow that is already there.
  await request('userFollowers', { _targetUserId: people[0]!.id });
  await bring('follows', { all: true });
  await bring('likes', { all: true });
  await done();
  expect((await items('follows')).map(({ status }) => status)).toEqual([
    ...people.slice(1).map(() => 'imported'),
    'noProfile',
  ]);
  // One less than the list: the stranger is left out, and the first writer doesn't appear twice.
  expect((await request('userFollowers/own')).data.userFollowers).toHaveLength(people.length - 1);
  expect((await request('sister-import/items?kind=likes&cursor=2')).data).toMatchObject({ nextCursor: null });
});

it('doesn’t offer imports to guests', async () => {
  const token = await server.guest();
  expect((await server.call('sister-import', { token })).body.data.eligible).toBe(false);
  expect((await server.call('sister-import/items?kind=likes', { token })).status).toBe(403);
});

it('doesn’t import follows of blocked users or likes for their stories', async () => {
  const { request, bring, done, items, statusOf } = importsOf(await server.member('fan'));
  const writer = await server.withGoogle('marrowby@example.com');
  const { _id: writerId } = (await server.call('auth/profile', { token: writer })).body.data;
  await request(`users/${writerId}/block`, {});
  await bring('follows', { all: true });
  await bring('likes', { all: true });
  await done();
  expect(await statusOf('follows', writerId)).toBe('noProfile');
  // The lost story has “needsTarget” without belonging to this writer, so the last comparison
  // counts on it lying beyond the first page.
  const likes = (await items('likes')).filter(({ category }) => category === 'story');
  const isTheirs = async ({ id }: SisterItem) => (await request(`storylines/${id}`)).data?._userId === writerId;
  const theirs = await Promise.all(likes.map(isTheirs));
  // Makes sure that the blocked writer has a story among these likes; without one, the next check
  // would say nothing about the block.
  expect(theirs).toContain(true);
  expect(likes.map(({ status }) => status)).toEqual(theirs.map(isOne => (isOne ? 'needsTarget' : 'imported')));
});
