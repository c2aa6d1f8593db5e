/*
 * Checks how AudioManager hands the sound from one player to another, with real timers, so a
 * change of player takes its full 50 ms. The manager is one shared object: a single listener
 * records each reported id in `ids` for all tests, and what one test leaves playing is stopped
 * before the next.
 */
import { AudioManager } from './audioManager';

const player = (pause: () => unknown = () => {}) => ({ pause: jest.fn(pause), seekTo: jest.fn() });
const ids: (string | null)[] = [];
AudioManager.subscribe(id => ids.push(id));

beforeEach(async () => {
  await AudioManager.stopAll();
  // Emptied only after `stopAll`, which may itself report a null for the previous test's player.
  ids.length = 0;
});

test('a new player pauses the previous one, and a third one is rejected in the meantime', async () => {
  const [a, b, c] = [player(), player(), player()];
  await AudioManager.setCurrentPlayer(a, 'a');
  const claim = AudioManager.setCurrentPlayer(b, 'b');
  // The claim for `b` has already set `isTransitioning` before its first await, so `c` is turned
  // away at once.
  expect(await AudioManager.setCurrentPlayer(c, 'c')).toBe(false);
  expect(await claim).toBe(true);
  expect(a.pause).toHaveBeenCalledTimes(1);
  expect(ids).toEqual(['a', 'b']);
  expect(AudioManager.isCurrentlyPlaying('b')).toBe(true);
});

test('a player that can’t be paused is replaced, and isn’t paused for its own next clip', async () => {
  const broken = player(() => {
    throw new Error('gone');
  });
  await AudioManager.setCurrentPlayer(broken, 'a');
  await AudioManager.setCurrentPlayer(broken, 'a2');
  expect(broken.pause).not.toHaveBeenCalled();
  expect(await AudioManager.setCurrentPlayer(player(), 'b')).toBe(true);
});

test('only the current player can be cleared, and stopping is reported once', async () => {
  const a = player();
  await AudioManager.setCurrentPlayer(a, 'a');
  AudioManager.clearCurrentPlayer('other');
  await AudioManager.stopAll();
  // The second call finds no current player and returns before it notifies, so `ids` gets one
  // null, not two.
  await AudioManager.stopAll();
  expect(a.seekTo).toHaveBeenCalledWith(0);
  expect(ids).toEqual(['a', null]);
});
