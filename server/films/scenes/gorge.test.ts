import { worldsOf } from './testing';

test.each([
  'a police car chases a red car through the city, the red car jumps over the river and the police car falls into the water',
  'a wolf chases a deer, the deer leaps over a stream and the wolf falls into the water',
])('whoever is chased stays in front and gets over the gorge, and the other falls into it: %s', wish => {
  const moments = worldsOf(wish).map(({ bodies }) => bodies);
  const [hunter, prey] = [0, 1];
  for (const [i, bodies] of moments.entries()) {
    expect(bodies[hunter]!.x).toBeLessThan(bodies[prey]!.x);
    // Nobody jumps back to where they were.
    if (i) expect(bodies[prey]!.x).toBeGreaterThanOrEqual(moments[i - 1]![prey]!.x);
  }
  const last = moments.at(-1)!;
  expect([last[hunter]!.seen, last[prey]!.seen]).toEqual([0, 1]);
  expect(last[hunter]!.y).toBeLessThan(-0.6);
  expect(last[prey]!.y).toBeCloseTo(0);
});
