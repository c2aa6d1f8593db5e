/*
 * Runs the media poller on fake timers against a scripted `get`, so minutes of polling pass at
 * once. `setUp` builds a new poller with its own queue of answers, and `onEnd` collects the
 * outcomes in `ends`. The tests start following first, then advance the clock, then compare `ends`
 * and the number of requests.
 */
import { createMediaPoller, type MediaPollResult } from './mediaPolls';

beforeEach(() => jest.useFakeTimers());

const done = { _id: 'p', url: 'p.webp' };
/**
 * A lost connection leaves the poller's count of misses alone, whereas the 404 in `missing` raises
 * it.
 */
const lost = { code: 'ERR_NETWORK' };
const running = { data: { media: { _id: 'p', streaming: true } } };
const missing = { refused: { status: 404 } };

function setUp(...answers: object[]) {
  const get = jest.fn(async (_path: string, _options?: object) => {
    // The last answer is never removed, so `[missing]` means a 404 without end, and `[running, {
    // data: done }]` answers "running" once and "done" from then on.
    const next = (answers.length > 1 ? answers.shift() : answers[0]) as { refused?: object };
    if (next.refused) throw next.refused;
    return next as never;
  });
  const ends: MediaPollResult[] = [];
  return { get, ends, follow: createMediaPoller({ api: { get } }), onEnd: (end: MediaPollResult) => ends.push(end) };
}

test.each<[string, object[], number, object[]]>([
  [
    'finished after a lost connection',
    [running, { refused: lost }, { data: done }],
    5,
    [{ how: 'ready', media: done }],
  ],
  [
    'finished after waiting in a queue',
    [{ data: { _id: 'p', status: 'pending' } }, { data: done }],
    5,
    [{ how: 'ready', media: done }],
  ],
  ['reported as failed', [{ data: { _id: 'p', error: 'Too dark' } }], 5, [{ how: 'failed', message: 'Too dark' }]],
  [
    'not found at first, but finished later',
    [missing, missing, missing, missing, running, missing, { data: done }],
    9,
    [{ how: 'ready' }],
  ],
  ['never found', [missing], 9, [{ how: 'failed' }]],
  ['never finished', [running], 200, [{ how: 'late' }]],
  ['still being generated', [running], 100, []],
])('polling result for a picture that is %s', async (_what, answers, seconds, expected) => {
  const { follow, onEnd, ends } = setUp(...answers);
  follow('p', { onEnd });
  // The async variant lets the promises of a request settle between timers; the next poll depends
  // on them.
  await jest.advanceTimersByTimeAsync(seconds * 1000);
  expect(ends).toMatchObject(expected);
  expect(ends).toHaveLength(expected.length);
});

test('components share one request, which continues when one of them is removed', async () => {
  const { follow, onEnd, ends, get } = setUp(running, running, { data: done });
  const gone = jest.fn();
  const leave = follow('p', { onEnd: gone });
  follow('p', { onEnd });
  follow('p', { onEnd });
  leave();
  leave();
  await jest.advanceTimersByTimeAsync(5000);
  expect([get.mock.calls.length, ends.length, gone.mock.calls.length]).toEqual([3, 2, 0]);
  // The earlier poll has ended, so this starts a new one. Its request, the fourth, goes out before
  // `stop`, but the answer is no longer reported.
  const stop = follow('p', { onEnd });
  stop();
  await jest.advanceTimersByTimeAsync(5000);
  expect([get.mock.calls.length, ends.length]).toEqual([4, 2]);
});

// Answers are handed out in order of calls, whatever the path, so a gallery lookup takes its
// answer from the same queue.
test('polling also accepts an edited copy in the gallery as the result', async () => {
  const copy = { _id: 'q', url: 'q.webp', _editedFromMediaId: 'p' };
  const { follow, onEnd, ends } = setUp(running, running, running, running, running, { data: { media: [copy] } });
  follow('p', { onEnd, galleryId: 'g' });
  await jest.advanceTimersByTimeAsync(6000);
  expect(ends).toEqual([{ how: 'ready', media: copy }]);
});
