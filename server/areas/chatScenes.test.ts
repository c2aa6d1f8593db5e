/*
 * Stages replies as manga and film on a running test server, and checks what is kept, what is paid
 * and what becomes of work that fails or is cut short. Most tests share one server, and opening
 * gives each a fresh member with a chat of its own. Those that need a broken or restarted server
 * start theirs on a data directory of their own and close it themselves.
 */
import { mkdtempSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { MangaPage, MangaScene, MessageChoice, VideoScene } from '@/types/message';
import { startTestServer, type TestServer } from '../kit/testing';
import { idOf } from '../world/ids';

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());

/** The opening of a story, to be staged. */
async function opening(at = server) {
  // A random name keeps the members of tests on the same server apart, and with them their
  // balances and chats.
  const { token } = await at.member(`maker${Math.random().toString(36).slice(2, 8)}`);
  const ask = async (path: string, method: 'GET' | 'POST' | 'PUT' = 'GET', body?: object) =>
    (await at.call(path, { method, body, token })).body.data;
  const chat = await ask('chats', 'POST', { _storylineId: idOf('storyline', 'ferrywoman') });
  await ask(`chats/${chat._id}/start`, 'POST', { personaName: 'Mira' });
  const [message] = (await ask(`chats/${chat._id}/messages`)).data;
  const reply = `chats/${chat._id}/messages/${message._id}/choices/${message.choices[0]._id}`;
  // Waits for the stream to end and then parses its data lines, one object per line. When it
  // returns, the work is over, and at(-1) is its outcome. An answer without frames gives an empty
  // list.
  const frames = async (path: string) => {
    const answer = await at.send(`${reply}/${path}`, { method: 'POST', token });
    return ((await answer.text()).match(/(?<=data: )\{.*\}/g) ?? []).map(frame => JSON.parse(frame));
  };
  // Reads the reply anew on each call, so it shows what was stored and not what was streamed.
  const kept = (): Promise<MessageChoice> => ask(`message-choices/${message.choices[0]._id}`);
  return { token, ask, road: `chats/${chat._id}`, reply, frames, kept };
}

it('draws a reply as manga, page by page', async () => {
  const { ask, road, frames, kept } = await opening();
  const told = await frames('generate-manga');
  expect(told.at(-1)).toMatchObject({ status: 'completed' });
  const [scene] = (await kept()).mangaScenes as MangaScene[];
  expect(scene!.pages).toHaveLength(2);
  expect(await ask(`${road}/manga-scenes/${scene!._id}`)).toEqual(scene);
  // Fetches the second page itself, since a url in the scene does not prove that there is a
  // picture behind it.
  const picture = await fetch(scene!.pages![1]!.mediaSnapshot!.url!);
  expect([picture.status, picture.headers.get('content-type')]).toEqual([200, 'image/webp']);
  // Two pages are drawn; a busy machine takes its time over them.
}, 30_000);

it('films a reply while nobody waits', async () => {
  const { ask, road, reply } = await opening();
  // The answer comes while the film is still being made, and no stream is held open for it.
  const scene: VideoScene = await ask(`${reply}/generate-video-scene`, 'POST', {});
  expect(scene.status).toBe('generating');
  let now = scene;
  // Asks again without a pause. A film that never ended would run into the time limit of the test.
  while (now.status === 'generating') now = await ask(`${road}/video-scenes/${scene._id}`);
  expect(now.beats![0]!.mediaSnapshot?.url).toContain('.mp4');
});

it('films a beat again for its price, and goes back to the former clip', async () => {
  const { ask, road, reply } = await opening();
  const { _id }: VideoScene = await ask(`${reply}/generate-video-scene`, 'POST', {});
  // Asks at least once and goes on until the scene is no longer generating, whether it was
  // completed or failed.
  const finished = async () => {
    let scene: VideoScene;
    do scene = await ask(`${road}/video-scenes/${_id}`);
    while (scene.status === 'generating');
    return scene;
  };
  const first = (await finished()).beats![0]!;
  // Beats are counted from 1 in the path: beats/1 is beats[0] in the scene.
  const beat = `${reply}/video-scenes/${_id}/beats/1`;
  expect(await ask(`${beat}/regenerate`, 'POST', {})).toMatchObject({
    status: 'generating',
    beats: [{ status: 'queued' }],
  });
  const again = await finished();
  // One usage for the first film and one for the second, so both clips were paid.
  expect(again.videoGenUsages).toHaveLength(2);
  expect(again.beats![0]!._mediaId).not.toBe(first._mediaId);
  expect(again.beats![0]!.editHistory).toMatchObject([
    { _mediaId: first._mediaId },
    { _mediaId: again.beats![0]!._mediaId },
  ]);
  // The history counts from 0, unlike the path, so this is the clip that was made first.
  await ask(`${beat}/revert`, 'POST', { historyIndex: 0 });
  expect((await finished()).beats![0]).toMatchObject({ _mediaId: first._mediaId, status: 'completed' });
});

it('gives up a manga that cannot be kept, and takes nothing for it', async () => {
  const dataDir = mkdtempSync(join(tmpdir(), 'manga-'));
  // A file stands where the server needs a directory for its uploads, so storing a page fails.
  writeFileSync(join(dataDir, 'uploads'), 'Where the pages should go.');
  const full = await startTestServer({ dataDir });
  const { ask, frames, kept } = await opening(full);
  // Read after the chat was opened, so that only the manga could change it.
  const { availableFreeBalance } = await ask('auth/profile');
  expect((await frames('generate-manga')).at(-1)).toMatchObject({ error: true });
  // The empty object matches any second page: there must be two, but only the state of the first
  // is checked.
  expect((await kept()).mangaScenes).toMatchObject([{ status: 'failed', pages: [{ status: 'failed' }, {}] }]);
  expect(await ask('auth/profile')).toMatchObject({ availableFreeBalance });
  await full.close();
});

it('gives up a film that was being made when the server ended, and gives back its price', async () => {
  // Both servers below work on this directory, which is how the second one finds what the first
  // left behind.
  const dataDir = mkdtempSync(join(tmpdir(), 'film-'));
  const first = await startTestServer({ dataDir });
  const { ask, road, reply, token } = await opening(first);
  const { availableFreeBalance, availablePaidBalance } = await ask('auth/profile');
  // Without full speed the film is still being made when the server closes.
  await first.call('/control/speed', { body: { full: false } });
  const scene: VideoScene = await ask(`${reply}/generate-video-scene`, 'POST', {});
  await first.close();

  const second = await startTestServer({ dataDir });
  // Uses the token that the first server gave out, so the sign-in must outlive the restart as
  // well.
  const read = async (path: string) => (await second.call(path, { token })).body.data;
  expect(await read(`${road}/video-scenes/${scene._id}`)).toMatchObject({
    status: 'failed',
    beats: [{ status: 'failed', error: expect.any(String) }],
  });
  // Both balances are compared, as the price may have come from either.
  expect(await read('auth/profile')).toMatchObject({ availableFreeBalance, availablePaidBalance });
  await second.close();
});

it('draws a page anew for its price, with other words, and puts the first one back', async () => {
  const { ask, reply, road, frames, kept } = await opening();
  await frames('generate-manga');
  const [scene] = (await kept()).mangaScenes!;
  const page = async (): Promise<MangaPage> => (await ask(`${road}/manga-scenes/${scene!._id}`)).pages[0];
  const first = await page();
  // Returns what is left of the free balance and not a price. What was spent is therefore the
  // earlier reading less the later one.
  const cost = async () => (await ask('auth/profile')).availableFreeBalance;
  const before = await cost();
  const way = `${reply}/manga-scenes/${scene!._id}/pages/1`;
  // Asked for twice at once, it is drawn and paid once.
  await Promise.all([1, 2].map(() => ask(`${way}/regenerate`, 'POST', { prompt: '“Snow!” says Finn.', images: [] })));
  const second = await page();
  expect(second).toMatchObject({ status: 'completed', genInput: { prompt: '“Snow!” says Finn.', images: [] } });
  // Two entries, although two requests were sent: the first page and a single new one.
  expect(second.editHistory!.map(({ _mediaId }) => _mediaId)).toEqual([first._mediaId, second._mediaId]);
  // Compared to eight decimals, since the difference of two balances is seldom exact in floating
  // point.
  expect(before - (await cost())).toBeCloseTo(second.mediaSnapshot!.imageGenUsageSnapshot!.totalCost!, 8);
  await ask(`${way}/revert`, 'POST', { historyIndex: 0 });
  // Going back restores the words and the input of the first page along with its picture.
  expect(await page()).toMatchObject({ _mediaId: first._mediaId, genInput: first.genInput, prompt: first.prompt });
}, 30_000);

it('draws no page anew while its scene is being drawn, which would write over it', async () => {
  const { reply, token, frames, kept } = await opening();
  // Slows the server down, so that the manga is still being drawn when the page is asked for.
  await server.call('/control/speed', { body: { full: false } });
  // Not awaited yet, because the conflict exists only while this stream runs.
  const drawing = frames('generate-manga');
  let scene: MangaScene | undefined;
  // The scene appears in the reply while it is being drawn, and its id is needed for the path.
  while (!scene) [scene] = (await kept()).mangaScenes ?? [];
  const road = `${reply}/manga-scenes/${scene._id}/pages/1/regenerate`;
  expect((await server.call(road, { method: 'POST', body: {}, token })).status).toBe(409);
  // Lets the drawing finish quickly and gives the shared server its speed back. The last check
  // shows that the refused request did the drawing no harm.
  await server.call('/control/speed', { body: { full: true } });
  expect((await drawing).at(-1)).toMatchObject({ status: 'completed' });
}, 30_000);
