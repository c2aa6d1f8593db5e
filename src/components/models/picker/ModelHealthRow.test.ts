/*
 * Checks how formatModelSpeed words its two times, including zero and missing ones, in
 * milliseconds and seconds.
 */
import { formatModelSpeed } from './ModelHealthRow';

it.each([
  [850, 2500, '850ms (2.5s)'],
  [1520, 0, '1.5s'],
  [0, 950, '950ms'],
  [undefined, undefined, null],
])('formats a time to the first token of %s ms and a latency of %s ms as %s', (avgTtftMs, avgLatencyMs, text) => {
  expect(formatModelSpeed({ status: 'healthy', avgTtftMs, avgLatencyMs })).toBe(text);
});
