/*
 * Tests the voice of a scene against a handwritten clip that records its calls. The helper start
 * keeps the current scene, forwards changes to it and lets a test play the part of the audio
 * player by sending statuses. Clip calls and callbacks land in one list, so the expected strings
 * also fix their order.
 */
import type { Clip, ClipStatus } from '@/helpers/media/clip.types';
import { createSceneVoice, type SceneStanding } from './sceneVoice';

jest.mock('@/helpers/media/clip', () => ({ prepareNarrationAudio: async () => {} }));

/**
 * A healthy clip of four seconds at its start; tests override just the fields they are about.
 */
const STATUS = { isLoaded: true, isPlaying: true, currentTime: 0, duration: 4, isFinished: false, isFailed: false };

/** A scene's voice over a player that writes down what it is told. */
function start() {
  const done: string[] = [];
  // Replaced as soon as createSceneVoice creates its clip, which happens before start returns, so
  // sound reaches the real listener.
  let tell: (status: ClipStatus) => void = () => {};
  const voice = createSceneVoice({
    onProgress: percent => done.push(`${percent}%`),
    onFinish: () => done.push('finish'),
    clip(onStatus): Clip {
      tell = onStatus;
      // Arguments are not recorded, so "load" says nothing about the URL and "rewind" stands for a
      // seek to any position.
      const note = (what: string) => () => void done.push(what);
      return {
        load: note('load'),
        play: note('play'),
        pause: note('pause'),
        seekTo: note('rewind'),
        release: note('release'),
      };
    },
  });
  let scene: SceneStanding = { url: 'a.wav', isActive: false, isPaused: false, isPictured: true };
  return {
    voice,
    show: (change: Partial<SceneStanding>) => {
      scene = { ...scene, ...change };
      voice.show(scene);
    },
    sound: (status: Partial<ClipStatus> = {}) => tell({ ...STATUS, ...status }),
    /** What has happened since the last look. */
    news: () => done.splice(0).join(' '),
  };
}

test('a scene is fetched before its turn, heard once it is to be seen, and silent after it', () => {
  const { show, sound, news } = start();
  show({ isPictured: false });
  sound();
  expect(news()).toBe('load');
  // The clip is ready and the scene active, but the missing pictures still hold the voice back.
  show({ isActive: true });
  expect(news()).toBe('');
  show({ isPictured: true });
  sound({ currentTime: 1 });
  expect(news()).toBe('rewind 0% play 25%');
  show({ isPaused: true });
  // Resuming calls play without a rewind, because the voice has already begun in this showing.
  show({ isPaused: false });
  expect(news()).toBe('pause play');
  show({ isActive: false });
  expect(news()).toBe('pause');
  show({ isActive: true });
  expect(news()).toBe('rewind 0% play');
});

test('a voice that has ended is not heard again while its scene stays, and ends once', () => {
  const { show, sound, news } = start();
  show({ isActive: true });
  sound();
  // Throws away the events of the start, so that the check below sees only the ending.
  news();
  sound({ isFinished: true, isPlaying: false });
  sound({ isFinished: true, isPlaying: false });
  sound({ isPlaying: false });
  show({ isPaused: true });
  // Even lifting a pause doesn't replay a voice that was heard to its end; only leaving the scene
  // and returning would.
  show({ isPaused: false });
  expect(news()).toBe('finish');
});

test('a line that falters goes on from where it stopped', () => {
  const { show, sound, news } = start();
  show({ isActive: true });
  sound();
  news();
  sound({ isLoaded: false });
  // Second 2 of 4 gives 50%, with no new play because the earlier request still stands.
  sound({ currentTime: 2 });
  expect(news()).toBe('50%');
});

test('a browser that wants a touch first gets one, and a file that was not there is asked for again', () => {
  const { voice, show, sound, news } = start();
  show({ isActive: true });
  sound({ isLoaded: false, isFailed: true });
  // Nothing in the scene really changes here; calling show is enough to trigger the second load.
  show({ isPaused: false });
  sound();
  expect(news()).toBe('load load rewind 0% play');
  sound({ isFailed: true });
  expect(voice.isBlocked()).toBe(true);
  // Play follows without a rewind, since the voice had begun before it was blocked.
  voice.unblock();
  expect([voice.isBlocked(), news()]).toEqual([false, 'play']);
});

test('nothing is asked of a player that is gone', () => {
  const { voice, show, sound, news } = start();
  show({ isActive: true });
  voice.release();
  // A status arriving after release must cause neither a rewind nor a play.
  sound();
  expect(news()).toBe('load release');
});
