/*
 * Checks generated artwork without comparing it to stored pictures. Still drawings are searched as
 * SVG text for broken numbers and references. Animation files are unpacked if needed and their
 * keyframes compared, and animated covers are rendered at both ends of their time and compared by
 * pixel.
 */
import { inflateRawSync } from 'node:zlib';
import { storyCovers } from '../../art/covers/prints';
import { wideStoryCovers } from '../../art/covers/spreads';
import { render } from '../../art/lib/render';
import { wrapInSvg } from '../../art/lib/svg';
import { placesByStory } from '../../art/places';
import { PLACE_HEIGHT, PLACE_WIDTH } from '../../art/places/kit/placeDrawing';
import { generatedAnimationFiles } from './animations';
import { applicationPictures } from './pictures';

// Expressions of a figure share their parts, so one of each kind is enough.
const sample = [
  ...applicationPictures.filter(({ file }) => !/scene-(?!01)|renvi_(?!joy|fear)/.test(file)),
  ...Object.entries(storyCovers).map(([file, draw]) => ({ file, draw })),
  ...Object.entries(wideStoryCovers).map(([file, draw]) => ({ file: `wide ${file}`, draw })),
  ...Object.entries(placesByStory).flatMap(([slug, { views }]) =>
    Object.entries(views).map(([name, view]) => ({
      file: `${slug} ${name}`,
      // The view is built only when the test calls draw, so its work counts within the test.
      draw: () => {
        const { drawing, dark, light } = view();
        return wrapInSvg(PLACE_WIDTH, PLACE_HEIGHT, drawing, dark, light);
      },
    })),
  ),
];

test('every generated picture has valid numbers and no missing references', () => {
  const faults = sample.flatMap(({ file, draw }) => {
    const drawing = draw();
    const defined = new Set([...drawing.matchAll(/ id="(\w+)"/g)].map(([, id]) => id));
    // Each url(#name) needs an element with that id in the same drawing.
    const missing = [...drawing.matchAll(/url\(#(\w+)\)/g)].some(([, id]) => !defined.has(id));
    return missing || /NaN|undefined|Infinity/.test(drawing) ? [file] : [];
  });
  expect(faults).toEqual([]);
}, 60_000);

/** Reads a zip file from its central directory, as animation players do. */
function unzip(zip: Buffer): { [name: string]: string } {
  // The closing record stands at the end of the file, so the search runs backwards. It tells where
  // the directory starts and how many entries it has.
  const end = zip.lastIndexOf('PK\x05\x06', undefined, 'latin1');
  const files: { [name: string]: string } = {};
  let at = zip.readUInt32LE(end + 16);
  for (let i = 0; i < zip.readUInt16LE(end + 10); i++) {
    const length = zip.readUInt16LE(at + 28);
    const start = zip.readUInt32LE(at + 42);
    // The local header repeats the name and may have an extra field of another length, so its own
    // two lengths are read.
    const body = start + 30 + zip.readUInt16LE(start + 26) + zip.readUInt16LE(start + 28);
    const name = zip.toString('utf8', at + 46, at + 46 + length);
    files[name] = inflateRawSync(zip.subarray(body, body + zip.readUInt32LE(at + 20))).toString();
    // Steps over the fixed 46 bytes and the name, so directory entries must carry no extra field
    // or comment.
    at += 46 + length;
  }
  return files;
}

test.each(generatedAnimationFiles)('$file moves in a loop without a jump', ({ file, make }) => {
  // A plain JSON animation gets a name under animations/, so that the same lookup finds it.
  const files = file.endsWith('.lottie') ? unzip(make()) : { 'animations/it.json': make().toString() };
  const [, text] = Object.entries(files).find(([name]) => name.startsWith('animations/'))!;
  const { op, layers } = JSON.parse(text);
  const moving = layers.flatMap(({ ks }: { ks: Record<string, { a: number; k: { t: number; s: number[] }[] }> }) =>
    Object.values(ks).filter(track => track.a === 1),
  );
  // Without this minimum, a file with no moving tracks would pass the loop below unchecked.
  expect(moving.length).toBeGreaterThan(5);
  for (const { k } of moving) {
    // The last keyframe must fall on the final frame and repeat the first one's values.
    expect(k.at(-1)).toMatchObject({ t: op, s: k[0].s });
  }
});

// Only covers whose drawing changes with time are tested.
test.each(Object.entries(wideStoryCovers).filter(([, draw]) => draw(0.45) !== draw()))(
  'the animated wide cover of %s ends as it began',
  async (_, draw) => {
    const seen = [0, 1].map(async time => (await render(draw(time), 320)).raw().toBuffer());
    const [first, last] = await Promise.all(seen);
    const farthest = (from: Buffer) => first!.reduce((max, one, i) => Math.max(max, Math.abs(one - from[i]!)), 0);
    // The largest difference of a single channel value may be 7 of 255, which leaves room for
    // slight rendering differences.
    expect(farthest(last!)).toBeLessThan(8);
  },
);
