/*
 * Checks how insight figures are turned into text and how view sources are ordered.
 */
import { formatMetricValue, listViewSources } from './insightRules';

// Missing rates and decimals give a dash, but missing money and counts give zero. An unknown key
// is treated as a count.
test.each([
  ['ctr', 0.0312, '3.12%'],
  ['ctr', undefined, '—'],
  ['messagesPerChatter', 4, '4.0'],
  ['messagesPerChatter', undefined, '—'],
  ['earnings', 12.5, '$12.50'],
  ['earnings', undefined, '$0.00'],
  ['impressions', 1_000_000, '1,000,000'],
  ['unheardOf', undefined, '0'],
])('formats the metric %s with value %s as %s', (key, value, text) => {
  expect(formatMetricValue(key, value)).toBe(text);
});

// The source without impressions counts as 0 and comes last.
test('lists view sources by impressions, and keeps the order of equal ones', () => {
  const bySource = { a: {}, b: { impressions: 5 }, c: { impressions: 9 }, d: { impressions: 5 } };
  expect(listViewSources({ bySource }).map(({ key }) => key)).toEqual(['c', 'b', 'd', 'a']);
});
