import { AudioManager } from './audioManager';

const player = (pause: () => unknown = () => {}) => ({ pause: jest.fn(pause), seekTo: jest.fn() });
const ids: (string | null)[] = [];
AudioManager.subscribe(id => ids.push(id));

beforeEach(async () => {
  await AudioManager.stopAll();
  ids.length = 0;
});

test('a new player silences the one before, and a third one who comes in between is refused', async () => {
  const [a, b, c] = [player(), player(), player()];
  await AudioManager.setCurrentPlayer(a, 'a');
  const claim = AudioManager.setCurrentPlayer(b, 'b');
  expect(await AudioManager.setCurrentPlayer(c, 'c')).toBe(false);
  expect(await claim).toBe(true);
  expect(a.pause).toHaveBeenCalledTimes(1);
  expect(ids).toEqual(['a', 'b']);
  expect(AudioManager.isCurrentlyPlaying('b')).toBe(true);
});

test('a player that cannot be paused is replaced, and its own next clip needs no silence', async () => {
  const broken = player(() => {
    throw new Error('gone');
  });
  await AudioManager.setCurrentPlayer(broken, 'a');
  await AudioManager.setCurrentPlayer(broken, 'a2');
  expect(broken.pause).not.toHaveBeenCalled();
  expect(await AudioManager.setCurrentPlayer(player(), 'b')).toBe(true);
});

test('only the current player can be cleared, and silence is reported once', async () => {
  const a = player();
  await AudioManager.setCurrentPlayer(a, 'a');
  AudioManager.clearCurrentPlayer('other');
  await AudioManager.stopAll();
  await AudioManager.stopAll();
  expect(a.seekTo).toHaveBeenCalledWith(0);
  expect(ids).toEqual(['a', null]);
});
