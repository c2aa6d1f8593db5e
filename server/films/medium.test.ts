/*
 * Whole wishes go through `worded`, and each must come back with the medium it asks for and with
 * the words for what is seen. The last five rows name a painting, drawing, comic or toy that is in
 * the picture itself, so no medium may be found.
 */
import { worded } from './director/wording';

test.each([
  ['a fox in the snow, watercolour style', 'a fox in the snow', 'paint'],
  ['a girl in a garden like an oil painting', 'a girl in a garden', 'paint'],
  ['8-bit knight fighting a dragon', 'knight fighting a dragon', 'pixels'],
  ['found footage of a man in a forest', 'a man in a forest', 'tape'],
  ['a robot dancing, stop motion', 'a robot dancing', 'puppets'],
  ['1920s silent movie, a man slips on a banana', 'a man slips on a banana', 'film'],
  ['one person waiting, cozy, like anime', 'one person waiting', 'anime'],
  ['a girl painting a wall', 'a girl painting a wall', undefined],
  ['a boy finds an old drawing', 'a boy finds an old drawing', undefined],
  ['an old man reads a comic in bed', 'an old man reads a comic in bed', undefined],
  ['a painting falls off the wall', 'a painting falls off the wall', undefined],
  ['a child breaks a toy car', 'a child breaks a toy car', undefined],
])('tells in what a film is made from what is in it: %s', (wish, seen, medium) => {
  // A string given to `toMatch` need only be contained, so other words may stand around it.
  const { told, look } = worded(wish);
  expect(look.medium).toBe(medium);
  expect(told).toMatch(seen);
});
