/*
 * Pins down the wording asSlight gives for one wish at a time, including wishes that have to come
 * back untouched.
 */
import { asSlight } from './slight';

// "The whole class turns around to stare at" needs two rules in a row: it becomes "everyone turns
// around to stare at" and only then "everyone looks at". "Opens his hand" stays because nothing is
// shown in it, while "opens its hand and shows" becomes "holds out".
test.each([
  ['a party of four adventurers walks into a cave', 'four adventurers walks into a cave'],
  ['everyone in the bar turns their heads to look at her', 'everyone in the bar looks at her'],
  ['the whole class turns around to stare at the new boy', 'everyone looks at the new boy'],
  ['The fans go completely mad', 'the crowd cheers'],
  ['She turns, then her head turns all the way round', 'She turns, then she turns around'],
  ['an alien opens its hand and shows a ring', 'an alien holds out a ring'],
  ['Grandpa takes a deep breath and blows out the candles', 'Grandpa blows out the candles'],
  ['the princess gets kidnapped by a dragon', 'a dragon carries off the princess'],
  ['the goalkeeper saves a hard shot', 'the goalkeeper catches a ball'],
  ['a knight lowers his visor', 'a knight puts on a helmet'],
  ['Packing a suitcase', 'a person is Packing a suitcase'],
  // These are meant as they are told.
  ['a knight leaves his brother on the island', 'a knight leaves his brother on the island'],
  ['a man saves the world', 'a man saves the world'],
  ['a wizard opens his hand', 'a wizard opens his hand'],
])('says by what it is seen: %s', (said, seen) => {
  expect(asSlight(said)).toBe(seen);
});
