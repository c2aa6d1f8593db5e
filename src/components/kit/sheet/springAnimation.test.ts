/*
 * Tests the spring animation and the drag velocity without a browser or real time. A hand-driven
 * clock calls the waiting frame steps one by one, and the tests look at the drawn values and at
 * what is left waiting.
 */
import { createSpringAnimation } from './springAnimation';
import { computeDragVelocity } from './watchVerticalDrag';

function setUp() {
  const waiting: ((now: number) => void)[] = [];
  const drawn: number[] = [];
  const springs = createSpringAnimation({ top: 800 }, ({ top }) => drawn.push(top), {
    request: step => waiting.push(step),
    cancel: () => {
      waiting.length = 0;
    },
  });
  let now = 1000;
  const run = (ms: number, frames = 1000) => {
    // The limit on frames ends the loop even if a spring never comes to rest.
    for (let i = 0; i < frames && waiting.length; i++) {
      now += ms;
      waiting.shift()?.(now);
    }
  };
  return { springs, drawn, run, waiting };
}

it('stops at its target without overshooting, whatever its initial velocity', () => {
  for (const velocity of [0, -5000, 3000]) {
    const { springs, drawn, run, waiting } = setUp();
    springs.move('top', 300, velocity);
    run(16);
    expect(drawn.at(-1)).toBe(300);
    // The movement comes down from 800, so an overshoot would show as a value below 300.
    expect(Math.min(...drawn)).toBe(300);
    expect(waiting).toEqual([]);
  }
});

it('moves at the same speed at any frame rate', () => {
  const after = (ms: number, frames: number) => {
    const { springs, run } = setUp();
    springs.move('top', 300);
    run(ms, frames + 1);
    return springs.values.top;
  };
  // Twelve steps of 8 ms and three of 32 ms both make 96 ms; each run adds one frame to that.
  expect(after(8, 12)).toBeCloseTo(after(32, 3), 5);
});

it('changes course to a new target, and stops at a position that is set directly', () => {
  const { springs, run } = setUp();
  springs.move('top', 300);
  run(16, 5);
  springs.move('top', 700);
  run(16);
  expect(springs.values.top).toBe(700);
  springs.move('top', 300);
  run(16, 3);
  springs.set('top', 500);
  run(16);
  expect(springs.values.top).toBe(500);
});

it('computes the velocity of a drag from its last movements, and 0 after a pause', () => {
  // Two pixels per millisecond, which makes 2000 per second.
  const trail = [0, 16, 32, 48].map(at => ({ y: at * 2, at }));
  expect(computeDragVelocity(trail, 50)).toBe(2000);
  expect(computeDragVelocity(trail, 200)).toBe(0);
});
