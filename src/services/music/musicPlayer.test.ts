/*
 * Runs the music player with the queue player and the store against a fake audio clip, and checks
 * the state after commands and clip events. `start` creates a player for each test, `sound` tells
 * it what the clip is doing, and `done` records what the player asks of the clip. The store and
 * the mock records are shared by all tests, so each test leaves an empty queue behind and clears
 * the records it needs.
 */
import type { AudioClipStatus } from '@/helpers/media/audioClip.types';
import { createFakeAudioClip } from '@/helpers/media/fakeAudioClip';
import api from '@/helpers/net/api';
import { setCurrentUser } from '@/redux/authSlice';
import { selectPlayer } from '@/redux/playerSlice';
import { store } from '@/redux/store';
import { speechPlayback } from '@/services/sound/speechPlayback';
import type { LeanTrack } from '@/types/player';
import type { UserProfile } from '@/types/user';
import { createMusicPlayer } from './musicPlayer';
import { createQueuePlayer } from './queuePlayer';

jest.mock('@/helpers/media/audioClip', () => ({ setMusicAudioMode: async () => {} }));
jest.mock('@/helpers/net/api', () => ({
  __esModule: true,
  default: { get: jest.fn(), post: jest.fn(async () => ({})) },
}));
// `find` returns the address unchanged, so the clip's record reads 'load a0.mp3'; `fetch` only
// notes what would be preloaded.
jest.mock('@/helpers/media/songCache', () => ({
  songFileCache: { find: (url: string) => url, fetch: (url: string) => mockFetched.push(url), forget() {} },
}));
jest.mock('@/helpers/device/window/watchOnline', () => ({
  isOffline: () => mockIsOffline,
  onBackOnline: () => () => {},
}));
jest.mock('./browseTree', () => ({ refreshMusicBrowseTree: async () => {} }));
jest.mock('./playbackReport', () => ({
  musicNsfwParams: () => ({}),
  registerPlayerSession: async () => {},
  reportPlaybackPosition: async (...report: unknown[]) => mockReports.push(report),
}));
/**
 * Jest moves the mock factories above these lines and lets them refer to outside variables only if
 * the names start with `mock`. They are read inside functions, so they have their values by the
 * time of a call.
 */
let mockIsOffline = false;
const mockReports: unknown[] = [];
const mockFetched: string[] = [];
const get = api.get as jest.Mock;

const state = () => selectPlayer(store.getState());
/**
 * The async variant also lets pending promises run between timers, which the synchronous one
 * doesn't.
 */
const settle = () => jest.advanceTimersByTimeAsync(100);
const song = (_id: string): LeanTrack => ({ _id, title: _id, url: `${_id}.mp3`, duration: 60 });
const songs = (name: string, count: number) => Array.from({ length: count }, (_, i) => song(`${name}${i}`));
/**
 * Gives lean tracks the shape of a server answer, with the address inside `media`, so that they go
 * through the player's conversion.
 */
const sent = (tracks: LeanTrack[]) => tracks.map(({ _id, url }) => ({ _id, songTitle: _id, media: { _id, url } }));

function start() {
  const { done, create, sound: tell } = createFakeAudioClip();
  const service = createMusicPlayer(events => createQueuePlayer(events, create, () => 0));
  const sound = async (status: Partial<AudioClipStatus> = {}) => {
    // Fills in the length of the test songs unless the status has its own, then lets the player
    // react before anything is checked.
    tell({ duration: 60, ...status });
    await settle();
  };
  const end = () => sound({ isPlaying: false, isFinished: true, currentTime: 60 });
  return { service, done, sound, end };
}

beforeEach(() => {
  jest.useFakeTimers();
  // The reset also removes answers left over from the previous test. By default, requests succeed
  // without any `data`.
  get.mockReset().mockResolvedValue({});
});

test('an album is followed by the next one, unless repeat is on', async () => {
  // A has only 3 songs, so its successor is fetched right at the start. B repeats 'a1', which is
  // already in the queue and must be left out: 3 + 5 = 8 entries.
  const answers: Record<string, unknown> = {
    'music/playlists/A': { tracks: sent(songs('a', 3)) },
    'music/playlists/A/next-up': { playlist: { _id: 'B', title: 'Next', type: 'album' } },
    'music/playlists/B': { tracks: sent([song('a1'), ...songs('b', 5)]) },
  };
  get.mockImplementation(async (path: string) => ({ data: answers[path] }));
  const { service, end } = start();
  await Promise.all([service.playCollection({ _id: 'A', type: 'album' }), settle()]);
  await settle();
  expect(state()).toMatchObject({ currentIndex: 0, isPlaying: true, context: { id: 'A' } });
  expect(
    state()
      .queue.map(({ _id }) => _id)
      .join(' '),
  ).toBe('a0 a1 a2 b0 b1 b2 b3 b4');
  // Three endings lead from index 0 to 3, the first song of B, where the context has to change
  // along with the song.
  await end();
  await end();
  await end();
  expect(state()).toMatchObject({ currentIndex: 3, context: { id: 'B', type: 'album' } });
  await service.prev();
  expect(state()).toMatchObject({ currentIndex: 2, context: { id: 'A' } });
  service.next();
  expect(state()).toMatchObject({ currentIndex: 3, context: { id: 'B' } });
  // Repeat applies to the playing album only, so the three songs of A are cut off: 'b0' moves from
  // index 3 to 0, and 5 songs remain.
  service.setRepeat('all');
  expect(state()).toMatchObject({ currentIndex: 0 });
  expect(state().queue).toHaveLength(5);
  service.playAt(4);
  await end();
  expect(state()).toMatchObject({ currentIndex: 0, isPlaying: true });
  service.stop();
  expect(state()).toMatchObject({ queue: [], isPlaying: false, context: null });
});

test('a single track is followed by radio tracks, but the music of a story isn’t', async () => {
  // The radio offers 'one' again, which is already playing, so only 'two' may be added.
  get.mockResolvedValue({ data: { tracks: sent([song('one'), song('two')]) } });
  const { service, end } = start();
  await service.playTrack(song('one'));
  await settle();
  expect(state().queue.map(({ _id }) => _id)).toEqual(['one', 'two']);
  // Turning repeat on takes the radio track out again, because only the chosen track is to be
  // repeated.
  service.cycleRepeatMode();
  expect(state()).toMatchObject({ userRepeatMode: 'all', queue: [{ _id: 'one' }] });
  service.setRepeat('off');
  // A story's music has neither repeat nor radio after it, so the end of its only song stops
  // playback.
  await service.playTrack(song('tale'), { type: 'story', id: 'chat' });
  await end();
  expect(state()).toMatchObject({ queue: [{ _id: 'tale' }], isPlaying: false, repeatMode: 'off' });
  await service.playQueue(songs('x', 2));
  // The mode chosen with `cycleRepeatMode` outlasts both `setRepeat('off')` and the story, and
  // applies again to the next ordinary queue.
  expect(state().repeatMode).toBe('all');
  service.stop();
});

test('only the last queue plays if two are started at the same time', async () => {
  const { service, done } = start();
  // The start index 42 lies beyond the nine songs and is limited to the last one, 8.
  await Promise.all([service.playQueue(songs('a', 9)), service.playQueue(songs('b', 9), 42), settle()]);
  expect(state()).toMatchObject({ currentIndex: 8, queue: songs('b', 9).map(({ _id }) => ({ _id })) });
  // A single load shows that the first queue was given up before any of its songs reached the
  // clip.
  expect(done.filter(what => what.startsWith('load'))).toEqual(['load b8.mp3']);
  // A queue without any playable address is ignored, and the nine songs stay.
  await service.playQueue([{ ...song('mute'), url: null }]);
  expect(state().queue).toHaveLength(9);
  service.stop();
});

test('a lost connection is retried twice from the same position, and blocked playback shows as paused', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  // Makes the failures count as a lost connection: the song is kept and finally paused, whereas
  // the same failures while online lead to the next song.
  mockIsOffline = true;
  const { service, done, sound } = start();
  await Promise.all([service.playQueue(songs('a', 9)), settle()]);
  await sound({ currentTime: 12 });
  done.length = 0;
  await sound({ isFailed: true, isPlaying: false });
  await jest.advanceTimersByTimeAsync(2000);
  // The retry loads the song anew, so it has to seek to second 12, the last reported position,
  // before playing.
  expect(done).toEqual(['load a0.mp3', 'seek 12', 'play']);
  await sound({ isFailed: true });
  await jest.advanceTimersByTimeAsync(4000);
  await sound({ isFailed: true });
  await jest.advanceTimersByTimeAsync(60_000);
  // The third failure brings no further load, even after a minute; the two counted here are the
  // retries.
  expect(done.filter(what => what.startsWith('load'))).toHaveLength(2);
  expect(state().isPlaying).toBe(false);
  // Resuming by hand works after the retries are used up, and still remembers the position.
  await service.resume();
  expect(done.slice(-3)).toEqual(['load a0.mp3', 'seek 12', 'play']);
  await sound({ isFailed: true, isRefused: true, isPlaying: false });
  expect(state().isPlaying).toBe(false);
  service.stop();
});

test('one failed song is skipped, a second one in a row stops the music, and both are reported', async () => {
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  // The previous test has set this shared flag to true.
  mockIsOffline = false;
  const { service, sound } = start();
  await Promise.all([service.playQueue(songs('a', 9)), settle()]);
  const fail = async () => {
    // One failure of the first attempt and two of the retries. Waiting 4 seconds is enough for
    // each retry to begin.
    for (let i = 0; i < 3; i += 1) {
      await sound({ isFailed: true, isPlaying: false });
      await jest.advanceTimersByTimeAsync(4000);
    }
  };
  await fail();
  expect(state()).toMatchObject({ currentIndex: 1, isPlaying: true });
  expect(store.getState().app.snackbar.message).toContain('a0');
  // The index stays at 1: after two failed songs in a row, the player gives up instead of running
  // through the whole queue.
  await fail();
  expect(state()).toMatchObject({ currentIndex: 1, isPlaying: false });
  expect(store.getState().app.snackbar.message).toContain('a1');
  service.stop();
});

test('the playback position is reported every 10 seconds, and the next song is preloaded', async () => {
  const { service, sound } = start();
  await Promise.all([service.playQueue(songs('a', 9), 3, { type: 'album', id: 'A' }), settle()]);
  // Starting the queue may already have recorded something, and earlier tests have too; only what
  // follows counts.
  mockReports.length = 0;
  mockFetched.length = 0;
  for (let second = 1; second <= 25; second += 1) {
    // With the 100 ms of `settle` this makes one second, so the clock keeps pace with the reported
    // position.
    jest.advanceTimersByTime(900);
    await sound({ currentTime: second });
  }
  // Pausing at 25 means that no report for second 30 follows, however long the pause lasts.
  await sound({ currentTime: 25, isPlaying: false });
  await jest.advanceTimersByTimeAsync(60_000);
  expect(mockReports).toEqual([
    ['a3|A', 10],
    ['a3|A', 20],
  ]);
  // A single entry, although the position changed 25 times: the next song is requested once.
  expect(mockFetched).toEqual(['a4.mp3']);
  service.stop();
});

test('shuffle plays every track of the queue once', async () => {
  const { service, end } = start();
  service.setShuffleMode(true);
  await Promise.all([service.playQueue(songs('a', 6), 2, { type: 'album', id: 'A' }), settle()]);
  const heard = [state().currentIndex];
  for (let i = 0; i < 5; i += 1) {
    await end();
    heard.push(state().currentIndex);
  }
  // The first song and five endings give six indexes; sorted, they must contain each one exactly
  // once, whatever the order was.
  expect([...heard].sort()).toEqual([0, 1, 2, 3, 4, 5]);
  // Shuffle doesn't replace the song that was chosen to start with.
  expect(heard[0]).toBe(2);
  await end();
  expect(state().isPlaying).toBe(false);
  service.stop();
});

test('an error is shown if an album or the radio can’t be loaded, and the music keeps playing', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const { service } = start();
  await Promise.all([service.playQueue(songs('a', 9)), settle()]);
  // `playRadio` is called without its object here, so it must not rely on `this`.
  for (const play of [() => service.playCollection({ _id: 'gone', type: 'album' }), service.playRadio]) {
    // Contains the source text of the function, so the two messages differ and the second check
    // can't pass with the snackbar of the first.
    const message = `Out of tune ${play}`;
    get.mockRejectedValueOnce({ status: 500, message });
    await play();
    expect(store.getState().app.snackbar).toMatchObject({ message, severity: 'error' });
  }
  expect(state()).toMatchObject({ queue: { length: 9 }, isPlaying: true });
  service.stop();
});

test('music stops when a user signs out, but visitors who aren’t signed in can play music', async () => {
  const { service } = start();
  store.dispatch(setCurrentUser({ _id: 'ada' } as UserProfile));
  await Promise.all([service.playQueue(songs('a', 2)), settle()]);
  store.dispatch(setCurrentUser(null));
  expect(state()).toMatchObject({ queue: [], isPlaying: false });
  await Promise.all([service.playQueue(songs('b', 2)), settle()]);
  // Nobody was signed in before, so this is no sign-out; only the change from a user to null stops
  // the music.
  store.dispatch(setCurrentUser(null));
  expect(state()).toMatchObject({ currentIndex: 0, isPlaying: true });
  service.stop();
});

test('the last selected album plays, even if an earlier one loads later', async () => {
  const answers = new Map<string, (tracks: LeanTrack[]) => void>();
  // Holds every request open until the test answers it by its path, which allows answers in
  // reverse order.
  get.mockImplementation(
    (path: string) => new Promise(resolve => answers.set(path, tracks => resolve({ data: { tracks: sent(tracks) } }))),
  );
  const { service } = start();
  const first = service.playCollection({ _id: 'slow', type: 'album' });
  // Selecting the album that is already loading joins the pending request instead of sending
  // another.
  void service.playCollection({ _id: 'slow', type: 'album' });
  expect(get).toHaveBeenCalledTimes(1);
  void service.playCollection({ _id: 'fast', type: 'album' });
  answers.get('music/playlists/fast')!(songs('f', 5));
  await settle();
  // This answer comes when the other album is already playing, so it must be discarded.
  answers.get('music/playlists/slow')!(songs('s', 5));
  await first;
  await settle();
  expect(state()).toMatchObject({ context: { id: 'fast' }, isPlaying: true });

  void service.playRadio();
  // Stopping also cancels what is still loading; the late radio answer must not fill the queue
  // again.
  service.stop();
  answers.get('music/radio/next')!(songs('r', 5));
  await settle();
  expect(state().queue).toEqual([]);
});

test('deleting the current song plays the next one, and deleted songs leave the queue', async () => {
  const { service, done } = start();
  await Promise.all([service.playQueue(songs('a', 9), 0, { type: 'album', id: 'A' }), settle()]);
  done.length = 0;
  // The next song moves into the place of the deleted one, so the index stays 0 although another
  // song has to be loaded.
  service.dropTrack('a0');
  expect(state()).toMatchObject({
    currentIndex: 0,
    isPlaying: true,
    queue: songs('a', 9)
      .slice(1)
      .map(({ _id }) => ({ _id })),
  });
  expect(done).toContain('load a1.mp3');
  service.dropTrack('a5');
  expect(state().queue).toHaveLength(7);
  // The remaining songs of the deleted album stay in the queue, but the context can't name the
  // album any longer and falls back to the current track.
  service.dropCollection('A');
  expect(state().context).toEqual({ type: 'track', id: 'a1' });
  await Promise.all([service.playQueue(songs('b', 1)), settle()]);
  // With no other song to move on to, deleting the only one empties the queue.
  service.dropTrack('b0');
  expect(state().queue).toHaveLength(0);
});

test('music is quieter during speech and in stories, without changing the user’s volume setting', async () => {
  const { service, done } = start();
  await Promise.all([service.playQueue(songs('a', 9)), settle()]);
  service.setVolume(0.5);
  const voice = { pause() {} };
  speechPlayback.begin(voice);
  // Only the clip gets quieter; `getVolume` must keep returning what the user has set.
  expect([done.at(-1), service.getVolume()]).toEqual(['volume 0.1', 0.5]);
  speechPlayback.end(voice);
  // Leaves time for the volume to come back, as it need not happen in the moment the speech ends.
  await jest.advanceTimersByTimeAsync(1000);
  expect(done.at(-1)).toBe('volume 0.5');
  await Promise.all([service.playTrack(song('tale'), { type: 'story', id: 'chat' }), settle()]);
  // Starting a song also records other calls, so the last volume has to be searched for instead of
  // taking the last entry.
  expect([done.filter(one => one.startsWith('volume')).at(-1), service.getVolume()]).toEqual(['volume 0.2', 0.5]);
  service.stop();
});
