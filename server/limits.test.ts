/*
 * Checks that one user's heavy work doesn't hold up others. While the work runs, a second user
 * keeps asking for a small answer, and the slowest of these calls is what counts. The picture test
 * also checks the order in which two users' pictures are finished.
 */
import { openTestServer } from './testing';

const server = openTestServer();
const MB = 1024 * 1024;

/**
 * Calls follow one another until the work ends, so a server that is blocked for a while shows up
 * as one long call.
 */
async function measureSlowestCallMs(work: Promise<unknown>) {
  const { token } = await server.member(`Reader${Math.random().toString(36).slice(2, 8)}`);
  let slowest = 0;
  let isOver = false;
  const over = work.finally(() => {
    isOver = true;
  });
  while (!isOver) {
    const before = performance.now();
    expect((await server.call('auth/profile', { token })).status).toBe(200);
    slowest = Math.max(slowest, performance.now() - before);
  }
  // The promise from finally also rejects when the work fails, so a failed upload or order fails
  // the test here.
  await over;
  return slowest;
}

function painting() {
  const ready: string[] = [];
  const order = async (token: string, who: string, prompt: string) => {
    const [{ _id }] = (await server.call('image-generation/models?actions=generate', { token })).body.data;
    const body = { _imageGenModelId: _id, prompt };
    const answer = await server.send('image-generation/generate', { token, body });
    expect(await answer.text()).toContain('"complete"');
    ready.push(who);
  };
  return { ready, order };
}

it.each<[string, (token: string) => Promise<unknown>]>([
  [
    'a hundred long texts',
    async token => {
      // Each plot has 18 × 5500 = 99,000 characters, so the hundred requests carry nearly ten
      // million.
      const body = { title: 'Long', firstMessages: ['Hi.'], plot: 'All that happens. '.repeat(5500) };
      const sent = Array.from({ length: 100 }, () => server.call('storylines', { token, body }));
      expect(new Set((await Promise.all(sent)).map(({ status }) => status))).toEqual(new Set([200]));
    },
  ],
  [
    'a large upload',
    async token => {
      const file = { uploadType: 'gallery', fileName: 'song.mp3', fileType: 'audio/mpeg', fileSize: 40 * MB };
      const { signedUrl } = (await server.call('upload/signed-url', { token, body: file })).body.data;
      expect((await fetch(signedUrl, { method: 'PUT', body: Buffer.alloc(40 * MB) })).status).toBe(200);
    },
  ],
])('answers other users within a second while one user sends %s', async (what, send) => {
  const { token } = await server.member(`Sender${what.length}`);
  expect(await measureSlowestCallMs(send(token))).toBeLessThan(1000);
});

it('draws one user’s picture without waiting for a hundred ordered by another user', async () => {
  // Images that are still queued fail when the server stops, and log errors.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const { ready, order } = painting();
  const [ada, bo] = [await server.member('ada'), await server.member('bo')];
  const hundred = Array.from({ length: 100 }, (_, n) =>
    order(ada.token, 'ada', `A boat with ${n} oars`).catch(() => {}),
  );
  // One picture must be finished first, so that the queue is already being worked on when bo
  // orders.
  while (!ready.length) await Promise.race(hundred);
  const before = ready.length;
  const drawn = order(bo.token, 'bo', 'A red kite');
  expect(await measureSlowestCallMs(drawn)).toBeLessThan(1000);
  // Counts the pictures finished between bo's order and bo's own. With 3 ready before and bo at
  // index 5, two came in between, which is the limit. bo is in the list by now, because the
  // measurement awaits the order.
  expect(ready.indexOf('bo') - before).toBeLessThanOrEqual(2);
});
