/*
 * Checks through the API how a reply is turned into manga pages and video clips, and what that
 * costs when things go well, fail or get interrupted. The function opening prepares a user with a
 * started chat and returns helpers bound to that user and reply. Manga is read from a stream of
 * frames, while videos are made in the background and polled. Most tests share one server, so
 * those that slow it down through /control/speed set it back to full speed before they end.
 */
import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import type { MangaPage, MangaScene, MessageChoice, VideoScene } from '@/types/message';
import { createSampleId } from '../../world/ids';
import { startTestServer, type TestServer } from '../testing';

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());

/**
 * Short enough for one manga page and one video clip, with one speaking character.
 */
const SHORT = '“Hullo,” says Finn.';

/**
 * Signs up a new user, begins a chat and picks the first choice of its first message as the reply
 * to illustrate. If content is given, it replaces the text of that reply.
 */
async function opening(at = server, content?: string, isGuest = false) {
  // A random name keeps users apart on the shared server, so one test's charges don't show in
  // another's balance.
  const name = `maker${Math.random().toString(36).slice(2, 8)}`;
  const token = isGuest ? await at.guest() : (await at.member(name)).token;
  // Returns just the data and drops the status, so tests that expect a certain status call the
  // server directly.
  const request = async (path: string, method: 'GET' | 'POST' | 'PUT' | 'DELETE' = 'GET', body?: object) =>
    (await at.call(path, { method, body, token })).body.data;
  const chat = await request('chats', 'POST', { _storylineId: createSampleId('storyline', 'ferrywoman') });
  await request(`chats/${chat._id}/start`, 'POST', { personaName: 'Mira' });
  const [message] = (await request(`chats/${chat._id}/messages`)).data;
  const reply = `chats/${chat._id}/messages/${message._id}/choices/${message.choices[0]._id}`;
  if (content) await request(reply, 'PUT', { content });
  // Polls until the scene is no longer generating, whether it completed or failed. It has no limit
  // of its own; a scene that gets stuck runs into the test's timeout.
  const makeVideo = async (sceneId: string) => {
    for (;;) {
      const scene: VideoScene = await request(`chats/${chat._id}/video-scenes/${sceneId}`);
      if (scene.status !== 'generating') return scene;
      await sleep(100);
    }
  };
  const frames = async (path: string) => {
    const answer = await at.send(`${reply}/${path}`, { method: 'POST', token });
    // The text is complete only when the stream ends, so frames resolves after the drawing is
    // over. The dot doesn't match line breaks, so each match is the JSON of one data line.
    return ((await answer.text()).match(/(?<=data: )\{.*\}/g) ?? []).map(frame => JSON.parse(frame));
  };
  // Reads the reply as it is stored now, which shows whether results were saved and not just
  // streamed.
  const kept = (): Promise<MessageChoice> => request(`message-choices/${message.choices[0]._id}`);
  return { token, request, chatPath: `chats/${chat._id}`, reply, frames, kept, makeVideo };
}

it('draws a reply as manga, page by page', async () => {
  // Splits after each full stop and space, which turns the five sentences into five paragraphs.
  const five = 'The river waits. The fog. The steps. A bell. The lantern.'.split(/(?<=\.) /).join('\n\n');
  const { request, chatPath, frames, kept } = await opening(server, five);
  const told = await frames('generate-manga');
  expect(told.at(-1)).toMatchObject({ status: 'completed' });
  const [scene] = (await kept()).mangaScenes as MangaScene[];
  expect(scene!.pages).toHaveLength(2);
  expect(await request(`${chatPath}/manga-scenes/${scene!._id}`)).toEqual(scene);
  // Fetches the second page, to show that pages after the first are stored too.
  const picture = await fetch(scene!.pages![1]!.mediaSnapshot!.url!);
  expect([picture.status, picture.headers.get('content-type')]).toEqual([200, 'image/webp']);
});

it('generates a video of a reply in the background, with its characters and a thumbnail', async () => {
  const { request, reply, makeVideo } = await opening(server, SHORT);
  const scene: VideoScene = await request(`${reply}/generate-video-scene`, 'POST', {});
  // The request answers before the clip exists: its beat is still queued, and makeVideo waits for
  // the rest.
  expect(scene).toMatchObject({ status: 'generating', beats: [{ status: 'queued', characters: [{ name: 'Finn' }] }] });
  const { mediaSnapshot } = (await makeVideo(scene._id)).beats![0]!;
  const clip = await fetch(mediaSnapshot!.url!);
  expect(clip.headers.get('content-type')).toBe('video/webm');
  expect((await fetch(mediaSnapshot!.thumbnailUrl!)).status).toBe(200);
});

it('generates at most five videos of a reply at once, and doesn’t repeat an identical request', async () => {
  const { token, reply, kept, makeVideo } = await opening(server, SHORT);
  // Array.from passes the index as n, so the seven requests ask for “Take 0.” to “Take 6.” and
  // none repeats another.
  const video = (_: unknown, n: number) =>
    server.call(`${reply}/generate-video-scene`, { method: 'POST', token, body: { instruction: `Take ${n}.` } });
  // Held work can't finish, so the first five videos still count as running when the others
  // arrive.
  await server.call('/control/speed', { body: { full: false, held: true } });
  const all = await Promise.all(Array.from({ length: 7 }, video));
  // Sorted because it isn't certain which two of the simultaneous requests are refused.
  expect(all.map(({ status }) => status).sort()).toEqual([200, 200, 200, 200, 200, 409, 409]);
  const taken = all.findIndex(({ status }) => status === 200);
  // Repeating an accepted request gives the same scene, even though the limit has been reached.
  expect((await video(undefined, taken)).body.data._id).toBe(all[taken]!.body.data._id);
  await server.call('/control/speed', { body: { full: true } });
  // Waits for the videos that were accepted, so that none is still running when the next test
  // starts.
  for (const { _id } of (await kept()).videoScenes!) await makeVideo(_id);
});

it('regenerates a video clip with another prompt, and restores the previous clip', async () => {
  const { request, reply, makeVideo } = await opening(server, SHORT);
  const { _id }: VideoScene = await request(`${reply}/generate-video-scene`, 'POST', {});
  const first = (await makeVideo(_id)).beats![0]!;
  // Beats are numbered from 1 in the path, so this is beats[0]; historyIndex below counts from 0.
  const beat = `${reply}/video-scenes/${_id}/beats/1`;
  const asked = await request(`${beat}/edit`, 'POST', { prompt: 'Finn laughs: “Snow!”' });
  expect(asked).toMatchObject({ status: 'generating', beats: [{ status: 'queued' }] });
  const again = await makeVideo(_id);
  // The new clip is charged in addition to the first one, whose usage stays on record.
  expect(again.videoGenUsages).toHaveLength(2);
  expect(again.beats![0]!.genInput!.prompt).toContain('[Finn, laugh] “Snow!”');
  // The history holds the old clip and then the current one, so index 0 brings back the first.
  expect(again.beats![0]!.editHistory).toMatchObject([
    { _mediaId: first._mediaId },
    { _mediaId: again.beats![0]!._mediaId },
  ]);
  await request(`${beat}/revert`, 'POST', { historyIndex: 0 });
  expect((await makeVideo(_id)).beats![0]).toMatchObject({ _mediaId: first._mediaId, status: 'completed' });
});

it('generates clips until the credit runs out, or only plans them if automatic generation is off', async () => {
  // The second paragraph repeats a sentence of 40 characters, with its space, six times. These 240
  // characters of speech make the reply long enough for two clips.
  const long = `${SHORT}\n\n“${'I have been over eleven thousand times. '.repeat(6)}” says Finn.`;
  const { request, reply, chatPath, makeVideo } = await opening(server, long, true);
  const video = (): Promise<VideoScene> => request(`${reply}/generate-video-scene`, 'POST', {});
  // Sends the current settings along with the changed ones.
  const change = async (settings: object) =>
    request(chatPath, 'PUT', { settings: { ...(await request(chatPath)).settings, ...settings } });

  await change({ videoSceneAutoGenerateBeats: false });
  const planned = await video();
  // A scene that is only planned counts as completed although both clips are pending, and it has
  // no usage because nothing was generated.
  expect(planned).toMatchObject({ status: 'completed', beats: [{ status: 'pending' }, { status: 'pending' }] });
  expect(planned.videoGenUsages).toBeUndefined();

  // A guest's credit is enough for one of the two clips.
  await change({ videoSceneAutoGenerateBeats: true, videoSceneResolution: '720p' });
  // Running out of credit doesn't fail the scene: the finished clip stays, and the other waits
  // with the reason noted.
  expect((await makeVideo((await video())._id)).beats).toMatchObject([
    { status: 'completed' },
    { status: 'pending', pendingReason: 'insufficient-balance' },
  ]);
});

it('charges nothing for a manga whose pages can’t be stored', async () => {
  const dataDir = mkdtempSync(join(tmpdir(), 'manga-'));
  // A plain file takes the name of the uploads folder, so the server can start but can't write
  // pages into it.
  writeFileSync(join(dataDir, 'uploads'), 'Where the pages should go.');
  const full = await startTestServer({ dataDir });
  const { request, frames, kept } = await opening(full, SHORT);
  const { availableFreeBalance } = await request('auth/profile');
  expect((await frames('generate-manga')).at(-1)).toMatchObject({ error: true });
  // The failed scene is kept with the reply, but without usages, which agrees with the unchanged
  // balance below.
  expect((await kept()).mangaScenes).toMatchObject([
    { status: 'failed', imageGenUsages: [], pages: [{ status: 'failed' }] },
  ]);
  expect(await request('auth/profile')).toMatchObject({ availableFreeBalance });
  await full.close();
});

it('charges for a manga page that stays in the user’s media although its reply was deleted meanwhile', async () => {
  const { token, request, reply } = await opening(server, SHORT);
  const { availableFreeBalance: before } = await request('auth/profile');
  // The order is essential: drawing is held back, begins, loses its reply and is then released. At
  // full speed the page could be finished before the reply is deleted.
  await server.call('/control/speed', { body: { full: false, held: true } });
  // Resolves once the answer begins, not when it ends; the rest of the stream is read after the
  // deletion.
  const drawing = await server.send(`${reply}/generate-manga`, { method: 'POST', token });
  await request(reply, 'DELETE');
  await server.call('/control/speed', { body: { full: true } });
  expect(await drawing.text()).toContain('could not be found');
  const { media } = await request('media');
  const { availableFreeBalance: after } = await request('auth/profile');
  // The stream reports an error, yet the user still has the picture, so it is paid for.
  expect([media.length, after < before]).toEqual([1, true]);
});

it('marks a video as failed and refunds it if the server stopped while it was generated', async () => {
  const dataDir = mkdtempSync(join(tmpdir(), 'film-'));
  const first = await startTestServer({ dataDir });
  const { request, chatPath, reply, token } = await opening(first, SHORT);
  const { availableFreeBalance, availablePaidBalance } = await request('auth/profile');
  // Slowed down so that the video is still being generated when the server closes. This server is
  // the test's own, so the speed needn't be set back.
  await first.call('/control/speed', { body: { full: false } });
  const scene: VideoScene = await request(`${reply}/generate-video-scene`, 'POST', {});
  await first.close();

  // Opens the same data folder, where the unfinished scene is still stored as generating.
  const second = await startTestServer({ dataDir });
  // The helpers from opening are bound to the closed server, so this reads from the new one with
  // the same token.
  const read = async (path: string) => (await second.call(path, { token })).body.data;
  expect(await read(`${chatPath}/video-scenes/${scene._id}`)).toMatchObject({
    status: 'failed',
    videoGenUsages: [],
    beats: [{ status: 'failed', error: expect.any(String) }],
  });
  expect(await read('auth/profile')).toMatchObject({ availableFreeBalance, availablePaidBalance });
  await second.close();
});

it('redraws a manga page with a new prompt for one charge, and restores the previous version', async () => {
  const { request, reply, chatPath, frames, kept } = await opening(server, SHORT);
  await frames('generate-manga');
  const [scene] = (await kept()).mangaScenes!;
  const page = async (): Promise<MangaPage> => (await request(`${chatPath}/manga-scenes/${scene!._id}`)).pages[0];
  const first = await page();
  const cost = async () => (await request('auth/profile')).availableFreeBalance;
  const before = await cost();
  const way = `${reply}/manga-scenes/${scene!._id}/pages/1`;
  // Sends the same request twice at once; the checks below expect one new version and one charge.
  await Promise.all(
    [1, 2].map(() => request(`${way}/regenerate`, 'POST', { prompt: '“Snow!” says Finn.', images: [] })),
  );
  const second = await page();
  expect(second).toMatchObject({ status: 'completed', genInput: { prompt: '“Snow!” says Finn.', images: [] } });
  // Two entries, not three: the original page and a single redrawn one.
  expect(second.editHistory!.map(({ _mediaId }) => _mediaId)).toEqual([first._mediaId, second._mediaId]);
  // Compared to eight decimals, because subtracting balances can leave a tiny rounding difference.
  expect(before - (await cost())).toBeCloseTo(second.mediaSnapshot!.imageGenUsageSnapshot!.totalCost!, 8);
  await request(`${way}/revert`, 'POST', { historyIndex: 0 });
  // Going back restores the prompt and the input along with the picture.
  expect(await page()).toMatchObject({ _mediaId: first._mediaId, genInput: first.genInput, prompt: first.prompt });
});

it('rejects redrawing a manga page while its scene is still being drawn', async () => {
  const { reply, token, frames, kept } = await opening(server, SHORT);
  await server.call('/control/speed', { body: { full: false } });
  // Not awaited, because the page has to be redrawn while this is still running.
  const drawing = frames('generate-manga');
  let scene: MangaScene | undefined;
  // The scene is saved with the reply before its pages are finished, so polling finds its id in
  // time.
  while (!scene) [scene] = (await kept()).mangaScenes ?? [];
  const chatPath = `${reply}/manga-scenes/${scene._id}/pages/1/regenerate`;
  expect((await server.call(chatPath, { method: 'POST', body: {}, token })).status).toBe(409);
  await server.call('/control/speed', { body: { full: true } });
  // The drawing still completes, so the rejected request didn't disturb it.
  expect((await drawing).at(-1)).toMatchObject({ status: 'completed' });
});
