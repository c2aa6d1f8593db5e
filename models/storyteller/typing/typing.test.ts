/*
 * Checks which typing errors are corrected, which messages must stay as typed, and how much time
 * long input takes. The tests go through one helper with a small set of character names, while the
 * other words come from the story lexicon and the dictionary.
 */
import { prewrittenReactions } from '../../../world/stories/moves';
import { correctTypingErrors } from '.';
import { getLexicon } from './lexicon';

/**
 * Names are in lowercase, as they are compared with lowercased words.
 */
const storyVocabulary = { names: new Set(['grimsby', 'morwenna', 'finn']), words: new Set<string>() };
const meant = (typedText: string) => correctTypingErrors(typedText, storyVocabulary);

// The 2 in "2 coins" stays because "coins" isn't among the words that may follow "to", while the 4
// before "me" becomes "for".
test.each([
  ['open dor and leav', 'open door and leave'],
  ['fone my mum', 'phone my mum'],
  ['is this a dreem? wake up', 'is this a dream? wake up'],
  ['Waht is that, morwena?', 'What is that, morwenna?'],
  ['HELP ME PLEAES', 'HELP ME PLEASE'],
  ['wats ur name. y r u here', "what's ur name. why r u here"],
  ['idk im the docter', "I don't know. im the doctor"],
  ['openthe door, its realy cold', 'open the door, its really cold'],
  ['I definitly recieved it', 'I definitely received it'],
  ['trun of the light', 'turn off the light'],
  ['were are we? feed the gote', 'where are we? feed the goat'],
  ['helllo', 'hello'],
  ['show him how 2 fall til he can', 'show him how to fall till he can'],
  ['give him 2 coins 4 me', 'give him 2 coins for me'],
])('typing errors are corrected: %s becomes %s', (typedText, expected) => expect(meant(typedText)).toBe(expected));

// Different rules protect these: the capital inside a sentence for "Jhon", the word "called"
// before "smoth", and the neighbouring signs for the addresses.
test.each([
  'I’m Jhon, and this is Kathrynne',
  'my dog is called smoth',
  'yeet it lmao, that’s sus',
  'Finn’s mum wears a cagoule',
  'mail me at dor@leav.example or www.dor.example/leav',
  'I defenestrate the tyrannosaurus',
  'y = 2x',
])('a message without typing errors is not changed: %s', typedText => expect(meant(typedText)).toBe(typedText));

test('messages with prewritten reactions are not changed by the typing correction', () => {
  const typed = Object.values(prewrittenReactions)
    .flatMap(({ tale, scenes }) => [tale, ...Object.values(scenes)])
    .flatMap(found => Object.keys(found).flatMap(keys => keys.split('|')))
    .filter((_, i) => i % 40 === 0);
  // Compares lists, so that a failure shows the wordings that were changed.
  expect(typed.filter(one => meant(one) !== one)).toEqual([]);
});

test('very long messages with unusual words are corrected quickly', () => {
  // Built beforehand, so that its time isn't measured.
  getLexicon();
  const words = (count: number) =>
    Array.from({ length: count }, (_, i) => `thing${'aeiou'[i % 5]}majo${'bcdfg'[i % 4]}`);
  // CPU time in microseconds, which other processes affect less than elapsed time.
  const before = process.cpuUsage();
  for (const typedText of [
    words(20_000).join(' '),
    'x’'.repeat(50_000),
    'y '.repeat(50_000),
    'so'.repeat(50_000),
    '.-a'.repeat(50_000),
  ])
    meant(typedText);
  const { user, system } = process.cpuUsage(before);
  expect((user + system) / 1000).toBeLessThan(2000);
});
