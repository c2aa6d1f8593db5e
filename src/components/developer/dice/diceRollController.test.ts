/*
 * Checks the roll controller with fake dice and fake timers, then the angle helpers. Running all
 * timers takes the place of waiting for a roll to end.
 */
import type { DiceViewHandle } from '@/components/dice/diceView.types';
import { normalizeAngle, parseAngle } from './angles';
import { createDiceRollController } from './diceRollController';

beforeEach(() => void jest.useFakeTimers());

/**
 * By default forceComplete returns false, which plays a die that is stuck for good.
 */
const dieThat = (forceComplete: () => boolean = () => false) =>
  ({ roll: jest.fn(), reset: jest.fn(), forceComplete }) satisfies DiceViewHandle;

// Only the 4 reaches the die: the first roll comes before ready, and the 5 while the 4 is still
// rolling.
test('ignores rolls before the die is ready and during another roll', () => {
  const die = dieThat();
  const table = createDiceRollController({ faces: 6 });
  table.roll(die);
  table.ready();
  table.roll(die, 4);
  table.roll(die, 5);
  expect(die.roll.mock.calls).toEqual([[4]]);
  expect(table.get()).toMatchObject({ isRolling: true, result: null });
  table.land(4);
  jest.runAllTimers();
  expect(table.get()).toMatchObject({ isRolling: false, result: 4 });
});

test('ends every roll, even if the die gets stuck or fails to load', () => {
  const stuck = createDiceRollController({ faces: 6 });
  const slow = createDiceRollController({ faces: 6 });
  for (const table of [stuck, slow]) table.ready();
  stuck.roll(dieThat());
  slow.roll(
    dieThat(() => {
      // This die lands only when forced, so its roll ends with 2, while the stuck one ends with
      // null.
      slow.land(2);
      return true;
    }),
  );
  jest.runAllTimers();
  expect([stuck.get(), slow.get()]).toMatchObject([
    { isRolling: false, result: null },
    { isRolling: false, result: 2 },
  ]);

  // No timers are run after this roll, so the result must be there as soon as roll returns, even
  // with null for the view.
  const unseen = createDiceRollController({ faces: 20, drawsAnyway: true, random: () => 0.95 });
  unseen.fail();
  unseen.roll(null);
  expect(unseen.get()).toMatchObject({ isReady: true, isRolling: false, result: 20 });
});

test('normalizes angles to half a turn in either direction, and parses typed angles', () => {
  const given = [4, -4, Math.PI, -Math.PI, 1e300, Number.POSITIVE_INFINITY];
  const [over, under, half, negative, huge, endless] = given.map(normalizeAngle);
  expect([over, under]).toEqual([expect.closeTo(4 - 2 * Math.PI), expect.closeTo(2 * Math.PI - 4)]);
  expect([half, negative, endless]).toEqual([Math.PI, -Math.PI, Number.POSITIVE_INFINITY]);
  // At 1e300 neighbouring doubles lie far more than a turn apart, so no exact angle can be
  // expected, only a number.
  expect(huge).not.toBeNaN();
  expect([' 12abc', '-1.5e1', '', 'x1', 'Infinity'].map(parseAngle)).toEqual([
    12,
    -15,
    undefined,
    undefined,
    undefined,
  ]);
});
