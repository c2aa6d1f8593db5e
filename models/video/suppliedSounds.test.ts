/*
 * Checks how added sounds are queued, shortened and skipped, with a fake decoder that returns
 * silence of a known length.
 */
import { WAV_SAMPLE_RATE_HZ } from '../voices/wav';
import { decodeSoundsAddedByUser } from './suppliedSounds';

test('added sounds play in turn from their start times and end with the video', async () => {
  const lengths: Record<string, number> = { song: 20, word: 2, speech: 9 };
  const open = async (file: string) => {
    const length = lengths[file];
    return length ? (max: number) => new Int16Array(Math.min(length, max) * WAV_SAMPLE_RATE_HZ) : null;
  };
  const given = [
    { file: 'song', from: 0 },
    { file: 'no sound', from: 0 },
    { file: 'word', from: 1 },
    { file: 'speech', from: 9 },
    { file: 'song', from: 0 },
  ];
  const heard = await decodeSoundsAddedByUser({ given, mostSeconds: 5, seconds: 12 }, open);
  // The song is cut to 5 s, the word waits for its end, and the speech gets the 3 s left before
  // 12; the last song could only begin at 12 and is dropped.
  expect(heard.map(({ from, sound }) => [from, sound.length / WAV_SAMPLE_RATE_HZ])).toEqual([
    [0, 5],
    [5, 2],
    [9, 3],
  ]);
});
