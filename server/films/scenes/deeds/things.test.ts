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

test.each([
  ['a spaceship crashes on a glacier', 0.1],
  ['a plane crashes into the sea', 0],
])('what falls from the sky stays where it has hit: %s', (wish, flames) => {
  const ships = bodiesOf(wish).map(([ship]) => ship!);
  expect(ships[0]!.y).toBeGreaterThan(1.5);
  expect(ships.at(-1)!.y).toBeLessThan(0);
  expect(Math.abs(ships.at(-1)!.turn)).toBeGreaterThan(8);
  expect(ships.at(-1)!.flames).toBeGreaterThanOrEqual(flames);
});

test('whoever is too large for a door gets no further than into it', () => {
  const ways = bodiesOf('a dragon gets stuck in a door').map(([dragon, door]) => door!.x - dragon!.x);
  expect(ways.at(-1)).toBeGreaterThan(0.2);
  expect(ways.at(-1)).toBeLessThan(ways[4]!);
});
