import type { AudioClipStatus } from '@/helpers/media/audioClip.types';
import { createFakeAudioClip } from '@/helpers/media/fakeAudioClip';
import { createSceneSpeechPlayer, type SceneSpeechState } from './sceneSpeech';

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
      scene = { ...scene, ...change };
      voice.show(scene);
    },
    sound: (status: Partial<AudioClipStatus> = {}) => sound({ currentTime: 0, duration: 4, ...status }),
    news: () => done.splice(0).join(' '),
  };
}

test('a scene is fetched before its turn, heard once it is to be seen, and silent after it', () => {
  const { show, sound, news } = start();
  show({ isPictured: false });
  sound();
  expect(news()).toBe('load a.wav');
  show({ isActive: true });
  expect(news()).toBe('');
  show({ isPictured: true });
  sound({ currentTime: 1 });
  expect(news()).toBe('seek 0% play 25%');
  show({ isPaused: true });
  show({ isPaused: false });
  expect(news()).toBe('pause play');
  show({ isActive: false });
  expect(news()).toBe('pause');
  show({ isActive: true });
  expect(news()).toBe('seek 0% play');
});

test('a voice that has ended is not heard again while its scene stays, and ends once', () => {
  const { show, sound, news } = start();
  show({ isActive: true });
  sound();
  news();
  sound({ isFinished: true, isPlaying: false });
  sound({ isFinished: true, isPlaying: false });
  sound({ isPlaying: false });
  show({ isPaused: true });
  show({ isPaused: false });
  expect(news()).toBe('finish');
});

test('a line that falters goes on from where it stopped', () => {
  const { show, sound, news } = start();
  show({ isActive: true });
  sound();
  news();
  sound({ isLoaded: false });
  sound({ currentTime: 2 });
  expect(news()).toBe('50%');
});

test('a browser that wants a touch first gets one, and a file that was not there is asked for again', () => {
  const { voice, show, sound, news } = start();
  show({ isActive: true });
  sound({ isLoaded: false, isFailed: true });
  show({ isPaused: false });
  sound();
  expect(news()).toBe('load a.wav load a.wav seek 0% play');
  sound({ isFailed: true });
  expect(voice.isBlocked()).toBe(true);
  voice.unblock();
  expect([voice.isBlocked(), news()]).toEqual([false, 'play']);
});

test('nothing is asked of a player that is gone', () => {
  const { voice, show, sound, news } = start();
  show({ isActive: true });
  voice.release();
  sound();
  expect(news()).toBe('load a.wav release');
});
