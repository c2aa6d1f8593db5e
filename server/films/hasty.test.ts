/*
 * Holds `typed` to exact sentences, with wishes that must be rewritten beside others that must
 * come back untouched.
 */
import { typed } from './hasty';

// Equal halves guard against too much: no article for “dad”, no apostrophe in “counts”, nobody
// chasing a snail.
test.each([
  ['prince kisses sleeping princess', 'a prince kisses a sleeping princess'],
  ['knight fights evil wizard', 'a knight fights an evil wizard'],
  ['dad hugs mom', 'dad hugs mom'],
  ['a boy kisses the girl', 'a boy kisses the girl'],
  ['the cats tail', "the cat's tail"],
  ['her husbands shirt', "her husband's shirt"],
  ['the goblin counts coins', 'the goblin counts coins'],
  [
    'grandma wins motorbike race',
    'grandma rides a motorcycle along the racetrack past a man on a motorcycle and cheers',
  ],
  ['a girl wins the race', 'a man chases a girl along the racetrack and a girl cheers'],
  ['a snail wins the race', 'a snail wins the race'],
])('%s', (wish, plain) => expect(typed(wish)).toBe(plain));
