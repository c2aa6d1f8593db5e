/*
 * For each wish, finds who in the first beat is nearest the football in each of its worlds, and
 * expects those to be everyone in `by`, in whatever order.
 */
import { scenesIn } from '..';
import { worldsOf } from '../testing';

test.each(['dinosaurs playing football', 'two boys play football'])('%s: the ball gets to each of them', wish => {
  const { roles, beats } = scenesIn(wish, 1)![0]!;
  const ball = roles.findIndex(({ name }) => name === 'football');
  const worlds = worldsOf(wish);
  const nearest = worlds.map(({ bodies }) => {
    const far = (id: number) => Math.abs(bodies[id]!.x - bodies[ball]!.x);
    return beats[0]!.by.toSorted((a, b) => far(a) - far(b))[0];
  });
  expect(new Set(nearest)).toEqual(new Set(beats[0]!.by));
});
