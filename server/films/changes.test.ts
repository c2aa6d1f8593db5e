/*
 * Gives changeOf one whole sentence at a time and compares the exact wording of both pictures, or
 * undefined where the sentence must not become a change of land.
 */
import { changeOf } from './changes';

// The sentence doubles as the name of its test, and toEqual compares by contents because changeOf
// builds a new pair.
test.each<[string, [string, string] | undefined]>([
  ['The sun rises over the mountains', ['the mountains at night', 'the mountains at sunrise']],
  ['Time-lapse of a city as day turns to night', ['a city on a sunny day', 'a city at night']],
  [
    'It starts to rain in a quiet street at night',
    ['a quiet street at night', 'a quiet street on a grey rainy day at night'],
  ],
  [
    'A storm rolls in',
    [
      'a wide meadow with hills on a sunny day',
      'a wide meadow with hills on a grey stormy day with lightning and rain',
    ],
  ],
  // Snow is white by night already, and whoever does something is what it is about.
  ['Snow starts to fall on a village at night', undefined],
  ['A man walks home as the sun sets', undefined],
  ['A lighthouse at night', undefined],
])('%s', (text, pictures) => expect(changeOf(text)).toEqual(pictures));
