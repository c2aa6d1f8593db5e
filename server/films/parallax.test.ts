/*
 * Checks the depths of a small painted land and the way its posts shift when the camera moves
 * sideways. Both tests use the same scene: sky, ground from row 26 on, and two posts that differ
 * in colour and in how far down they reach.
 */
import { GROUND, Relief } from '../drawing/relief';
import { deepened } from './parallax';

const [WIDTH, HEIGHT] = [80, 48];
const [SKY, HILL, NEAR, FAR] = [
  [0.1, 0.2, 0.8],
  [0.1, 0.5, 0.1],
  [1, 0, 0],
  [1, 1, 0],
] as const;

/** A land with a post far off and one right before the camera, both as wide as each other. */
function landscape() {
  const relief = new Relief(WIDTH, HEIGHT);
  // Both directions are multiplied by WIDTH, since the mask counts heights in widths as well. The
  // numbers are therefore plain pixels.
  const box = (left: number, top: number, right: number, low: number) =>
    relief.mask((x, y) => (x * WIDTH > left && x * WIDTH < right && y * WIDTH > top && y * WIDTH < low ? 1 : 0));
  relief.paint(null, [...SKY]);
  relief.paint(box(0, 26, WIDTH, HEIGHT), [...HILL]);
  relief.paint(box(18, 10, 24, 30), [...FAR]);
  relief.paint(box(52, 10, 58, 44), [...NEAR]);
  const data = Buffer.from(relief.data.map(one => Math.round(one * 255)));
  return { relief, layer: { data, width: WIDTH, height: HEIGHT, left: 0, top: 0 } };
}

test('whatever has its foot further down is nearer, and the ground itself has no place of its own', () => {
  const { near } = landscape().relief.depths();
  const at = (x: number, y: number) => near[y * WIDTH + x]!;
  // The top of a post is as near as its foot, although the land behind the top is far away.
  expect(at(55, 12)).toBe(at(55, 40));
  expect(at(55, 12)).toBeGreaterThan(at(21, 12) + 60);
  expect([at(40, 5), at(40, 40)]).toEqual([0, GROUND]);
});

test('near things pass far ones as the camera moves, and hide nothing but land', () => {
  const { relief, layer } = landscape();
  const seen = deepened(layer, relief.depths());
  /** The middle of all pixels of such a colour in a row above the ground. */
  const middleOf = (data: Buffer, isIt: (r: number, g: number, b: number) => boolean) => {
    const all = Array.from({ length: WIDTH }, (_, x) => x).filter(x => {
      // Row 18 crosses both posts and lies above the ground, which begins at 26.
      const at = (18 * WIDTH + x) * 3;
      return isIt(data[at]!, data[at + 1]!, data[at + 2]!);
    });
    // If no pixel has the colour, this is 0 / 0, and NaN fails the comparisons below.
    return all.reduce((sum, x) => sum + x, 0) / all.length;
  };
  const [left, right] = [-0.05, 0.05].map(x => seen({ x, y: 0, zoom: 1 }, { part: 0, time: 0 }).data);
  const wayOf = (isIt: Parameters<typeof middleOf>[1]) => middleOf(left!, isIt) - middleOf(right!, isIt);
  const [near, far] = [wayOf((r, g) => r > 200 && g < 60), wayOf((r, g) => r > 200 && g > 200)];
  // Between the two views a thing shifts by 0.1 * 2.2 * 80 = 17.6 pixels times its nearness. The
  // 60 steps of 255 from the test above thus make about 4.1 pixels, just over the 4 asked for.
  expect(near).toBeGreaterThan(far + 4);
  expect(far).toBeGreaterThan(0);
});
