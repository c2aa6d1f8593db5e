import { worldsOf } from '../testing';

test('two armies run at each other, and then everybody has a foe', () => {
  const worlds = worldsOf('two armies fight in a field');
  const apart = worlds.map(({ bodies }) => bodies[4]!.x - bodies[0]!.x);
  expect(apart[0]).toBeGreaterThan(2);
  expect(Math.abs(apart.at(-1)!)).toBeLessThan(0.9);
  const late = worlds.slice(10).flatMap(({ bodies }) => bodies.map(({ look }) => look.pose));
  expect(late).toEqual(expect.arrayContaining(['punch', 'cleave', 'lie']));
  expect(worlds[12]!.bodies.every(({ look }) => look.holds === 'sword')).toBe(true);
});
