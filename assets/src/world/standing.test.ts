import { Resvg } from '@resvg/resvg-js';
import { bearingOf } from './bearings';
import { type FaceName, faces } from './faces';
import { longest } from './grasp';
import { measuredIn } from './posing';
import { posture } from './standing';

const names = (Object.keys(faces) as FaceName[]).filter(name => !name.startsWith('creators/'));

test('nobody of a story stands like the next', () => {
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

test('whoever is tallest, widest or holds something long stands in the picture with it', () => {
  const large = ['orrin-deep/ilse', 'second-shadow/tam', 'last-horse/tanguy', 'four-miles/gudgeon'] as const;
  const cut = large.filter(name => {
    const text = `<svg xmlns="http://www.w3.org/2000/svg" width="50" height="80" viewBox="0 0 1000 1600">${posture(name).drawing}</svg>`;
    const { pixels } = new Resvg(text, { font: { loadSystemFonts: false } }).render();
    return Array.from({ length: 50 * 80 }, (_, i) => i).some(
      i => pixels[i * 4 + 3]! > 120 && (i < 50 || i % 50 === 0 || i % 50 === 49),
    );
  });
  expect(cut).toEqual([]);
});
