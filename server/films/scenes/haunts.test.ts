import { scriptOf } from './testing';

it.each([
  ['a mafia boss lights a cigar', 'street, night'],
  ['my boss cries', 'office'],
  ['a priest laughs', 'hall'],
  ['two men argue and then they hug', 'street'],
  // Where somebody says where it is, that is where it is.
  ['a priest laughs in the rain', 'rain, village'],
  ['a bride runs across a meadow', 'meadow'],
  ['a man plants a tree', 'meadow'],
])('finds where people are of whom nobody says it: %s', (prompt, setting) => {
  expect(scriptOf(prompt)?.setting).toContain(setting);
});
