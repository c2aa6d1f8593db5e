/*
 * Makes a wish into its first scene, lays it out over five seconds and looks at the bodies at a
 * fraction of that time, so the checks are about what is seen at a moment and not about a single
 * deed. Bodies stand in the order of the roles, so an index found among the roles picks the body
 * too.
 */
import { scenesIn } from '..';
import { setOut } from '../placing';
import type { Script } from '../script';
import { worldAt } from '../staging';

const SECONDS = 5;
const sceneOf = (wish: string): Script => scenesIn(wish, 1)![0]!;
const at = (script: Script, part: number) =>
  worldAt(script, setOut(script, SECONDS), part * SECONDS, SECONDS, 2).bodies;

test('what two fight over is between them, until it is in two pieces', () => {
  const script = sceneOf('two sisters fight over a doll and it rips apart');
  const [one, other, doll] = at(script, 0.4);
  // Both differences have the same sign only while the doll is strictly between the two, whichever
  // of them is on the left.
  expect((doll!.x - one!.x) * (other!.x - doll!.x)).toBeGreaterThan(0);
  expect(doll!.isHalved).toBeFalsy();
  expect(at(script, 0.95)[2]!.isHalved).toBe(true);
});

test('hands get down to whoever is small, and what sleeps on a shoulder comes along', () => {
  const pose = (wish: string) => at(sceneOf(wish), 0.6)[0]!.look.pose;
  expect(pose('a witch feeds her cat')).toBe('tend');
  expect(pose('a girl feeds a horse')).not.toBe('tend');
  const script = sceneOf('an elf walks to a harp with a kitten on her shoulder');
  const kitten = script.roles.findIndex(({ spot }) => spot === 'shoulder');
  const apart = (part: number) => Math.abs(at(script, part)[kitten]!.x - at(script, part)[0]!.x);
  expect(apart(0.9)).toBeCloseTo(apart(0), 1);
});
