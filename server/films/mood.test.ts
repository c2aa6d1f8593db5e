/*
 * Wishes are split by `withMood` into what happens and how the film is to feel, and both halves
 * are checked. The later rows keep all their words, since there the telling word belongs to
 * somebody or something in the film, or nothing else would be left.
 */
import { withMood } from './mood';

// Stronger words win over earlier ones: in "dark fantasy, moody lighting" the mood is "sad" from
// "moody", though "dark" comes first.
test.each<[string, string, string | undefined]>([
  ['A knight kneels in the rain, cinematic, dramatic lighting, 8k', 'A knight kneels in the rain', 'epic'],
  ['wholesome video of a grandma baking bread', 'a grandma baking bread', 'cosy'],
  ['a girl reads. Slow zoom in, cold blue everywhere else', 'a girl reads. Slow zoom in', 'blue'],
  ['dark fantasy, moody lighting, a monk lights a candle', 'a monk lights a candle', 'sad'],
  ['make it feel like a horror movie: a door opens', 'a door opens', 'eerie'],
  ['black and white film of a man walking home', 'a man walking home', 'grey'],
  ['A wolf howls. Dark, eerie atmosphere. Ultra realistic.', 'A wolf howls.', 'eerie'],
  ['a cat drinks milk in the style of an anime', 'a cat drinks milk', 'drawn'],
  ['lofi girl reading at her desk', 'lofi girl reading at her desk', 'cosy'],
  // These are in the film.
  ['A girl watches a horror movie', 'A girl watches a horror movie', 'eerie'],
  ['vintage car in the desert', 'vintage car in the desert', undefined],
  ['A boy walks a dog with a light', 'A boy walks a dog with a light', undefined],
  ['cinematic', 'cinematic', undefined],
])('takes how a film is to feel for nothing that is in it: %s', (wish, told, mood) => {
  expect(withMood(wish)).toMatchObject({ told, ...(mood && { mood }) });
  // The match above passes over a mood that wasn't expected, so a stray one is caught here.
  expect(withMood(wish).mood).toBe(mood);
});
