/*
 * Starts the real store on top of the storage module and checks what is restored, as after a
 * restart of the application. Each start loads fresh modules, so the second start gets its stored
 * text handed over explicitly.
 */
import type AsyncStorageType from '@react-native-async-storage/async-storage';

async function startWith(stored: string | null) {
  jest.resetModules();
  // Required after the reset, so that this is the same storage instance as the one the store loads
  // next.
  const device: typeof AsyncStorageType = require('@react-native-async-storage/async-storage');
  if (stored !== null) await device.setItem('persist:root', stored);
  const { store, persistor } = require('./store') as typeof import('./store');
  // The subscription comes before `persist()`, so the change to bootstrapped can't be missed.
  await new Promise<void>(resolve => {
    const check = () => persistor.getState().bootstrapped && resolve();
    persistor.subscribe(check);
    persistor.persist();
  });
  return { store, persistor, device };
}

beforeEach(() => jest.useFakeTimers());

function leavePageBeforeTimersRun() {
  const { AppState } = require('react-native') as typeof import('react-native');
  for (const [, tell] of jest.mocked(AppState.addEventListener).mock.calls) tell('background');
}

test('preferences, including the latest change, survive a restart, but the signed-in user does not', async () => {
  const first = await startWith(null);
  first.store.dispatch({ type: 'setting/setLowDataMode', payload: true });
  first.store.dispatch({ type: 'user/setCurrentUser', payload: { _id: 'u1' } });
  // Time stands still under the fake timers, so the delayed write is still pending and leaving the
  // page is what saves the change.
  leavePageBeforeTimersRun();
  const written = await first.device.getItem('persist:root');

  const { store } = await startWith(written);
  expect(store.getState().setting.lowDataMode).toBe(true);
  expect(store.getState().auth).toEqual({ user: null, signInSettled: false, authError: null });
});

test.each([
  ['invalid JSON', '{"setting":'],
  ['invalid JSON in one section', JSON.stringify({ setting: '{{{' })],
  ['null instead of an object', JSON.stringify({ setting: 'null' })],
])('unreadable stored preferences (%s) are replaced by the defaults', async (_name, stored) => {
  const { store } = await startWith(stored);
  expect(store.getState().setting).toMatchObject({ lowDataMode: false, chat: { fontSize: 18 } });
});
