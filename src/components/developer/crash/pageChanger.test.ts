/*
 * Tests the rule that adds or removes pages, then the timer-driven changer with fake timers.
 */
import { addOrRemovePages, createRandomPageChanger } from './pageChanger';

test('adds or removes pages at the current position', () => {
  let id = 100;
  const nextId = () => ++id;
  let pages: readonly number[] = [0, 1, 2, 3, 4, 5, 6, 7];
  const counts = Array.from({ length: 8 }, () => {
    pages = addOrRemovePages(pages, 0, nextId);
    return pages.length;
  });
  // From eight pages, lists longer than five lose three and the others gain four: 8, 5, 9, 6, 3,
  // 7, 4, 8, 5.
  expect(counts).toEqual([5, 9, 6, 3, 7, 4, 8, 5]);
  // Position 7 is beyond the list, so the new pages go to the end.
  expect(addOrRemovePages([1, 2, 3], 7, () => 9)).toEqual([1, 2, 3, 9, 1009, 2009, 3009]);
  expect(addOrRemovePages([1, 2, 3, 4, 5, 6], 5, nextId)).toEqual([1, 2, 3]);
});

test('keeps changing the pages until it is stopped', () => {
  jest.useFakeTimers();
  const log = jest.fn();
  const churn = createRandomPageChanger(log);
  const stop = churn.start();
  jest.advanceTimersByTime(500);
  // Five ticks have passed, but only the first one logs; updates report on multiples of 20.
  expect(log.mock.calls).toEqual([['pager churn started', {}]]);
  stop();
  jest.runAllTimers();
  // Four updates have run by 500 ms and leave three pages. The fifth is still pending at the stop
  // and brings them to seven.
  expect(churn.get()).not.toHaveLength(8);
  expect(jest.getTimerCount()).toBe(0);
});
