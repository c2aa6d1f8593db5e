/*
 * Plans short prompts from their words alone and checks which ones come out as a portrait, with
 * the expected act in it, and which leave that field undefined. The last test skips planning and
 * draws straight onto a blank picture.
 */
import { seatedBefore } from '../../art/covers/posters/portrait';
import { wordsPlan } from './desk';
import { whoIs } from './people/casting';

const film = (prompt: string) => wordsPlan({ prompt, seconds: 5, seed: 1 }).portrayed;

test.each([
  ['an old man laughs and his beard moves in the wind', { feel: 'laugh' }],
  ['a pirate drinks a glass of wine and winks', { brought: expect.objectContaining({ thing: { name: 'wine' } }) }],
  // What is taken off has to be there before.
  ['a woman takes off her sunglasses', { glazed: 'dark' }],
])('whoever is alone and near is filmed as a portrait: %s', (prompt, once) => {
  const { moments = [], missed } = film(prompt)!;
  expect(missed).toEqual([]);
  // One matching frame is enough: an act fills only part of the film, and the other fields of that
  // frame don't matter.
  expect(moments).toContainEqual(expect.objectContaining(once));
});

test.each([
  'a pirate walks along the beach',
  'an old man laughs at a young woman',
  'a girl in red boots smiles',
  'a man waits under a street lamp, then a car pulls up',
  'a king looks at his castle from a hill',
])('whatever needs legs, others or a place stays with the director: %s', prompt => {
  expect(film(prompt)).toBeUndefined();
});

// The renderer ends the whole process over a large group that one sees through.
test('a ghost bows in a tall picture', () => {
  const face = whoIs({ told: 'a ghost', noun: 'ghost', name: 'person', wide: 0.4, high: 1 }, 3);
  const [width, height] = [27, 48];
  const ground = Buffer.alloc(width * height * 3);
  const moved = { up: -330, near: 1.2, act: 'heart' } as const;
  // This needs a result in its own buffer, since drawing into the ground and returning it would
  // compare equal.
  expect(seatedBefore(ground, { face, isLeft: false }, width, height, moved)).not.toEqual(ground);
});
