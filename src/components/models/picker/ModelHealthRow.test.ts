import { formatModelSpeed } from './ModelHealthRow';

it.each([
  [850, 2500, '850ms (2.5s)'],
  [1520, 0, '1.5s'],
  [0, 950, '950ms'],
  [undefined, undefined, null],
])('writes the first word after %s ms and the last after %s as %s', (avgTtftMs, avgLatencyMs, text) => {
  expect(formatModelSpeed({ status: 'healthy', avgTtftMs, avgLatencyMs })).toBe(text);
});
