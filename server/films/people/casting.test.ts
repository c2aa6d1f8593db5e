/*
 * Casts people from short phrases and checks their clothes, the era they are dressed for, their
 * heights, and their drawings from many sides. The roles come from one helper with a fixed film
 * number, which is part of the seed for whatever is picked among several looks.
 */
import { whoIs } from './casting';
import { cloth } from './cloth';
import { eraOf } from './eras';
import { figure } from './figure';

/**
 * The last word serves as the noun, so "a lighthouse keeper" has "keeper". Without a text, whoIs
 * reads the era from the phrase itself.
 */
const seenAs = (told: string, text?: string) =>
  whoIs({ told, noun: told.split(' ').at(-1)!, name: 'person', wide: 1, high: 1 }, 3, text);

test.each([
  ['a lighthouse keeper', { dress: 'coat', wear: expect.arrayContaining(['watchcap']) }],
  // The nearest kind of person that is known.
  ['a shoemaker', { dress: 'waistcoat', wear: expect.arrayContaining(['apron']) }],
  ['an office worker', { dress: expect.not.stringMatching('dungarees') }],
  ['a nurse', { dress: expect.stringMatching(/^(?:dress|uniform)$/) }],
  // What is told of goes before what others of that trade wear.
  ['a thief in a blue turban', { wear: expect.arrayContaining(['turban']) }],
  ['a knight with a scar', { dress: 'armour', wear: expect.arrayContaining(['scar']) }],
])('clothes of %s', (told, looks) => {
  expect(seenAs(told)).toMatchObject(looks);
});

test('whoever is only a man is dressed for the time that is told of', () => {
  // Both calls tell of the same man, so only the text can change his clothes.
  expect(seenAs('a man', 'a man drives his car to the office').dress).not.toBe('tunic');
  expect(seenAs('a man', 'a man kneels in the throne room of a medieval castle').dress).toBe('tunic');
  expect(eraOf('A queen takes a selfie')).toBe('modern');
});

test('a child, a teenager and a grown person are built differently', () => {
  const [child, youth, grown] = ['a little boy', 'a teenage boy', 'a man'].map(told => seenAs(told).high) as number[];
  expect(child).toBeLessThan(youth!);
  expect(youth).toBeLessThan(grown!);
});

test('everybody is drawn from all sides, whatever they feel', () => {
  const told = [
    'a queen',
    'an old man with a long white beard',
    'a little girl',
    'a robot',
    'a mermaid',
    'a ghost',
    'a nun',
    'an astronaut',
  ];
  for (const one of told.map(each => seenAs(each)))
    for (const gaze of [-2, -0.5, 0, 0.6, 2])
      for (const isBehind of [false, true]) {
        const { drawing, head } = figure(one, { gaze, isBehind, face: 'crying', wept: 1 });
        expect(drawing).not.toMatch(/NaN|undefined|Infinity/);
        // Up is negative, so the head has to be more than 200 above the origin.
        expect(head.y).toBeLessThan(-200);
      }
  // An attire gives its cloth unmixed, while a colour kept from the reading is blended by settled
  // first.
  expect(Object.values(cloth)).toContain(seenAs('a witch').colour);
});
