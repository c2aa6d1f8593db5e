/*
 * Checks that asBefore turns a told change or find into the wording beside it, and leaves other
 * sentences alone.
 */
import { asBefore } from './again';

// The last two rows stay as they are, because a plain "is" counts as a change only with "again"
// after it.
test.each([
  ['grandma dances with grandpa, and he is young again', 'grandma dances with grandpa, and he becomes a young man'],
  ['the old king drinks and becomes young again', 'the old king drinks and becomes a young king'],
  ['a girl eats a cake and becomes huge, then small again', 'a girl eats a cake and grows, then shrinks'],
  ['a detective cuts open a fish and finds a ring', 'a detective cuts a fish and finds a ring in it'],
  ['a man opens an oyster and there is a pearl in it', 'a man cuts an oyster and finds a pearl in it'],
  ['the witch is old', 'the witch is old'],
  ['the castle is big and a dragon sleeps', 'the castle is big and a dragon sleeps'],
])('%s', (told, known) => expect(asBefore(told)).toBe(known));
