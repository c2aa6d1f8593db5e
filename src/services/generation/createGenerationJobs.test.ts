/*
 * Takes generation jobs through their life without a server: stream events, polling by media ID,
 * the search for a lost result, timeouts, dismissal and resuming after a reload. `setUp` replaces
 * stream, request and polling with fakes that record their handlers, and a test plays the server
 * by calling these. The job state passes through the real reducer, so `shown` gives what a page
 * would read from it. Time is faked, and steps that depend on promises need the async way of
 * advancing it, which also lets promises settle.
 */
import type { ApiError, StreamHandlers, StreamOutcome } from '@/helpers/net/apiTypes';
import reducer, { updateGenerationJobs } from '@/redux/imageSlice';
import type { GenerationJob } from '@/types/generation';
import { createGenerationJobs, type GenerationJobEvents } from './createGenerationJobs';
import type { MediaPollOptions } from './mediaPolls';

beforeEach(() => jest.useFakeTimers());

type Handlers = StreamHandlers<GenerationJobEvents, GenerationJobEvents>;

/**
 * `state` holds jobs that are left from before a reload. `tools` is spread last, so it can replace
 * a fake, such as `post`, or add `find`, which is absent by default.
 */
function setUp(state: Record<string, GenerationJob> = {}, tools: object = {}) {
  // Every change replaces this state, which is why `shown` is a function that reads it anew.
  let image = reducer(undefined, updateGenerationJobs(state));
  const streams: (Handlers & { stop: jest.Mock; body: unknown })[] = [];
  const asked: (MediaPollOptions & { mediaId: string })[] = [];
  const tell = jest.fn();
  const jobs = createGenerationJobs({
    stream: ((_path: string, handlers: Handlers, { body }: { body: unknown }) => {
      const stop = jest.fn();
      // Each opened stream adds an entry, so the length counts the requests and `streams[1]`
      // belongs to the second one.
      streams.push({ ...handlers, stop, body });
      return { start: async () => {}, stop, isActive: () => true };
    }) as never,
    post: (async () => ({ data: { mediaId: 'm' } })) as never,
    followMedia: (mediaId, options) => {
      // The fake poll never ends by itself. A test ends it by calling the recorded `onEnd`.
      asked.push({ ...options, mediaId });
      return () => {};
    },
    jobs: { get: () => image.jobs, put: changes => (image = reducer(image, updateGenerationJobs(changes))) },
    tell,
    ...tools,
  });
  return { jobs, streams, asked, tell, shown: () => image.currentGenerating };
}

const failed = (error: ApiError): StreamOutcome => ({ how: 'failed', error });
const done: StreamOutcome = { how: 'done', text: '' };
/**
 * The table test recognises the timeout rows by this very object, so a row with an equal but
 * separate error would skip the check for the delayed message.
 */
const lost = failed({ message: 'STREAM_TIMEOUT' });
const started = { type: 'start', mediaId: 'm' };
const complete = { type: 'complete', mediaId: 'm', url: 'm.webp' };

/**
 * Columns: the stream's events, its end, the resulting state of the job, and whether the server is asked and the user
 * is told.
 */
test.each<[string, GenerationJobEvents[], StreamOutcome | null, string, { asks?: boolean; tells?: boolean }]>([
  ['a finished picture', [started, { type: 'progress' }, complete], done, 'complete', {}],
  [
    'a finished picture that is reported twice',
    [started, complete, { ...complete, url: 'other.webp' }],
    done,
    'complete',
    {},
  ],
  ['a finished picture and then an error', [started, complete], failed({ message: 'Broken' }), 'complete', {}],
  ['a finished picture without a URL', [started, { type: 'complete', mediaId: 'm' }], null, 'progress', { asks: true }],
  ['a normal end but no picture', [started], done, 'start', { asks: true }],
  ['a timeout after the start event', [started], lost, 'start', { asks: true }],
  ['a timeout before the start event', [], lost, 'timeout', { tells: true }],
  ['an error because of too little credit', [], failed({ message: 'Too little', data: {} }), 'failed', { tells: true }],
  ['an error without a message', [], failed({ status: 500 }), 'failed', { tells: true }],
  ['an error after the start event', [started], failed({ message: 'Not this' }), 'failed', { tells: true }],
  [
    'a progress event for a stage named "complete"',
    [started, { type: 'progress', progress: 'complete' }],
    null,
    'progress',
    {},
  ],
])(
  'state of a generation job after a stream with %s',
  async (_what, news, end, progress, { asks = false, tells = false }) => {
    const { jobs, streams, asked, tell, shown } = setUp();
    // The promise isn't awaited, because in some rows the job is still running at the end.
    void jobs.start('generate', { body: { prompt: 'fog' }, about: { prompt: 'fog' } });
    for (const one of news) streams[0]!.onFrame?.(one, '');
    // A row with null leaves the stream open.
    if (end) streams[0]!.onEnd?.(end);
    // A page that is being reloaded shows no message, because the new page will show it.
    if (tells && end === lost) expect(tell).not.toHaveBeenCalled();
    // The message about a lost stream is delayed, so it can be expected only after this second.
    jest.advanceTimersByTime(1000);
    expect(shown()).toMatchObject({ prompt: 'fog', progress });
    expect([asked.length > 0, tell.mock.calls.length > 0]).toEqual([asks, tells]);
    // The row with two results also ends with `m.webp`, which shows that the first result stays
    // and `other.webp` is ignored.
    if (progress === 'complete') expect(shown()).toMatchObject({ mediaId: 'm', resultUrl: 'm.webp' });
  },
);

test('no general error message is shown if the page handles the rejection itself', () => {
  const { jobs, streams, tell } = setUp();
  // Returning true means that the page has dealt with the rejection.
  const onRefused = jest.fn(() => true);
  void jobs.start('generate', { body: {}, onRefused });
  streams[0]!.onEnd?.(failed({ message: 'Not this' }));
  expect(onRefused).toHaveBeenCalledWith({ message: 'Not this' });
  expect(tell).not.toHaveBeenCalled();
});

test('a job started twice is requested once, and can be started again after it has ended', async () => {
  const { jobs, streams } = setUp();
  const both = [jobs.start('generate', { body: {} }), jobs.start('generate', { body: {} })];
  // Nothing was awaited yet, so this also shows that `start` opens the stream at once, and that
  // the second call joins the running job.
  expect(streams).toHaveLength(1);
  // The result arrives through `onEvent` here and through `onFrame` in other tests. Both must
  // complete a job.
  streams[0]!.onEvent?.('complete', complete);
  const [first, second] = await Promise.all(both);
  // `toBe` requires the same object, so both callers share one outcome.
  expect(first).toBe(second);
  void jobs.start('generate', { body: {} });
  expect(streams).toHaveLength(2);
});

test('a dismissed job doesn’t affect the next one', async () => {
  const { jobs, streams, shown } = setUp();
  void jobs.start('generate', { body: {}, about: { prompt: 'one' } });
  // The ID has to be read now, because nothing is shown after the dismissal.
  const first = shown()!.id;
  jobs.dismiss(first);
  expect(shown()).toBeNull();
  void jobs.start('generate', { body: {}, about: { prompt: 'two' } });
  // A late result of the dismissed job and a second dismissal with its old ID must both leave the
  // new job untouched.
  streams[0]!.onFrame?.(complete, '');
  jobs.dismiss(first);
  expect(shown()).toMatchObject({ prompt: 'two', progress: 'starting' });
});

test('a reload resumes unfinished jobs, and reports those without a media ID to the user', async () => {
  const job = { id: 'old', startTime: new Date(Date.now() - 5000).toISOString(), progress: 'progress' };
  const { jobs, asked, tell, shown } = setUp({
    old: { ...job, slot: 'currentGenerating', mediaId: 'm', galleryId: 'g' },
    nameless: { ...job, id: 'nameless', slot: 'currentEditing' },
    finished: { ...job, id: 'finished', slot: 'currentRemoving', progress: 'complete' },
  });
  jobs.resume();
  // The second call must not poll again or repeat the message, so one poll and one message are
  // expected below.
  jobs.resume();
  // Only `old` is polled: `nameless` has no media ID to ask for, and `finished` needs nothing
  // more.
  expect(asked).toMatchObject([{ mediaId: 'm', galleryId: 'g' }]);
  jest.advanceTimersByTime(1000);
  expect(tell).toHaveBeenCalledTimes(1);
  // The delivered media has another ID than the one that was polled, and the job takes over the
  // delivered one.
  asked[0]!.onEnd({ how: 'ready', media: { _id: 'copy', url: 'copy.webp' } });
  expect(shown()).toMatchObject({ progress: 'complete', mediaId: 'copy', resultUrl: 'copy.webp' });
});

test('two jobs of the same kind with different prompts run independently', async () => {
  const { jobs, streams, shown } = setUp();
  const song = jobs.start('generate', { body: { prompt: 'fog' }, about: { prompt: 'fog' } });
  // The pause gives the two jobs different start times.
  jest.advanceTimersByTime(1000);
  const other = jobs.start('generate', { body: { prompt: 'rain' }, about: { prompt: 'rain' } });
  expect(shown()).toMatchObject({ prompt: 'rain' });
  streams[1]!.onFrame?.({ ...complete, url: 'rain.webp' }, '');
  // Dismissing the job on display brings back the earlier one, which is still running in the same
  // slot.
  jobs.dismiss((await other).id);
  expect(shown()).toMatchObject({ prompt: 'fog', progress: 'starting' });
  streams[0]!.onFrame?.({ ...complete, url: 'fog.webp' }, '');
  // The second job finished first, yet each promise gives the result of its own prompt.
  expect([await song, await other]).toMatchObject([{ resultUrl: 'fog.webp' }, { resultUrl: 'rain.webp' }]);
});

test('a job that never ends times out, and its stream is closed', async () => {
  const { jobs, streams, tell, shown } = setUp();
  const ended = jobs.start('generate', { body: {} });
  streams[0]!.onFrame?.(started, '');
  // The stream stays silent after its start event and the fake poll never answers, so only the
  // time limit can end the job.
  jest.advanceTimersByTime(10 * 60_000);
  expect((await ended).progress).toBe('timeout');
  // The stream is stopped once and the user is told once.
  expect([shown()!.progress, streams[0]!.stop.mock.calls.length, tell.mock.calls.length]).toEqual(['timeout', 1, 1]);
});

test('a video is polled by its media ID for up to 30 minutes', async () => {
  const { jobs, asked } = setUp();
  const video = jobs.start('video', { body: { prompt: 'fog' } });
  // The media ID comes from the answer to `post`, whose promise must settle before polling can
  // begin.
  await jest.advanceTimersByTimeAsync(1);
  // The limit is 30 * 60,000 = 1,800,000 ms, three times the ten minutes after which the picture
  // job above has timed out.
  expect(asked).toMatchObject([{ mediaId: 'm', limit: 30 * 60_000 }]);
  asked[0]!.onEnd({ how: 'ready', media: { _id: 'm', url: 'm.mp4' } });
  expect(await video).toMatchObject({ progress: 'complete', resultUrl: 'm.mp4' });
});

// Columns: the case, the server's answers to successive searches, the final state and the number
// of messages. An empty ID means not found yet.
test.each([
  ['is found', ['', 'm'], 'complete', 0],
  ['is not found', [''], 'timeout', 1],
])('a video whose response was lost %s on the server', async (_what, found, progress, told) => {
  const find = async () => {
    // Each search uses up one answer. When the list is empty, `shift` gives undefined, so all
    // later searches find nothing.
    const mediaId = found.shift();
    return mediaId ? { mediaId } : undefined;
  };
  // A network error leaves open whether the server received the request, so the job searches for
  // the video before it gives up.
  const { jobs, asked, tell } = setUp({}, { find, post: () => Promise.reject({ isNetworkError: true }) });
  const video = jobs.start('video', { body: { prompt: 'fog' } });
  // This is long enough for both rows: for a second search that finds `m`, and for giving up when
  // nothing is found.
  await jest.advanceTimersByTimeAsync(35_000);
  // Without a found ID nothing is polled, hence the optional call.
  asked[0]?.onEnd({ how: 'ready', media: { _id: 'm', url: 'm.webm' } });
  expect([(await video).progress, tell.mock.calls.length]).toEqual([progress, told]);
});

test('a picture is found after a reload, even if the page was left before it had a media ID', async () => {
  const startTime = new Date().toISOString();
  // Like `nameless` above, this job has no media ID, but here `find` is available, so it can be
  // searched for instead of being reported as lost.
  const left = { id: 'left', slot: 'currentGenerating', prompt: 'fog', progress: 'starting', startTime } as const;
  // The first search finds nothing and the second one does, so the job must repeat the search
  // within the three seconds below.
  const found = [undefined, { mediaId: 'm' }];
  const { jobs, asked, tell, shown } = setUp({ left }, { find: async () => found.shift() });
  jobs.resume();
  await jest.advanceTimersByTimeAsync(3000);
  asked[0]!.onEnd({ how: 'ready', media: { _id: 'm', url: 'm.webp' } });
  expect(shown()).toMatchObject({ progress: 'complete', resultUrl: 'm.webp' });
  expect(tell).not.toHaveBeenCalled();
});

test('a cloned voice is found after a lost connection, without an error message', async () => {
  // The answer has the form of a finished event, so it completes the job without polling.
  const find = async () => ({ type: 'complete', voiceId: 'v', name: 'Me' });
  const { jobs, streams, tell } = setUp({}, { find });
  const voice = jobs.start('voiceClone', { body: {} });
  streams[0]!.onEnd?.({ how: 'failed', error: { isNetworkError: true } as never });
  // The ID is removed so that the other fields can be stored below as a job named `again`, with
  // its progress set back to `start`.
  const { id: _id, ...job } = await voice;
  expect(job).toMatchObject({ progress: 'complete', voiceId: 'v', name: 'Me' });

  // After a reload, the voice is also found on the server, without a message to the user.
  const later = setUp({ again: { ...job, id: 'again', progress: 'start' } }, { find });
  later.jobs.resume();
  // The first search already succeeds, so one millisecond is enough to let its promise settle.
  await jest.advanceTimersByTimeAsync(1);
  expect([tell.mock.calls.length, later.tell.mock.calls.length]).toEqual([0, 0]);
});

test('speech is found on the server if the connection was lost before the first event', async () => {
  // The second answer carries the finished speech itself, and its `url` becomes the `resultUrl` of
  // the job.
  const found = [undefined, { type: 'complete', mediaId: 'm', url: 'here' }];
  const { jobs, streams, tell } = setUp({}, { find: async () => found.shift() });
  const speech = jobs.start('audio', { body: {} });
  // No start event came before, so the job has no media ID and depends on the search.
  streams[0]!.onEnd?.({ how: 'failed', error: { isNetworkError: true } as never });
  await jest.advanceTimersByTimeAsync(5000);
  expect(await speech).toMatchObject({ progress: 'complete', mediaId: 'm', resultUrl: 'here' });
  expect(tell).not.toHaveBeenCalled();
});

test('a voice waits until the user has chosen a preview, also after a reload', async () => {
  const { jobs, streams, asked, tell } = setUp();
  const voice = jobs.start('voiceDesign', { body: {} });
  // This event brings previews instead of a finished result, so the job stops at `previews_ready`
  // and not at `complete`.
  streams[0]!.onEvent?.('complete', { previews: [{ voiceId: 'v' }] });
  // Resuming must treat the waiting job as neither unfinished nor lost, so no poll and no message
  // may follow.
  jobs.resume();
  // The promise already resolves at this stage, so the caller can offer the previews.
  expect(await voice).toMatchObject({ progress: 'previews_ready', previews: [{ voiceId: 'v' }] });
  expect([asked.length, tell.mock.calls.length]).toEqual([0, 0]);
});
