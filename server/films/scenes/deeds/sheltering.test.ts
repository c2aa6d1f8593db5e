import { scenesIn } from '..';
import { setOut } from '../placing';
import { worldAt } from '../staging';

test.each([
  ['two girls share an umbrella in the rain'],
  ['an old man shares his umbrella with a boy'],
  ['a man and a woman wait under one umbrella at a bus stop'],
])('%s: close together, and both of them below it', wish => {
  const script = scenesIn(wish, 1)![0]!;
  const [umbrella] = script.roles.flatMap(({ name }, id) => (name === 'umbrella' ? id : []));
  const { bodies } = worldAt(script, setOut(script), 5, 5, 2);
  const roof = bodies[umbrella!]!;
  const half = (script.roles[umbrella!]!.wide * roof.wide) / 2;
  const people = bodies.filter((_, id) => script.roles[id]!.name === 'person');
  expect(people).toHaveLength(2);
  for (const { x } of people) expect(Math.abs(x - roof.x)).toBeLessThan(half);
});
