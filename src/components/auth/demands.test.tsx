/*
 * Tests the human check and the age check with the real store, the real listener and both modals,
 * while the router, the browser, the network and the bot widget are mocked. Each test lets two
 * requests wait for the same check, acts as the user and compares how the requests end. Fake
 * timers drive the polling and the delays, so the tests move time forward with `wait`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import '@/config/i18n';
import { PortalHost } from '@/components/layout/Portal';
import { api } from '@/helpers/net/api';
import { requestAgeVerification, requiredUserCheckHandlers } from '@/helpers/net/userChecks';
import { hideBindAccountModal } from '@/redux/appSlice';
import { setCurrentUser } from '@/redux/authSlice';
import { store } from '@/redux/store';
import { listenForRequiredUserChecks } from '@/services/auth/requiredChecks';
import type { UserProfile } from '@/types/user';
import { AgeVerificationModal } from './checks/AgeVerificationModal';
import { HumanCheckModal } from './checks/HumanCheckModal';

jest.mock('expo-router', () => ({ usePathname: () => '/' }));
jest.mock('expo-web-browser', () => ({ openBrowserAsync: jest.fn() }));
jest.mock('@/helpers/net/api', () => ({ api: { post: jest.fn(), get: jest.fn() } }));

/**
 * The mocked widget puts its latest `onToken` here, so a test can call it in place of a solved or
 * expired challenge.
 */
const widget = { onToken: (_token: string | null) => {} };
jest.mock('./checks/TurnstileWidget', () => ({
  TurnstileWidget: (props: typeof widget) => {
    widget.onToken = props.onToken;
    return null;
  },
}));

/**
 * The async variant also lets promises settle between the timers, and `act` applies the state
 * updates before the test goes on.
 */
const wait = (ms: number) => act(async () => jest.advanceTimersByTimeAsync(ms));
const after = async (run: () => unknown) => {
  // `void` hides a returned promise from `act`, which therefore stays synchronous. The `wait(0)`
  // that follows lets the promise callbacks run.
  act(() => void run());
  await wait(0);
};
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const signIn = (user: Partial<UserProfile>) => act(() => void store.dispatch(setCurrentUser(user as UserProfile)));

let stop = () => {};
beforeEach(() => {
  jest.useFakeTimers();
  stop = listenForRequiredUserChecks();
  render(
    <Provider store={store}>
      <HumanCheckModal />
      <AgeVerificationModal />
      <PortalHost />
    </Provider>,
  );
});
afterEach(() => {
  stop();
  jest.useRealTimers();
});

/**
 * Calls `ask` twice in a row and returns an array that fills later, as the promises settle. An
 * empty array therefore means that both requests are still waiting, and the order of the entries
 * is the order in which they ended.
 */
function sendTwoRefusedRequests(ask: () => Promise<unknown>) {
  const ends: string[] = [];
  act(() => {
    for (const request of ['first', 'second']) {
      ask().then(
        () => ends.push(`${request} runs`),
        error => ends.push(`${request}: ${error.message}`),
      );
    }
  });
  return ends;
}

it('continues all requests that waited for a human check, but no later ones after it was closed', async () => {
  const ends = sendTwoRefusedRequests(() => requiredUserCheckHandlers.human!());
  // The server refuses token 'a', so its message appears and both requests keep waiting. The null
  // after it must not count as an answer. Token 'b' then releases both requests in their order.
  jest.mocked(api.post).mockRejectedValueOnce({ message: 'Not this time.' });
  await after(() => widget.onToken('a'));
  expect(screen.getByText('Not this time.')).toBeTruthy();
  await after(() => widget.onToken(null));
  expect(ends).toEqual([]);
  await after(() => widget.onToken('b'));
  expect(ends).toEqual(['first runs', 'second runs']);

  const closed = sendTwoRefusedRequests(() => requiredUserCheckHandlers.human!());
  let answer = () => {};
  // The server's answer is held back until `answer` is called, so that the modal can be closed
  // while the request is still under way.
  jest.mocked(api.post).mockReturnValueOnce(new Promise(resolve => (answer = () => resolve({ data: null }))));
  await after(() => widget.onToken('c'));
  await after(() => press('Close'));
  expect(closed).toEqual(['first: human check dismissed', 'second: human check dismissed']);
  // These two belong to a new check. The late success of the closed one must not let them run.
  const later = sendTwoRefusedRequests(() => requiredUserCheckHandlers.human!());
  await after(() => answer());
  expect(later).toEqual([]);
  // Ends the open check, because the next test uses the same store.
  await after(() => press('Close'));
});

it('keeps requests waiting while a guest signs up, and rejects them if the guest cancels', async () => {
  signIn({ _id: 'g', isAnonymous: true });
  const ends = sendTwoRefusedRequests(requestAgeVerification);
  press('Sign Up');
  expect(store.getState().app).toMatchObject({ bindAccountModalVisible: true, authModalVisible: false });
  // While the sign-up dialog is open, 5 seconds pass without a rejection. Once it closes, the
  // requests still wait after 1.9 seconds and are rejected by 2.1 seconds, so the cancellation
  // takes effect with a delay.
  await wait(5000);
  act(() => void store.dispatch(hideBindAccountModal()));
  await wait(1900);
  expect(ends).toEqual([]);
  await wait(200);
  expect(ends).toEqual(['first: age verification dismissed', 'second: age verification dismissed']);

  const others = sendTwoRefusedRequests(requestAgeVerification);
  press('Sign Up');
  act(() => void store.dispatch(hideBindAccountModal()));
  // The sign-up completes 1 second after the dialog closed, which is within that delay. The
  // requests must then still be waiting when 3 more seconds have passed.
  await wait(1000);
  signIn({ _id: 'g', isAnonymous: false });
  await wait(3000);

  jest.mocked(api.post).mockResolvedValueOnce({ data: { url: 'https://checks.example' } });
  // One answer for each poll: not verified, then a failure, because null makes the mock throw,
  // then verified. The failed poll must not end the waiting. The third answer arrives between 3.9
  // and 4.1 seconds after the press.
  const answers = [{ verified: false }, null, { verified: true }];
  jest.mocked(api.get).mockImplementation(async () => {
    const data = answers.shift();
    if (!data) throw new Error('offline');
    return { data };
  });
  press('Verify with a selfie');
  await wait(3900);
  expect(others).toEqual([]);
  await wait(200);
  expect(others).toEqual(['first runs', 'second runs']);
  expect(screen.queryByText('Age verification')).toBeNull();
});
