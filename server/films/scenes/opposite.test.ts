/*
 * Runs wishes through `oppositeIn`, first those it must turn into poses in the right order, then
 * those it must refuse with undefined.
 */
import { oppositeIn } from './opposite';

it.each([
  ['a man tapes a letter to his window, seen from across the courtyard', ['tape']],
  ['the woman in the window opposite holds up a sign and waves', ['show', 'wave']],
  ['two windows at night, the light goes on in one, then in the other', ['lit', 'lit']],
  ['she sticks a note on the glass and closes the curtains', ['tape', 'shut']],
])('sees from the other side of a courtyard that “%s”', (wish, done) => {
  expect(oppositeIn(wish)?.beats.map(({ pose }) => pose)).toEqual(done);
});

// The train, the missing window and the juggling, which is no known act, are turned away by
// different checks.
it.each([
  'a man puts a letter on the window of the train',
  'a thief breaks a window and climbs into the house',
  'a woman holds up a sign in the street',
  'across the courtyard a man juggles at his window',
])('leaves to others that “%s”', wish => {
  expect(oppositeIn(wish)).toBeUndefined();
});
