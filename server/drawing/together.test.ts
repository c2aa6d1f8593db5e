import { corrected, read } from './reading';

/** What two people do with each other, and who of them does it: "she" or "he", or a child. */
test.each([
  ["a mother combing her daughter's hair", 'comb', 'she', 'child'],
  ['a man proposing to a mermaid on a rock', 'propose', 'he', 'she'],
  ['a queen knighting a young man', 'dub', 'he', 'she'],
  ['a knight kneeling before a queen who taps his shoulder with a sword', 'dub', 'he', 'she'],
  ["a little boy sitting on his grandmother's lap", 'lap', 'she', 'child'],
  ['a mother tucking her little son into bed', 'watchOver', 'she', 'child'],
  ['un hombre le da un beso a una mujer', 'kiss', 'he', 'she'],
  // What somebody wears in her hair is nothing that is done.
  ['a girl with long braids and a man in a forest', undefined, 'child', 'he'],
  // Of more than two it is what one of them does.
  ['a grandmother telling a story to three children', undefined, 'she', 'child'],
])('%s', (wish, deed, ...wanted) => {
  const { together, people } = read(wish, undefined, 7, true);
  const seen = people.slice(0, 2).map(one => (one.build === 'child' ? 'child' : one.she ? 'she' : 'he'));
  expect([together, ...seen]).toEqual([deed, ...wanted]);
});

test('each of two people does something else', () => {
  const { act, meanwhile, things } = read('a king eating a chicken leg while his jester juggles', undefined, 7, true);
  expect([act?.name, act?.by, meanwhile?.name, things]).toEqual(['nibble', 1, 'juggle', []]);
});

test('only what is no word is taken for another', () => {
  expect(corrected('a purple streak, a crouching cat and a cowbow leaning on a bar')).toBe(
    'a purple streak, a crouching cat and a cowboy leaning on a bar',
  );
});
