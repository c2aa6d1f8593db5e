/*
 * Checks how speakerIn and meantIn find a speaker or the person behind a pronoun, using a cast
 * with names, titles and descriptions that contain "he" or "her".
 */
import type { Character } from '@/types/character';
import { meantIn, speakerIn } from './moments';

const cast = [
  { _id: 'c', name: 'Caelan', descriptionSummary: 'The Winter King. He has been twenty-six for four hundred years.' },
  { _id: 'y', name: 'Lady Ysolt', descriptionSummary: 'Regent of the court.' },
  { _id: 'a', name: 'Mrs Abara', descriptionSummary: 'Lives across the street. Her cat does not.' },
] as Character[];

// Mrs Abara is passed as the last speaker. So "she says" stays with her, while "he says" goes to
// Caelan, whose description says "He" and hers doesn't.
test.each([
  ['“Shall we dance?” says the Winter King.', 'c'],
  ['Lady Ysolt opens a window. “How *warm* you are.”', 'y'],
  ['“Caelan!” calls Ysolt. “The crown!”', 'y'],
  ['“Four hundred and eleven,” she says.', 'a'],
  ['“Four hundred and eleven,” he says.', 'c'],
  ['“Four hundred and eleven.”', undefined],
  ['A lady laughs, and it breaks on the floor.', undefined],
  ['“It was Mrs Abara.”', undefined],
])('%s is said by %s', (text, id) => expect(speakerIn(text, cast, cast[2])?._id).toBe(id));

test('"he" is the one who was spoken of, or whom the story calls so', () => {
  expect(meantIn('He smooths down the tape.', cast)?._id).toBe('c');
  expect(meantIn('She smooths down the tape.', cast, cast[2])?._id).toBe('a');
  expect(meantIn('“Is she there?” Rain.', cast)).toBeUndefined();
});
