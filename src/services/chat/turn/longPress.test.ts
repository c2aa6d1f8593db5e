/*
 * Runs the long-press tracker on a hand-moved clock, so a one-second hold takes no real time.
 */
import { createLongPressTracker } from './longPress';

function setUp() {
  let now = 0;
  // One slot is enough, because the tracker clears its timer before it sets the next.
  let due: { at: number; run: () => void } | null = null;
  let held = 0;
  const hold = createLongPressTracker({
    onHeld: () => held++,
    clock: {
      now: () => now,
      set: (run, ms) => {
        due = { at: now + ms, run };
      },
      clear: () => {
        due = null;
      },
    },
  });
  const wait = (ms: number) => {
    now += ms;
    if (due && due.at <= now) due.run();
  };
  return { ...hold, wait, held: () => held };
}

test('short press is a tap, and a long press triggers before release without counting as a tap', () => {
  const { begin, release, endInTap, wait, held, since } = setUp();
  begin();
  wait(999);
  release();
  expect([endInTap(), held(), since.get()]).toEqual([true, 0, null]);
  // The early release has cleared the timer, so even a long wait triggers nothing.
  wait(5000);
  expect(held()).toBe(0);

  begin();
  wait(1000);
  expect([held(), since.get()]).toEqual([1, null]);
  expect(endInTap()).toBe(false);

  // The finger is lifted outside the control: this is not a tap, and the next tap works.
  begin();
  wait(1000);
  release();
  begin();
  wait(50);
  release();
  // Two holds have reached the full second; the short third press is a tap because `begin` resets
  // the earlier action.
  expect([held(), endInTap()]).toEqual([2, true]);
});
