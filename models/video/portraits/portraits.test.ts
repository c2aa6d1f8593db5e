/*
 * Checks what planVideo makes of a prompt, from the words to the poses and shifts of the single
 * moments. The first tests concern people, with belongings looked up by name or written by hand;
 * the later ones mark parts in small SVG strings, read them back with findMovableParts and plan
 * with those. Results are compared loosely, at the start, at the end or at any moment, so the
 * curves between can change.
 */
import type { CastOutfitName } from '../../../art/covers/posters';
import { findCastBelongings } from '../../../art/covers/posters/portraitBelongings';
import { findMovableParts, markMovablePart } from '../../../art/lib/movableParts';
import { planVideo } from '../plan';

const had = findCastBelongings('hollin-moor/ottoline#founder');
/**
 * `more` is spread last, so a test can replace the default belongings, or remove them with `had:
 * undefined`.
 */
const plan = (prompt: string, more = {}) => planVideo({ seconds: 5, isGiven: true, had, prompt, ...more });
const playedIn = (prompt: string, more = {}) => plan(prompt, more).moments!.map(({ moved }) => moved);

// `end` lists just the fields that matter in the last moment. The tilt of 39 is 15 × 2.6, the
// factor for "too" and "far", and it is still there at the end because the pose is held.
test.each<[string, CastOutfitName, object]>([
  ['she tilts her head way too far and smiles', 'hollin-moor/ottoline', { tilt: 39, feel: 'grin' }],
  ['she takes off her hat', 'amayadori/asagiri', { atop: { x: 420 } }],
  ['he blows out the candle', 'seven-minutes/emeric', { isOut: true }],
  ['the paper boat on her head swims away', 'amayadori/koharu', { atop: { x: 1150 } }],
  ['she takes a big bite out of the fruit', 'no-such-monday/keziah', { thing: { bites: 2 } }],
  ['she lifts the cup over her head', 'fallow-road/bernie#awards-night', { thing: { atCrown: 1, held: 1 } }],
  ['he holds up a sword', 'seven-minutes/emeric', { brought: { thing: { name: 'sword' }, shift: { held: 1 } } }],
  ['her eyepatch comes off', 'map-draws-back/zahra#wanted', { isUnpatched: true }],
  ['a cat comes in', 'seven-minutes/emeric', { around: [{ thing: { name: 'tomcat' } }] }],
])('a prompt animates the portrait of a character: %s', (prompt, name, end) => {
  const played = playedIn(prompt, { had: findCastBelongings(name) });
  expect(played[0]).toEqual({});
  expect(played.at(-1)).toMatchObject(end);
});

test('a loop ends as it began', () => {
  const loop = playedIn('she nods and looks to the left', { isLoop: true });
  expect([loop[0], loop.at(-1)]).toEqual([{}, {}]);
  // Equal ends would also fit a picture that never moves, so the poses between them must differ.
  expect(new Set(loop.map(one => JSON.stringify(one))).size).toBeGreaterThan(10);
});

const far = { things: ['bottle'], isHatted: false, isPatched: false, hasGlasses: false, isBearded: false, isFar: true };
// The expected pose may occur at any moment, as waving is over before the end. An empty object
// matches every pose, so those rows require just that there are moments and that the first is at
// rest.
test.each<[string, object]>([
  ['she waves and smiles', { act: 'stop' }],
  ['she raises the bottle', { thing: expect.objectContaining({ held: 1 }) }],
  ['she walks away', { stride: ['walk', expect.any(Number)] }],
  ['a cat comes in', { around: [expect.objectContaining({ thing: expect.objectContaining({ name: 'tomcat' }) })] }],
  ['she turns into a dragon', {}],
  ['she kneels down', {}],
])('a prompt animates a person in any other picture, too: %s', (prompt, once) => {
  const played = playedIn(prompt, { had: far });
  expect(played[0]).toEqual({});
  expect(played).toContainEqual(expect.objectContaining(once));
});

test('the person named in the prompt acts if a picture shows several people', () => {
  const people = [{ she: false }, { she: true }];
  const doers = (prompt: string) => plan(prompt, { had: far, people }).doers;
  // The numbers are indices in `people`: 0 is the man, 1 the woman, and "they" selects both.
  expect(['the woman laughs', 'he nods', 'they smile'].map(doers)).toEqual([[1], [0], [0, 1]]);
});

test('a prompt moves only parts that the cover contains', () => {
  const parts = findMovableParts(
    `${markMovablePart('train', '<g/>')}${markMovablePart('snow', '<g/>')}${markMovablePart('eye hero', '<g/>', { does: { wide: 'open' }, keeps: { shut: 'blink' } })}`,
  );
  const cover = (prompt: string) => plan(prompt, { had: undefined, parts });
  const { parts: moments = [] } = cover('the train drives away');
  expect(moments.at(-1)!.shifts[parts.findIndex(({ names }) => names.includes('train'))]!.x).toBeGreaterThan(900);
  expect(cover('the snow stops').moves.air).toBeUndefined();
  const { parts: still, moves } = cover('snow falls softly');
  // Falling snow is an effect in the air, so no part is shifted for it.
  expect([still, moves.air]).toEqual([undefined, 'snow']);
  expect(
    cover('the train shakes, then drives away').parts!.at(-1)!.shifts[
      parts.findIndex(({ names }) => names.includes('train'))
    ]!.x,
  ).toBeGreaterThan(900);
  expect(cover('the elephant dances').parts).toBeUndefined();
  const { parts: eye = [] } = cover('it blinks, then opens wide');
  const far = (name: string) => eye.map(({ now }) => now?.[name] ?? 0);
  // The blink belongs to the first half of the moments, one half for each clause.
  expect(Math.max(...far('shut').slice(0, eye.length / 2))).toBeGreaterThan(0.8);
  // At a quarter of the video the eye has not begun to open wide. At the end it is wide open, and
  // nothing of the blink remains.
  expect([far('wide')[Math.floor(eye.length / 4)], far('wide').at(-1), far('shut').at(-1)]).toEqual([0, 1, 0]);
});

// Expected actions are in alphabetical order, not in the order of the prompt. In "the beard man",
// the beard only describes the man, so the giant greets. The whale is not a part, and the boat
// beside it is just a location, so nothing moves.
test.each<[string, string[]]>([
  ['the giant turns off his lamp', ['dim']],
  ['the lamp goes on and off', ['flash']],
  ['the giant lifts the boat and it sails away', ['lift', 'sail']],
  ['the beard man waves goodbye', ['greet']],
  ['the boat leaves the harbour, he starts to wave', ['greet', 'sail']],
  ['a whale jumps out of the water next to the boat', []],
])('the right parts of a cover perform the actions in the prompt: %s', (prompt, done) => {
  const parts = findMovableParts(
    [
      markMovablePart('giant man hero', '<g/>', { does: { lift: 'lift', greet: 'wav', leave: 'go', turn: 'turn' } }),
      markMovablePart('beard', '<g/>'),
      markMovablePart('boat', '<g/>', { does: { sail: 'sail leav' } }),
      markMovablePart('lamp', '', { does: { dim: 'off' }, keeps: { flash: 'on' } }),
    ].join(''),
  );
  const { parts: moments = [] } = plan(prompt, { had: undefined, parts });
  // An action counts once its value exceeds 0.5 at some moment, which also finds those that have
  // ended by the last one. `seconds` is not an action.
  const seen = moments.flatMap(({ now = {} }) => Object.keys(now).filter(one => one !== 'seconds' && now[one]! > 0.5));
  expect([...new Set(seen)].sort()).toEqual(done);
});

// The bag opens, not the girl who is the subject. The sun has its own action for going down, so
// `light` must stay undefined while the rain still appears.
test.each<[string, object, object]>([
  ['the girl opens her bag', { open: 1 }, {}],
  ['she plays with the ball', { play: 1 }, {}],
  ['the toothbrushes kiss and hug', { kiss: 1, hug: 1 }, {}],
  ['the sun goes down and it rains', { down: 1 }, { light: undefined, air: 'rain' }],
])('a part of a cover performs its action alone or with another object: %s', (prompt, now, moves) => {
  const parts = findMovableParts(
    [
      markMovablePart('girl hero', '<g/>', { does: { play: 'play' } }),
      markMovablePart('bag', '<g/>', { does: { open: 'open' } }),
      markMovablePart('ball', '<g/>', { does: { play: 'roll' } }),
      markMovablePart('toothbrush', '<g/>', { does: { kiss: 'kiss', hug: 'hug' } }),
      markMovablePart('sun', '<g/>', { does: { down: 'go down set' } }),
    ].join(''),
  );
  const cover = plan(prompt, { had: undefined, parts });
  expect(cover.parts!.at(-1)!.now).toMatchObject(now);
  expect(cover.moves).toMatchObject(moves);
});
