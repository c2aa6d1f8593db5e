/*
 * Checks two decisions through tables of cases: whether low data mode is switched, and which steps
 * an update check runs. The memory test and the update steps are passed in as functions, so no
 * device or update server is needed.
 */
import { store } from '@/redux/store';
import { checkForUpdate } from '@/services/updates/updateCheck';
import { enableLowDataModeIfNeeded } from './lowData';

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
});

// The second row shows that a mode already set automatically by rule version 1 and since turned
// off stays off, even with low memory. In the third, a mode set automatically is turned off where
// memory isn't low.
test.each([
  [true, false, 0, false, true],
  [true, true, 1, false, false],
  [false, true, 1, true, false],
  [false, false, 0, true, true],
  [true, false, 2, false, false],
])(
  'low memory %s, set automatically before %s by rule version %i, low data mode %s: becomes %s',
  async (low, autoSet, version, mode, expected) => {
    store.dispatch({ type: 'setting/setLowDataMode', payload: mode });
    await enableLowDataModeIfNeeded(
      { lowDataModeAutoSet: autoSet, lowDataModeAutoSetVersion: version },
      store.dispatch,
      async () => low,
    );
    expect(store.getState().setting.lowDataMode).toBe(expected);
  },
);

// While editing or inside a chat not even the check runs. A failing check stays silent, but a
// failing fetch removes the notice and shows the failure.
test.each([
  ['/storylines/1/edit', 'none', []],
  ['/creation/edit-image', 'none', []],
  ['/chats/7', 'none', []],
  ['/chats', 'none', ['check', 'notice', 'fetch', 'restart']],
  ['/', 'check', ['check']],
  ['/', 'fetch', ['check', 'notice', 'fetch', 'notice gone', 'failure']],
])('an update check on %s with the failing step %s runs the steps %j', async (path, failing, expected) => {
  const steps: string[] = [];
  const step = async (name: string) => {
    // Recorded before the throw, so the failing step is in the list as well.
    steps.push(name);
    if (name === failing) throw new Error(name);
  };
  await checkForUpdate(path, {
    updates: {
      isEnabled: true,
      isAvailable: () => step('check').then(() => true),
      fetch: () => step('fetch'),
      restart: () => step('restart'),
    },
    setInProgress: inProgress => steps.push(inProgress ? 'notice' : 'notice gone'),
    showFailure: () => steps.push('failure'),
  });
  expect(steps).toEqual(expected);
});
