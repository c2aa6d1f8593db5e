/*
 * Tests the monitor that sends media URLs to a second host while the main one does not answer its
 * probe. Fake timers and emptied storage give each test full control over when probes run and
 * which state was saved. The app state listener is caught, so that a test can play the app's
 * return to the foreground.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { AppState } from 'react-native';
import { createMediaHostMonitor } from './mediaHost';

const KEY = 'mediaHostFallbackActive';
const hosts = { host: 'media.example', fallbackHost: 'second.example' };

let foreground: (state: string) => void;

beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation();
  jest.spyOn(console, 'info').mockImplementation();
  // Keeps the listener the monitor registers; calling it later stands for a change of the app's
  // state.
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    foreground = listener as typeof foreground;
    return { remove() {} } as never;
  });
  await AsyncStorage.clear();
});

afterEach(() => jest.useRealTimers());

it('uses the fallback media host until the main host is healthy again', async () => {
  let healthy = false;
  const probe = jest.fn(async () => healthy);
  const media = createMediaHostMonitor({ ...hosts, probe });
  // Makes a new object for each call, because the rewriting changes the object it is given.
  const answer = () => ({ list: ['https://media.example/a https://media.example/b', 'media.example/c', 3, null] });

  await media.start();
  const rewritten = answer();
  expect(media.rewriteMediaUrls(rewritten)).toBe(rewritten);
  // Both URLs within one string are replaced, while text without a scheme, numbers and null stay
  // as they are.
  expect(rewritten.list).toEqual(['https://second.example/a https://second.example/b', 'media.example/c', 3, null]);
  expect(await AsyncStorage.getItem(KEY)).toBe('1');

  healthy = true;
  // The asynchronous variant also lets pending promises settle, so the probe set off by the timer
  // has finished afterwards.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(media.rewriteMediaUrls(answer())).toEqual(answer());
  expect(await AsyncStorage.getItem(KEY)).toBe('0');

  await jest.advanceTimersByTimeAsync(600_000);
  // One probe came from the start and one after a minute. Once the host is healthy, ten more
  // minutes bring no further one.
  expect(probe).toHaveBeenCalledTimes(2);
  healthy = false;
  foreground('active');
  // Moves the clock by nothing; it just lets the probe's promises settle.
  await jest.advanceTimersByTimeAsync(0);
  expect(media.isMediaFallbackActive()).toBe(true);
});

it('keeps the stored fallback state until the first probe responds, and runs one probe at a time', async () => {
  await AsyncStorage.setItem(KEY, '1');
  // Collects the resolvers, so each probe stays open until the test answers it.
  const answers: ((healthy: boolean) => void)[] = [];
  const media = createMediaHostMonitor({ ...hosts, probe: () => new Promise(resolve => answers.push(resolve)) });
  // Not awaited here, because the start waits for the probe, which is answered further down.
  const started = media.start();
  await jest.advanceTimersByTimeAsync(0);
  expect(media.isMediaFallbackActive()).toBe(true);

  const joined = media.probeMediaHost();
  foreground('active');
  // The start, the direct call and the return to the foreground share a single open probe.
  expect(answers).toHaveLength(1);
  answers[0]!(true);
  await Promise.all([started, joined]);
  expect(media.isMediaFallbackActive()).toBe(false);
});

it('does not probe hosts or rewrite URLs without a fallback host', async () => {
  // The saved state says that the fallback is active, which must have no effect without a second
  // host.
  await AsyncStorage.setItem(KEY, '1');
  const probe = jest.fn();
  const media = createMediaHostMonitor({ host: 'media.example', fallbackHost: null, probe });
  await media.start();
  await media.probeMediaHost();
  expect(probe).not.toHaveBeenCalled();
  expect(media.rewriteMediaUrls('https://media.example/a')).toBe('https://media.example/a');
});

it('does not rewrite URLs nested deeper than 33 levels', async () => {
  const media = createMediaHostMonitor({ ...hosts, probe: async () => false });
  await media.probeMediaHost();
  // Wraps the URL in as many arrays as the depth says: at 33 it is still reached, at 34 it is left
  // alone.
  const nested = (depth: number): unknown => (depth ? [nested(depth - 1)] : 'https://media.example/');
  const text = (depth: number) => JSON.stringify(media.rewriteMediaUrls(nested(depth)));
  expect(text(33)).toContain('second.example');
  expect(text(34)).toContain('media.example');
});
