/*
 * Checks the queue's timing: 'third' takes the turn at 80 ms that 'second' gave up, 'fourth' waits
 * for the running timer, and 'fifth' finds the queue idle and is granted at once.
 */
import { createVideoPlayerQueue } from './videoPlayerQueue';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('grants one player every 80 ms in order, and skips cancelled requests', () => {
  const request = createVideoPlayerQueue();
  const start = Date.now();
  const granted: [string, number][] = [];
  const ask = (name: string) => request(() => granted.push([name, Date.now() - start]));
  ask('first');
  const leave = ask('second');
  ask('third');
  leave();
  jest.advanceTimersByTime(100);
  ask('fourth');
  jest.advanceTimersByTime(400);
  ask('fifth');
  expect(granted).toEqual([
    ['first', 0],
    ['third', 80],
    ['fourth', 160],
    ['fifth', 500],
  ]);
});
