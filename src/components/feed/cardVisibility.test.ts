/*
 * Tests when watchCardVisibility looks at a card and when it stops. Fake timers make the intervals
 * exact, and a timer count of 0 shows that nothing keeps running.
 */
import { noteLayoutActivity } from '@/helpers/look/layoutEpoch';
import { watchCardVisibility } from './cardVisibility';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function setUp() {
  const state = { isInView: false };
  // Answers at once with the current state, so a test can move the card into view between two
  // checks.
  const look = jest.fn((answer: (isSeen: boolean) => void) => answer(state.isInView));
  const onSeen = jest.fn();
  return { state, look, onSeen, stop: watchCardVisibility({ look, onSeen }) };
}

it('checks a card soon after mounting, then after layout changes and at long intervals', () => {
  const { state, look, onSeen } = setUp();
  jest.advanceTimersByTime(60);
  expect(look).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(4 * 500);
  // Two seconds without layout changes bring just one more check.
  expect(look).toHaveBeenCalledTimes(2);
  noteLayoutActivity();
  state.isInView = true;
  jest.advanceTimersByTime(500);
  expect(onSeen).toHaveBeenCalledTimes(1);
  expect(jest.getTimerCount()).toBe(0);
});

it('checks a card less often after many failed checks, even while the layout keeps changing', () => {
  const { look, stop } = setUp();
  for (let i = 0; i < 40; i++) {
    noteLayoutActivity();
    jest.advanceTimersByTime(500);
  }
  // A check in each of the 40 rounds would give about 40 calls; fewer than 28 means that the
  // intervals have grown.
  expect(look.mock.calls.length).toBeLessThan(28);
  stop();
  expect(jest.getTimerCount()).toBe(0);
});

it('does not report a card as seen after watching has stopped', () => {
  const { state, onSeen, stop } = setUp();
  state.isInView = true;
  stop();
  jest.advanceTimersByTime(5000);
  expect(onSeen).not.toHaveBeenCalled();
});
