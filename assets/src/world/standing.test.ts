/*
 * Checks how the cast stands, partly from the pose data and partly by drawing people and looking
 * at the dots. Each test collects the names that break its rule and expects an empty list, so a
 * failure says at once who is concerned. Faces under creators/ are left out of the shared list of
 * names.
 */
import { Resvg } from '@resvg/resvg-js';
import { bearingOf } from './bearings';
import { type FaceName, faces } from './faces';
import { longest } from './grasp';
import { measuredIn } from './posing';
import { posture } from './standing';

const names = (Object.keys(faces) as FaceName[]).filter(name => !name.startsWith('creators/'));

test('nobody of a story stands like the next', () => {
  // The story is part of the key, so two people may share an attitude if their stories differ.
  const ways = names.map(name => `${name.split('/')[0]} ${bearingOf(name).attitude}`);
  expect(ways.filter((way, i) => ways.indexOf(way) !== i)).toEqual([]);
});

test('hands at rest are no farther away than arms are long', () => {
  const missed = names.flatMap(name => {
    const face = faces[name];
    const { frame, shoulders } = measuredIn(face, { pose: 'stand', attitude: bearingOf(name).attitude });
    return frame.pose.arms.flatMap(([, hand], i) => {
      const [x, y] = frame.at(hand);
      const far = Math.hypot(x - shoulders[i]![0], y - shoulders[i]![1]);
      return far > longest(face.build === 'child' ? 0.62 : frame.tall) ? [`${name} ${i} ${far.toFixed()}`] : [];
    });
  });
  expect(missed).toEqual([]);
});

/** Where somebody is in the picture, on a sheet of so many dots. */
function outlineOf(name: FaceName, width: number, height: number) {
  const text = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 1000 ${(height / width) * 1000}">${posture(name).drawing}</svg>`;
  const { pixels } = new Resvg(text, { font: { loadSystemFonts: false } }).render();
  // Reads the fourth byte of a dot, its opacity. Only x needs a check: beyond the width it would
  // land in a neighbouring row, while a y outside the sheet finds undefined, which compares as
  // false.
  return (x: number, y: number) => x >= 0 && x < width && pixels[(y * width + x) * 4 + 3]! > 120;
}

test('filled with black, nobody of a story looks like the next', () => {
  const [width, height, side] = [60, 100, 50];
  const shapes = names.map(name => {
    const isThere = outlineOf(name, width, height);
    const rows = Array.from({ length: height }, (_, y) => Array.from({ length: width }, (_, x) => isThere(x, y)));
    const top = rows.findIndex(row => row.includes(true));
    // As near as the chat shows them: down to the hands.
    const tall = (height - top) * 0.62;
    const seen = rows.slice(top, Math.floor(top + tall)).flatMap(row => row.flatMap((is, x) => (is ? [x] : [])));
    const middle = seen.reduce((sum, x) => sum + x, 0) / seen.length;
    const isLeft = bearingOf(name).flip ? -1 : 1;
    // Each outline is brought onto a sheet of 50 by 50, centred on its mean x, scaled by its own
    // height and mirrored if flipped. Size and direction therefore cannot make two people count as
    // different.
    return Array.from({ length: side ** 2 }, (_, i) => {
      const [x, y] = [(i % side) - side / 2, Math.floor(i / side)];
      return isThere(Math.round(middle + (isLeft * x * tall) / side), Math.floor(top + (tall * y) / side));
    });
  });
  const alike = names.flatMap((name, i) =>
    names.slice(i + 1).flatMap((other, k) => {
      if (name.split('/')[0] !== other.split('/')[0]) return [];
      const [a, b] = [shapes[i]!, shapes[i + 1 + k]!];
      const [both, either] = [a.filter((is, at) => is && b[at]), a.filter((is, at) => is || b[at])];
      // Shared dots over dots in either: 85 of 100 is 0.85 and gets reported, 80 of 100 passes.
      return both.length / either.length > 0.81 ? [`${name} ${other}`] : [];
    }),
  );
  expect(alike).toEqual([]);
});

test('whoever is tallest, widest or holds something long stands in the picture with it', () => {
  const large = ['orrin-deep/ilse', 'second-shadow/tam', 'last-horse/tanguy', 'four-miles/gudgeon'] as const;
  const cut = large.filter(name => {
    const isThere = outlineOf(name, 50, 80);
    // Looks at the left, right and top edges only; the bottom one may cut people off.
    return Array.from({ length: 80 }, (_, i) => i).some(
      i => isThere(0, i) || isThere(49, i) || (i < 50 && isThere(i, 0)),
    );
  });
  expect(cut).toEqual([]);
});
