/*
 * Whoever shares a boat with the rower has to stay close to them at each moment, however the wish
 * puts it.
 */
import { scenesIn } from '.';
import { worldsOf } from './testing';

test.each([
  ['The ferrywoman rowing across a black river, a lantern at the front of the boat and a small boy sitting very still'],
  ['a woman rows across a lake with a boy and a lantern in the boat'],
  ['an old man rows a boat and a dog sits in it'],
])('%s: all of them are in one boat', wish => {
  const { roles } = scenesIn(wish, 1)![0]!;
  const others = roles.flatMap(({ pillion }, id) => (pillion === undefined ? [] : id));
  // Without this, the loop below would have nobody to check and would pass.
  expect(others.length).toBeGreaterThan(0);
  expect(roles.filter(({ name }) => name === 'rock')).toEqual([]);
  for (const { bodies } of worldsOf(wish))
    for (const id of others) expect(Math.abs(bodies[id]!.x - bodies[roles[id]!.pillion!]!.x)).toBeLessThan(0.8);
});
