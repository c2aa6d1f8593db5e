/*
 * Runs first-person German clauses through the parser and compares only the kind of action, with a
 * name lookup that finds nothing.
 */
import { parseNonEnglishMessagePart } from '.';

test.each([
  ['Ich gehe nach Hause', 'left'],
  ['Ich haue ab', 'left'],
  ['Ich halte deine Hand', 'held'],
  ['Ich schlage den Wirt', 'hurt'],
])('recognises the action in the German message "%s"', (text, reactionKind) => {
  expect(parseNonEnglishMessagePart(text, 'de', () => undefined)).toMatchObject({ reactionKind });
});
