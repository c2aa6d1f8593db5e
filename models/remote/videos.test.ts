/*
 * Tests the remote video model in two ways. Most tests call it directly through `start`, with a
 * local media server as the service and a mocked built-in model for the wishes it hands over. The
 * last test runs the whole application server twice on one data directory, to show that a job
 * survives a restart. Cleanup is collected in `open` while a test runs and is carried out after
 * it, even if the test fails.
 */
import { mkdtemp, readFile, rm, stat } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import { videoPriceInCredits } from '@/helpers/media/videoRules';
import type { MediaRecord } from '@/types/media';
import { videoModels } from '../../server/seed';
import { startTestServer, type TestServer } from '../../server/testing';
import type { VideoModel } from '../video/videoModel';
import { startTestMediaModels } from './testMedia';
import { createRemoteVideoModel } from './videos';

type Respond = NonNullable<Parameters<typeof startTestMediaModels>[0]>;
const key = 'secret-key-of-somebody';
const open: (() => Promise<unknown>)[] = [];
const log: string[] = [];
afterEach(async () => {
  // Cleanup runs in reverse order, so whatever was opened last is closed first: a video model or
  // application server stops before the media server it sends requests to, and before its data
  // directory is deleted.
  for (const close of open.splice(0).reverse()) await close();
  log.length = 0;
  // Some tests replace `AbortSignal.timeout`; without this, later tests would run with shortened
  // timeouts.
  jest.restoreAllMocks();
});

/**
 * `satisfies` checks the shape but keeps the mock types, so that tests can read `mock.lastCall`.
 */
const builtIn = { hasDrafts: true, check: jest.fn(), make: jest.fn() } satisfies VideoModel;
const request = { prompt: 'A red field', seconds: 5, width: 1286, height: 724, seed: 's' };
const picture = {
  file: `${__dirname}/../../world/media/covers/tideglass-small.webp`,
  path: 'covers/tideglass-small.webp',
};

async function start(respond?: Respond) {
  const media = await startTestMediaModels(respond);
  const video = createRemoteVideoModel(
    { url: `${media.url}/videos/`, model: 'm', key },
    line => log.push(line),
    builtIn,
    5,
  );
  open.push(media.close, async () => video.close?.());
  // A function and not a list, because the requests arrive later. The exact path leaves out
  // requests for a job's status or file.
  const begun = () => media.asked.filter(({ path }) => path === '/v1/videos').map(({ fields }) => fields);
  return { ...media, video, begun };
}

test('a generated video is returned unchanged, with its length, size and poster', async () => {
  // Every status request takes the next entry, so the model has to ask three times before the
  // video is ready.
  const states = ['queued', 'in_progress', 'completed'];
  const { video, asked, begun } = await start(({ path }) =>
    path === '/v1/videos/job-1' ? { body: { id: 'job-1', status: states.shift() } } : undefined,
  );
  const onJob = jest.fn();
  const { content, poster, ...made } = await video.make({ ...request, firstPicture: picture }, onJob);
  // The content is the path of a file that `make` leaves behind, so the test has to delete it.
  open.push(() => rm(content as string));
  // 5 seconds at 1286x724 were requested, but the result must describe the file that came back: 4
  // seconds at 360x600.
  expect(made).toEqual({ extension: 'mp4', seconds: 4, width: 360, height: 600 });
  const film = `${__dirname}/../../world/media/films/ferrywoman-small.mp4`;
  expect((await readFile(content as string)).equals(await readFile(film))).toBe(true);
  expect(await sharp(poster).metadata()).toMatchObject({ format: 'webp', width: 360, height: 600 });
  expect(onJob.mock.calls).toEqual([['job-1']]);
  // The form turns numbers into text and puts every value in a list. The first picture is a WebP
  // file but must arrive as PNG.
  expect(begun()).toEqual([
    { model: ['m'], prompt: ['A red field'], seconds: ['5'], size: ['1286x724'], input_reference: ['image/png'] },
  ]);
  expect(new Set(asked.map(one => one.key))).toEqual(new Set([`Bearer ${key}`]));
});

test.each([
  [5, '8'],
  [15, '12'],
])('if the model refuses %s seconds, this request and later requests ask for %s seconds', async (seconds, taken) => {
  const { video, begun } = await start(({ path, fields }) => {
    if (path !== '/v1/videos') return undefined;
    // `fields.seconds` is a list such as `['5']`; the template string turns it into `5` for the
    // comparison. The length is checked before the size, so the model has to get past two
    // different refusals.
    if (!['4', '8', '12'].includes(`${fields.seconds}`))
      return { status: 400, body: { error: { param: 'seconds', message: 'Invalid value' } } };
    if (`${fields.size}` !== '1280x720') return { status: 400, body: { error: { message: 'Invalid size' } } };
  });
  for (const _ of [1, 2]) {
    const { content } = await video.make({ ...request, seconds });
    open.push(() => rm(content as string));
  }
  // The last two requests are the accepted one of the first round and the one of the second round.
  // If the second round had to try again, a refused request would be among them. 5 seconds become
  // 8 although 4 is nearer, and 15 become 12, the longest length accepted.
  expect(begun().slice(-2)).toEqual(Array(2).fill(expect.objectContaining({ seconds: [taken], size: ['1280x720'] })));
});

/**
 * Replaces the reply for one exact path. Other requests get the usual answers, so a job can start
 * normally and fail at a later step.
 */
const at = (path: string, reply: ReturnType<Respond>): Respond =>
  (one => (one.path === path ? reply : undefined)) satisfies Respond;
const [JOB, CONTENT] = ['/v1/videos/job-1', '/v1/videos/job-1/content'];
test.each<[string, Respond, number, string]>([
  [
    'a prompt that moderation rejects',
    at('/v1/videos', { status: 400, body: 'moderation_blocked' }),
    422,
    'not allowed',
  ],
  [
    'a server error of the model',
    at('/v1/videos', { status: 500, body: `Key ${key} is over its limit` }),
    502,
    'has failed',
  ],
  ['a request without a response within a minute', at('/v1/videos', { isLost: true }), 502, 'too long'],
  ['a failed job', at(JOB, { body: { status: 'failed', error: { code: 'oops', message: key } } }), 502, 'has failed'],
  [
    'a job that moderation rejects',
    at(JOB, { body: { status: 'failed', error: { code: 'moderation_blocked' } } }),
    422,
    'not allowed',
  ],
  ['a job that no longer exists', at(JOB, { status: 404 }), 502, 'has failed'],
  ['a file that isn’t a video', at(CONTENT, { body: 'a page' }), 502, 'no video'],
  ['a file that is too large', at(CONTENT, { body: Buffer.alloc(201 * 1024 * 1024) }), 502, 'too large'],
])('%s causes our own error message, without the API key in the log', async (_what, respond, status, message) => {
  // The original function is kept before it is mocked; otherwise the mock would call itself
  // without end.
  const timeout = AbortSignal.timeout;
  // The case with the lost request has to wait for the timeout, so its minute is shortened to one
  // second. The other cases keep the real times.
  const speed = message === 'too long' ? 60 : 1;
  const timeoutMs = jest.spyOn(AbortSignal, 'timeout').mockImplementation(ms => timeout.call(AbortSignal, ms / speed));
  const { video } = await start(respond);
  await expect(video.make(request)).rejects.toMatchObject({ status, message: expect.stringContaining(message) });
  // The mock records the value before it is divided, so this checks the real limit of one minute
  // even in the shortened case.
  expect(timeoutMs).toHaveBeenCalledWith(60_000);
  expect(log.join()).not.toContain(key);
});

test('a video is finished even if requests for its status or file fail at first', async () => {
  // The first three requests for the status or the file meet these faults in turn: no answer, then
  // 503, then 429. When the list is empty, `shift` gives undefined and the usual replies take
  // over.
  const faults = [{ isLost: true }, { status: 503 }, { status: 429 }];
  const timeout = AbortSignal.timeout;
  // A minute becomes 100 milliseconds, so the unanswered request is given up quickly.
  jest.spyOn(AbortSignal, 'timeout').mockImplementation(ms => timeout.call(AbortSignal, ms / 600));
  const { video } = await start(({ path }) => ([JOB, CONTENT].includes(path) ? faults.shift() : undefined));
  const { content } = await video.make(request);
  expect((await stat(content as string)).size).toBeGreaterThan(1000);
  await rm(content as string);
});

// Each row adds one wish that has to go to the built-in model. Its mocks open no files, so the
// picture can also fill the list of sounds.
test.each([
  ['a loop', { isLoop: true }],
  ['the final render of a draft', { isDraftFinal: true }],
  ['a video with a given last frame', { lastPicture: picture }],
  ['a video from reference images', { references: [picture] }],
  ['a video with reference audio', { sounds: [picture] }],
])('the built-in model makes %s', async (_what, wish) => {
  const { video, asked } = await start();
  await video.check({ ...request, ...wish });
  await video.make({ ...request, ...wish });
  // Both `check` and `make` must be passed on with the wish intact. The empty `asked` below shows
  // that the remote service was not contacted as well.
  expect([builtIn.check, builtIn.make].map(({ mock }) => mock.lastCall?.[0])).toMatchObject([wish, wish]);
  expect(asked).toEqual([]);
});

describe('video generation on the server', () => {
  const [flicker] = videoModels as [(typeof videoModels)[0]];
  const order = { _videoGenModelId: flicker._id, prompt: 'Snow falls.', mode: 'custom', aspectRatio: '3:4' };
  let token: string;
  // Reads `token` at the time of the call, so a member has to be created before the first use.
  const data = async (server: TestServer, path: string, body?: object) =>
    (await server.call(path, { token, body })).body.data;
  const credit = async (server: TestServer) => {
    const { freeBalance, reservedFreeBalance } = await data(server, 'auth/profile');
    return [freeBalance, reservedFreeBalance].map(Number);
  };
  // The price of a video of this length with the settings of `order`, divided by 100 to match the
  // unit of the balances.
  const priceOf = (duration: number) =>
    videoPriceInCredits(flicker, {
      ...{ kind: 'custom', isReference: false, duration, ratio: '3:4' },
      ...{ resolution: flicker.resolution, inputSeconds: null },
    }) / 100;
  // Asks again every 50 milliseconds until the result is truthy. It has no limit of its own, so a
  // result that never comes ends with the timeout of the test.
  async function until<T>(find: () => Promise<T | undefined | false>): Promise<T> {
    for (;;) {
      const found = await find();
      if (found) return found;
      await new Promise(resolve => setTimeout(resolve, 50));
    }
  }
  const ended = (server: TestServer, id: string): Promise<MediaRecord> =>
    until(async () => {
      const { media } = await data(server, `media/${id}`);
      // Gives false while the record is still streaming, which makes `until` go on. A failed video
      // would end the wait too, so the caller has to check the status.
      return !media.streaming && media;
    });

  test('a job is resumed after a server restart, and only the length of the finished video is charged', async () => {
    // The reply reads this variable anew for each request, so changing it later finishes the job.
    let status = 'in_progress';
    const media = await startTestMediaModels(({ path }) => (path === JOB ? { body: { status } } : undefined));
    const dataDir = await mkdtemp(join(tmpdir(), 'veskara-videos-'));
    open.push(media.close, () => rm(dataDir, { recursive: true }));
    // Both servers get the same directory, which is how the second one can know the job, the
    // member and the token of the first.
    const settings = { dataDir, videos: { url: media.url } };

    const first = await startTestServer(settings);
    ({ token } = await first.member('ada'));
    // Read before the order, because the order may already reserve credit.
    const [before] = await credit(first);
    expect((await data(first, 'video-generation/models')).models[0].supportsDraft).toBe(false);
    const { mediaId } = await data(first, 'video-generation/generate', { ...order, duration: 5 });
    // The path of a status request contains the job's id, so the first server must have received
    // it by now. Stopping earlier could interrupt the creation of the job instead of the wait for
    // it.
    await until(async () => media.asked.some(({ path }) => path === JOB));
    await first.close();

    // The job finishes while no application server is running, so the second one has to find this
    // out by itself.
    status = 'completed';
    const second = await startTestServer(settings);
    open.push(second.close);
    expect(await ended(second, mediaId)).toMatchObject({ status: 'completed', duration: 4, width: 360, height: 600 });
    // Counts the requests of both servers together: a second creation would mean that the job was
    // started anew instead of resumed.
    expect(media.asked.filter(({ path }) => path === '/v1/videos')).toHaveLength(1);
    const [left, held] = await credit(second);
    // 5 seconds were ordered, but the balance drops by the price of the 4 seconds delivered, and
    // nothing stays reserved.
    expect([left, held]).toEqual([expect.closeTo(before! - priceOf(4), 3), 0]);
  });
});
