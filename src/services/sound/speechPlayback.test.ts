/*
 * Checks both directions of the rule between speech and players: `begin` pauses a current video
 * but not music, and a video that becomes current pauses the speaker. Time is faked, so the wait
 * between players and the delay after speech pass without real waiting.
 */
import { AudioManager, GLOBAL_PLAYER_ID } from './audioManager';
import { speechPlayback } from './speechPlayback';

beforeEach(() => jest.useFakeTimers());

const voice = () => {
  const one = { pause: jest.fn((): void => speechPlayback.end(one)), seekTo() {} };
  return one;
};

test('speech pauses other speech and videos but not music, and a video pauses speech', async () => {
  const [music, video, story, preview] = [voice(), voice(), voice(), voice()];
  await AudioManager.setCurrentPlayer(music, GLOBAL_PLAYER_ID);
  speechPlayback.begin(story);
  // The same speaker begins twice without being paused; the one pause that is counted for `story`
  // comes from `preview`.
  speechPlayback.begin(story);
  speechPlayback.begin(preview);
  expect([music, story, preview].map(({ pause }) => pause.mock.calls.length)).toEqual([0, 1, 0]);

  const claim = AudioManager.setCurrentPlayer(video, 'film');
  await jest.advanceTimersByTimeAsync(100);
  expect(await claim).toBe(true);
  expect(preview.pause).toHaveBeenCalledTimes(1);
  speechPlayback.begin(story);
  expect(video.pause).toHaveBeenCalledTimes(1);
});

test('speech still counts as playing during a short pause between two passages', () => {
  const story = voice();
  speechPlayback.begin(story);
  speechPlayback.end(story);
  jest.advanceTimersByTime(500);
  speechPlayback.begin(story);
  // The second `begin` cancelled the 800 ms timer, so even 2000 ms later speech still counts as
  // heard.
  jest.advanceTimersByTime(2000);
  expect(speechPlayback.isHeard.get()).toBe(true);
  speechPlayback.end(story);
  jest.advanceTimersByTime(1000);
  expect(speechPlayback.isHeard.get()).toBe(false);
});
