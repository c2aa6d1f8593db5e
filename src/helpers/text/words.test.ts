/*
 * Checks title case and slugs on the same inputs, among them runs of capitals, ordinals, accented
 * letters, Japanese and empty text.
 */
import { kebabCase, startCase } from './words';

test.each([
  ['create_character', 'Create Character', 'create-character'],
  ['newHP-max2', 'New HP Max 2', 'new-hp-max-2'],
  ['The Last Übermut!', 'The Last Übermut', 'the-last-übermut'],
  ['1st of May', '1st Of May', '1st-of-may'],
  ['雨宿り', '雨宿り', '雨宿り'],
  ['', '', ''],
])('conversion to title case and to a slug: %s', (text, title, slug) =>
  expect([startCase(text), kebabCase(text)]).toEqual([title, slug]),
);
