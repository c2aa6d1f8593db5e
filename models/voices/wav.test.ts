/*
 * Checks that streaming several WAV files from a temporary folder gives the same bytes as encoding
 * their joined samples at once.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { encodeWav, joinSampleArrays, streamJoinedWavFiles, WAV_SAMPLE_RATE_HZ } from './wav';

it('joins long WAV files without loading a whole file into memory', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'sound-'));
  // The middle sound lasts 0 seconds, so a file with only a header must add nothing.
  const sounds = [90, 0, 31].map((seconds, i) =>
    new Int16Array(seconds * WAV_SAMPLE_RATE_HZ).map((_, at) => (at * (i + 7)) % 3001),
  );
  const files = sounds.map((sound, i) => {
    const file = join(folder, `${i}.wav`);
    writeFileSync(file, encodeWav(sound));
    return file;
  });
  const whole = joinSampleArrays(sounds);
  const pieces: Buffer[] = [];
  for await (const piece of streamJoinedWavFiles(files, whole.length)) pieces.push(piece);
  rmSync(folder, { recursive: true });
  expect(Buffer.concat(pieces).equals(encodeWav(whole))).toBe(true);
  // The longest sound takes 90 * 16,000 * 2 = 2,880,000 bytes, too many for one piece.
  expect(Math.max(...pieces.map(({ length }) => length))).toBeLessThan(1_000_000);
});
