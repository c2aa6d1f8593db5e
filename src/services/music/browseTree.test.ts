/*
 * Follows the browse tree through one long test: nothing loads before music was played, failures
 * publish nothing, and a published tree is reused until the user changes or it gets too old. The
 * steps depend on their order, because the module's state and the stored flag carry over. The
 * length of `mockTrees` counts the published trees.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import api from '@/helpers/net/api';
import { setCurrentUser } from '@/redux/authSlice';
import { store } from '@/redux/store';
import type { UserProfile } from '@/types/user';
import { refreshMusicBrowseTree, refreshMusicBrowseTreeOnLaunch } from './browseTree';

const mockTrees: unknown[] = [];
jest.mock('@/helpers/device/carAndLockScreenMediaBrowser', () => ({
  carAndLockScreenMediaBrowser: { setBrowseTree: (tree: unknown) => mockTrees.push(tree) },
}));
jest.mock('@/helpers/net/api', () => ({ __esModule: true, default: { get: jest.fn() } }));
const get = api.get as jest.Mock;

const song = { _id: 's', songTitle: 'Song', _userId: { _id: 'u', username: 'Ada' }, media: { _id: 'm', url: 's.mp3' } };
/**
 * Has no media and therefore no address, so it is dropped, and playlist S, which holds nothing
 * else, goes with it.
 */
const silent = { _id: 'x', songTitle: 'On its way' };
/**
 * The recent playlists and the tracks of the chart 'gone' have no entry, so these requests fail;
 * their sections must vanish without harming the others.
 */
const answers: Record<string, unknown> = {
  'music/playlists/my': { playlists: [{ _id: 'P', title: 'Mine' }] },
  'music/playlists/saved': { playlists: [{ _id: 'S', title: 'Silent' }] },
  'music/radio/next': { tracks: [song, silent] },
  'music/home': { charts: [{ _id: 'gone' }] },
  'music/playlists/P': { tracks: [song, silent] },
  'music/playlists/S': { tracks: [silent] },
};
const answer = async (path: string) => {
  if (!answers[path]) throw new Error('404');
  return { data: answers[path] };
};

beforeEach(() => {
  mockTrees.length = 0;
  jest.useFakeTimers();
});

test('the car menu lists all music, and reloads for another user or after half an hour', async () => {
  await refreshMusicBrowseTreeOnLaunch();
  expect(get).not.toHaveBeenCalled();

  get.mockRejectedValue(new Error('offline'));
  await refreshMusicBrowseTree();
  expect(mockTrees).toEqual([]);

  get.mockImplementation(answer);
  // The second call finds the first one still building and returns, so only one tree is published.
  await Promise.all([refreshMusicBrowseTree(), refreshMusicBrowseTree()]);
  const heard = { title: 'Song', artist: 'Ada', artworkUrl: undefined, url: 's.mp3' };
  expect(mockTrees).toEqual([
    [
      expect.objectContaining({
        mediaId: 'cat:library',
        items: [
          { mediaId: 'collection:P', title: 'Mine', artworkUrl: undefined, children: [{ ...heard, mediaId: 's|P' }] },
        ],
      }),
      expect.objectContaining({ mediaId: 'cat:radio', items: [{ ...heard, mediaId: 's' }] }),
    ],
  ]);

  await refreshMusicBrowseTree();
  expect(mockTrees).toHaveLength(1);
  store.dispatch(setCurrentUser({ _id: 'ada' } as UserProfile));
  await refreshMusicBrowseTree();
  expect(mockTrees).toHaveLength(2);
  // The fake timers move `Date.now()` as well. At exactly 30 minutes the tree is no longer fresh.
  jest.advanceTimersByTime(30 * 60_000);
  await refreshMusicBrowseTreeOnLaunch();
  expect(mockTrees).toHaveLength(3);
  expect(await AsyncStorage.getItem('browseTree:hasPlayedMusic')).toBe('1');
});
