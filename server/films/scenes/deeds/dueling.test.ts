import { worldsOf } from '../testing';

test.each([
  ['a knight fights a dragon', 'sword'],
  ['a grandma fights a dragon', 'fryingpan'],
])('%s: it breathes fire at them, and they hit back', (wish, tool) => {
  const worlds = worldsOf(wish);
  const kinds = new Set(worlds.flatMap(({ effects }) => effects.map(({ kind }) => kind)));
  expect([...kinds]).toEqual(expect.arrayContaining(['fire', 'clash']));
  const looks = worlds.slice(4).map(({ bodies }) => bodies[0]!.look);
  expect(new Set(looks.map(({ holds }) => holds))).toEqual(new Set([tool]));
  expect(looks.map(({ pose }) => pose)).toEqual(expect.arrayContaining(['recoil', 'punch']));
});

test('whoever practises with a sword goes from one stance to the next', () => {
  const poses = worldsOf('a knight slashes his sword').map(({ bodies }) => bodies[0]!.look.pose);
  expect(new Set(poses).size).toBeGreaterThan(4);
});
