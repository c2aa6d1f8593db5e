import { scenesIn } from '..';
import { setOut } from '../placing';
import type { Script } from '../script';
import { worldAt } from '../staging';
import type { World } from '../world';

const SECONDS = 5;
const sceneOf = (wish: string): Script => scenesIn(wish, 1)![0]!;
const idOf = ({ roles }: Script, noun: string) => roles.findIndex(role => role.noun === noun);
const at = (script: Script, part: number): World =>
  worldAt(script, setOut(script, SECONDS), part * SECONDS, SECONDS, 2);

test.each([
  ['a woman slaps a man', 'woman', 'man', 0.55, 0.42],
  // Any nearer, one head hides the other.
  ['a man kisses his wife', 'man', 'wife', 0.8, 0.34],
  ['a boy gives his sister a high five', 'boy', 'sister', 0.55, 0.5],
  ['a knight stabs an orc', 'knight', 'orc', 0.3, 0.7],
  ['a dad hugs his son', 'dad', 'son', 0.8, 0.45],
])('they are as near as it takes when it happens: %s', (wish, one, other, part, most) => {
  const script = sceneOf(wish);
  const { bodies } = at(script, part);
  const apart = Math.abs(bodies[idOf(script, one)]!.x - bodies[idOf(script, other)]!.x);
  expect(apart).toBeLessThan(most);
  expect(apart).toBeGreaterThan(0.1);
});

test.each([
  ['a girl laughs', 'laugh'],
  ['a boy starts to cry', 'crying'],
  ['a man gets angry', 'anger'],
  ['a woman screams', 'fear'],
])('a face changes in the film, and not before it: %s', (wish, feel) => {
  const script = sceneOf(wish);
  const [before, after] = [0.1, 0.7].map(part => at(script, part).bodies[0]!.look.feel);
  expect(before).not.toBe(feel);
  expect(after).toBe(feel);
});

test('a hat is on a head until it is taken off, and a crown only after somebody has put it there', () => {
  const hat = sceneOf('a man takes off his hat');
  expect([0, 0.9].map(part => at(hat, part).bodies[0]!.look.wears)).toEqual(['tophat', 'nothing']);
  const crown = sceneOf('the queen puts a crown on the head of the prince');
  const prince = idOf(crown, 'prince');
  expect([0, 0.9].map(part => at(crown, part).bodies[prince]!.look.wears)).toEqual(['nothing', 'crown']);
});

test('whoever is pushed at the edge of the water falls into it, and a dog has caught the ball', () => {
  const push = sceneOf('a girl pushes her brother into the lake');
  const [girl, brother] = [idOf(push, 'girl'), idOf(push, 'brother')];
  const { bodies } = at(push, 0.85);
  expect(bodies[brother]!.x).toBeGreaterThan(bodies[girl]!.x);
  expect(bodies[brother]!.y).toBeLessThan(0);
  const game = sceneOf('a boy throws a ball and his dog catches it');
  expect(at(game, 1).bodies[idOf(game, 'ball')]!.held).toBe(idOf(game, 'dog'));
});
