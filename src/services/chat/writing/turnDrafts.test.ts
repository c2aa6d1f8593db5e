/*
 * Tests drafts across several simulated browser tabs. Each call of openTab loads a separate copy
 * of the draft module with its own window storage, while AsyncStorage is common to them all, as
 * between real tabs. A reload runs the leave callback, which writes out pending text, and then
 * opens a new copy on the same window storage. Because a draft loads asynchronously, tests call
 * settle before they read restored text.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';

/**
 * Resolves after the promise callbacks that are already queued, so the reads and writes of the
 * mocked storages are done by then.
 */
const settle = () => new Promise<void>(resolve => setImmediate(resolve));

function openTab(own = new Map<string, string>()) {
  let draftOf!: typeof import('./turnDrafts').turnDraftStorage;
  let leave = () => {};
  // The module keeps its drafts in a map at the top level; without isolation, two tabs would share
  // one draft object.
  jest.isolateModules(() => {
    // An isolated module registry would otherwise create another AsyncStorage, and the tabs could
    // not see each other's text.
    jest.doMock('@react-native-async-storage/async-storage', () => AsyncStorage);
    jest.doMock('@/helpers/device/window/watchLeaving', () => ({
      onLeaveApplication: (run: () => void) => (leave = run),
    }));
    jest.doMock('@/helpers/device/window/windowStorage', () => ({
      windowStorage: {
        // Null means that this window has stored nothing, and makes the draft fall back to
        // AsyncStorage. A cleared draft is not null, so the text of another tab doesn't replace it
        // after a reload.
        get: async (key: string) => own.get(key) ?? null,
        set: (key: string, value: string) => own.set(key, value),
      },
    }));
    ({ turnDraftStorage: draftOf } = require('./turnDrafts'));
  });
  return {
    draft: draftOf('chat'),
    async reload() {
      leave();
      const next = openTab(own);
      await settle();
      return next;
    },
  };
}

beforeEach(() => AsyncStorage.clear());

it('keeps each tab’s draft over a reload, unaffected by drafts sent from other tabs', async () => {
  const one = openTab();
  one.draft.set('I open');
  one.draft.set('I open the door');
  const other = openTab();
  await settle();
  other.draft.set('Wait!');
  // Takes the text and reports success at once, as if the turn had been sent.
  other.draft.take('Wait!')(true);
  await settle();
  expect(other.draft.get()).toBe('');
  expect((await one.reload()).draft.get()).toBe('I open the door');
  expect((await other.reload()).draft.get()).toBe('');
});

it('restores the text of a turn that wasn’t sent, without losing text typed meanwhile', async () => {
  const { draft } = openTab();
  draft.set('I hum.');
  const settleWords = draft.take('I hum.');
  expect(draft.get()).toBe('');
  // The tab is closed while the turn is being sent: the next tab starts with its text.
  const next = openTab();
  await settle();
  expect(next.draft.get()).toBe('I hum.');
  // Works only because this tab inherited the text and hasn't changed it; a draft typed here would
  // stay.
  next.draft.forgetSaid('I hum.');
  expect(next.draft.get()).toBe('');

  draft.set('And sing.');
  settleWords(false);
  expect(draft.get()).toBe('I hum.\nAnd sing.');
  // The taken words differ from the field's text, so the field isn't cleared. On failure the
  // command is added at the end, since in front it would turn the whole text into a command.
  draft.take('/draw in ink')(false);
  expect(draft.get()).toBe('I hum.\nAnd sing.\n/draw in ink');
});
