/*
 * Sends each wish through withWritings and back through readable, so the rows show quoted capitals
 * instead of the coded word between them.
 */
import { readable, withWritings } from './written';

// A window has no place of its own in the grounds, so "on a foggy window" vanishes, while sand
// leaves "on a beach".
test.each([
  ['will you marry me written in the sand and a wave comes', 'a “WILL YOU MARRY ME” on a beach and a wave comes'],
  ['a man kneels and marry me is written in the sky', 'a man kneels and a “MARRY ME” in the sky'],
  ['thank you mom in the sky with fireworks', 'a “THANK YOU MOM” in the sky with fireworks'],
  ['a cake with happy birthday on it', 'a “HAPPY BIRTHDAY”'],
  ['a banner that says WELCOME HOME and a soldier hugs his kids', 'a “WELCOME HOME” and a soldier hugs his kids'],
  ['a girl writes I miss you on a foggy window', 'a girl writes a “I MISS YOU”'],
  ['a man draws a heart in the sand', 'a man writes a “♥” on a beach'],
  ['she writes a letter on the table', 'she writes a letter on the table'],
  ['a girl with a sign reads a book', 'a girl with a sign reads a book'],
])('%s', (wish, told) => expect(readable(withWritings(wish))).toBe(told));
