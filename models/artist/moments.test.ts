/*
 * Checks on real pixels that animation changes what should move and leaves the rest alone. The
 * first test draws a picture, stores it and animates the stored file; the second paints only a
 * background at two stages of a journey. Both compare raw colour values, so the limits are shares
 * or averages of differences.
 */
import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import type { PersonMovement } from '../../art/heads/personMovementTypes';
import { paintWithoutFigures } from './painting';
import { read } from './reading';
import { make } from './studio';

const [width, height] = [240, 360];

test('animating a person who waves changes only a small part of the picture', async () => {
  const folder = await mkdtemp(join(tmpdir(), 'moments-'));
  const file = join(folder, 'diver.webp');
  const source = { path: 'uploads/diver.webp', file };
  const prompt = 'A diver in a blue suit holds a green bottle under water';
  const drawn = await make({
    task: 'draw',
    prompt,
    width,
    height,
    composition: 'illustration',
    sources: [],
    take: '1',
  });
  // The later tasks read the picture from this file, so it must be written before them.
  await writeFile(file, drawn as Uint8Array);
  expect(await make({ task: 'who', source })).toMatchObject({ had: { things: ['bottle'], isFar: true } });
  const at = async (moved: PersonMovement) => {
    const picture = (await make({ task: 'moved', source, moved, width })) as Uint8Array;
    return sharp(picture).removeAlpha().raw().toBuffer();
  };
  const given = await sharp(file).removeAlpha().raw().toBuffer();
  // Counts colour values, not pixels, that differ by more than 40 of 255; smaller differences may
  // come from compression.
  const changed = (now: Buffer) => now.filter((value, i) => Math.abs(value - given[i]!) > 40).length / given.length;
  const parts = [
    changed(await at({})),
    changed(await at({ act: 'stop' })),
    changed(await at({ across: 1250 })),
  ] as const;
  // Without movement, fewer than 519 of the 240 * 360 * 3 = 259200 values may change.
  expect(parts[0]).toBeLessThan(0.002);
  expect(parts[1]).toBeGreaterThan(0.004);
  // Raising a hand must change less than half as much as moving the whole person across.
  expect(parts[1]).toBeLessThan(parts[2] / 2);
  await rm(folder, { recursive: true });
});

test('the sky stands still while the ground passes by', async () => {
  const frame = { width: 160, height: 90, composition: 'illustration', seed: 5, isAirClear: true } as const;
  const paint = await paintWithoutFigures(read('a fox in a snowy field at sunset'), frame);
  // An `x` of 9 puts every unit far outside the frame, so that only the background is compared.
  const at = async (passed: number) =>
    (await paint({ passed, move: one => ({ ...one, x: 9 }) })).removeAlpha().raw().toBuffer();
  const [before, after] = [await at(0), await at(0.4)];
  const changes = [...before].map((value, i) => Math.abs(value - after[i]!));
  // A row has 160 pixels with 3 values each, hence 480. Rows 0 to 29 are sky, and rows 50 to 69
  // are ground.
  const meanOfRows = (from: number, to: number) =>
    changes.slice(from * 480, to * 480).reduce((sum, one) => sum + one) / ((to - from) * 480);
  expect(meanOfRows(0, 30)).toBeLessThan(2);
  expect(meanOfRows(50, 70)).toBeGreaterThan(10);
});
