/*
 * Checks that freely worded actions find the item with the same meaning, and that unrelated, empty
 * or very long input finds none with a surety of 0.5 or more.
 */
import { findItemClosestInMeaning, runWithPrecomputedTextVectors } from '.';

const things = [
  'put coat round finn|give him jumper|wrap boy up',
  'throw gun in river|drop pistol in water',
  'ask who is chasing us|who are they',
  'sing to baby|hum something',
  'open door|try handle',
].map(keys => ({ wordings: keys.split('|') }));

// The numbers are positions in `things`, so reordering that list breaks these cases.
test.each([
  ['I wrap the shivering kid in my jacket', 0],
  ['I toss the revolver overboard', 1],
  ['a little lullaby, very softly', 3],
  ['I turn the knob', 4],
])('the item closest in meaning to "%s" is found', async (typedText, place) => {
  const found = await runWithPrecomputedTextVectors(() => findItemClosestInMeaning(typedText, things));
  expect(things.indexOf(found!.thing)).toBe(place);
});

test.each(['What is the capital of France?', 'I do a handstand', 'x'.repeat(5000), '', ' ', '\u200b', '🎉', 'ปืน'])(
  'no item clearly matches "%s"',
  async typedText => {
    // No result counts as surety 0, so both nothing and a weak match pass.
    expect(
      (await runWithPrecomputedTextVectors(() => findItemClosestInMeaning(typedText, things)))?.surety ?? 0,
    ).toBeLessThan(0.5);
  },
);
