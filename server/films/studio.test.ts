/*
 * Writes short wave files into a temporary folder and checks when each one is heard in a film and
 * for how long.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { RATE, wavOf } from '../speech/wav';
import { givenIn } from './studio';

const folder = mkdtempSync(join(tmpdir(), 'veskara-'));
afterAll(() => rmSync(folder, { recursive: true }));

const sound = (name: string, seconds: number) => {
  const file = join(folder, name);
  writeFileSync(file, wavOf(new Int16Array(seconds * RATE).fill(9)));
  return file;
};

test('sounds follow each other, begin where they are wanted, and end with the film', async () => {
  const [a, b, c] = [sound('a.wav', 20), sound('b.wav', 2), sound('c.wav', 9)];
  writeFileSync(join(folder, 'd.wav'), 'no sound');
  const given = [
    { file: a, from: 0 },
    { file: join(folder, 'd.wav'), from: 0 },
    { file: b, from: 1 },
    { file: c, from: 9 },
    { file: a, from: 0 },
  ];
  // The first is cut from 20 to 5 seconds, so the one wanted at 1 waits until 5. The third has 3
  // seconds left before 12, and the last none. What isn't a sound is left out.
  const heard = await givenIn({ given, mostSeconds: 5 }, 12);
  expect(heard.map(({ from, sound }) => [from, sound.length / RATE])).toEqual([
    [0, 5],
    [5, 2],
    [9, 3],
  ]);
});
