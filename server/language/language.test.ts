import { kindsOf, waysOf } from './ancestry';
import { likeness, senseOf } from './sense';

test.each([
  ['ambassador', 'person'],
  ['Wellington boot', 'boot'],
  ['racoon', 'animal'],
  ['ukulele', 'guitar'],
])('"%s" is a %s', (noun, kind) => {
  expect(kindsOf(noun)).toContain(kind);
});

test('whoever guzzles drinks, and a verb is no noun', () => {
  expect(waysOf('guzzle')).toContain('drink');
  expect(waysOf('ukulele')).toEqual([]);
});

test('a word that nobody knows is nothing', () => {
  expect(['', 'zzyzx', '% 00000000', 'z'.repeat(500)].map(noun => kindsOf(noun))).toEqual([[], [], [], []]);
});

test('sentences of one meaning lie nearer than those of the same words', async () => {
  const [fire, flames, dog] = await senseOf([
    'make a fire',
    'gather sticks and get some flames going',
    'make the dog sit',
  ]);
  expect(likeness(fire!, flames!)).toBeGreaterThan(likeness(fire!, dog!) + 0.1);
  expect(likeness(fire!, fire!)).toBeCloseTo(1, 3);
});
