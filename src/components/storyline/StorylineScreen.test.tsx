/*
 * Renders the storyline page through a test router with the real Redux store and checks what a
 * reader finds on it, first for the current storyline and then for a chat's snapshot. Network,
 * Firebase, guest sign-in and the music player are mocked. Before each test the user is cleared
 * and the mocked request is set to answer with the same story; `open` then mounts the route and
 * lets pending work settle.
 */
import '@/config/i18n';
import { act, fireEvent, renderRouter, screen } from 'expo-router/testing-library';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { globalApi } from '@/helpers/net/api';
import { setCurrentUser } from '@/redux/authSlice';
import { setChatInfo } from '@/redux/chatSlice';
import { store } from '@/redux/store';
import type { Storyline } from '@/types/storyline';
import { StorylineScreen } from './StorylineScreen';

// Jest hoists this call above the imports, so the factory creates its mock functions inside
// itself. `globalApi` has its own `get`, so that setting its answer leaves `api.get` returning
// null data.
jest.mock('@/helpers/net/api', () => {
  const answer = async () => ({ data: null });
  const api = { get: jest.fn(answer), post: jest.fn(answer) };
  return { ...jest.requireActual('@/helpers/net/apiTypes'), api, globalApi: { ...api, get: jest.fn(answer) } };
});
jest.mock('@/config/firebase', () => ({ auth: {} }));
jest.mock('@/services/auth/guest', () => ({ signInAsGuest: jest.fn() }));
jest.mock('@/services/music/musicPlayer', () => ({ MusicPlayerService: {} }));

const id = '0123456789abcdef01234567';
const story: Storyline = {
  _id: id,
  title: 'Night Ferry',
  plot: 'A river.',
  version: 3,
  cover: { url: 'http://localhost/cover.webp' },
  characters: [{ _id: 'a', name: 'Morwenna' }],
  firstMessages: ['The bell rings twice.'],
  tags: [{ _id: 't', name: 'River' }],
};

const Frame = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
const Page = () => (
  <Frame>
    <StorylineScreen />
  </Frame>
);

/**
 * The empty async `act` lets resolved promises and the state updates they cause finish before the
 * first assertion.
 */
async function open(query = '') {
  const page = renderRouter({ 'storylines/[_storylineId]/index': Page }, { initialUrl: `/storylines/${id}${query}` });
  await act(async () => {});
  return page;
}

beforeEach(() => {
  store.dispatch(setCurrentUser(null));
  jest.mocked(globalApi.get).mockResolvedValue({ data: story });
});

it('shows the title, characters and opening of a storyline', async () => {
  await open();
  expect(screen.getByRole('header', { name: 'Night Ferry' })).toBeTruthy();
  expect(screen.getByRole('link', { name: 'Morwenna' })).toBeTruthy();
  for (const name of ['Start Now', 'Show Gallery, 1 images']) {
    expect(screen.getByRole('button', { name })).toBeTruthy();
  }
  // Leaving out the first letter lets the pattern match even if that letter is rendered in an
  // element of its own.
  expect(screen.getByText(/he bell rings twice\./)).toBeTruthy();
});

it('marks a chat’s snapshot of the storyline as such, and links to the current version', async () => {
  // The snapshot differs from the mocked answer in title and version, so the heading tells which
  // of the two is on screen.
  store.dispatch(setChatInfo({ _id: 'c', storylineSnapshot: { ...story, title: 'Old Ferry', version: 1 } } as never));
  await open('?snapshotType=chat-storyline');
  expect(screen.getByText('This is a snapshot (v1)')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Start Now' })).toBeNull();
  expect(screen.queryByText('Related Content')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Live View' }));
  await act(async () => {});
  expect(screen.getByRole('header', { name: 'Night Ferry' })).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Start Now' })).toBeTruthy();
});
