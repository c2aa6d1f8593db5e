/*
 * Runs wishes through three makers of films and checks what comes back: plans drawn from words
 * alone, plans that have a picture to go by, and the judgement on what may happen in a photograph.
 */
import { judged } from './desk';
import { drawnPlan } from './drawn';
import { planFor } from './plan';

const order = { seconds: 10, seed: 5 };

test('a film of words alone has a picture for what happens, and somebody for what is said', () => {
  const trailer = drawnPlan({
    ...order,
    prompt:
      'Trailer for my novel: first a castle at night, then a girl runs through the woods. Title at the end: THE KEEP',
  });
  expect(trailer.look.title).toBe('THE KEEP');
  expect(trailer.shots.map(({ take }) => take.where.place).join()).toMatch(/castle.*woods/);
  const { shots } = drawnPlan({ ...order, prompt: 'A witch opens a door. An old man in the garden says “Come home.”' });
  // The quotations of all shots are put together before they are compared, so the line must be
  // heard exactly once, whichever shot has it, and in the voice of the man rather than that of the
  // witch who comes first.
  expect(shots.flatMap(({ said }) => said)).toEqual([{ words: 'Come home.', isMan: true }]);
});

test('whoever is shown in a reference acts, and a film stays with the picture that it begins with', () => {
  // With `hasFirst` the picture opens the film, and nothing is acted for the wishes below; without
  // it, the same `before` only tells how somebody looks, and she can be cast.
  const acts = (prompt: string, hasFirst = true) =>
    planFor({ ...order, prompt, hasFirst, hasLast: false, before: 'A woman with red hair in a garden' }).acted;
  const people = acts('she turns round and walks away', false)?.shots.flatMap(({ take }) => take.cast);
  expect(people?.map(({ told }) => told).join()).toMatch('red hair');
  for (const still of [
    'she turns round and walks away',
    'she smiles',
    'snow falls, slow zoom in',
    'the wind blows through her hair',
  ])
    expect(acts(still)).toBeUndefined();
});

test('whoever is in a photograph stands still; others may come, and nobody comes into a loop', () => {
  const photo = { seconds: 5, isDrawn: false, isLoop: false };
  expect(() => judged({ ...photo, prompt: 'she waves' })).toThrow("can't film “she waves” in this picture");
  for (const prompt of ['a dragon flies over', 'snow falls, slow zoom in'])
    expect(judged({ ...photo, prompt })).toEqual([]);
  expect(() => judged({ ...photo, isLoop: true, prompt: 'A wolf howls in the rain' })).toThrow("can't film a wolf");
  expect(judged({ ...photo, isLoop: true, prompt: 'Snow begins to fall.' })).toEqual([]);
});
