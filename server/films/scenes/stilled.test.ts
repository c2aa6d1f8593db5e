/*
 * Checks that in a scene frozen in time the crowd keeps place, side and pose in all the worlds
 * while the first doer walks through.
 */
import { plainly } from '../manner';
import { scenesIn } from '.';
import { worldsOf } from './testing';

test.each([
  ['school hallway everyone frozen in time except one boy who is walking through them'],
  ['time stops and everyone freezes except a girl'],
  ['a street full of people frozen in time, a woman walks between them'],
])('%s: only one moves, and stays in the picture', wish => {
  const told = plainly(wish);
  const { roles, beats } = scenesIn(told, 1)![0]!;
  const crowd = roles.flatMap(({ isStill }, id) => (isStill ? id : []));
  expect(crowd.length).toBeGreaterThan(5);
  const worlds = worldsOf(told);
  const stills = worlds.map(({ bodies }) => crowd.map(id => [bodies[id]!.x, bodies[id]!.side, bodies[id]!.look.pose]));
  for (const still of stills) expect(still).toEqual(stills[0]);
  const way = worlds.map(({ bodies }) => bodies[beats[0]!.by[0]!]!.x);
  // The difference is signed, so the walk must go towards larger x: from -1.5 to 1.5 is 3 and
  // stays within 2 of the middle.
  expect(way.at(-1)! - way[0]!).toBeGreaterThan(2);
  expect(Math.max(...way.map(Math.abs))).toBeLessThan(2);
});
