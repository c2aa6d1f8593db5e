/*
 * Checks the random draw and the daily rotation of story categories.
 */
import { STORYLINE_CATEGORIES } from '@/constants/explore';
import { getDailyRotatingCategories, getRandomCategories } from './categories';

const DAY = 86_400_000;

it('returns distinct random categories, and at most all of them', () => {
  expect(new Set(getRandomCategories()).size).toBe(3);
  expect(getRandomCategories(0)).toEqual([]);
  // Copied before sorting, because `sort` would reorder the shared constant.
  expect(getRandomCategories(99).sort()).toEqual([...STORYLINE_CATEGORIES].sort());
});

it('returns the same categories all day, and a different group on each day of the week', () => {
  const actionDay = ['action', 'thriller', 'horror'];
  // The day before the epoch has a negative number and must still find a group.
  expect([getDailyRotatingCategories(0), getDailyRotatingCategories(-DAY)]).toEqual([actionDay, actionDay]);
  // A whole number of weeks after the epoch, so all seven days share one shuffled order.
  const monday = Date.parse('2030-01-03T00:00:00Z');
  expect(getDailyRotatingCategories(monday)).toBe(getDailyRotatingCategories(monday + DAY - 1));
  const week = Array.from({ length: 7 }, (_, i) => getDailyRotatingCategories(monday + i * DAY));
  expect(new Set(week).size).toBe(7);
});
