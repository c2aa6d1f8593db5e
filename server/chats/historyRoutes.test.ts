/*
 * Drives the chat and branch routes through a test server the way a player would: creating,
 * starting, branching, deleting, restoring and searching. All tests but one begin with `play`,
 * which sets up a new guest with one started chat and returns helpers tied to that guest's token.
 * The remaining test works directly on a store, because it needs deletion times in the past.
 */
import type { ChatHistory, ChatInfo } from '@/types/chat';
import type { Message } from '@/types/message';
import { createSampleId } from '../../world/ids';
import { openStore } from '../collections';
import { openTestServer } from '../testing';
import { restoreChat } from './recycleBin';

/**
 * The tests share this server, so they stay apart only because each call of `play` makes its own
 * guest.
 */
const server = openTestServer();

async function play() {
  const token = await server.guest();
  const request = async <T>(path: string, method: 'GET' | 'POST' | 'PUT' | 'DELETE' = 'GET', body?: object) => {
    const { status, body: answer } = await server.call(path, { method, body, token });
    return { status, data: answer?.data as T };
  };
  const { data: chat } = await request<ChatInfo>('chats', 'POST', {
    _storylineId: createSampleId('storyline', 'orrin-deep'),
  });
  const chatPath = `chats/${chat._id}`;
  await request(`${chatPath}/start`, 'POST', { personaName: 'Mira' });
  // Returns the first message of the answer. The tests rely on this being the player's own line
  // and not the storyteller's reply.
  const say = async (content: string) =>
    (await request<Message[]>(`${chatPath}/messages`, 'POST', { type: 'normal', content })).data[0]!;
  // Returns ids in the order the server sends them. The first `.data` unwraps the answer, the
  // second the page of rows.
  const names = async (path: string) => (await request<{ data: ChatHistory[] }>(path)).data.data.map(({ _id }) => _id);
  return { request, say, names, chat, chatPath };
}

it('keeps deleted branches and chats in the trash, and restores them with their messages', async () => {
  const { request, say, names, chat, chatPath } = await play();
  const said = await say('I take the key.');
  const first = chat._chatHistoryId;
  const second = (await request<{ _id: string }>(`${chatPath}/branch`, 'POST', { _messageId: said._id })).data._id;

  // The first branch is still there, so the chat itself survives this deletion.
  expect((await request(`${chatPath}/histories/${second}`, 'DELETE')).data).toEqual({ chatDeleted: false });
  const [binned] = (await request<{ data: ChatHistory[] }>(`${chatPath}/histories/trash`)).data.data;
  expect(binned).toMatchObject({ _id: second, expiresAt: expect.any(String) });
  // A branch in the trash cannot be made the current one; the same request succeeds at the end,
  // after the restore.
  expect((await request(chatPath, 'PUT', { _chatHistoryId: second })).status).toBe(404);

  // The second branch is already in the trash, so no branch is left to continue and the chat goes
  // to the trash as well.
  expect((await request(`${chatPath}/histories/${first}`, 'DELETE')).data).toEqual({ chatDeleted: true });
  expect([await names('chats'), await names('chats/trash')]).toEqual([[], [chat._id]]);
  await request(`${chatPath}/trash/restore`, 'POST');
  expect([await names('chats'), await names('chats/trash')]).toEqual([[chat._id], []]);
  // Both branches return with the chat, since they were deleted only moments before it. Their
  // order does not matter here, hence the sorting.
  expect((await names(`${chatPath}/histories`)).sort()).toEqual([first, second].sort());
  await request(`${chatPath}/histories/${second}`, 'PUT', { name: ' The other way ' });
  // The branch ends with the player's line, so it holds that message and the one before it. The
  // spaces around the new name must be gone.
  expect((await request<ChatInfo>(chatPath, 'PUT', { _chatHistoryId: second })).data).toMatchObject({
    messageCount: 2,
    history: { name: 'The other way' },
  });
});

it('sorts chats by when they were last played, not by when a setup was opened or cancelled', async () => {
  const { request, names, chat, chatPath } = await play();
  const other = (await request<ChatInfo>('chats', 'POST', { _storylineId: createSampleId('storyline', 'ferrywoman') }))
    .data;
  await request(`chats/${other._id}/start`, 'POST', { personaName: 'Mira' });
  const again = (await request<ChatInfo>('chats', 'POST', { _storylineId: createSampleId('storyline', 'orrin-deep') }))
    .data;
  // Creating a chat for a story that is already being played opens a setup in the existing chat,
  // so the id is the same. The chat must not move ahead of the one started later.
  expect([again._id, await names('chats')]).toEqual([chat._id, [other._id, chat._id]]);
  // Cancelling works because the new playthrough has no player yet, and it must leave the order of
  // the chats untouched too.
  await request(`${chatPath}/histories/${again._chatHistoryId}?cancelSetup=true`, 'DELETE');
  expect(await names('chats')).toEqual([other._id, chat._id]);
});

it('switches to a playable branch, not an archived one, when the current branch is deleted', async () => {
  const { request, say, chat, chatPath } = await play();
  const said = await say('I take the key.');
  const branch = async () =>
    (await request<{ _id: string }>(`${chatPath}/branch`, 'POST', { _messageId: said._id })).data._id;
  // The archived branch is newer than the first one, so picking simply the newest remaining branch
  // would fail this test.
  const archived = await branch();
  const current = await branch();
  await request(`${chatPath}/histories/${archived}/archive`, 'POST');
  await request(`${chatPath}/histories/${current}`, 'DELETE');
  expect((await request<ChatInfo>(chatPath)).data._chatHistoryId).toBe(chat._chatHistoryId);
});

it('restores a chat without the branches that were deleted long before it', async () => {
  const store = openStore(null);
  const ago = (hours: number) => new Date(Date.now() - hours * 3600_000).toISOString();
  const branch = (_id: string, deletedAt: string) =>
    store.branches.add({ _id, _userId: 'u', _chatId: 'c', play: { settings: {} }, chapters: [], arcs: [], deletedAt });
  // Measured from the chat's deletion, `old` was deleted 25 hours earlier, `other` 6 minutes
  // earlier and `last` at practically the same time. Only the first must stay in the trash.
  branch('old', ago(30));
  branch('other', ago(5.1));
  branch('last', ago(5));
  const chat = { _id: 'c', _userId: 'u', _storylineId: 's', _chatHistoryId: 'last', deletedAt: ago(5) };
  await restoreChat(store, store.chats.add(chat));
  // Lists the ids of the branches that no longer carry a deletion time.
  expect(store.branches.all().flatMap(({ _id, deletedAt }) => (deletedAt ? [] : _id))).toEqual(['other', 'last']);
});

it('finds chats by words from titles and character names in any branch, and lists them in short rows', async () => {
  const { request, say, chat, chatPath } = await play();
  const said = await say('I take the key.');
  await request(`${chatPath}/branch`, 'POST', { _messageId: said._id, name: 'Ashore' });
  // Returns to the first branch, so that the name `Ashore` has to be found in a branch that is not
  // the current one.
  await request(chatPath, 'PUT', { _chatHistoryId: chat._chatHistoryId });
  const [someone] = chat.storylineSnapshot!.characterSnapshots!;
  const list = async (path: string) => (await request<{ data: object[] }>(path)).data.data;
  // Each search mixes words from different places, such as a branch name with a character name,
  // and ignores case and order.
  for (const words of ['deep lamplighters', `mira ${someone!.name}`, 'ASHORE orrin'])
    expect([words, (await list(`chats?searchTerm=${encodeURIComponent(words)}`)).length]).toEqual([words, 1]);
  // Every word has to match: `mira` alone would find the chat, but nothing contains `dragon`.
  expect(await list('chats?searchTerm=mira%20dragon')).toEqual([]);
  expect((await list(`${chatPath}/histories?search=ashore`)).length).toBe(1);

  const last = { choices: [{ content: 'I take the key.' }] };
  const [row] = await list('chats');
  expect(row).toMatchObject({ storylineSnapshot: { title: expect.any(String) }, latestMessage: last });
  const branches = await list(`${chatPath}/histories`);
  expect(branches[0]).toMatchObject({ latestMessage: last, chatSnapshot: { messageCount: 2 } });
  // Limits the size of the rows, so that whole storylines or message lists do not slip into them.
  expect(JSON.stringify([row, ...branches]).length).toBeLessThan(6000);
});

// Each case gives the search words, the message and a part of the expected snippet. Bold marks
// surround the hits and the message's own formatting is dropped; neighbouring hits share one pair
// of marks, while distant ones get their own.
it.each([
  [
    'ignoring formatting and the type of apostrophe',
    "don't open it!",
    '*Don’t* **open** it! she says',
    '**Don’t open it**!',
  ],
  ['across lines, ignoring case and accents', 'CAFE at noon', 'the café\n\nat noon', '**café at noon**'],
  ['in any order', 'noon café', 'At the café. We meet at noon.', '**café**. We meet at **noon**'],
  ['in a script without upper and lower case', '한국', '저는 한국 사람입니다', '**한국**'],
  [
    'with typing errors, if nothing matches exactly',
    'lighthuose keper',
    'The lighthouse keeper',
    '**lighthouse keeper**',
  ],
])('searches messages for words: %s', async (_name, words, said, snippet) => {
  const { request, say, chatPath } = await play();
  const message = await say(said);
  for (let i = 0; i < 6; i++) await say(`Then ${i}.`);
  const query = `q=${encodeURIComponent(words)}&messagesPageSize=10`;
  const { data } = await request<{ data: object[] }>(`${chatPath}/messages/search?${query}`);
  // The reply to the message and six further turns of two messages make 13 newer messages. Counted
  // from the newest in pages of 10, the message therefore stands on page 2 at index 3, counting
  // from zero.
  const place = { _id: message._id, messagesPage: 2, indexInPage: 3 };
  expect(data.data).toMatchObject([{ ...place, snippet: expect.stringContaining(snippet) }]);
});

it('tolerates typos only in longer words, and only if nothing matches exactly', async () => {
  const { request, say, chatPath } = await play();
  for (const line of ['The house.', 'The horse.', 'A cat.']) await say(line);
  const found = async (words: string) =>
    (await request<{ data: { content: string }[] }>(`${chatPath}/messages/search?q=${words}`)).data.data.map(
      one => one.content,
    );
  expect(await found('horse')).toEqual(['The horse.']);
  // `hoxse` is one letter away from both `horse` and `house`, so both are found.
  expect((await found('hoxse')).sort()).toEqual(['The horse.', 'The house.']);
  // `cxt` is also just one letter away from `cat`, but three letters are too few for tolerance.
  expect(await found('cxt')).toEqual([]);
});

it('applies an edit of a message only to the branch in which it was made', async () => {
  const { request, say, chat, chatPath } = await play();
  const said = await say('I take the key.');
  // Branching makes the new branch the current one, so the edit below lands there. Both branches
  // know the choice by the same id, and the `branch` parameter decides whose text is returned.
  const second = (await request<{ _id: string }>(`${chatPath}/branch`, 'POST', { _messageId: said._id })).data._id;
  const [choice] = said.choices;
  await request(`${chatPath}/messages/${said._id}/choices/${choice!._id}`, 'PUT', { content: 'I take the lamp.' });
  const inBranch = async (branch: string) =>
    (await request<{ content: string }>(`message-choices/${choice!._id}?branch=${branch}`)).data.content;
  expect([await inBranch(second), await inBranch(chat._chatHistoryId!)]).toEqual([
    'I take the lamp.',
    'I take the key.',
  ]);
});

it('rejects requests that expect another branch or another last message', async () => {
  const { request, say, chat, chatPath } = await play();
  const said = await say('I take the key.');
  const first = chat._chatHistoryId;
  const second = (await request<{ _id: string }>(`${chatPath}/branch`, 'POST', { _messageId: said._id })).data._id;
  const newest = async () => (await request<{ data: Message[] }>(`${chatPath}/messages`)).data.data[0]!._id;
  const turn = { type: 'normal', content: 'I go.' };
  // Kept for comparison: after all the rejected requests the chat must look exactly the same.
  const before = await request<ChatInfo>(chatPath);
  expect(before.data.expects).toEqual(['branch', 'after']);

  // The chat's id serves as an `after` value that cannot be the last message. The last entry names
  // two branches and must fail although one of them is current.
  for (const [path, method, body] of [
    [`messages?branch=${first}`, 'POST', turn],
    [`messages?branch=${second}&after=${chat._id}`, 'POST', turn],
    [`messages/${said._id}?branch=${first}`, 'DELETE'],
    [`messages/${said._id}?after=${chat._id}`, 'DELETE'],
    [`reset-settings?branch=${first}`, 'POST', {}],
    [`messages?branch=${second}&branch=${first}`, 'POST', turn],
  ] as const)
    expect([path, (await request(`${chatPath}/${path}`, method, body)).status]).toEqual([path, 409]);
  expect((await request(`${chatPath}?branch=${first}`, 'PUT', { settings: { perspective: '1st' } })).status).toBe(409);
  expect(await request<ChatInfo>(chatPath)).toEqual(before);

  // An update of `inChatAt` alone is accepted even when it names a branch that is not current.
  expect((await request(`${chatPath}?branch=${first}`, 'PUT', { inChatAt: new Date().toISOString() })).status).toBe(
    200,
  );
  expect((await request(`${chatPath}/messages?branch=${second}&after=${await newest()}`, 'POST', turn)).status).toBe(
    200,
  );
  // A switch has to name the branch being left. From then on the first branch is the expected one,
  // as the last request shows.
  expect((await request(`${chatPath}?branch=${second}`, 'PUT', { _chatHistoryId: first })).status).toBe(200);
  expect((await request(`${chatPath}/messages?branch=${first}`, 'POST', turn)).status).toBe(200);
});
