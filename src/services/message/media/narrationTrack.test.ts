/*
 * Tests the narration track against a fake audio clip that records the commands it gets and lets a
 * test send playback events by hand. The helper below creates a track, fills it and collects its
 * reports as short texts. Time only moves when a test advances the fake timers, which matters for
 * the pause between two seeks.
 */
import { createFakeAudioClip } from '@/helpers/media/fakeAudioClip';
import type { NarrationPassage } from '@/types/message';
import { createNarrationTrack } from './narrationTrack';

// The mock has no createAudioClip, so a track in these tests must be given its own clip factory.
jest.mock('@/helpers/media/audioClip', () => ({ setNarrationAudioMode: async () => {} }));
beforeEach(() => jest.useFakeTimers());

const passage = (url: string, durationMs: number): NarrationPassage => ({ url, durationMs, text: `${url}.` });
/**
 * The passages start at 0, 2000 and 5000 ms, and the whole track lasts 10,000 ms. The numbers in
 * the tests follow from this.
 */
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
    // The time is in seconds within the current passage, as the audio clip reports it, while the
    // track's state is in milliseconds.
    sound: (currentTime: number, isFinished = false, isFailed = false) =>
      sound({ isLoaded: !isFailed, isPlaying: !isFinished, currentTime, duration: 0, isFinished, isFailed }),
  };
}

test('narration plays its passages in order and can be restarted', () => {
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
  // The fourth load comes from toggling after the end, which starts again at the first passage.
  expect(done.filter(what => what.startsWith('load'))).toEqual(['load a', 'load b', 'load c', 'load a']);
  expect(heard).toEqual(['playing a.', 'playing b.', 'playing c.', 'ended c.', 'playing a.']);
});

test('pausing the narration rewinds the current passage', () => {
  const { track, done, sound } = start();
  track.toggle();
  sound(1.5);
  track.toggle();
  expect(track.getState()).toMatchObject({ isPlaying: false, elapsedMs: 0 });
  track.toggle();
  // Resuming loads the passage again. There is no seek in between, because pausing has reset the
  // offset to 0.
  expect(done).toEqual(['load a', 'play', 'pause', 'load a', 'play']);
});

test('seeking selects the passage and the position in it, also before playback starts', () => {
  const { track, done, sound } = start();
  track.seek(0.3);
  // 0.3 of 10,000 ms is 3000 ms, which is 1000 ms into the second passage.
  expect(track.getState()).toMatchObject({ index: 1, elapsedMs: 3000 });
  // Ignored, because the fake clock hasn't moved since the first seek.
  track.seek(0.9);
  track.toggle();
  expect(done).toEqual(['load b', 'seek 1', 'play']);
  // A late "ended" event of the previous passage must be ignored.
  sound(3, true);
  expect(track.getState().index).toBe(1);
  // Ends the waiting time after the first seek, so that the next one is accepted.
  jest.advanceTimersByTime(100);
  // The very end lies in no passage, so the track goes back to the start.
  track.seek(1);
  expect(track.getState()).toMatchObject({ index: 0, elapsedMs: 0 });
});

test('narration that is still being generated starts by itself and waits for new passages', () => {
  const { track, heard, sound } = start([], true);
  track.setChunks(three.slice(0, 1), true);
  sound(2, true);
  // The index points past the only passage: the track counts as playing while it waits for the
  // second.
  expect(track.getState()).toMatchObject({ isPlaying: true, index: 1 });
  track.setChunks(three.slice(0, 2), true);
  sound(3, true);
  // The same passages, but no longer growing: this ends the track that was waiting for a third
  // one.
  track.setChunks(three.slice(0, 2), false);
  // Waiting for a passage sends no report, so only real passages appear here.
  expect(heard).toEqual(['playing a.', 'playing b.', 'ended b.']);
});

test('narration stops at a passage that can’t be played', () => {
  const { track, sound } = start();
  track.toggle();
  // The failure pauses the track and doesn't skip to the next passage.
  sound(0, false, true);
  expect(track.getState()).toMatchObject({ isPlaying: false, index: 0 });
});

test('seeking does nothing if the length of the passages is unknown', () => {
  const { track } = start([{ url: 'a' }]);
  track.seek(0.5);
  expect(track.getState()).toMatchObject({ totalMs: 0, elapsedMs: 0 });
});
