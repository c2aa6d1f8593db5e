/*
 * Tests how the authentication modal handles repeated submits and the Android back button, using
 * the real store and a mocked account service. Both tests open the modal through the store and
 * read its visibility from there. They share that store, so each one ends with the modal closed.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BackHandler } from 'react-native';
import { Provider } from 'react-redux';
import '@/config/i18n';
import { PortalHost } from '@/components/layout/Portal';
import { showAuthModal } from '@/redux/appSlice';
import { store } from '@/redux/store';
import { account } from '@/services/auth/account';
import { AuthenticationModal } from './AuthenticationModal';

jest.mock('expo-router', () => ({ usePathname: () => '/' }));
jest.mock('@/config/signInProviders', () => ({ SIGN_IN_PROVIDERS: ['google'] }));
jest.mock('@/config/firebase', () => ({ auth: { currentUser: null } }));
jest.mock('@/helpers/net/api', () => ({ api: {} }));
jest.mock('@/services/auth/account', () => ({ account: { login: jest.fn(), signInWith: jest.fn() } }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Advances the fake clock inside act and lets pending promises settle, so wait(0) is enough to
 * process a rejection.
 */
const wait = (ms: number) => act(async () => jest.advanceTimersByTimeAsync(ms));
const isOpen = () => store.getState().app.authModalVisible;

/**
 * The spy must be in place before rendering to catch the listener. pressBack looks up the latest
 * registered handler at the time of the press, because the component may have registered a newer
 * one since it opened.
 */
function open() {
  const listen = jest.spyOn(BackHandler, 'addEventListener');
  store.dispatch(showAuthModal({ mode: 'login', email: 'Ada' }));
  render(
    <Provider store={store}>
      <AuthenticationModal />
      <PortalHost />
    </Provider>,
  );
  return { pressBack: () => act(() => void listen.mock.calls.at(-1)![1]()) };
}

it('submits the form once from the last field, and stays open while the request is running', async () => {
  // Receives the promise's reject function when login is called, so the test decides when the
  // request fails.
  let answer = (_error: object) => {};
  jest.mocked(account.login).mockImplementation(() => new Promise((_, reject) => (answer = reject)));
  const { pressBack } = open();
  fireEvent.changeText(screen.getByLabelText('Password'), ' secret ');
  fireEvent(screen.getByLabelText('Password'), 'submitEditing');
  // The second submit comes while the first request is pending and must not reach login. The
  // expected password also shows that its spaces are kept.
  fireEvent(screen.getByLabelText('Password'), 'submitEditing');
  expect(jest.mocked(account.login).mock.calls).toEqual([[{ usernameOrEmail: 'Ada', password: ' secret ' }]]);
  pressBack();
  await wait(1000);
  expect(isOpen()).toBe(true);

  answer({ message: 'The name or the password is not right.' });
  await wait(0);
  expect(store.getState().app.snackbar).toMatchObject({
    severity: 'error',
    message: expect.stringMatching(/not right/),
  });
  // With the request over, the same press now closes the modal.
  pressBack();
  await wait(1000);
  expect(isOpen()).toBe(false);
});

it('ignores the back button right after a sign-in provider was dismissed', async () => {
  jest.mocked(account.signInWith).mockRejectedValue({ code: 'auth/popup-closed-by-user' });
  const { pressBack } = open();
  fireEvent.press(screen.getByRole('button', { name: 'Sign in with Google' }));
  // At 499 ms after the dismissal a back press must still be ignored; a second later, the next one
  // closes the modal.
  await wait(499);
  pressBack();
  await wait(1000);
  expect(isOpen()).toBe(true);
  pressBack();
  await wait(1000);
  expect(isOpen()).toBe(false);
});
