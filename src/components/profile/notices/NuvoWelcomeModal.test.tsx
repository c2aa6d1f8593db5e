/*
 * Checks that the push prompt is held back while the welcome request is open, and released
 * afterwards only if no welcome is shown. The mocked request is settled by hand, so the state can
 * be read both before and after the answer. The cases share the real store, so each sets the terms
 * and the user again.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { PortalHost } from '@/components/layout/Portal';
import { TERMS_VERSION } from '@/constants/account';
import { api } from '@/helpers/net/api';
import { setCurrentUser } from '@/redux/authSlice';
import { setAgreedTerms } from '@/redux/settingSlice';
import { store } from '@/redux/store';
import { isPushPromptDue } from '@/services/auth/oneTimeNotices';
import type { UserProfile } from '@/types/user';
import { NuvoWelcomeModal } from './NuvoWelcomeModal';

jest.mock('expo-router', () => ({ router: { push: jest.fn() } }));
jest.mock('@/helpers/net/api', () => ({ api: { get: jest.fn(), put: jest.fn(async () => ({})) } }));

const ada = { _id: 'a', uid: 'a', username: 'ada', termsAcceptance: { version: TERMS_VERSION } } as UserProfile;

// Each row holds a name, the data the server sends, and whether the push prompt is due afterwards;
// null makes the request fail.
test.each([
  ['the user is welcomed', { eligible: true }, false],
  ['the user is not welcomed', { eligible: false, available: true }, true],
  ['the request fails', null, true],
])('the push prompt waits until the server has said whether to welcome the user: %s', async (_, status, isNextDue) => {
  // The promise runs its function at once, so the real answer is in place before rendering.
  let answer = () => {};
  jest.mocked(api.get).mockReturnValue(
    new Promise((resolve, reject) => {
      answer = () => (status ? resolve({ data: status }) : reject({ status: 503 }));
    }),
  );
  store.dispatch(setAgreedTerms(true));
  store.dispatch(setCurrentUser(ada));
  const { unmount } = render(
    <Provider store={store}>
      <NuvoWelcomeModal />
      <PortalHost />
    </Provider>,
  );
  expect(isPushPromptDue(store.getState())).toBe(false);
  // Waiting inside act lets the promise callbacks, renders and effects finish before the store is
  // read.
  await act(async () => answer());
  expect(isPushPromptDue(store.getState())).toBe(isNextDue);
  expect(screen.queryAllByText('Welcome, ada!')).toHaveLength(isNextDue ? 0 : 1);
  // Unmounting clears the visibility flag in the shared store for the next case.
  unmount();
});
