/*
 * Tests the chat routes through a running test server, from the first message to the deletion of a
 * chat. Each test calls `play`, or at least creates a guest of its own, so balances and chats
 * don't mix. Usually `say` saves the player's message together with an empty assistant message,
 * `hear` streams the reply into that one, and `page` reads back what was saved. Tests that need to
 * catch a reply halfway slow the server down first and speed it up again afterwards.
 */
import { mkdtempSync, readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { ChatHistory, ChatInfo } from '@/types/chat';
import type { Message, MessageChoice } from '@/types/message';
import { createSampleId } from '../../world/ids';
import { startTestServer, type TestServer } from '../testing';

/**
 * Shared by the tests, and so is its speed: a test that sets `full: false` has to set it back, or
 * the tests after it run slowly.
 */
let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());

/**
 * Creates a guest with a started chat. The returned functions are bound to this guest's token, so
 * using one player's `request` with another player's path tests access by a stranger.
 */
async function play(at = server) {
  const token = await at.guest();
  const request = async <T>(path: string, method: 'GET' | 'POST' | 'PUT' | 'DELETE' = 'GET', body?: object) => {
    const { status, body: answer } = await at.call(path, { method, body, token });
    return { status, message: answer?.message, data: answer?.data as T };
  };
  const { data: chat } = await request<ChatInfo>('chats', 'POST', {
    _storylineId: createSampleId('storyline', 'orrin-deep'),
  });
  const chatPath = `chats/${chat._id}`;
  await request(`${chatPath}/start`, 'POST', { personaName: 'Mira' });
  // The newest message comes first, so `data[0]` is the latest reply or message.
  const page = async (number = 1) =>
    (await request<{ data: Message[]; hasNext: boolean }>(`${chatPath}/messages?page=${number}&pageSize=10`)).data;
  // The answer holds two messages: the player's at index 0 and the still empty assistant message
  // at index 1, whose id `hear` needs.
  const say = (content: string | null, type = 'normal') =>
    request<Message[]>(`${chatPath}/messages`, 'POST', { type, content });
  // Returns the stream's text up to its end, or leaves once `frames` updates have arrived.
  const hear = async (messageId: string, body: object = { mode: 'normal' }, frames = Number.POSITIVE_INFINITY) => {
    const { body: stream } = await at.send(`${chatPath}/messages/${messageId}/stream/start`, { body, token });
    const reader = stream!.getReader();
    let heard = '';
    // Splitting gives one piece more than there are updates. With `frames` 3, the loop goes on at
    // 3 pieces (2 updates) and ends at 4 pieces (3 updates). One read can bring several updates,
    // so more than `frames` may be heard.
    while (heard.split('data:').length <= frames) {
      const { done, value } = await reader.read();
      if (done) return heard;
      heard += Buffer.from(value).toString();
    }
    // Cancelling the reader acts as a client that disconnects in the middle of a reply.
    await reader.cancel();
    return heard;
  };
  return { request, chat, chatPath, page, say, hear };
}

/**
 * Undefined for an assistant message that has no reply yet.
 */
const textOf = ({ choices, choiceIndex = 0 }: Message) => choices[choiceIndex]?.content;

it('returns the title of a chat’s story in the user’s language if there is a translation', async () => {
  const token = await server.guest();
  const read = async (path: string, language: string, body?: object) => {
    const headers = { 'X-Language-Code': language };
    return (await server.call(path, { token, headers, body })).body.data as ChatInfo;
  };
  // The chat is created in English and then read in three languages, which shows that the
  // translation is chosen when reading and not fixed at creation.
  const { _id } = await read('chats', 'en', { _storylineId: createSampleId('storyline', 'seven-minutes') });
  const titles = [];
  for (const language of ['de', 'en', 'ko'])
    titles.push((await read(`chats/${_id}`, language)).storylineSnapshot!.localeSnapshot?.data?.title);
  expect(titles).toEqual(['Sieben Minuten Dämmerung', undefined, undefined]);
});

it('limits the total size of a chat’s settings, not only the size of each request', async () => {
  const { request, chatPath } = await play();
  const put = async (name: string) =>
    (await request(chatPath, 'PUT', { settings: { [name]: 'x'.repeat(30_000) } })).status;
  // Each value has 30,000 characters. `a` and `b` together make 60,000, and sending `b` again
  // replaces it without adding anything. `c` would bring the total to 90,000 and is rejected,
  // although the request is no larger than the others.
  expect([await put('a'), await put('b'), await put('b'), await put('c')]).toEqual([200, 200, 200, 400]);
});

it('saves the player’s message, streams the reply and charges for it', async () => {
  const { request, page, say, hear } = await play();
  const before = (await request<{ availableFreeBalance: number }>('auth/profile')).data;
  const { data: saved } = await say('I take the key.');
  // The assistant message is saved without any choice; the reply becomes its first one when the
  // stream starts.
  expect(saved.map(({ role, choices }) => [role, choices.length])).toEqual([
    ['user', 1],
    ['assistant', 0],
  ]);
  const heard = await hear(saved[1]!._id);
  expect(heard).toContain('data: [DONE]');
  const { data, hasNext } = await page();
  expect(hasNext).toBe(false);
  // From the newest: the reply, the player's message and the opening message that `start` created.
  expect(data.map(({ role }) => role)).toEqual(['assistant', 'user', 'assistant']);
  expect(data[0]!.choices[0]).toMatchObject({
    streaming: false,
    finishReason: 'stop',
    llmUsages: [{ balanceTypes: ['free'] }],
  });
  expect(textOf(data[0]!)).toBeTruthy();
  // The opening message contains the persona name that `play` passed to `start`.
  expect(textOf(data[2]!)).toContain('Mira');
  const after = (await request<{ availableFreeBalance: number }>('auth/profile')).data;
  expect(Number(after.availableFreeBalance)).toBeLessThan(Number(before.availableFreeBalance));
});

it('writes a message to disk before it confirms it, and returns 404 for a reply that doesn’t exist', async () => {
  const dataDir = mkdtempSync(join(tmpdir(), 'chats-'));
  // A server of its own, because the test has to know the data directory to read the file in it.
  const own = await startTestServer({ dataDir });
  const { say } = await play(own);
  await say('I take the key.');
  // SQLite appends new records to the write-ahead log first. The text is looked for right after
  // the answer, while the server is still running, so it can't have been written by closing it.
  expect(readFileSync(join(dataDir, 'records.db-wal'), 'utf8')).toContain('I take the key.');
  const token = await own.guest();
  expect((await own.call('message-choices/lost', { token })).body).toMatchObject({ status: 404 });
  await own.close();
});

it('continues a reply after the client disconnects, and writes it only once', async () => {
  const { request, page, say, hear } = await play();
  const { data: saved } = await say('Hello?');
  // At full speed the reply could be finished before the client disconnects.
  await server.call('/control/speed', { body: { full: false } });
  await hear(saved[1]!._id, { mode: 'normal' }, 3);
  const [reply] = (await page()).data[0]!.choices;
  expect(reply!.streaming).toBe(true);
  // Asks for the same reply again in normal mode, which should join the running one. It isn't
  // awaited, because only the request itself matters here.
  void hear(saved[1]!._id, { mode: 'normal' }, 1);
  // Another player tries to stop and delete the reply through a chat of their own. The choice id
  // is real but belongs to someone else, so the reply must go on.
  const stranger = await play();
  const chatPath = `${stranger.chatPath}/messages/any/choices/${reply!._id}/stream/stop`;
  await stranger.request(chatPath, 'PUT', { delete: true });
  let now: MessageChoice = reply!;
  await server.call('/control/speed', { body: { full: true } });
  while (now.streaming) now = (await request<MessageChoice>(`message-choices/${reply!._id}`)).data;
  // More text than at the disconnection shows that writing went on without the first client.
  expect(now.content!.length).toBeGreaterThan(reply!.content!.length);
  // A second choice here would mean that the repeated request had started, and charged for,
  // another reply.
  expect((await page()).data[0]!.choices).toHaveLength(1);
});

it('stops a reply, and keeps or deletes the text written so far', async () => {
  const { request, chatPath, page, say, hear } = await play();
  await server.call('/control/speed', { body: { full: false } });
  const stop = async (messageId: string, body?: object) => {
    // A retry starts its own reply each time, so the second call of `stop` works on a new choice
    // and not on the one kept before.
    const told = hear(messageId, { mode: 'retry' });
    // Leaves time for the choice to be saved and for some text to be written.
    await new Promise(resolve => setTimeout(resolve, 600));
    // New choices are appended, so the last one is the reply that was just started.
    const choice = (await page()).data[0]!.choices.at(-1)!;
    await request(`${chatPath}/messages/${messageId}/choices/${choice._id}/stream/stop`, 'PUT', body ?? {});
    // A stopped stream must still end properly, or the client would go on waiting.
    expect(await told).toContain('[DONE]');
  };
  const { data: saved } = await say('Go on.');
  const id = saved[1]!._id;
  await stop(id);
  const [kept] = (await page()).data[0]!.choices;
  expect(kept).toMatchObject({ streaming: false, finishReason: 'stop' });
  await stop(id, { delete: true });
  // Deleting the second version leaves the first one exactly as it was.
  expect((await page()).data[0]!.choices).toEqual([kept]);
  const next = (await say('And then?')).data[1]!._id;
  await stop(next, { delete: true });
  // This message had no other version, so it disappears together with its only reply, and the
  // player's message is the newest again.
  expect((await page()).data[0]!.role).toBe('user');
  await server.call('/control/speed', { body: { full: true } });
});

it('charges nothing for a retry if there is no other version of the reply', async () => {
  const { request, page, say, hear } = await play();
  const balance = async () =>
    (await request<{ availableFreeBalance: number }>('auth/profile')).data.availableFreeBalance;
  const tell = async (text: string) => {
    const id = (await say(text)).data[1]!._id;
    await hear(id);
    return id;
  };
  await tell('1');
  const id = await tell('yes');
  // The reply to “yes” is a question with a numbered list. The test needs a reply of this kind,
  // for which a retry finds no other version.
  expect(textOf((await page()).data[0]!)).toMatch(/^“Which\?” says [\s\S]*^2\. /m);
  const [before, paid] = [(await page()).data[0]!, await balance()];
  // The error arrives as text in the stream.
  expect(await hear(id, { mode: 'retry' })).toContain('no other version');
  // The retry was added at index 1 and selected. Removing it after the failure moves `choiceIndex`
  // from 1 back to 0, so the old reply is shown again.
  expect((await page()).data[0]).toMatchObject({ choices: before.choices, choiceIndex: 0 });
  // The credit reserved for the retry must have been released.
  expect(await balance()).toBe(paid);
});

it('finishes one retry of a reply when another one is deleted', async () => {
  const { request, chatPath, page, say, hear } = await play();
  const id = (await say('Go on.')).data[1]!._id;
  await server.call('/control/speed', { body: { full: false } });
  const retries = [hear(id, { mode: 'retry' }), hear(id, { mode: 'retry' })];
  const choices = async () => (await page()).data[0]!.choices;
  // Asks again until both retries are saved. The slow speed keeps them from finishing in the
  // meantime.
  while ((await choices()).length < 2);
  const [late, wanted] = await choices();
  // Deletes the first of the two, so the position of the other one changes while it is still being
  // written.
  await request(`${chatPath}/messages/${id}/choices/${late!._id}/stream/stop`, 'PUT', { delete: true });
  await server.call('/control/speed', { body: { full: true } });
  await Promise.all(retries);
  // Arrays must match in length, so this also checks that the deleted retry is gone and that the
  // other one was charged once.
  expect(await choices()).toMatchObject([{ _id: wanted!._id, streaming: false, llmUsages: [{}] }]);
});

it('merges changed settings key by key, and returns all settings', async () => {
  const { request, chatPath } = await play();
  // `null` is kept as a value and doesn't remove the key. `temperature` wasn't sent, but has to be
  // in the answer.
  const { data } = await request<ChatInfo>(chatPath, 'PUT', { settings: { autoGenModes: ['music'], later: null } });
  expect(data.settings).toMatchObject({ autoGenModes: ['music'], later: null, temperature: 'medium' });
});

it('creates a branch at a message without changing the original branch', async () => {
  const { request, chat, chatPath, page, say } = await play();
  const { data: saved } = await say('Left.');
  await say('Right.');
  // The branch ends at the player's message “Left.”, so it has 2 messages: the opening and this
  // one. The chat switches to the new branch at once.
  await request(`${chatPath}/branch`, 'POST', { _messageId: saved[0]!._id, name: 'Left' });
  const now = (await request<ChatInfo>(chatPath)).data;
  expect([now.history?.name, now.messageCount]).toEqual(['Left', 2]);
  expect((await page()).data.map(textOf)[0]).toBe('Left.');
  await request(chatPath, 'PUT', { _chatHistoryId: chat._chatHistoryId });
  // Back on the first branch there are 5: the opening, and two player messages with an empty
  // assistant message each.
  expect((await request<ChatInfo>(chatPath)).data.messageCount).toBe(5);
});

it('copies the text so far when a branch is created at a reply that is still being written', async () => {
  const { request, chatPath, page, say, hear } = await play();
  const { data: saved } = await say('Go on.');
  await server.call('/control/speed', { body: { full: false } });
  await hear(saved[1]!._id, { mode: 'normal' }, 4);
  await request(`${chatPath}/branch`, 'POST', { _messageId: saved[1]!._id });
  await server.call('/control/speed', { body: { full: true } });
  const [reply] = (await page()).data[0]!.choices;
  // The page now shows the new branch. Its copy can't grow any more, so it is marked as
  // interrupted instead of streaming.
  expect(reply).toMatchObject({ content: expect.stringMatching(/./), finishReason: 'interrupted' });
  let done = reply;
  // Waits until usage is recorded for this id, so that the last check runs after the writing has
  // ended.
  while (!done?.llmUsages) done = (await request<MessageChoice>(`message-choices/${reply!._id}`)).data;
  expect((await page()).data[0]!.choices[0]).toMatchObject({ streaming: false });
});

it('shows a chat to its player only', async () => {
  const { chatPath } = await play();
  // A second guest, whose `request` is used with the first guest's path. Reading and writing must
  // both be refused.
  const { request } = await play();
  expect((await request(chatPath)).status).toBe(403);
  expect((await request(`${chatPath}/messages`, 'POST', { type: 'normal', content: 'Hi' })).status).toBe(403);
});

it('lists chats with their last message, and branches with their number of messages', async () => {
  const { request, chat, chatPath, say, hear } = await play();
  const { data: saved } = await say('I knock twice.');
  const list = async (term = '') =>
    (await request<{ data: ChatInfo[]; totalCount: number }>(`chats?page=1&pageSize=10&searchTerm=${term}`)).data;
  const [row] = (await list()).data;
  // The empty assistant message after it is newer, but has no text to show, so the player's
  // message counts as the last one.
  expect([row!._id, textOf(row!.latestMessage!)]).toEqual([chat._id, 'I knock twice.']);
  expect((await list('no such story')).totalCount).toBe(0);
  await hear(saved[1]!._id);
  await request(`${chatPath}/branch`, 'POST', { _messageId: saved[0]!._id, name: 'Twice' });
  const { data } = await request<{ data: ChatHistory[] }>(
    `${chatPath}/histories?sortBy=createdAt&sortOrder=desc&period=all`,
  );
  // The newest branch comes first. It was made at the player's message and has 2 messages, while
  // the first branch also has the reply and so has 3. The first branch was never named.
  expect(data.data.map(({ name, chatSnapshot }) => [name, chatSnapshot?.messageCount])).toEqual([
    ['Twice', 2],
    [undefined, 3],
  ]);
});

it('archives and restores a branch, and deletes the chat together with its last branch', async () => {
  const { request, chat, chatPath, say } = await play();
  const { data: saved } = await say('Left.');
  await request(`${chatPath}/branch`, 'POST', { _messageId: saved[0]!._id, name: 'Left' });
  const first = `${chatPath}/histories/${chat._chatHistoryId}`;
  const status = async () => (await request<ChatHistory>(`${first}/status`)).data.archiveStatus;
  // Archiving and restoring answer with the state in progress; the next status request must
  // already find the work done.
  expect((await request<ChatHistory>(`${first}/archive`, 'POST')).data.archiveStatus).toBe('archiving');
  expect(await status()).toBe('archived');
  expect((await request<ChatHistory>(`${first}/restore`, 'POST')).data.archiveStatus).toBe('restoring');
  expect(await status()).toBe('hot');

  // Creating “Left” made it the current branch, so this deletes the other one and the chat stays.
  await request(first, 'DELETE');
  const { history } = (await request<ChatInfo>(chatPath)).data;
  expect(history?.name).toBe('Left');
  // No branch is left after this one, so the answer tells the client that the chat is gone too.
  expect((await request(`${chatPath}/histories/${history?._id}`, 'DELETE')).data).toEqual({ chatDeleted: true });
  expect((await request(chatPath)).status).toBe(404);
});
