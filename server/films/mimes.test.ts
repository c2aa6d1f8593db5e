/*
 * Prompts are planned as films from a given picture, to see which faces move in it and when the
 * picture counts as what the prompt speaks of. `mimesIn` and `withBlinks` are also called
 * directly, for times that a plan's list of feelings wouldn't show.
 */
import { mimesIn, withBlinks } from './mimes';
import { planFor } from './plan';

const order = { seconds: 5, seed: 1, before: 'A woman in a garden', hasFirst: true, hasLast: false };

test.each([
  ['he laughs', ['laugh he']],
  ['she looks up and a tear runs down her cheek', ['thinking she', 'crying she']],
  ['our cover but the candle flickers and her eyes open', ['asleep she']],
  ['Malgrath laughs, then the title "Villain on Probation" appears', ['laugh']],
  ['snow falls, slow zoom in', []],
  // That takes more than a face.
  ['she turns around and runs away', undefined],
  ['he laughs and draws his sword', undefined],
])('faces in a given picture: %s', (prompt, faces) => {
  // No list means that somebody does more than a face can, while an empty one means that no face
  // changes. A course may repeat a feeling, so only its first mention is compared.
  const { mimes } = planFor({ ...order, prompt });
  const told = mimes?.map(({ feel, she }) => (she === undefined ? feel : `${feel} ${she ? 'she' : 'he'}`));
  expect(told?.filter((one, i) => told.indexOf(one) === i)).toEqual(faces);
});

test('a face is back as it was when a loop ends, and eyes close while nothing else is in it', () => {
  // One part fills 0.1 to 0.94, so the grin runs from 0.1 + 0.15 × 0.84 = 0.226 to 0.94. Without a
  // loop it would stay until 1. Both blinks, at 0.3 and 0.72, fall within it and are left out.
  const mimes = mimesIn('she smiles', { isLoop: true })!;
  expect(Math.max(...mimes.map(({ till }) => till))).toBeLessThan(1);
  expect(withBlinks([], 5).map(({ feel }) => feel)).toEqual(['asleep', 'asleep']);
  expect(withBlinks(mimes, 5)).toEqual(mimes);
});

test('a wish that speaks of the only picture given begins with it', () => {
  const isOfReference = (prompt: string) =>
    planFor({ ...order, hasFirst: false, hasOneReference: true, prompt }).isOfReference;
  expect(['make the water move', 'slow zoom, epic', 'she smiles'].map(isOfReference)).toEqual([true, true, true]);
  expect(['she runs away', 'a castle in a storm'].map(isOfReference)).toEqual([false, false]);
});
