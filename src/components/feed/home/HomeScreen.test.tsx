/*
 * Renders the home screen inside a test router with the real store and providers, while network
 * answers are mocked and time is faked. Each test sets its answers by looking at the request's
 * path and parameters, opens the page, and moves the clock on until the delayed shelves and
 * requests have run. The store is shared by all the tests, so the content filter is put back after
 * each one.
 */
import { act, fireEvent, renderRouter, screen } from 'expo-router/testing-library';
import { Provider } from 'react-redux';
import { LayoutProvider } from '@/components/layout/LayoutProvider';
import { RefreshProvider } from '@/components/layout/RefreshProvider';
import { globalApi } from '@/helpers/net/api';
import { setNSFW } from '@/redux/settingSlice';
import { store } from '@/redux/store';
import { HomeScreen } from './HomeScreen';

// Jest hoists these mocks above the imports, so the screen gets them when it is loaded. `post`
// resolves with an empty object, so calls that send something don't fail.
jest.mock('@/helpers/net/api', () => ({ globalApi: { get: jest.fn(), post: jest.fn(async () => ({})) } }));
jest.mock('@/components/shell/MainHeader', () => ({ MainHeader: () => null }));
// The replacement is required inside the factory, because a hoisted factory can't use the file's
// imports.
jest.mock('@shopify/flash-list', () => {
  const { FlatList } = jest.requireActual('react-native');
  return { FlashList: FlatList };
});

const get = jest.mocked(globalApi.get);
/**
 * Turns a name into a stable hexadecimal id: "Pip" is padded to 12 characters and gives 24 digits.
 * A longer name is not cut.
 */
const id = (name: string) => Buffer.from(name.padEnd(12, '.')).toString('hex');
const story = (title: string) => ({ _id: id(title), title, type: 'storyline' });

function open() {
  const page = () => (
    <Provider store={store}>
      <LayoutProvider>
        <RefreshProvider>
          <HomeScreen />
        </RefreshProvider>
      </LayoutProvider>
    </Provider>
  );
  return renderRouter({ index: page, 'storylines/[id]': () => null }, { initialUrl: '/' });
}

/**
 * Matches the start of the label only, since more text may follow the title. The query gives null
 * for a missing card, so absence can be tested too.
 */
const card = (title: string) => screen.queryByRole('button', { name: new RegExp(`^${title}`) });

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation();
});
// Wrapped in `act`, as components still mounted may react to the change.
afterEach(() => act(() => store.dispatch(setNSFW(false))));

it('hides shelves that are empty or fail to load, and opens a story with its source', async () => {
  get.mockImplementation(async (path, { params = {} } = {}) => {
    // One request fails, one shelf and the newest list get a story, and everything else comes back
    // empty.
    if (params.featured) throw new Error('offline');
    if (params.period === 'today' && !params.category) return { data: { data: [story('The Lantern')] } };
    return { data: { data: path === 'search' && params.sortType === 'publishedAt' ? [story('Brand New')] : [] } };
  });
  const page = open();
  // Three seconds go past the longest shelf delay, 1900 ms, so each shelf has had its turn.
  await act(() => jest.advanceTimersByTimeAsync(3000));
  expect(screen.getByLabelText('Trending Today')).toBeOnTheScreen();
  expect(screen.queryByLabelText('Seen on Ads')).toBeNull();
  expect(screen.queryByLabelText('Visual Novel Ready')).toBeNull();
  fireEvent.press(card('Brand New')!);
  expect(page.getPathnameWithParams()).toBe(`/storylines/${id('Brand New')}?src=home_recently`);
});

it('ignores late responses to requests from before the content filter changed', async () => {
  // Holds the resolvers of the unanswered requests, so the test decides when they are answered.
  const late: (() => void)[] = [];
  get.mockImplementation(async (_, { params = {} } = {}) => {
    if (params.sortType !== 'publishedAt') return { data: { data: [] } };
    if (!params.nsfw) return { data: { data: [story('For Everybody')] } };
    // Only the newest list with the filter on is held back; with it off, the answer comes at once.
    await new Promise<void>(resolve => late.push(resolve));
    return { data: { data: [story('For Adults')] } };
  });
  store.dispatch(setNSFW(true));
  open();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  act(() => store.dispatch(setNSFW(false)));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  // Makes sure that a request really is pending. Without one, the checks below would pass without
  // proving anything.
  expect(late).toHaveLength(1);
  for (const answer of late) answer();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(card('For Everybody')).toBeOnTheScreen();
  expect(card('For Adults')).toBeNull();
});

it('shows a character with a description', async () => {
  const pip = { _id: id('Pip'), type: 'character', name: 'Pip', descriptionSummary: 'Never been let in.' };
  get.mockImplementation(async (_, { params = {} } = {}) => ({
    data: { data: params.type === 'character' ? [pip] : [] },
  }));
  open();
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.getByText('Never been let in.')).toBeOnTheScreen();
});
