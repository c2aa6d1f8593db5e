import { withoutLayout } from './layout';

test.each([
  [
    'a black ship comes out of the fog, slow, and keep the top empty for the title',
    'a black ship comes out of the fog, slow',
  ],
  ['a robot walks on a red desert, leave the bottom third free for text please', 'a robot walks on a red desert'],
  ['a witch stirs a cauldron. portrait format, not too busy', 'a witch stirs a cauldron'],
  ['a wolf howls, no text, and nothing in the upper half so my title fits', 'a wolf howls'],
  ['Portrait format: a knight waves', 'a knight waves'],
  ['a castle with lots of empty space above for the title', 'a castle'],
  // These are in the picture.
  ['the bottom of the sea is dark and a fish swims', 'the bottom of the sea is dark and a fish swims'],
  ['a man writes a letter, the words glow', 'a man writes a letter, the words glow'],
  ['two cats in a square, the left one sleeps', 'two cats in a square, the left one sleeps'],
])('leaves out where the title goes and what format it has: %s', (wish, seen) =>
  expect(withoutLayout(wish)).toBe(seen),
);
