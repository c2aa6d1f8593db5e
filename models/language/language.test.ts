import { hypernymsOfNoun, hypernymsOfVerb } from './hypernyms';
import { embeddingSimilarity, embedSentences } from './sentenceEmbeddings';
import { tagWordClasses } from './tagWordClasses';

test.each([
  ['ambassador', 'person'],
  ['Wellington boot', 'boot'],
  ['racoon', 'animal'],
  ['ukulele', 'guitar'],
])('"%s" is a %s', (noun, kind) => {
  expect(hypernymsOfNoun(noun)).toContain(kind);
});

test('"guzzle" is a kind of drinking, and a noun has no meaning as a verb', () => {
  expect(hypernymsOfVerb('guzzle')).toContain('drink');
  expect(hypernymsOfVerb('ukulele')).toEqual([]);
});

test.each([
  ['the queen slaps the ambassador', 'slaps', 'verb'],
  ['a bus stop in the rain', 'stop', 'noun'],
  ['autumn leaves, soft colours', 'leaves', 'noun'],
  ['a page boy trips over a rope', 'trips', 'verb'],
  ['a poodle and a pug share an ice cream', 'share', 'verb'],
  ['three kids push the car while their mum steers', 'steers', 'verb'],
  ['archer aims his bow', 'aims', 'verb'],
  ['an elf in a tree, shoots an arrow', 'shoots', 'verb'],
  ['a penguin slides and crashes into a snowman', 'crashes', 'verb'],
  ['a soldier writing a letter home', 'home', 'adverb'],
  ['a small family home in the snow', 'home', 'noun'],
  ['the guard sleeps right next to him', 'right', 'adverb'],
  ['my dog Biscuit on a boat', 'biscuit', 'name'],
])('%s: "%s" is a %s', (text, word, is) => {
  expect(tagWordClasses(text).find(one => one.word === word)?.is).toBe(is);
});

test('an unknown word has no meaning', () => {
  expect(['', 'zzyzx', '% 00000000', 'z'.repeat(500)].map(noun => hypernymsOfNoun(noun))).toEqual([[], [], [], []]);
});

test('sentences with a similar meaning are closer than sentences with the same words', async () => {
  const [fire, flames, dog] = await embedSentences([
    'make a fire',
    'gather sticks and get some flames going',
    'make the dog sit',
  ]);
  expect(embeddingSimilarity(fire!, flames!)).toBeGreaterThan(embeddingSimilarity(fire!, dog!) + 0.1);
  expect(embeddingSimilarity(fire!, fire!)).toBeCloseTo(1, 3);
});
