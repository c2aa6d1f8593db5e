import { scenesIn } from '..';
import { worldsOf } from '../testing';

test('whoever trips has what they carry until then; whoever is there gets it, and it lies on the floor in the end', () => {
  const wish = 'a waiter trips and spills soup on a man';
  const { beats } = scenesIn(wish, 1)![0]!;
  expect(beats.map(({ deed }) => deed)).toEqual(['fall']);
  const [waiter, soup, man] = [0, 1, 2];
  const worlds = worldsOf(wish);
  const fallen = worlds.findIndex(({ bodies }) => bodies[waiter]!.look.pose === 'lie');
  const lost = worlds.findIndex(({ bodies }) => bodies[soup]!.held === undefined);
  expect(lost).toBeGreaterThan(0);
  expect(lost).toBeLessThan(fallen);
  expect(worlds.some(({ bodies }) => bodies[man]!.look.pose === 'recoil')).toBe(true);
  expect(worlds.at(-1)!.bodies[soup]!.y).toBeCloseTo(0);
});
