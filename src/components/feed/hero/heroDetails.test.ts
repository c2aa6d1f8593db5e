/*
 * Covers the number format and the three lists behind the facts on a card, mainly at their limits.
 */
import { formatShortCount, listEngagementStats, listHeroCast, listTagNames } from './heroDetails';

// The unit and the decimals are chosen before rounding. So 9999 still gets one decimal and becomes
// 10.0K, and 999,999 stays in thousands as 1000K.
it.each([
  [999, '999'],
  [1500, '1.5K'],
  [9999, '10.0K'],
  [15_000, '15K'],
  [999_999, '1000K'],
  [2_500_000, '2.5M'],
  [25_000_000, '25M'],
])('formats the count %i as %s', (count, text) => {
  expect(formatShortCount(count)).toBe(text);
});

// `likeCount` and `collectCount` are absent here, so the test also shows that missing figures are
// left out.
it('omits engagement figures of 0, and tips when they are hidden', () => {
  const engagement = { messageCount: 3, chatCount: 0, totalTipsCount: 2 };
  expect(listEngagementStats(engagement, false).map(({ kind }) => kind)).toEqual(['messages', 'tips']);
  expect(listEngagementStats(engagement, true).map(({ kind }) => kind)).toEqual(['messages']);
});

// Person 1 is in both lists and is kept as a character.
it('lists characters before personas, without duplicates and at most six', () => {
  const people = Array.from({ length: 7 }, (_, i) => ({ _id: String(i), name: `Person ${i}` }));
  expect(
    listHeroCast(people.slice(0, 2), people.slice(1, 3)).map(({ person, isPersona }) => [person._id, isPersona]),
  ).toEqual([
    ['0', false],
    ['1', false],
    ['2', true],
  ]);
  expect(listHeroCast(people)).toHaveLength(6);
});

// The category takes one of the places: a maximum of 2 leaves one tag with it and two without it.
it('leaves out the tag that repeats the category', () => {
  const tags = ['Romance', 'Slow Burn', 'Winter'].map(name => ({ name }));
  expect(listTagNames(tags, 'romance', 'Romance', 10)).toEqual(['Slow Burn', 'Winter']);
  expect(listTagNames(tags, 'romance', 'Romance', 2)).toEqual(['Slow Burn']);
  expect(listTagNames(tags, undefined, '', 2)).toEqual(['Romance', 'Slow Burn']);
});
