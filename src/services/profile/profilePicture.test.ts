/*
 * Checks the way of a new profile picture from the choice of a photo through its upload to the
 * profile request, and what happens on cancelling, refusal and reset. open builds the actions over
 * fake device functions, mockPut stands in for the server, and the outcome is read from the
 * actions' state and the real store. Timers are faked, so time passes only when a test advances
 * it.
 */
import { setConfirmation } from '@/redux/appSlice';
import { setCurrentUser } from '@/redux/authSlice';
import { store } from '@/redux/store';
import type { UserProfile } from '@/types/user';
import { createProfilePictureActions } from './profilePicture';

const user: UserProfile = { _id: 'ada', uid: '1', username: 'ada' };
const mockPut = jest.fn();
// Jest moves this call above the imports, so the factory may run before mockPut has its value. The
// arrow function looks it up only when put is called.
jest.mock('@/helpers/net/api', () => ({
  api: { put: (...call: unknown[]) => mockPut(...call), get: async () => ({ data: null }) },
}));

const said = () => store.getState().app.snackbar;

/**
 * The upload reports 40 percent at once and then stays pending until arrive is called. Calling
 * arrive before the upload has begun does nothing.
 */
function open({ mayRead = true, photo = { uri: 'file:///me.png' } as { uri: string } | null } = {}) {
  let end: (result: { success: boolean; tempPath: string }) => void = () => {};
  const cancel = jest.fn();
  const change = createProfilePictureActions('avatar', {
    mayRead: async () => mayRead,
    choose: async () => photo ?? undefined,
    upload: async (_, onProgress) => {
      onProgress({ loaded: 4, total: 10, percentage: 40 });
      return { promise: new Promise(resolve => (end = resolve)), cancel };
    },
  });
  const onDone = jest.fn();
  return { change, onDone, cancel, arrive: () => end({ success: true, tempPath: 'temp/me.png' }) };
}

const settle = () => jest.advanceTimersByTimeAsync(400);

beforeEach(() => {
  jest.useFakeTimers();
  // By default the server accepts the change and returns the user with it applied.
  mockPut.mockReset().mockImplementation(async (_, change) => ({ data: { ...user, ...change } }));
  store.dispatch(setCurrentUser(user));
});

test('an uploaded photo becomes the profile picture, and the menu is hidden while it is chosen', async () => {
  const { change, onDone, arrive } = open();
  void change.uploadPhoto(onDone);
  // The state is read at two moments: after 10 ms, while the menu is hidden, and after 410 ms,
  // when the upload is shown.
  await jest.advanceTimersByTimeAsync(10);
  expect(change.get().isAway).toBe(true);
  await settle();
  expect(change.get()).toEqual({ isAway: false, work: 'upload', percentage: 40 });
  expect(mockPut).not.toHaveBeenCalled();
  arrive();
  await settle();
  expect(mockPut).toHaveBeenCalledWith('auth/profile', { cover: 'temp/me.png' });
  expect(onDone).toHaveBeenCalledTimes(1);
  expect(change.get()).toEqual({ isAway: false, work: null, percentage: null });
});

test('a cancelled upload doesn’t change the profile picture, even if it still completes', async () => {
  const { change, onDone, cancel, arrive } = open();
  void change.uploadPhoto(onDone);
  await settle();
  change.cancelUpload();
  // The fake upload still succeeds here, so its result arrives after the cancellation and has to
  // be ignored.
  arrive();
  await settle();
  expect(cancel).toHaveBeenCalled();
  expect(mockPut).not.toHaveBeenCalled();
  expect(onDone).not.toHaveBeenCalled();
  expect(change.get().work).toBeNull();
  expect(said().severity).toBe('info');
});

test.each([
  ['without permission to read photos', { mayRead: false }, 'error'],
  ['when no photo is chosen', { photo: null }, undefined],
])('the profile picture stays unchanged %s', async (_, device, severity) => {
  const { change } = open(device);
  // Fake timers move only while settle advances them, so awaiting uploadPhoto alone could hang.
  await Promise.all([change.uploadPhoto(() => {}), settle()]);
  expect(mockPut).not.toHaveBeenCalled();
  expect(change.get()).toEqual({ isAway: false, work: null, percentage: null });
  if (severity) expect(said().severity).toBe(severity);
});

test('a rejected profile picture shows the reason and keeps the menu open', async () => {
  mockPut.mockRejectedValue({ message: 'Too large' });
  const { change, onDone, arrive } = open();
  void change.uploadPhoto(onDone);
  await settle();
  arrive();
  await settle();
  expect(said().message).toMatch(/Too large/);
  expect(onDone).not.toHaveBeenCalled();
  expect(change.get().work).toBeNull();
});

test.each([
  [true, [['auth/profile', { cover: null }]]],
  [false, []],
])('the default profile picture is restored only if the user confirms: %s', async (isMeant, calls) => {
  const { change } = open();
  // The promise can't be awaited yet, because it depends on the answer that the next line gives in
  // place of the dialog.
  const done = change.reset(() => {});
  store.getState().app.confirmation?.onClose?.(isMeant);
  store.dispatch(setConfirmation(null));
  await done;
  expect(mockPut.mock.calls).toEqual(calls);
  expect(change.get()).toEqual({ isAway: false, work: null, percentage: null });
});
