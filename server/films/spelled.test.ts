/*
 * Checks that spelled mends misheard or foreign spellings of things and animals, and leaves names
 * and existing words untouched, even "princes", which is close to "princess".
 */
import { spelled } from './spelled';

test('reads what people write by ear, or as others write it', () => {
  expect(spelled('a baby elefant and a monky steal a bannana and a frisby')).toBe(
    'a baby elephant and a monkey steal a banana and a frisbee',
  );
  expect(spelled('a robot throws it at the celing')).toBe('a robot throws it at the ceiling');
});

test('leaves names and words that exist alone', () => {
  for (const wish of ['elena kisses marlo', 'a girl called tamsin', 'the princes fight', 'mochi sleeps'])
    expect(spelled(wish)).toBe(wish);
});
