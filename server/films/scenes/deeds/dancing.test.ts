import { worldsOf } from '../testing';

test('a horse that dances gets up on two legs, turns round and leaps', () => {
  const [, ...danced] = worldsOf('a horse dances on a beach');
  const bodies = danced.map(world => world.bodies[0]!);
  expect(new Set(bodies.map(({ look }) => look.gait))).toEqual(new Set(['walk', 'rear']));
  expect(new Set(bodies.map(({ side }) => side))).toEqual(new Set([1, -1]));
  expect(Math.max(...bodies.map(({ y }) => y))).toBeGreaterThan(0.05);
});

test('only where people go to dance are there spots of light', () => {
  const kindsIn = (wish: string) => worldsOf(wish)[4]!.effects.map(({ kind }) => kind);
  expect(kindsIn('a t rex dancing at a disco')).toContain('mirrorball');
  expect(kindsIn('a horse dances on a beach')).not.toContain('mirrorball');
});
