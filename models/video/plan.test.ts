/*
 * Pins down how the words of a prompt become a video plan: what moves and how far, which still
 * pictures are drawn, and what is reported as missing. Some tests run the whole planner and look
 * at its moments or segments; others call one text step directly, such as leaving out clauses,
 * adding absent people or adding a place. Expected texts are compared word for word, so a change
 * to the wording rules shows up here. Nearly every table pairs cases where a rule applies with
 * similar ones where it must not.
 */
import type { Journey } from '../artist/journeys';
import { read } from '../artist/reading';
import { addAbsentFigures } from './figures';
import { findUnshownActions, isPromptShownByPicture, planVideo, planVideoSegments } from './plan';
import { describeOfferedPicture, removeUndrawableClauses, splitIntoClauses, stillPicturePromptsFor } from './stills';
import { addUsualPlace } from './usualPlace';

/**
 * Spread first into the planner's input, so that a test can override any of these defaults with
 * what follows.
 */
const order = { seconds: 5, isGiven: false, isDescribed: true };
/**
 * A known person without any special features. Tests pass it as what is known of a given picture,
 * in contrast to the empty `photograph` below.
 */
const somebody = { had: { things: [], isHatted: false, isPatched: false, hasGlasses: false, isBearded: false } };
/**
 * Takes the first shift of each moment, which is undefined for a moment in which nothing is
 * shifted.
 */
const shiftsOf = (prompt: string, more = {}) =>
  planVideo({ ...order, prompt, ...more }).moments!.map(({ shifts = [] }) => shifts[0]);

// The left-out keys of Journey are not tested here; the remaining ways are compared as numbers at
// the first and the last moment. The second column is the name in the plan, which can differ from
// the prompt: "tree" is found as `oak` and "tower" as `castletower`. Reversed ends mean a reversed
// movement, so a door that slams goes from 1 to 0.
test.each<
  [string, string, Exclude<keyof Journey, 'into' | 'head' | 'isUnlit' | 'isSliding'>, [first: number, last: number]]
>([
  ['a red dragon flies past a castle', 'dragon', 'across', [-1, 1]],
  ['grandma rides a motorcycle', 'motorcycle', 'across', [-1, 1]],
  ['a spaceship lands on a desert', 'spaceship', 'up', [1, 0]],
  ['a ship sails into the sunset', 'ship', 'away', [0, 1]],
  ['an old tree falls over', 'oak', 'tipped', [0, 88]],
  ['a cat knocks a vase off the shelf', 'vase', 'tipped', [0, 88]],
  ['a cat knocks over a vase and it breaks', 'vase', 'broken', [0, 1]],
  ['a dragon knocks over a tower', 'castletower', 'tipped', [0, 88]],
  ['a machine explodes', 'machine', 'blast', [0, 1]],
  ['the door slams shut', 'door', 'opened', [1, 0]],
  ["the wardrobe's door opens", 'wardrobe', 'opened', [0, 1]],
  ['a zombie hand comes out of the ground', 'hand', 'sunk', [1, 0]],
])('the subject of a video moves as the prompt says: %s', (prompt, thing, way, ends) => {
  const { moments } = planVideo({ ...order, prompt });
  const at = (i: number) => moments!.at(i)!.shifts!.find(({ name }) => name === thing)!.journey![way];
  expect(at(0)).toBeCloseTo(ends[0]);
  // The end is checked more loosely than the start: 87.95 passes for 88, but 87.8 does not. What
  // happens between the two is not checked.
  expect(Math.abs(at(-1)! - ends[1])).toBeLessThan(0.1);
});

test('an animal that pushes things off a table stays upright', () => {
  const { moments } = planVideo({ ...order, prompt: 'cat pushes glass off table, pushes another one off' });
  // Lists whatever is tipped in the last moment. The exact list proves two things at once: the
  // glass has fallen, and the cat, which is the subject of the sentence, has not.
  expect(moments!.at(-1)!.shifts!.flatMap(({ name, journey }) => (journey?.tipped ? name : []))).toEqual(['glass']);
});

test.each([
  'A cup of coffee, steam rising, rain on the window',
  'The camera flies over an old windmill',
  'An abandoned car in a forest',
])('steam and cameras move no other objects, and things that are not moved stay: %s', prompt => {
  const { moments, moves } = planVideo({ ...order, prompt });
  // A missing list of shifts counts as no movement, just like an empty one. Rain on a window must
  // not set `air` either, since it would then fall in front of the cup.
  expect([moments!.every(({ shifts }) => !shifts?.length), moves.air]).toEqual([true, undefined]);
});

// The last row has `isIndoors` false and still expects no rain, so the wording "rain outside" has
// to count as well as the flag.
test.each([
  ['two people kiss in the rain outside a station', false, 'rain'],
  ['an old man makes tea during a storm', true, undefined],
  ['a woman reads, rain outside', false, undefined],
])('rain falls only outdoors: %s', (prompt, isIndoors, air) =>
  expect(planVideo({ ...order, prompt, isIndoors }).moves.air).toBe(air),
);

test('a video starts with the unchanged given picture, and a loop ends where it began', () => {
  // Position 0 and size 1 leave the object exactly where the given picture has it, so the first
  // frame does not jump.
  expect(shiftsOf('the dragon flies away', { isGiven: true })[0]).toMatchObject({ x: 0, y: 0, size: 1 });
  const loop = shiftsOf('a train drives through snow', { isLoop: true });
  // One digit of precision allows a difference of less than 0.05 between the two ends.
  expect(loop.at(-1)!.x).toBeCloseTo(loop[0]!.x, 1);
});

test.each(['static camera', 'zoom out'])('nothing comes closer to the viewer if the prompt says: %s', camera => {
  const { moments } = planVideo({ ...order, prompt: `a man in a forest, ${camera}` });
  expect(moments!.every(({ near }) => near === 0)).toBe(true);
});

test('each later event of a video gets its own picture, and spoken text gets none', () => {
  const steps = planVideoSegments({
    prompt: 'First a village at dawn. Then a dragon appears. He says “Run!”',
    seconds: 10,
  });
  // The spoken sentence remains a segment of its own, with an empty list of pictures, so callers
  // cannot count on a first picture in each segment. "He" is what makes the speaker a man.
  expect(steps.map(({ pictures }) => pictures.length > 0)).toEqual([true, true, false]);
  expect(steps.at(-1)!.said).toEqual([{ words: 'Run!', isMan: true }]);
});

// Film words go together with what depends on them: "straight at the camera" is dropped as a
// whole. The last row is the limit of the rule, because a camera that somebody holds is a thing in
// the picture and stays.
test.each([
  ['an elf shoots an arrow straight at the camera', 'an elf shoots an arrow'],
  ['a wolf runs past the camera in slow motion, filmed from the side', 'a wolf runs'],
  ['The camera zooms out and shows a cat on a roof', 'a cat on a roof'],
  ['time lapse of a flower in a pot', 'a flower in a pot'],
  ['wide shot of green hills with a train', 'green hills with a train'],
  ['a tourist drops his camera', 'a tourist drops his camera'],
])('words about the film mean nothing in the picture: %s', (prompt, picture) =>
  expect(planVideoSegments({ prompt, seconds: 5 })[0]!.pictures[0]).toBe(picture),
);

test('a picture prompt describes a person instead of using their name', () =>
  expect(stillPicturePromptsFor('Rosa the pirate captain waits')).toContain('a pirate captain waits'));

// The second column is the part that could not be drawn, worded with "-ing" or as a place, and has
// to be matched to its clause. Usually the clause moves from `picture` to `missing`. A text with a
// single clause stays whole, as with the bottle, since nothing would be left to draw. Sometimes
// words are replaced instead: "under" becomes "beside", and a rollercoaster becomes a fairground.
// The blacksmith becomes "male" because the clause with "he", which told so, is gone.
test.each([
  [
    'a ship lands, the door opens and a robot walks out',
    'the door opening',
    { picture: 'a ship lands, and a robot walks out', missing: ['the door opens'] },
  ],
  ['a bottle falls off the table', 'falling off the table', { picture: 'a bottle falls off the table', missing: [] }],
  ['a cat and a dog fight', 'the dog fighting', { picture: 'a cat and a dog fight', missing: ['dog fight'] }],
  ['a lighthouse, lightning hits the sea', 'hitting the sea', { picture: 'a lighthouse', missing: [] }],
  [
    'a thief grabs an apple and runs off between the stalls',
    'running off between the stalls',
    { picture: 'a thief grabs an apple and runs off', missing: ['runs off between the stalls'] },
  ],
  [
    'a blacksmith works, he dips a sword in water',
    'dipping a sword in water',
    { picture: 'a male blacksmith works', missing: ['he dips a sword in water'] },
  ],
  [
    'a girl looks under her bed',
    'under her bed',
    { picture: 'a girl looks beside her bed', missing: ['under her bed'] },
  ],
  ['a girl floats on a flamingo', 'on a flamingo', { picture: 'a girl floats', missing: ['flamingo'] }],
  [
    'a man laughs on a rollercoaster',
    'on a rollercoaster',
    { picture: 'a man laughs, in the fairground', missing: ['rollercoaster'] },
  ],
])('a clause that can only partly be drawn is left out: %s', (text, missing, still) =>
  expect(removeUndrawableClauses(text, [missing])).toEqual(still),
);

// An empty object stands for any person, but the number of entries must match, so nobody may be
// added twice. "Her car" brings in a woman whom the picture text lacks. An animal that drives
// counts among the people, while one that is merely there is a thing. The family of five is drawn
// with three people.
test.each([
  ['first day of school, a boy clings to his mother', 'first day of school', [{ build: 'child' }, { she: true }], []],
  ['a man repairs her car', 'a man repairs her car', [{ she: false }, { she: true }], []],
  ['a boy runs and trips over a dog', 'a boy runs', [{ build: 'child' }], ['dog']],
  ['cat knocks over vase', 'cat knocks over vase', [], ['cat', 'vase']],
  ['penguin driving a taxi', 'penguin driving a taxi', [{ beast: 'penguin' }], ['taxi']],
  ['a family of five eats dinner', 'a family of five eats dinner', [{}, {}, {}], []],
  ['a man looks at a photo of his wife', 'a man looks at a photo', [{ she: false }], []],
  ['a spaceship flies, the pilot pulls left', 'a spaceship flies', [], ['spaceship']],
])('the picture has all people and animals of the prompt once: %s', (text, picture, people, things) => {
  const sketch = read(addAbsentFigures(text, { picture, missing: [] }).picture, undefined, undefined, true);
  expect(sketch).toMatchObject({ people, things: things.map(name => ({ name })) });
});

// The place comes from the full text, not from the shortened picture: "comes home" is missing in
// the latter. "Homework" must not be taken for "home", and without a hint the picture stays
// unchanged.
test.each([
  ['a soldier comes home, his dog runs to him', 'a soldier and a dog', 'livingroom'],
  ['a girl finds a dragon in her laundry', 'a girl finds a dragon', 'livingroom'],
  ['two brothers share a blanket', 'two brothers share a blanket', 'livingroom'],
  ['a girl blows a dandelion', 'a girl blows a dandelion', undefined],
  ['a wizard drops his homework', 'a wizard', undefined],
])('people are where they usually do such things: %s', (text, picture, place) =>
  expect(addUsualPlace(text, { picture, missing: [] }).picture).toBe(place ? `${picture}, in the ${place}` : picture),
);

// The kept clause has to make sense alone, so "it" is replaced by "the ice" from the clause that
// is left out. The clause about "something" gives no candidate of its own.
test('a prompt that cannot be drawn as a whole is reduced to a clause in which a person acts', () =>
  expect(splitIntoClauses('something moves under the ice while a man is fishing on it')).toEqual([
    { picture: 'a man is fishing on the ice', missing: ['something moves under the ice'] },
  ]));

// Undefined means that no picture is offered: a town without its zeppelin has lost the main thing.
// An empty list would instead mean an offer that lacks nothing.
test.each([
  ['job interview but the boss is a giant octopus', 'the boss is a giant octopus', ['job interview']],
  ['a zeppelin over a town', 'a town', undefined],
])('a refused prompt becomes a video if its main person, animal or thing can be drawn: %s', (text, offer, missing) =>
  expect(describeOfferedPicture(text, offer)?.missing).toEqual(missing),
);

test.each([
  ['a wizards hat falls off', 'a wizard with a hat'],
  ['a wizard sets his own hat on fire', 'a wizard with a fire on his head'],
  ['the house catches fire', 'the burning house'],
  ['cat pushes glass off table', 'cat and a glass on a table'],
  ['a prince kneels in a garden and offers her a ring', 'a prince proposes to her in a garden'],
])('a prompt is reworded so that all its people are drawn: %s', (prompt, picture) =>
  expect(planVideoSegments({ prompt, seconds: 5 })).toMatchObject([{ pictures: [picture] }]),
);

// What is lost goes to `missing`, so the user can be told. Clauses that fit the same embrace stay
// in the picture, such as the bride's laugh or a dog that jumps around the couple.
test.each([
  ['they kiss on a platform and she has to run for it', 'they kiss on a platform', ['she has to run for it']],
  ['they hug on a bridge, he gives her his coat', 'they hug on a bridge', ['he gives her his coat']],
  ['a father hugs his daughter, a dog jumps around them', 'a father hugs his daughter, a dog jumps around them', []],
  ['a groom carries his bride and she laughs', 'a groom carries his bride and she laughs', []],
])('a later clause adds no third person to an embrace: %s', (prompt, picture, missing) =>
  expect(planVideoSegments({ prompt, seconds: 5 })).toMatchObject([{ pictures: [picture], missing }]),
);

// The two rows cover different cases: a vehicle in a given picture, and a person in a picture that
// is still to be drawn.
test.each([
  ['a car drives away', true],
  ['a man walks off into the dark', false],
])('people, and vehicles in a given picture, do not move out of it: %s', (prompt, isGiven) => {
  const { moments } = planVideo({
    ...order,
    isGiven,
    prompt,
    people: [{}],
    had: { ...somebody.had, isFar: true },
  });
  // Without this check, a plan in which nothing moves at all would pass the limit below.
  expect(moments!.some(({ shifts = [] }) => shifts.some(({ x }) => x > 0))).toBe(true);
  // `across` is divided by 1000 before it shares the limit of 0.2 with the shifts, so a value of
  // 200 is already too much. The absolute value covers both directions.
  for (const { moved, shifts = [] } of moments!)
    expect(Math.max(Math.abs(moved.across ?? 0) / 1000, ...shifts.map(({ x }) => Math.abs(x)))).toBeLessThan(0.2);
});

const photograph = {};
// The same kind of action is judged by what is known: waving is reported for a bare photograph,
// while smiling and nodding are fine once `had` describes a person. Weather, zooms and swaying
// leaves are not reported in either photograph row, but a change into a dragon is, even with a
// known person.
test.each<[string, object, string[]]>([
  ['she waves', photograph, ['she waves']],
  ['snow falls, slow zoom in', photograph, []],
  ['A woman waters flowers. Leaves sway, in a seamless loop.', { isLoop: true }, []],
  ['she smiles and nods', somebody, []],
  ['she turns into a dragon', somebody, ['she turns into a dragon']],
])('actions that a given picture cannot show are reported: %s', (prompt, known, missing) =>
  expect(findUnshownActions({ prompt, ...known }).missing).toEqual(missing),
);

// False means that the prompt asks for more than movement of the reference: another scene, such as
// a castle in a storm, or an action such as running away.
test.each([
  ['make the water move', photograph, true],
  ['she smiles', somebody, true],
  ['a castle in a storm', photograph, false],
  ['she runs away', photograph, false],
])('a reference picture is used as the video if the prompt only animates it: %s', (prompt, known, isShown) =>
  expect(isPromptShownByPicture({ prompt, ...known })).toBe(isShown),
);

test('in a group, each person keeps the mood that the artist drew', () => {
  const had = { things: [], isHatted: false, isPatched: false, hasGlasses: false, isBearded: false, isFar: true };
  const { moments } = planVideo({
    prompt: 'the captain laughs, the other man is terrified',
    seconds: 5,
    isDescribed: true,
    isGiven: false,
    had,
    people: [{ mouth: 'laugh' }, { mouth: 'fear' }],
  });
  // Both moods are in the prompt and already drawn as mouths, so no moment may set a `feel` for a
  // single person. Moments without `each` count as having none.
  expect(moments!.flatMap(({ each = [] }) => each.filter(({ feel }) => feel))).toEqual([]);
});
