/*
 * Renders staff pages with a production configuration and checks who sees them. The real Redux
 * store is shared by the tests, so a user set in one test remains until the next dispatch.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import '@/config/i18n';
import { setCurrentUser } from '@/redux/authSlice';
import { store } from '@/redux/store';
import type { UserProfile } from '@/types/user';
import { CrashTestPage } from './crash/CrashTestPage';
import { NotificationSender } from './NotificationSender';
import { TestHub } from './TestHub';

jest.mock('@/config/env', () => {
  const env = jest.requireActual('@/config/env');
  // Changes the real configuration object in place, so its other values stay real for the pages
  // under test.
  env.default.production = true;
  return env;
});
jest.mock('@/config/notification', () => ({}));
jest.mock('expo-router', () => {
  const { Text } = jest.requireActual('react-native');
  return {
    // Turns a redirect into text that the tests can search for.
    Redirect: ({ href }: { href: string }) => <Text>away to {href}</Text>,
    useRouter: () => ({}),
    useLocalSearchParams: () => ({}),
  };
});

const show = (Screen: () => React.ReactNode) =>
  render(
    <Provider store={store}>
      <Screen />
    </Provider>,
  );
/**
 * An empty object signs in a user without staff rights; null passes through as null and signs out.
 */
const arrive = (user: Partial<UserProfile> | null) =>
  act(() => void store.dispatch(setCurrentUser(user && ({ _id: 'ada', username: 'ada', ...user } as UserProfile))));

it.each([
  ['the test hub', TestHub, '🔥 Sentry Crash Tests'],
  ['the crash test page', CrashTestPage, /scenario:/],
])('shows %s only to staff in production, and redirects other users', (_, Screen, sign) => {
  // Rendered once: the later dispatches must switch the mounted page in both directions.
  show(Screen);
  for (const staff of [{ admin: true }, { tester: true }]) {
    arrive(staff);
    expect(screen.getByText(sign)).toBeTruthy();
    arrive({});
    expect(screen.queryByText(sign)).toBeNull();
    expect(screen.getByText('away to /')).toBeTruthy();
  }
  arrive(null);
  expect(screen.getByText('away to /')).toBeTruthy();
});

it('redirects even admins from the notification test page in production', () => {
  arrive({ admin: true });
  show(NotificationSender);
  expect(screen.getByText('away to /')).toBeTruthy();
});
