/*
 * Checks what a wish becomes before it is played: its setting, its roles with their descriptions,
 * and its beats. Most tests send the wish through `plainly` and then `scenesIn`, while one looks
 * at the text from `happeningIn` alone and one asks `setOut` for positions. The first scene is
 * taken unchecked, so a wish without one fails with a type error.
 */
import { happeningIn, plainly } from '../manner';
import { scenesIn } from '.';
import { setOut } from './placing';

const sceneOf = (wish: string) => scenesIn(plainly(wish), 1)![0]!;

test.each([
  ['a bakery at dusk, smoke rising from the chimney', 'dusk, lane', 'bakeryhouse'],
  ['a bookshop from outside, a cat sits in the window', 'lane', 'bookhouse'],
  ['everyone is throwing their papers out of the windows, a boy stands in the schoolyard', 'lane', 'schoolhouse'],
  ['a baker bakes bread in a bakery', 'bakery', undefined],
])('what is told decides whether a building is seen from outside: %s', (wish, setting, house) => {
  const scene = sceneOf(wish);
  expect(scene.setting).toBe(setting);
  // Without such a role this is undefined, as the wish set inside the bakery expects.
  expect(scene.roles.find(({ noun }) => noun.endsWith('house'))?.noun).toBe(house);
});

test('whoever is in the window of a house is seen there, and only their upper half', () => {
  const scene = sceneOf('an old woman looks out of the window of a house');
  const [woman] = setOut(scene);
  expect(woman!.under).toBeGreaterThan(0.5);
  // Her lower end has to be below `under`, or she would stand wholly above that edge.
  expect(woman!.y).toBeLessThan(woman!.under!);
});

test.each([
  ['a woman dances in the street at three in the morning', 'street, night'],
  ['a woman puts a cup on a table. Small kitchen, early morning.', 'small kitchen, morning'],
  ['a milkman walks down Tansy Row at 3 am', 'street, night'],
  ['a robot sits on the edge of an asteroid', 'moonscape'],
])('the place and the hour are those of the whole wish: %s', (wish, setting) =>
  expect(sceneOf(wish).setting).toBe(setting),
);

test.each([
  [
    'Kael, white hair, red eyes, black coat, walks through the snow',
    'a man in a black coat with white hair and red eyes',
  ],
  ['Ilse, 34, short blonde hair, opens a door', 'a woman with short blonde hair'],
  ['a girl runs through the rain, red hair, yellow coat', 'a girl in a yellow coat with red hair'],
])('how somebody looks is theirs, however it is listed: %s', (wish, told) => {
  const { roles } = sceneOf(wish);
  // The order is fixed: clothes after "in", then hair and eyes after "with". The first wish lists
  // its coat last, and still it is told first.
  expect(roles[0]!.told).toBe(told);
  // A look between commas must not become somebody else.
  expect(roles.filter(({ name }) => name === 'person')).toHaveLength(1);
});

test.each([
  ['A captain walks past the window. She does not look at it.', 'A captain walks past the window.'],
  ['A man lights a match. For the photograph.', 'A man lights a match.'],
])('what is only remarked is nobody and nothing: %s', (wish, told) => expect(happeningIn(wish)).toBe(told));

test('an animal on wheels rides them until it falls off, and "he" is that animal', () => {
  const { roles, beats } = sceneOf('t rex on a skateboard!!! he falls off');
  expect(roles.map(({ name }) => name)).toEqual(['trex', 'skateboard']);
  // The numbers are places in the list of roles above: the skateboard, 1, does the going, and the
  // animal, 0, the falling.
  expect(beats.map(({ deed, by }) => [deed, ...by])).toEqual([
    ['go', 1],
    ['fall', 0],
  ]);
});
