/*
 * Checks the way from a written prompt to a picture at three points: what the reader puts into the
 * sketch, whether the sketch needs a whole body, and how large things are drawn beside people.
 * Apart from the size tests, prompts go through the real reader, so a change of its vocabulary can
 * fail tests here.
 */
import { measureThing } from '../../art/things/drawThing';
import { isFullBodyPicture } from './arranging/isFullBodyPicture';
import { read } from './reading';
import { createEmptySketch } from './reading/sketch';
import { drawLoadCarriedByTwoPeople } from './sharedLoad';
import { thingHeightBesidePerson } from './thingSizes';

/**
 * Each call gets a fresh sketch and the same seed, so no case depends on another.
 */
const acted = (prompt: string) => read(prompt, createEmptySketch(), 7, true);

// Boots need the feet in view, while red hair doesn't. The word “portrait” alone doesn't decide
// it: the knight's sword still asks for the whole body.
test.each([
  ['girl with sword', true],
  ['two knights high fiving', true],
  ['a woman in red boots', true],
  ['portrait of a knight with a sword', true],
  ['a woman with red hair', false],
  ['portrait of a queen', false],
])('prompt “%s” needs a full-body picture: %s', (prompt, isSeen) => {
  expect(isFullBodyPicture(acted(prompt), 'foreground')).toBe(isSeen);
});

// `toMatchObject` ignores extra fields but compares the length of arrays. So `things: []` demands
// that the blanket is worn as a shawl and not listed as a thing as well, whereas `arrayContaining`
// lets the soldier wear more than the shawl.
test.each([
  ['a refugee wrapped in a grey blanket', { people: [{ wear: ['shawl'], shawl: '#A4AABA' }], things: [] }],
  ['a soldier, he has a blanket over his armour', { people: [{ wear: expect.arrayContaining(['shawl']) }] }],
  ['a hunter with a rifle on his back', { things: [{ name: 'rifle', isOnBack: true }] }],
  ['a man holding a bouquet behind his back', { things: [{ name: 'bouquet', isHidden: true }] }],
  ['a detective crouching over a broken teacup', { act: { name: 'stoop', things: [{ name: 'cup' }] } }],
  ['a thief picks the lock of a treasure chest', { act: { name: 'pickChest', things: [{ name: 'chest' }] } }],
  ['a ghost who tries to open a jar', { act: { name: 'craft', things: [{ name: 'jar' }] } }],
  ['an astronaut planting tomatoes', { act: { name: 'plant', things: [{ name: 'tomato', isGrowing: true }] } }],
  ['two men carrying a ladder', { together: 'haul', things: [{ name: 'ladder' }] }],
  ['two witches sharing an umbrella', { together: 'huddle', things: [{ name: 'umbrella', of: 1 }] }],
  [
    'a couple kissing under a broken umbrella',
    { together: 'kiss', things: [{ name: 'umbrella', isHeld: true, of: 0 }] },
  ],
  ['a boy lifting a puppy', { pose: undefined, things: [{ name: 'dog', isHeld: true }] }],
])('what people carry, wear or handle in a prompt is recognised: %s', (prompt, seen) => {
  expect(acted(prompt)).toMatchObject(seen);
});

// Only lower bounds and a ratio are checked, so drawings can be adjusted a little without breaking
// the test.
test('things next to a person are drawn to scale, such as swords, umbrellas and cups', () => {
  expect(thingHeightBesidePerson('sword')).toBeGreaterThan(0.45);
  expect(thingHeightBesidePerson('umbrella')).toBeGreaterThan(thingHeightBesidePerson('cup') * 4);
});

// The names range from long and thin to round, because one scale for all of them would fail at one
// of the two limits.
test('a load that two people carry fits between their hands, whatever its size', () => {
  const both = [acted('a bald man').people[0]!, acted('a bald man').people[0]!] as const;
  for (const name of ['ladder', 'treasure', 'sofa', 'pumpkin'] as const) {
    const { given, closer, at } = drawLoadCarriedByTwoPeople({ name }, both, 'carry', 1.05);
    const { scale } = at(0, 0, 1);
    // The pair stands 1.05 apart, or 1050 units, and each person moves in by `closer`, hence the
    // factor 2: a value of 0.1 would leave 850 between the hands.
    const [{ width }, hands] = [measureThing(given), 1050 - 2 * closer * 1000];
    expect(width * scale).toBeLessThan(hands);
    // The lower limit catches loads that fit only because they have become tiny.
    expect(width * scale).toBeGreaterThan(hands * 0.3);
  }
});
