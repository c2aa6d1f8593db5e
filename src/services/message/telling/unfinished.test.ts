/*
 * Checks how an incomplete reply is polled: which changes are passed on, and when requests stop.
 * The API is mocked with a scripted list of answers, and fake timers let minutes pass at once.
 * `follow` polls a reply of a given age for a given time and returns the changes it reported.
 */
import { api } from '@/helpers/net/api';
import type { MessageChoice } from '@/types/message';
import { pollIncompleteMessage } from './unfinished';

jest.mock('@/helpers/net/api', () => ({ api: { get: jest.fn() } }));
const get = jest.mocked(api.get);

beforeEach(() => {
  jest.useFakeTimers();
  get.mockReset();
});

const lost = { code: 'ERR_NETWORK', message: 'Network Error' };
const minutesAgo = (minutes: number) => new Date(Date.now() - minutes * 60_000).toISOString();

const answers = (...list: (object | Error)[]) =>
  get.mockImplementation(async () => {
    // The last answer stays in the list and is repeated for any further request.
    const next = list.length > 1 ? list.shift() : list[0];
    // The `Error` merely marks an answer as a refusal; what is thrown is the plain object inside
    // it.
    if (next instanceof Error) throw next.cause;
    return next as never;
  });
const refusal = (cause: object) => new Error('refused', { cause });

async function follow(minutes: number, ms: number) {
  const changes: Partial<MessageChoice>[] = [];
  const stop = pollIncompleteMessage({
    choiceId: 'c',
    createdAt: minutesAgo(minutes),
    onChange: change => changes.push(change),
  });
  // The async variant also lets promises settle between timers, which the chain of request and
  // next timer needs.
  await jest.advanceTimersByTimeAsync(ms);
  stop();
  return changes;
}

test('an incomplete reply is polled until it is complete, ignoring empty usage lists until then', async () => {
  answers(
    { data: { _id: 'c', streaming: true, content: 'Once', llmUsages: [], ttsUsages: [{ _id: 't' }] } },
    refusal(lost),
    { data: { _id: 'c', streaming: false, content: 'Once upon', llmUsages: [] } },
  );
  const error = jest.spyOn(console, 'error').mockImplementation();
  // The network error adds no change and doesn't end the polling: it is logged once, and the third
  // request completes the reply.
  expect(await follow(1, 60_000)).toEqual([
    { _id: 'c', streaming: true, content: 'Once', ttsUsages: [{ _id: 't' }] },
    { _id: 'c', streaming: false, content: 'Once upon', llmUsages: [] },
  ]);
  expect([get.mock.calls.length, error.mock.calls.length]).toEqual([3, 1]);
});

test('polling stops after one request for an old or deleted reply, and otherwise after 600 requests', async () => {
  answers({ data: { streaming: true } });
  await follow(20, 60_000);
  expect(get).toHaveBeenCalledTimes(1);
  await follow(1, 1500 * 700);
  // One request for the old reply plus 600 for the recent one.
  expect(get).toHaveBeenCalledTimes(601);
  for (const gone of [{ status: 404 }, { code: 400 }, { message: 'This reply could not be found.' }]) {
    answers(refusal(gone));
    // Each form of "not found" ends with a single change that marks the reply as no longer
    // streaming.
    expect(await follow(1, 60_000)).toEqual([{ streaming: false }]);
  }
});
