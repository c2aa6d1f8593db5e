/*
 * Follows people and things through the moments of a scene and compares where they are. Each test
 * looks them up by their noun, and gets one path for everybody who has it, in the order of the
 * roles. Most compare x, the way along the stage.
 */
import { scenesIn } from '.';
import { worldsOf } from './testing';

/** Everybody with that noun, at each moment. */
function pathsOf(wish: string) {
  const { roles } = scenesIn(wish, 1)![0]!;
  const worlds = worldsOf(wish);
  // The index of a role is also that of its body in each world, so both have to come from the same
  // wish.
  return (noun: string) =>
    roles.flatMap((role, id) => (role.noun === noun ? [worlds.map(({ bodies }) => bodies[id]!)] : []));
}

test('those who attack somebody come from both sides, and nobody stands before their victim', () => {
  const of = pathsOf('three wolves attack a hunter');
  const hunter = of('hunter')[0]!.at(-2)!;
  const wolves = of('wolf').map(path => path.at(-2)!);
  // Somebody exactly level with the hunter would add a 0 to the set and fail as well.
  expect(new Set(wolves.map(({ x }) => Math.sign(x - hunter.x)))).toEqual(new Set([-1, 1]));
  expect(Math.max(...wolves.map(({ z }) => z))).toBeLessThan(hunter.z);
});

test('two who go hand in hand stay beside each other, however far they get', () => {
  const [one, other] = pathsOf('a couple holding hands on the beach')('couple');
  const apart = one!.map(({ x }, i) => Math.abs(x - other![i]!.x));
  expect(one!.at(-1)!.x - one![0]!.x).toBeGreaterThan(2);
  expect(Math.max(...apart)).toBeLessThan(0.5);
});

test('whoever is at the window of a train goes where it goes', () => {
  const of = pathsOf('a woman waves from a train');
  const [woman, train] = [of('woman')[0]!, of('train')[0]!];
  const behind = woman.map(({ x }, i) => Math.round(100 * (train[i]!.x - x)));
  expect(train.at(-1)!.x - train[0]!.x).toBeGreaterThan(2);
  // One single distance, to the hundredth, means that she never slips against the train.
  expect(new Set(behind).size).toBe(1);
});

test('whoever falls behind is still on the way, and further off in the end', () => {
  const [first, last] = pathsOf('two brothers race and the younger one falls behind')('brother');
  const gap = (at: number) => first!.at(at)!.x - last!.at(at)!.x;
  // The gap has to grow by more than 1, so merely starting behind isn't enough.
  expect(gap(-1)).toBeGreaterThan(gap(0) + 1);
  expect(last!.at(-1)!.x).toBeGreaterThan(last![0]!.x + 2);
});
