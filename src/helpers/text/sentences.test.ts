/*
 * Checks that texts are shortened at the ends of sentences.
 */
import { takeSentencesThatFit } from './sentences';

// The first sentence stays even if it is too wide, such as 36 characters for a limit of 33.
// Japanese letters count twice, so 11 of them take 22 of 24. Without a sentence end in the
// searched part, ten times the limit is kept.
it.each([
  ['Samarkand, 1421. Nine camels of saffron.', 20, 'Samarkand, 1421.'],
  ['One box. One driver. Four hundred people.', 24, 'One box. One driver.'],
  ['It costs 3.50 a ride. Nobody pays.', 24, 'It costs 3.50 a ride.'],
  ['“Run.” Nobody did, and then the lights went out.', 12, '“Run.”'],
  ['雨の日にだけ現れる駅。忘れものがぜんぶ届く。', 24, '雨の日にだけ現れる駅。'],
  ['The dark down here remembers people. Tonight you carry the oil.', 33, 'The dark down here remembers people.'],
  [
    'The forest has sent an envoy to sue you politely. Yes.',
    20,
    'The forest has sent an envoy to sue you politely. Yes.',
  ],
  ['Short. Enough.', 20, 'Short. Enough.'],
  ['', 20, ''],
  // A long text without sentences is cut, because the browser would lay out all of it.
  ['a'.repeat(9999), 20, 'a'.repeat(200)],
])('shortens %j to the whole sentences that fit into about %i characters', (text, letters, kept) => {
  expect(takeSentencesThatFit(text, letters)).toBe(kept);
});
