/*
 * Checks that small-typed names gain a capital beside a verb, while ordinary words and a misspelt
 * noun stay untouched.
 */
import { christened } from './christened';

test.each([
  ['zara kisses kael in the rain', 'Zara kisses Kael in the rain'],
  ['sophie and kael fighting a dragon', 'Sophie and Kael fighting a dragon'],
  ['dogs and cats run', 'dogs and cats run'],
  ['a man eats spagheti and smiles', 'a man eats spagheti and smiles'],
])('%s', (typed, written) => expect(christened(typed)).toBe(written));
