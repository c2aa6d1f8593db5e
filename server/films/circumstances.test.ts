/*
 * Holds that a wish with circumstances in it yields the same film as its plain wording. Both go
 * through plainly and scenesIn, and the results are compared.
 */
import { plainly } from './manner';
import { scenesIn } from './scenes';

/**
 * Four fields of each beat and the omitted value are compared; differences elsewhere in a scene go
 * unnoticed.
 */
const playedIn = (wish: string) =>
  scenesIn(plainly(wish), 1)?.map(({ beats, omitted }) => [
    omitted,
    beats.map(({ deed, by, to, what }) => [deed, by, to, what]),
  ]);

test.each([
  ['A girl waves good morning', 'A girl waves'],
  ['A man sits down without saying a word', 'A man sits down'],
  ['A penguin in a suit, late for work, runs and slips', 'A penguin in a suit runs and slips'],
  ['A woman opens the letter she has been afraid of for weeks', 'A woman opens the letter'],
  ['A man walks down an alley until the fog swallows him', 'A man walks down an alley and vanishes in the fog'],
  ['A boy discovers he can fly', 'A boy flies'],
  ['A girl runs into her grandma’s arms', 'A girl hugs her grandma'],
  ['A frog gives a princess advice', 'A frog talks to a princess'],
  ['A man feeds pigeons with a big smile', 'A man feeds pigeons'],
])('the film of “%s” is that of “%s”', (wish, plain) => {
  expect(playedIn(wish)).toEqual(playedIn(plain));
  // Two films without beats would be equal too, so an empty first scene fails here.
  expect(playedIn(plain)?.[0]?.[1]).not.toEqual([]);
});
