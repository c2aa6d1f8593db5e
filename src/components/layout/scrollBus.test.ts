/*
 * Checks the scroll bus by recording each of its effects in a single list of strings, so the tests
 * compare the order of calls as well as their number.
 */
import { createScrollBus, type ScrollEvent } from './scrollBus';

/**
 * Builds an event for a list 1000 px high in a 300 px viewport, so the distance to the bottom is
 * 700 - y. Fields in `rest` replace the defaults, even with undefined.
 */
const at = (y: number, rest: ScrollEvent['nativeEvent'] = {}): ScrollEvent => ({
  nativeEvent: { contentOffset: { y }, contentSize: { height: 1000 }, layoutMeasurement: { height: 300 }, ...rest },
});

function setup() {
  const calls: string[] = [];
  const bus = createScrollBus(y => calls.push(`y ${y}`));
  // Reads the flag inside the listener, which shows that it has already changed when listeners
  // run.
  bus.subscribeBottom(() => calls.push(`bottom ${bus.getBottom()}`));
  const leave = bus.subscribe(() => calls.push('event'));
  return { bus, calls, leave };
}

test('notifies subscribers only when the list comes within 200 px of its bottom or leaves that range', () => {
  const { bus, calls } = setup();
  // The distances are 199, 200, 700 and 199.5. The first brings no bottom call because the bus
  // starts as near the bottom, and exactly 200 already counts as away.
  for (const y of [501, 500, 0, 500.5]) bus.onScroll(at(y));
  expect(calls).toEqual([
    ...['y 501', 'event'],
    ...['y 500', 'bottom false', 'event'],
    ...['y 0', 'event'],
    ...['y 500.5', 'bottom true', 'event'],
  ]);
});

test('passes a scroll event with missing fields on to the subscribers', () => {
  const { bus, calls, leave } = setup();
  bus.onScroll(at(0, { contentOffset: undefined }));
  bus.onScroll(at(0, { contentSize: undefined }));
  leave();
  bus.onScroll({ nativeEvent: {} });
  // Without an offset no position is recorded, and without a content size the position still is.
  // The third event comes after `leave`, so it adds nothing.
  expect(calls).toEqual(['event', 'y 0', 'event']);
  expect(bus.getBottom()).toBe(true);
});
