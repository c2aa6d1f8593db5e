import { Stack } from 'expo-router';
import { act, fireEvent, renderRouter, screen } from 'expo-router/testing-library';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { useRefresh } from '@/components/layout/RefreshProvider';
import { hideAuthModal, setNotificationCount, setOpenNotificationsPanel } from '@/redux/appSlice';
import { setCurrentUser } from '@/redux/authSlice';
import { store } from '@/redux/store';
import type { UserProfile } from '@/types/user';
import { TabsLayout } from './TabsLayout';

// The layout is mocked so that each test can choose between tab bar and sidebar, whatever the
// window's size.
jest.mock('@/components/layout/LayoutProvider', () => ({ useLayoutContext: jest.fn() }));
// Requests are answered locally, with an empty list of notifications.
jest.mock('@/helpers/net/api', () => ({
  api: { put: async () => ({}) },
  globalApi: { get: async () => ({ data: { notifications: [] } }) },
}));

/**
 * Makes the number of refreshes asked of a tab visible as text, so that the tests can read it from
 * the screen.
 */
const Asked = ({ name }: { name: string }) => <Text>{`${name} asked ${useRefresh().refreshState[name] ?? 0}`}</Text>;

/**
 * The layout must be set before rendering, since the first render already reads it. The root
 * layout supplies the store and a stack, in which the store and earning pages lie outside the
 * tabs.
 */
function open(path: string, isDesktopLayout: boolean) {
  jest.mocked(useLayoutContext).mockReturnValue({ isDesktopLayout, isTabletLayout: false } as never);
  return renderRouter(
    {
      _layout: () => (
        <Provider store={store}>
          <Stack />
        </Provider>
      ),
      '(tabs)/_layout': TabsLayout,
      '(tabs)/index': () => <Asked name="index" />,
      '(tabs)/explore': () => <Asked name="explore" />,
      '(tabs)/creation': () => null,
      '(tabs)/chats': () => null,
      '(tabs)/profile': () => null,
      'store/index': () => null,
      'earn-mana': () => null,
    },
    { initialUrl: path },
  );
}

// Both the logo and the first tab are labelled "Home".
const press = (name: string) => fireEvent.press(screen.getAllByLabelText(name).at(-1)!);

// The first press only navigates, so the count is still 0. The next two find the tab open and
// raise it to 2.
test('pressing a tab opens it, and pressing the open tab reloads it', () => {
  const page = open('/', false);
  press('Explore');
  expect(page.getPathname()).toBe('/explore');
  expect(screen.getByText('explore asked 0')).toBeVisible();
  press('Explore');
  press('Explore');
  expect(page.getPathname()).toBe('/explore');
  expect(screen.getByText('explore asked 2')).toBeVisible();
});

// Starts on the chats, so pressing "Chats" concerns the open page. The 0 after "Home" shows that
// switching tabs is not counted as a refresh.
test('the desktop sidebar switches between tabs, and can be collapsed and expanded', () => {
  const page = open('/chats', true);
  expect(screen.getByRole('link', { name: 'Chats' })).toBeSelected();
  press('Chats');
  press('Home');
  expect(page.getPathname()).toBe('/');
  expect(screen.getByText('index asked 0')).toBeVisible();
  // Collapsing removes the text labels, which is why the query for "Explore" finds nothing until
  // the sidebar is expanded.
  press('Collapse sidebar');
  expect(screen.queryByText('Explore')).toBeNull();
  press('Expand sidebar');
  expect(screen.getByText('Explore')).toBeVisible();
});

test('asks signed-out users to sign in for the store and notifications, but not for earning credits', () => {
  store.dispatch(setCurrentUser(null));
  const page = open('/', true);
  // The dialog is hidden after each press, so that the next one has to open it anew.
  for (const name of ['Diriv Store', 'Diriv: 0', 'Notifications']) {
    press(name);
    expect(store.getState().app.authModalVisible).toBe(true);
    act(() => store.dispatch(hideAuthModal()));
  }
  expect(page.getPathname()).toBe('/');
  press('Dova: 0');
  expect(page.getPathname()).toBe('/earn-mana');
});

// Balances are displayed multiplied by 100: 123.456 becomes 12,345.6 and is shortened to 12.3k,
// and 10 becomes 1,000. The paid balance arrives as a decimal wrapped in an object.
test('shows the balances of a signed-in user, and opens the notifications once on request', async () => {
  const user = { _id: '1', availableFreeBalance: 123.456, availablePaidBalance: { $numberDecimal: '10' } };
  store.dispatch(setCurrentUser(user as UserProfile));
  store.dispatch(setNotificationCount({ total: 150 }));
  open('/', true);
  expect(screen.getByRole('button', { name: 'Dova: 12.3k' })).toBeVisible();
  expect(screen.getByRole('button', { name: 'Diriv: 1,000' })).toBeVisible();
  expect(screen.getByRole('button', { name: /^Notifications, 150 unread$/i })).toBeVisible();
  // The label has the exact count, but the badge stops at 99+. The badge is hidden from
  // accessibility tools, so the query has to include hidden elements.
  expect(screen.getByText('99+', { includeHiddenElements: true })).toBeTruthy();

  act(() => store.dispatch(setOpenNotificationsPanel(true)));
  // The request is already reset while the panel opens, so closing the panel does not make it open
  // again.
  expect(store.getState().app.openNotificationsPanel).toBe(false);
  fireEvent.press(await screen.findByRole('button', { name: 'Close' }));
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
});
