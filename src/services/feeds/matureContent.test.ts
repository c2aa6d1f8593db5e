/*
 * Runs the switch for mature content against the real store, with mocked network and document
 * calls. Turning it on leads through the age check and a confirmation, which the tests answer
 * through the store, to the write of the settings document. Turning it off goes straight to the
 * write. Whether that write happened shows where the path ended.
 */
import { setCurrentUser } from '@/redux/authSlice';
import { store } from '@/redux/store';
import type { UserProfile } from '@/types/user';
import { disableMatureContent, enableMatureContent } from './matureContent';

/**
 * Jest moves `jest.mock` above the imports and lets its factories use only outside variables whose
 * names begin with `mock`. The arrow functions in the factories read them only when called, after
 * they have been set.
 */
const mockGet = jest.fn();
const mockPut = jest.fn(async () => ({ data: undefined }));
const mockProve = jest.fn();
const mockWrite = jest.fn();
jest.mock('@/helpers/net/api', () => ({
  api: { get: () => mockGet(), put: () => mockPut() },
  requestAgeVerification: () => mockProve(),
}));
jest.mock('@/helpers/net/liveDocuments', () => ({ writeUserDocument: (...call: unknown[]) => mockWrite(...call) }));

beforeEach(() => {
  // A reset also removes rejections set by an earlier test. `mockPut` is only cleared below,
  // because it has to keep its implementation.
  for (const mock of [mockGet, mockProve, mockWrite]) mock.mockReset().mockResolvedValue({ data: {} });
  mockPut.mockClear();
  store.dispatch(setCurrentUser({ _id: 'ada', uid: 'u1', username: 'ada' } as UserProfile));
});

const answer = async (isMeant: boolean) => {
  // The question appears only after the age check has settled, which takes several promise turns.
  // If the check is refused, no question appears and the loop ends after ten turns.
  for (let turn = 0; turn < 10 && !store.getState().app.confirmation; turn++) await Promise.resolve();
  store.getState().app.confirmation?.onClose?.(isMeant);
};

test.each([
  ['no age verification is required', {}, true, true],
  ['the user declines the confirmation', {}, false, false],
  ['the age verification succeeds', { required: true }, true, true],
  ['the age verification is not completed', { required: true, refuses: true }, true, false],
])(
  'turning on mature content when %s',
  async (_, { required, refuses }: { required?: boolean; refuses?: boolean }, isMeant, isOn) => {
    mockGet.mockResolvedValue({ data: { required } });
    if (refuses) mockProve.mockRejectedValue(new Error('closed'));
    const done = enableMatureContent();
    await answer(isMeant);
    expect(await done).toBe(isOn);
    expect(mockWrite.mock.calls).toEqual(isOn ? [['settings', 'u1', { nsfw: true }]] : []);
    expect(mockProve).toHaveBeenCalledTimes(required ? 1 : 0);
  },
);

test('turning off mature content needs no confirmation, and shows an error if it can’t be saved', async () => {
  expect(await disableMatureContent()).toBe(true);
  expect(mockWrite).toHaveBeenCalledWith('settings', 'u1', { nsfw: false });
  expect(mockPut).toHaveBeenCalledTimes(1);
  mockWrite.mockRejectedValue({ message: 'Not allowed' });
  expect(await disableMatureContent()).toBe(false);
  // The count is still one, because a failed write returns before the copy in the profile is
  // updated.
  expect(mockPut).toHaveBeenCalledTimes(1);
  expect(store.getState().app.snackbar).toMatchObject({ message: 'Not allowed', severity: 'error' });
});
