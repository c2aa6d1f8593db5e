/*
 * Drives the speech player with a fake audio clip and compares the order of its calls and
 * callbacks. Each test changes the scene through show, sends player statuses through sound and
 * reads the resulting events with news. Since the events share one list, their order across clip
 * and callbacks is checked too.
 */
import type { AudioClipStatus } from '@/helpers/media/audioClip.types';
import { createFakeAudioClip } from '@/helpers/media/fakeAudioClip';
import { createSceneSpeechPlayer, type SceneSpeechState } from './sceneSpeech';

// The mock has no createAudioClip, so start must always pass its own clip.
jest.mock('@/helpers/media/audioClip', () => ({ setNarrationAudioMode: async () => {} }));

function start() {
  const { done, create, sound } = createFakeAudioClip();
  const voice = createSceneSpeechPlayer({
    onProgress: percent => done.push(`${percent}%`),
    onFinish: () => done.push('finish'),
    clip: create,
  });
  let scene: SceneSpeechState = { url: 'a.wav', isActive: false, isPaused: false, isPictured: true };
  return {
    voice,
    show: (change: Partial<SceneSpeechState>) => {
      // Changes add up: a field keeps its value until a later call replaces it.
      scene = { ...scene, ...change };
      voice.show(scene);
    },
    sound: (status: Partial<AudioClipStatus> = {}) => sound({ currentTime: 0, duration: 4, ...status }),
    // Emptying the list means that each check sees only what happened since the previous one.
    news: () => done.splice(0).join(' '),
  };
}

test('speech is preloaded, starts when its scene and picture are shown, and pauses after the scene', () => {
  const { show, sound, news } = start();
  show({ isPictured: false });
  // The scene is not active yet, so this status only marks the clip as ready.
  sound();
  expect(news()).toBe('load a.wav');
  show({ isActive: true });
  expect(news()).toBe('');
  show({ isPictured: true });
  // The speech has already begun through show; second 1 of 4 adds the 25%.
  sound({ currentTime: 1 });
  expect(news()).toBe('seek 0% play 25%');
  show({ isPaused: true });
  show({ isPaused: false });
  expect(news()).toBe('pause play');
  show({ isActive: false });
  expect(news()).toBe('pause');
  // Becoming active again resets the played part, hence the seek that resuming after a pause
  // doesn't have.
  show({ isActive: true });
  expect(news()).toBe('seek 0% play');
});

test('finished speech doesn’t restart while its scene is shown, and reports its end once', () => {
  const { show, sound, news } = start();
  show({ isActive: true });
  sound();
  news();
  sound({ isFinished: true, isPlaying: false });
  sound({ isFinished: true, isPlaying: false });
  // The second finished status is ignored because the speech already counts as played, and for the
  // same reason this one can't start it again.
  sound({ isPlaying: false });
  show({ isPaused: true });
  show({ isPaused: false });
  expect(news()).toBe('finish');
});

test('speech continues after buffering instead of restarting', () => {
  const { show, sound, news } = start();
  show({ isActive: true });
  sound();
  news();
  // Losing the loaded state without a failure leaves the play request standing, so no second seek
  // or play follows.
  sound({ isLoaded: false });
  sound({ currentTime: 2 });
  expect(news()).toBe('50%');
});

test('speech blocked by the browser can be unblocked, and a file that failed to load is loaded again', () => {
  const { voice, show, sound, news } = start();
  show({ isActive: true });
  // A failure before loading forgets the URL, so the next show loads it again.
  sound({ isLoaded: false, isFailed: true });
  show({ isPaused: false });
  sound();
  expect(news()).toBe('load a.wav load a.wav seek 0% play');
  // A failure of a loaded clip counts as blocked playback while the scene is active.
  sound({ isFailed: true });
  expect(voice.isBlocked()).toBe(true);
  voice.unblock();
  expect([voice.isBlocked(), news()]).toEqual([false, 'play']);
});

test('a released speech player ignores later events', () => {
  const { voice, show, sound, news } = start();
  show({ isActive: true });
  voice.release();
  sound();
  expect(news()).toBe('load a.wav release');
});
