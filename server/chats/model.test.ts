/*
 * Plays stories on a test server whose storyteller is a scripted language model, then checks what
 * the server stored, streamed and asked of that model. Each test calls begin for a guest with a
 * started chat of their own, queues the model's answers with model.next and acts through the
 * helpers it got back. Server, model and log are shared by the tests, so answers have to be queued
 * before the request that uses them, and the last question read before another one is asked.
 */
import type { Chapter, ChatInfo } from '@/types/chat';
import type { Message } from '@/types/message';
import { startTestLanguageModel, type TestModel, type TestModelResponse } from '../../models/remote/testModel';
import { createSampleId } from '../../world/ids';
import { startTestServer, type TestServer } from '../testing';

let server: TestServer;
let model: TestModel;
const logged: string[] = [];
beforeAll(async () => {
  // The model starts first because the server needs its URL.
  model = await startTestLanguageModel();
  server = await startTestServer({ storyteller: { url: model.url, key: 'sk-hush' }, print: line => logged.push(line) });
});
afterAll(() => Promise.all([server.close(), model.close()]));

async function begin() {
  const token = await server.guest();
  const request = async <T>(path: string, body?: object, method?: 'PUT' | 'DELETE' | 'POST'): Promise<T> =>
    (await server.call(path, { token, body, method })).body?.data;
  const { _id } = await request<ChatInfo>('chats', { _storylineId: createSampleId('storyline', 'ferrywoman') });
  const path = `chats/${_id}`;
  await request(`${path}/start`, { personaName: 'Mira' });
  const enabledTools = ['stats-manager', 'codex', 'character-manager'];
  await request(path, { settings: { enabledTools } }, 'PUT');
  // The endpoint lists the newest message first. Reversed, index 0 is the opening and at(-1) the
  // latest reply, which the tests below rely on.
  const messages = async () => (await request<{ data: Message[] }>(`${path}/messages?pageSize=50`)).data.toReversed();
  // Reading the whole body waits until the stream has ended, so the reply is finished once this
  // resolves.
  const tell = async (message: Message, mode = 'normal') =>
    (await server.send(`${path}/messages/${message._id}/stream/start`, { token, body: { mode } })).text();
  return {
    token,
    request,
    path,
    messages,
    tell,
    chat: () => request<ChatInfo>(path),
    async play(content: string, ...moves: TestModelResponse[]) {
      model.next(...moves);
      // Posting answers the player's message and a reply that is still to be told; tell then has
      // the model write it. That is why play reads the messages again instead of returning this
      // reply.
      const [, reply] = await request<Message[]>(`${path}/messages`, { type: 'normal', content });
      const stream = await tell(reply!);
      return { reply: (await messages()).at(-1)!, stream };
    },
  };
}

const call = (name: string, args: object): TestModelResponse => ({ call: [[name, args]] });
const newcomer = call('create_character', { name: 'Tomas Reed', description: 'An old friend.' });
const entry = call('create_codex', { title: 'The oath', description: 'The oath', content: 'Never count aloud.' });
const lastQuestion = () =>
  model.asked
    .at(-1)!
    .messages.map(({ content }) => content)
    .join('\n');

it('undoes new characters and codex entries when the story continues without their reply', async () => {
  const { play, tell, chat, messages, request, path } = await begin();
  const names = async () => (await chat()).storyCharacters?.map(({ name }) => name);
  // Three answers for one turn: two function calls, then the text that ends the reply.
  const { reply } = await play('I call Tomas.', newcomer, entry, { say: 'He comes.' });
  expect(await names()).toEqual(['Tomas Reed']);
  await play('We go down.');
  expect(lastQuestion()).toMatch(/An old friend\.[\s\S]*Never count aloud\./);
  const [opening] = await messages();

  // Branching moves the chat to another history, so the id of this one is kept for the way back.
  const main = (await chat())._chatHistoryId;
  await request(`${path}/branch`, { _messageId: reply._id });
  expect(await names()).toEqual(['Tomas Reed']);
  await play('We go up.');
  expect(lastQuestion()).toMatch(/An old friend\.[\s\S]*Never count aloud\./);
  // The opening comes before the reply that brought Tomas in, so this branch must know neither him
  // nor the oath.
  await request(`${path}/branch`, { _messageId: opening!._id });
  expect(await names()).toEqual([]);
  await play('I go alone.');
  expect(lastQuestion()).not.toMatch(/old friend|Never count/);

  await request(path, { _chatHistoryId: main }, 'PUT');
  model.next({ say: 'Nobody comes.' });
  // A retry gives the same message another choice. The newcomers belong to the first one, so they
  // vanish here and return when choiceIndex 0 is selected again.
  await tell(reply, 'retry');
  expect(lastQuestion()).not.toMatch(/old friend|Never count/);
  expect(await names()).toEqual([]);
  await request(`${path}/messages/${reply._id}`, { choiceIndex: 0 }, 'PUT');
  expect(await names()).toEqual(['Tomas Reed']);
  await request(`${path}/messages/${reply._id}`, undefined, 'DELETE');
  expect(await names()).toEqual([]);
});

it('keeps the partial reply when the model disconnects, and the player’s message when the model fails', async () => {
  const { play, messages, tell } = await begin();
  // The connection breaks inside the word "then": the 24 characters that had arrived are kept as a
  // choice marked as interrupted.
  const { reply, stream } = await play('I wait.', { say: 'The dark listens, and then', breakAfter: 2 });
  expect(reply.choices).toMatchObject([
    { content: 'The dark listens, and th'.slice(0, 24), finishReason: 'interrupted' },
  ]);
  expect(stream).toMatch(/\[DONE\]\s*$/);
  // The error body includes the server's own model key. The player's stream may show none of this
  // text, while the log must name the cause but leave out the key.
  const silent = await play('I wait again.', { status: 500, body: 'GPU 3 at 10.0.0.7 is out of memory, sk-hush' });
  expect(silent.stream).toMatch(/"llmError":true[\s\S]*\[ERROR\]/);
  expect(silent.stream).not.toMatch(/GPU|10\.0\.0|hush/);
  expect(logged.at(-1)).toContain('GPU 3');
  expect(logged.join()).not.toContain('hush');
  const story = await messages();
  // A failure before any text leaves a reply without choices after the player's message, and the
  // same reply can be told again below.
  expect(story.slice(-2).map(({ role, choices }) => [role, choices.length])).toEqual([
    ['user', 1],
    ['assistant', 0],
  ]);
  await tell(story.at(-1)!);
  expect((await messages()).at(-1)!.choices).toMatchObject([{ finishReason: 'stop' }]);
});

it('has the model write chapters, recaps and suggestions, and stores no chapter if the model fails', async () => {
  const { request, path, chat, token } = await begin();
  // 25 messages are more than the 20 that one chapter takes.
  await server.call('/control/story', { body: { chatId: (await chat())._id, messages: 25 } });
  const summarise = async () =>
    (await server.send(`${path}/summarize/stream`, { method: 'POST', body: { chapterSize: 20 }, token })).text();
  const written = async () => (await request<{ chapters: Chapter[] }>(`${path}/chapters`)).chapters;

  model.next({ say: 'The Ferry', breakAfter: 1 });
  expect(await summarise()).toMatch(/"llmError":true/);
  expect(await written()).toEqual([]);
  // The first paragraph becomes the title and the rest the summary. The chapter's 20 messages run
  // from 0 to 19, hence messagesTo 19.
  model.next({ say: 'The Ferry\n\nMira crossed the river.' });
  expect(await summarise()).toMatch(/chapter_start[\s\S]*Mira crossed[\s\S]*\[DONE\]/);
  const [chapter] = await written();
  expect(chapter).toMatchObject({ title: 'The Ferry', summary: 'Mira crossed the river.', messagesTo: 19 });
  model.next({ say: 'The Boat\n\nMira rowed.' });
  await request(`${path}/chapters/${chapter!._id}/regenerate`, { instruction: 'Name the boat.' }, 'PUT');
  expect(lastQuestion()).toContain('Name the boat.');
  expect((await written())[0]).toMatchObject({ title: 'The Boat', summary: 'Mira rowed.' });

  model.next({ say: 'Before\n\nYou rowed.' }, { say: 'Row | I row.' }, { say: 'I row on.' });
  expect(await request(`${path}/recap`, {})).toMatchObject({ recap: 'You rowed.' });
  expect(await request(`${path}/response-options`)).toMatchObject({
    responseOptions: [{ label: 'Row', content: 'I row.' }],
  });
  expect(await request(`${path}/assist`, { mode: 'refine', text: 'i row', instruction: '' })).toMatchObject({
    text: 'I row on.',
  });
});

it('offers functions only to a model that the catalogue says can call them', async () => {
  const { play, request, path } = await begin();
  const offered = async (key: string) => {
    await request(path, { _llmId: createSampleId('llm', key) }, 'PUT');
    await play('I wait.', { say: 'The dark waits as well.' });
    // A request without a tools field counts as offering none.
    return model.asked.at(-1)!.tools?.length ?? 0;
  };
  expect(await offered('candle')).toBe(0);
  expect(await offered('wayfarer')).toBeGreaterThan(0);
});
