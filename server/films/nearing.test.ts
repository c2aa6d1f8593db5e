/*
 * Takes whole wishes through telling, scenes and staging, and checks the bodies and roles that
 * come out, not the reworded text. One table is about those who come at the camera, the other
 * about mirrors.
 */
import { plainly } from './manner';
import { toldInOrder } from './moves';
import { scenesIn } from './scenes';
import { setOut } from './scenes/placing';
import type { Script } from './scenes/script';
import { worldAt } from './scenes/staging';

const SECONDS = 5;
const sceneOf = (wish: string) => scenesIn(toldInOrder(plainly(wish)), 1)![0]!;
/**
 * part is a share of the five seconds, so 0.97 looks at 4.85.
 */
const at = (script: Script, part: number) => worldAt(script, setOut(script), part * SECONDS, SECONDS, 2).bodies;

test.each([
  'a clown runs at the camera',
  'a ghost bride walks through the graveyard towards us',
  "a woman stands at the end of the corridor, the lamps go out one by one and then she's right in front of us",
  'a girl stands at the end of the hallway, every time the light flickers she is closer',
])('%s: they are larger in the end, and leave to no side', wish => {
  const script = sceneOf(wish);
  const [before, after] = [at(script, 0.05)[0]!, at(script, 0.97)[0]!];
  // far goes up as somebody comes nearer, hence after over before.
  expect(after.far! / before.far!).toBeGreaterThan(4);
  expect(Math.abs(after.x - before.x)).toBeLessThan(0.6);
});

test.each([
  ['a man looks into the mirror and his reflection smiles', 1],
  ['a woman looks at herself in the mirror and cries', 1],
  ['a vampire looks into the mirror', 0],
  ['a doctor looks in the mirror and the patient behind him has no reflection', 1],
])('%s: the mirror shows as many', (wish, count) => {
  const { roles } = sceneOf(wish);
  expect(roles.some(({ name }) => name === 'wallmirror')).toBe(true);
  // Compared with undefined, so that a reflects of 0 would count as well.
  expect(roles.filter(({ reflects }) => reflects !== undefined)).toHaveLength(count);
});
