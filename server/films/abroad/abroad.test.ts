/*
 * Checks whole wishes in German, Spanish, French and Japanese against the exact English expected,
 * then the list of words that weren't understood, and the time taken by a very long word.
 */
import { costOf } from '../../../scripts/costOf';
import { inEnglish, strangeIn } from '.';

// Several cases depend on more than single words: verbs that stand before whoever acts, "schläft"
// and "ein" far apart, and "se pone", which has to mean "sets" beside the sun.
test.each([
  ['Plötzlich erscheint ein Drache über der Stadt', 'suddenly a dragon appears over the city'],
  ['Ein alter Mann schläft im Sessel ein', 'an old man falls asleep in armchair'],
  ['dos niños corren por la playa', 'two children run by the beach'],
  ['el sol se pone y aparecen las estrellas', 'the sun sets and the stars appear'],
  ['un serveur trébuche et laisse tomber son plateau', 'a waiter stumbles and drops his tray'],
  ['侍が刀を抜いた', 'a samurai draws a sword'],
  ['老人が猫に餌をやる', 'a grandfather feeds a cat'],
  // What people say stays as it is, and so does English.
  ['Ein Mann schreit: „Komm nach Hause“', 'a man screams: „Komm nach Hause“'],
  ['a man lands on a table', 'a man lands on a table'],
])('puts "%s" into the order of English', (said, english) => expect(inEnglish(said)).toBe(english));

test('names what nobody here understands', () => {
  // Only the unknown noun is named, in its own spelling; the verb and the small words around it
  // count as understood.
  expect(strangeIn('Eine Lawine rollt auf das Dorf zu')).toEqual(['Lawine']);
  expect(strangeIn('Ein Drache fliegt über das Dorf')).toEqual([]);
});

// Two thousand letters without a space put the patterns to the test, as one that backtracks would
// grow slow on them.
test('a word without end takes no time', async () => {
  expect(await costOf(() => inEnglish('a'.repeat(2000)))).toBeLessThan(2000);
});
