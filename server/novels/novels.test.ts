/*
 * Follows a chat reply on its way to a visual novel, and checks who may see the result. The helper
 * staged starts a chat, plays its first reply through the streaming route and returns the frames
 * together with the stored reply; several tests build on it. The others plant a story of their own
 * or read the sample novel. The tests of access compare the same address as seen by the owner, by
 * other members and by visitors without a token.
 */
import { SAMPLE_VISUAL_NOVEL_ID } from '@/constants/exampleNovel';
import type { VisualNovelBook } from '@/types/visualNovel';
import { createSampleId } from '../../world/ids';
import { openTestServer } from '../testing';

const server = openTestServer();
jest.setTimeout(60_000);

/**
 * Any content given replaces the text of the reply before it is played, which lets a test choose
 * its length.
 */
async function staged(content?: string) {
  // The random ending gives each call a member of its own, since several tests call this helper.
  const { token } = await server.member(`reader${Math.random().toString(36).slice(2, 8)}`);
  const request = async (path: string, method: 'GET' | 'POST' | 'PUT' = 'GET', body?: object) =>
    (await server.call(path, { method, body, token })).body.data;
  const chat = await request('chats', 'POST', { _storylineId: createSampleId('storyline', 'ferrywoman') });
  await request(`chats/${chat._id}/start`, 'POST', { personaName: 'Mira' });
  const [message] = (await request(`chats/${chat._id}/messages`)).data;
  const reply = `chats/${chat._id}/messages/${message._id}/choices/${message.choices[0]._id}`;
  if (content) await request(reply, 'PUT', { content });
  const play = async () => {
    const answer = await server.send(`${reply}/stream/visual`, { method: 'POST', token });
    // Reads the stream to its end, then takes the JSON object behind each data mark. Lines without
    // such an object are skipped.
    return ((await answer.text()).match(/(?<=data: )\{".*\}/g) ?? []).map(frame => JSON.parse(frame));
  };
  // Both requests run at the same time for the same reply, and must receive exactly the same
  // frames.
  const [frames, others] = await Promise.all([play(), play()]);
  expect(others).toEqual(frames);
  const { _chatHistoryId: id } = frames.at(-1).visualNovel;
  return { request, frames, id, kept: await request(`message-choices/${message.choices[0]._id}`) };
}

it('turns a reply into visual novel scenes with their speakers and character images', async () => {
  const { frames, kept } = await staged();
  // The first frame announces the novel before any scene is ready.
  expect(frames[0].messageChoice.visualNovels).toMatchObject([{ streaming: true, scenes: [] }]);
  const { visualNovel, messageChoice } = frames.at(-1);
  // The length of the array is compared too, so there must be exactly five scenes, in this order.
  expect(visualNovel).toMatchObject({
    streaming: false,
    scenes: [
      { characterName: 'Morwenna Hale', foregroundMediaDescription: 'Morwenna Hale' },
      { speaker: 'narrator', foregroundMediaDescription: 'The old man' },
      { speaker: 'narrator', foregroundMediaUrl: false },
      { speaker: 'narrator' },
      { characterName: 'Finn' },
    ],
  });
  // The last frame equals the stored reply, so a reader who was watching and one who comes later
  // get the same.
  expect(messageChoice).toEqual(kept);
  const figure = await fetch(visualNovel.scenes[0].foregroundMediaUrl);
  expect([figure.status, figure.headers.get('content-type')]).toEqual([200, 'image/webp']);
});

it('sends the scenes of a long reply in a few updates, not in one for each line', async () => {
  const content =
    'Morwenna looks out over the river, and counts the boats that have come back since yesterday. '.repeat(150);
  // The text has about 14,000 characters, enough for well over the 50 scenes asked for below.
  const { frames } = await staged(content);
  const { scenes } = frames.at(-1).visualNovel;
  expect(scenes.length).toBeGreaterThan(50);
  // Adds up the scenes over all frames. If each frame had one scene more than the last, 60 scenes
  // would make 1 + 2 + … + 60 = 1830, far above the limit of 60 × 12 = 720.
  const sent = frames.reduce((sum, { visualNovel }) => sum + visualNovel.scenes.length, 0);
  expect(sent).toBeLessThan(scenes.length * 12);
});

it('hides a private visual novel from others, and counts each viewer of a public one once', async () => {
  const { request, id } = await staged();
  const visit = async (token?: string) => (await server.call(`visual-novel/${id}`, { token })).body.data;
  const places = async () => (await server.call(`visual-novel/${id}/random/backgrounds?limit=5`)).body.data.data;
  // To a visitor a private novel is no error: it answers with its visibility and empty lists.
  expect([await visit(), await places()]).toEqual([{ visibility: 'private', visualNovels: [] }, []]);
  expect((await request(`visual-novel/${id}`)).visualNovels).toHaveLength(1);
  await request(`visual-novel/${id}/visibility`, 'PUT', { visualNovelVisibility: 'public' });
  const { token } = await server.member('reader');
  // Two visits without a token and one by a member, who comes again in the next expectation. These
  // four visits count as 2 viewers.
  for (const who of [undefined, undefined, token]) await visit(who);
  expect(await visit(token)).toMatchObject({
    visualNovels: [{ scenes: expect.any(Array) }],
    characters: [{ name: 'Morwenna Hale', firstMedia: { url: expect.any(String) } }, { name: 'Finn' }],
    viewCount: 2,
  });
  expect((await visit()).visualNovels[0]).not.toHaveProperty('imageGenUsages');
  // Up to five were asked for, but three come back, all from this story.
  expect(await places()).toEqual(Array(3).fill({ url: expect.stringContaining('ferrywoman') }));
  expect((await server.call('visual-novel/none')).status).toBe(404);
});

it('hides the characters and backgrounds of a visual novel from visitors when its story becomes private', async () => {
  const [author, player] = [await server.member('author'), await server.member('player')];
  const as = async (who: { token: string }, path: string, body?: object, method?: 'PUT') =>
    (await server.call(path, { token: who.token, body, method })).body.data;
  const { _id: _userId } = await as(author, 'auth/profile');
  const place = { _id: 'place', type: 'image', url: 'media://covers/ferrywoman.webp', compositionType: 'background' };
  const una = { _id: 'una', name: 'Una', cover: { url: 'media://covers/ferrywoman.webp' } };
  // The place and the character belong to the story's own record, so hiding the story can take
  // both away from the novel.
  const row = { _userId, title: 'The Mill', visibility: 'unlisted', media: [place], characterSnapshots: [una] };
  const { _id } = (await server.call('/control/records', { body: { collection: 'storylines', row } })).body;
  // The player, not the author, owns this chat and so decides whether its novel is public.
  const { _chatHistoryId: id } = await as(player, 'chats', { _storylineId: _id });
  await as(player, `visual-novel/${id}/visibility`, { visualNovelVisibility: 'public' }, 'PUT');
  const seen = async (token?: string) => {
    const { characters } = (await server.call(`visual-novel/${id}`, { token })).body.data;
    const places = (await server.call(`visual-novel/${id}/random/backgrounds`, { token })).body.data.data;
    return [characters.length, places.length];
  };
  expect(await seen()).toEqual([1, 1]);
  await as(author, 'storylines', { _id, visibility: 'private' });
  // The novel itself is still public, yet a visitor loses both the character and the place. The
  // player whose chat it is keeps them.
  expect([await seen(), await seen(player.token)]).toEqual([
    [0, 0],
    [1, 1],
  ]);
});

it('has a sample visual novel whose images and voice recordings all exist', async () => {
  const { visualNovels } = (await server.call(`visual-novel/${SAMPLE_VISUAL_NOVEL_ID}`)).body.data as VisualNovelBook;
  const scenes = visualNovels!.flatMap(chapter => chapter.scenes ?? []);
  expect(visualNovels!.length).toBeGreaterThan(3);
  const media = scenes.flatMap(one => [one.backgroundMediaUrl, one.foregroundMediaUrl, one.ttsChunkUrl]);
  const missing: unknown[] = [];
  // The set asks for each file once, and HEAD avoids loading it. False stands for a picture or
  // recording left out on purpose, while an undefined address makes fetch fail and the test with
  // it.
  for (const url of new Set(media)) if (url !== false && !(await fetch(url!, { method: 'HEAD' })).ok) missing.push(url);
  expect(missing).toEqual([]);
});
