/*
 * Puts whole wishes through the judging and compares what comes back: a list of details that the
 * film will lack, empty if there are none, or the text of a refusal. The artist is a stub, so
 * whatever it isn't told to miss is judged by the real reading of the wish. Made-up words such as
 * “zorble” stand for things that can't be drawn. Two tests go past the shared helper, to drawnPlan
 * and to requireLoopable.
 */
import { costOf } from '../../scripts/costOf';
import { drawnPlan } from './drawn';
import { requireLoopable, verdictFor } from './judging';

/**
 * Answers a list or, as rejections are caught, a message, so one helper serves both outcomes. The
 * stub reports those of the missing words that the prompt contains. It is only asked where
 * scenesIn finds no scripts for a text.
 */
const verdict = (wish: string, missing: string[] = []) =>
  verdictFor(
    {
      artist: { judge: async ({ prompt }: { prompt: string }) => missing.filter(one => prompt.includes(one)) },
    } as never,
    wish,
  ).catch(({ message }) => message as string);

test('refuses a film without whoever does it, what it is done to, or where that leads', async () => {
  expect(await verdict('A man lights a zorble in a harbour', ['zorble'])).toMatch(
    /can't film .*zorble.* yet\. Tell me/,
  );
  expect(await verdict('A man climbs into a zorble', ['zorble'])).toMatch("can't film a zorble");
  // The man who waves doesn't save this film: the zorble is somebody of whom the wish tells first.
  expect(await verdict('A zorble in a harbour, a man waves', ['zorble'])).toMatch("can't film a zorble");
  expect(await verdict('The wall of a dam breaks')).toMatch("can't film “The wall of a dam breaks”");
  // A plumber who does nothing is no film of this.
  expect(await verdict('A plumber procrastinates')).toMatch(/can't film .*procrastinates” yet\. Tell me/i);
});

test('refuses a film that would leave a deed out, and says what there could be a film of', async () => {
  expect(await verdict('A boy rides a horse and waves')).toEqual([]);
  expect(await verdict('A boy rides a horse and procrastinates')).toMatch(
    "I can't film “procrastinates” yet, but I can film “A boy rides a horse”.",
  );
  expect(await verdict('A girl runs through a forest while a wolf chases her')).toEqual([]);
  expect(await verdict('A cottage in the woods, lights in the windows')).toEqual([]);
});

// Here the zorble neither does anything nor has anything done to it, so it is listed and not
// refused.
test.each([
  ['A man waves beside a zorble', ['zorble']],
  ['A man opens a door with a zorble', ['zorble']],
])('films what happens without a detail, and tells of that: %s', async (wish, lacks) => {
  expect(await verdict(wish, ['zorble'])).toEqual(lacks);
});

test.each([
  '3 geese standing in a meadow and then theres 4',
  'A woman chases a bus, coffee spilling everywhere',
  'sad quarrel at the airport',
])('refuses a film without what it is about: %s', async wish => {
  // No missing words are passed, so these refusals come from reading the wish and not from the
  // artist.
  expect(await verdict(wish)).toMatch("can't film");
});

test.each([
  'a dog chases a cat through a garden',
  'a boy throws a ball to his dog in the park',
  'a pirate opens a treasure chest on a beach',
  'a beautiful castle on a hill at sunset',
  'a witch opens a door, flies over a village and kisses a frog',
])('films what the stage shows as it is told: %s', async wish => {
  expect(await verdict(wish)).toEqual([]);
});

test('a film of words alone has a picture for what happens, and somebody for what is said', () => {
  const order = { seconds: 10, seed: 5 };
  const trailer = drawnPlan({
    ...order,
    prompt:
      'Trailer for my novel: first a castle at night, then a girl runs through the woods. Title at the end: THE KEEP',
  });
  expect(trailer.look.title).toBe('THE KEEP');
  // Other places may be among the shots, in any order, but these two can't be absent.
  expect(trailer.shots.map(({ take }) => take.where.place)).toEqual(expect.arrayContaining(['castle', 'woods']));
  const { shots } = drawnPlan({ ...order, prompt: 'A witch opens a door. An old man in the garden says “Come home.”' });
  // One line in the whole film, and it belongs to the old man, not to the witch of the sentence
  // before.
  expect(shots.flatMap(({ said }) => said)).toEqual([{ words: 'Come home.', isMan: true }]);
});

test('tells of all details that a film lacks, and makes it without them', async () => {
  expect(await verdict('A man opens a door with a zorble beside a florp')).toEqual(['zorble', 'florp']);
  expect(await verdict('A cat runs across the florpyard')).toEqual(['florpyard']);
});

test('offers what remains with whoever does it, and names all that is left out', async () => {
  // The deed that remains had lost its subject, so the offer has to give it the witch back.
  expect(await verdict('A witch procrastinates, stirs a cauldron and extrapolates')).toBe(
    "I can't film “A witch procrastinates” or “extrapolates” yet, but I can film “a witch stirs a cauldron”.",
  );
  expect(await verdict('I hug my mom and climb into a zorble', ['zorble'])).toMatch(/but I can film “I hug my mom/);
  // When or where something is done is only told below the film.
  expect(await verdict('A rabbit runs over a meadow in 1943')).toEqual(['1943']);
});

test('offers what the wish begins with, and nothing that was refused in the same breath', async () => {
  expect(await verdict('A rabbit runs over a meadow, heading into a zorble', ['zorble'])).toMatch(
    /but I can film “A rabbit runs over a meadow”/i,
  );
  // The zorble may be named once, as refused, but not a second time in the offer. toMatch needs a
  // string, so a list would fail here too.
  expect(await verdict('A knight waves and procrastinates beside a zorble', ['zorble'])).not.toMatch(
    /film “.*zorble.*film “.*zorble/,
  );
});

test('names looks that nothing shows, and none that are drawn or go without saying', async () => {
  expect(await verdict('A woman gives a crooked knife to a man')).toEqual(['crooked (the knife)']);
  expect(await verdict('A red-haired witch in a green cloak opens an old golden chest')).toEqual([]);
  expect(await verdict('A cowgirl lassos a bull')).toMatch("can't film “A cowgirl lassos a bull”");
});

test('tells what no picture shows of somebody, and films all the rest', async () => {
  expect(await verdict('Two men fight on a roof, one of them is cheating')).toEqual(['that one of them is cheating']);
  expect(await verdict('A queen dances with a knight but she is planning to kill him')).toEqual([
    'that she is planning to kill him',
  ]);
  // Nothing else is told that could be filmed, so what was a remark above is a refusal here.
  expect(await verdict('A man is cheating')).toMatch("can't film");
});

// lacksOf adds what unturnedIn finds only after requireMost has counted the details, so these
// don't add up to a refusal.
test('names what the camera is asked for and does not do', async () => {
  const wish = 'A dog chases a cat';
  expect(await verdict(`${wish}, camera rolls over`)).toEqual(['the camera rolls']);
  expect(await verdict(`${wish}, camera circles around them`)).toEqual([]);
  expect(await verdict(`${wish}, low angle`)).toEqual(['low angle']);
  expect(await verdict(`${wish}, camera pans to the street lamp`)).toEqual(['the camera on the lamp']);
  expect(await verdict(`${wish}, slow zoom on the cat, slow motion`)).toEqual([]);
  expect(await verdict(`${wish}, the camera pulls back, side view`)).toEqual([]);
});

test('refuses a wish in another language that it would only guess at', async () => {
  // Two unknown words are refused whatever else is told; a single one would pass if something
  // happens in the wish. This error is no Unfilmed, so it comes without an offer.
  expect(await verdict('Eine Lawine schrubbelt auf das Dorf zu')).toMatch('“Lawine” or “schrubbelt”');
  expect(await verdict('Ein Hund springt ins Wasser')).toEqual([]);
});

test.each([
  'A kettle coming to the boil on the little stove of a boat',
  'Smoke gets into the air',
  'A clock climbs past midnight',
])('answers in words where a thing goes nowhere: %s', async wish => {
  // Filmed or refused, both will do. A TypeError would be caught by verdict as well, and its
  // message would show up here as text.
  expect(String(await verdict(wish))).not.toMatch(/undefined|not a function/);
});

test.each(['A man runs. ', '“a” ', 'a dog and a cat, '])('reads a long wish in good time: %s', async words => {
  // A first run outside the measurement, so that work done only once isn't counted.
  await verdict(words);
  // repeat rounds down: “A man runs. ” has 12 characters and comes 833 times. This catches
  // patterns whose time grows much faster than the text.
  expect(await costOf(() => verdict(words.repeat(10_000 / words.length)))).toBeLessThan(2000);
});

test('refuses a loop in which somebody new would be missing, and none for its moods and its weather', () => {
  expect(() => requireLoopable('A platypus plays a theremin in the rain')).toThrow("can't film a platypus");
  // “An eerie calm” starts like a newcomer, with an article, but FELT knows “calm”. Snow and the
  // zoom have no article and so are never taken for somebody new.
  for (const wish of [
    'A gentle breeze moves her hair',
    'An eerie calm descends',
    'Snow begins to fall.',
    'slow zoom in',
  ])
    expect(() => requireLoopable(wish)).not.toThrow();
});
