/*
 * Sends real tasks through the worker pool and checks the returned pixels or verdicts. Pictures
 * pass from one task to the next through a temporary folder: `draw` or `disc` makes the bytes, and
 * `kept` writes them and returns the source that the next task needs, with the data stored in the
 * file still in it. `grey`, `apart` and the colour shares turn pictures into numbers that are held
 * against limits, because lossy compression rules out exact comparison.
 */
import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import sharp from 'sharp';
import type { MediaSourceFile } from '../../kit/mediaFiles';
import { createWorkerPool } from '../../kit/workerPool';
import type { PromptVerdict } from './judging';
import type { ArtistTask, DrawingRequest } from './studio';

const studio = createWorkerPool<ArtistTask>(join(__dirname, 'studio.ts'));
const make = (task: ArtistTask) => studio.ask<Uint8Array | PromptVerdict>(task);

let folder: string;
beforeAll(async () => {
  folder = await mkdtemp(join(tmpdir(), 'artist-'));
});
// The workers read their sources from this folder, so the pool is closed before the folder goes.
afterAll(async () => {
  await studio.close();
  await rm(folder, { recursive: true });
});

/**
 * Gives every kept picture its own name, so a later one can't overwrite a source still in use.
 */
let files = 0;
async function kept(picture: Uint8Array): Promise<MediaSourceFile> {
  const name = `${files++}.webp`;
  await writeFile(join(folder, name), picture);
  return { path: `gallery/${name}`, file: join(folder, name) };
}
/**
 * `apart` and the alpha lookup below count on rows of 150 pixels. Tests that use them may change
 * the height, but not the width.
 */
const size = { width: 150, height: 200 };
/**
 * With an empty `take` the seed of a new picture depends on the prompt alone, so repeated runs
 * draw the same one. `more` is spread last and therefore overrides the size and composition.
 */
const draw = async (prompt: string, sources: MediaSourceFile[] = [], more: Partial<DrawingRequest> = {}) =>
  (await make({ task: 'draw', prompt, sources, composition: 'foreground', take: '', ...size, ...more })) as Uint8Array;
const judge = async (prompt: string, sources: MediaSourceFile[]) =>
  (await make({ task: 'judge', prompt, sources, composition: 'foreground' })) as PromptVerdict;

const disc = (before: string, behind: string) =>
  sharp(
    Buffer.from(
      `<svg xmlns="http://www.w3.org/2000/svg" width="150" height="200"><rect width="150" height="200" fill="${behind}"/><circle cx="50" cy="130" r="34" fill="${before}"/></svg>`,
    ),
  )
    .webp({ lossless: true })
    .toBuffer();
const grey = (picture: Uint8Array) => sharp(picture).removeAlpha().greyscale().raw().toBuffer();
/**
 * Mean difference in grey levels over the chosen pixels. With one byte per pixel, index 4530 is x
 * 30, y 30. `isIn` has to accept at least one pixel, or the division gives NaN.
 */
const apart = (a: Buffer, b: Buffer, isIn: (x: number, y: number) => boolean) => {
  const at = [...a.keys()].filter(i => isIn(i % 150, Math.floor(i / 150)));
  return at.reduce((sum, i) => sum + Math.abs(a[i]! - b[i]!), 0) / at.length;
};

test('a photograph is brightened evenly on request instead of being drawn anew', async () => {
  const photograph = await disc('#A04030', '#305070');
  const [before, after] = await Promise.all(
    [photograph, draw('a little brighter', [await kept(photograph)])].map(async one => grey(await one)),
  );
  // Compares most pixels, but not the extremes, because lossy compression changes pixels along edges.
  const ratios = [...before!.keys()].map(i => after![i]! / before![i]!).sort((a, b) => a - b);
  // Of 30,000 sorted ratios, about 1000 are ignored at each end.
  expect(ratios[1000]).toBeGreaterThan(1.1);
  expect(ratios.at(-1000)).toBeLessThan(1.35);
});

test('a new coat leaves the background unchanged, and a request that changes nothing is refused', async () => {
  const king = {
    path: 'faces/borrowed-winters/caelan.webp',
    file: join(__dirname, '../../world/media/faces/borrowed-winters/caelan.webp'),
  };
  const before = await sharp(king.file).resize(150, 250).toBuffer();
  const red = await draw('a red coat', [king], { height: 250 });
  const [a, b] = [await grey(before), await grey(red)];
  // Compares the strip above y 30, without the outer pixels at both sides, where the background
  // should show.
  expect(apart(a, b, (x, y) => y < 30 && x > 10 && x < 140)).toBeLessThan(14);
  // The red picture already carries "a red coat" in its stored texts, so repeating it leads to the
  // same sketch, while green doesn't.
  expect((await judge('a red coat', [await kept(red)])).refusal).toMatch(/^Nothing in this picture would change/);
  expect(await judge('a green coat', [await kept(red)])).toEqual({ leftOut: [] });
});

test('a story cover keeps its drawing when it is turned black and white', async () => {
  const path = 'covers/flat-nine-small.webp';
  const file = join(__dirname, '../../world/media', path);
  const before = await sharp(file).resize(150, 250).toBuffer();
  const after = await draw('in black and white', [{ path, file }], { height: 250 });
  // Both sides are compared in grey, so the lost colours don't count, just changes to the drawing.
  expect(apart(await grey(before), await grey(after), () => true)).toBeLessThan(8);
});

test('a picture made from two portraits keeps the colours of both people', async () => {
  const sources = [
    await kept(await draw('a girl with blue hair in a green cloak')),
    await kept(await draw('an old man with a white beard in a red jumper')),
  ];
  const both = await draw('together in a forest', sources, { width: 240, height: 200, composition: 'illustration' });
  const { data } = await sharp(both).removeAlpha().raw().toBuffer({ resolveWithObject: true });
  const share = (isTone: (r: number, g: number, b: number) => boolean) =>
    Array.from({ length: data.length / 3 }, (_, i) => isTone(data[i * 3]!, data[i * 3 + 1]!, data[i * 3 + 2]!)).filter(
      Boolean,
    ).length /
    (data.length / 3);
  // At r = 200, green and blue must both be below 90. One percent of 240 × 200 pixels is 480.
  expect(share((r, g, b) => r > 110 && g < r * 0.45 && b < r * 0.45)).toBeGreaterThan(0.01);
  expect(share((r, _g, b) => b > 110 && r < b * 0.6)).toBeGreaterThan(0.01);
});

test('an object on a plain background is cut out, and a picture without such an object is refused', async () => {
  const cut = (await make({ task: 'cutOut', source: await kept(await disc('#F0C040', '#203040')) })) as Uint8Array;
  const alpha = await sharp(cut).extractChannel('alpha').raw().toBuffer();
  const at = (x: number, y: number) => alpha[y * 150 + x]!;
  // The disc has its centre at (50, 130) and radius 34. (24, 130) is 26 away and inside; (75, 100)
  // is about 39 away and just outside, which shows that the cut follows the curve, not a box.
  expect([at(50, 130), at(24, 130), at(50, 60), at(120, 130), at(75, 100)].map(value => value > 128)).toEqual([
    true,
    true,
    false,
    false,
    false,
  ]);
  const noise = await sharp({
    create: { ...size, channels: 3, background: '#808080', noise: { type: 'gaussian', mean: 128, sigma: 40 } },
  })
    .png()
    .toBuffer();
  // Enlarging this very long picture would fill the memory, so the artist must not do it.
  const strip = await sharp(noise).resize(2, 9000, { fit: 'fill' }).png().toBuffer();
  for (const nothing of [noise, strip])
    expect(await make({ task: 'cutOut', source: await kept(nothing) })).toMatchObject({
      refusal: expect.stringContaining('stands out'),
    });
});

test('the stored prompt of a picture allows later changes, and can’t be read in the file', async () => {
  const picture = await draw('a woman with a red umbrella, like my sister Kimberly');
  const { exif } = await sharp(picture).metadata();
  // Splits the data into runs of base64 characters, so that text which is merely encoded would be
  // found as well.
  const open = exif!.toString('latin1').split(/[^\w+/=]/);
  for (const part of open) expect(Buffer.from(part, 'base64').toString()).not.toContain('Kimberly');
  expect((await judge('a red umbrella', [await kept(picture)])).refusal).toMatch(
    /^Nothing in this picture would change/,
  );
});

test('a picture that claims thousands of source texts doesn’t block other users', async () => {
  // `claim(4)` nests 1 + 3 + 9 + 27 + 81 = 121 recipes with 40 texts each, 4840 in all. What the
  // verdict says doesn't matter here, just that one arrives within the 60 seconds given to the
  // test.
  const claim = (depth: number): object => ({
    texts: Array.from({ length: 40 }, (_, i) =>
      `A dog gives ${i} red lamps to the old baker behind the boat. `.repeat(10),
    ),
    seed: 1,
    ...(depth && { from: Array.from({ length: 3 }, () => claim(depth - 1)) }),
  });
  const ImageDescription = `veskara:${Buffer.from(JSON.stringify(claim(4))).toString('base64')}`;
  const picture = await sharp(await disc('red', 'blue'))
    .withExif({ IFD0: { ImageDescription } })
    .webp()
    .toBuffer();
  expect(await judge('a green coat', [await kept(picture)])).toHaveProperty('leftOut');
}, 60_000);
