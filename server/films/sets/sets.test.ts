/*
 * Checks how a wish leads to a maker, and what the makers draw. The first tests ask `makerFor`
 * alone, so they draw nothing; the last one goes through `setFor` with each of `makers` and reads
 * the drawings as text.
 */
import { makerFor } from './finding';
import { makers, setFor } from './index';
import type { Where } from './set';

/**
 * The seed stays the same, so that drawing twice can be compared.
 */
const where = (place: string | undefined, told = '', company: readonly string[] = []): Where => ({
  place,
  told,
  company,
  seed: 3,
});
/**
 * The first of the names joined by "|" stands for the maker: putting another first changes what
 * the tests here expect.
 */
const nameOf = (asked: Where) => makerFor(asked).names.split('|')[0];

describe('a place is found', () => {
  // What is told can outweigh the place: "house" alone is a living room, but a farm with "the
  // black house on the hill".
  test.each([
    ['by its last word', where('village square'), 'old town'],
    ['by its whole, and not by a part of it', where('edge of a cliff'), 'cliff'],
    ['by what stands first', where('castle by the sea'), 'castle'],
    ['by what it is, if nobody has drawn it', where('lagoon'), 'beach'],
    ['by no word that only sounds like it', where('ring corner'), 'boxing ring'],
    ['from inside', where('house'), 'living room'],
    ['from outside, where it is seen from there', where('house', 'the black house on the hill'), 'farm'],
    ['from outside, where somebody is before it', where('street before a castle'), 'castle'],
    ['as it is told of', where('house', 'an old haunted house'), 'graveyard'],
    ['in a wish that only mentions it', where(undefined, 'two foxes meet in the forest at night'), 'forest'],
    ['by who is there', where(undefined, 'a pirate laughs', ['pirate']), 'deck'],
    ['under water for those who live there', where('sea', 'the sea', ['jellyfish']), 'under water'],
    ['nowhere, if nothing is known', where(undefined, 'she laughs', ['thing']), 'nowhere'],
  ])('%s', (_, asked, name) => {
    expect(nameOf(asked)).toBe(name);
  });

  test('no coat is a trench, and nobody is on the moon who looks at it', () => {
    expect(nameOf(where(undefined, 'a man in a trench coat looks at the moon'))).toBe('nowhere');
  });
});

test('each place can be drawn at every hour, in every weather, and twice the same', () => {
  for (const { names } of makers)
    for (const [hour, weather] of [['day'], ['night', 'rain'], ['dusk', 'snow']] as const) {
      const asked: Where = { ...where(names.split('|')[0]), hour, weather };
      const set = setFor(asked);
      const drawn = set.layers.map(({ drawing }) => drawing).join('') + (set.near ?? '') + (set.alive?.(1.3) ?? '');
      // A failed sum doesn't throw in a template string, but ends up as one of these words in the
      // drawing.
      expect(drawn).not.toMatch(/NaN|undefined|Infinity/);
      // Compared by content, and only the layers.
      expect(setFor(asked).layers).toEqual(set.layers);
    }
});
