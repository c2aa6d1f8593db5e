import { createFakeAudioClip } from '@/helpers/media/fakeAudioClip';
import type { NarrationPassage } from '@/types/message';
import { createNarrationTrack } from './narrationTrack';

jest.mock('@/helpers/media/audioClip', () => ({ setNarrationAudioMode: async () => {} }));
beforeEach(() => jest.useFakeTimers());

const passage = (url: string, durationMs: number): NarrationPassage => ({ url, durationMs, text: `${url}.` });
const three = [passage('a', 2000), passage('b', 3000), passage('c', 5000)];

function start(chunks = three, growing = false) {
  const heard: string[] = [];
  const { done, create, sound } = createFakeAudioClip();
  const track = createNarrationTrack({
    onReport: ({ state, currentChunkText }) => heard.push(`${state} ${currentChunkText}`),
    clip: create,
  });
  track.setChunks(chunks, growing);
  return {
    track,
    done,
    heard,
    sound: (currentTime: number, isFinished = false, isFailed = false) =>
      sound({ isLoaded: !isFailed, isPlaying: !isFinished, currentTime, duration: 0, isFinished, isFailed }),
  };
}

test('plays one passage after another and can begin again', () => {
  const { track, done, heard, sound } = start();
  expect(track.getState()).toMatchObject({ totalMs: 10_000, isPlaying: false });
  track.toggle();
  sound(1.5);
  expect(track.getState().elapsedMs).toBe(1500);
  sound(2, true);
  sound(3, true);
  sound(5, true);
  expect(track.getState()).toMatchObject({ isEnded: true, isPlaying: false, elapsedMs: 10_000 });
  track.toggle();
  expect(done.filter(what => what.startsWith('load'))).toEqual(['load a', 'load b', 'load c', 'load a']);
  expect(heard).toEqual(['playing a.', 'playing b.', 'playing c.', 'ended c.', 'playing a.']);
});

test('a pause takes the passage back to its beginning', () => {
  const { track, done, sound } = start();
  track.toggle();
  sound(1.5);
  track.toggle();
  expect(track.getState()).toMatchObject({ isPlaying: false, elapsedMs: 0 });
  track.toggle();
  expect(done).toEqual(['load a', 'play', 'pause', 'load a', 'play']);
});

test('a place on the bar is a place in a passage, also for a track that waits', () => {
  const { track, done, sound } = start();
  track.seek(0.3);
  expect(track.getState()).toMatchObject({ index: 1, elapsedMs: 3000 });
  track.seek(0.9);
  track.toggle();
  expect(done).toEqual(['load b', 'seek 1', 'play']);
  // A late "ended" event of the previous passage must be ignored.
  sound(3, true);
  expect(track.getState().index).toBe(1);
  jest.advanceTimersByTime(100);
  track.seek(1);
  expect(track.getState()).toMatchObject({ index: 0, elapsedMs: 0 });
});

test('what is still being spoken begins by itself, and is waited for', () => {
  const { track, heard, sound } = start([], true);
  track.setChunks(three.slice(0, 1), true);
  sound(2, true);
  expect(track.getState()).toMatchObject({ isPlaying: true, index: 1 });
  track.setChunks(three.slice(0, 2), true);
  sound(3, true);
  track.setChunks(three.slice(0, 2), false);
  expect(heard).toEqual(['playing a.', 'playing b.', 'ended b.']);
});

test('a passage that cannot be heard leaves the button to try again', () => {
  const { track, sound } = start();
  track.toggle();
  sound(0, false, true);
  expect(track.getState()).toMatchObject({ isPlaying: false, index: 0 });
});

test('passages of unknown length cannot be sought in', () => {
  const { track } = start([{ url: 'a' }]);
  track.seek(0.5);
  expect(track.getState()).toMatchObject({ totalMs: 0, elapsedMs: 0 });
});
