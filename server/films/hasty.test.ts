import { typed } from './hasty';

test.each([
  ['prince kisses sleeping princess', 'a prince kisses a sleeping princess'],
  ['knight fights evil wizard', 'a knight fights an evil wizard'],
  ['dad hugs mom', 'dad hugs mom'],
  ['a boy kisses the girl', 'a boy kisses the girl'],
  ['the cats tail', "the cat's tail"],
])('%s', (wish, plain) => expect(typed(wish)).toBe(plain));
