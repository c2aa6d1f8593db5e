import { chartOf, formatMetricValue, sourcesOf } from './insightRules';

test.each([
  ['ctr', 0.0312, '3.12%'],
  ['ctr', undefined, '—'],
  ['messagesPerChatter', 4, '4.0'],
  ['messagesPerChatter', undefined, '—'],
  ['earnings', 12.5, '$12.50'],
  ['earnings', undefined, '$0.00'],
  ['impressions', 1_000_000, '1,000,000'],
  ['unheardOf', undefined, '0'],
])('%s of %s reads %s', (key, value, text) => {
  expect(formatMetricValue(key, value)).toBe(text);
});

test.each([
  ['one point fills the room', 1, { width: 300, spacing: 240 }],
  ['a few share it', 4, { width: 310, spacing: 80 }],
  ['many scroll', 30, { width: 29 * 44 + 70, spacing: 44 }],
])('%s', (_, points, place) => {
  const series = Array.from({ length: points }, (_, i) => ({ label: String(i), likes: i + 1 }));
  expect(chartOf(series, 'likes', 300)).toMatchObject({ ...place, hasValues: true });
  expect(chartOf(series, 'chats', 300).hasValues).toBe(false);
});

test('the places where a story was seen most come first, equals as they came', () => {
  const bySource = { a: {}, b: { impressions: 5 }, c: { impressions: 9 }, d: { impressions: 5 } };
  expect(sourcesOf({ bySource }).map(({ key }) => key)).toEqual(['c', 'b', 'd', 'a']);
});
