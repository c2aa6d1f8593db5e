/*
 * Checks when a reporter sends its batches: 20 seconds after the first new impression, at 100
 * impressions, or when the user leaves. Each test gets its own reporter from `setUp`, with mocks
 * for sending and for watching the user leave, so remembered impressions don't pass from one test
 * to the next. Fake timers let the delays pass at once.
 */
import { createImpressionReporter } from './impressions';

// Importing the tested module also creates the app's own reporter, but that one touches the API
// only when it sends, so an empty object is enough.
jest.mock('@/helpers/net/api', () => ({ globalApi: {}, sendKeepAlive: () => false }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * `to` is exclusive: `cards(98, 100)` gives the IDs 98 and 99.
 */
const cards = (from: number, to: number) => Array.from({ length: to - from }, (_, i) => ({ _id: String(from + i) }));

function setUp(maxSeen?: number) {
  const send = jest.fn();
  const watchLeaving = jest.fn();
  return { send, watchLeaving, ...createImpressionReporter({ send, watchLeaving, maxSeen }) };
}

it('sends each new impression once per source, 20 seconds after the first one', () => {
  const { send, trackImpressions } = setUp();
  trackImpressions([{ _id: '1' }, { _id: '2', type: 'character' }], 'explore');
  jest.advanceTimersByTime(19_000);
  // Card 1 had no type before and counts as a storyline, so it is a repetition here and only card
  // 3 is new.
  trackImpressions([{ _id: '1', type: 'storyline' }, { _id: '3' }], 'explore');
  trackImpressions([{ _id: '1' }], 'related');
  expect(send).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1000);
  const groups = [
    { source: 'explore', storyline: ['1', '3'], character: ['2'] },
    { source: 'related', storyline: ['1'], character: [] },
  ];
  expect(send.mock.calls).toEqual([[{ groups }, false]]);
  trackImpressions([{ _id: '1' }], 'explore');
  jest.advanceTimersByTime(60_000);
  expect(send).toHaveBeenCalledTimes(1);
});

it('sends impressions at once when there are 100, and then waits 20 seconds again', () => {
  const { send, trackImpressions } = setUp();
  trackImpressions(cards(0, 99), 'explore');
  jest.advanceTimersByTime(10_000);
  expect(send).not.toHaveBeenCalled();
  // Card 98 is already known from the 99 cards above, so only card 99 is new and brings the count
  // to exactly 100.
  trackImpressions(cards(98, 100), 'explore');
  expect(send).toHaveBeenCalledTimes(1);
  // The full batch cancelled the first timer, which would have ended after 10 more seconds. This
  // card starts a new one of 20 seconds.
  trackImpressions(cards(100, 101), 'explore');
  jest.advanceTimersByTime(19_999);
  expect(send).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(1);
  expect(send).toHaveBeenCalledTimes(2);
});

it('ignores placeholders and impressions without a source', () => {
  const { send, watchLeaving, trackImpressions } = setUp();
  trackImpressions([], 'explore');
  trackImpressions(cards(0, 1), '');
  expect(watchLeaving).not.toHaveBeenCalled();
  trackImpressions([{ _id: 'skeleton-1' }, {}], 'explore');
  jest.advanceTimersByTime(60_000);
  expect(send).not.toHaveBeenCalled();
});

it('sends pending impressions when the user leaves', () => {
  const { send, watchLeaving, trackImpressions } = setUp();
  trackImpressions(cards(0, 1), 'explore');
  trackImpressions(cards(1, 2), 'explore');
  expect(watchLeaving).toHaveBeenCalledTimes(1);
  watchLeaving.mock.calls[0][0](true);
  expect(send).toHaveBeenCalledWith({ groups: [{ source: 'explore', storyline: ['0', '1'], character: [] }] }, true);
  // The timer still ends after the user has left, but finds nothing waiting and sends nothing.
  jest.advanceTimersByTime(20_000);
  expect(send).toHaveBeenCalledTimes(1);
});

it('sends an impression again after the limit of remembered impressions was exceeded', () => {
  const { send, trackImpressions } = setUp(5);
  // Six impressions exceed the limit of five. The memory is cleared only when the next call
  // begins, so card 0 then counts as new.
  trackImpressions(cards(0, 6), 'explore');
  jest.advanceTimersByTime(20_000);
  trackImpressions(cards(0, 1), 'explore');
  jest.advanceTimersByTime(20_000);
  expect(send.mock.calls[1][0].groups[0].storyline).toEqual(['0']);
});
