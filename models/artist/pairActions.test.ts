/*
 * Checks what `read` makes of a prompt with two people or with a seated one: the joint action, the
 * order of the people, and the objects left to draw. All calls pass the same last three arguments,
 * so the outcomes differ by prompt alone.
 */
import { read } from './reading';

// Columns are the prompt, the joint action, then the first two people in the expected order, which
// need not be that of the prompt: the knighted man precedes the queen. With `undefined`, no joint
// action may be found, even though braids or a story are mentioned.
test.each([
  ["a mother combing her daughter's hair", 'comb', 'she', 'child'],
  ['a man proposing to a mermaid on a rock', 'propose', 'he', 'she'],
  ['a queen knighting a young man', 'dub', 'he', 'she'],
  ['a knight kneeling before a queen who taps his shoulder with a sword', 'dub', 'he', 'she'],
  ["a little boy sitting on his grandmother's lap", 'lap', 'she', 'child'],
  ['a mother tucking her little son into bed', 'watchOver', 'she', 'child'],
  ['a grandmother reading a bedtime story to her grandson', 'read', 'child', 'she'],
  ['a father reading a book to his daughter in bed', 'watchOver', 'he', 'child'],
  ['un hombre le da un beso a una mujer', 'kiss', 'he', 'she'],
  ['a girl with long braids and a man in a forest', undefined, 'child', 'he'],
  ['a grandmother telling a story to three children', undefined, 'she', 'child'],
])('the joint action of two people and their roles are read from a prompt: %s', (prompt, action, ...wanted) => {
  const { together, people } = read(prompt, undefined, 7, true);
  // Build is tested before sex, so a girl counts as 'child', not 'she'.
  const seen = people.slice(0, 2).map(one => (one.build === 'child' ? 'child' : one.she ? 'she' : 'he'));
  expect([together, ...seen]).toEqual([action, ...wanted]);
});

test('two people in a prompt can each do something different', () => {
  const { act, meanwhile, things } = read('a king eating a chicken leg while his jester juggles', undefined, 7, true);
  // The empty list means that the chicken leg is not listed as a separate object.
  expect([act?.name, act?.by, meanwhile?.name, things]).toEqual(['nibble', 1, 'juggle', []]);
});

test('a person who holds the ladder for a climber gets no second ladder', () => {
  const wish = 'a woman climbing a ladder to pick apples while her husband holds the ladder';
  const { act, things, people } = read(wish, undefined, 7, true);
  // The ladder belongs to the act, so the tree alone may remain in `things`.
  expect([act?.name, act?.by, things.map(({ name }) => name), people[1]?.pose]).toEqual([
    'climbLadder',
    1,
    ['appletree'],
    'work',
  ]);
});

test('a person in a wheelchair stays seated while playing with a ball', () => {
  const { act, seat, things } = read('a boy in a wheelchair playing basketball', undefined, 7, true);
  // `toMatchObject` lets the ball carry further fields, but `act` must be undefined.
  expect([act, seat, things[1]]).toMatchObject([undefined, 'wheelchair', { name: 'basketball', isHeld: true }]);
});
