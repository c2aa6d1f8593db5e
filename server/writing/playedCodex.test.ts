/*
 * Checks what players can see and edit of a story's codex while they play. One test server talks
 * to a scripted language model, so a test decides when the storyteller reads or rewrites an entry.
 * Ada usually owns the story and Bo plays it, which keeps the author's view and the player's view
 * apart. The tests cover locked, hidden and writable entries, characters inside entries, and the
 * size of the answer.
 */
import type { ChatCodexEntry } from '@/types/functions';
import { startTestLanguageModel, type TestModel } from '../../models/remote/testModel';
import { startTestServer, type TestServer, type TestUser } from '../testing';

let server: TestServer;
let model: TestModel;
let ada: TestUser;
let bo: TestUser;
// The model has to start first, because the server is configured with its url.
beforeAll(async () => {
  model = await startTestLanguageModel();
  server = await startTestServer({ storyteller: { url: model.url } });
  ada = await server.member('ada');
  bo = await server.member('bo');
});
afterAll(() => Promise.all([server.close(), model.close()]));

const call = async (who: TestUser, path: string, body?: object, method?: 'PUT') => {
  const answer = await server.call(path, { token: who.token, body, method });
  return { ...answer, data: answer.body?.data };
};

/**
 * The words "All of" occur only in the content, not in the title or description, so a search for
 * them shows whether content has leaked into an answer.
 */
const entry = (title: string, flags: object = {}) => ({
  title,
  description: `About ${title}`,
  ...flags,
  assets: [{ type: 'text', content: `All of ${title}, for {{user}}.` }],
});

it('shows players the codex entries that the storyteller has read, and lets them edit writable ones', async () => {
  const story = {
    title: 'Lore',
    visibility: 'unlisted',
    toolSettings: [{ toolId: 'codex', mode: 'required', instruction: null }],
    functionsMode: 'required',
    codex: [
      entry('Water', { unlockable: true }),
      entry('Truth', { hidden: true }),
      entry('Mill'),
      entry('Log', { writable: true }),
    ],
  };
  const { data: storyline } = await call(ada, 'storylines', story);
  const { data: chat } = await call(bo, 'chats', { _storylineId: storyline._id });
  const path = `chats/${chat._id}`;
  await call(bo, `${path}/start`, { personaName: 'Bo', firstMessage: 'It begins.' });
  const entries = async (): Promise<ChatCodexEntry[]> => (await call(bo, `${path}/codex`)).data.entries;
  // Sends a message, waits for the storyteller's reply, and returns tell so that the test can have
  // the same reply generated again.
  const say = async (content: string) => {
    const [, reply] = (await call(bo, `${path}/messages`, { type: 'normal', content })).data;
    const stream = `${path}/messages/${reply._id}/stream/start`;
    // Reading the body as text waits until the stream has ended, so later checks see the finished
    // reply.
    const tell = async (mode: string) => (await server.send(stream, { token: bo.token, body: { mode } })).text();
    await tell('normal');
    return tell;
  };

  const [water, truth, mill, log] = await entries();
  // The placeholder slug is the entry's position in the codex, here 0, because the real slug would
  // reveal the title.
  expect(water).toMatchObject({ slug: '?0', locked: true, title: '' });
  expect(truth).toMatchObject({ title: 'Truth', hidden: true });
  expect(mill).toMatchObject({ description: 'About Mill', unlocked: false });
  // A writable entry is open before the storyteller has read it, and the placeholder in its text
  // has become the persona name Bo.
  expect(log).toMatchObject({ content: 'All of Log, for Bo.', unlocked: true, writable: true });
  expect(JSON.stringify([water, truth, mill])).not.toContain('All of');
  // The story itself mustn't give away the content either, or the locks in the chat would be
  // pointless.
  expect(JSON.stringify((await call(bo, `storylines/${storyline._id}`)).data)).not.toContain('All of');

  // The model first asks to read the entry and then answers. That reading is what unlocks Water
  // for the player.
  model.next({ call: [['read_codex', { slugs: ['water'] }]] }, { say: 'It is wet.' });
  const tell = await say('I drink.');
  expect((await entries())[0]).toMatchObject({ title: 'Water', content: 'All of Water, for Bo.', unlocked: true });

  const write = (slug: string, content: string, who = bo) => call(who, `${path}/codex/${slug}`, { content }, 'PUT');
  // Mill is not writable, the second slug doesn't exist, and Ada wrote the story but doesn't own
  // this chat.
  expect((await write('mill', 'Mine.')).status).toBe(403);
  expect((await write('nothing', 'Mine.')).status).toBe(404);
  expect((await write('log', 'Mine.', ada)).status).toBe(403);
  // The token count belongs to the trimmed text, "Day one.", which is also what gets stored.
  expect((await write('log', ' Day one. ')).data).toEqual({ tokens: 3 });
  // The player's text is kept when the reply before it is regenerated.
  model.next({ say: 'It is cold.' });
  await tell('retry');
  expect((await entries())[3]).toMatchObject({ content: 'Day one.' });
  // The last request to the model must contain the player's text, so the edit reaches the
  // storyteller and not just the codex page.
  expect(JSON.stringify(model.asked.at(-1))).toContain('Day one.');

  const edits = [{ oldText: 'one', newText: 'two' }];
  // The storyteller's edit works on the player's version: "one" is replaced in "Day one.", which
  // gives "Day two.".
  model.next({ call: [['update_codex', { slug: 'log', edits }]] }, { say: 'Night falls.' });
  await say('I sleep.');
  expect((await entries())[3]).toMatchObject({ content: 'Day two.' });
  // A write that names a branch other than the chat's current one is refused with a conflict.
  const other = await call(bo, `${path}/codex/log?branch=another`, { content: 'Mine.' }, 'PUT');
  expect(other.status).toBe(409);
});

it('hides the titles of hidden codex entries from players of a secret story', async () => {
  const story = {
    title: 'Whodunit',
    visibility: 'unlisted',
    secretMode: true,
    toolSettings: [{ toolId: 'codex', mode: 'required', instruction: null }],
    functionsMode: 'required',
    codex: [entry('The mayor is the wolf', { hidden: true })],
  };
  const { data: storyline } = await call(ada, 'storylines', story);
  const seenBy = async (who: TestUser) => {
    const { data: chat } = await call(who, 'chats', { _storylineId: storyline._id });
    return JSON.stringify((await call(who, `chats/${chat._id}/codex`)).data.entries);
  };
  // The player still learns that a hidden entry exists. The pattern for the title also covers the
  // slug, which is made from the title.
  expect(await seenBy(bo)).toMatch(/"hidden":true/);
  expect(await seenBy(bo)).not.toMatch(/mayor/i);
  expect(await seenBy(ada)).toContain('The mayor is the wolf');
});

// While the character is accessible, the codex shows its current name. Once it is private, the
// copy saved with the story takes over, so the name returns to Odile and neither Odette nor the
// private name appears.
it('shows the codex copy of another user’s character after the original has become private', async () => {
  const open = { name: 'Odile', description: 'A ferrywoman.', visibility: 'unlisted' };
  const { data: odile } = await call(ada, 'characters', open);
  const assets = [
    { type: 'text', content: 'Odile has a boat.' },
    { type: 'character', _characterId: odile._id },
  ];
  const codex = [{ title: 'Ferry', writable: true, assets }];
  const { data: story } = await call(bo, 'storylines', { title: 'His', firstMessages: ['Hi.'], codex });
  const { data: chat } = await call(bo, 'chats', { _storylineId: story._id });
  const names = async () =>
    (await call(bo, `chats/${chat._id}/codex`)).data.entries[0].characters.map(({ name }: { name: string }) => name);
  expect(await names()).toEqual(['Odile']);
  await call(ada, 'characters', { _id: odile._id, name: 'Odette' });
  expect(await names()).toEqual(['Odette']);
  await call(ada, 'characters', { _id: odile._id, name: 'My diary', visibility: 'private' });
  expect(await names()).toEqual(['Odile']);
});

it('limits the size of a codex that repeats a long player name many times', async () => {
  // Each entry has 4,000 placeholders. With a name of 100 characters, 20 entries would grow to
  // 4,000 × 100 × 20 = 8,000,000 characters without a limit.
  const assets = [{ type: 'text', content: '{{user}}'.repeat(4000) }];
  // Writable entries are unlocked from the start, so their full content is part of the answer that
  // is measured.
  const codex = Array.from({ length: 20 }, (_, i) => ({ title: `Page ${i}`, writable: true, assets }));
  const { data: story } = await call(bo, 'storylines', { title: 'Names', firstMessages: ['Hi.'], codex });
  const { data: chat } = await call(bo, 'chats', { _storylineId: story._id });
  await call(bo, `chats/${chat._id}/start`, { personaName: 'N'.repeat(100) });
  const { data } = await call(bo, `chats/${chat._id}/codex`);
  expect(data.entries[0].content).toContain('NNN');
  expect(JSON.stringify(data).length).toBeLessThan(500_000);
});
