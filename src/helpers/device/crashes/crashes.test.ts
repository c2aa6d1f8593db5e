/*
 * Runs the reporter and the watcher together with the application's real ignore list and report
 * filter; only `send` is a mock. The table separates two decisions, whether the crash listener is
 * called and whether a report goes out. The second test covers the return value when nobody
 * listens.
 */
import { HARMLESS_ERRORS, shouldSendCrashReport } from './crashes';
import { createCrashReporter } from './crashReporter';
import { createCrashWatcher } from './crashWatch';

function start() {
  const send = jest.fn(async () => {});
  const reporter = createCrashReporter({ send, ignore: HARMLESS_ERRORS, keep: shouldSendCrashReport });
  return { send, reporter, watch: createCrashWatcher(reporter) };
}

/**
 * Replaces the stack, so that the filters see fixed frames instead of those of the test run.
 */
const withStack = (message: string, stack: string) => Object.assign(new Error(message), { stack });

test.each([
  ['an error in the application', new TypeError('x is not a function'), true, true],
  ['a harmless browser error', new Error('ResizeObserver loop completed'), false, false],
  [
    'an interrupted request',
    Object.assign(new Error('The operation was aborted.'), { name: 'AbortError' }),
    false,
    false,
  ],
  ['an undefined error', undefined, true, true],
  [
    'an error in a third-party script',
    withStack('boom', 'Error\n    at t (https://www.googletagmanager.com/gtm.js:1:2)'),
    true,
    false,
  ],
  [
    'an error in the animation library',
    withStack('boom', 'run@main.js:1:1\nPropsRegistry::update@main.js:2:2'),
    true,
    false,
  ],
])('%s: error screen shown: %s, crash report sent: %s', (_what, error, shown, sent) => {
  const { send, watch } = start();
  const crashed = jest.fn();
  watch.onCrash(crashed);
  watch.routeIs('/explore');
  // True in every row: ignored errors count as handled, and for the others a listener is
  // registered.
  expect(watch.handle(error)).toBe(true);
  expect(crashed.mock.calls).toEqual(shown ? [[{ error, route: '/explore' }]] : []);
  // `send` is called synchronously within `handle`, so nothing has to be awaited first.
  expect(send).toHaveBeenCalledTimes(sent ? 1 : 0);
});

test('crashes are left to the platform while no crash listener is registered', () => {
  const { watch } = start();
  expect(watch.handle(new Error('early'))).toBe(false);
  // Registers a listener and removes it at once through the returned function.
  watch.onCrash(jest.fn())();
  expect(watch.handle(new Error('late'))).toBe(false);
});
