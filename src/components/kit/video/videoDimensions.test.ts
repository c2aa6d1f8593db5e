/*
 * Tests the batching, caching and failure handling of the dimensions loader. Each test builds its
 * own loader with a fake request function, so no cache is shared, and fake timers step through the
 * 50 ms batch delay.
 */
import { createVideoDimensionsLoader } from './videoDimensions';

// The module imports the api for its default loader, which these tests never call.
jest.mock('@/helpers/net/api', () => ({ api: {} }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const size = { width: 640, height: 360 };
const url = (i: number) => `https://media.example/${i}.mp4`;
const sizesOf = (urls: string[]) => Object.fromEntries(urls.map(one => [one, size]));

type Ask = Parameters<typeof createVideoDimensionsLoader>[0]['ask'];

function setUp(ask: jest.MockedFunction<Ask> = jest.fn(async (urls: string[]) => sizesOf(urls))) {
  return { ask, ...createVideoDimensionsLoader({ hosts: ['media.example'], ask }) };
}

it('sends one request for all components that need a size, and caches the answer', async () => {
  let answer = (_: Awaited<ReturnType<Ask>>) => {};
  const { ask, resolveVideoDimensions, getCachedVideoDimensions } = setUp(
    jest.fn(
      (_: string[]) =>
        new Promise(resolve => {
          // Keeps the request open until the test answers it.
          answer = resolve;
        }),
    ),
  );
  const first = [resolveVideoDimensions(url(1)), resolveVideoDimensions(url(1))];
  await jest.advanceTimersByTimeAsync(50);
  // The batch has been sent by now, but its answer is pending, so this call must share it.
  const late = resolveVideoDimensions(url(1));
  await jest.advanceTimersByTimeAsync(50);
  answer(sizesOf([url(1)]));
  expect(await Promise.all([...first, late])).toEqual([size, size, size]);
  expect(getCachedVideoDimensions(url(1))).toEqual(size);
  expect(await resolveVideoDimensions(url(1))).toEqual(size);
  expect(ask.mock.calls).toEqual([[[url(1)]]]);
});

it('requests twenty sizes at a time, and allows another request after a failure', async () => {
  const { ask, resolveVideoDimensions } = setUp();
  // Only the first of the three requests fails, yet all 45 answers are null, because the parts of
  // a batch succeed or fail together.
  ask.mockRejectedValueOnce(new Error('offline'));
  const urls = Array.from({ length: 45 }, (_, i) => url(i));
  const answers = urls.map(resolveVideoDimensions);
  await jest.advanceTimersByTimeAsync(50);
  expect(ask.mock.calls.map(([part]) => part.length)).toEqual([20, 20, 5]);
  expect(new Set(await Promise.all(answers))).toEqual(new Set([null]));

  // Its own request had succeeded, but the result was dropped with the batch, so it is requested
  // again.
  const again = resolveVideoDimensions(url(44));
  await jest.advanceTimersByTimeAsync(50);
  expect(await again).toEqual(size);
});

it('returns null for videos on other hosts and for responses without a size', async () => {
  const { ask, resolveVideoDimensions } = setUp(jest.fn(async ([first]) => ({ [first!]: { width: 0, height: 9 } })));
  expect(await resolveVideoDimensions('https://elsewhere.example/1.mp4')).toBeNull();
  expect(await resolveVideoDimensions('')).toBeNull();
  expect(ask).not.toHaveBeenCalled();
  // The host matches regardless of case, so this one is requested; its width of 0 then counts as
  // unknown.
  const empty = resolveVideoDimensions('HTTPS://Media.Example/1.mp4');
  await jest.advanceTimersByTimeAsync(50);
  expect(await empty).toBeNull();
  expect(ask).toHaveBeenCalledTimes(1);
});
