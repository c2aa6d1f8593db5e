/*
 * Checks how the position in a video scene changes when a clip ends, the user selects a beat or
 * new clips arrive. Times are passed in, so no test waits for the clock.
 */
import type { VideoSceneBeat } from '@/types/message';
import { createInitialBeatPosition, moveToBeat, moveToNewestClip, moveToNextBeat } from './beatSequence';

const beats = (...clips: boolean[]): VideoSceneBeat[] =>
  clips.map((isThere, i) => ({ beatNumber: i + 1, mediaSnapshot: isThere ? { url: `${i}.webm` } : undefined }));

// The selection at 2000 blocks the move at 2400 (400 ms later) but not at 2600. toBe demands the
// same object, not just an equal one.
test('a video scene moves on to the next beat, except right after the user has selected one', () => {
  const video = beats(true, true, true);
  const second = moveToNextBeat(createInitialBeatPosition(video), video, 1000);
  expect(second).toMatchObject({ index: 1, autoPlay: true });
  const back = moveToBeat(second, 0, 2000);
  expect(back).toMatchObject({ index: 0, autoPlay: false });
  expect(moveToNextBeat(back, video, 2400)).toBe(back);
  expect(moveToNextBeat(back, video, 2600)).toMatchObject({ index: 1, autoPlay: true });
  const last = moveToBeat(back, 2, 2700);
  expect(moveToNextBeat(last, video, 9000)).toBe(last);
});

test('a new clip is shown, but replacing another one doesn’t change the position', () => {
  const first = createInitialBeatPosition(beats(true, false, false));
  expect(moveToNewestClip(first, beats(true, true, false)).index).toBe(1);
  expect(moveToNewestClip(first, beats(true, false, false))).toBe(first);
  // Still one clip, but index 2 no longer exists, so it is cut to 0.
  expect(moveToNewestClip(moveToBeat(first, 2), beats(true)).index).toBe(0);
});
