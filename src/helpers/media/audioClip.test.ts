/*
 * Tests the phone version of the audio clip against a mocked player. The mock records calls by
 * name in `mockCalls`, reports `mockNow` as its current status and hands the clip's listener to
 * the test as `mockTell`, which sends events by hand. The tests share this state.
 */
import { createAudioClip } from './audioClip';
import type { AudioClipStatus } from './audioClip.types';

/**
 * Jest moves `jest.mock` above the imports and lets its factory use outside variables only if
 * their names start with "mock".
 */
const mockCalls: string[] = [];
const mockNow = { isLoaded: true, playing: true, currentTime: 3, duration: 60, isBuffering: false };
let mockTell: (status: object) => void = () => {};
jest.mock('expo-audio', () => {
  // Notes the name and the title of each argument. `true` has no title and leaves an empty place,
  // hence the two spaces in 'open  One'.
  const note =
    (name: string) =>
    (...args: unknown[]) =>
      void mockCalls.push([name, ...args.map(arg => (arg as { title?: string })?.title ?? '')].join(' ').trim());
  return {
    createAudioPlayer: () => ({
      get currentStatus() {
        return mockNow;
      },
      addListener: (_: string, tell: typeof mockTell) => {
        mockTell = tell;
        return { remove() {} };
      },
      pause: note('pause'),
      play: note('play'),
      replace: note('replace'),
      setActiveForLockScreen: note('open'),
      updateLockScreenMetadata: note('update'),
      clearLockScreenControls: note('close'),
    }),
  };
});

test('late status of the previous song does not pause the next one', () => {
  const heard: AudioClipStatus[] = [];
  const recording = createAudioClip(status => heard.push(status));
  recording.load('next.mp3');
  recording.play();
  // The player already reports the next song as loading, while the event below still describes the
  // previous one at 60 seconds.
  Object.assign(mockNow, { isLoaded: false, playing: false, currentTime: 0, isBuffering: true });
  mockTell({ playing: false, isBuffering: false, currentTime: 60, didJustFinish: false });
  expect(heard).toMatchObject([{ isPlaying: false, isWaiting: true, currentTime: 0 }]);
});

test('lock screen controls are opened once and then updated for the next song', () => {
  // Emptied in place, because the first test has left its calls there and the mock keeps writing
  // to this same array.
  mockCalls.length = 0;
  const recording = createAudioClip(() => {});
  for (const title of ['One', 'Two']) recording.present({ title });
  recording.present(null);
  recording.present({ title: 'Three' });
  expect(mockCalls).toEqual(['open  One', 'update Two', 'close', 'open  Three']);
});
