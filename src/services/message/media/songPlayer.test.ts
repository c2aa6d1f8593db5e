/*
 * Drives the song player with a fake audio clip and the real AudioManager. The done list records
 * the calls that reach the clip, and sound() reports a status as the clip would, so each test can
 * check both the commands and the resulting state. AudioManager is shared by all players, which is
 * why the tests dispose of theirs at the end. A last test checks the time limit for song
 * generation.
 */
import { createFakeAudioClip } from '@/helpers/media/fakeAudioClip';
import { AudioManager } from '@/services/sound/audioManager';
import type { MusicScene } from '@/types/message';
import { createSongPlayer, createSongPreviewKey, createSongTrackKey, getSongStatus } from './songPlayer';

// The real clip module is replaced by an empty one, since each player here is given the fake.
jest.mock('@/helpers/media/audioClip', () => ({}));

function start() {
  const { done, sound, create } = createFakeAudioClip();
  return { player: createSongPlayer(create), done, sound };
}

const scene = (_id: string, more: Partial<MusicScene> = {}): MusicScene => ({
  _id,
  status: 'generating',
  previewUrl: `${_id}.mp3`,
  ...more,
});

test('the song player ignores another song while one is starting, and resumes after a pause', async () => {
  const { player, done, sound } = start();
  // Not awaited on purpose: the request for 'b' has to arrive while 'a' is still being started.
  const playing = player.play('a', 'a.mp3');
  await player.play('b', 'b.mp3');
  await playing;
  // The clip has been told to play but has reported nothing yet, so 'a' is still pending.
  expect(player.getState()).toMatchObject({ loaded: 'a', pending: 'a' });
  sound();
  expect(player.getState()).toMatchObject({ isPlaying: true, pending: null, duration: 9 });
  player.pause();
  await player.play('a', 'a.mp3');
  // Resuming adds 'play' without a second 'load', because 'a' is still the loaded song.
  expect(done).toEqual(['load a.mp3', 'play', 'pause', 'play']);
  player.dispose();
  expect(AudioManager.currentTrackId).toBeNull();
});

test('the song player stops waiting after an error, and pauses when another player starts', async () => {
  const { player, done, sound } = start();
  await player.play('a', 'a.mp3');
  sound({ isPlaying: false, isFailed: true });
  expect(player.getState().pending).toBeNull();
  // Making 'other' the current track reaches the player through its subscription, and it pauses
  // itself.
  await AudioManager.setCurrentPlayer({ pause: () => {}, seekTo: () => {} }, 'other');
  expect(done).toContain('pause');
  // The clip reports that it is playing, but another track is current, so the state must not say
  // so.
  sound();
  expect(player.getState().isPlaying).toBe(false);
  player.dispose();
});

test('the song player can preload a song, and rewinds it at the end', async () => {
  const { player, done, sound } = start();
  player.prepare('a', 'a.mp3');
  player.prepare('a', 'a.mp3');
  expect(done).toEqual(['load a.mp3']);
  await player.play('a', 'a.mp3');
  sound({ isPlaying: false, isFinished: true });
  // The last two entries come from stop(), which pauses and then rewinds.
  expect(done).toEqual(['load a.mp3', 'play', 'pause', 'seek']);
  player.prepare('b', 'b.mp3');
  // Preparing 'b' also gives up the place that 'a' held in AudioManager.
  expect(AudioManager.currentTrackId).toBeNull();
  player.dispose();
});

test('a song is reloaded after a load error, but not if the browser only blocked autoplay', async () => {
  const { player, done, sound } = start();
  await player.play('a', 'a.mp3');
  // A refused start leaves the loaded file usable, so the next play needs no 'load'. The failure
  // without isRefused further down does.
  sound({ isPlaying: false, isFailed: true, isRefused: true });
  await player.play('a', 'a.mp3');
  expect(done).toEqual(['load a.mp3', 'play', 'play']);
  sound({ isPlaying: false, isFailed: true });
  await player.play('a', 'a.mp3');
  expect(done.slice(3)).toEqual(['load a.mp3', 'play']);
  player.dispose();
});

test('the preview of a song that is still being generated is loaded automatically, only once', async () => {
  jest.useFakeTimers();
  const { player, done } = start();
  // Only 'two' qualifies: 'one' is already complete and 'three' has no preview. The second greet
  // finds nothing new.
  const scenes = [scene('one', { status: 'complete' }), scene('two'), scene('three', { previewUrl: undefined })];
  player.greet(scenes);
  player.greet(scenes);
  await jest.advanceTimersByTimeAsync(1000);
  expect(done.filter(what => what.startsWith('load'))).toEqual(['load two.mp3']);
  expect(player.getState().loaded).toBe(createSongPreviewKey('two', 0));
  player.dispose();
  jest.useRealTimers();
});

test('song generation times out after 15 minutes', () => {
  const createdAt = new Date(0).toISOString();
  const at = (ms: number, more?: Partial<MusicScene>) => getSongStatus(scene('one', { createdAt, ...more }), ms);
  // 900,000 ms is exactly 15 minutes and still within the limit. One millisecond more is too late,
  // unless the song is complete.
  expect([at(900_000), at(900_001), at(900_001, { status: 'complete' })]).toEqual([
    'generating',
    'timed-out',
    'complete',
  ]);
  expect(createSongTrackKey('one', 1)).toBe('track-one-1');
});
