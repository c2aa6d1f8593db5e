/*
 * Tests the owner's actions on an album against a fake server whose replies are released by hand,
 * so that a lost, refused or late answer can be placed exactly. The helper keeps a small page in
 * memory and logs messages, shares, reloads and navigation in one array, so one comparison covers
 * what happened and in which order. Track orders go through a mocked module instead, because that
 * request is made with the imported api and not with the client passed in.
 */
import { createFakeChatServer, flushPromises } from '@/services/chat/fakeChatServer';
import type { MusicPlaylist, MusicTrack } from '@/types/music';
import { createPlaylistOwnerActions } from './playlistOwnerActions';

const mockPut = jest.fn(async (..._call: unknown[]) => ({}));
// Jest lifts this call above the declarations and lets the factory refer to outer variables only
// if their names begin with `mock`. The arrow function reads `mockPut` when a request is made, by
// which time it is initialised.
jest.mock('@/helpers/net/api', () => ({ api: { put: (...call: unknown[]) => mockPut(...call) } }));

const LOST = { code: 'ERR_NETWORK', message: 'Network Error' };
const REFUSED = { status: 400, message: 'Not today' };
const PATH = 'music/playlists/p';

function setUp({ isSure = true } = {}) {
  const server = createFakeChatServer();
  const told: string[] = [];
  let page = {
    playlist: { _id: 'p', type: 'album', visibility: 'private' } as MusicPlaylist,
    tracks: ['a', 'b', 'c'].map(_id => ({ _id }) as MusicTrack) as readonly MusicTrack[],
  };
  const owner = createPlaylistOwnerActions({
    api: server.client,
    ask: async () => isSure,
    say: ((message: string) => told.push(message)) as never,
    share: async ({ visibility }) => told.push(`share ${visibility}`),
    read: () => page,
    change: make => {
      page = { ...page, ...make(page) };
    },
    reload: async () => told.push('reload'),
    onDeleted: () => told.push('gone'),
    goBack: () => told.push('back'),
  });
  // The first flush lets the action get as far as its request, and the second lets the
  // consequences of the reply reach the page before the next assertion.
  const reply = async (method: string, path: string, how: 'answer' | 'refuse', what?: unknown) => {
    await flushPromises();
    server.waiting(method, path)[how](what);
    await flushPromises();
  };
  return { server, owner, told, reply, songs: () => page.tracks.map(({ _id }) => _id).join('') };
}

test('pressing Publish twice sends one request, which is retried if the response is lost', async () => {
  const { server, owner, told, reply } = setUp();
  void owner.togglePublic();
  void owner.togglePublic();
  await reply('PATCH', PATH, 'refuse', LOST);
  // After a lost response the one waiting request is the retry. The second press has added none,
  // and the user hasn't been told anything yet.
  expect([owner.get().isPublishing, server.requests.length, told]).toEqual([true, 1, []]);
  await reply('PATCH', PATH, 'answer', { visibility: 'public' });
  expect([owner.get().isPublishing, server.requests.length, told]).toEqual([
    false,
    0,
    [expect.stringMatching(/published/)],
  ]);
  // The page took over the visibility from the answer, so the same call now asks for the opposite.
  void owner.togglePublic();
  await flushPromises();
  expect(server.requests).toMatchObject([{ body: { visibility: 'private' } }]);
});

test('a new track order is saved before the album is published', async () => {
  const { server, owner, reply, songs } = setUp();
  let arrive = () => {};
  // Keeps the reorder request open until `arrive` is called, to show that publishing waits for it.
  mockPut.mockImplementationOnce(() => new Promise(resolve => (arrive = () => resolve({}))));
  void owner.moveTrack(0, 2);
  expect(songs()).toBe('bca');
  void owner.togglePublic();
  await flushPromises();
  expect(server.requests).toEqual([]);
  arrive();
  await reply('PATCH', PATH, 'answer', { visibility: 'public' });
  expect(mockPut.mock.calls.at(-1)?.[1]).toEqual({ _musicIds: ['b', 'c', 'a'] });
});

test('sharing a private album publishes it first, and shows the reason if that fails', async () => {
  const { owner, told, reply } = setUp();
  void owner.share();
  await reply('PATCH', PATH, 'refuse', { ...REFUSED, data: { flagged: { type: 'image' } } });
  expect([owner.get().flag, told]).toEqual([{ message: 'Not today', type: 'image' }, []]);
  void owner.share();
  await reply('PATCH', PATH, 'refuse', REFUSED);
  expect([owner.get().flag, told]).toEqual([null, ['Not today']]);
  void owner.share();
  await reply('PATCH', PATH, 'answer', { visibility: 'public' });
  await owner.share();
  // The first entry is the earlier refusal. Of the two shares, one followed the publishing, and
  // the other needed no request because the album was already public.
  expect(told.slice(1)).toEqual(['share public', 'share public']);
});

test('a song is removed from an album only after the server has confirmed it', async () => {
  const { owner, told, reply, songs } = setUp();
  void owner.removeTrack({ _id: 'b' } as MusicTrack);
  await reply('DELETE', `${PATH}/tracks/b`, 'refuse', REFUSED);
  expect([songs(), told]).toEqual(['abc', ['Not today']]);
  void owner.removeTrack({ _id: 'b' } as MusicTrack);
  await reply('DELETE', `${PATH}/tracks/b`, 'answer');
  expect([songs(), told.at(-1)]).toEqual(['ac', 'reload']);
});

test('deleting an album can be retried after an error, and leaves its page only once', async () => {
  const { server, owner, told, reply } = setUp();
  void owner.removeAll();
  await reply('DELETE', PATH, 'refuse', REFUSED);
  void owner.removeAll();
  // Both calls pass the first check and wait for the confirmation, but only one may go on to
  // delete. The third call comes when the deletion is already running.
  void owner.removeAll();
  await flushPromises();
  void owner.removeAll();
  await reply('DELETE', PATH, 'refuse', LOST);
  // The retry after the lost response finds no album. That counts as deleted, so the page is left
  // as after a normal success.
  await reply('DELETE', PATH, 'refuse', { status: 404 });
  expect([server.requests, told]).toEqual([[], ['Not today', 'gone', 'back']]);
});

test('an album stays unchanged if the user declines the confirmation', async () => {
  const { server, owner, told, songs } = setUp({ isSure: false });
  await Promise.all([owner.share(), owner.removeTrack({ _id: 'a' } as MusicTrack), owner.removeAll()]);
  expect([server.requests, told, songs()]).toEqual([[], [], 'abc']);
});
