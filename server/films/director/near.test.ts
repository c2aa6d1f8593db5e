/*
 * Runs whole wishes through `reviewed` and checks the takes that come out: which deeds they show,
 * in which order, and how many people are in the last one. A take made of acts gives the deeds of
 * all its acts, so the outer list has an entry for each take and the inner one for each act.
 */
import { reviewed } from '.';

const deedsIn = (wish: string) =>
  reviewed(wish).takes.map(({ beat, acts }) => (acts ? acts.map(({ take }) => take.beat?.deed) : [beat?.deed]));

/** A picture for each row: what is about hands is seen from near by, and what goes on there in one. */
test.each<[string, (string | undefined)[][]]>([
  ['an old man takes off his hat and bows to a cat', [['doff'], ['pose']]],
  ['kids blow out the candles on a birthday cake', [['setpiece']]],
  ['a samurai slices a watermelon in half', [['break']]],
  ['a woman takes off her wedding ring and throws it in the sea', [['doff'], ['throw']]],
  ['a boy jumps off a diving board into a pool', [['setpiece']]],
  ['a surfer rides a giant wave', [['setpiece']]],
])('what somebody does is seen: %s', (wish, deeds) => {
  expect(reviewed(wish).refusal).toBeUndefined();
  expect(deedsIn(wish)).toEqual(deeds);
});

test('nobody is there twice, and nobody who only asks', () => {
  const people = (wish: string) => {
    const [take] = reviewed(wish).takes.slice(-1);
    // Only those with a look count as people, so neither the lifted car nor the unicorn may add to
    // the number.
    return take!.cast.filter(({ look }) => look).length;
  };
  expect(people('Two people finally meet at a train station. She drops her suitcase.')).toBe(2);
  expect(people('my daughter wants to see a unicorn eating spaghetti')).toBe(0);
  expect(people('a superhero lifts a car with one hand')).toBe(1);
});
