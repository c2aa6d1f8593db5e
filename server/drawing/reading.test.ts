/*
 * Runs wishes through `read` and compares the sketches that come out, first each wish by itself,
 * then a chain in which each later wish is read on top of an earlier sketch. No seed is given, so
 * it comes from the wish's own text, and what is picked at random stays the same from run to run.
 */
import { read } from './reading';

/** What is said, and what of it is understood. */
test.each<[string, Record<string, unknown> & { people?: object[] }]>([
  [
    'a girl with long red hair in a forest at dawn',
    { people: [{ hairColour: '#B8402A' }], place: 'forest', hour: 'dawn' },
  ],
  [
    'an old wizard with a white beard holding a potion',
    { people: [{ dress: 'robe', hairColour: '#D6D4E0' }], things: [{ name: 'potion' }] },
  ],
  [
    'a knight in golden armour and a queen in a purple dress',
    { people: [{ colour: '#F2C23A' }, { colour: '#7A4AD0' }] },
  ],
  ['a pirate ship on the sea', { people: [], things: [{ name: 'ship' }], place: 'sea' }],
  ['a village in the mountains', { place: 'village' }],
  ['a sad man, black and white', { look: 'grey', people: [{ mouth: 'sad09' }] }],
  ['portrait of an elf', { people: [{ wear: ['ears'] }] }],
  ['ramen on a table', { people: [], things: [{ name: 'bowl' }], place: 'tabletop' }],
  ['a witch with a pointed hat', { people: [{ wear: ['pointedHat'] }] }],
  [
    'two pirate women with eyepatches and a red balloon',
    {
      people: [
        { dress: 'coat', beard: undefined },
        { dress: 'coat', beard: undefined, wear: ['cap', 'eyepatch'] },
      ],
      things: [{ name: 'balloon', colour: '#D8342E' }],
    },
  ],
  ['a cat', { people: [], things: [{ name: 'cat' }] }],
])('%s', (text, seen) => {
  const sketch = read(text);
  expect(sketch).toMatchObject(seen);
  // The match above ignores fields that a row leaves out, so a row without `people`, such as the
  // village, would let a stray person pass; here it counts as nobody.
  expect(sketch.people).toHaveLength(seen.people?.length ?? 0);
});

test('later words change only what they speak of', () => {
  const before = read('a smiling girl with glasses, wearing a green cloak, by the sea at night');
  const [girl] = before.people;
  const dyed = read('make her hair blue and remove the glasses', before);
  // The whole sketch is compared, so a changed cloak, place or hour fails too.
  expect(dyed).toEqual({ ...before, people: [{ ...girl, hairColour: '#3A7AE0', glasses: undefined }] });
  // "Add" keeps this from being a revision, which would change the girl instead of adding
  // somebody. `read` copies the list of people, so `dyed` still has one person below.
  expect(read('add a knight beside her', dyed).people).toMatchObject([dyed.people[0]!, { dress: 'armour' }]);
  expect(read('without people, in the morning', dyed)).toMatchObject({ people: [], hour: 'dawn', place: 'sea' });
});
