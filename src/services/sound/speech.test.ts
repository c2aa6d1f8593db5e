/*
 * Runs `speech` against the real AudioManager with fake timers. Speakers and players have the same
 * shape here, so one helper serves for music, film and narration, and the counts of `pause` calls
 * show who had to give way.
 */
import { AudioManager, GLOBAL_PLAYER_ID } from './audioManager';
import { speech } from './speech';

beforeEach(() => jest.useFakeTimers());

const voice = () => {
  // Pausing reports the end back to `speech`, which ignores it if another speaker has already
  // taken over.
  const one = { pause: jest.fn((): void => speech.end(one)), seekTo() {} };
  return one;
};

test('one voice at a time: a film is held by words, words by a film, and music by neither word', async () => {
  const [music, video, story, preview] = [voice(), voice(), voice(), voice()];
  await AudioManager.setCurrentPlayer(music, GLOBAL_PLAYER_ID);
  speech.begin(story);
  speech.begin(story);
  speech.begin(preview);
  expect([music, story, preview].map(({ pause }) => pause.mock.calls.length)).toEqual([0, 1, 0]);

  const claim = AudioManager.setCurrentPlayer(video, 'film');
  // 100 ms outlast the 50 ms that AudioManager waits between two players.
  await jest.advanceTimersByTimeAsync(100);
  expect(await claim).toBe(true);
  expect(preview.pause).toHaveBeenCalledTimes(1);
  speech.begin(story);
  expect(video.pause).toHaveBeenCalledTimes(1);
});

test('the music stays quiet between two passages, and returns after the last', () => {
  const story = voice();
  speech.begin(story);
  speech.end(story);
  jest.advanceTimersByTime(500);
  speech.begin(story);
  jest.advanceTimersByTime(2000);
  expect(speech.isHeard.get()).toBe(true);
  speech.end(story);
  jest.advanceTimersByTime(1000);
  expect(speech.isHeard.get()).toBe(false);
});
