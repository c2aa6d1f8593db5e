/*
 * Pins the texts that `requested` and `spelled` have to give for typical wishes, word for word.
 */
import { requested } from './request';
import { spelled } from './spelled';

// Each row is a wish and what is left to film of it. The place may come from the story, as the
// shop does, and a wish without a request comes back unchanged.
test.each([
  [
    'My story is about two bakers who get locked in a shop. Can you show them dancing?',
    'In a shop, two bakers dancing?',
  ],
  ['It is about a baker who falls for a prince. Please show the two of them dancing', 'a baker and a prince dancing'],
  [
    'A keeper whose drowned wife comes home. I would like to see her climb the stairs',
    'the drowned wife climb the stairs',
  ],
  ['so i just played this and picked up the phone. show the hall at night', 'the hall at night'],
  [
    'my story is about a girl who gets detention with a ghost can u do them throwing paper planes',
    'In the classroom, a girl and a ghost throwing paper planes',
  ],
  [
    'in my book theres this vampire and a librarian who r enemies, could u make them dancing',
    'a vampire and a librarian dancing',
  ],
  ['A knight waves. Then he leaves.', 'A knight waves. Then he leaves.'],
])('only what is asked for of a story is filmed: %s', (wish, seen) => expect(requested(wish)).toBe(seen));

// A name such as "agnes" and a rare word such as "dwarven" have to come back untouched, and only
// the slip is mended.
test.each([
  ['a knigt waves', 'a knight waves'],
  ['four old men in a dwarven city', 'four old men in a dwarven city'],
  ['agnes opens the door', 'agnes opens the door'],
])('puts slips of the finger right, and no names: %s', (wish, meant) => expect(spelled(wish)).toBe(meant));
