import { worldsOf } from '../testing';

/** Where the first who are told of are at each quarter of a second. */
const bodiesOf = (wish: string) => worldsOf(wish).map(({ bodies }) => bodies);

test('an egg has cracks before it breaks, and nobody is seen before that', () => {
  const all = bodiesOf('a chick hatches out of an egg');
  const broken = all.findIndex(([, egg]) => egg!.broken > 0);
  expect(broken).toBeGreaterThan(6);
  expect(all.slice(1, broken).some(([, egg]) => egg!.cracks! > 0.8)).toBe(true);
  expect(all.findIndex(([chick]) => chick!.seen > 0)).toBeGreaterThanOrEqual(broken - 1);
  expect(all.at(-1)![0]!.seen).toBe(1);
});

test('an apple hangs in the tree until it falls', () => {
  const heights = bodiesOf('an apple falls from a tree').map(([apple]) => apple!.y);
  expect(heights[0]).toBeGreaterThan(0.3);
  expect(heights.at(-1)).toBeLessThan(0.1);
});

test('two cars come from both sides, and meet without driving through each other', () => {
  const ways = bodiesOf('two cars crash into each other').map(([one, other]) => other!.x - one!.x);
  expect(ways[0]).toBeGreaterThan(3);
  expect(Math.min(...ways)).toBeGreaterThan(0.9);
  expect(bodiesOf('two cars crash into each other')[0]!.map(({ side }) => side)).toEqual([1, -1]);
});

test('a ball turns as far as it rolls', () => {
  const [first, , , , later] = bodiesOf('a dog chases a ball').map(([, ball]) => ball!);
  expect(later!.x).toBeGreaterThan(first!.x);
  expect(later!.turn).toBeGreaterThan(first!.turn);
});
