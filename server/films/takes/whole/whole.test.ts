/*
 * Takes a wish in plain words through directing, staging and placing, and checks where things end
 * up. Each test compares the state at time 0 with that at time 1 of the single take that the wish
 * must give. Beings are looked up by the noun they carry, and the checks are on who holds, carries
 * or faces whom, not on pixels.
 */
import { directed } from '../../director';
import { sceneOf } from '../stage';
import type { Being } from './being';
import { momentAt } from './moment';

/** How those are who are named, at the beginning and in the end of the only picture of a film. */
function seenIn(wish: string) {
  const { takes } = directed(wish);
  expect(takes).toHaveLength(1);
  const at = (time: number) => {
    // A scene is built for the time asked for, so neither moment depends on the other having been
    // worked out first.
    const { beings } = momentAt(sceneOf(takes[0]!, time, 5, 800, 820), time);
    return (noun: string): Being => beings.find(({ one }) => one.noun === noun)!;
  };
  return { first: at(0), last: at(1) };
}

describe('One picture in which everything has its place', () => {
  it('puts what is told where it is told to be, and leaves it where it ends', () => {
    const { first, last } = seenIn('A ghost pushes a cup off the table while looking at its owner');
    expect(first('cup').on?.at).toBe(first('table').id);
    expect(last('cup').on).toBeUndefined();
    expect(last('cup').y).toBeCloseTo(0);
    // Flipped means facing left: with the owner at a smaller x than the ghost, both sides are
    // true.
    expect(last('ghost').flip).toBe(last('owner').x < last('ghost').x);
    const { last: end } = seenIn('A cat sits on the table beside a cup');
    expect(end('cat').on?.at).toBe(end('table').id);
  });

  it('has in their hands what people are told to have, until they give it away', () => {
    const { first, last } = seenIn('A girl waves to an old man and gives him an apple');
    expect(first('apple').heldBy).toBe(first('girl').id);
    expect(last('apple').heldBy).toBe(last('man').id);
  });

  it('lets nobody be there who is still to come, or has left', () => {
    const { first, last } = seenIn('A man waits in the street, then a car pulls up and the man walks away');
    // The car is among the beings from the start with isThere false, since a missing being would
    // throw here.
    expect([first('car').isThere, first('man').isThere]).toEqual([false, true]);
    expect([last('car').isThere, last('man').isThere]).toEqual([true, false]);
  });

  it('lands a moth on the nose that is told of', () => {
    const { last } = seenIn('A cat sits beside the lamp and a moth lands on her nose');
    expect(last('moth').on).toMatchObject({ at: last('cat').id, spot: 'nose' });
  });

  it('changes what is there, and shows nothing else for it', () => {
    const { last } = seenIn('A unicorn drinks from a lake and the water turns silver');
    expect(last('puddle').other?.part).toBe(1);
    expect(last('unicorn').isThere).toBe(true);
  });
});
